/*
 * Runs the beginner mission scene: lists the missions, receives rewards and has the guide speak.
 * Prepare binds the bulk button and fills the list; Start plays the opening, then tries for the
 * reward of the All mission and lets the guide greet. The bulk button and the buttons of the rows
 * both end in ReceiveReward, which afterwards redraws from the model and tries for the All reward
 * again.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly BeginnerMissionModelMissionData _model = roles.Model<BeginnerMissionModelMissionData>();
    readonly BeginnerMissionModelLive2dMotion _lines = roles.Model<BeginnerMissionModelLive2dMotion>();
    readonly BeginnerMissionMainView _mainView = roles.View<BeginnerMissionMainView>();
    readonly BeginnerMissionChrView _chrView = roles.View<BeginnerMissionChrView>();
    readonly BeginnerMissionRightBottomView _rightBottomView = roles.View<BeginnerMissionRightBottomView>();

    /// <summary>
    /// Worked out at each read, but the button shows it only as of the last RefreshAll.
    /// </summary>
    bool CanReceive => _model.GetCanBulkReceiptMissionCollection().Count > 0;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_rightBottomView.OnClickButton, BulkReceiveReward, DialogButtonSEType.Confirm);
        _rightBottomView.SetBanner(Roles.Model<BeginnerMissionModelSprite>().GetClearRewardBannerSprite());
        return Task.WhenAll(_chrView.LoadGuide(Token), RefreshAll());
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _mainView.PlayIn();
        // Start doesn't wait for this flow, so it completes even while the reward dialog is open.
        ButtonFlow.Start(async () =>
        {
            // Awaited first, so the guide greets only after the reward dialog, if there is one,
            // has finished.
            await _model.TryRecieveAllClearReward(Token);
            PlayLive2DOnStart();
        });
        return Task.CompletedTask;
    }

    Task RefreshAll()
    {
        _rightBottomView.SetButton(CanReceive);
        return _mainView.ItemViewList.Show<IMissionInfo, BeginnerMissionItemView>(_model.GetDisplayMissionModelCollection(), Fill, keepsPlace: true);
    }

    Task Fill(BeginnerMissionItemView row, IMissionInfo mission, CancellationToken token)
    {
        // CanReceive is read at the click and not when the row is filled. The same button receives
        // the reward when there is one, and otherwise moves to the mission's scene.
        row.OnClickGetRewardButton
            .Bind(() => mission.CanReceive ? ReceiveReward([mission]) : MissionCommon.MoveScene(mission, Token), token, DialogButtonSEType.Confirm);
        return row.Init(mission, token);
    }

    /// <summary>
    /// The missions are gathered at the click, so it takes what can be received by then.
    /// </summary>
    Task BulkReceiveReward() => ReceiveReward(_model.GetCanBulkReceiptMissionCollection());

    async Task ReceiveReward(IEnumerable<IMissionInfo> missions)
    {
        await MissionCommon.ReceiveReward(CMissionCategory.Beginner, missions, Token);
        PlayLive2DOnReceiveReward();
        // Both read the state that the request has changed, so they must come after it; they don't
        // depend on each other and run side by side.
        await Task.WhenAll(RefreshAll(), _model.TryRecieveAllClearReward(Token));
    }

    void PlayLive2DOnStart() => PlayLive2D(CanReceive ? _lines.RandomMissionCanReceivedToTransition : _lines.RandomMissionNoReceivedToTransition);

    void PlayLive2DOnReceiveReward() =>
        PlayLive2D(_model.IsReceivedAllRewards ? _lines.RandomMissionReceivedAllAchievedReward : _lines.RandomMissionReceivedReward);

    void PlayLive2D(DBeginnersMission? row)
    {
        // Without a row for the situation the guide stays silent.
        if (row != null) _chrView.Speak(row.MotionId, row.FaceId, row.VoiceId);
    }
}
