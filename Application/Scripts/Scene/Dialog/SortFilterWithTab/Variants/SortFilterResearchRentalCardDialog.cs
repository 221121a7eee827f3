using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilter.SortFilterDialogModelPrefab;

namespace Pelso.Scene.Dialog.SortFilterWithTab.ResearchRentalCard;

public sealed class SortFilterResearchRentalCardDialog() : SortFilterWithTabDialog([PathOf("SortOrderItem_RentalChrCard")],
[
    ((int)FilterCategory.Rarity, PathOf("Rarity")), ((int)FilterCategory.Torix, PathOf("Chr")), ((int)FilterCategory.SpecialValue, PathOf("SpEff")),
    ((int)FilterCategory.Attribute, PathOf("CardType")), ((int)FilterCategory.GetSkill, PathOf("Chaoskill")),
    ((int)FilterCategory.SupportSkill, PathOf("SupportEffect")),
])
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterResearchRentalCardDialog, DialogResult>(args, cancellationToken);
}
