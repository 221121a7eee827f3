using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Reward;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>An item that was found; it tells of itself while it is held.</summary>
public sealed class StandardBattleIngameMainResultRewardItem : Component
{
    [Field] IconItemView _itemIcon = null!;
    [Field] Text _name = null!;

    public void Set(StandardBattleIngameResult.RewardItemData reward, Transform linkPopUp, CancellationToken token)
    {
        _itemIcon.SetItemSprite(reward.IconSprite);
        _itemIcon.SetItemIconWithoutTexture(reward.CommonItemRewardInfo);
        _name.Value = RewardReceiptCompleteCommon.GetItemName(reward.CommonItemRewardInfo.RewardType, reward.CommonItemRewardInfo.OptionId);
        _itemIcon.ButtonEnable();
        PopUpDialogItemDetail.SetUp(_itemIcon, reward.CommonItemRewardInfo, linkPopUp, token);
    }
}
