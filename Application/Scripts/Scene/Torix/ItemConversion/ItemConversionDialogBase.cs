/*
 * Provides the shared arguments, result and behaviour of the item conversion notices, while a
 * derived dialog adds only size, prefab path and title. The facilitator builds the presenter from
 * the arguments, the presenter has the view list the items, and on closing the state of the
 * checkbox is read back through the presenter into the result.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Torix;

/// <summary>Tells which items the surplus of a level-up has become, and offers not to tell again.</summary>
public abstract class ItemConversionDialogBase(DialogSize size, string bodyPath)
    : DialogBase<CardLevelUpItemConversionDialogFacilitator>(size, DialogButtonType.Single, bodyPath)
{
    public sealed record DialogArgs(List<ICommonItemRewardInfo> ConversionItemList) : IDialogArgs;

    /// <param name="IsShow">the box is ticked: the player has seen enough of this notice</param>
    public sealed record DialogResult(bool IsShow) : IDialogResult;
}

public sealed class CardLevelUpItemConversionDialogFacilitator : DialogFacilitatorBase<ItemConversionDialogBase.DialogArgs>
{
    /// <summary>
    /// Kept because Answer needs it later; CreatePresenter has to run first.
    /// </summary>
    CardLevelUpItemConversionDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Pink(StringManager.GetDialogStringClose())];

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);

    protected override IDialogResult Answer(int button) => new ItemConversionDialogBase.DialogResult(_presenter.IsShow);
}

public sealed class CardLevelUpItemConversionDialogPresenter(Roles roles, ItemConversionDialogBase.DialogArgs args) : PresenterBase(roles)
{
    readonly CardLevelUpItemConversionDialogView _view = roles.View<CardLevelUpItemConversionDialogView>();

    /// <summary>
    /// Reads the toggle at the time of the call, so the result shows its state when the dialog is
    /// answered.
    /// </summary>
    public bool IsShow => _view.Toggle.IsOn;

    /// <summary>
    /// The list is filled under the presenter's own Token, not the one passed to Start.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken) => _view.SetItem(args.ConversionItemList, Token);
}

public sealed class CardLevelUpItemConversionDialogView : ViewBase
{
    [Field] ItemCostList _items = null!;
    [Field] OskorToggle _toggle = null!;

    public OskorToggle Toggle => _toggle;

    /// <summary>
    /// Entries whose OptionId has no item model are left out; the others keep their order. An empty
    /// list gives an empty display.
    /// </summary>
    public Task SetItem(List<ICommonItemRewardInfo> entries, CancellationToken cancellationToken) => _items.Show(
        from entry in entries
        let item = DomainModelManager.GetItemModel(entry.OptionId)
        where item != null
        select new ItemCost(item, item.MaxNum, entry.Num, false), cancellationToken);
}
