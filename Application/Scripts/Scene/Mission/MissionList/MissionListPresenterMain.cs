using Pelso.Rules;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.ServerData;
using static Pelso.Scene.Mission.MissionCommon;
using static Pelso.Scene.Mission.MissionList.MissionListModelLive2dMotion;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListPresenterMain(Roles roles, int defaultTab) : PresenterBase(roles)
{
    readonly MissionListModelMissionData _modelMissionData = roles.Model<MissionListModelMissionData>();
    readonly MissionListModelLive2dMotion _modelLive2D = roles.Model<MissionListModelLive2dMotion>();
    readonly MissionListMainView _mainView = roles.View<MissionListMainView>();
    readonly MissionListCharaView _charaView = roles.View<MissionListCharaView>();
    readonly MissionListLeftView _leftView = roles.View<MissionListLeftView>();
    readonly MissionListRightBottomView _rightBottomView = roles.View<MissionListRightBottomView>();
    DMissionChara? _greeting;
    MissionTab _tab = null!;

    List<MissionTab> Tabs => _modelMissionData.Tabs;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        foreach (var tab in Tabs)
            Bind(_leftView.Add(tab, tab.Period == null ? null : _modelMissionData.GetBanner(tab.Period)), () =>
            {
                if (tab != _tab) Select(tab).Forget("missions");
            }, DialogButtonSEType.Confirm);
        Bind(_rightBottomView.OnClickGetAll, () => ReceiveReward(_tab.Receivable), DialogButtonSEType.Confirm);
        _greeting = _modelLive2D.Pick(_modelMissionData.IsCanRecievedMission ? Situation.CanReceive : Situation.NothingToReceive);
        return Task.WhenAll(SetDefaultTab(defaultTab), _charaView.Load(_greeting, Token));
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _charaView.Live2DAnim(_greeting);
        return Task.CompletedTask;
    }

    public Task SetDefaultTab(int position) => Select(Tabs.ElementAtOrDefault(position) ?? Tabs[0]);

    Task Select(MissionTab tab)
    {
        _tab = tab;
        _mainView.Open(tab.Type == MissionTabType.Event);
        _rightBottomView.SetAppeal(_modelMissionData.GetAppeal(tab.Period));
        _rightBottomView.SetLimit(tab.Type switch
        {
            MissionTabType.Daily => GameCalendar.NextDay(HttpRequestManager.LastRequestDate).AddMinutes(-1),
            MissionTabType.Weekly => GameCalendar.NextWeek(HttpRequestManager.LastRequestDate).AddMinutes(-1),
            _ => tab.Period?.ChallengeEndDate,
        });
        return Refresh(keepsPlace: false);
    }

    Task Refresh(bool keepsPlace)
    {
        _leftView.Show(_tab);
        _rightBottomView.SetButton(_tab.Receivable.Count > 0);
        if (_tab.Type != MissionTabType.Event) return _mainView.Missions.Show<IMissionInfo, MissionListItemView>(_tab.Displayed, FillMission, keepsPlace);
        List<MissionTab?> banners = [.. Tabs.Where(static tab => tab.Period != null)];
        if (!_modelMissionData.IsBeginnerMissionClear) banners.Insert(0, null);
        return _mainView.Banners.Show<MissionTab?, MissionListItemEventView>(banners, FillBanner);
    }

    Task FillMission(MissionListItemView row, IMissionInfo mission, CancellationToken token)
    {
        row.OnClickGetRewardButton.Bind(() => mission.CanReceive ? ReceiveReward([mission]) : MoveScene(mission, Token), token, DialogButtonSEType.Confirm);
        return row.Init(mission, token);
    }

    /// <param name="tab">none for the beginner missions, which have a screen of their own</param>
    Task FillBanner(MissionListItemEventView row, MissionTab? tab, CancellationToken token)
    {
        row.Show(tab?.Period?.PeriodName ?? StringCategory.MissionName.Text("MissionName5"), _modelMissionData.GetBanner(tab?.Period),
            tab?.Period?.ChallengeEndDate, tab?.Missions ?? _modelMissionData.MissionBeginnerModels);
        if (tab == null) row.OnClick.Bind(BeginnerMissionScene.ToNextScene, token);
        else row.OnClick.Bind(() => Select(tab), token);
        return Task.CompletedTask;
    }

    async Task ReceiveReward(List<IMissionInfo> missions)
    {
        if (missions.Count == 0) return;
        await MissionCommon.ReceiveReward(missions, Token);
        _charaView.Live2DAnim(_modelLive2D.Pick(Situation.Received));
        await Refresh(keepsPlace: true);
    }
}
