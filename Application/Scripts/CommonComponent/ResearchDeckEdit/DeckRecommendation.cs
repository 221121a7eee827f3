/*
 * Fills a deck around its main card in one pass over the candidates, best first, and then picks a
 * stone. Rate orders the cards by Score, then by rarity, then by their summed values in the wanted
 * colours. A set of hero keys, begun with the main card's, keeps a hero from being taken twice and
 * also counts the places filled.
 */
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>Finds the supports and the stone that serve one or two colours best.</summary>
public sealed class DeckRecommendation(IReadOnlyList<CAttributeType> colours)
{
    /// <summary>Places for which nobody is left become empty; without a stone the deck keeps what it has.</summary>
    /// <param name="cards">own ones first, then loans, of which one at most is taken</param>
    /// <param name="picks">how many places are filled, from the first on</param>
    public void Fill(ResearchDeckEditData deck, IEnumerable<ResearchDeckEditCardModel> cards, IEnumerable<ChaostoneModel> stones, int picks)
    {
        if (deck.MainCard.SelfCardModel is not { } main) return;
        HashSet<long> heroes = [GetCharaId(main.CharaModel.Chara)];
        List<ResearchDeckEditCardModel> own = [];
        ResearchDeckEditCardModel? loan = null;
        foreach (var card in cards.OrderByDescending(Rate))
        {
            // The set holds the main hero too, so with 4 picks it stops at 5 keys: 4 supports.
            if (heroes.Count > picks) break;
            // The loan test comes first, so a second loan that is passed over does not bar its
            // hero's own card.
            if (card.IsRental && loan != null || !heroes.Add(GetCharaId(card.CharaModel!.Chara))) continue;
            if (card.IsRental) loan = card;
            else own.Add(card);
        }
        for (var col = 1; col <= picks; col++) deck.SetSupportCard(col, own.ElementAtOrDefault(col - 1) ?? new());
        if (loan != null) deck.SetSupportCard(RENTAL_SUPPORT_COL, loan);

        var stronger = GetMainCardLargeValueAttribute(main);
        // False sorts before true, so stones of a wanted colour lead; equal bonuses go to the main
        // card's stronger colour.
        deck.ChaostoneModel = (from stone in stones
                               let bonus = stone.InheritanceBonus
                               orderby !colours.Contains(bonus.AttributeType), bonus.Value descending, bonus.AttributeType != stronger, bonus.AttributeType
                               select stone).FirstOrDefault(deck.ChaostoneModel);
    }

    static CAttributeType GetMainCardLargeValueAttribute(CardModel main) =>
        (main.GetAttributeValueCurrent(main.AttributeType1) - main.GetAttributeValueCurrent(main.AttributeType2)) switch
        {
            > 0 => main.AttributeType1,
            < 0 => main.AttributeType2,
            _ => CAttributeType.Non,
        };

    (int OrderAttribute, CCardRarity OrderRarity, int EmotionValue) Rate(ResearchDeckEditCardModel card) => (Score(card), card.Rarity, EmotionValue(card));

    /// <summary>
    /// Both colours outweigh one step of rarity but not two: SR with both gives 5, SSR with one 4,
    /// R with both 3.
    /// </summary>
    int Score(ResearchDeckEditCardModel card) => (card.Rarity, colours.Count(colour => card.CountOf(colour) > 0)) switch
    {
        (CCardRarity.SSR, 2) => 6,
        (CCardRarity.SR, 2) => 5,
        (CCardRarity.SSR, 1) => 4,
        (CCardRarity.R, 2) => 3,
        (CCardRarity.SR, 1) => 2,
        (CCardRarity.R, 1) => 1,
        _ => 0,
    };

    int EmotionValue(ResearchDeckEditCardModel card) => colours.Sum(colour => card.FriendCardInfo is { } lent
        ? lent.CardModel.GetAttributeValue(lent.CardLv, colour, lent.Training)
        : card.CardModel!.GetAttributeValueCurrent(colour));
}
