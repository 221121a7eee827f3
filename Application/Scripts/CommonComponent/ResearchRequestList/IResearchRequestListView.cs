/*
 * Lets a screen's view serve the request list by passing each call to the ResearchRequestListView
 * it exposes as RequestListView. IResearchRequestListModel.Connect takes these methods as the
 * model's callbacks, and hands the model's button handler to ResearchRequestListButtonAction. The
 * bodies are default interface members, so an implementing class need only supply the property.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>A view of a screen that holds the request list.</summary>
public interface IResearchRequestListView
{
    ResearchRequestListView RequestListView { get; }

    void SetResearchRequestList(List<ResearchRequestListData> entries) => RequestListView.SetList(entries);
    void SetResearchRequestData(ResearchRequestListData? entry) => RequestListView.SetRequestListData(entry);
    void SetResearchRequestParamData(ResearchRequestListParamData player) => RequestListView.SetRequestParamData(player);
    void SetResearchRequesScrollViewPositionReset() => RequestListView.ScrollViewPositionReset();
    void SetResearchRequestOrderArrow(bool isAscending) => RequestListView.SetOrderArrow(isAscending);
    void SetResearchRequestSortTypeText(string text) => RequestListView.SetSortTypeText(text);
    void ResearchRequestListButtonAction(Action<ButtonActionType, int> action) => RequestListView.ButtonClickAction(action);
}
