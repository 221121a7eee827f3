using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilter.SortFilterDialogModelPrefab;

namespace Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;

public sealed class SortFilterRentalChaostoneDialog() : SortFilterWithTabDialog([PathOf("SortOrderItem_RentalChaostone"), PathOf("Parameter")],
    [((int)FilterCategory.Torix, PathOf("Chr")), ((int)FilterCategory.Attribute, PathOf("CardType")), ((int)FilterCategory.BattleSkill, PathOf("Chaoskill"))])
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<SortFilterRentalChaostoneDialog, DialogResult>(args, cancellationToken);
}
