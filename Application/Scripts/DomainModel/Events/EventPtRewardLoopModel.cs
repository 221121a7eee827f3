/*
 * Represents one reward in one particular loop, so the same content row serves a separate model
 * for each loop count. EventLoopReward works out both the points needed and whether the reward has
 * been received. The player's row is a single position that is compared with this model's loop and
 * number, not a record for each reward.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A reward that comes again in every loop beyond the event's last point reward.</summary>
public sealed class EventPtRewardLoopModel(
    int loopCount, int lastRewardPt, int rewardsInLoop, MEventPtLoopRewardContent mEventPtLoopRewardContent, MEvent mEvent,
    UEventPtLoopRewardContent? uEventPtLoopRewardContent) : DomainModelBase<EventPtRewardLoopModel>, ICommonItemRewardInfo
{
    /// <summary>
    /// Event 5, loop 3, reward 2 gives 5,000,000,003,002. Ids stay distinct while RewardNo is below
    /// 1,000 and LoopCount below 1,000,000,000; the 1000L keeps the product from overflowing int.
    /// </summary>
    public override long ID => EventId * 1_000_000_000_000 + LoopCount * 1000L + RewardNo;
    public int LoopCount => loopCount;
    public int RewardNo => mEventPtLoopRewardContent.RewardNo;
    public long EventPtLoopRewardContentId => mEventPtLoopRewardContent.EventPtLoopRewardContentId;
    public long EventId => mEventPtLoopRewardContent.EventId;
    public int MinEventPt => EventLoopReward.Threshold(lastRewardPt, rewardsInLoop, mEvent.LoopPt, LoopCount, RewardNo);
    public CCommonRewardType RewardType => mEventPtLoopRewardContent.CommonRewardType.As<CCommonRewardType>();
    public int Num => mEventPtLoopRewardContent.Num;
    public long OptionId => mEventPtLoopRewardContent.OptionId;
    /// <summary>
    /// No player's row means that nothing has been received yet; otherwise the row's loop and
    /// reward number are passed on as the point reached.
    /// </summary>
    public bool IsReceived => uEventPtLoopRewardContent is { } last
        && EventLoopReward.IsReceived(LoopCount, RewardNo, last.LoopCount, last.RewardNo);

    public void SetUEventPtLoopRewardContent(UEventPtLoopRewardContent? row) => uEventPtLoopRewardContent = row;
}

public sealed class EventPtRewardLoopModelCollection : DomainModelCollectionBase<EventPtRewardLoopModel, EventPtRewardLoopModelCollection>
{
    public EventPtRewardLoopModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);

    /// <summary>
    /// All three values are needed, because reward numbers repeat in every loop.
    /// </summary>
    public EventPtRewardLoopModel? FindBy(long eventId, int rewardNo, int loopCount) =>
        Find(m => m.EventId == eventId && m.RewardNo == rewardNo && m.LoopCount == loopCount);
}

public static class EventPtRewardLoopModelCollectionUtil
{
    public static EventPtRewardLoopModelCollection ToCollection(this IEnumerable<EventPtRewardLoopModel> models) => [.. models];
}
