/*
 * Presents one request of a card as a model, with a reward made of attribute values and, where the
 * rows have them, a chaos skill or an occurrence bonus. The static Reward sorts these rows into a
 * type and a section before the base constructor runs, so both stay fixed for the life of the
 * model. The base class adds the player's orders, and the collection picks the requests of one
 * card.
 */
namespace Pelso.DomainModel;

/// <summary>A request of a card.</summary>
public sealed class ResearchRequestCardModel(
    MResearchRequestCard mRequest, List<MResearchRequestCardRewardParameter> parameters, MResearchRequestCardRewardChaoskill? chaoskill,
    UResearchResearchRequest? uResearchResearchRequest, string requestName, string requestDetail)
    : ResearchRequestModelBase<ResearchRequestCardModel>(
        new RequestRequirement(mRequest.ConditionRed, mRequest.ConditionBlue, mRequest.ConditionYellow, mRequest.ConditionGreen),
        Reward(mRequest, parameters, chaoskill), uResearchResearchRequest, requestName, requestDetail)
{
    public override ResearchRequestType RequestType => ResearchRequestType.Card;
    public override long ResearchRequestId => mRequest.ResearchRequestCardId;
    public long CardId => mRequest.CardId;
    public override bool IsFeatureRequest => mRequest.IsFeatureRequest;
    public override int OrderCountMax => mRequest.OrderCount;
    public override CResearchRequestDifficulty Difficulty => mRequest.Difficulty.As<CResearchRequestDifficulty>();
    public override long SortNo => mRequest.SortNo;

    static RequestRewardInfo Reward(
        MResearchRequestCard mRequest, List<MResearchRequestCardRewardParameter> parameters, MResearchRequestCardRewardChaoskill? chaoskill)
    {
        // Made a list because the rows are gone through twice, for the bonus and for the colours.
        var rows = parameters.Select(p => new RewardParameter(p.ParameterType, p.Num)).ToList();
        // Only the first bonus row counts; without one the value is RequestRewardInfo.None.
        var bonus = RewardParameter.Of(rows, CResearchParameterType.SupportEpOccurrenceBonus) is [var first, ..] ? first : RequestRewardInfo.None;
        // A chaos skill outranks the bonus. Its probability gives Small up to 30, Medium from 31
        // to 65 and Large from 66 to 100; above 100 it falls back to Small. A bonus from 1 to 12
        // is Small, 13 to 25 Medium and 26 or more Large, while one below 1 leaves only the
        // attribute values.
        var (type, section) =
            chaoskill != null ? (ResearchRequestRewardType.Chaoskill, mRequest.ChaoskillAcquireProbability switch
            {
                > 30 and <= 65 => ResearchRequestRewardSection.Medium,
                > 65 and <= 100 => ResearchRequestRewardSection.Large,
                _ => ResearchRequestRewardSection.Small,
            })
            : bonus < 1 ? (ResearchRequestRewardType.OnlyAttribureValue, ResearchRequestRewardSection.Small)
            : (ResearchRequestRewardType.SupportEpOccurrenceBonus, bonus switch
            {
                <= 12 => ResearchRequestRewardSection.Small,
                <= 25 => ResearchRequestRewardSection.Medium,
                _ => ResearchRequestRewardSection.Large,
            });
        // The bonus value is kept even when a chaos skill decides the type. The ChaoskillInfo gets
        // only an id and a level here, so its ChaoskillModel has to be linked before its name or
        // effect is read.
        return new RequestRewardInfo
        {
            RewardType = type,
            RewardSection = section,
            RewardAttribute = RewardParameter.Colors(rows),
            RewardChaoskillInternal = chaoskill == null ? null : new ChaoskillInfo(chaoskill.ChaoskillId, () => chaoskill.ChaoskillLv),
            SupportEpOccurrenceBonusValue = bonus,
        };
    }
}

public sealed class ResearchRequestCardModelCollection
    : DomainModelCollectionBase<ResearchRequestCardModel, ResearchRequestCardModelCollection>
{
    public ResearchRequestCardModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
}

public static class ResearchRequestModelCollectionUtil
{
    public static ResearchRequestCardModelCollection ToCollection(this IEnumerable<ResearchRequestCardModel> models) => [.. models];
}
