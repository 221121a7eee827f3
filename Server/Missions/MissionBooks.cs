/*
 * Describes to MissionBook how each kind of mission is read, measured and stored. Missions turns
 * master rows into Mission records, Measure asks a Tally how far the player has come, and Get and
 * Make translate between the player's row and MissionState. Update and Claim in MissionBook drive
 * these functions. The books differ mainly in the stretch of deeds they count and in whether they
 * pass on an option and a number. Event missions are listed from their period's StartDate, and
 * count until ChallengeEndDate, but stay claimable while listed.
 */
namespace Pelso.Server.Missions;

/// <summary>
/// The functions are static lambdas that capture nothing, so one book serves all players and what
/// belongs to a player comes in through the visit.
/// </summary>
static class MissionBooks
{
    /// <summary>
    /// Option and Number stay 0 here, so a deed of any level from 0 up counts. With a ClearCount of
    /// 3 and five researches today, Measure gives 5 and Update stores 3 as cleared.
    /// </summary>
    public static readonly MissionBook<UDailyMission> Daily = new()
    {
        Route = CAllItemGetRouteType.MissionDaily,
        Missions = static visit => visit.Masters<MDailyMission>()
            .Select(static m => new Mission(m.DailyMissionId, m.MissionType, m.ClearCount, new(m.CommonRewardType, m.OptionId, m.Num))),
        Measure = static (visit, mission) => new Tally(visit, mission, static count => count.Today).OfRoutine(),
        Get = static row => new(row.ClearedCount, row.IsCleared, row.IsReceived),
        Make = static (id, state) => new() { DailyMissionId = id, ClearedCount = state.Count, IsCleared = state.IsCleared, IsReceived = state.IsReceived },
    };

    /// <summary>
    /// Shares OfRoutine with the daily book; only the stretch differs, so a deed done today can
    /// advance both.
    /// </summary>
    public static readonly MissionBook<UWeeklyMission> Weekly = new()
    {
        Route = CAllItemGetRouteType.MissionWeekly,
        Missions = static visit => visit.Masters<MWeeklyMission>()
            .Select(static m => new Mission(m.WeeklyMissionId, m.MissionType, m.ClearCount, new(m.CommonRewardType, m.OptionId, m.Num))),
        Measure = static (visit, mission) => new Tally(visit, mission, static count => count.ThisWeek).OfRoutine(),
        Get = static row => new(row.ClearedCount, row.IsCleared, row.IsReceived),
        Make = static (id, state) => new() { WeeklyMissionId = id, ClearedCount = state.Count, IsCleared = state.IsCleared, IsReceived = state.IsReceived },
    };

    /// <summary>
    /// Passes both MissionOptionId and MissionOptionNum, since standard types may ask for a certain
    /// subject and a least level at once. Make must fill the same fields that Get reads, or
    /// progress would be lost between two updates.
    /// </summary>
    public static readonly MissionBook<UStandardMission> Standard = new()
    {
        Route = CAllItemGetRouteType.MissionStandard,
        Missions = static visit => visit.Masters<MStandardMission>().Select(static m => new Mission(
            m.StandardMissionId, m.MissionType, m.ClearCount, new(m.CommonRewardType, m.OptionId, m.Num), m.MissionOptionId, m.MissionOptionNum)),
        Measure = static (visit, mission) => new Tally(visit, mission, static count => count.Ever).OfStandard(),
        Get = static row => new(row.ClearedCount, row.IsCleared, row.IsReceived),
        Make = static (id, state) => new() { StandardMissionId = id, ClearedCount = state.Count, IsCleared = state.IsCleared, IsReceived = state.IsReceived },
    };

    /// <summary>
    /// Passes an option but no number: a level to reach, as for cards or the user's rank, is given
    /// by ClearCount itself.
    /// </summary>
    public static readonly MissionBook<UBeginnerMission> Beginner = new()
    {
        Route = CAllItemGetRouteType.MissionBeginner,
        Missions = static visit => visit.Masters<MBeginnerMission>()
            .Select(static m => new Mission(m.BeginnerMissionId, m.MissionType, m.ClearCount, new(m.CommonRewardType, m.OptionId, m.Num), m.MissionOptionId)),
        Measure = static (visit, mission) => new Tally(visit, mission, static count => count.Ever).OfBeginner(),
        Get = static row => new(row.ClearedCount, row.IsCleared, row.IsReceived),
        Make = static (id, state) => new() { BeginnerMissionId = id, ClearedCount = state.Count, IsCleared = state.IsCleared, IsReceived = state.IsReceived },
    };

    /// <summary>A period begins with its turn, so the turn's counts are its own.</summary>
    public static readonly MissionBook<UEventMission> Event = new()
    {
        Route = CAllItemGetRouteType.MissionEvent,
        Missions = static visit =>
            from m in visit.Masters<MEventMission>()
            let period = visit.Master<MEventMissionPeriod>(m.EventMissionPeriodId)
            where visit.Now >= period.StartDate
            select new Mission(m.EventMissionId, m.MissionType, m.ClearCount, new(m.CommonRewardType, m.OptionId, m.Num), m.MissionOptionId,
                m.MissionOptionNum, m.EventMissionPeriodId),
        IsRunning = static (visit, mission) => visit.Now <= visit.Master<MEventMissionPeriod>(mission.Period).ChallengeEndDate,
        Measure = static (visit, mission) => new Tally(visit, mission, static count => count.ThisTurn).OfEvent(),
        Get = static row => new(row.ClearedCount, row.IsCleared, row.IsReceived),
        Make = static (id, state) => new() { EventMissionId = id, ClearedCount = state.Count, IsCleared = state.IsCleared, IsReceived = state.IsReceived },
    };
}
