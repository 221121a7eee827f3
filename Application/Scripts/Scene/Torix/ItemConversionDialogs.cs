/*
 * Tells the player which items a surplus was converted into and returns whether the checkbox was
 * ticked. Two dialogs share arguments, result and facilitator and differ in size, prefab and
 * title. The facilitator has no presenter of its own: it fills the view before the dialog comes in
 * and reads the toggle from the same view when the button is tapped.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Torix;

/// <summary>Tells which items the surplus of a level-up has become, and offers not to tell again.</summary>
public abstract class ItemConversionDialogBase(DialogSize size, string body) : DialogBase<ItemConversionDialogFacilitator>(size, DialogButtonType.Single,
    $"Application/Resource/UI/Common/Prefab/CardDetail/Dialog/{body}.prefab")
{
    public sealed record DialogArgs(List<ICommonItemRewardInfo> ConversionItemList) : IDialogArgs;

    /// <param name="IsShow">the box is ticked: the player has seen enough of this notice</param>
    public sealed record DialogResult(bool IsShow) : IDialogResult;
}

/// <summary>
/// The second argument is only the prefab's name; the base puts the folder in front and .prefab
/// behind it.
/// </summary>
public sealed class CardLevelUpItemConversionDialog() : ItemConversionDialogBase(DialogSize.DialogM, "Dialog_ItemConversion")
{
    public override string TitleText => "素材変換確認";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<CardLevelUpItemConversionDialog, DialogResult>(args, token);
}

/// <summary>
/// Uses the small size and its own prefab, but that prefab must also carry an
/// ItemConversionDialogView, as the shared facilitator looks it up.
/// </summary>
public sealed class CardLevelUpMaxItemConversionDialog() : ItemConversionDialogBase(DialogSize.DialogS, "Dialog_MaxItemConversion")
{
    public override string TitleText => "上限素材変換確認";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<CardLevelUpMaxItemConversionDialog, DialogResult>(args, token);
}

public sealed class ItemConversionDialogFacilitator : DialogFacilitatorBase<ItemConversionDialogBase.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Pink(StringManager.GetDialogStringClose())];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The base goes first, then the list is awaited, so this step is not over until the items
        // have been set.
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<ItemConversionDialogView>().SetItem(Args.ConversionItemList, Roles.Token);
    }

    /// <summary>
    /// The button index is ignored, as there is only one; what counts is the toggle at the moment
    /// of the answer.
    /// </summary>
    protected override IDialogResult Answer(int button) => new ItemConversionDialogBase.DialogResult(Roles.View<ItemConversionDialogView>().Toggle.IsOn);
}

public sealed class ItemConversionDialogView : ViewBase
{
    [Field] ItemCostList _items = null!;
    [Field] OskorToggle _toggle = null!;

    public OskorToggle Toggle => _toggle;

    /// <summary>
    /// An entry without a known item model is skipped rather than shown blank, so fewer items than
    /// entries may appear. Entries are not merged: two with the same OptionId give two items.
    /// </summary>
    public Task SetItem(List<ICommonItemRewardInfo> entries, CancellationToken cancellationToken) => _items.Show(
        from entry in entries
        let item = DomainModelManager.GetItemModel(entry.OptionId)
        where item != null
        select new ItemCost(item, item.MaxNum, entry.Num, false), cancellationToken);
}
