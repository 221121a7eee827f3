/*
 * Makes the models of cards, support effects and event effects of cards, links cards to the rest
 * of the game and gives access to them. CardsOf joins each card's master row with the tables for
 * its character, rarity, training and stones; Link then fills in the references to other models.
 * The two are separate so that they serve the store's own cards as well as single cards made for
 * another player. Linking needs the other sets to be filled, since it searches them.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// The number of ranked stones a card keeps from its part of the ranking.
    /// </summary>
    const int RankedStonesOfCard = 3;

    /// <summary>
    /// Cards and their event effects refer to each other, so neither could be complete at its
    /// making; the links are set in a second step.
    /// </summary>
    public ModelSet<CardModel, CardModelCollection> Card { get; } = new(
        rows => CardsOf(rows, rows.All<MCard>(), rows.MineBy((UCard u) => u.CardId).Find), (all, m) => all.Link(m));

    public ModelSet<SupportEffectModel, SupportEffectModelCollection> SupportEffect { get; } = new(rows =>
    {
        var values = rows.Groups((MSupportEffectValue v) => v.SupportEffectId);
        return rows.All<MSupportEffect>().Select(m => new SupportEffectModel(
            m, [.. values[m.SupportEffectId]], rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    /// <summary>
    /// An effect row can serve several cards: this table pairs a card with an EventSpecialEffectId,
    /// and the effect itself is looked up by that id.
    /// </summary>
    public ModelSet<EventSpecialEffectCardModel, EventSpecialEffectCardModelCollection> EventSpecialEffectCard { get; } = new(
        rows =>
        {
            var effects = rows.By((MEventSpecialEffect e) => e.EventSpecialEffectId);
            return rows.All<MEventSpecialEffectCard>().Select(m => new EventSpecialEffectCardModel(m, effects.Need(m.EventSpecialEffectId)));
        },
        (all, m) =>
        {
            m.CardModel = all.Card.Find(m.CardId)!;
            m.EventModel = all.ClassEvent.All.FindByEventId(m.EventId);
        });

    public void Give(IEnumerable<UCard> rows) => Card.Give(rows, r => r.CardId, (m, r) => m.SetUCard(r));

    /// <summary>
    /// The lookups are made at the call, but the cards only while the result is read, and reading
    /// it twice makes them twice. uCard decides whose card it is: the store passes a search in the
    /// player's rows, CreateCardModel a fixed row.
    /// </summary>
    public static IEnumerable<CardModel> CardsOf(ModelRows rows, IEnumerable<MCard> cards, Func<long, UCard?> uCard)
    {
        // Each card gets the Find of this set as a function, so it can look for items later
        // instead of holding them from the start.
        var items = rows.Store.Item;
        var charas = rows.By((MChara c) => c.CharaId);
        // Levels belong to a rarity, not to a card. Cards of the same rarity are handed the same
        // list, and a rarity without rows gets an empty one.
        var effectLevels = rows.All<MSupportEffectLv>().GroupBy(l => l.CardRarity).ToDictionary(l => l.Key, l => l.ToList());
        var levels = rows.All<MCardLv>().GroupBy(l => l.CardRarity).ToDictionary(l => l.Key, l => l.ToList());
        // Training depends on three values together: cards of equal rarity with different
        // attributes get different rows.
        var trainings = rows.Groups((MCardTraining t) => (t.CardRarity, t.Attribute1, t.Attribute2));
        var stones = rows.Groups((MChaostone c) => c.CardId);
        var evolutions = rows.By((MCardEvolution e) => e.CardRarity);
        var conversions = rows.By((MCardConversion c) => c.CardRarity);
        var eventEffects = rows.Groups((MEventSpecialEffectCard e) => e.CardId);
        return cards.Select(m => new CardModel(
            m, charas.Need(m.CharaId), effectLevels.GetValueOrDefault(m.CardRarity, []), levels.GetValueOrDefault(m.CardRarity, []),
            [.. trainings[(m.CardRarity, m.Attribute1, m.Attribute2)]], [.. stones[m.CardId]], evolutions.Need(m.CardRarity),
            conversions.Need(m.CardRarity), [.. eventEffects[m.CardId]], uCard(m.CardId), rows.Text(m.NameStringId),
            items.Find));
    }

    /// <summary>
    /// Can be repeated on the same card: each link is set anew from the card's ids and the present
    /// state of the sets.
    /// </summary>
    public void Link(CardModel m)
    {
        m.CharaModel = Chara.Find(m.CharaId)!;
        m.SupportEffectModel1 = SupportEffect.Find(m.SupportEffectId1);
        m.SupportEffectModel2 = SupportEffect.Find(m.SupportEffectId2);
        m.SupportEffectModel3 = SupportEffect.Find(m.SupportEffectId3);
        m.SupportEffectModel4 = SupportEffect.Find(m.SupportEffectId4);
        m.ResearchRequestModelCollection = ResearchRequestCard.All.FilterByCardId(m.CardId);
        // Has to be set before EndingOf is called, which searches this collection for the endings.
        m.ResearchEpModelCollection = ResearchEp.All.FilterByCardId(m.CardId);
        m.SupportEpModelCollection = SupportEp.All.FilterByCardId(m.CardId);
        m.ResearchEdModel1 = EndingOf(m, 1);
        m.ResearchEdModel2 = EndingOf(m, 2);
        m.ResearchBattleModel = ResearchBattle.All.FindByCardId(m.CardId);
        // Takes the first three in the order of the ranking, which is why that set must stay
        // unsorted. The card keeps its own short list, so a new ranking reaches it only by linking
        // again.
        m.ChaostoneRankingModelCollection = ChaostoneRanking.All.FilterByCardId(m.CardId).Take(RankedStonesOfCard).ToCollection();
        m.EventSpecialEffectCardModelCollection = Effects(m.EventSpecialEffectCardIdList);
    }

    /// <summary>
    /// Goes by way of the episodes: for num 2 it finds the card's episode with IsEdEp and Num 2,
    /// then the ending with that ResearchEpId. The result is null if either is missing.
    /// </summary>
    ResearchEdModel? EndingOf(CardModel card, int num) =>
        card.ResearchEpModelCollection.Find(e => e.IsEdEp && e.Num == num) is { } ending ? ResearchEdEp.All.FindByResearchEpId(ending.ResearchEpId) : null;

    /// <summary>
    /// Find gives null for an id without a model, and OfType drops it, so the result can be shorter
    /// than ids. Chaostones use this too.
    /// </summary>
    EventSpecialEffectCardModelCollection Effects(IEnumerable<long> ids) =>
        ids.Select(EventSpecialEffectCard.Find).OfType<EventSpecialEffectCardModel>().ToCollection();
}

public sealed partial class DomainModelManager
{
    public static CardModelCollection AllCardModelCollection => Models.Card.All;
    public static CardModel? GetCardModel(long cardId) => AllCardModelCollection.FindById(cardId);
    public static CardModelCollection GetAllCardModelCollection() => [.. AllCardModelCollection];
    /// <summary>
    /// Filters the whole set, so cards the player does not own are included;
    /// GetHasCardModelCollectionByCharaId leaves them out.
    /// </summary>
    public static CardModelCollection GetAllCardModelCollectionByCharaId(long charaId) => AllCardModelCollection.FilterByCharaId(charaId);
    public static CardModelCollection GetAllCardModelCollectionByCharaGroupId(long charaGroupId) => AllCardModelCollection.FilterByCharaGroupId(charaGroupId);
    public static CardModelCollection GetHasCardModelCollection() => AllCardModelCollection.FilterHasCard();
    public static CardModelCollection GetHasCardModelCollectionByCharaId(long charaId) => GetHasCardModelCollection().FilterByCharaId(charaId);
    public static CardModel? GetLeaderCardModel() => AllCardModelCollection.Find(c => c.IsLeader);
    public static Task UpdateCardModel(List<UCard>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateCardRelations(CancellationToken token) => Relate(token);
    /// <summary>
    /// Links this one card at once on the caller's thread, without the background work of
    /// UpdateCardRelations.
    /// </summary>
    public static void UpdateCardRelation(CardModel cardModel) => Models.Link(cardModel);

    public static SupportEffectModelCollection AllSupportEffectModelCollection => Models.SupportEffect.All;
    public static SupportEffectModel? GetSupportEffectModel(long supportEffectId) => AllSupportEffectModelCollection.FindById(supportEffectId);
    public static SupportEffectModelCollection GetAllSupportEffectModelCollection() => [.. AllSupportEffectModelCollection];

    public static EventSpecialEffectCardModelCollection AllEventSpecialEffectCardModelCollection => Models.EventSpecialEffectCard.All;
    public static EventSpecialEffectCardModel? GetEventSpecialEffectCardModel(long id) => AllEventSpecialEffectCardModelCollection.FindById(id);
    public static EventSpecialEffectCardModelCollection GetAllEventSpecialEffectCardModelCollection() => [.. AllEventSpecialEffectCardModelCollection];

    /// <summary>The cards of the tutorial's draw, which the player does not own yet.</summary>
    public static List<CardModel> GetTmpTutorialGashaResult()
    {
        // The whole draw is one row with ten columns, gathered here into a list in the order of
        // the columns.
        var drawn = Rows.Only<UTmpTutorialGashaResult>();
        long[] ids =
        [
            drawn.CardId1, drawn.CardId2, drawn.CardId3, drawn.CardId4, drawn.CardId5, drawn.CardId6, drawn.CardId7, drawn.CardId8,
            drawn.CardId9, drawn.CardId10,
        ];
        // A zero marks an empty place: 101, 0, 103 gives two cards. A card drawn twice appears
        // twice, both times as the same model.
        return [.. ids.Where(id => id != 0).Select(id => GetCardModel(id)!)];
    }

    /// <summary>A card as another player has it, linked like the player's own but not kept.</summary>
    public static CardModel CreateCardModel(UCard uCard)
    {
        // The function ignores the id it is asked for and gives the other player's row, so the
        // player's own row for this card stays out. First reads the sequence once and so makes one
        // model.
        var card = ModelStore.CardsOf(Rows, [Rows.By((MCard m) => m.CardId).Need(uCard.CardId)], _ => uCard).First();
        UpdateCardRelation(card);
        return card;
    }
}
