/*
 * Turns one ranking row into a stone model. The constructor splits the row into the value objects
 * that the base class keeps: four attribute values, rank progress, inheritance bonus and the deck
 * of four support cards plus the inherited stone. That stone's own MChaostone row comes in
 * separately, because the ranking row holds only its attribute and skill ids. The fourth support
 * card is the only one given a rental flag; the first three use the default of false.
 */
namespace Pelso.DomainModel;

/// <summary>One of the best stones made with a card. Its identity is the place, which every card counts for itself.</summary>
public sealed class ChaostoneRankingModel(
    UChaostoneRanking uChaostoneRanking, MChaostone mChaostone, MChaostone mInheritanceChaostone,
    IReadOnlyList<MResearchChaostoneRank> mResearchChaostoneRankList)
    : ChaostoneModelBase<ChaostoneRankingModel>(
        mChaostone,
        new AttributeValueSet(uChaostoneRanking.Red, uChaostoneRanking.Blue, uChaostoneRanking.Yellow, uChaostoneRanking.Green),
        new ChaostoneRankInfo(uChaostoneRanking.ChaostoneRank, uChaostoneRanking.Score, mResearchChaostoneRankList),
        new InheritanceBonusInfo(uChaostoneRanking.InheritanceAttribute.As<CAttributeType>(), uChaostoneRanking.InheritanceValue),
        new ResearchDeckInfo(
            new(uChaostoneRanking.Support1CardId, uChaostoneRanking.Support1CardLv, uChaostoneRanking.Support1Evolution),
            new(uChaostoneRanking.Support2CardId, uChaostoneRanking.Support2CardLv, uChaostoneRanking.Support2Evolution),
            new(uChaostoneRanking.Support3CardId, uChaostoneRanking.Support3CardLv, uChaostoneRanking.Support3Evolution),
            new(uChaostoneRanking.Support4CardId, uChaostoneRanking.Support4CardLv, uChaostoneRanking.Support4Evolution,
                uChaostoneRanking.IsSupport4Rental),
            new(mInheritanceChaostone, uChaostoneRanking.InheritanceChaostoneAttribute,
                uChaostoneRanking.InheritanceChaostoneResearchPartSkillId1, uChaostoneRanking.InheritanceChaostoneResearchPartSkillId2)))
{
    /// <summary>
    /// Starts as the row that also feeds the base constructor. The properties below read this field
    /// on each access, so they follow whatever row SetUChaostoneRanking puts here.
    /// </summary>
    UChaostoneRanking _uChaostoneRanking = uChaostoneRanking;

    public override long ID => Ranking;
    public long Ranking => _uChaostoneRanking.Ranking;
    public long ChaostoneId => _uChaostoneRanking.ChaostoneId;
    public override long CardId => _uChaostoneRanking.CardId;
    public override int Score => _uChaostoneRanking.Score;
    public override CChaostoneRank Rank => _uChaostoneRanking.ChaostoneRank.As<CChaostoneRank>();
    public override CAttributeType AttributeType => _uChaostoneRanking.Attribute.As<CAttributeType>();
    public DateTimeOffset InsDate => _uChaostoneRanking.InsDate;
    public override long ResearchPartSkillId1 => _uChaostoneRanking.ResearchPartSkillId1;
    public override long ResearchPartSkillId2 => _uChaostoneRanking.ResearchPartSkillId2;
    /// <summary>
    /// A row without skills gives a new empty list on each access, so callers can loop without a
    /// null check, but anything added to that list is lost.
    /// </summary>
    public override List<Chaoskill> ChaoskillList => _uChaostoneRanking.Chaoskill ?? [];

    public void SetUChaostoneRanking(UChaostoneRanking row) => _uChaostoneRanking = row;
}

public sealed class ChaostoneRankingModelCollection : DomainModelCollectionBase<ChaostoneRankingModel, ChaostoneRankingModelCollection>
{
    /// <summary>
    /// Two cards can each have a stone in place 1, so ID alone does not tell them apart; narrow the
    /// collection to one card before looking up a place.
    /// </summary>
    public ChaostoneRankingModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
}

public static class ChaostoneRankingModelCollectionUtil
{
    public static ChaostoneRankingModelCollection ToCollection(this IEnumerable<ChaostoneRankingModel> models) => [.. models];
}
