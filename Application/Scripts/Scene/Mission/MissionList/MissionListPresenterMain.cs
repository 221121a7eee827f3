/*
 * Runs the mission list screen. Prepare binds the claim-all button, picks a greeting, builds the
 * tabs and opens the default one; Start then plays the greeting. A tab change goes through
 * SelectedView, which records the choice in the model, and Refresh then redraws the button,
 * badges, dates and rows from it. Claims, single or bulk, go through ShowReceipt, which waits for
 * the receipt and refreshes the same tab.
 */
using Pelso.Rules;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.ServerData;
using static Pelso.Scene.Mission.MissionCommon;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListPresenterMain(Roles roles, int defaultTab) : PresenterBase(roles)
{
    readonly MissionListModelMissionData _modelMissionData = roles.Model<MissionListModelMissionData>();
    readonly MissionListModelLive2dMotion _modelLive2D = roles.Model<MissionListModelLive2dMotion>();
    readonly MissionListMainView _missionListMainView = roles.View<MissionListMainView>();
    readonly MissionListCharaView _missionListCharaView = roles.View<MissionListCharaView>();
    readonly MissionListBannerView _missionListBannerView = roles.View<MissionListBannerView>();
    readonly MissionListLeftView _missionListLeftView = roles.View<MissionListLeftView>();
    readonly MissionListRightBottomView _missionListRightBottomView = roles.View<MissionListRightBottomView>();
    /// <summary>
    /// Kept from Prepare to Start because each pick is random: the line played must be the one that
    /// Load was given.
    /// </summary>
    DMissionChara? _greeting;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_missionListRightBottomView.OnClickGetAll, GetAllReward, DialogButtonSEType.Confirm);
        _greeting = _modelMissionData.IsCanRecievedMission
            ? _modelLive2D.GetRandomDMissionCanReceivedToTransitionList
            : _modelLive2D.GetRandomDMissionNoReceivedToTransitionList;
        var periods = _modelMissionData.MissionEventPeriodModelList
            .Select(period => (period.EventMissionPeriodId, _modelMissionData.EventBannerSpriteDic.GetValueOrDefault(period.EventMissionPeriodId)));
        _missionListLeftView.Init(tab => SelectedView(tab).Forget("missions"), _modelMissionData.ActiveMissionCategory, new(periods), Token);
        // The left view must have its tabs by now, as SetTab returns the panel that SelectedView
        // reads.
        return Task.WhenAll(SetDefaultTab(defaultTab), _missionListCharaView.Load(_greeting, Token));
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _missionListCharaView.Live2DAnim(_greeting);
        return Task.CompletedTask;
    }

    public Task SetDefaultTab(int position) => SelectedView(_missionListLeftView.SetTab(position));

    Task SelectedView(MissionListLeftViewPanel tab)
    {
        // Stored before anything is drawn, as Refresh reads the tab and period from the model.
        _modelMissionData.SelectMissionCategory(tab.MissionCategory, tab.PeriodId);
        _missionListMainView.Open(tab.MissionCategory == MissionTabType.Event);
        // An id without a picture, such as that of a tab with no period, gives null.
        _missionListBannerView.SetBanner(_modelMissionData.EventAppealSpriteDic.GetValueOrDefault(tab.PeriodId));
        return Refresh(keepsPlace: false);
    }

    /// <summary>
    /// keepsPlace is false after a tab change and true after a claim, so that a claim leaves the
    /// player's place in the list.
    /// </summary>
    Task Refresh(bool keepsPlace)
    {
        _missionListRightBottomView.SetButton(_modelMissionData.GetCanBulkReceiptMissionInfoList().Count > 0);
        _missionListLeftView.SetBadge(GetBadgeList());
        SetLimitDate();
        return SetMissionItemList(keepsPlace);
    }

    /// <summary>
    /// The order must match ActiveMissionCategory: four fixed tabs, then one for each period. With
    /// two periods there are six flags, and the first banner's is at index 4.
    /// </summary>
    List<bool> GetBadgeList() =>
    [
        _modelMissionData.ShowBadgeDaily, _modelMissionData.ShowBadgeWeekly, _modelMissionData.ShowBadgeMain, _modelMissionData.ShowBadgeEvent,
        .. _modelMissionData.ShowBadgeBannerList,
    ];

    void SetLimitDate()
    {
        _missionListRightBottomView.SetLimitObj(_modelMissionData.CurrentTabType);
        // The limit is a minute before the next week: a NextWeek of 05:00 gives 04:59.
        _missionListRightBottomView.SetWeeklyLimitDate(GameCalendar.NextWeek(HttpRequestManager.LastRequestDate).AddMinutes(-1));
        _missionListRightBottomView.SetEventLimitDate(_modelMissionData.CurrentPeriod?.ChallengeEndDate ?? GameCalendar.Never);
    }

    /// <summary>
    /// Only the Event tab lists periods; a Banner tab lists missions like the others.
    /// </summary>
    Task SetMissionItemList(bool keepsPlace) =>
        _modelMissionData.CurrentTabType == MissionTabType.Event ? SetOrCreateMissionItemBannerList() : SetOrCreateMissionItemList(keepsPlace);

    Task SetOrCreateMissionItemList(bool keepsPlace) => _missionListMainView.ItemViewList.Show<IMissionInfo, MissionListItemView>(
        _modelMissionData.GetDisplayMissionInfoList(), (row, mission, token) =>
        {
            // CanReceive is read at the press, so the same button claims or jumps by the mission's
            // state at that time. The work runs on the presenter's token, while the binding uses
            // the row's.
            row.OnClickGetRewardButton.Bind(() => mission.CanReceive ? ReceiveReward(mission) : MoveScene(mission, Token), token, DialogButtonSEType.Confirm);
            return row.Init(mission, token);
        }, keepsPlace);

    /// <summary>The beginner missions come first, as the row without a period.</summary>
    Task SetOrCreateMissionItemBannerList()
    {
        // A copy, since the insert below would otherwise put a null into the model's list, from
        // which tabs and badges are built.
        List<MissionEventPeriodModel?> periods = [.. _modelMissionData.MissionEventPeriodModelList];
        if (!_modelMissionData.IsBeginnerMissionClear) periods.Insert(0, null);
        return _missionListMainView.ItemEventViewList.Show<MissionEventPeriodModel?, MissionListItemEventView>(periods, (row, period, token) =>
        {
            row.SetMissionName(period?.PeriodName ?? StringCategory.MissionName.Text("MissionName5"));
            row.SetTerm(period?.ChallengeEndDate ?? GameCalendar.Never);
            if (period == null)
            {
                row.SetMissions(_modelMissionData.BeginnerSprite, _modelMissionData.MissionBeginnerModels);
                row.OnClick.Bind(BeginnerMissionScene.ToNextScene, token);
            }
            else
            {
                row.SetMissions(_modelMissionData.EventBannerSpriteDic.GetValueOrDefault(period.EventMissionPeriodId), period.MissionEventModelCollection);
                // SetDefaultTab is given one less than the tab's Index: 5 goes in as 4.
                row.OnClick.Bind(() => SetDefaultTab(_missionListLeftView.GetEventBannerTab(period.EventMissionPeriodId).Index - 1), token);
            }
            return Task.CompletedTask;
        });
    }

    Task ReceiveReward(IMissionInfo mission) => ShowReceipt(MissionListModelMissionData.ReceiveReward(mission, Token));
    Task GetAllReward() => ShowReceipt(_modelMissionData.BulkReceiveReward(Token));

    /// <summary>
    /// The receipt is already running when it is passed in. If it fails, the await throws and
    /// neither the animation nor the refresh follows.
    /// </summary>
    async Task ShowReceipt(Task receipt)
    {
        await receipt;
        PlayGetLive2dAnim();
        await Refresh(keepsPlace: true);
    }

    void PlayGetLive2dAnim() => _missionListCharaView.Live2DAnim(_modelLive2D.GetRandomDMissionReceivedRewardList);
}
