/*
 * Turns the sheets chaoskills, partskills and linkskills, and the deathblow of each hero, into
 * master rows with their texts. Compile is the way in; it needs the MChara rows, and OfPair can
 * answer only after it, since it searches the target rows that Add writes. FinisherOf and OfTeam
 * work out an id by arithmetic instead of a lookup, so a change of the bases must be matched in
 * the sheet. Texts.Add throws when two skills of one kind get the same id.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Chaos skills, the habits of stones, and the skills of those who fight together.</summary>
static class Skills
{
    /// <summary>
    /// Sheet ids must keep clear of the finishers: hero 3 has the finisher 103, so a sheet row 103
    /// would stop the build. Team 2 has skill 52, which has to stand in the sheet, as Compile makes
    /// up ids for finishers only.
    /// </summary>
    const int FirstFinisher = 100, FirstOfTeams = 50, Levels = 5;

    static readonly int[] _finisherValues = [500, 600, 700, 850, 1000];

    public static int FinisherOf(long hero) => FirstFinisher + (int)hero;

    public static int OfTeam(int team) => FirstOfTeams + team;

    /// <summary>What a hero and another say when both are there.</summary>
    public static int OfPair(World world, long hero)
    {
        // Target rows name groups, so the hero is turned into a group first. If several skills
        // target that group, the first one found counts. An unknown hero fails here on the null,
        // without the message below.
        var group = world.Masters.Of<MChara>().Find(chara => chara.CharaId == hero)!.CharaGroupId;
        return (int)(world.Masters.Of<MChaoskillEffectTarget>().Find(target => target.CharaGroupId == group)
            ?? throw new ContentException($"World/chaoskills.tsv: hero {group} has no pair")).ChaoskillId;
    }

    /// <summary>The word by which other sheets name a team.</summary>
    public static string TeamWord(World world, int team) => world.Sheets["signs/teams"].First(r => r.Int("id") == team)["latin"].ToLowerInvariant();

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["chaoskills"])
        {
            Add(world, row.Int("id"), row.Enum<CChaoskillRarity>("rarity"), row.Enum<CChaoskillEffectType>("effect"), Conditions(world, row),
                row.Numbers("values", Levels, Levels), row["name"], row["text"]);
            // An empty cell means no probability row at all, and the && keeps it from being
            // parsed. The 'is var' matches whatever comes and only gives the numbers a name.
            if (row["chances"].Length > 0 && row.Numbers("chances", Levels, Levels) is var chances)
                world.Masters.Add(new MChaoskillTriggerProbability
                {
                    ChaoskillTriggerProbabilityId = row.Int("id"), ChaoskillId = row.Int("id"),
                    Lv1TriggerProbability = chances[0], Lv2TriggerProbability = chances[1], Lv3TriggerProbability = chances[2],
                    Lv4TriggerProbability = chances[3], Lv5TriggerProbability = chances[4],
                });
        }
        // The first of a hero's two colours is the condition as well as the word in the text. The
        // doubled braces leave {0} in the stored text, as a place for the value of the level.
        foreach (var hero in Cast.Heroes(world.Sheets))
            Add(world, FinisherOf(hero.Int("id")), CChaoskillRarity.Unique, CChaoskillEffectType.MyAttributeMatchSpecifiedAttributeEmotionBonusOverall,
                [hero.Colours("colours", 2)[0]], _finisherValues, hero["deathblow"], $"自分が{NameOf(hero.Colours("colours", 2)[0])}のとき、全員の感情値が{{0}}%上がる。");
        AddPartSkills(world);
        AddLinkSkills(world);
    }

    /// <summary>
    /// Anything but red, blue and yellow comes out as green, so check a colour before asking for
    /// its name.
    /// </summary>
    public static string NameOf(int colour) => (CAttributeType)colour switch
    {
        CAttributeType.Red => "赤",
        CAttributeType.Blue => "青",
        CAttributeType.Yellow => "黄",
        _ => "緑",
    };

    /// <summary>
    /// The first character decides how the cell is read. Empty gives no condition, a digit means
    /// one to four heroes, stored as their groups, and anything else is a team's latin name in any
    /// case or, if no team fits, a single colour.
    /// </summary>
    static long[] Conditions(World world, TextRow row)
    {
        if (row["condition"].Length == 0) return [];
        if (char.IsDigit(row["condition"][0])) return [.. row.Numbers("condition", 1, 4).Select(hero => Cast.KnownGroup(world, hero, row))];
        return [world.Sheets["signs/teams"].FirstOrDefault(t => t["latin"].Equals(row["condition"], StringComparison.OrdinalIgnoreCase))?.Int("id")
            ?? row.Colours("condition", 1)[0]];
    }

    /// <summary>
    /// Expects five values, one for each level, and writes one condition row for each entry of
    /// conditions.
    /// </summary>
    static void Add(
        World world, int id, CChaoskillRarity rarity, CChaoskillEffectType effect, long[] conditions, int[] values, string name, string text)
    {
        world.Masters.Add(new MChaoskill
        {
            ChaoskillId = id,
            NameStringId = world.Texts.Add(StringCategory.ChaoskillName, id, name),
            DetailStringId = world.Texts.Add(StringCategory.ChaoskillDetail, id, text),
            ChaoskillRarity = (int)rarity,
            ChaoskillEffectType = (int)effect,
            SortNo = id,
        });
        world.Masters.Add(new MChaoskillEffectValue
        {
            ChaoskillEffectValueId = id, ChaoskillId = id,
            Lv1EffectValue = values[0], Lv2EffectValue = values[1], Lv3EffectValue = values[2], Lv4EffectValue = values[3], Lv5EffectValue = values[4],
        });
        foreach (var (i, condition) in conditions.Index())
        {
            // Skill 12 with two conditions gets the keys 120 and 121. Ten conditions would fit
            // before the next skill's keys begin; Conditions gives four at most.
            var key = id * 10 + i;
            world.Masters.Add(
                new MChaoskillTriggerCondition { ChaoskillTriggerConditionId = key, ChaoskillId = id, ChaoskillTriggerConditionValue = condition });
            // These rows are what OfPair searches, so a pair skill with another effect type would
            // not be found.
            if (effect == CChaoskillEffectType.SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter)
                world.Masters.Add(new MChaoskillEffectTarget { ChaoskillEffectTargetId = key, ChaoskillId = id, CharaGroupId = condition });
        }
    }

    static void AddPartSkills(World world)
    {
        foreach (var row in world.Sheets["partskills"])
            foreach (var (i, value) in row.Numbers("values").Index())
            {
                // Each value becomes a skill of its own: the second value of row 3 gets the id 32
                // and the category 2. An eleventh value would run into row 4 at 41, and Texts.Add
                // would throw.
                var id = row.Int("id") * 10 + i + 1;
                world.Masters.Add(new MResearchPartSkill
                {
                    ResearchPartSkillId = id,
                    NameStringId = world.Texts.Add(StringCategory.ResearchPartSkillName, id, row["name"]),
                    DetailStringId = world.Texts.Add(StringCategory.ResearchPartSkillDetail, id, row["text"]),
                    ResearchPartSkillEffectType = row.Int("id"),
                    EffectValueCategory = i + 1,
                    EffectValue = value,
                    SortNo = id,
                });
            }
    }

    static void AddLinkSkills(World world)
    {
        foreach (var row in world.Sheets["linkskills"])
        {
            var (id, heroes, effect) = (row.Int("id"), row.Numbers("heroes", 1, 4), row.Words("effect"));
            if (effect.Length != 2) throw row.Wrong("an effect is a colour or all, and its size");
            // Called for its check alone: it throws for a hero that has no MChara row.
            foreach (var hero in heroes) world.Known<MChara>(hero, row);
            var size = effect[1] switch { "small" => "Small", "middle" => "Middle", "large" => "Large", var word =>
                throw row.Wrong($"'{word}' is neither small, middle nor large") };
            // Colour and size together spell the enum member, in any case: 'red small' is looked
            // up as redSmall.
            if (!Enum.TryParse<CBattleLinkSkillEffectType>(effect[0] + size, true, out var type)) throw row.Wrong($"'{effect[0]}' is neither a colour nor all");
            var whose = effect[0] == "all" ? "" : $"{NameOf((int)Enum.Parse<CAttributeType>(effect[0], true))}の値の分、";
            // Places without a hero get -1: the heroes 3 and 7 give 3, 7, -1, -1.
            // ElementAtOrDefault yields 0 past the end, which the pattern turns away.
            world.Masters.Add(new MBattleLinkSkill
            {
                BattleLinkSkillId = id,
                BattleLinkSkillGroupId = id,
                NameStringId = world.Texts.Add(StringCategory.BattleLinkSkillName, id, row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.BattleLinkSkillDetail, id, $"{whose}全員の感情値が{{0}}%上がる。"),
                EffectType = (int)type,
                EffectValue = row.Int("value"),
                CharaId1 = heroes[0],
                CharaId2 = heroes.ElementAtOrDefault(1) is > 0 and var second ? second : -1,
                CharaId3 = heroes.ElementAtOrDefault(2) is > 0 and var third ? third : -1,
                CharaId4 = heroes.ElementAtOrDefault(3) is > 0 and var fourth ? fourth : -1,
                Priority = 1,
            });
        }
    }
}
