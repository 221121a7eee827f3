/*
 * Connects the request list to the run and keeps track of the reserved request. Initialize gives
 * the list its callbacks and must come before the list is used; ResearchRequestListSetData then
 * fills it. CommandAction brings the list on screen, and accepting an entry leads to TaskRequest.
 * Changes to the reservation go through TaskRequestReserve to the server and end in
 * ShowReservation, which refreshes the displays that depend on it.
 */
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>The run's requests: their list, its order and filters, and the one that is reserved.</summary>
public partial class ResearchModelRequest(ResearchRequestListModel? list = null) : ResearchCommandModel(Command.Request), IResearchRequestListModel
{
    readonly SortFilterWithTabDialogArgs _dialogArgs = new() { ActiveType = SortFilterWithTabDialogDefines.ActiveType.Sort };
    ResearchRequestListData? _researchRequestReserve;

    public ResearchRequestListModel List { get; } = list ?? new(false);
    public Action<Command> SetBackActionType { get; set; } = null!;
    public Action<IAttributeValueSet> ActionSetRequestReserveData { get; set; } = null!;
    public Action<bool> ActionSetReserveAchieved { get; set; } = null!;
    public Action<int, ResearchRequestListData> ActionSetPanelReserveIcon { get; set; } = null!;
    public Action<bool> ActionSetRequestListButtonReserve { get; set; } = null!;
    public Action<int> ActionSetRequestEffectValueCorrection { get; set; } = null!;
    public Action<bool> ActionSetSupportEpUpActive { get; set; } = null!;
    public Action<short> ActionSetConsumeEnegy { get; set; } = null!;
    public Action<bool> ActionSetHelpCarousel { get; set; } = null!;
    public Action ActionSetExclusiveReset { get; set; } = null!;

    public override void CommandAction() => TaskDisplayRequestList().Launch();
    public ResearchRequestListData? GetRequestReserveData() => _researchRequestReserve;

    public void Initialize()
    {
        List.FuncGetArea03Sprite = () => State.Sprites.GetArea03Logo(Run.AreaModel.Area);
        List.FuncGetRequestIconSprite = request => State.Sprites.GetRequestSection(request.RewardType);
        List.ActionAccept = request => TaskRequest(request).Launch();
        (List.ActionSetResearchReserve, List.FuncTaskRequestReserve) = (SetResearchReserve, TaskRequestReserve);
        (List.ActionOneshotCreateReserveData, List.ActionSetComsumeEnegy) = (SetServerRequestReserveData, RequestListSelect);
        (List.FuncTaskOpenSortFilterDialog, _dialogArgs.FuncGetFilterResult) = (TaskOpenSortFilterDialog, List.GetFilterCount);
        List.SetSdIcon(State.Sprites.GetMainCardSdIcon());
        // All bonuses of this type add up to one correction, so effects of 5 and 10 give 15, and
        // none gives 0.
        ActionSetRequestEffectValueCorrection(Run.GetSupportEffectInfoList(CSupportEffectType.RequestTargetPtBonus).Sum(static effect => effect.EffectValue));
    }

    public void ResearchRequestListSetData(List<IResearchRequest> requests)
    {
        List.SetParamData(Run);
        List.SetData(requests, true);

        // The bonus is used up by the episode that it has promised.
        if (!Run.HasSupportEpOccurrenceBonus) ActionSetSupportEpUpActive(false);
    }

    /// <summary>
    /// Tells whether the reserved request could be accepted with the present attributes; without a
    /// live reservation the answer is false.
    /// </summary>
    public void SetActionSetReserveAchieved() =>
        ActionSetReserveAchieved(_researchRequestReserve is { IsReserve: true } reserved && reserved.IsAccept(Run.AttributeValueSet));

    void SetServerRequestReserveData()
    {
        // The run's reservation is looked up among the list's entries, so the list needs its data
        // first. If nothing matches, the field becomes null and the displays show no reservation.
        _researchRequestReserve = List.GetReserveRequestData(Run.ReservationResearchRequestModel);
        _researchRequestReserve?.IsReserve = true;
        ShowReservation();
    }

    void SetResearchReserve(int index, ResearchRequestListData entry)
    {
        // Only the local entry and its icon change here; the server learns of it through
        // TaskRequestReserve.
        _researchRequestReserve = entry;
        ActionSetPanelReserveIcon(index, entry);
    }

    void ShowReservation()
    {
        ActionSetRequestReserveData(Run.AttributeValueSet);
        ActionSetRequestListButtonReserve(_researchRequestReserve is { IsReserve: true });
        SetActionSetReserveAchieved();
    }

    /// <summary>
    /// The cost is negated to be shown as a change of energy: a cost of 20 gives -20.
    /// </summary>
    short GetConsumeEnegy() => (short)-List.GetSelectedConsumeEnegy(Run.AmuletChaostoneModel);
    void RequestListSelect() => ActionSetConsumeEnegy(GetConsumeEnegy());

    async Task TaskDisplayRequestList()
    {
        ResearchCommon.PlayCommonSE(PlayCommonSE.Tap);
        ActionProgressMonitorControl(ChrMonitorControlType.Move);
        // Sets the energy preview before the list slides in, so that it already fits the selected
        // entry.
        RequestListSelect();
        await FuncTaskUIController(UIDisplayType.RequestList, PlayKey.In);
        // Taps are let through only once the list is fully in; until then the screen tap stays as
        // the caller left it.
        ResearchCommon.SystemScreenTapEnable(false);
        ActionSetHelpCarousel(true);
        SetBackActionType(Command);
        ActionSetBackKeyType(BackKeyType.Back);
    }

    async Task TaskOpenSortFilterDialog()
    {
        // The arguments object is reused, so the list's current order and filters are copied in
        // before each opening.
        _dialogArgs.SortValue = List.SortValue;
        _dialogArgs.SetFilterValue(List.GetFilterCurrentValues());
        var answer = await SortFilterResearchRequestListDialog.Open(new(_dialogArgs, ResearchRequestListModel.ConditionErrorNum), Token);
        // The active type is remembered even on a cancel, and the next opening starts from it.
        _dialogArgs.ActiveType = answer.ActiveType;
        if (answer.IsCancel) return;
        List.ListReCeate();
        // Rebuilding the list can change the selected entry, so the energy preview is worked out
        // again.
        RequestListSelect();
    }

    async Task TaskRequestReserve(ResearchRequestListData entry)
    {
        using var hold = ScreenTapManager.HoldTap();
        // The caller sets IsReserve beforehand, and it decides the call: true reserves this entry,
        // false cancels the reservation. Taps are held until the answer is in and shown.
        if (entry.IsReserve) await APIResearchRequestReserve.Request(entry.ResearchRequest, Token);
        else await APIResearchRequestCancel.Request(Token);
        ShowReservation();
    }
}
