using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.RewardGet;

public sealed class RewardGetViewMain : ViewBase
{
    [Field] Template _baseItem = null!;
    [Field] Transform _content = null!;

    public Task SetUp(IEnumerable<ICommonItemRewardInfo> rewards, CancellationToken cancellationToken) => Task.WhenAll(
        rewards.Select(reward => _baseItem.Create(_content).GetComponent<RewardGetItem>()!.Init(reward, cancellationToken)).ToArray());
}

public sealed class RewardGetItem : Component
{
    [Field] IconItemView _iconView = null!;
    [Field] Text _itemName = null!;
    [Field] Text _itemNum = null!;
    [Field] Animator _animator = null!;

    public Task Init(ICommonItemRewardInfo reward, CancellationToken cancellationToken)
    {
        _animator.Follow("In", Transform.SiblingIndex);
        _iconView.HideItemNum();
        _itemName.Value = IconItemView.GetRewradName(reward);
        _itemNum.Value = $"{reward.Num}";
        return _iconView.SetItemIcon(reward, cancellationToken);
    }
}
