/*
 * Holds what rows of waiting and of past presents share: icon, title, route text and date. The
 * derived views call these setters from their own Refresh.
 */
namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>What a row says of a present, waiting or gone.</summary>
public abstract class PresentBoxItemViewBase : Component
{
    [Field] RewardIconView _icon = null!;
    [Field] Text _infoText = null!;
    [Field(Word = "titleText")] Text TitleText = null!;
    [Field(Word = "possessionText")] PresentBoxItemPossessionView PossessionView = null!;

    protected IconItemView ItemView => _icon.Item;

    protected void SetInfoText(string route) => _infoText.Value = route;
    protected void SetDate(DateTimeOffset date) => PossessionView.SetPossession(date);

    protected Task SetReward(ICommonItemRewardInfo reward, CancellationToken token)
    {
        // Set before the icon's task is returned, so the name need not wait for the picture.
        TitleText.Value = PresentBoxCommon.GetItemName(reward.RewardType, reward.OptionId);
        return _icon.Show(reward, token);
    }
}
