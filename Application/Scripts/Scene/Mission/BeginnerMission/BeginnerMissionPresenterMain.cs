namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionPresenterMain(Roles roles) : PresenterBase(roles)
{
    enum Situation { CanReceive = 1, NothingToReceive, Received, ReceivedAll }

    readonly BeginnerMissionModelMissionData _model = roles.Model<BeginnerMissionModelMissionData>();
    readonly BeginnerMissionMainView _mainView = roles.View<BeginnerMissionMainView>();
    readonly BeginnerMissionChrView _chrView = roles.View<BeginnerMissionChrView>();

    bool CanReceive => _model.GetCanBulkReceiptMissionCollection().Count > 0;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_mainView.OnClickGetAll, () => ReceiveReward(_model.GetCanBulkReceiptMissionCollection()), DialogButtonSEType.Confirm);
        return Task.WhenAll(_chrView.LoadGuide(Token), Refresh());
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _mainView.PlayIn();
        ButtonFlow.Start(async () =>
        {
            await _model.TryRecieveAllClearReward(Token);
            Speak(CanReceive ? Situation.CanReceive : Situation.NothingToReceive);
        });
        return Task.CompletedTask;
    }

    Task Refresh()
    {
        _mainView.SetButton(CanReceive);
        return _mainView.Missions.Show<IMissionInfo, BeginnerMissionItemView>(_model.GetDisplayMissionModelCollection(), Fill, keepsPlace: true);
    }

    Task Fill(BeginnerMissionItemView row, IMissionInfo mission, CancellationToken token)
    {
        row.OnClickGetRewardButton
            .Bind(() => mission.CanReceive ? ReceiveReward([mission]) : MissionCommon.MoveScene(mission, Token), token, DialogButtonSEType.Confirm);
        return row.Init(mission, token);
    }

    async Task ReceiveReward(IReadOnlyList<IMissionInfo> missions)
    {
        if (missions.Count == 0) return;
        await MissionCommon.ReceiveReward(missions, Token);
        Speak(_model.IsReceivedAllRewards ? Situation.ReceivedAll : Situation.Received);
        await Task.WhenAll(Refresh(), _model.TryRecieveAllClearReward(Token));
    }

    void Speak(Situation situation)
    {
        if (ServerDataManager.GetDBeginnersMissionList().FindAll(row => row.Conditions == (int)situation).Random() is { } line)
            _chrView.Speak(line.MotionId, line.FaceId, line.VoiceId);
    }
}
