/*
 * One row of the reward list: icon, name and amount. Init fills it from any reward, and the
 * tutorial methods call Init with fixed ones.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.RewardGet;

public sealed class RewardGetItem : Component
{
    const long CandyItemId = 6;

    [Field] IconItemView _iconView = null!;
    [Field] Text _itemName = null!;
    [Field] Text _itemNum = null!;
    [Field] Animator _animator = null!;

    public Task TutorialStoryRewardDiamond(CancellationToken token) => Init(new RewardInfo(CCommonRewardType.DiamondFree, 30, 0), token);
    public Task TutorialStoryRewardCoin(CancellationToken token) => Init(new RewardInfo(CCommonRewardType.Coin, 1500, 0), token);
    public Task TutorialStoryRewardCandyL(CancellationToken token) => Init(new RewardInfo(CCommonRewardType.Item, 4, CandyItemId), token);

    public Task Init(ICommonItemRewardInfo reward, CancellationToken cancellationToken)
    {
        // Reads the place among the siblings, so the row must already be under its parent.
        _animator.Follow("In", Transform.SiblingIndex);
        _iconView.HideItemNum();
        _itemName.Value = IconItemView.GetRewradName(reward);
        // Groups the digits by the current culture: 1500 reads 1,500 where the separator is a
        // comma.
        _itemNum.Value = $"{reward.Num:N0}";
        return _iconView.SetItemIcon(reward, cancellationToken);
    }
}
