/*
 * Sets up the tabbed dialog for rental chaostones; the behaviour itself comes from the shared base
 * classes. Open starts the dialog, whose facilitator creates the model, which in turn creates the
 * resource handler with this list's templates.
 */
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilter.SortFilterDialogModelPrefab;

namespace Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;

public sealed class SortFilterRentalChaostoneDialog : SortFilterWithTabDialog
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterRentalChaostoneDialog, DialogResult>(args, cancellationToken);

    /// <summary>
    /// Each call brings a new facilitator with its own model, so a cancelled choice is gone at the
    /// next opening.
    /// </summary>
    public override IDialogFacilitator CreateFacilitator() => new SortFilterRentalChaostoneDialogFacilitator();
}

sealed class SortFilterRentalChaostoneDialogFacilitator() : SortFilterWithTabDialogFacilitator(new SortFilterRentalChaostoneModel());

sealed class SortFilterRentalChaostoneModel() : SortFilterWithTabDialogModel(new SortFilterRentalChaostoneResourceHandler());

/// <summary>
/// The two sort panels share the sort category, so a choice in one replaces a choice in the other.
/// </summary>
sealed class SortFilterRentalChaostoneResourceHandler()
    : SortFilterWithTabDialogResourceHandler<SortFilterRentalChaostoneDialogPanelSort, SortFilterRentalChaostoneDialogPanelFilter>(
        [SortOrderItemRentalChaostonePrefab, SortOrderItemChaostoneListParameterPrefab], [CharacterPrefab, CardTypePrefab, ChaoskillPrefab]);

sealed class SortFilterRentalChaostoneDialogPanelSort : SortFilterWithTabDialogPanel;
/// <summary>
/// Takes its category from the template, unlike the sort panel, which keeps the fixed one.
/// </summary>
sealed class SortFilterRentalChaostoneDialogPanelFilter : SortFilterWithTabDialogPanel<FilterCategory>;

sealed class SortFilterRentalChaostoneDialogToggleSort : SortFilterWithTabDialogToggle<SortType>;
