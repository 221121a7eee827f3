/*
 * Lets a screen's model take the list's callbacks by passing each one to the
 * ResearchRequestListModel it exposes as List. Connect joins such a model to a view: what the list
 * model announces goes to the view's setters, and button presses travel back into ButtonAction.
 * The bodies are default interface members, so an implementing class need only supply List, and
 * callers reach them through the interface type.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>A model of a screen that shows requests.</summary>
public interface IResearchRequestListModel
{
    ResearchRequestListModel List { get; }

    void SetResearchRequestListActionRefreshList(Action<List<ResearchRequestListData>> show) => List.ActionRefreshList = show;
    void SetResearchRequestListActionRequestData(Action<ResearchRequestListData?> show) => List.ActionSetRequestData = show;
    void SetResearchRequestListActionParamData(Action<ResearchRequestListParamData> show) => List.ActionSetParamData = show;
    void SetResearchRequestListActionScrollViewPositionReset(Action reset) => List.ActionScrollViewPositionReset = reset;
    void SetResearchRequestListActionOrderArrow(Action<bool> show) => List.ActionSetOrderArrow = show;
    void SetResearchRequestListActionSortTypeText(Action<string> show) => List.ActionSetSortTypeText = show;
    void SetResearchRequestListButtonClickAction(ButtonActionType type, int index) => List.ButtonAction(type, index);

    /// <summary>
    /// Connect before the model is given parameters or data, because the list model invokes these
    /// six delegates without a null check. The setters assign rather than add, so connecting
    /// another view replaces the former one.
    /// </summary>
    static void Connect(IResearchRequestListModel model, IResearchRequestListView view)
    {
        model.SetResearchRequestListActionRefreshList(view.SetResearchRequestList);
        model.SetResearchRequestListActionRequestData(view.SetResearchRequestData);
        model.SetResearchRequestListActionParamData(view.SetResearchRequestParamData);
        model.SetResearchRequestListActionScrollViewPositionReset(view.SetResearchRequesScrollViewPositionReset);
        model.SetResearchRequestListActionOrderArrow(view.SetResearchRequestOrderArrow);
        model.SetResearchRequestListActionSortTypeText(view.SetResearchRequestSortTypeText);
        view.ResearchRequestListButtonAction(model.SetResearchRequestListButtonClickAction);
    }
}
