/*
 * Carries the reward of a request as init-only data, with defaults that stand for "nothing of this
 * kind", so that a builder sets only the parts the reward has.
 */
namespace Pelso.DomainModel;

public sealed class RequestRewardInfo : IResearchRequest.IRequestReward
{
    /// <summary>
    /// Stands for "no such reward" in the two number properties that default to it. It is not an
    /// amount, so test for it before adding or showing the number.
    /// </summary>
    public const int None = -1;

    public ResearchRequestRewardType RewardType { get; init; } = ResearchRequestRewardType.OnlyAttribureValue;
    public ResearchRequestRewardSection RewardSection { get; init; } = ResearchRequestRewardSection.Small;
    public List<IAttributeValue> RewardAttribute { get; init; } = [];
    public ChaoskillInfo? RewardChaoskillInternal { get; init; }
    /// <summary>
    /// Read-only view through the interface type; fill RewardChaoskillInternal to set it.
    /// </summary>
    public IChaoskillWithLevel? RewardChaoskill => RewardChaoskillInternal;
    public int SupportEpOccurrenceBonusValue { get; init; } = None;
    public List<IResearchRequest.IRequestReward.IPlaceLv> RewardPlaceLvList { get; init; } = [];
    public int ChaoskillLvUpNum { get; init; } = None;
    public List<IResearchRequest.IRequestReward.IBond> RewardBondList { get; init; } = [];

    public sealed record PlaceLv(CResearchPlace ResearchPlace, int AddLv) : IResearchRequest.IRequestReward.IPlaceLv;

    public sealed record Bond(int AddBond, int Num) : IResearchRequest.IRequestReward.IBond;
}
