/*
 * Runs the room after the tutorial: it binds the buttons and opens the strip, pages and dialogs
 * behind them. Offer wraps a button's flow in Alone, which keeps other flows from starting and
 * silences the hero first. Flows that hide parts of the room bring them back when they end. A
 * change of hero is kept in CharaModel and sent through CharaChangeRequest.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed partial class DearnessVipRoomView : DearnessVipRoomViewBase
{
    [Field] OskorButton _charaNextTextButton = null!, _profileButton = null!, _presentButton = null!, _dataBaseButton = null!;
    [Field] OskorButton _costumeChangeButton = null!, _charaChangeButton = null!;
    [Field] SceneObject _actions = null!, _room = null!;
    [Field] LevelUpBanner _levelUpEff = null!;
    [Field] DearnessProfileView _profileView = null!;
    [Field] DearnessDataBaseView _dataBaseView = null!;
    [Field] DearnessPresentSelectView _presentSelectView = null!;

    /// <summary>
    /// True from start to end of a flow run by Alone. Offer checks it, so a second button does
    /// nothing meanwhile.
    /// </summary>
    bool _isDialogOpen;

    public void SetProfileViewModel(DeranessProfileModel profileModel) => _profileView.SetModel(profileModel);

    /// <summary>
    /// The base call comes first, as it sets Presenter and CharaModel, which the flows bound here
    /// use. Both level displays get the same banner but their own remark.
    /// </summary>
    public override void Init(DearnessVipRoomPresenter presenter)
    {
        base.Init(presenter);
        DearnessData.Init(_levelUpEff, DearnessLevelUpCharaTalk);
        ClassData.Init(_levelUpEff, ClassLevelUpCharaTalk);
        _presentSelectView.Init(CharaBalloonAnimStart, ShowGain);
        // The hero's binding checks just the running knock, whereas the buttons given to Offer
        // also check for an open flow.
        CharaTapButton.OnClickAsObservable().Where(_ => !_isCharaTouch).Bind(CharaTapAct, Object.Token, DialogButtonSEType.None);
        _charaNextTextButton.OnClickAsObservable().Bind(CharaTapEnd, Object.Token, DialogButtonSEType.None);
        Offer(_presentButton, PresentBtnView);
        Offer(_profileButton, ProfileView);
        // Null opens the database without a card; View passes one when the scene arguments carry
        // it.
        Offer(_dataBaseButton, () => DataBaseView(null));
        Offer(_costumeChangeButton, CostumeChangeDialogOpen);
        Offer(_charaChangeButton, CharaChangeDialogOpen);
        Offer(DearnessData.RewardButton, DearnessRewardBtnAct);
        Offer(ClassData.RewardButton, ClassRewardBtnAct);
    }

    /// <summary>The card is taken out of the arguments, which may serve a later return to the room.</summary>
    public Task View(DearnessVipRoomScene.SceneArgs args)
    {
        (var card, args.OpenCardDialogModel) = (args.OpenCardDialogModel, null);
        // With a card the database opens at once and no greeting is scheduled. Alone blocks the
        // buttons, just as after a press on the database button.
        return card == null ? VipRoomView() : Alone(() => DataBaseView(card));
    }

    /// <summary>
    /// Compares at the time of the call, so several changes cost at most one request. Going from A
    /// to B and back to A sends nothing as long as A still has IsVIP set.
    /// </summary>
    public Task CharaChangeRequest(CancellationToken cancellationToken) =>
        CharaModel.IsVIP ? Task.CompletedTask : APIVIPRoomCharaChange.Requesth(CharaModel.CharaId, cancellationToken);

    public void Leave() => _dataBaseView.End();

    static void HeaderBackAct() => DearnessTopScene.ToNextScene();

    // A knock that is still being counted belongs to the hero who is there now.
    void Offer(OskorButton button, Func<Task> flow) =>
        button.OnClickAsObservable().Where(_ => !_isDialogOpen && !_isCharaTouch).Bind(() => Alone(flow), Object.Token);

    /// <summary>
    /// Surrounds a flow with the lock and the clean-up. The count is redrawn after a flow that
    /// succeeds, while the lock is released even when the flow throws or is cancelled.
    /// </summary>
    async Task Alone(Func<Task> flow)
    {
        _isDialogOpen = true;
        // Drops a greeting that is still due and hushes the hero, so that no talk runs on under
        // the dialog.
        ResetCharaTap();
        try
        {
            await flow();
            // The flow may have asked the server for the first time today.
            ShowTouchesLeft();
        }
        finally
        {
            _isDialogOpen = false;
        }
    }

    async Task PresentBtnView()
    {
        // The action buttons and the balloon change for the time of the strip and are put back in
        // reverse order afterwards.
        _actions.SetActive(false);
        Hero.LiftBalloon(true);
        await _presentSelectView.View(CharaModel);
        await _presentSelectView.Leave();
        Hero.LiftBalloon(false);
        _actions.SetActive(true);
    }

    async Task ProfileView()
    {
        using (ScreenTapManager.HoldTap()) await Task.WhenAll(HeaderManager.In(HeaderType.TypeH, Object.Token), _profileView.View(CharaModel.CharaGroupId));
        // The wait for the back button begins before the room is hidden, so a press during the
        // switch is not missed.
        var back = BackButton.Pressed(Object.Token);
        ShowRoom(false);
        await back;
        // The room has to be back before the page leaves, or the page would uncover an empty
        // background.
        ShowRoom(true);
        using (ScreenTapManager.HoldTap()) await Task.WhenAll(HeaderManager.In(HeaderType.TypeB, Object.Token), _profileView.Leave());
        // Gives the back button its way to the top scene again, now that the page no longer needs
        // it.
        BackActionManager.SetBackButtonAction(HeaderBackAct);

        // What lies under the page need not be drawn.
        void ShowRoom(bool isShown)
        {
            _room.SetActive(isShown);
            Hero.SetShown(isShown);
        }
    }

    async Task DataBaseView(CardModel? openCard)
    {
        // Sets the facilitator's flag before the database opens, so that a header read from then
        // on has the database's title and ticker. The flag is cleared after the room is visible
        // again.
        Presenter.DataBaseChange(true);
        Hero.SetShown(false);
        TopFadeAnim.Object.SetActive(false);
        await _dataBaseView.View(CharaModel, openCard);
        await _dataBaseView.Leave();
        TopFadeAnim.Object.SetActive(true);
        Hero.SetShown(true);
        Presenter.DataBaseChange(false);
        BackActionManager.SetBackButtonAction(HeaderBackAct);
    }

    Task DearnessRewardBtnAct() => OpenRewardDialog(new(null, CharaModel));
    Task ClassRewardBtnAct() => OpenRewardDialog(new(CharaModel.ClassModel, null));

    async Task OpenRewardDialog(LevelRewardDialog.DialogArgs args)
    {
        var answer = await LevelRewardDialog.Open(args, Object.Token);
        // Both badges are refreshed whichever dialog was open, even if nothing was taken. The
        // remark needs a reward actually received.
        DearnessData.UpdateBadge();
        ClassData.UpdateBadge();
        if (answer.IsGetReward) Remark(Reaction.Reward(CharaModel));
    }

    async Task CostumeChangeDialogOpen()
    {
        var costume = (await DearnessChangeCostumeDialog.Open(new(CharaModel.CharaId, false, CharaModel.CostumeLive2DId), Object.Token)).CostumeLive2D;
        // No answer or the costume already worn ends the flow without a request or a reload.
        if (costume == null || costume.ID == CharaModel.CostumeLive2DId) return;
        await APIVIPRoomChangeCostumeLive2D.Requesth(costume.CharaId, costume.ID, Object.Token);
        // Has to follow the request, because ShowChara takes the model path from the hero's
        // current costume.
        await ShowChara();
    }

    /// <summary>
    /// Choosing the present hero changes nothing. Another choice replaces CharaModel and redraws
    /// the room, while the server is told later by CharaChangeRequest.
    /// </summary>
    async Task CharaChangeDialogOpen()
    {
        var chosen = (await VIPRoomChangeChrDialog.Open(new(CharaModel), Object.Token)).CharaModel;
        if (chosen.CharaId == CharaModel.CharaId) return;
        await _presentSelectView.WhenGiven;
        CharaModel = chosen;
        await ShowChara();
    }
}
