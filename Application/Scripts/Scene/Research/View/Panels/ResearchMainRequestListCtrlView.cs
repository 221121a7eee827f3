using Pelso.CommonComponent.ResearchRequestList;

namespace Pelso.Scene.Research;

/// <summary>Lets the request list come and go as a panel of the run screen.</summary>
public sealed class ResearchMainRequestListCtrlView : ResearchMainViewBase, IResearchMainViewUiAnimator
{
    [Field] ResearchRequestListView _listView = null!;

    public ResearchRequestListView ListView => _listView;
}
