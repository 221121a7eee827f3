/*
 * Claims mission rewards through one entry that checks the missions, takes their ids and picks the
 * call for their category. The five classes below it differ in the endpoint and the row type that
 * wraps each id. Their answers meet again in APIMissionReward.Of, which makes the common reward
 * list.
 */
using Api.App.Classes.Mission;

namespace Pelso.SystemManager.HttpRequest.Mission;

/// <summary>Claims the rewards of cleared missions of one kind.</summary>
public static class APIMissionReward
{
    public sealed record Result(List<ICommonItemRewardInfo> RewardList);

    /// <summary>
    /// Not async, so a wrong mission or category throws at the call itself and not through the
    /// returned task.
    /// </summary>
    public static Task<Result> Request(CMissionCategory category, IEnumerable<IMissionInfo> missions, CancellationToken token)
    {
        // The list is filled before anything is sent, so one stray mission stops the whole claim.
        // With category Daily, a daily mission 3 and a weekly mission 7, the throw comes at 7 and
        // 3 is not claimed either. Without missions the list is empty and the call is still made.
        List<long> ids = [.. missions.Select(mission => mission.MissionCategory == category
            ? mission.ID
            : throw new ArgumentException($"a {mission.MissionCategory} mission among the {category} ones", nameof(missions)))];
        // A new category needs a case here and a class with its own request rows; until then it
        // ends in the throw.
        return category switch
        {
            CMissionCategory.Daily => APIMissionDailyReward.Request(ids, token),
            CMissionCategory.Weekly => APIMissionWeeklyReward.Request(ids, token),
            CMissionCategory.Standard => APIMissionStandardReward.Request(ids, token),
            CMissionCategory.Beginner => APIMissionBeginnerReward.Request(ids, token),
            CMissionCategory.Event => APIMissionEventReward.Request(ids, token),
            _ => throw Rules.Unlisted.Value(category, nameof(category)),
        };
    }

    /// <summary>
    /// The exclamation marks only quiet the compiler: an answer without a reward list throws here.
    /// </summary>
    internal static Result Of(CommonRewardList? rewards) => new(ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(rewards!.ItemEventInfo!));
}

public static class APIMissionDailyReward
{
    /// <summary>
    /// Takes bare ids and can't check their category, as is so for the other four; that check is in
    /// APIMissionReward.Request. Order and duplicates stay as given: ids 4, 4 become two rows.
    /// </summary>
    public static async Task<APIMissionReward.Result> Request(List<long> ids, CancellationToken token) => APIMissionReward.Of(
        (await MissionApi.DailyRewardGet.Call(
            new() { DailyMissionIdList = [.. ids.Select(static id => new DailyMission { DailyMissionId = id })] }, token))
        .RewardList);
}

public static class APIMissionWeeklyReward
{
    public static async Task<APIMissionReward.Result> Request(List<long> ids, CancellationToken token) => APIMissionReward.Of(
        (await MissionApi.WeeklyRewardGet.Call(
            new() { WeeklyMissionIdList = [.. ids.Select(static id => new WeeklyMission { WeeklyMissionId = id })] }, token))
        .RewardList);
}

public static class APIMissionStandardReward
{
    public static async Task<APIMissionReward.Result> Request(List<long> ids, CancellationToken token) => APIMissionReward.Of(
        (await MissionApi.StandardRewardGet.Call(
            new() { StandardMissionIdList = [.. ids.Select(static id => new StandardMission { StandardMissionId = id })] }, token))
        .RewardList);
}

public static class APIMissionBeginnerReward
{
    public static async Task<APIMissionReward.Result> Request(List<long> ids, CancellationToken token) => APIMissionReward.Of(
        (await MissionApi.BeginnerRewardGet.Call(
            new() { BeginnerMissionIdList = [.. ids.Select(static id => new BeginnerMission { BeginnerMissionId = id })] }, token))
        .RewardList);
}

public static class APIMissionEventReward
{
    public static async Task<APIMissionReward.Result> Request(List<long> ids, CancellationToken token) => APIMissionReward.Of(
        (await MissionApi.EventRewardGet.Call(
            new() { EventMissionIdList = [.. ids.Select(static id => new EventMission { EventMissionId = id })] }, token))
        .RewardList);
}
