/*
 * Gives requests from different sources one shape, so that ResearchModel can join card requests
 * and area requests in a single list. A request pairs a requirement, four colour values to be
 * compared with those of the run, with a reward, and the nested interfaces describe these two
 * halves. Energy cost and success odds depend on the run, so its current state is passed in as
 * arguments.
 */
namespace Pelso.DomainModel;

/// <summary>What can be taken on in a run instead of a training.</summary>
public interface IResearchRequest
{
    ResearchRequestType RequestType { get; }
    long ResearchRequestId { get; }
    string RequestName { get; }
    string FlavorText { get; }
    bool IsFeatureRequest { get; }
    int OrderCountMax { get; }
    int OrderCount { get; }
    CResearchRequestDifficulty Difficulty { get; }
    IRequestRequirement Requirement { get; }
    IRequestReward RequestReward { get; }
    ResearchRequestRewardType RewardType { get; }
    ResearchRequestRewardSection RewardSection { get; }
    long SortNo { get; }
    string GetIconResearchRequestPath();
    bool IsRequired(int red, int blue, int yellow, int green);
    bool IsRequired(IAttributeValueSet attributeValueSet);
    int GetConsumeEnergy(ChaostoneModel amuletChaostone);
    int GetSuccessProbability(IAttributeValueSet currentAttributeValueSet, int currentEnergy, CResearchMentalType currentMental);

    public interface IRequestRequirement : IAttributeValueSet
    {
        /// <summary>
        /// As RequestRequirement implements it, true means that the given values meet the demand,
        /// not that something is mandatory.
        /// </summary>
        bool IsRequired(int red, int blue, int yellow, int green);
        bool IsRequired(IAttributeValueSet attributeValueSet);
        IAttributeValue GetMainAttributeValue();
        IAttributeValue GetSubAttributeValue();
    }

    public interface IRequestReward
    {
        ResearchRequestRewardType RewardType { get; }
        ResearchRequestRewardSection RewardSection { get; }
        List<IAttributeValue> RewardAttribute { get; }
        /// <summary>
        /// Null when the reward brings no skill, so check it before use.
        /// </summary>
        IChaoskillWithLevel? RewardChaoskill { get; }
        int SupportEpOccurrenceBonusValue { get; }
        List<IPlaceLv> RewardPlaceLvList { get; }
        int ChaoskillLvUpNum { get; }
        List<IBond> RewardBondList { get; }

        public interface IPlaceLv
        {
            CResearchPlace ResearchPlace { get; }
            int AddLv { get; }
        }

        public interface IBond
        {
            int AddBond { get; }
            int Num { get; }
        }
    }
}
