/*
 * Fills the mission tables from the "missions" sheet. Compile first adds the one daily and the one
 * weekly period, then passes each sheet row with its stored text to Add. Add reads the row's
 * single reward through Rewards.One and chooses the table by the words in the "kind" column. Ids
 * and the links to earlier missions come from what the tables hold already, so the order of the
 * sheet's rows decides both.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The missions, of which each kind has a table of its own.</summary>
static class Missions
{
    /// <summary>
    /// Shared by the two period rows and by the daily and weekly missions that point at them, so
    /// they must keep the same number.
    /// </summary>
    const int Period = 1;

    // Below are the names of the kinds themselves.
    const int FirstText = 100;

    public static void Compile(World world)
    {
        world.Masters.Add(new MDailyMissionPeriod { DailyMissionPeriodId = Period, MissionAppealImgFileName = "Banner04_0001_0001" });
        world.Masters.Add(new MWeeklyMissionPeriod { WeeklyMissionPeriodId = Period, MissionAppealImgFileName = "Banner04_0001_0002" });
        // The index counts rows of all kinds together: the first row has text number 100, the
        // fifth 104. A row put in between shifts the numbers of those after it.
        foreach (var (i, row) in world.Sheets["missions"].Index()) Add(world, row, world.Texts.Add(StringCategory.MissionName, FirstText + i, row["text"]));
    }

    static void Add(World world, TextRow row, int text)
    {
        var (option, number, count) = (row.Long("option"), row.Int("number"), row.Int("count"));
        var (type, id, num) = Rewards.One(world, row, "reward");
        // Four kinds are a single word; an event mission adds a whole number for its period.
        // "event" without a number, or with a word that doesn't parse, ends in the default case
        // and stops the build.
        switch (row.Words("kind"))
        {
            case ["daily"]:
                world.Masters.Add(new MDailyMission
                {
                    DailyMissionId = Next<MDailyMission>(world), DailyMissionPeriodId = Period, StringId = text,
                    MissionType = (int)row.Enum<CDailyMissionType>("type"),
                    ClearCount = count, CommonRewardType = (int)type, OptionId = id, Num = num,
                });
                break;
            case ["weekly"]:
                world.Masters.Add(new MWeeklyMission
                {
                    WeeklyMissionId = Next<MWeeklyMission>(world), WeeklyMissionPeriodId = Period, StringId = text,
                    MissionType = (int)row.Enum<CWeeklyMissionType>("type"),
                    ClearCount = count, CommonRewardType = (int)type, OptionId = id, Num = num,
                });
                break;
            case ["beginner"]:
                world.Masters.Add(new MBeginnerMission
                {
                    BeginnerMissionId = Next<MBeginnerMission>(world), StringId = text, MissionType = (int)row.Enum<CBeginnerMissionType>("type"),
                    MissionOptionId = option,
                    ClearCount = count, CommonRewardType = (int)type, OptionId = id, Num = num,
                });
                break;
            case ["standard"]:
                var what = (int)row.Enum<CStandardMissionType>("type");
                // The predecessor is the last mission added so far with the same type and option,
                // or 0 at the start of a chain. The search runs before the new row is added, so it
                // can't find itself. Rows 4, 5 and 9 of one type and option get the predecessors
                // 0, 4 and 5; steps must therefore stand in the sheet in ascending order.
                world.Masters.Add(new MStandardMission
                {
                    StandardMissionId = Next<MStandardMission>(world), StringId = text, MissionType = what, MissionOptionId = option, MissionOptionNum = number,
                    PrevStandardMissionId = world.Masters.Of<MStandardMission>()
                        .FindLast(m => m.MissionType == what && m.MissionOptionId == option)?.StandardMissionId ?? 0,
                    ClearCount = count, CommonRewardType = (int)type, OptionId = id, Num = num,
                });
                break;
            case ["event", var word] when int.TryParse(word, out var period):
                // Chained like the standard missions, but the period must match as well, so each
                // event starts its own chains from 0.
                world.Masters.Add(new MEventMission
                {
                    EventMissionId = Next<MEventMission>(world), EventMissionPeriodId = world.Known<MEvent>(period, row), StringId = text,
                    MissionType = (int)row.Enum<CEventMissionType>("type"), MissionOptionId = option, MissionOptionNum = number,
                    PrevEventMissionId = world.Masters.Of<MEventMission>().FindLast(m => (m.EventMissionPeriodId, m.MissionType, m.MissionOptionId)
                        == (period, (int)row.Enum<CEventMissionType>("type"), option))?.EventMissionId ?? 0,
                    ClearCount = count, CommonRewardType = (int)type, OptionId = id, Num = num,
                });
                break;
            default: throw row.Wrong($"'{row["kind"]}' is no kind of mission");
        }
    }

    /// <summary>
    /// Must be called before the new row is added: an empty table gives 1, one with six rows 7.
    /// </summary>
    static long Next<T>(World world) where T : class => world.Masters.Of<T>().Count + 1;
}
