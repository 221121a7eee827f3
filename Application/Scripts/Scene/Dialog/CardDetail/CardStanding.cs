using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>A card as somebody has raised it, or could.</summary>
public sealed record CardStanding(CardModel CardModel, int CardLv, int Evolution, int Training)
{
    /// <summary>Towards the next level, from 0 to 1.</summary>
    public float Progress { get; init; }
    public bool IsLeader { get; init; }
    /// <summary>The grades are those of the card before any growth.</summary>
    public bool IsGradedAsNew { get; init; }

    public int CardLvMax => CardModel.GetCardLvMax(Evolution);
    public bool HasChaostoneMovie => CardModel.HasChaostoneMovieAt(Evolution);

    /// <summary>The player's copy as it is now; without one, the card as it would arrive.</summary>
    public static CardStanding Of(CardModel card)
    {
        if (!card.HasCard) return new(card, 1, 0, 0);
        var level = card.GetCurrentLevelInfo();
        var progress = card.IsLevelMax ? 0 : (float)level.CurrentExpInLevel / (level.NextLevelMinExp - level.CurrentLevelMinExp);
        return new(card, card.CardLv, card.Evolution, card.Training) { Progress = Math.Clamp(progress, 0, 1), IsLeader = card.IsLeader };
    }

    public static CardStanding Of(APIFriendCard.FriendCardInfo lent) =>
        new(lent.CardModel, lent.CardLv, lent.Evolution, lent.Training) { IsGradedAsNew = true };

    public int ValueOf(CAttributeType attribute) => CardModel.GetAttributeValue(CardLv, attribute, Training);
}
