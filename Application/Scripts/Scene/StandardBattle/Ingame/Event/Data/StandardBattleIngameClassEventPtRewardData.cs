using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The rewards that a battle's points have passed, and those that come next.</summary>
public sealed class StandardBattleIngameClassEventPtRewardData
{
    public StandardBattleIngameClassEventPtRewardData(ClassEventModel classEvent, int before, int after)
    {
        RewardDatas = [.. classEvent.EventPtRewardModelCollection.Where(reward => before < reward.MinEventPt && reward.MinEventPt <= after)
            .Select(static reward => new EventRewardInfo(reward))];
        var ahead = EventRewardInfo.Of(classEvent).FindAll(reward => reward.MinEventPt > after);
        if (ahead is [var next, ..]) NextReward = new(next, next.Missing(after));
        if (ahead.Find(static reward => reward.IsFeatureReward) is { } featured) FeatureReward = new(featured, featured.MinEventPt);
    }

    /// <param name="GetRestPt">of the next reward what is missing, of the featured one its threshold</param>
    public sealed record RewardData(EventRewardInfo Reward, long GetRestPt);

    /// <summary>Without those of the loops, which are paid unannounced.</summary>
    public List<EventRewardInfo> RewardDatas { get; }

    public RewardData? NextReward { get; }
    public RewardData? FeatureReward { get; }
}
