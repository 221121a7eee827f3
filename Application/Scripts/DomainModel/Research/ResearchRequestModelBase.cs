/*
 * Holds what area and card requests have in common: texts, requirement, reward, the player's order
 * count and the calculations on them. Derived classes supply the values of their master row and
 * hand over a finished requirement and reward. The player's row is the one part that changes,
 * being replaced or cleared between reads. Energy cost and chance of success are worked out on
 * each call from the state the caller passes in.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public abstract class ResearchRequestModelBase<TModel>(
    RequestRequirement requirement, RequestRewardInfo reward, UResearchResearchRequest? uResearchResearchRequest, string requestName,
    string requestDetail) : DomainModelBase<TModel>, IResearchRequest
    where TModel : ResearchRequestModelBase<TModel>
{
    public override long ID => ResearchRequestId;
    public abstract ResearchRequestType RequestType { get; }
    public abstract long ResearchRequestId { get; }
    public string RequestName => requestName;
    public string FlavorText => requestDetail;
    public abstract bool IsFeatureRequest { get; }
    public abstract int OrderCountMax { get; }
    /// <summary>
    /// No player row means that nothing has been ordered yet, hence 0.
    /// </summary>
    public int OrderCount => uResearchResearchRequest?.OrderCount ?? 0;
    public abstract CResearchRequestDifficulty Difficulty { get; }
    public IResearchRequest.IRequestRequirement Requirement => requirement;
    public IResearchRequest.IRequestReward RequestReward => reward;
    public RequestRewardInfo RequestRewardInternal => reward;
    public ResearchRequestRewardType RewardType => reward.RewardType;
    public ResearchRequestRewardSection RewardSection => reward.RewardSection;
    public abstract long SortNo { get; }

    /// <summary>
    /// Replaces the captured constructor parameter, so OrderCount follows the new row at once; null
    /// puts it back to 0.
    /// </summary>
    public void SetUResearchResearchRequest(UResearchResearchRequest? row) => uResearchResearchRequest = row;

    /// <summary>For the next run, which begins without orders.</summary>
    public void RemoveUserData() => uResearchResearchRequest = null;

    public bool IsRequired(int red, int blue, int yellow, int green) => requirement.IsRequired(red, blue, yellow, green);
    public bool IsRequired(IAttributeValueSet attributeValueSet) => requirement.IsRequired(attributeValueSet);

    /// <summary>
    /// The chaostone's EnergyCostDown part skills are summed and taken off the base cost: a sum of
    /// 3 makes the request 3 cheaper.
    /// </summary>
    public int GetConsumeEnergy(ChaostoneModel amuletChaostone) =>
        CResearchEnergy.RequestEnergyCost - amuletChaostone.SumPartSkills(CResearchPartSkillEffectType.EnergyCostDown);

    public int GetSuccessProbability(IAttributeValueSet currentAttributeValueSet, int currentEnergy, CResearchMentalType currentMental)
    {
        (int Demand, int Value) Of(IAttributeValue demand) =>
            (demand.Value, currentAttributeValueSet.GetAttributeValue(demand.AttributeType).Value);

        // Each demand is paired with the current value of the same attribute. If the main demand
        // is Red 200 and the run has Red 150, the rule receives (200, 150), then the pair for the
        // sub attribute.
        return RequestChance.SuccessProbability(
            Of(requirement.GetMainAttributeValue()), Of(requirement.GetSubAttributeValue()), currentEnergy, currentMental);
    }

    /// <summary>
    /// The numbers select icon files, so they must match the assets. A new reward type needs an arm
    /// here, or the call throws.
    /// </summary>
    public string GetIconResearchRequestPath() => PelsoPathGetter.GetIconResearchRequestPath(RewardType switch
    {
        ResearchRequestRewardType.SupportEpOccurrenceBonus => 1,
        ResearchRequestRewardType.Chaoskill => 2,
        ResearchRequestRewardType.OnlyAttribureValue => 3,
        ResearchRequestRewardType.PlaceLvUp => 4,
        ResearchRequestRewardType.ChaoskillLvUp => 5,
        ResearchRequestRewardType.BondUp => 6,
        _ => throw new NotImplementedException($"No icon for the reward type {RewardType}."),
    });
}
