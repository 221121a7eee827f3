/*
 * Gives readers of a stone its four support cards and the inherited stone without any setters.
 * ResearchDeckInfo and its two companion classes implement it, and ChaostoneModelBase exposes it
 * as ResearchDeck.
 */
namespace Pelso.DomainModel;

/// <summary>The deck with which a chaostone was made.</summary>
public interface IResearchDeckInfo
{
    ISupportCardInfo SupportCard1 { get; }
    ISupportCardInfo SupportCard2 { get; }
    ISupportCardInfo SupportCard3 { get; }
    ISupportCardInfo SupportCard4 { get; }
    IInheritanceChaostoneInfo InheritanceChaostone { get; }

    public interface ISupportCardInfo
    {
        long SupportCardId { get; }
        int SupportCardLv { get; }
        int SupportEvolution { get; }
        CAttributeType AttributeType1 { get; }
        CAttributeType AttributeType2 { get; }
        bool IsRental { get; }
        string GetCard02Path();
    }

    public interface IInheritanceChaostoneInfo
    {
        CResearchEdEpType EdEpType { get; }
        CAttributeType AttributeType { get; }
        /// <summary>
        /// Null when no skill model has been assigned to the slot, so readers must check both slots
        /// separately.
        /// </summary>
        ResearchPartSkillModel? ResearchPartSkillModel1 { get; }
        ResearchPartSkillModel? ResearchPartSkillModel2 { get; }
        string GetChaostone01Path();
    }
}
