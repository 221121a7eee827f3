/*
 * Presents one request of a research area as a model: a master row, its reward rows and the
 * player's own row, which may be missing. The static Reward runs while the arguments of the base
 * constructor are built, so the reward is settled once at construction, whereas the properties
 * here read mRequest on each call. The base class supplies what area and card requests share, and
 * the collection narrows requests to one area.
 */
namespace Pelso.DomainModel;

/// <summary>A request of an area.</summary>
public sealed class ResearchRequestAreaModel(
    MResearchRequestResearchArea mRequest, List<MResearchRequestResearchAreaRewardParameter> parameters,
    List<MResearchRequestResearchAreaRewardResearchPlaceLv> placeLevels, List<MResearchRequestResearchAreaRewardBond> bonds,
    UResearchResearchRequest? uResearchResearchRequest, string requestName, string requestDetail)
    : ResearchRequestModelBase<ResearchRequestAreaModel>(
        new RequestRequirement(mRequest.ConditionRed, mRequest.ConditionBlue, mRequest.ConditionYellow, mRequest.ConditionGreen),
        Reward(mRequest, parameters, placeLevels, bonds), uResearchResearchRequest, requestName, requestDetail)
{
    public override ResearchRequestType RequestType => ResearchRequestType.Area;
    public override long ResearchRequestId => mRequest.ResearchRequestResearchAreaId;
    public long ResearchAreaId => mRequest.ResearchAreaId;
    public override bool IsFeatureRequest => mRequest.IsFeatureRequest;
    public override int OrderCountMax => mRequest.OrderCount;
    public override CResearchRequestDifficulty Difficulty => mRequest.Difficulty.As<CResearchRequestDifficulty>();
    public override long SortNo => mRequest.SortNo;

    static RequestRewardInfo Reward(
        MResearchRequestResearchArea mRequest, List<MResearchRequestResearchAreaRewardParameter> parameters,
        List<MResearchRequestResearchAreaRewardResearchPlaceLv> placeLevels, List<MResearchRequestResearchAreaRewardBond> bonds)
    {
        // The first match wins, in the order place levels, chaos skill levels, bonds, plain
        // values. With one place level row and ChaoskillLvUpNum 2 the type is PlaceLvUp. Without
        // place level rows the number itself becomes the section, capped at 3, so 5 gives the
        // section numbered 3.
        var (type, section) =
            placeLevels.Count > 0 ? (ResearchRequestRewardType.PlaceLvUp, ResearchRequestRewardSection.Small)
            : mRequest.ChaoskillLvUpNum >= 1
                ? (ResearchRequestRewardType.ChaoskillLvUp, (ResearchRequestRewardSection)Math.Min(mRequest.ChaoskillLvUpNum, 3))
            : bonds.Count > 0 ? (ResearchRequestRewardType.BondUp, ResearchRequestRewardSection.Small)
            : (ResearchRequestRewardType.OnlyAttribureValue, ResearchRequestRewardSection.Small);
        // The contents are filled in whatever type was chosen: a PlaceLvUp reward still carries
        // its bonds, colours and chaos skill levels. The type names only the leading reward.
        return new RequestRewardInfo
        {
            RewardType = type,
            RewardSection = section,
            RewardAttribute = RewardParameter.Colors(parameters.Select(p => new RewardParameter(p.ParameterType, p.Num))),
            RewardPlaceLvList = [.. placeLevels.Select(p => new RequestRewardInfo.PlaceLv((CResearchPlace)p.ResearchPlaceId, p.Num))],
            ChaoskillLvUpNum = mRequest.ChaoskillLvUpNum,
            RewardBondList = [.. bonds.Select(b => new RequestRewardInfo.Bond(b.AddBond, b.Num))],
        };
    }
}

public sealed class ResearchRequestAreaModelCollection
    : DomainModelCollectionBase<ResearchRequestAreaModel, ResearchRequestAreaModelCollection>
{
    public ResearchRequestAreaModelCollection FilterByResearchAreaId(long researchAreaId) => FindAll(m => m.ResearchAreaId == researchAreaId);
}

public static class ResearchRequestAreaModelCollectionUtil
{
    public static ResearchRequestAreaModelCollection ToCollection(this IEnumerable<ResearchRequestAreaModel> models) => [.. models];
}
