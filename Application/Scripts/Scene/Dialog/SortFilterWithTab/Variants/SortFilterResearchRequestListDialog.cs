using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;

public sealed class SortFilterResearchRequestListDialog() : SortFilterWithTabDialog([PathOf("Difficulty")],
    [((int)FilterCategory.Reward, PathOf("Reward")), ((int)FilterCategory.Client, PathOf("Client")), ((int)FilterCategory.Order, PathOf("Order"))])
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterResearchRequestListDialog, DialogResult>(args, cancellationToken);

    static string PathOf(string panel) => $"Application/Resource/UI/Common/Prefab/Research/Dialog/Panel_ResearchRequest{panel}.prefab";
}
