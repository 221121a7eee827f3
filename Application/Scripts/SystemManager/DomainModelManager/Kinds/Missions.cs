/*
 * Builds the models of beginner, daily, weekly, standard and event missions, and of the periods
 * that group event missions. Each mission joins its master row with the user's row for the same id
 * and a text; daily and weekly missions also get their period row. Linking functions chain
 * standard and event missions to their predecessor and successor and give each event period its
 * missions. New user rows pass from the Update methods through Refresh to the Give overload for
 * their type, which finds the model by mission id.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<MissionBeginnerModel, MissionBeginnerModelCollection> MissionBeginner { get; } = new(rows =>
    {
        // Indexed by mission id before the Select; a mission the user has no row for is still
        // built.
        var mine = rows.MineBy((UBeginnerMission u) => u.BeginnerMissionId);
        return rows.All<MBeginnerMission>().Select(m => new MissionBeginnerModel(m, mine.Find(m.BeginnerMissionId), rows.Text(m.StringId)));
    });

    public ModelSet<MissionDailyModel, MissionDailyModelCollection> MissionDaily { get; } = new(rows =>
    {
        // Several missions can share one period, so periods are indexed by their own id and found
        // through the mission. The period goes straight into the constructor as a row, unlike
        // event periods, which are models of their own.
        var periods = rows.By((MDailyMissionPeriod p) => p.DailyMissionPeriodId);
        var mine = rows.MineBy((UDailyMission u) => u.DailyMissionId);
        return rows.All<MDailyMission>().Select(m => new MissionDailyModel(
            m, periods.Find(m.DailyMissionPeriodId), mine.Find(m.DailyMissionId), rows.Text(m.StringId)));
    });

    public ModelSet<MissionWeeklyModel, MissionWeeklyModelCollection> MissionWeekly { get; } = new(rows =>
    {
        // Weekly periods live in their own table with their own ids, so this index cannot be
        // shared with the daily one.
        var periods = rows.By((MWeeklyMissionPeriod p) => p.WeeklyMissionPeriodId);
        var mine = rows.MineBy((UWeeklyMission u) => u.WeeklyMissionId);
        return rows.All<MWeeklyMission>().Select(m => new MissionWeeklyModel(
            m, periods.Find(m.WeeklyMissionPeriodId), mine.Find(m.WeeklyMissionId), rows.Text(m.StringId)));
    });

    public ModelSet<MissionStandardModel, MissionStandardModelCollection> MissionStandard { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UStandardMission u) => u.StandardMissionId);
            return rows.All<MStandardMission>().Select(m => new MissionStandardModel(m, mine.Find(m.StandardMissionId), rows.Text(m.StringId)));
        },
        (all, m) =>
        {
            // A mission stores only the id of its predecessor. The first of a chain has none to
            // find, so its link stays empty.
            m.PrevMissionStandardModel = all.MissionStandard.Find(m.PrevStandardMissionId);
            // The successor is not stored, so the set is searched for the mission that names this
            // one as its predecessor. If mission 11 has 10 as its previous id, then 10 gets 11 as
            // next, and 11 gets 10 as previous. The first match wins, so a chain is expected not
            // to branch. The last mission gets null. Each mission scans the set, so the work grows
            // with the square of their number.
            m.NextMissionStandardModel = all.MissionStandard.All.Find(n => n.PrevStandardMissionId == m.StandardMissionId);
        });

    public ModelSet<MissionEventModel, MissionEventModelCollection> MissionEvent { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UEventMission u) => u.EventMissionId);
            return rows.All<MEventMission>().Select(m => new MissionEventModel(m, mine.Find(m.EventMissionId), rows.Text(m.StringId)));
        },
        (all, m) =>
        {
            // Works as for standard missions, but within the event missions and their own ids; the
            // two chains never meet.
            m.PrevMissionEventModel = all.MissionEvent.Find(m.PrevEventMissionId);
            // Searches the whole event set and does not compare periods, so a chain is held
            // together by the previous ids alone.
            m.NextMissionEventModel = all.MissionEvent.All.Find(n => n.PrevEventMissionId == m.EventMissionId);
        });

    /// <summary>
    /// Periods are built without user rows. The missions they list carry the user's rows, so a
    /// period sees new progress through the shared mission models.
    /// </summary>
    public ModelSet<MissionEventPeriodModel, MissionEventPeriodModelCollection> MissionEventPeriod { get; } = new(
        rows => rows.All<MEventMissionPeriod>().Select(m => new MissionEventPeriodModel(m, rows.Text(m.StringId))),
        (all, m) => m.MissionEventModelCollection = all.MissionEvent.All.FilterByEventMissionPeriodId(m.EventMissionPeriodId));

    /// <summary>
    /// The mission kinds have separate ids, so the row type, not the number, decides which set is
    /// searched.
    /// </summary>
    public void Give(IEnumerable<UBeginnerMission> rows) => MissionBeginner.Give(rows, r => r.BeginnerMissionId, (m, r) => m.SetUBeginnerMission(r));
    public void Give(IEnumerable<UDailyMission> rows) => MissionDaily.Give(rows, r => r.DailyMissionId, (m, r) => m.SetUDailyMission(r));
    public void Give(IEnumerable<UWeeklyMission> rows) => MissionWeekly.Give(rows, r => r.WeeklyMissionId, (m, r) => m.SetUWeeklyMission(r));
    /// <summary>
    /// Changes the mission's own row only. The previous and next links rest on master ids and need
    /// no new search for this.
    /// </summary>
    public void Give(IEnumerable<UStandardMission> rows) => MissionStandard.Give(rows, r => r.StandardMissionId, (m, r) => m.SetUStandardMission(r));
    public void Give(IEnumerable<UEventMission> rows) => MissionEvent.Give(rows, r => r.EventMissionId, (m, r) => m.SetUEventMission(r));
}

public sealed partial class DomainModelManager
{
    public static MissionBeginnerModelCollection AllMissionBeginnerModelCollection => Models.MissionBeginner.All;
    public static MissionBeginnerModel? GetMissionBeginnerModel(long beginnerMissionId) => AllMissionBeginnerModelCollection.FindById(beginnerMissionId);
    /// <summary>
    /// A new collection with the same models, so that callers can sort it for display.
    /// </summary>
    public static MissionBeginnerModelCollection GetAllMissionBeginnerModelCollection() => [.. AllMissionBeginnerModelCollection];
    public static Task UpdateMissionBeginnerModels(List<UBeginnerMission>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateMissionBeginnerRelations(CancellationToken token) => Relate(token);

    public static MissionDailyModelCollection AllMissionDailyModelCollection => Models.MissionDaily.All;
    public static MissionDailyModel? GetMissionDailyModel(long dailyMissionId) => AllMissionDailyModelCollection.FindById(dailyMissionId);
    public static MissionDailyModelCollection GetAllMissionDailyModelCollection() => [.. AllMissionDailyModelCollection];
    /// <summary>
    /// Passes on rows of daily missions; the period row given at construction is not replaced here.
    /// </summary>
    public static Task UpdateMissionDailyModels(List<UDailyMission>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateMissionDailyRelations(CancellationToken token) => Relate(token);

    public static MissionWeeklyModelCollection AllMissionWeeklyModelCollection => Models.MissionWeekly.All;
    public static MissionWeeklyModel? GetMissionWeeklyModel(long weeklyMissionId) => AllMissionWeeklyModelCollection.FindById(weeklyMissionId);
    public static MissionWeeklyModelCollection GetAllMissionWeeklyModelCollection() => [.. AllMissionWeeklyModelCollection];
    public static Task UpdateMissionWeeklyModels(List<UWeeklyMission>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateMissionWeeklyRelations(CancellationToken token) => Relate(token);

    public static MissionStandardModelCollection AllMissionStandardModelCollection => Models.MissionStandard.All;
    public static MissionStandardModel? GetMissionStandardModel(long standardMissionId) => AllMissionStandardModelCollection.FindById(standardMissionId);
    public static MissionStandardModelCollection GetAllMissionStandardModelCollection() => [.. AllMissionStandardModelCollection];
    public static Task UpdateMissionStandardModels(List<UStandardMission>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Goes to Relate with the token only, and is thus the same call as for the mission kinds that
    /// have no links.
    /// </summary>
    public static Task UpdateMissionStandardRelations(CancellationToken token) => Relate(token);

    public static MissionEventModelCollection AllMissionEventModelCollection => Models.MissionEvent.All;
    /// <summary>
    /// Expects the id of a mission. The id of an event period belongs to
    /// GetMissionEventPeriodModel, and both are plain longs.
    /// </summary>
    public static MissionEventModel? GetMissionEventModel(long eventMissionId) => AllMissionEventModelCollection.FindById(eventMissionId);
    public static MissionEventModelCollection GetAllMissionEventModelCollection() => [.. AllMissionEventModelCollection];
    public static Task UpdateMissionEventModels(List<UEventMission>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateMissionEventRelations(CancellationToken token) => Relate(token);

    /// <summary>
    /// Has lookups but no Update method, as no user row belongs to a period.
    /// </summary>
    public static MissionEventPeriodModelCollection AllMissionEventPeriodModelCollection => Models.MissionEventPeriod.All;
    public static MissionEventPeriodModel? GetMissionEventPeriodModel(long eventMissionPeriodId) =>
        AllMissionEventPeriodModelCollection.FindById(eventMissionPeriodId);
    public static MissionEventPeriodModelCollection GetAllMissionEventPeriodModelCollection() => [.. AllMissionEventPeriodModelCollection];
}
