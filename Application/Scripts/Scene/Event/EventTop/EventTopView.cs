/*
 * Shows the event's pictures, counts and time limit, and offers its buttons as observables for the
 * presenter to bind. SetModel is the way in: it fills the fixed parts, hands the coming rewards to
 * SetNextReward, and then chooses between the look of a running event and that of an ended one.
 * The pictures must have been loaded before, since they are only looked up here.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Event.EventTop;

public sealed partial class EventTopView : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] OskorImage _eventBg = null!, _eventGashaBanner = null!, _eventBanner = null!, _bossTicketIcon = null!;
    [Field] Text _eventLimitDate = null!, _remainTimeEventEndText = null!, _currentRp = null!, _currentBossTicketNum = null!;
    [Field] EventTopSpriteNum _totalEventPt = null!, _totalExchangeItemNum = null!;
    [Field] IconItemView _exchangeItemIcon = null!;
    [Field] OskorButton _eventSpEffectButton = null!, _missionButton = null!, _eventStoryButton = null!, _gashaBannerButton = null!;
    [Field] OskorButton _rewardListButton = null!, _exchangeButton = null!, _researchButton = null!, _eventBattleButton = null!;
    /// <summary>
    /// The exchange notice is switched on by SetEndEvent alone; for a running event it stays as the
    /// prefab has it.
    /// </summary>
    [Field] SceneObject _remainTimeEventEndBalloon = null!, _eventLimitDateBase = null!, _exchangeEndDateBase = null!;
    [Field] SceneObject _nextRewardBase = null!, _researchButtonBase = null!, _eventBattleButtonBase = null!;
    [Field] Text _exchangeEndDate = null!;

    public Observable<Unit> OnClickEventSpEffectButton => _eventSpEffectButton.OnClickAsObservable();
    public Observable<Unit> OnClickMissionButton => _missionButton.OnClickAsObservable();
    public Observable<Unit> OnClickEventStoryButton => _eventStoryButton.OnClickAsObservable();
    public Observable<Unit> OnClickGashaBannerButton => _gashaBannerButton.OnClickAsObservable();
    public Observable<Unit> OnClickRewardListButton => _rewardListButton.OnClickAsObservable();
    public Observable<Unit> OnClickExchangeButton => _exchangeButton.OnClickAsObservable();
    public Observable<Unit> OnClickResearchButton => _researchButton.OnClickAsObservable();
    public Observable<Unit> OnClickEventBattleButton => _eventBattleButton.OnClickAsObservable();

    public Task PlayIn(CancellationToken token) => _animator.In(token);
    public Task PlayOut(CancellationToken token) => _animator.Out(token);

    public async Task SetModel(ClassEventModel classEvent, EventTopModelPrefab pictures, CancellationToken token)
    {
        var (ticket, sticker) = (classEvent.BossTicketItemModel!, classEvent.ExchangeStickerModel!);
        SetGashaBanner(pictures.GashaBanner);
        // The paths must be the ones EventTopModelPrefab registered, or the lookup has nothing to
        // find.
        _eventBg.Sprite = pictures.Resources.Get<Sprite>(classEvent.GetGetEventBgPath());
        _eventBanner.Sprite = pictures.Resources.Get<Sprite>(classEvent.GetLogoEventPath());
        _bossTicketIcon.Sprite = pictures.Resources.Get<Sprite>(ticket.GetIconExchangePath());
        _totalEventPt.SetValue(classEvent.CurrentEventPt);
        _totalExchangeItemNum.SetValue(sticker.Num);
        _currentRp.Value = StringCategory.UIEvent.Text("Num_RP", DomainModelManager.GetUserStatusModel().RP);
        _currentBossTicketNum.Value = $"{ticket.Num}";
        // The number stands in its own sprites beside the icon, which serves here as a mere
        // picture without count or tap.
        _exchangeItemIcon.HideItemNum();
        _exchangeItemIcon.ButtonDisable();
        SetNextReward(pictures, classEvent.CurrentEventPt, token);
        var left = classEvent.GetRemainingTime(HttpRequestManager.LastRequestDate);
        // Exactly zero time left still counts as running. SetNextReward has run by now in either
        // case; an ended event just hides its panel.
        if (left < TimeSpan.Zero) SetEndEvent();
        else SetEventEndDate(classEvent.EndDate, left);
        // Comes last because it waits for the icon; all else on the screen is already set by then.
        await _exchangeItemIcon.SetItemIcon(sticker, token);
    }

    void SetGashaBanner(Sprite? banner)
    {
        // Without a banner the whole button goes, not just its picture.
        _gashaBannerButton.Object.SetActive(banner != null);
        _eventGashaBanner.Sprite = banner;
    }

    void SetEventEndDate(DateTimeOffset end, TimeSpan left)
    {
        // Month and day carry no leading zero, the time does: 5 March at nine gives 3/5 09:00.
        _eventLimitDate.Value = StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", $"{end:M/d HH:mm}");
        // The balloon appears for the last 24 hours, the full 24 included.
        _remainTimeEventEndBalloon.SetActive(left.TotalHours <= 24);
        // Hours are cut, not rounded: 5 h 59 min shows 5, and 1 h 30 min shows 1. From exactly one
        // hour down the closing text replaces the number.
        _remainTimeEventEndText.Value = left.TotalHours <= 1
            ? StringCategory.UIEvent.Text("Balloon_Close") : StringCategory.UIEvent.Text("Balloon_Open", (int)left.TotalHours);
    }

    /// <summary>Story, gacha, missions, rewards and exchange stay.</summary>
    void SetEndEvent()
    {
        // Nothing in this class switches these parts on again, so a view that has shown an ended
        // event is not ready for a running one.
        foreach (var part in new[] { _eventSpEffectButton.Object, _nextRewardBase, _researchButtonBase, _eventBattleButtonBase, _eventLimitDateBase })
            part.SetActive(false);
        _exchangeEndDateBase.SetActive(true);
        _exchangeEndDate.Value = StringCategory.UIEvent.Text("Event_Finish02");
    }
}
