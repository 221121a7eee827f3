namespace Pelso.SystemManager;

/// <summary>Who goes on the practice run: the first of the player's rarest cards, and four of the five that everybody starts with.</summary>
public sealed class TutorialCast
{
    const int Supports = 4;
    static readonly long[] Candidates = [4, 8, 12, 16, 20];

    public TutorialCast()
    {
        MainCard = DomainModelManager.GetHasCardModelCollection().OrderBy(static card => card.CardId).MaxBy(static card => card.Rarity)!;
        SupportCards =
        [
            .. Candidates.Select(static id => DomainModelManager.GetCardModel(id)!)
                .Where(card => card.CharaModel.CharaGroupId != MainCard.CharaModel.CharaGroupId).Take(Supports),
        ];
    }

    public CardModel MainCard { get; }
    public List<CardModel> SupportCards { get; }
}
