/*
 * Holds the requirements of one ending and answers whether a run's four colour values and support
 * cards meet them. ResearchEdModel forwards each question to its nested ResearchEdCondition, whose
 * overloads meet in a single call to Ending.IsReached. ResearchEpId ties the condition to the
 * episode that it unlocks, and ResearchEpModel is null until someone links it.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>What a run has to reach for one of the card's endings.</summary>
public sealed class ResearchEdModel(MResearchEdEpCondition mResearchEdEpCondition) : DomainModelBase<ResearchEdModel>
{
    public override long ID => mResearchEdEpCondition.ResearchEdEpConditionId;
    public long ResearchEpId => mResearchEdEpCondition.ResearchEpId;
    public ResearchEdCondition Condition { get; } = new(mResearchEdEpCondition);

    public ResearchEpModel? ResearchEpModel { get; set; }

    public bool IsRequired(int red, int blue, int yellow, int green, CardModelCollection supportCards) =>
        Condition.IsRequired(red, blue, yellow, green, supportCards);

    public bool IsRequired(IAttributeValueSet attributeValueSet, CardModelCollection supportCards) =>
        Condition.IsRequired(attributeValueSet, supportCards);

    /// <summary>
    /// The row serves twice: its colours go to the base class as the displayed value set, and the
    /// row itself is kept for the character ids and the check.
    /// </summary>
    public sealed class ResearchEdCondition(MResearchEdEpCondition row) : AttributeValueSet(row.Red, row.Blue, row.Yellow, row.Green)
    {
        public long CharaId1 => row.CharaId1;
        public long CharaId2 => row.CharaId2;
        public long CharaId3 => row.CharaId3;
        public long CharaId4 => row.CharaId4;

        /// <summary>
        /// True means that the ending is reached, not that something is still missing. Support
        /// cards are compared by the ID of their CharaModel, so that link must be set on each card
        /// before the call.
        /// </summary>
        public bool IsRequired(int red, int blue, int yellow, int green, CardModelCollection supportCards) =>
            Ending.IsReached(row, red, blue, yellow, green, [.. supportCards.Select(c => c.CharaModel.ID)]);

        public bool IsRequired(IAttributeValueSet attributeValueSet, CardModelCollection supportCards) => IsRequired(
            attributeValueSet.Red.Value, attributeValueSet.Blue.Value, attributeValueSet.Yellow.Value, attributeValueSet.Green.Value,
            supportCards);
    }
}

public sealed class ResearchEdModelCollection : DomainModelCollectionBase<ResearchEdModel, ResearchEdModelCollection>
{
    public ResearchEdModel? FindByResearchEpId(long researchEpId) => Find(m => m.ResearchEpId == researchEpId);
}

public static class ResearchEdModelCollectionUtil
{
    public static ResearchEdModelCollection ToCollection(this IEnumerable<ResearchEdModel> models) => [.. models];
}
