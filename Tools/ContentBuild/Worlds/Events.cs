/*
 * Builds each event from its row: the dates, story entry, home banner, mission period,
 * backgrounds, battles, point rewards and bonuses. Compile works out the dates from Calendar and
 * adds the event's own rows, then calls AddBattles, AddRewards and EventBonuses for the rest. It
 * looks up teams, stickers, story paragraphs, heroes, cards and link skills in the masters, so
 * their compilers have to run first. The event's id doubles as the id of its story, class, banner
 * and mission period, which ties these rows together.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Rules;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>A team's week of duty: its story, its battles, and what its points bring.</summary>
static class Events
{
    const int LoopPoints = 2000;

    // From Tuesday to Monday; its ended top and its rewards stay until Thursday.
    const int Days = 6, DaysShown = 9;

    // Events have no table of texts: theirs stand above the titles of their paragraphs.
    const int FirstName = 20_000, FirstDetail = 30_000;

    // The first level's strength and what each further one adds, then what a battle costs and gives.
    static readonly (CEventBattleDifficulty Difficulty, int Levels, int Enemies, int Emotion, int Step, int Tickets, int Points)[] _battles =
    [
        (CEventBattleDifficulty.Easy, 10, 1, 1800, 400, 1, 50),
        (CEventBattleDifficulty.Normal, 20, 2, 4800, 500, 2, 120),
        (CEventBattleDifficulty.Hard, 30, 3, 10000, 600, 4, 280),
        (CEventBattleDifficulty.Bonus, 5, 4, 8000, 3000, 0, 500),
    ];

    /// <summary>
    /// Sheets hold the order of events by id and not by row, since the dates come from the id
    /// alone.
    /// </summary>
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["events"])
        {
            var (id, team) = (row.Int("id"), (int)world.Known<MClass>(row.Int("team"), row));
            if (id is < 1 or > GameCalendar.TurnsOfCycle) throw row.Wrong($"the events take turns by their ids, 1 to {GameCalendar.TurnsOfCycle}");
            // One second is taken off so that an end is the last second before the day it is
            // counted to, and the following span can start on that day without overlap.
            var (from, until, shown) = (Calendar.OfEvent(id, 0), Calendar.OfEvent(id, Days).AddSeconds(-1), Calendar.OfEvent(id, DaysShown).AddSeconds(-1));
            var sign = world.Sheets.Find("signs/events", "number", row["id"], row);
            // The same text names the event, its story and its mission period.
            var name = world.Texts.Add(StringCategory.EventStoryTitle, FirstName + id, sign["title"]);
            // Missions belong to an event by a kind such as "event 3". Without any, the event
            // refers to period -1 and the period row below is left out; the two must go together.
            var hasMissions = world.Sheets["missions"].Any(mission => mission["kind"] == $"event {id}");
            world.Masters.Add(new MEvent
            {
                EventId = id, NameStringId = name, DetailStringId = world.Texts.Add(StringCategory.EventStoryTitle, FirstDetail + id, row["text"]),
                EventCategory = (int)CEventCategory.Class,
                PreStartDate = from, StartDate = from, EndDate = until, PostEndDate = shown,
                EventDirectionId = id, EventLogoVariationId = id, EventBannerVariationId = id, EventStoryId = id, EventMissionPeriodId = hasMissions ? id : -1,
                ExchangeStickerId = world.Known<MExchangeSticker>(row.Int("sticker"), row), BossTicketItemId = (int)CItemEffectType.BossTicket,
                LoopPt = LoopPoints,
            });
            world.Masters.Add(new MEventClass { EventClassId = id, EventId = id, ClassId = team });
            // Every team has had its first week before the opening, so every story is listed on any date.
            var firstWeek = Calendar.Opening.AddDays((id - 6) * 7);
            // Counted back from the opening by whole weeks: event 1 starts (1 - 6) * 7 = -35 days
            // away from it, and event 5 starts 7 days before.
            world.Masters.Add(new MEventStory { EventStoryId = id, NameStringId = name, StartDate = firstWeek, EndDate = Calendar.Never });
            // The home screen shows the first open one, so none stays into the next event's week.
            world.Masters.Add(new MHomeEventBanner
            {
                HomeEventBannerId = id, HomeEventBannerFileName = $"Banner02_0003_{id:0000}", TransitionType = (int)CTransitionType.InAppWithOption,
                TransitionURL = $"{Notices.Link}Scene?Scene=EventTop&EventId={id}", SortNo = id, StartDate = from,
                EndDate = Calendar.OfEvent(id, GameCalendar.DaysOfTurn).AddSeconds(-1),
            });
            if (hasMissions)
                world.Masters.Add(new MEventMissionPeriod
                {
                    EventMissionPeriodId = id, StringId = name, StartDate = from, ChallengeEndDate = until, EndDate = shown,
                    EventMissionBannerVariationId = Signs.Posters.EventMaker.MissionBanners + id, MissionAppealImgFileName = "Banner04_0001_0002", SortNo = id,
                });
            // Without the heroes of the event's own background, who would look out from behind lists and decks.
            var town = PelsoPathGetter.GetBg02Path($"Bg02_{sign.Int("place"):D4}_01_01_{(int)Enum.Parse<Scenery.Hour>(sign["hour"], true):D2}");
            // The sign's place is padded to four digits and its hour, a name in any case, to two;
            // a name that Scenery.Hour lacks stops the build here.
            world.Directions.Add(new DStorySelectEventBg(id, town));
            world.Directions.Add(new DEventBattleSelectBg(id, id, town));
            // Each team has its own tune: team 2 plays Sound02_0001_0302.
            world.Directions.Add(new DEventTopBgm(id, id, $"Sound02_0001_{300 + team:0000}"));
            // The event's single colour decides both the battle stage and the enemy met there.
            AddBattles(world, id, row.Colours("colour", 1)[0]);
            AddRewards(world, id);
            EventBonuses.Compile(world, id, team);
        }
    }

    /// <summary>
    /// Adds one battle for each difficulty, with the same enemy repeated as often as the table
    /// says, and a row for each of its levels.
    /// </summary>
    static void AddBattles(World world, int id, int colour)
    {
        foreach (var (difficulty, levels, enemies, emotion, step, tickets, points) in _battles)
        {
            // The difficulty is the last digit of the battle's id, and level ids add two digits
            // more, which leaves room for 99 levels.
            var battle = id * 10 + (int)difficulty;
            world.Masters.Add(new MEventBattle
            {
                EventBattleId = battle, EventId = id, BattleStageId = colour, Difficulty = (int)difficulty, SortNo = battle,
                EnemyDirectionId = Battles.AddEnemies(world, [.. Enumerable.Repeat(Battles.EnemyOf(world, colour), enemies)], isLed: true),
            });
            // Level 1 has the base values, hence lv - 1. Normal at level 20 has 4800 + 500 * 19 =
            // 14300 strength and gives 120 + 12 * 19 = 348 points, as each level adds a tenth of
            // the first's. The tickets stay the same at all levels.
            for (var lv = 1; lv <= levels; lv++)
                world.Masters.Add(new MEventBattleLv
                {
                    EventBattleLvId = battle * 100 + lv, EventBattleId = battle, EventBattleLv = lv,
                    Emotion = emotion + step * (lv - 1), BossTicketConsumeNum = tickets, EventPt = points + points / 10 * (lv - 1),
                });
        }
    }

    /// <summary>The paragraphs of the story stand on the ladder between the things.</summary>
    static void AddRewards(World world, int id)
    {
        // Rows marked "loop" carry no number in their points cell, so they are split off before
        // the others are read as numbers.
        var rewards = world.Sheets["eventrewards"].ToLookup(row => row["points"] == "loop");
        // Paragraphs come from the masters, at the points of their OpenCondition and as featured
        // rewards. Any that were not added before this runs would be missing from the ladder
        // without an error.
        var ladder = rewards[false].Select(row => (Points: row.Int("points"), IsFeatured: row.Flag("featured"), Reward: Rewards.One(world, row, "reward")))
            .Concat(world.Masters.Of<MEventStoryParagraph>().Where(p => p.EventStoryId == id)
                .Select(p => (Points: p.OpenCondition, IsFeatured: true, Reward: new Reward(CCommonRewardType.EventStory, p.EventStoryParagraphId, 1))));
        // Sorted by points before numbering, so ids rise along the ladder. The sort is stable: at
        // equal points a thing from the sheet stands before a paragraph. More than 100 steps would
        // run into the ids of the next event.
        foreach (var (i, (points, isFeatured, (type, option, num))) in ladder.OrderBy(step => step.Points).Index())
            world.Masters.Add(new MEventPtRewardContent
            {
                EventPtRewardContentId = id * 100 + i + 1, EventId = id, MinEventPt = points, IsFeatureReward = isFeatured, CommonRewardType = (int)type,
                OptionId = option, Num = num,
            });
        // These keep the order of the sheet, which gives RewardNo from 1, and need no points of
        // their own.
        foreach (var (i, (type, option, num)) in rewards[true].Select(row => Rewards.One(world, row, "reward")).Index())
            world.Masters.Add(new MEventPtLoopRewardContent
            {
                EventPtLoopRewardContentId = id * 100 + i + 1, EventId = id, RewardNo = i + 1, CommonRewardType = (int)type, OptionId = option, Num = num,
            });
    }
}
