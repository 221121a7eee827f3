/*
 * Makes the models of the player's chaostones and of their ranking, links them and gives access to
 * them. Unlike the cards, these sets grow and shrink: Give adds unknown stones, KeepOnly removes
 * lost ones and Replace exchanges the whole ranking. Other models hold references to the stones,
 * so each of these steps ends by linking the decks or the cards again. Stones can also be made
 * outside the store, for another player or for trial, and are then linked in the same way.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<ChaostoneModel, ChaostoneModelCollection> Chaostone { get; } = new(
        rows => StonesOf(rows, rows.Mine<UChaostone>()), (all, m) => all.Link(m));

    // In the server's order: the places repeat from card to card.
    public ModelSet<ChaostoneRankingModel, ChaostoneRankingModelCollection> ChaostoneRanking { get; } = new(
        rows => RankingOf(rows, rows.Mine<UChaostoneRanking>()), (all, m) => all.LinkStone(m), isSorted: false);

    /// <summary>
    /// With isMine false the event effects are left out. They are found by ChaostoneNo, which
    /// counts within one player's stones: another player's stone 12 would otherwise get the effects
    /// of the player's own stone 12.
    /// </summary>
    public static IEnumerable<ChaostoneModel> StonesOf(ModelRows rows, IEnumerable<UChaostone> stones, bool isMine = true)
    {
        // Used twice for each stone, for its own master and for that of the stone it inherited
        // from.
        var masters = rows.By((MChaostone m) => m.ChaostoneId);
        var eventEffects = (isMine ? rows.Mine<UEventSpecialEffectChaostone>() : []).ToLookup(e => e.ChaostoneNo);
        var ranks = rows.All<MResearchChaostoneRank>();
        // The sale row depends on rank and attribute together, so both form the key.
        var sales = rows.By((MChaostoneSell s) => (s.ChaostoneRank, s.Attribute));
        return stones.Select(u => new ChaostoneModel(
            u, [.. eventEffects[u.ChaostoneNo]], masters.Need(u.ChaostoneId), masters.Need(u.InheritanceChaostoneId), ranks,
            sales.Need((u.ChaostoneRank, u.Attribute))));
    }

    public void Give(IEnumerable<UChaostone> rows)
    {
        // Stones with a known number just get their new row. Those left over are made by StonesOf
        // as the player's own, event effects included.
        Chaostone.GiveOrAdd(rows, r => r.ChaostoneNo, (m, r) => m.SetUChaostone(r), added => StonesOf(Rows, added));
        // A deck may already name a stone that has only now arrived; without this its place would
        // stay empty.
        LinkDecksAgain();
    }

    public void KeepOnly(IEnumerable<UChaostone> stones)
    {
        // Only the numbers count here; the other values of the rows are not taken over. An empty
        // list therefore removes every stone.
        var owned = stones.Select(s => s.ChaostoneNo).ToHashSet();
        Chaostone.Keep(m => owned.Contains(m.ChaostoneNo));
        // Without this, decks would go on holding stones that have left the set.
        LinkDecksAgain();
    }

    public void Replace(IEnumerable<UChaostoneRanking> rows)
    {
        ChaostoneRanking.Replace(RankingOf(Rows, rows));
        // Each card holds its own first three of the ranking, which would still be the former
        // models.
        Card.LinkAllAgain();
    }

    /// <summary>
    /// LinkStone does the part that ranked stones need too; character and event effects are added
    /// for owned stones alone.
    /// </summary>
    public void Link(ChaostoneModel m)
    {
        LinkStone(m);
        m.CharaModel = Chara.Find(m.CharaId)!;
        m.EventSpecialEffectCardModelCollection = Effects(m.EventSpecialEffectCardIdList);
    }

    /// <summary>
    /// Keeps the order of the skills and pairs each with its level. An unknown skill throws, where
    /// Effects would drop an unknown id.
    /// </summary>
    public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> Skills(IEnumerable<Chaoskill> skills) =>
    [
        .. skills.Select(s => new ChaoskillModel.ChaoskillInfoWithLevel(
            Chaoskill.Find(s.ChaoskillId) ?? throw new MissingRowException($"MChaoskill has no row {s.ChaoskillId}, which a chaostone carries."),
            s.ChaoskillLv)),
    ];

    static IEnumerable<ChaostoneRankingModel> RankingOf(ModelRows rows, IEnumerable<UChaostoneRanking> ranking)
    {
        var masters = rows.By((MChaostone m) => m.ChaostoneId);
        var ranks = rows.All<MResearchChaostoneRank>();
        return ranking.Select(u => new ChaostoneRankingModel(u, masters.Need(u.ChaostoneId), masters.Need(u.InheritanceChaostoneId), ranks));
    }

    /// <summary>
    /// The type parameter lets owned and ranked stones share this code, as both derive from the
    /// same base.
    /// </summary>
    void LinkStone<TModel>(ChaostoneModelBase<TModel> m) where TModel : ChaostoneModelBase<TModel>
    {
        m.CardModel = Card.Find(m.CardId)!;
        m.ResearchPartSkillModel1 = ResearchPartSkill.Find(m.ResearchPartSkillId1);
        m.ResearchPartSkillModel2 = ResearchPartSkill.Find(m.ResearchPartSkillId2);
        m.AcquiredChaoskillList = Skills(m.ChaoskillList);

        // A stone remembers the deck it was made with. Its four support cards and the inherited
        // stone are parts of this model, not members of a set, so they have to be linked here.
        var deck = m.ResearchDeckInternal;
        foreach (var support in new[] { deck.SupportCard1Internal, deck.SupportCard2Internal, deck.SupportCard3Internal, deck.SupportCard4Internal })
        {
            support.CardModel = Card.Find(support.SupportCardId)!;
        }
        var inherited = deck.InheritanceChaostoneInternal;
        inherited.CardModel = Card.Find(inherited.CardId)!;
        inherited.ResearchPartSkillModel1 = ResearchPartSkill.Find(inherited.ResearchPartSkillId1);
        inherited.ResearchPartSkillModel2 = ResearchPartSkill.Find(inherited.ResearchPartSkillId2);
    }

    /// <summary>
    /// Battle decks and research decks both refer to stones, so they are linked again together.
    /// </summary>
    void LinkDecksAgain()
    {
        BattleDeck.LinkAllAgain();
        ResearchDeck.LinkAllAgain();
    }
}

public sealed partial class DomainModelManager
{
    const int DummyNo = 999;

    public static ChaostoneModelCollection AllChaostoneModelCollection => Models.Chaostone.All;
    public static ChaostoneModel? GetChaostoneModel(long chaostoneNo) => AllChaostoneModelCollection.FindById(chaostoneNo);
    public static ChaostoneModelCollection GetAllChaostoneModelCollection() => [.. AllChaostoneModelCollection];

    /// <summary>The stone that the player lends to followers.</summary>
    public static ChaostoneModel? GetRentalChaostone() => AllChaostoneModelCollection.Find(c => c.IsRental);

    /// <summary>Stones that are new to the player join the others.</summary>
    public static Task UpdateChaostoneModels(List<UChaostone>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);

    /// <summary>Takes the stones that are still owned; all others go.</summary>
    public static Task DeleteChaostoneModels(List<UChaostone>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.KeepOnly(r), token);
    public static Task UpdateChaostoneRelations(CancellationToken token) => Relate(token);
    public static void UpdateChaostoneRelation(ChaostoneModel chaostoneModel) => Models.Link(chaostoneModel);

    public static ChaostoneRankingModelCollection AllChaostoneRankingModelCollection => Models.ChaostoneRanking.All;
    /// <summary>
    /// Takes both values, because a place alone is not unique: place 1 exists once for each ranked
    /// card.
    /// </summary>
    public static ChaostoneRankingModel? GetChaostoneRankingModel(long cardId, long ranking) =>
        AllChaostoneRankingModelCollection.Find(m => m.CardId == cardId && m.Ranking == ranking);
    public static ChaostoneRankingModelCollection GetChaostoneRankingModelCollection(long cardId) => AllChaostoneRankingModelCollection.FilterByCardId(cardId);
    public static ChaostoneRankingModelCollection GetAllChaostoneRankingModelCollection() => [.. AllChaostoneRankingModelCollection];

    /// <summary>The list replaces the ranking; without one it stays.</summary>
    public static Task UpdateChaostoneRankingModels(List<UChaostoneRanking>? rows, CancellationToken token) =>
        rows == null ? Task.CompletedTask : Refresh(rows, (m, r) => m.Replace(r), token);
    public static Task UpdateChaostoneRankingRelations(CancellationToken token) => Relate(token);

    /// <summary>A stone as another player has it, linked like the player's own but not kept.</summary>
    public static ChaostoneModel CreateChaostoneModel(UChaostone uChaostone)
    {
        // The stone comes from another player, so isMine has to be false to keep the player's own
        // event effects off it.
        var stone = ModelStore.StonesOf(Rows, [uChaostone], isMine: false).First();
        // Sets the links just for this stone; as it joins no set, a later UpdateChaostoneRelations
        // does not reach it.
        UpdateChaostoneRelation(stone);
        return stone;
    }

    /// <summary>
    /// Card and attribute values come from the research; the rest is fixed, such as rank A, score
    /// 1000, no chaoskills and a red inheritance bonus of 10.
    /// </summary>
    public static Task<ChaostoneModel> CreateDummyChaostoneModel(ResearchModel researchModel, CAttributeType selectedAttributeType, CancellationToken token) =>
        CreateDummyChaostoneModel(
            CChaostoneRank.A, 1000, researchModel.MainCardId, selectedAttributeType, researchModel.AttributeValueSet, [], 1, 2,
            CAttributeType.Red, 10, token);

    /// <summary>A stone for trying out screens; the store does not know it.</summary>
    public static Task<ChaostoneModel> CreateDummyChaostoneModel(
        CChaostoneRank rank, int score, long cardId, CAttributeType selectedAttributeType, IAttributeValueSet attributeValueSet,
        IEnumerable<IChaoskillWithLevel> chaoskills, long researchPartSkillId1, long researchPartSkillId2,
        CAttributeType inheritanceBonusType, int inheritanceBonusValue, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        // Checked early, since the character id is taken from this card and linking looks for the
        // same card again.
        var card = GetCardModel(cardId) ?? throw new MissingRowException($"MCard has no row {cardId}.");
        // Made in memory and used below for both the stone and its inherited one. That is why the
        // model is built directly: StonesOf would look for ChaostoneId, here a card id, in the
        // real table.
        var master = new MChaostone { CardId = cardId, CharaId = card.CharaId };
        // Rank and attribute must have a sale row, which is needed below, and each chaoskill must
        // exist, or linking throws.
        var made = new UChaostone
        {
            ChaostoneNo = DummyNo, ChaostoneRank = (int)rank, Score = score, ChaostoneId = cardId, Attribute = (int)selectedAttributeType,
            Red = attributeValueSet.Red.Value, Blue = attributeValueSet.Blue.Value, Yellow = attributeValueSet.Yellow.Value,
            Green = attributeValueSet.Green.Value, ResearchPartSkillId1 = researchPartSkillId1, ResearchPartSkillId2 = researchPartSkillId2,
            InheritanceAttribute = (int)inheritanceBonusType, InheritanceValue = inheritanceBonusValue,
            Support1CardId = 1, Support1CardLv = 1, Support2CardId = 2, Support2CardLv = 1, Support3CardId = 3, Support3CardLv = 1,
            Support4CardId = 4, Support4CardLv = 1, InheritanceChaostoneId = 1, InheritanceChaostoneResearchPartSkillId1 = 1,
            InheritanceChaostoneResearchPartSkillId2 = 2, InheritanceChaostoneResearchPartSkillId3 = 3,
            ChaoskillList = [.. chaoskills.Select(s => new Chaoskill { ChaoskillId = s.ID, ChaoskillLv = s.ChaoskillLv })],
        };
        var rows = Rows;
        var stone = new ChaostoneModel(
            made, [], master, master, rows.All<MResearchChaostoneRank>(),
            rows.By((MChaostoneSell s) => (s.ChaostoneRank, s.Attribute)).Need((made.ChaostoneRank, made.Attribute)));
        // Needed although the stone is not kept: without it the card, the character and the skills
        // would be missing.
        UpdateChaostoneRelation(stone);
        // The work is done by now and the task is already complete, so faults above reach the
        // caller at the call itself, not through the task.
        return Task.FromResult(stone);
    }
}
