/*
 * Shows the details of one held thing and offers to use it. The presenter wraps the model from
 * DialogArgs in an entry for the view, and works out from the same model the buttons, their sound
 * and the scene where the thing is used. On an answer the facilitator has the presenter enter that
 * scene, if there is one, and returns whether the player cancelled. For a recovery item there is
 * no scene, so the opener has to act on the result.
 */
using Pelso.Scene.Home;
using Pelso.Scene.InventoryList;
using static Pelso.Scene.Item.ItemList.ItemListView;

namespace Pelso.Scene.Item.ItemList;

/// <summary>Describes something that is held, and leads to where it is used.</summary>
public sealed class ItemListDetailDialog() : DialogBase<ItemListDetailDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/InventoryList/Prefab/PrefabParts/Dialog/Dialog_ItemDetail.prefab")
{
    public override string TitleText => "アイテム詳細";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        Open<ItemListDetailDialog, DialogResult>(args, cancellationToken);

    /// <summary>One of the four is set.</summary>
    public sealed record DialogArgs(ItemModel? ItemModel = null, DearnessItemModel? DearnessItemModel = null, GashaTicketModel? GashaTicketModel = null,
        StickerModel? StickerModel = null) : IDialogArgs;

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class ItemListDetailDialogFacilitator : DialogFacilitatorBase<ItemListDetailDialog.DialogArgs>
{
    /// <summary>
    /// Set by CreatePresenter, so Buttons and Answer work only after that has run.
    /// </summary>
    ItemListDetailDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => _presenter.Buttons;
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The dialog is declared with two buttons, but an item without a use has one. The cast
        // takes the number of buttons as the type, so the values of DialogButtonType must equal
        // those numbers.
        dialogFrame.BotButtonSet!.SetButtonType((DialogButtonType)Buttons.Length);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IDialogResult Answer(int button)
    {
        // Button 0 is the gray one that closes, the first in both forms of Buttons.
        if (button != 0) _presenter.DecideButtonClickAction();
        return new ItemListDetailDialog.DialogResult(button == 0);
    }
}

public sealed class ItemListDetailDialogPresenter(Roles roles, ItemListDetailDialog.DialogArgs args) : PresenterBase(roles)
{
    /// <summary>
    /// Items whose effect has a higher value than this get no button for use.
    /// </summary>
    const CItemEffectType LastUsableEffect = CItemEffectType.ItemTrainingValuableY;

    readonly ItemListDetailDialogView _view = roles.View<ItemListDetailDialogView>();

    /// <summary>
    /// For a gift, ticket or sticker ItemModel is null, and a comparison with null is false, so
    /// they get the button for use.
    /// </summary>
    public BotButton[] Buttons => args.ItemModel?.EffectType > LastUsableEffect
        ? [BotButton.Gray("閉じる")]
        : [BotButton.Gray("閉じる"), BotButton.Pink("使用する") with { SE = SoundOfUse }];

    /// <summary>
    /// The order of the arms matters: the story unlock item must be caught before the general item
    /// arm, which gives a place only to strengthening items and null to the rest. The last arm is
    /// left for stickers.
    /// </summary>
    SceneGroupType? PlaceOfUse => args switch
    {
        { ItemModel.EffectType: CItemEffectType.ItemEventStoryUnlock } => SceneGroupType.Story,
        { ItemModel: { } item } => ItemShelves.TabOf(item) == InventoryListTabType.strengthen ? SceneGroupType.Torix : null,
        { DearnessItemModel: not null } => SceneGroupType.Dearness,
        { GashaTicketModel: not null } => SceneGroupType.Gasha,
        _ => SceneGroupType.Exchange,
    };

    /// <summary>
    /// The item is there at the second test, because PlaceOfUse is null only when an ItemModel is
    /// set.
    /// </summary>
    DialogButtonSEType SoundOfUse => PlaceOfUse != null ? DialogButtonSEType.Confirm
        : ItemShelves.TabOf(args.ItemModel!) == InventoryListTabType.Recovery ? DialogButtonSEType.Tap
        : DialogButtonSEType.None;

    public override Task Prepare(CancellationToken cancellationToken) => _view.SetItem(args switch
    {
        { ItemModel: { } item } => new ItemListItemData(item),
        { DearnessItemModel: { } gift } => new ItemListItemData(gift),
        { GashaTicketModel: { } ticket } => new ItemListItemData(ticket),
        _ => new ItemListItemData(args.StickerModel!),
    }, Token);

    /// <summary>A recovery item is used by whoever has opened the dialog.</summary>
    public void DecideButtonClickAction()
    {
        if (PlaceOfUse is { } place) SceneEntrance.Enter(place);
    }
}

public sealed class ItemListDetailDialogView : ViewBase
{
    [Field] IconItemView _icon = null!;
    [Field] Text _itemName = null!;
    [Field] Text _itemDetail = null!;
    [Field] CommonUISptiteNum01View _possetionNum = null!;
    [Field] ItemUseLimitNumView _limitNum = null!;
    [Field] SceneObject _unLimit = null!;

    public async Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        _itemName.Value = entry.Name;
        _itemDetail.Value = entry.Description;
        // Only items are capped at 9999 here; the other kinds show their full count.
        _possetionNum.SetValue(entry.ItemType == ItemType.Item ? Math.Min(entry.Num, ItemListItemData.MostShown) : entry.Num);
        // Of the mark for no limit and the date, just one is active.
        _unLimit.SetActive(entry.Limit == null);
        _limitNum.Object.SetActive(entry.Limit != null);
        if (entry.Limit is { } limit) _limitNum.SetLimitNum(limit.Year, limit.Month, limit.Day);
        _icon.HideItemNum();
        _icon.SetItemSprite(await ResourceManager.Load<Sprite>(entry.IconImagePath, cancellationToken, cancellationToken));
    }
}
