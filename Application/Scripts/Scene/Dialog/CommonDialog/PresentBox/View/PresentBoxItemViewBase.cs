using System.Globalization;
using Pelso.Scene.Dialog.Reward;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>What a row says of a present, waiting or gone.</summary>
public abstract class PresentBoxItemViewBase : Component
{
    [Field] RewardIconView _icon = null!;
    [Field] Text _titleText = null!, _infoText = null!, _possessionText = null!;

    protected IconItemView ItemView => _icon.Item;

    protected Task Show(ICommonItemRewardInfo reward, string route, DateTimeOffset date, CancellationToken token)
    {
        _titleText.Value = reward.RewardType is CCommonRewardType.GashaPt or CCommonRewardType.GashaTicketPaid
            ? IconItemView.GetRewradName(reward)
            : RewardReceiptCompleteCommon.GetItemName(reward.RewardType, reward.OptionId);
        _infoText.Value = route;
        _possessionText.Value = date.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
        return _icon.Show(reward, token);
    }
}
