/*
 * Pairs a point reward of an event with the player's record of it. MinEventPt comes directly from
 * the master row, whereas EventPtRewardLoopModel has to compute its threshold. FilterByEventId
 * gathers the rewards of one event.
 */
namespace Pelso.DomainModel;

public sealed class EventPtRewardModel(MEventPtRewardContent mEventPtRewardContent, UEventPtRewardContent? uEventPtRewardContent)
    : DomainModelBase<EventPtRewardModel>, ICommonItemRewardInfo
{
    public override long ID => EventPtRewardContentId;
    public long EventPtRewardContentId => mEventPtRewardContent.EventPtRewardContentId;
    public long EventId => mEventPtRewardContent.EventId;
    public long MinEventPt => mEventPtRewardContent.MinEventPt;
    public bool IsFeatureReward => mEventPtRewardContent.IsFeatureReward;
    public CCommonRewardType RewardType => mEventPtRewardContent.CommonRewardType.As<CCommonRewardType>();
    public int Num => mEventPtRewardContent.Num;
    public long OptionId => mEventPtRewardContent.OptionId;
    /// <summary>
    /// The row's mere existence means received; there is no flag to read, unlike in
    /// DearnessRewardClassModel. Setting the row to null therefore makes the reward unclaimed
    /// again.
    /// </summary>
    public bool IsReceived => uEventPtRewardContent != null;

    public void SetUEventPtRewardContent(UEventPtRewardContent? row) => uEventPtRewardContent = row;
}

public sealed class EventPtRewardModelCollection : DomainModelCollectionBase<EventPtRewardModel, EventPtRewardModelCollection>
{
    public EventPtRewardModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);
}

public static class EventPtRewardModelCollectionUtil
{
    public static EventPtRewardModelCollection ToCollection(this IEnumerable<EventPtRewardModel> models) => [.. models];
}
