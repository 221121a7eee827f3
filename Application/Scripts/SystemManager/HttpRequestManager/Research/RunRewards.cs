/*
 * Turns the raw parameter entries of an answer into colour gains, single amounts and the mental
 * change, through extension methods that accept null rewards, so callers need no check.
 */
namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Reads the reward entries of an answer.</summary>
static class RunRewards
{
    /// <summary>The gains of the four colours, in the server's order.</summary>
    public static List<IAttributeValue> Colors(this ResearchRewardEventInfo? rewards) =>
    [
        .. (rewards?.RewardParameterEventInfo ?? [])
            .Where(static entry => (CResearchParameterType)entry.ResearchParameterType is >= CResearchParameterType.Red and <= CResearchParameterType.Green)
            .Select(static entry => new ResearchRewardAttributeValue(entry)),
    ];

    /// <summary>
    /// Takes the first entry of that type and does not add up several. Null means no entry, which
    /// lets each caller choose its own default, such as 0 or -1.
    /// </summary>
    public static int? Amount(this ResearchRewardEventInfo? rewards, CResearchParameterType type) =>
        rewards?.RewardParameterEventInfo?.Find(entry => entry.ResearchParameterType == (int)type)?.Num;

    public static CResearchMentalChangeType MentalChange(this ResearchRewardEventInfo? rewards) =>
        (CResearchMentalChangeType)(rewards.Amount(CResearchParameterType.Mental) ?? 0);

    sealed class ResearchRewardAttributeValue(RewardParameterEventInfo entry) : IAttributeValue
    {
        /// <summary>
        /// Moves from one enum to the other by the distance from Red: two past the parameter Red
        /// becomes two past the attribute Red.
        /// </summary>
        public CAttributeType AttributeType => (CAttributeType)(entry.ResearchParameterType - (int)CResearchParameterType.Red + (int)CAttributeType.Red);
        public int Value => entry.Num;
    }
}
