using System.Globalization;
using Pelso.Scene.Home;

namespace Pelso.Scene.Item.ItemList;

/// <summary>Describes something that is held, and leads to where it is used.</summary>
public sealed class ItemListDetailDialog() : DialogBase<ItemListDetailDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/InventoryList/Prefab/PrefabParts/Dialog/Dialog_ItemDetail.prefab")
{
    public override string TitleText => "アイテム詳細";

    public static Task<DialogResult> Open(ItemListItemData entry, CancellationToken cancellationToken) =>
        Open<ItemListDetailDialog, DialogResult>(new DialogArgs(entry), cancellationToken);

    public sealed record DialogArgs(ItemListItemData Entry) : IDialogArgs;
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class ItemListDetailDialogFacilitator : DialogFacilitatorBase<ItemListDetailDialog.DialogArgs>
{
    const int LastUsableEffect = (int)CItemEffectType.ItemTrainingValuableY;

    int? Effect => (int?)Args.Entry.ItemModel?.EffectType;

    SceneGroupType? PlaceOfUse => Args.Entry.ItemType switch
    {
        ItemType.Dearness => SceneGroupType.Dearness,
        ItemType.GashaTicket => SceneGroupType.Gasha,
        ItemType.Sticker => SceneGroupType.Exchange,
        _ when Effect == (int)CItemEffectType.ItemEventStoryUnlock => SceneGroupType.Story,
        _ when Effect >= (int)CItemEffectType.ItemEvolutionSSR => SceneGroupType.Torix,
        _ => null,
    };

    protected override BotButton[] Buttons => Effect > LastUsableEffect
        ? [BotButton.Gray("閉じる")]
        : [BotButton.Gray("閉じる"), PlaceOfUse == null ? BotButton.Pink("使用する").Tapping : BotButton.Pink("使用する")];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetButtonType((DialogButtonType)Buttons.Length);
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<ItemListDetailDialogView>().SetItem(Args.Entry, Roles.Token);
    }

    protected override IDialogResult Answer(int button)
    {
        if (button != 0 && PlaceOfUse is { } place) SceneEntrance.Enter(place);
        return new ItemListDetailDialog.DialogResult(button == 0);
    }
}

public sealed class ItemListDetailDialogView : ViewBase
{
    [Field] IconItemView _icon = null!;
    [Field] Text _itemName = null!;
    [Field] Text _itemDetail = null!;
    [Field] CommonUISptiteNum01View _possetionNum = null!;
    [Field] Text _limitNum = null!;
    [Field] SceneObject _unLimit = null!;

    public async Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        _itemName.Value = entry.Name;
        _itemDetail.Value = entry.Description;
        _possetionNum.SetValue(entry.ItemType == ItemType.Item ? Math.Min(entry.Num, ItemListItemData.MostShown) : entry.Num);
        _unLimit.SetActive(entry.Limit == null);
        _limitNum.Value = entry.Limit?.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture) ?? "";
        _icon.HideItemNum();
        _icon.SetItemSprite(await ResourceManager.Load<Sprite>(entry.IconImagePath, cancellationToken, cancellationToken));
    }
}
