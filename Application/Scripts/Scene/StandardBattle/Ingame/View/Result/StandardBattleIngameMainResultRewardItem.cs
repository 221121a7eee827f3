/*
 * Fills one reward cell with icon and name, and connects the icon to the item's detail pop-up,
 * which is given the parent transform and token passed in.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Reward;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>An item that was found; it tells of itself while it is held.</summary>
public sealed class StandardBattleIngameMainResultRewardItem : Component
{
    [Field] IconItemView _itemIcon = null!;
    [Field] Text _name = null!;
    [Field] float _largeScale;

    public void Set(StandardBattleIngameResult.RewardItemData reward, bool isLarge, Transform linkPopUp, CancellationToken token)
    {
        // Scales up only in the large layout; otherwise the icon keeps its scale from the scene.
        if (isLarge) _itemIcon.Rect.LocalScale = new(_largeScale);
        _itemIcon.SetItemSprite(reward.IconSprite);
        _itemIcon.SetItemIconWithoutTexture(reward.CommonItemRewardInfo);
        _name.Value = RewardReceiptCompleteCommon.GetItemName(reward.CommonItemRewardInfo.RewardType, reward.CommonItemRewardInfo.OptionId);
        _itemIcon.ButtonEnable();
        PopUpDialogItemDetail.SetUp(_itemIcon, reward.CommonItemRewardInfo, linkPopUp, token);
    }
}
