using Pelso.Scene.Dearness.DearnessTop;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomPresenter(Roles roles, DearnessVipRoomScene.SceneArgs args, Action<bool> dataBaseChange) : PresenterBase(roles)
{
    const double GreetingSeconds = .5;

    readonly DearnessVipRoomView _view = roles.View<DearnessVipRoomView>();
    CharaModel _hero = DomainModelManager.GetVipRoomCharaModel();
    int _touches;
    bool _isBusy, _isAddressed;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(DearnessTopScene.ToNextScene);
        Offer(_view.CharaTapButton, CharaTouch, DialogButtonSEType.None);
        Offer(_view.PresentButton, OpenPresents);
        Offer(_view.ProfileButton, OpenProfile);
        Offer(_view.DataBaseButton, () => OpenDataBase(null));
        Offer(_view.CostumeChangeButton, ChangeCostume);
        Offer(_view.CharaChangeButton, ChangeHero);
        foreach (var gauge in new[] { _view.HeroGauge, _view.TeamGauge }) Offer(gauge.RewardButton, () => OpenRewards(gauge));
        Bind(_view.CharaNextTextButton.OnClickAsObservable(), ResetCharaTap, DialogButtonSEType.None);
        return _view.Show(_hero);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        ButtonFlow.Start(args.OpenCardDialogModel is { } card ? () => Alone(() => OpenDataBase(card)) : Greet);
        return Task.CompletedTask;
    }

    public Task CharaChangeRequest(CancellationToken cancellationToken)
    {
        _isAddressed = true;
        return _hero == DomainModelManager.GetVipRoomCharaModel() ? Task.CompletedTask : APIVIPRoomCharaChange.Requesth(_hero.CharaId, cancellationToken);
    }

    void Offer(OskorButton button, Func<Task> flow, DialogButtonSEType sound = DialogButtonSEType.Tap) =>
        Bind(button.OnClickAsObservable().Where(_ => !_isBusy), () => Alone(flow), sound);

    async Task Alone(Func<Task> flow)
    {
        _isBusy = _isAddressed = true;
        ResetCharaTap();
        try { await flow(); }
        finally { _isBusy = false; }
    }

    void ResetCharaTap()
    {
        _view.CharaNextTextButton.Object.SetActive(false);
        _view.Hero.Hush();
    }

    async Task Greet()
    {
        await Frames.Delay(GreetingSeconds, Token);
        if (!_isAddressed) _view.Hero.Say(Reaction.Greeting(_hero), restsAfterVoice: true);
    }

    async Task CharaTouch()
    {
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        if (_hero.DearnessTouchCount < CDearnessTouchLimitNum.DearnessTouchLimitNum)
        {
            var gain = await APIVIPRoomTouch.Request(_hero, Token);
            _view.ShowTouches(_hero.DearnessTouchCount);
            await ShowGain(gain);
        }
        _view.Hero.Say(Reaction.Touch(_hero, _touches++));
        _view.CharaNextTextButton.Object.SetActive(true);
    }

    async Task ShowGain(AffinityGain gain)
    {
        _view.ShowGain(gain.OfHero, gain.OfTeam);
        foreach (var (gauge, rise) in new[] { (_view.HeroGauge, Reaction.HeroRise), (_view.TeamGauge, Reaction.TeamRise) })
            if (gauge.Refresh()) await Task.WhenAll(_view.Hero.Remark(Reaction.LevelUp(_hero, rise)), _view.ShowRise(gauge.Source));
    }

    async Task OpenPresents()
    {
        _view.Actions.SetActive(false);
        await _view.Presents.View(_hero, Give);
        _view.Actions.SetActive(true);
    }

    async Task Give(DearnessItemModel gift)
    {
        var count = (await VIPRoomPresentNumDialog.Open(new(gift), Token)).UseCount;
        if (count == 0) return;
        var gain = await APIVIPRoomPresent.Request(_hero, gift, count, Token);
        await Task.WhenAll(_view.Hero.Remark(Reaction.Present(_hero, gift)), _view.Presents.HandOver(gift));
        await ShowGain(gain);
    }

    async Task OpenProfile()
    {
        using (ScreenTapManager.HoldTap()) await HeaderManager.In(HeaderType.TypeH, Token);
        await _view.Profile.View(_hero.CharaGroupId);
        using (ScreenTapManager.HoldTap()) await HeaderManager.In(HeaderType.TypeB, Token);
        BackActionManager.SetBackButtonAction(DearnessTopScene.ToNextScene);
    }

    async Task OpenDataBase(CardModel? card)
    {
        dataBaseChange(true);
        _view.Controls.SetActive(false);
        await _view.DataBase.View(_hero, _view.Hero, card);
        _view.Controls.SetActive(true);
        dataBaseChange(false);
        BackActionManager.SetBackButtonAction(DearnessTopScene.ToNextScene);
    }

    async Task OpenRewards(LevelGauge gauge)
    {
        var answer = await LevelRewardDialog.Open(new(gauge.Source), Token);
        gauge.Refresh();
        if (answer.IsGetReward) _view.Hero.Remark(Reaction.Reward(_hero)).Forget("thanks");
    }

    async Task ChangeCostume()
    {
        var costume = (await DearnessChangeCostumeDialog.Open(new(_hero.CharaId, false, _hero.CostumeLive2DId), Token)).CostumeLive2D;
        if (costume == null || costume.ID == _hero.CostumeLive2DId) return;
        await APIVIPRoomChangeCostumeLive2D.Requesth(_hero.CharaId, costume.ID, Token);
        await _view.Show(_hero);
    }

    async Task ChangeHero() => await _view.Show(_hero = (await VIPRoomChangeChrDialog.Open(new(_hero), Token)).CharaModel);
}
