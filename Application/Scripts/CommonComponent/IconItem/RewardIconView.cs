/*
 * Holds a card icon and an item icon in one place and fills the one that suits the reward. Choose
 * switches the two objects, and its answer picks the view to fill.
 */
namespace Pelso.CommonComponent;

/// <summary>A place for any reward: a card's icon, or an item's.</summary>
public sealed class RewardIconView : Component
{
    [Field] IconItemView _iconItemView = null!;
    [Field] CardIcon01View _cardIcon = null!;

    public IconItemView Item => _iconItemView;
    public CardIcon01View Card => _cardIcon;

    public Task Show(ICommonItemRewardInfo reward, CancellationToken token) => Choose(reward)
        ? _cardIcon.SetGashaCardView(DomainModelManager.GetCardModel(reward.OptionId)!, false, token)
        : _iconItemView.SetItemIcon(reward, token);

    /// <summary>
    /// The first content alone decides, so an offer of a card and an item goes to the card icon; an
    /// empty offer throws.
    /// </summary>
    public Task Show(ExchangeRewardModel offer, CancellationToken token) =>
        Choose(offer.ExchangeRewardContentModelCollection[0]) ? _cardIcon.SetExchangeCardView(offer, token) : _iconItemView.SetItemIcon(offer, token);

    /// <summary>
    /// Sets both objects each time, since a reused place may still show the other icon.
    /// </summary>
    bool Choose(ICommonItemRewardInfo reward)
    {
        var isCard = reward.RewardType == CCommonRewardType.Card;
        _cardIcon.Object.SetActive(isCard);
        _iconItemView.Object.SetActive(!isCard);
        return isCard;
    }
}
