/*
 * Models a stone that the player owns by joining the player's row with master rows for the stone,
 * the inherited stone, the ranks and the sale. The constructor unpacks the flat row into the sets
 * that the base class takes: colour values, rank, inheritance and the deck. Event points need two
 * sources, the linked effect models and the player's rows that record a card's evolution and
 * rental state, matched by EventSpecialEffectCardId. The linked models are therefore needed before
 * points or paths are asked for.
 */
namespace Pelso.DomainModel;

/// <summary>A stone that the player owns: what a training run leaves behind.</summary>
public sealed class ChaostoneModel(
    UChaostone uChaostone, List<UEventSpecialEffectChaostone> uEventSpecialEffectChaostoneList, MChaostone mChaostone,
    MChaostone mInheritanceChaostone, IReadOnlyList<MResearchChaostoneRank> mResearchChaostoneRankList, MChaostoneSell mChaostoneSell)
    : ChaostoneModelBase<ChaostoneModel>(
        mChaostone,
        new AttributeValueSet(uChaostone.Red, uChaostone.Blue, uChaostone.Yellow, uChaostone.Green),
        new ChaostoneRankInfo(uChaostone.ChaostoneRank, uChaostone.Score, mResearchChaostoneRankList),
        new InheritanceBonusInfo(uChaostone.InheritanceAttribute.As<CAttributeType>(), uChaostone.InheritanceValue),
        new ResearchDeckInfo(
            new(uChaostone.Support1CardId, uChaostone.Support1CardLv, uChaostone.Support1Evolution),
            new(uChaostone.Support2CardId, uChaostone.Support2CardLv, uChaostone.Support2Evolution),
            new(uChaostone.Support3CardId, uChaostone.Support3CardLv, uChaostone.Support3Evolution),
            new(uChaostone.Support4CardId, uChaostone.Support4CardLv, uChaostone.Support4Evolution, uChaostone.IsSupport4Rental),
            new(mInheritanceChaostone, uChaostone.InheritanceChaostoneAttribute, uChaostone.InheritanceChaostoneResearchPartSkillId1,
                uChaostone.InheritanceChaostoneResearchPartSkillId2)))
{
    /// <summary>
    /// The row that score, rank, skills and flags are read from, replaced by SetUChaostone. The
    /// sets handed to the base constructor are built once, from the row given at construction.
    /// </summary>
    UChaostone _uChaostone = uChaostone;

    public override long ID => ChaostoneNo;
    public long ChaostoneNo => _uChaostone.ChaostoneNo;
    public override int Score => _uChaostone.Score;
    public override CChaostoneRank Rank => _uChaostone.ChaostoneRank.As<CChaostoneRank>();
    public override CAttributeType AttributeType => _uChaostone.Attribute.As<CAttributeType>();
    public override long CardId => MChaostone.CardId;
    public long CharaId => MChaostone.CharaId;
    public override long ResearchPartSkillId1 => _uChaostone.ResearchPartSkillId1;
    public override long ResearchPartSkillId2 => _uChaostone.ResearchPartSkillId2;
    /// <summary>
    /// A null list in the row reads as empty, so callers can loop over it without a check.
    /// </summary>
    public override List<Chaoskill> ChaoskillList => _uChaostone.ChaoskillList ?? [];
    public bool IsFavorite => _uChaostone.IsFavorite;
    public bool IsLock => _uChaostone.IsLock;
    public bool IsRental => _uChaostone.IsRental;
    /// <summary>
    /// Depends on the card's evolution now, not on one recorded with the stone.
    /// </summary>
    public bool HasChaostoneMovie => CardModel.HasChaostoneMovie;
    public ChaostoneSellReward SellReward { get; } = new(mChaostoneSell.ItemId, mChaostoneSell.ItemNum, mChaostoneSell.CoinNum);
    public List<long> EventSpecialEffectCardIdList => [.. uEventSpecialEffectChaostoneList.Select(e => e.EventSpecialEffectCardId)];

    public CharaModel CharaModel { get; set; } = null!;
    public EventSpecialEffectCardModelCollection EventSpecialEffectCardModelCollection { get; set; } = [];

    public void SetUChaostone(UChaostone row) => _uChaostone = row;

    /// <summary>
    /// Looks at the linked effect models alone. The points also need a matching player's row, so an
    /// effect can be present and still add 0.
    /// </summary>
    public bool HasEventSpecialEffect(long eventId) => EventSpecialEffectCardModelCollection.Exists(e => e.EventId == eventId);

    /// <summary>
    /// Adds up all effects of the event, where a card counts only a single one: two effects worth
    /// 20 and 30 give 50. Without a match the sum is 0.
    /// </summary>
    public int GetEventPtSpecialEffectValue(long eventId) =>
        EventSpecialEffectCardModelCollection.FilterByEventId(eventId).Sum(GetEventPtSpecialEffectValue);

    /// <summary>
    /// Counts with the evolution recorded in the player's row, not the card's present one. If the
    /// row says 1 and the card has since reached 4, the points are those for 1. A rental counts as
    /// evolution 0 whatever the row says, and without a matching row the result is 0.
    /// </summary>
    public int GetEventPtSpecialEffectValue(EventSpecialEffectCardModel eventSpecialEffectCardModel)
    {
        var made = uEventSpecialEffectChaostoneList.Find(
            e => e.EventSpecialEffectCardId == eventSpecialEffectCardModel.EventSpecialEffectCardId);
        return made == null ? 0 : eventSpecialEffectCardModel.GetEventPtSpecialEffectValue(made.IsRental ? 0 : made.Evolution);
    }

    /// <summary>
    /// The card looks up its own stone row for this episode type and throws if it has none.
    /// </summary>
    public string GetChaostoneDirectoryPath() => CardModel.GetChaostoneDirectoryPath(EdEpType);

    public sealed record ChaostoneSellReward(long ItemId, int ItemNum, int CoinNum);
}

public sealed class ChaostoneModelCollection : DomainModelCollectionBase<ChaostoneModel, ChaostoneModelCollection>;

public static class ChaostoneModelCollectionUtil
{
    public static ChaostoneModelCollection ToCollection(this IEnumerable<ChaostoneModel> models) => [.. models];
}
