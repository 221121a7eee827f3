/*
 * Fills an icon with a lent card or stone in two steps: what is known at once is set without a
 * picture, then the picture is fetched through the caller's LatestLoad and handed to the icon's
 * own setter.
 */
namespace Pelso.CommonComponent;

/// <summary>Icons of what another player lends, with that player's growth.</summary>
public static class FriendIcons
{
    public static Task SetFriendCard(this CardIcon01View icon, FriendModel.CardInfo card, LatestLoad load, CancellationToken cancellationToken)
    {
        icon.SetCardIconNo01WithoutSprite(card);
        icon.SetHologram(card.CardModel.Rarity, card.Evolution, CCardEvolution.CardEvolutionMax);
        return load.Show(icon, card.GetCard01Path(), icon.SetCardImg, cancellationToken);
    }

    public static Task SetFriendChaostone(this ChaostoneIcon01View icon, FriendModel.ChaostoneInfo stone, LatestLoad load, CancellationToken cancellationToken)
    {
        // A lent stone is shown as neither favourite nor locked.
        icon.SetChaostoneType6WithoutSpriteTexture(stone.AttributeType, stone.ChaostoneRank, stone.Score, isFavorite: false, isLock: false);
        icon.ShowTotalCombatPower(false);
        return load.Show(icon, stone.GetChaostone01Path(), icon.SetChaostoneImg, cancellationToken);
    }
}
