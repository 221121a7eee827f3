/*
 * Checks how story scripts are compiled into the rows that the game steps through. Script turns a
 * short notation into a table, Compile hands it to Story, and Play walks the result like the game
 * and returns what is said on each way through the choices. Packed supplies the stories of the
 * whole checkout and the Master lists that Play looks names up in. Tests for mistakes expect an
 * exception with file, line and reason.
 */
using System.Collections.Immutable;
using Pelso.ContentBuild.Scripts;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.Content.Tests.Scripts;

public sealed class StoryTests
{
    const string Scene = "Scene|day|落としもの課;";

    // What the build writes by itself. Scripts that are staged by hand are played by the game's own tests.
    static readonly string[] _plain =
    [
        "", "Live2DCharacter", "Live2DQuarvin", "Live2DFace", "Live2DAnim", "Live2DCharacterOff", "Bg", "BgOff", "CrossFadeBgm", "CrossFadeBgmOff", "Se",
            "FadeIn", "FadeOut",
        "Battle", "Jump", "ChoiceStart", "Choice", "ChoiceEnd", "Wait", "TextLipSync", "Title", "TitleOff", "ResearchTitle", "ResearchEpStart", "Ui",
        "StoryEnd", "StoryContinue", "StoryClear",
    ];

    /// <summary>
    /// Read from the checkout once and shared by the compiles here.
    /// </summary>
    static readonly Props _props =
        new(new Sheets(Checkout.Find()), TextTable.Load(Path.Combine(Checkout.Find(), AdvBasicDataSet.MasterPath)), [], new(Checkout.Find()));

    /// <summary>Cells parted by |, rows by ;</summary>
    internal static TextTable Script(string rows) => TextTable.Parse("script", $"who|how|text;{rows}".Replace('|', '\t').Replace(';', '\n'));

    /// <summary>
    /// The last argument is the number of battles that the story's row in World/ asks for. It is 1
    /// as soon as the word occurs in the rows, so a script with two battles is refused.
    /// </summary>
    static AdvScenarioDataSet Compile(string rows) =>
        Story.Compile(_props, new("", "", new(), false, null, rows.Contains("Battle") ? 1 : 0), Script(rows)).Script;

    [Fact]
    public void Every_story_plays_to_its_end_on_every_way_and_has_its_title()
    {
        var stories = Packed.Read<AdvScenarioDataSet>(new ScenarioMaker(), Checkout.Find());
        // Keeps the checks below from passing on a handful of stories.
        Assert.True(stories.Count > 400);
        Assert.All(stories, story =>
        {
            // Play fails on a command that it does not know, so only stories made wholly of labels
            // and plain commands are played. The titles are checked for the others too.
            if (story.Value.storyScenarioData.scenarioDataList.TrueForAll(row => row.command.StartsWith('*') || _plain.Contains(row.command)))
                Assert.NotEmpty(Play(story.Value));
            // Single asks for exactly one title with the file name of the script.
            Assert.NotEmpty(Packed.Master.storyTitleDataList.Single(title => title.scenarioTitle == Path.GetFileNameWithoutExtension(story.Key)).text);
        });
    }

    /// <summary>
    /// The first answer adds トウヤ, the second sends レッカ away and brings ユエ. The rows after Join are
    /// the same for both, so the stage has to be made equal before them: otherwise レッカ would speak
    /// while absent on one way, or be put on a taken spot on the other. Play checks both.
    /// </summary>
    [Fact]
    public void Ways_that_brought_other_figures_on_meet_on_the_same_stage() => Assert.Equal(
        ["1 2 3 A 6 7", "1 2 3 B 6 7"],
        Play(Compile(Scene + "ソラト|smile|1;レッカ|angry|2;シオン|closed|3;Answer||a;トウヤ|shy|A;Answer||b;Leave|レッカ;ユエ|shy bow|B;Join;ソラト|smile|6;レッカ|sad|7")));

    /// <summary>
    /// A row holds 30 letters. The first line has 22 and stays whole. The second has 39 without its
    /// reading tags, so the space after its first sentence becomes a line break, which leaves rows
    /// of 16 and 22.
    /// </summary>
    [Theory]
    [InlineData("おっ、偶然！ オレ、たまたま通りかかってさ！", "おっ、偶然！ オレ、たまたま通りかかってさ！")]
    [InlineData("地下二階の<r=いきどまり>行き止まり</r>を、ですか。 けさだけで四回も、同じ窓口のまえにいました。", "地下二階の<r=いきどまり>行き止まり</r>を、ですか。\nけさだけで四回も、同じ窓口のまえにいました。")]
    public void Line_too_long_for_a_row_goes_on_after_the_pause_in_its_middle(string written, string shown) =>
        Assert.Equal([shown], Play(Compile(Scene + "||" + written)));

    [Fact]
    public void Card_with_a_script_of_its_own_tells_that_one_and_a_script_without_a_row_is_refused()
    {
        // The test adds scripts, so it works on copies of the folders that the maker reads.
        using var folder = TemporaryFolder.WithCopiesOf([.. World.Folders, "Tools/ContentBuild/Scripts", "Application/Resource/UI/Adv",
            PelsoPathGetter.ScenarioDataBasePath]);
        string Ending(int variation) => PelsoPathGetter.GetAdvR01Path(1, variation, true, 2);
        // Only variation 3 gets a script of its own. Variation 4 has none and has to tell the same
        // as variation 1.
        folder.Write(Ending(3), "who\thow\ttext\nScene\tday\t応接室\n\t\town");

        var stories = Packed.Read<AdvScenarioDataSet>(new ScenarioMaker(), folder.Path);
        Assert.Equal(["own"], Play(stories[Ending(3)]));
        Assert.Equal(Play(stories[Ending(1)]), Play(stories[Ending(4)]));
        // Each card's ending has the card's own second colour.
        Assert.Equal(["1", "2", "4"],
            new[] { 1, 3, 4 }.Select(variation => Packed.Master.storyTitleDataList.Single(title => Ending(variation).Contains(title.scenarioTitle)).arg4));

        // This comes last, because from here on the maker refuses the whole folder. The exception
        // has to come out of Products itself, as nobody goes through its result.
        folder.Write(Ending(9), "who");
        Assert.Contains("0009_02_02.asset:1: no row in World/ names this script",
            Assert.Throws<TextFileException>(() => new ScenarioMaker().Products(folder.Path)).Message);
    }

    [Fact]
    public void Written_command_keeps_its_columns_lists_what_it_names_and_is_known_to_the_stage()
    {
        // Built by hand because Script would turn each | into a tab, and here | parts the
        // arguments within a cell. The first one fills arg1, "3:" and "6:" name their column by
        // number, and "8:" ends up in voice.
        var story = Story.Compile(_props, new("", "", new(), false, null), TextTable.Parse("script", string.Join('\n', "who\thow\ttext", "Scene\tday\t落としもの課",
            "!Live2DCharacter NoWait\tソラト|3:farLeft|6:0.4|8:ring", "ソラト\tshout +shake\t<r=とう>塔</r>だ", "ユエ\tshy +off +mute\tはい")));
        var rows = story.Script.storyScenarioData.scenarioDataList;
        // The number of the row depends on what the compiler puts before it, so it is blanked for
        // the comparison. ユエ speaks with +off and gets no such row, or Single would fail.
        Assert.Equal(new("", "Live2DCharacter", "ソラト", arg3: "farLeft", arg6: "0.4", pageCtrl: "NoWait", voice: "ring"),
            rows.Single(row => row.command == "Live2DCharacter") with { seq = "" });
        // The line with +mute is not among the speeches.
        var said = Assert.Single(story.Speeches.Lines);
        // What is spoken takes the reading from the tag: とう stands in place of 塔.
        Assert.Equal(("shout", "とうだ"), (said.Mood, said.Text));
        // The shaken line carries a 2 in arg3 and the cue of its speech, the muted one has
        // neither.
        Assert.Equal([("2", said.Cue), ("", "")], rows.Where(row => row.command == "").Select(row => (row.arg3, row.voice)));
        Assert.Equal(["ring", said.Cue], story.Script.storySoundDataList.Select(sound => sound.label));
        // She never enters the stage, yet her line names her, so she has to be listed.
        Assert.Contains(story.Script.storyCharaDataList, figure => figure.label == "ユエ");
    }

    [Theory]
    [InlineData(Scene + "!Shiver", "script:3: 'Shiver' is no keyword")]
    [InlineData(Scene + "!Jump|*Nowhere", "script:3: Jump finds no label '*Nowhere'")]
    [InlineData(Scene + "!Still|moon", "script:3: Still finds no picture 'moon'")]
    [InlineData(Scene + "!CutInAnim|2:Somersault", "script:3: CutInAnim finds no state 'Somersault'")]
    [InlineData(Scene + "!ScreenZoom|O.4", "script:3: ScreenZoom finds no number 'O.4'")]
    [InlineData(Scene + "!Live2DAnim|3:1", "script:3: Live2DAnim finds no pose '1'")]
    [InlineData(Scene + "!*A;!*A", "script:3: '*A' stands twice")]
    [InlineData(Scene + "ソラト|smile +soft|words", "script:3: '+soft' is none of")]
    [InlineData("||words", "script:2: a Scene has to come first")]
    [InlineData(Scene + "Battle;||words", "script:4: a Scene has to come first")]
    [InlineData(Scene + "Battle;" + Scene + "Battle", "script:5: its row in World/ needs 1 battles, the script has 2")]
    [InlineData("Scene|noon|落としもの課", "script:2: a scene is at day, evening or night")]
    [InlineData("Scene|day|月面", "script:2: places.tsv has no '月面' by day")]
    [InlineData(Scene + "ソラオ|smile|words", "script:3: 'ソラオ' is neither one of the cast nor a command")]
    [InlineData(Scene + "ソラト|grim|words", "script:3: 'grim' stands in no row of looks/faces.tsv")]
    [InlineData(Scene + "ソラト|smile 02_Resmtn_003_Joy|words", "is no motion of the large figures")]
    [InlineData(Scene + "ソラト|smile", "script:3: the text is missing")]
    [InlineData(Scene + "Music|ring", "script:3: Master.asset has no music 'ring'")]
    [InlineData(Scene + "Wait|-1", "script:3: '-1' in column 'how' is no time in seconds")]
    [InlineData(Scene + "Transform|ソラト", "script:3: 'ソラト' is no hero on the stage")]
    [InlineData(Scene + "Answer||a;||words", "script:3: a choice has two answers, not 1")]
    [InlineData(Scene + "Answer||a;Answer||b;Music|tender", "script:5: Music cannot follow from one answer alone")]
    [InlineData(Scene + "Join;||words", "script:3: Join stands after no answer")]
    [InlineData(Scene + "||あいうえおかきくけこさしすせそたちつてとなにぬねのはひふへほまみむめも", "script:3: 35 letters in a row for 30")]
    [InlineData(Scene + @"||一\n二\n三", "script:3: 3 rows where there is room for 2")]
    [InlineData(Scene + "||《Firstname》さん", "script:3: only 《FirstName》")]
    [InlineData(Scene + "||これは運命だ", "script:3: '運命' is a worn-out word")]
    [InlineData(Scene + "||ねえ～", "script:3: the font has no '～'")]
    public void Mistake_is_named_with_its_line(string rows, string message) =>
        Assert.Contains(message, Assert.Throws<TextFileException>(() => Compile(rows)).Message);

    /// <summary>Steps through the rows by the game's rules, and fails where the game would stand still or look for something in vain.</summary>
    /// <returns>what is said on each way</returns>
    static List<string> Play(AdvScenarioDataSet story)
    {
        // The rows have to be numbered from 1 without a gap.
        var rows = story.storyScenarioData.scenarioDataList;
        Assert.Equal(Enumerable.Range(1, rows.Count).Select(number => $"{number}"), rows.Select(row => row.seq));
        // Maps each label to the index of its row; a label that stands twice makes ToDictionary
        // throw.
        var labels = rows.Index().Where(row => row.Item.command.StartsWith('*')).ToDictionary(row => row.Item.command, row => row.Index);
        var figures = Listed(story.storyCharaDataList, Packed.Master.storyCharaDataList, row => row.label);
        var views = Listed(story.storyTextureDataList, Packed.Master.storyTextureDataList, row => row.label);
        var sounds = Listed(story.storySoundDataList, Packed.Master.storySoundDataList, row => row.label);
        var spots = Listed(story.storyLayerDataList, Packed.Master.storyLayerDataList, row => row.label);
        return [.. Way(labels["*StartLabel"], ImmutableDictionary<string, string>.Empty, "", isLit: false, hasBox: false)];

        // Plays one way from the row after a label to the end of the story. Stage maps a figure to
        // its spot. The state is passed on as arguments and the dictionary is immutable, so one
        // answer cannot disturb the stage of another. Running past the last row throws and fails
        // the test.
        IEnumerable<string> Way(int from, ImmutableDictionary<string, string> stage, string said, bool isLit, bool hasBox)
        {
            for (var i = from + 1; ; i++)
            {
                var row = rows[i];
                switch (row.command)
                {
                    // Words need a lit stage, an open text box and a speaker: either a figure in
                    // arg1 that is on the stage, or else a name in arg2.
                    case "":
                        Assert.True(isLit && hasBox && row.text.Length > 0 && (row.arg1.Length > 0 ? stage.ContainsKey(row.arg1) : row.arg2.Length > 0),
                            $"{row}");
                        said += " " + row.text;
                        break;
                    // The spot has to be free, so two figures cannot stand on each other.
                    case "Live2DCharacter":
                        Assert.True(figures.Contains(row.arg1) && spots.Contains(row.arg3) && !stage.ContainsValue(row.arg3), $"{row}");
                        stage = stage.Add(row.arg1, row.arg3);
                        break;
                    // The figure in arg2 takes over the spot of the one in arg1, who leaves.
                    case "Live2DQuarvin":
                        Assert.True(figures.Contains(row.arg2) && stage[row.arg1] == row.arg3, $"{row}");
                        stage = stage.Remove(row.arg1).Add(row.arg2, row.arg3);
                        break;
                    case "Live2DFace" or "Live2DAnim" or "Live2DCharacterOff":
                        Assert.True(stage.ContainsKey(row.arg1), $"{row}");
                        if (row.command == "Live2DCharacterOff") stage = stage.Remove(row.arg1);
                        break;
                    case "Bg" or "BgOff": Assert.Contains(row.arg1, views); break;
                    case "CrossFadeBgm" or "CrossFadeBgmOff" or "Se": Assert.Contains(row.arg1, sounds); break;
                    // It is FadeOut that lights the stage and FadeIn that darkens it.
                    case "FadeIn" or "FadeOut": isLit = row.command == "FadeOut"; break;
                    // After a battle the figures have to be brought on and the box opened again,
                    // while the light stays as it was.
                    case "Battle": (stage, hasBox) = (stage.Clear(), false); break;
                    case "Ui": hasBox = true; break;
                    // The loop's own step moves on from the label to the row behind it.
                    case "Jump": i = labels[row.arg1]; break;
                    // The answers are the unbroken run of Choice rows just before this one,
                    // collected backwards and turned round again to keep their order. AsEnumerable
                    // is needed because the list's own Reverse works in place and returns nothing.
                    // Each answer plays the rest of the story by itself, so what was said before
                    // appears in the result of each.
                    case "ChoiceEnd": return rows[..i].AsEnumerable().Reverse().TakeWhile(choice => choice.command == "Choice").Reverse()
                        .SelectMany(choice => Way(labels[choice.arg1], stage, said, isLit, hasBox));
                    case "StoryEnd" or "StoryContinue" or "StoryClear": return [said.Trim()];
                    // Other plain commands change nothing that is tracked here. A label is not
                    // among them, so a way that runs into one without a jump fails.
                    default: Assert.Contains(row.command, _plain); break;
                }
            }
        }

        // A name counts only if both the story's own list and the Master have it, so one missing
        // from either fails where a row uses it. A label listed twice in the story throws.
        static HashSet<string> Listed<T>(List<T> own, List<T> master, Func<T, string> label) =>
            [.. own.ToDictionary(label).Keys.Intersect(master.Select(label))];
    }
}
