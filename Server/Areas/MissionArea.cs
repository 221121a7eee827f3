/*
 * Ties the mission books to the server's events and routes. A new day or week resets the daily or
 * weekly book, each progress event updates all five, and five routes pass the ids a client claims
 * to the book in question and answer with the rewards it returns.
 */
using Api.App.Classes.Mission;
using static Pelso.Server.Missions.MissionBooks;

namespace Pelso.Server.Areas;

sealed class MissionArea : IArea
{
    public void Add(Routes routes)
    {
        routes.NewDay += Daily.Reset;
        routes.NewWeek += Weekly.Reset;
        routes.Progress += Update;
        // Each request has an entry type of its own, so Claim is given a lambda that reads the id
        // from it.
        routes
            .Add(MissionApi.DailyRewardGet, static (visit, request) =>
                new() { RewardList = Daily.Claim(visit, request.DailyMissionIdList, static entry => entry.DailyMissionId) })
            .Add(MissionApi.WeeklyRewardGet, static (visit, request) =>
                new() { RewardList = Weekly.Claim(visit, request.WeeklyMissionIdList, static entry => entry.WeeklyMissionId) })
            .Add(MissionApi.StandardRewardGet, static (visit, request) =>
                new() { RewardList = Standard.Claim(visit, request.StandardMissionIdList, static entry => entry.StandardMissionId) })
            .Add(MissionApi.BeginnerRewardGet, static (visit, request) =>
                new() { RewardList = Beginner.Claim(visit, request.BeginnerMissionIdList, static entry => entry.BeginnerMissionId) })
            .Add(MissionApi.EventRewardGet, static (visit, request) =>
                new() { RewardList = Event.Claim(visit, request.EventMissionIdList, static entry => entry.EventMissionId) });
    }

    /// <summary>
    /// A book left out here would not move with progress.
    /// </summary>
    static void Update(Visit visit)
    {
        Daily.Update(visit);
        Weekly.Update(visit);
        Standard.Update(visit);
        Beginner.Update(visit);
        Event.Update(visit);
    }
}
