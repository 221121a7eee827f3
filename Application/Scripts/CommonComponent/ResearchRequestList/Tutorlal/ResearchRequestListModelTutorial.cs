/*
 * Supplies a fixed list of requests and fixed run values to the request list it derives from, so
 * the practice run shows the same offers whatever the player has. SetParamData fills the run's
 * values and passes them on, and SetData hands over the list. Each TutorialData builds its
 * Requirement and Reward when they are read, and nothing here records that a request was taken.
 */
using static Pelso.DomainModel.IResearchRequest;

namespace Pelso.CommonComponent.ResearchRequestList.Tutorlal;

/// <summary>The four requests of the practice run, of which the first is taken.</summary>
public sealed class ResearchRequestListModelTutorial() : ResearchRequestListModel(false)
{
    public const int RedGain = 10, BondGain = 40;

    /// <summary>
    /// Built once with the model, and the FlavorText of the first request is looked up at that
    /// moment, so the texts must be loaded before the model is made. The first request needs 150
    /// red, the others the default 100.
    /// </summary>
    public List<IResearchRequest> ResuestLists { get; } =
    [
        new TutorialData(1, ResearchRequestType.Area, ResearchRequestRewardType.BondUp, IconNumber: 6, Probability: 100, Red: 150)
        {
            FlavorText = StringCategory.ResearchRequestDetail.Text(1),
        },
        new TutorialData(2, ResearchRequestType.Area, ResearchRequestRewardType.SupportEpOccurrenceBonus, IconNumber: 1, Probability: 100),
        new TutorialData(3, ResearchRequestType.Card, ResearchRequestRewardType.Chaoskill, IconNumber: 2, Probability: 90),
        new TutorialData(4, ResearchRequestType.Area, ResearchRequestRewardType.ChaoskillLvUp, IconNumber: 5, Probability: 80)
        {
            Difficulty = (CResearchRequestDifficulty)2,
        },
    ];

    /// <summary>
    /// RequestListParamData is filled before it is handed to ActionSetParamData, so the receiver
    /// finds the new values. Mood and energy are fixed, and only the attribute values come from the
    /// caller.
    /// </summary>
    public void SetParamData(IAttributeValueSet values)
    {
        RequestListParamData.Set(values, CResearchMentalType.Normal, CResearchEnergy.StartEnergy, null);
        ActionSetParamData(RequestListParamData);
    }

    public void SetData() => SetData(ResuestLists, true);

    /// <summary>
    /// ResearchRequestId also picks the title text and serves as SortNo, so changing an id changes
    /// both the name and the place in the order.
    /// </summary>
    sealed record TutorialData(long ResearchRequestId, ResearchRequestType RequestType, ResearchRequestRewardType RewardType, int IconNumber, int Probability,
        int Red = 100) : IResearchRequest
    {
        const int Energy = 20;

        public string RequestName => StringCategory.ResearchRequestTitle.Text((int)ResearchRequestId);
        public string FlavorText { get; init; } = "";
        public bool IsFeatureRequest => false;
        public int OrderCountMax => 1;
        public int OrderCount => 0;
        public CResearchRequestDifficulty Difficulty { get; init; } = (CResearchRequestDifficulty)1;
        public IRequestRequirement Requirement => new Requirement(Red);
        public IRequestReward RequestReward => new Reward(RewardType);
        public ResearchRequestRewardSection RewardSection => default;
        public long SortNo => ResearchRequestId;

        public string GetIconResearchRequestPath() => PelsoPathGetter.GetIconResearchRequestPath(IconNumber);
        public bool IsRequired(int red, int blue, int yellow, int green) => Requirement.IsRequired(red, blue, yellow, green);
        public bool IsRequired(IAttributeValueSet attributeValueSet) => Requirement.IsRequired(attributeValueSet);
        public int GetConsumeEnergy(ChaostoneModel amuletChaostone) => Energy;
        /// <summary>
        /// The arguments are ignored, so the chance shown is the number given in the list, such as
        /// 90 for request 3.
        /// </summary>
        public int GetSuccessProbability(IAttributeValueSet currentAttributeValueSet, int currentEnergy, CResearchMentalType currentMental) => Probability;
    }

    /// <summary>
    /// Only red counts: the other three values are set to 0 and never compared. With least 150, a
    /// red of 149 fails and 150 passes.
    /// </summary>
    sealed class Requirement(int least) : AttributeValueSet(least, 0, 0, 0), IRequestRequirement
    {
        public bool IsRequired(int red, int blue, int yellow, int green) => red >= Red.Value;
        public bool IsRequired(IAttributeValueSet attributeValueSet) => attributeValueSet.Red.Value >= Red.Value;
        public IAttributeValue GetMainAttributeValue() => Red;
        public IAttributeValue GetSubAttributeValue() => new AttributeValue(CAttributeType.Non, 0);
    }

    /// <summary>
    /// RewardType changes nothing in the contents: each request offers 10 red and a bond entry made
    /// from 40 and 4, even where the type names a Chaoskill and RewardChaoskill is null.
    /// </summary>
    sealed record Reward(ResearchRequestRewardType RewardType) : IRequestReward
    {
        public ResearchRequestRewardSection RewardSection => default;
        public List<IAttributeValue> RewardAttribute => [new AttributeValue(CAttributeType.Red, RedGain)];
        public IChaoskillWithLevel? RewardChaoskill => null;
        public int SupportEpOccurrenceBonusValue => 0;
        public List<IRequestReward.IPlaceLv> RewardPlaceLvList => [];
        public int ChaoskillLvUpNum => 0;
        public List<IRequestReward.IBond> RewardBondList => [new Bond(BondGain, 4)];
    }

    sealed record Bond(int AddBond, int Num) : IRequestReward.IBond;
}
