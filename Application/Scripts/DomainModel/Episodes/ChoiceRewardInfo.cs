/*
 * Sorts the rewards of one answer by kind when it is constructed, so that later reads need no
 * search through the parameters.
 */
namespace Pelso.DomainModel;

/// <summary>What one answer in an episode can bring.</summary>
public sealed class ChoiceRewardInfo(int choiceNo, IReadOnlyCollection<RewardParameter> parameters, IEnumerable<ChaoskillInfo> chaoskills)
{
    public int ChoiceNo => choiceNo;
    /// <summary>
    /// Converts the number directly, so the values of EpChoiceType must match the choice numbers 1
    /// and 2 that EpModelBase passes.
    /// </summary>
    public EpChoiceType ChoiceType => ChoiceNo.As<EpChoiceType>();
    public List<IAttributeValue> RewardAttribute { get; } = RewardParameter.Colors(parameters);
    public List<int> RewardEnergy { get; } = RewardParameter.Of(parameters, CResearchParameterType.Energy);
    public List<int> RewardMental { get; } = RewardParameter.Of(parameters, CResearchParameterType.Mental);
    public List<int> RewardSupportEpOccurrenceBonus { get; } = RewardParameter.Of(parameters, CResearchParameterType.SupportEpOccurrenceBonus);
    public List<ChaoskillInfo> RewardChaoskillInternal { get; } = [.. chaoskills];
    /// <summary>
    /// Copies into a new list on each read, because a List of ChaoskillInfo cannot be used as a
    /// List of its interface; changes to the result do not reach RewardChaoskillInternal.
    /// </summary>
    public List<IChaoskillWithLevel> RewardChaoskill => [.. RewardChaoskillInternal];
}
