/*
 * Claims mission rewards through five parallel request and response pairs, one for each mission
 * kind. A request lists the missions to claim, so several can be claimed in one call, and the
 * response carries the rewards beside an UpdateInfo. The pairs share their shape but not their
 * types, so a change to the common pattern has to be repeated in all five.
 */
namespace Api.App.Classes.Mission;

[MemoryPackable]
public partial class BeginnerRewardGetRequest : IClassesRequest
{
    /// <summary>
    /// Despite the name, the elements are one-field objects, not bare long ids.
    /// </summary>
    public List<BeginnerMission>? BeginnerMissionIdList { get; set; }
}

[MemoryPackable]
public partial class BeginnerMission
{
    public long BeginnerMissionId { get; set; }
}

[MemoryPackable]
public partial class BeginnerRewardGetResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    /// <summary>
    /// Kept apart from RewardList, so a receiver has to handle both members to take in the whole
    /// result.
    /// </summary>
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class DailyRewardGetRequest : IClassesRequest
{
    public List<DailyMission>? DailyMissionIdList { get; set; }
}

[MemoryPackable]
public partial class DailyMission
{
    /// <summary>
    /// Wrapping the id keeps its kind in the type system, so a daily id cannot be put in a weekly
    /// list by mistake.
    /// </summary>
    public long DailyMissionId { get; set; }
}

[MemoryPackable]
public partial class DailyRewardGetResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class EventRewardGetRequest : IClassesRequest
{
    public List<EventMission>? EventMissionIdList { get; set; }
}

[MemoryPackable]
public partial class EventMission
{
    public long EventMissionId { get; set; }
}

[MemoryPackable]
public partial class EventRewardGetResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class StandardRewardGetRequest : IClassesRequest
{
    public List<StandardMission>? StandardMissionIdList { get; set; }
}

[MemoryPackable]
public partial class StandardMission
{
    public long StandardMissionId { get; set; }
}

[MemoryPackable]
public partial class StandardRewardGetResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class WeeklyRewardGetRequest : IClassesRequest
{
    public List<WeeklyMission>? WeeklyMissionIdList { get; set; }
}

[MemoryPackable]
public partial class WeeklyMission
{
    public long WeeklyMissionId { get; set; }
}

[MemoryPackable]
public partial class WeeklyRewardGetResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}
