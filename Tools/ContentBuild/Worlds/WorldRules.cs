/*
 * Looks for mistakes in the content of a world, such as missing rows, dangling ids or texts that
 * can't be formatted, by running a list of named rules over its tables, presentation rows, texts,
 * sheets, draw pools and starting state. Check walks All in order, calls each rule with the world
 * and puts the rule's name before whatever it yields, so a rule that yields nothing holds. The
 * small methods at the end do the work many rules have in common: reading a table by its type,
 * comparing sets of numbers and finding references by reflection. All of it is lazy: nothing is
 * checked until the caller enumerates the result, and enumerating twice does the work twice.
 */
using System.Reflection;
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What has to hold in every world, since the game or the server would stop without it.</summary>
public static class WorldRules
{
    // A team talks when just so many of its members are in the staff room.
    static readonly int[] _talking = [4, 3, 3, 4, 2];

    /// <summary>
    /// A rule is a name and a function from the world to its faults; a new one only has to be added
    /// here for Check to run it. Rules that compare two-part keys pack them into one number for
    /// Missing or Except: page 3 of help group 15 becomes 15 * 100 + 3 = 1503 and is unpacked again
    /// by / 100 and % 100, while a stone of rank 2 and colour 4 becomes 24. Both sides of a
    /// comparison must use the same factor. The talking rule indexes _talking by ClassId - 1, so a
    /// sixth team needs a sixth entry there.
    /// </summary>
    public static readonly IReadOnlyList<(string Name, Func<World, IEnumerable<string>> Faults)> All =
    [
        ("keys are unique", world => world.Masters.Tables.Where(t => t.Name[0] == 'M').SelectMany(table =>
            Rows(world, table).GroupBy(Masters.KeyOf).Where(g => g.Count() > 1).Select(g => $"{table.Name} {g.Key}"))),

        ("every text exists", world => world.Masters.Tables.SelectMany(table => Rows(world, table).SelectMany(row =>
            table.GetProperties().Where(p => p.Name.EndsWith("StringId") && p.PropertyType == typeof(long))
                .Where(p => !world.Texts.Has((long)p.GetValue(row)!)).Select(p => $"{table.Name} {Masters.KeyOf(row)} {p.Name}")))),

        ("every text can be filled in", world => Enum.GetValues<StringCategory>().SelectMany(category => world.Texts.In(category)
            .Where(text => !CanBeFilledIn(text.Value)).Select(text => $"{category} {text.Id} {text.Key}"))),

        ("every help picture has its words, and the tutorial its pages",
            world => world.Sheets["signs/help"].Select(row => row.Int("group") * 100 + row.Int("page"))
            .Except(world.Directions.Of<DHelpCarouselContent>().Select(d => (int)d.DHelpCarouselContentId)).Select(id => $"group {id / 100} page {id % 100}")
            .Concat(Missing([15, 18, 19, 20, 21, 22], world.Directions.Of<DHelpCarouselGroup>().Select(d => (int)d.GroupId), "group"))),

        ("every text of a presentation row exists", world => world.Directions.All.SelectMany(row =>
            row.GetType().GetProperties().Where(p => p.Name is "Text" or "TextID" or "VoiceText" or "OpeningLinesText" || p.Name.EndsWith("StringId"))
                .Where(p => !world.Texts.Has(Convert.ToInt64(p.GetValue(row)))).Select(p => $"{row} {p.Name}"))),

        // A member that is called after a table's key names a row of that table.
        ("every reference leads to a row", world => world.Masters.Tables.SelectMany(table => Rows(world, table).SelectMany(row =>
            References(world, table).Where(r => (long)r.Member.GetValue(row)! is var id && id > 0 && !Has(world, r.Table, id))
                .Select(r => $"{table.Name} {Masters.KeyOf(row)}: {r.Member.Name} {r.Member.GetValue(row)}")))),

        ("cards have every level, limit break and conversion",
            world => new[] { (CCardRarity.R, CCardMaxLv.R), (CCardRarity.SR, CCardMaxLv.SR), (CCardRarity.SSR, CCardMaxLv.SSR) }.SelectMany(r =>
            Missing(Enumerable.Range(1, r.Item2), world.Masters.Of<MCardLv>().Where(l => l.CardRarity == (int)r.Item1).Select(l => l.CardLv),
                $"{r.Item1} level")
                .Concat(Missing([(int)r.Item1], world.Masters.Of<MCardEvolution>().Select(l => l.CardRarity), "limit break"))
                .Concat(Missing([(int)r.Item1], world.Masters.Of<MCardConversion>().Select(l => l.CardRarity), "conversion"))
                .Concat(Missing([1], world.Masters.Of<MSupportEffectLv>().Where(l => l.CardRarity == (int)r.Item1).Select(l => l.CardLv),
                    $"{r.Item1} support effects from level")))),

        ("places grow to the last level, in two colours", world => world.Masters.Of<MResearchPlace>().SelectMany(place =>
            Missing(Enumerable.Range(1, CResearchPlaceLv.MaxLv), world.Masters.Of<MResearchPlaceGrowth>()
                .Where(g => g.ResearchPlaceId == place.ResearchPlaceId && new[] { g.Red, g.Blue, g.Yellow, g.Green }.Count(v => v > 0) >= 2)
                .Select(g => g.ResearchPlaceLv), $"place {place.ResearchPlaceId} level"))),

        ("stones of every rank and colour can be sold", world => Missing(
            from rank in Enum.GetValues<CChaostoneRank>() from colour in Enumerable.Range(1, 4) select (int)rank * 10 + colour,
            world.Masters.Of<MChaostoneSell>().Select(s => s.ChaostoneRank * 10 + s.Attribute), "rank and colour")),

        ("a card has three episodes, then its two endings with stones", world => world.Masters.Of<MCard>().Where(card =>
            !world.Masters.Of<MResearchEp>().Where(e => e.CardId == card.CardId).OrderBy(e => e.ResearchEpId).Select(e => (e.Num, e.IsEdEp))
                .SequenceEqual([(1, false), (2, false), (3, false), (1, true), (2, true)])
            || !world.Masters.Of<MChaostone>().Where(s => s.CardId == card.CardId).Select(s => s.EdEpType).SequenceEqual([1, 2]))
            .Select(card => $"card {card.CardId}")),

        ("every episode of a run has two answers", world =>
            Missing(world.Masters.Of<MSupportEp>().SelectMany(e => Answers(e.SupportEpId)),
                world.Masters.Of<MSupportEpReward>().Select(r => (int)r.SupportEpId * 10 + r.ChoiceNo), "support episode's answer")
                .Concat(Missing(world.Masters.Of<MCharaEp>().SelectMany(e => Answers(e.CharaEpId)),
                    world.Masters.Of<MCharaEpReward>().Select(r => (int)r.CharaEpId * 10 + r.ChoiceNo), "hero episode's answer"))
                .Concat(Missing(world.Masters.Of<MResearchAreaEp>().SelectMany(e => Answers(e.ResearchAreaEpId)),
                    world.Masters.Of<MResearchAreaEpReward>().Select(r => (int)r.ResearchAreaEpId * 10 + r.ChoiceNo), "area episode's answer"))),

        ("battles have their enemies and backgrounds", world =>
            Missing(world.Masters.Of<MBattleStage>().Select(s => (int)s.BgDirectionId), world.Directions.Of<DBattleBg>().Select(d => (int)d.BgDirectionId),
                "background")
                .Concat(Missing(world.Masters.Of<MStandardBattle>().Select(b => (int)b.EnemyDirectionId)
                    .Concat(world.Masters.Of<MStoryBattle>().Select(b => (int)b.EnemyDirectionId))
                    .Concat(world.Masters.Of<MEventBattle>().Select(b => (int)b.EnemyDirectionId))
                    .Concat(world.Directions.Of<DResearchBattle>().Select(b => (int)b.EnemyDirectionId)),
                    world.Directions.Of<DBattleEnemy>().Select(d => (int)d.EnemyDirectionId), "enemies"))
                .Concat(Missing(world.Masters.Of<MCard>().Select(c => (int)c.CardId), world.Directions.Of<DResearchBattle>().Select(d => (int)d.CardId),
                    "last battle of card"))
                .Concat(world.Masters.Of<MStandardBattle>().Where(b => b.FirstWinReward is not { Count: > 0 } || b.DropReward is not { Count: > 0 })
                    .Select(b => $"battle {b.StandardBattleId} without rewards"))),

        ("districts and places have backgrounds", world =>
            Missing(world.Masters.Of<MResearchArea>().Select(a => (int)a.ResearchAreaId),
                world.Directions.Of<DResearchAreaBg>().Select(d => (int)d.ResearchAreaId), "area")
                .Concat(Missing(world.Masters.Of<MResearchPlace>().Select(a => (int)a.ResearchPlaceId),
                    world.Directions.Of<DResearchPlaceBg>().Select(d => (int)d.ResearchPlaceId), "place"))),

        ("every hero can speak wherever the game asks", world => world.Masters.Of<MChara>().SelectMany(hero => new (string, IEnumerable<long>)[]
        {
            ("DResearchBattleStart", world.Directions.Of<DResearchBattleStart>().Select(d => d.CharaId)),
            ("DResearchStartCharaPerformance", world.Directions.Of<DResearchStartCharaPerformance>().Select(d => d.CharaId)),
            ("DResearchStartPartPerformance", world.Directions.Of<DResearchStartPartPerformance>().Select(d => d.CharaId)),
            ("DResearchInheritancePerformance", world.Directions.Of<DResearchInheritancePerformance>().Select(d => d.CharaId)),
            ("DResearchRestResult", world.Directions.Of<DResearchRestResult>().Select(d => d.CharaId)),
            ("DResearchEmotionResult", world.Directions.Of<DResearchEmotionResult>().Select(d => d.CharaId)),
            ("DLoadingProfile", world.Directions.Of<DLoadingProfile>().Select(d => d.CharaId)),
            ("DHomePeformance", world.Directions.Of<DHomePeformance>().Where(d => d.SituationId == 13).Select(d => d.CharaId)),
        }.Where(table => !table.Item2.Contains(hero.CharaId)).Select(table => $"{table.Item1} of hero {hero.CharaId}"))),

        ("every transformation has its eyes", world => world.Directions.Of<DQuarvel>()
            .SelectMany(d => new[] { 0, d.Live2dVariationId }.Select(costume => (d.CharaId, costume, d.Animation)))
            .Except(world.Directions.Of<DQuarvelEyeGlow>().Select(d => (d.CharaId, costume: d.CostumeId, d.Animation))).Select(missing => $"{missing}")),

        ("the situations of a run have performances",
            world => Missing(Enumerable.Range(1, 18), world.Directions.Of<DResearchCommandCharaPattern>().Select(d => (int)d.GroupId), "group")),

        ("the first draw can hold an SSR, and every machine is full", world => world.Masters.Of<MGasha>().SelectMany(gasha =>
            Missing(gasha.GashaCategory == (int)CGashaCategory.FreeSingle ? [3] : [3, 2, 1], world.Pools.Where(p => p.GashaId == gasha.GashaId && p.Weight > 0)
                .Select(p => world.Masters.Of<MCard>().Find(c => c.CardId == p.CardId)!.CardRarity), $"gacha {gasha.GashaId} rarity"))
            .Concat(world.Masters.Of<MGasha>().Exists(g => g.GashaCategory == (int)CGashaCategory.Tutorial) ? [] : ["no tutorial gacha"])),

        ("the last mission of a kind counts the others", world => new (string Kind, IReadOnlyList<(int Type, int Count)> Missions)[]
        {
            ("daily", [.. world.Masters.Of<MDailyMission>().Select(m => (m.MissionType, m.ClearCount))]),
            ("weekly", [.. world.Masters.Of<MWeeklyMission>().Select(m => (m.MissionType, m.ClearCount))]),
            ("beginner", [.. world.Masters.Of<MBeginnerMission>().Select(m => (m.MissionType, m.ClearCount))]),
        }.Where(m => m.Missions.Count(x => x.Type == (int)CDailyMissionType.All) != 1 || m.Missions.Single(x => x.Type == (int)CDailyMissionType.All)
            .Count != m.Missions.Count - 1).Select(m => m.Kind)),

        ("a story brings each of its stills into the album", world => world.Sheets["album"]
            .Where(still => !world.Sheets["stories"].Any(story => new[] { "kind", "owner", "number" }.All(column => story[column] == still[column])))
            .Select(still => still["title"])),
        ("every event has a story, a card in each of its four sets, and a reward to aim at", world => world.Masters.Of<MEvent>().Where(e =>
            !world.Masters.Of<MEventStoryParagraph>().Exists(p => p.EventStoryId == e.EventStoryId)
            || !world.Masters.Of<MEventPtRewardContent>().Exists(r => r.EventId == e.EventId && r.IsFeatureReward)
            || world.Masters.Of<MEventSpecialEffect>().Count(set => set.EventId == e.EventId && world.Masters.Of<MEventSpecialEffectCard>()
                .Exists(c => c.EventSpecialEffectId == set.EventSpecialEffectId)) != 4)
            .Select(e => $"event {e.EventId}")),

        ("every team can be heard talking", world => world.Masters.Of<MClass>().Where(team =>
            world.Masters.Of<MChara>().Where(c => c.ClassId == team.ClassId).ToDictionary(c => c.CharaId, c => c.CharaGroupId) is var members
            && world.Directions.Of<DDearnessTopClass>().Where(d => d.ClassId == team.ClassId).ToLookup(d => d.TalkGroupId, d => d.CharaId) is var talks
            && (members.Values.Distinct().Count() != _talking[team.ClassId - 1] || !talks.Contains(1)
                || talks.Any(talk => talk.Except(members.Keys).Any() || talk.Distinct().Count() != talk.DistinctBy(hero => members[hero]).Count())))
            .Select(team => $"team {team.ClassId}")),

        ("heroes 9 and 17 share a phone, in team 3", world => world.Masters.Of<MChara>()
            .Where(hero => hero.CharaId is 9 or 17 ? (hero.CharaGroupId, hero.ClassId) != (9, 3) : hero.CharaGroupId != hero.CharaId)
            .Select(hero => $"hero {hero.CharaId}")),

        ("whatever is asked for can be had", Supplies.Unobtainable),

        ("what the program names by its id exists", world => new (Type Table, long Key)[]
            { (typeof(MItem), 6), (typeof(MDearnessStory), 5), (typeof(MClassStory), 5), (typeof(MVoice), 5), (typeof(MStoryMainParagraph), 14) }
            .Where(row => !Has(world, row.Table, row.Key)).Select(row => $"{row.Table.Name} {row.Key}")),

        ("the practice run finds its places red, blue, yellow and green", world => world.Masters.Of<MResearchArea>()
            .Where(area => area.ResearchAreaId == (int)CResearchArea.Education_Area
                && !new[] { area.ResearchPlaceId1, area.ResearchPlaceId2, area.ResearchPlaceId3, area.ResearchPlaceId4 }
                    .Select(id => world.Masters.Of<MResearchPlace>().Find(place => place.ResearchPlaceId == id)!.Attribute).SequenceEqual([1, 2, 3, 4]))
            .Select(area => $"district {area.ResearchAreaId}")),

        ("whoever is met in the practice run has an episode", world => Missing([1, 2], world.Sheets["episodes"]
            .Where(row => row["kind"] == "support" && row.Int("number") == 1).Select(row => row.Int("owner")), "support episode of hero")),

        ("the supports of the practice run make a great success likelier", world => world.Masters.Of<MCard>()
            .Where(card => card.CardId is 16 or 20 && card.SupportEffectId2 != (int)CSupportEffectType.ResearchGreatSuccessProbabilityBonus)
            .Select(card => $"card {card.CardId}")),

        ("nothing sends the player to the district without runs",
            world => world.Masters.Of<MClass>().Where(c => c.ResearchAreaId == (int)CResearchArea.Central_Area).Select(c => $"team {c.ClassId}")
            .Concat(world.Sheets["missions"].Where(m => m["type"].Contains("Area") && m.Int("option") == (int)CResearchArea.Central_Area)
                .Select(m => $"missions.tsv:{m.Line}"))),

        ("the first run reaches the second rank", world => world.Masters.Of<MUserRank>().Find(r => r.UserRank == 2)?.UserExp <= CUserExp.TutorialResearchUserExp
            ? [] : ["rank 2"]),

        ("a new player has what the tutorial needs", world =>
            Missing([4, 8, 12, 16, 20], world.Game.Start.UCard!.Select(c => (int)c.CardId), "card")
                .Concat(Missing(world.Masters.Of<MChara>().Select(c => (int)c.CharaId), world.Game.Start.UDearnessChara!.Select(c => (int)c.CharaId),
                    "affinity of hero"))
                .Concat(world.Game.Start is { UUser: [_], UStatus: [_], UActivityStatus: [_], UHome: [_], UDearnessDeck: [_] }
                    ? [] : ["a single row is missing or stands twice"])),
    ];

    /// <returns>one line for every fault, the broken rule first</returns>
    public static IEnumerable<string> Check(World world) => All.SelectMany(rule => rule.Faults(world).Select(fault => $"World: {rule.Name}: {fault}"));

    /// <summary>
    /// Tries the text out instead of parsing it. Seven arguments are given, so the placeholders {0}
    /// to {6} pass, while {7} or a lone brace makes string.Format throw a FormatException, which
    /// becomes false. A text without placeholders passes, as does an empty one, since unused
    /// arguments are no error. If the game ever fills a text with more than seven values, the list
    /// of arguments has to grow with it, or good texts will be reported.
    /// </summary>
    static bool CanBeFilledIn(string text)
    {
        // Format never returns null, so the comparison only turns a call that came through into
        // true. The arguments are integers, so a format within a placeholder is tried as well:
        // {0:D2} gives 01 and passes, while a format that integers don't know throws and is
        // reported. Only FormatException is caught; any other exception goes on to whoever
        // enumerates the faults.
        try { return string.Format(text, 1, 2, 3, 4, 5, 6, 7) != null; }
        catch (FormatException) { return false; }
    }

    /// <summary>
    /// Reads a table that is known only by its Type at run time, where the rules with a fixed table
    /// use the generic Of. The rows come as plain objects because the callers go over all tables
    /// and reach into a row by reflection or through Masters.KeyOf. Cast is lazy, so a caller that
    /// stops early, as Has does at its first match, doesn't touch the remaining rows.
    /// </summary>
    static IEnumerable<object> Rows(World world, Type table) => world.Masters.Of(table).Cast<object>();

    /// <summary>
    /// Gives the two numbers that the rewards of an episode must cover, the episode's id times ten
    /// plus the answer: episode 12 needs 121 and 122. The rule about answers builds the same number
    /// from the id and ChoiceNo of each reward row, so the factor must change in both places or in
    /// neither. It leaves one digit for the answer; an answer 11 of episode 12 would give 131,
    /// which is also answer 1 of episode 13. The id is narrowed to int before it is multiplied.
    /// </summary>
    static IEnumerable<int> Answers(long episode) => [(int)episode * 10 + 1, (int)episode * 10 + 2];

    /// <summary>
    /// Reports what is needed but not there, in the order of the needed numbers and once each,
    /// however often a number is asked for. Needed 3, 2, 1 against 3, 3, 1 with the words "gacha 5
    /// rarity" gives the single line "gacha 5 rarity 2 is missing". Numbers that are there without
    /// being needed are no fault, and an empty list of needed numbers gives none either, so a rule
    /// that takes its needs from a table says nothing when that table is empty.
    /// </summary>
    static IEnumerable<string> Missing(IEnumerable<int> needed, IEnumerable<int> there, string what) =>
        needed.Distinct().Except(there).Select(n => $"{what} {n} is missing");

    /// <summary>
    /// Goes through the table row by row and stops at the first one whose key matches; an empty
    /// table gives false. There is no index behind it, so the rule about references, which asks
    /// once for every positive id in every master row, costs the most on large tables. That rule
    /// filters out ids of zero or less before it asks, as they stand for no reference; here they
    /// would be looked up like any other key.
    /// </summary>
    static bool Has(World world, Type table, long key) => Rows(world, table).Any(row => Masters.KeyOf(row) == key);

    /// <summary>
    /// Finds references by name alone: ResearchPlaceId3 loses its digit and leads to the M table
    /// whose first property is called ResearchPlaceId. This relies on every table having its key as
    /// its first property; Skip(1) passes over it, or each table would refer to itself. Only long
    /// members count, and a name that fits no table's key is dropped without a word, so a reference
    /// under another name goes unchecked here. The digits 1 to 6 are trimmed; a member ending in 7
    /// would keep its digit and match nothing by its bare name.
    /// </summary>
    static IEnumerable<(PropertyInfo Member, Type Table)> References(World world, Type table) =>
        from member in table.GetProperties().Skip(1)
        where member.PropertyType == typeof(long) && member.Name != "SortNo"
        let name = member.Name.TrimEnd('1', '2', '3', '4', '5', '6')
        let target = world.Masters.Tables.FirstOrDefault(t => t.Name[0] == 'M' && t.GetProperties()[0].Name == name)
        where target != null
        select (member, target);
}
