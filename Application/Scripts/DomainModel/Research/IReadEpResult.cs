namespace Pelso.DomainModel;

/// <summary>What an episode of a training run has changed, whichever kind of episode it was.</summary>
public interface IReadEpResult
{
    List<IAttributeValue> RewardAttributeValueList { get; }
    int RewardEnergy { get; }
    CResearchMentalChangeType MentalChangeType { get; }
    int SupportEpOccurrenceBonusValue { get; }
    ResearchChaoskillModelCollection RewardChaoskillModelCollection { get; }
}
