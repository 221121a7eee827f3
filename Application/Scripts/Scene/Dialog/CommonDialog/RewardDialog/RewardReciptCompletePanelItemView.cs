/*
 * Shows a received item, with a pop-up for its details set up on the icon. The icon's own number
 * is hidden, since the base class shows the amount in separate digits once the icon has loaded.
 */
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.Reward;

public sealed class RewardReciptCompletePanelItemView : RewardReciptCompletePanelViewBase
{
    [Field] IconItemView _itemView = null!;

    public override void SetPopUp(RewardInfo reward, Transform popUpLink, CancellationToken cancellationToken) =>
        PopUpDialogItemDetail.SetUp(_itemView, reward, popUpLink, cancellationToken);

    public override async Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        _itemView.HideItemNum();
        await _itemView.SetItemIcon(reward, cancellationToken);
        await base.SetRewardIcon(reward, cancellationToken);
    }
}
