/*
 * Sets up the tabbed dialog for the cards that can be rented for research, with one sort panel and
 * six filter panels. As in the other variants, the classes here only chain together: dialog,
 * facilitator, model, resource handler. The work is done in their bases.
 */
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilter.SortFilterDialogModelPrefab;

namespace Pelso.Scene.Dialog.SortFilterWithTab.ResearchRentalCard;

public sealed class SortFilterResearchRentalCardDialog : SortFilterWithTabDialog
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterResearchRentalCardDialog, DialogResult>(args, cancellationToken);

    /// <summary>
    /// The model is made along with the facilitator, so two openings share no state but the
    /// caller's arguments.
    /// </summary>
    public override IDialogFacilitator CreateFacilitator() => new SortFilterResearchRentalCardDialogFacilitator();
}

sealed class SortFilterResearchRentalCardDialogFacilitator() : SortFilterWithTabDialogFacilitator(new SortFilterResearchRentalCardModel());

sealed class SortFilterResearchRentalCardModel() : SortFilterWithTabDialogModel(new SortFilterResearchRentalCardResourceHandler());

/// <summary>
/// These are the panels that SortFilterDialogModelPrefab lists for RentalCard, in the same order,
/// but written out separately: a change there does not reach this dialog.
/// </summary>
sealed class SortFilterResearchRentalCardResourceHandler()
    : SortFilterWithTabDialogResourceHandler<SortFilterResearchRentalCardDialogPanelSort, SortFilterResearchRentalCardDialogPanelFilter>(
        [SortOrderItemRentalChrCardPrefab], [RarityPrefab, CharacterPrefab, SpecialEffectPrefab, CardTypePrefab, ChaoskillPrefab, SupportEffectPrefab]);

sealed class SortFilterResearchRentalCardDialogPanelSort : SortFilterWithTabDialogPanel;
/// <summary>
/// Named as a type argument above, so that creating a template returns this list's panel and not
/// one of another list on the same template.
/// </summary>
sealed class SortFilterResearchRentalCardDialogPanelFilter : SortFilterWithTabDialogPanel<FilterCategory>;

sealed class SortFilterResearchRentalCardDialogToggleSort : SortFilterWithTabDialogToggle<SortType>;
/// <summary>
/// The enum is fixed as a type argument, so each set of filter values needs a toggle class of its
/// own.
/// </summary>
sealed class SortFilterResearchRentalCardDialogToggleRarity : SortFilterWithTabDialogToggle<CCardRarity>;
sealed class SortFilterResearchRentalCardDialogToggleSpecialValue : SortFilterWithTabDialogToggle<FilterSpecialValue>;
sealed class SortFilterResearchRentalCardDialogToggleSupportSkill : SortFilterWithTabDialogToggle<FilterSupportSkill>;
