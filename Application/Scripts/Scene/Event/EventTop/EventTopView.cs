using Pelso.Engine.Animation;

namespace Pelso.Scene.Event.EventTop;

public sealed class EventTopView : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] OskorImage _eventBg = null!, _eventGashaBanner = null!, _eventBanner = null!, _bossTicketIcon = null!;
    [Field] Text _eventLimitDate = null!, _remainTimeEventEndText = null!, _currentRp = null!, _currentBossTicketNum = null!;
    [Field] EventTopSpriteNum _totalEventPt = null!, _totalExchangeItemNum = null!;
    [Field] EventRewardView _nextReward = null!, _nextFeatureReward = null!;
    [Field] IconItemView _exchangeItemIcon = null!;
    [Field] OskorButton _eventSpEffectButton = null!, _missionButton = null!, _eventStoryButton = null!, _gashaBannerButton = null!;
    [Field] OskorButton _rewardListButton = null!, _exchangeButton = null!, _researchButton = null!, _eventBattleButton = null!;
    [Field] Transform _popUpLink = null!;
    [Field] SceneObject _remainTimeEventEndBalloon = null!, _running = null!, _exchangeEndDateBase = null!;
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
        _gashaBannerButton.Object.SetActive(pictures.GashaBanner != null);
        _eventGashaBanner.Sprite = pictures.GashaBanner;
        _eventBg.Sprite = pictures.Resources.Get<Sprite>(classEvent.GetGetEventBgPath());
        _eventBanner.Sprite = pictures.Resources.Get<Sprite>(classEvent.GetLogoEventPath());
        _bossTicketIcon.Sprite = pictures.Resources.Get<Sprite>(ticket.GetIconExchangePath());
        _totalEventPt.SetValue(classEvent.CurrentEventPt);
        _totalExchangeItemNum.SetValue(sticker.Num);
        _currentRp.Value = StringCategory.UIEvent.Text("Num_RP", DomainModelManager.GetUserStatusModel().RP);
        _currentBossTicketNum.Value = $"{ticket.Num}";
        _exchangeItemIcon.HideItemNum();
        _exchangeItemIcon.ButtonDisable();
        await Task.WhenAll(_exchangeItemIcon.SetItemIcon(sticker, token), SetNextReward(classEvent, token));
        SetEventEndDate(classEvent);
    }

    /// <summary>The template shows the two in turn.</summary>
    Task SetNextReward(ClassEventModel classEvent, CancellationToken token)
    {
        var (rewards, points) = (EventRewardInfo.Of(classEvent), classEvent.CurrentEventPt);
        return Task.WhenAll(Show(_nextReward, rewards), Show(_nextFeatureReward, rewards.FindAll(static reward => reward.IsFeatureReward)));

        Task Show(EventRewardView view, List<EventRewardInfo> among)
        {
            var next = among.Find(reward => reward.MinEventPt > points) ?? among[^1];
            view.OfferDetails(next, _popUpLink, token);
            return view.Set(next, next.Missing(points), token);
        }
    }

    void SetEventEndDate(ClassEventModel classEvent)
    {
        var left = classEvent.GetRemainingTime(HttpRequestManager.LastRequestDate);
        _running.SetActive(left >= TimeSpan.Zero);
        _exchangeEndDateBase.SetActive(left < TimeSpan.Zero);
        _exchangeEndDate.Value = StringCategory.UIEvent.Text("Event_Finish02");
        _eventLimitDate.Value = StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", $"{classEvent.EndDate:M/d HH:mm}");
        _remainTimeEventEndBalloon.SetActive(left.TotalHours <= 24);
        _remainTimeEventEndText.Value = left.TotalHours <= 1
            ? StringCategory.UIEvent.Text("Balloon_Close") : StringCategory.UIEvent.Text("Balloon_Open", (int)left.TotalHours);
    }
}

public sealed class EventTopSpriteNum() : SeparatedSpriteNumView("Event_Num01");
