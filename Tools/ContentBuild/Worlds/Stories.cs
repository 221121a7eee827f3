/*
 * Turns the sheets chapters and stories into the rows behind the story menus: backgrounds,
 * chapters, main paragraphs with their battles, and the stories of events, teams and heroes.
 * Compile sends each story row to the method for its kind. Main paragraphs form one chain in the
 * order of the sheet, handed on from AddMain to AddMain, while the other kinds are ordered by
 * their number alone. All ids are worked out from owner and number, so the limits of those
 * formulas are limits on the sheet.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The stories that can be chosen: the office diary, and those of events, teams and heroes.</summary>
static class Stories
{
    const string GoesOn = "goes-on";

    static readonly (long Id, string Picture)[] _rooms =
        [(1, "Bg02_0002_01_01_02"), (2, "Bg02_0201_01_01_01"), (3, "Bg02_0004_01_01_01"), (4, "Bg02_0001_01_01_01"),
         (1001, "Bg02_0203_01_01_01"), (1002, "Bg02_0202_01_01_01"), (1003, "Bg02_0205_01_01_01"), (1004, "Bg02_0204_01_01_01"), (1005, "Bg02_0206_01_01_03")];

    /// <summary>Of a story or a voice. The test of the notices asks for the one with the id 5.</summary>
    public static int IdOf(int owner, int number) => (owner, number) == (1, 1) ? 5 : owner * 100 + number;

    // The home screen opens the battles when paragraph 14 of the chapter with the key 2 has been read: the ninth of chapter 1.
    static long KeyOf(int chapter) => chapter + 1;

    /// <summary>
    /// Paragraph 9 of chapter 1 gets 14, and paragraph 1 of chapter 2 gets 21. That leaves chapter
    /// 1 room for 15 paragraphs and chapters from 2 on for 10 each; one more takes an id of the
    /// next chapter, and Texts.Add throws if that paragraph exists too.
    /// </summary>
    public static long KeyOf(int chapter, int paragraph) => (chapter == 1 ? 5 : chapter * 10) + paragraph;
    public static long KeyOfEvent(int week, int paragraph) => week * 100 + paragraph;

    public static void Compile(World world)
    {
        foreach (var (id, picture) in _rooms)
        {
            world.Directions.Add(new DStorySelectBg(id, PelsoPathGetter.GetBg02Path(picture)));
            // Only the rooms 1 to 4 are categories with a panel; those from 1001 on have just a
            // background.
            if (id <= 4)
                world.Directions.Add(
                    new DStorySelectCategoryPanel(id, $"{PelsoPathGetter.PanelStoryBasePath}PanelStoryCategory/PanelStoryCategory_{id:0000}.png"));
        }
        foreach (var chapter in world.Sheets["chapters"])
        {
            var number = chapter.Int("number");
            world.Masters.Add(new MStoryMainChapter
            {
                StoryMainChapterId = KeyOf(number), Part = 1, Chapter = number,
                StringId = world.Texts.Add(StringCategory.StoryMainChapterTitle, number, chapter["title"]),
            });
            world.Directions.Add(new DMainStoryBg(number, 1, number, PelsoPathGetter.GetBg02Path($"Bg02_{chapter.Int("picture"):0000}_01_01_02")));
        }
        // The id of the main paragraph before, 0 for the first. It runs on across chapters and is
        // left alone by the other kinds, so moving a main row in the sheet changes which paragraph
        // it follows.
        long before = 0;
        foreach (var row in world.Sheets["stories"])
            switch (row["kind"])
            {
                case "event": AddOfEvent(world, row); break;
                case "prologue" or "main": before = AddMain(world, row, before); break;
                case "class": AddOfTeam(world, row); break;
                case "hero": AddOfHero(world, row); break;
                default: throw row.Wrong($"'{row["kind"]}' is no kind of story");
            }
    }

    /// <summary>
    /// Returns the id of the new paragraph, which the next call needs as its predecessor.
    /// </summary>
    static long AddMain(World world, TextRow row, long before)
    {
        var (chapter, number) = (row.Int("owner"), row.Int("number"));
        // Throws if the chapter has no row of its own. The words are the ids of cards whose heroes
        // lend stones, and they matter only when this paragraph has a battle.
        var lent = world.Sheets.Find("chapters", "number", row["owner"], row).Words("lends");
        var id = KeyOf(chapter, number);
        var battle = row.Words("battle");
        world.Masters.Add(new MStoryMainParagraph
        {
            StoryMainParagraphId = id,
            StoryMainChapterId = KeyOf(chapter),
            Paragraph = number,
            StringId = world.Texts.Add(StringCategory.StoryMainParagraphTitle, id, row["title"]),
            PrevParagraphId = before,
            OpenCondition = row.Int("from"),
            StoryBattleType = (int)(battle.Length > 0 ? CStoryBattleType.SBS : CStoryBattleType.None),
        });
        if (battle.Length > 0) AddBattle(world, row, id, battle, lent);
        return id;
    }

    /// <summary>
    /// The words are a colour, an emotion, the enemies and perhaps a closing goes-on: 'red 500 3 4
    /// goes-on' is stage red with emotion 500 against the enemies 3 and 4, and its result type is
    /// Continue instead of Alive. A paragraph has one battle at most, so the battle takes over its
    /// id. Lent stones are numbered within it, the second of paragraph 14 being 142. Their cards
    /// are searched in MCard, which must be filled by then.
    /// </summary>
    static void AddBattle(World world, TextRow row, long paragraph, string[] battle, string[] lends)
    {
        if (battle.Length < 3 || !int.TryParse(battle[1], out var emotion)) throw row.Wrong("a battle is a colour, its emotion and its enemies");
        world.Masters.Add(new MStoryBattle
        {
            StoryBattleId = paragraph,
            StoryMainParagraphId = paragraph,
            BattleNo = 1,
            BattleStageId = row.Colour(battle[0]),
            Emotion = emotion,
            EnemyDirectionId = Battles.AddEnemies(world,
                [.. battle[2..].Where(word => word != GoesOn).Select(enemy => world.Sheets.Find("enemies", "id", enemy, row).Int("id"))], row),
            ResultType = (int)(battle[^1] == GoesOn ? CStoryBattleResultType.Continue : CStoryBattleResultType.Alive),
        });
        // The heroes of the chapter lend a stone each, since a new player has only one.
        foreach (var (i, lent) in lends.Select(card => world.Masters.Of<MCard>().Find(c => $"{c.CardId}" == card)
            ?? throw row.Wrong($"there is no card {card} to lend a stone for the battle")).Index())
            world.Masters.Add(new MStoryChaostone
            {
                StoryChaostoneId = paragraph * 10 + i + 1, StoryBattleId = paragraph, ChaostoneId = lent.CardId * 10 + 1, Attribute = lent.Attribute1,
                ChaostoneRank = (int)CChaostoneRank.E, Score = 2100, Red = 160, Blue = 160, Yellow = 160, Green = 160,
                Chaoskill = [new Chaoskill { ChaoskillId = 1, ChaoskillLv = 1 }],
            });
    }

    /// <summary>
    /// The event is looked up in its sheet and not in the master table, because World runs
    /// Events.Compile only after the stories.
    /// </summary>
    static void AddOfEvent(World world, TextRow row)
    {
        var id = KeyOfEvent(row.Int("owner"), row.Int("number"));
        // The predecessor is simply the id before: paragraph 2 of week 3 is 302 and follows 301,
        // and paragraph 1 follows 0. The numbers of an event must therefore have no gaps.
        world.Masters.Add(new MEventStoryParagraph
        {
            EventStoryParagraphId = id, EventStoryId = world.Sheets.Find("events", "id", row["owner"], row).Int("id"),
            Paragraph = row.Int("number"), PrevParagraphId = row.Int("number") > 1 ? id - 1 : 0,
            StringId = world.Texts.Add(StringCategory.EventStoryTitle, id, row["title"]), OpenCondition = row.Int("from"),
        });
    }

    static void AddOfTeam(World world, TextRow row)
    {
        // A team and a hero with the same number get the same story ids. That does no harm, as
        // rows and texts go to separate tables and categories.
        var id = IdOf(row.Int("owner"), row.Int("number"));
        world.Masters.Add(new MClassStory
        {
            ClassStoryId = id, ClassId = world.Known<MClass>(row.Int("owner"), row), Paragraph = row.Int("number"),
            StringId = world.Texts.Add(StringCategory.ClassStoryTitle, id, row["title"]), OpenCondition = row.Int("from"),
        });
    }

    static void AddOfHero(World world, TextRow row)
    {
        // The id is built from the hero, while the row itself names the hero's group.
        var id = IdOf(row.Int("owner"), row.Int("number"));
        world.Masters.Add(new MDearnessStory
        {
            DearnessStoryId = id, CharaGroupId = Cast.KnownGroup(world, row.Int("owner"), row), Paragraph = row.Int("number"),
            StringId = world.Texts.Add(StringCategory.DearnessStoryTitle, id, row["title"]), OpenCondition = row.Int("from"),
        });
    }
}
