/*
 * Sets up the tabbed dialog for the list of research requests, sorted on one panel and filtered on
 * three. Open leads through the facilitator and the model to the resource handler, which names the
 * templates; the bases do the rest.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;

public sealed class SortFilterResearchRequestListDialog : SortFilterWithTabDialog
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterResearchRequestListDialog, DialogResult>(args, cancellationToken);

    /// <summary>
    /// A new model comes with each facilitator, and it takes its starting choice from the caller's
    /// arguments alone.
    /// </summary>
    public override IDialogFacilitator CreateFacilitator() => new SortFilterResearchRequestListDialogFacilitator();
}

sealed class SortFilterResearchRequestListDialogFacilitator() : SortFilterWithTabDialogFacilitator(new SortFilterResearchRequestListModel());

sealed class SortFilterResearchRequestListModel() : SortFilterWithTabDialogModel(new SortFilterResearchRequestListResourceHandler());

/// <summary>
/// The arrays set the order on each tab: reward, client and order for the filters. These templates
/// have a folder of their own, so the shared path constants are not used.
/// </summary>
sealed class SortFilterResearchRequestListResourceHandler()
    : SortFilterWithTabDialogResourceHandler<SortFilterResearchRequestListDialogPanelSort, SortFilterResearchRequestListDialogPanelFilter>(
        [PathOf("Difficulty")], [PathOf("Reward"), PathOf("Client"), PathOf("Order")])
{
    /// <summary>
    /// Static because it is called for the base constructor's arguments, before there is an
    /// instance. "Reward", for example, ends in Panel_ResearchRequestReward.prefab, so the argument
    /// must match the file name.
    /// </summary>
    static string PathOf(string panel) => $"Application/Resource/UI/Common/Prefab/Research/Dialog/Panel_ResearchRequest{panel}.prefab";
}

sealed class SortFilterResearchRequestListDialogPanelSort : SortFilterWithTabDialogPanel;
sealed class SortFilterResearchRequestListDialogPanelFilter : SortFilterWithTabDialogPanel<FilterCategory>;

sealed class SortFilterResearchRequestListDialogToggleSort : SortFilterWithTabDialogToggle<SortType>;
/// <summary>
/// One class for each filter panel's enum, whose values count from 1 because the model shifts them
/// into bits.
/// </summary>
sealed class SortFilterResearchRequestListDialogToggleReward : SortFilterWithTabDialogToggle<FilterReward>;
sealed class SortFilterResearchRequestListDialogToggleClient : SortFilterWithTabDialogToggle<FilterClient>;
sealed class SortFilterResearchRequestListDialogToggleOrder : SortFilterWithTabDialogToggle<FilterOrder>;
