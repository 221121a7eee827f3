/*
 * Shows the name, detail and limit of an item beside its icon while that icon is held. An entry
 * point takes either a reward or an ItemModel and wires the icon through PopUpWiring. The long tap
 * opens the dialog with DialogArgs, whose filled side decides in Fill which setter of the view
 * runs.
 */
namespace Pelso.Scene.Dialog;

/// <summary>Name, words and expiry of what an item icon shows.</summary>
public sealed class PopUpDialogItemDetail() : PopUpDialogBase<PopUpDialogItemDetailFacilitator>("Dialog_PopUpItem")
{
    /// <summary>
    /// Passes a callback that does nothing, so that the overload below holds the check and the
    /// wiring for both.
    /// </summary>
    public static void SetUp(IconItemView iconItemView, ICommonItemRewardInfo itemRewardInfo, Transform popUpLink, CancellationToken cancellationToken) =>
        SetUp(iconItemView, itemRewardInfo, popUpLink, static () => { }, cancellationToken);

    /// <summary>
    /// An ItemModel is wired without the check for a description that rewards go through.
    /// </summary>
    public static void SetUp(IconItemView iconItemView, ItemModel itemModel, Transform popUpLink, CancellationToken cancellationToken) =>
        PopUpWiring.OfItem(iconItemView, isLongTap =>
            Open<PopUpDialogItemDetail>(new DialogArgs(null, popUpLink, isLongTap, itemModel), cancellationToken), cancellationToken);

    /// <summary>A reward of which there is nothing to tell, such as a story or a voice, opens nothing.</summary>
    public static void SetUp(IconItemView iconItemView, ICommonItemRewardInfo itemRewardInfo, Transform popUpLink, Action closeCallBack,
        CancellationToken cancellationToken)
    {
        // Unwiring matters for a reused icon, which would otherwise still open the pop-up of its
        // former reward.
        if (ItemDescription.Of(itemRewardInfo) == null) PopUpWiring.Unwire(iconItemView);
        else PopUpWiring.OfItem(iconItemView, async isLongTap =>
        {
            // The callback waits for the dialog's task, so it runs after the dialog has ended, and
            // not if Open throws or is cancelled.
            await Open<PopUpDialogItemDetail>(new DialogArgs(itemRewardInfo, popUpLink, isLongTap, null), cancellationToken);
            closeCallBack();
        }, cancellationToken);
    }

    /// <summary>Has either a reward or an item.</summary>
    public sealed record DialogArgs(ICommonItemRewardInfo? ItemRewardInfo, Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap, ItemModel? ItemModel)
        : PopUpDialogArgs(PopUpLink, IsLongTap);
}

public sealed class PopUpDialogItemDetailFacilitator : PopUpDialogFacilitatorBase<PopUpDialogItemDetail.DialogArgs, PopUpDialogItemDetailViewMain>
{
    /// <summary>
    /// The reward wins if it is there; without one, ItemModel must not be null.
    /// </summary>
    protected override Task Fill(PopUpDialogItemDetailViewMain view, CancellationToken cancellationToken) =>
        Args.ItemRewardInfo is { } reward ? view.SetItemRewardInfo(reward, cancellationToken) : view.SetItemModel(Args.ItemModel!, cancellationToken);
}

public sealed class PopUpDialogItemDetailViewMain : PopUpDialogViewBase
{
    [Field] IconItemView _iconItem = null!;
    [Field] Text _textItemName = null!;
    [Field] Text _textItemDetail = null!;
    [Field] Text _textItemLimit = null!;

    public Task SetItemRewardInfo(ICommonItemRewardInfo reward, CancellationToken cancellationToken)
    {
        // SetUp wires only rewards that have a description, which is why null is ruled out here.
        // Whoever opens the dialog in another way must keep to that.
        Show(ItemDescription.Of(reward)!);
        return _iconItem.SetItemIcon(reward, cancellationToken);
    }

    public Task SetItemModel(ItemModel itemModel, CancellationToken cancellationToken)
    {
        Show(ItemDescription.Of(itemModel));
        return _iconItem.SetItemIcon(itemModel, cancellationToken);
    }

    /// <summary>
    /// The number on the icon is hidden once, at creation, and not with each fill.
    /// </summary>
    protected override void OnCreated() => _iconItem.HideItemNum();

    /// <summary>
    /// The description is deconstructed by position, so its parts must stay in the order name,
    /// detail, limit.
    /// </summary>
    void Show(ItemDescription description) => (_textItemName.Value, _textItemDetail.Value, _textItemLimit.Value) = description;
}
