/*
 * Gives out the log and the request list, and shows what the reserved request still lacks.
 * ShowLack does this for one colour and asks FuncGetRequestReserve anew on each call.
 * SetResearchRequestReserveData refreshes all four colours, while a gain refreshes its own through
 * SetElementValue.
 */
using Pelso.CommonComponent.ResearchLog;
using Pelso.CommonComponent.ResearchRequestList;

namespace Pelso.Scene.Research;

/// <summary>The log, the request list, and what the panels show of a reservation.</summary>
public sealed partial class ResearchMainView : IResearchLogView, IResearchRequestListView
{
    [Field] ResearchLogView _logView = null!;

    public ResearchLogView LogView => _logView;
    public ResearchRequestListView RequestListView => _researchMainRequestListCtrlView.ListView;
    public Func<ResearchRequestListData?>? FuncGetRequestReserve { get; set; }
    public Action? ActionSetRequestReserveAchieved { get; set; }

    public void SetRequestListReciveButtonOverride(Action<OskorButton> takeOver) => RequestListView.SetTutorialReciveButtonOverride(takeOver);
    public void SetResearchRequestPanelReserveIcon(int index, ResearchRequestListData entry) => RequestListView.SetPanelReserveIcon(index, entry);
    public void SetResearchEffectValueCorrection(int percent) => RequestListView.SetEffectValueCorrection(percent);
    public void SetResearchRequestReserveAchieved(bool isAchieved) => researchMainRequestView.ActiveBallon(isAchieved);
    public void SetReserachRequestButtonReserve(bool isReserved) => researchMainRequestView.SetButtonReserve(isReserved);
    public void SetResearchRequestReserveData(IAttributeValueSet values) =>
        Array.ForEach(Colors, color => ShowLack(values.GetAttributeValue(color).Value, color));

    /// <summary>
    /// Without a callback, an entry or an active reservation the target is 0. The bar subtracts the
    /// value and shows only what is above zero: 300 asked and 250 held shows 50, while 0 asked
    /// gives -250 and hides the number.
    /// </summary>
    void ShowLack(int value, CAttributeType color) => researchMainBottomView.SetRequestReserve(value, color,
        FuncGetRequestReserve?.Invoke() is { IsReserve: true } reserved ? reserved.GetAttributeTargetValue(color) : 0);
}
