/*
 * Checks how a script is read without playing it on a stage: the units of its text, its name
 * plates, the files it needs and the log of an episode already read. The cases that need tables
 * share _master, which holds names, files and colours, and Script, whose own lists carry labels
 * alone. What a test expects beyond a label must therefore come from _master. Only the log test
 * needs a running game.
 */
using Pelso.Scene.Adv;
using Pelso.ServerData;

namespace Pelso.Application.Tests.Story;

public sealed class ScriptReadingTests
{
    /// <summary>
    /// Label "a" stands here twice: the first entry has the Live2D file, and only the second has a
    /// name and a colour. "unlisted" has neither, so its label is shown as the name.
    /// </summary>
    static readonly AdvBasicDataSet _master = new()
    {
        storyCharaDataList = [new(label: "a", fileName: "Live2D/A.prefab"), new(label: "a", nameText: "Aoi", fileName: "other.png", nameBoxColorId: "1"),
            new(label: "unlisted")],
        storyTextureDataList = [new(label: "world", type: "ChaosBg", fileName: "bg.png")],
        storySoundDataList = [new(label: "voice", cueSheet: "Voice/V"), new(label: "music", cueSheet: "BGM/M")],
    };

    static AdvScenarioDataSet Script(params AdvScenarioData[] rows) => new()
    {
        storyScenarioData = new("", [.. rows]), storyCharaDataList = [new(label: "a")], storyTextureDataList = [new(label: "world")],
        storySoundDataList = [new(label: "voice"), new(label: "music")],
    };

    /// <summary>
    /// A tag, opening or closing, goes with the character after it, and so does a line break. A
    /// "&lt;" that opens no tag is a unit of its own. The last case begins with a character of two
    /// UTF-16 chars, so its first unit must end at 2, not 1.
    /// </summary>
    [Theory]
    [InlineData("ab", "a|b")]
    [InlineData("a\nb", "a|\nb")]
    [InlineData("a<color=red>b</color>c", "a|<color=red>b|</color>c")]
    [InlineData("<r=とう>塔</r>のへ", "<r=とう>塔</r>の|へ")]
    [InlineData("1<2", "1|<|2")]
    [InlineData("𠮷a", "𠮷|a")]
    public void A_line_is_fed_in_units_that_keep_tags_whole(string text, string units)
    {
        List<string> fed = [];
        // EndOfUnit must return an index beyond the one it is given, or this loop would not end.
        for (int at = 0, end; at < text.Length; at = end) fed.Add(text[at..(end = AdvText.EndOfUnit(text, at))]);
        Assert.Equal(units, string.Join('|', fed));
    }

    /// <summary>
    /// A comma and a line break both part the names. "a\n《FirstName》" ends with the player and gets
    /// the Player plate; "《P》,a" ends with Aoi and gets Default.
    /// </summary>
    [Theory]
    [InlineData("a", "Aoi", "Default")]
    [InlineData("《P》,a", "僕＆Aoi", "Default")]
    [InlineData("a\n《FirstName》", "Aoi＆Nao", "Player")]
    [InlineData("unlisted", "unlisted", "Mob")]
    [InlineData("Togaki", "", "")]
    public void The_name_plate_joins_the_speakers_and_takes_the_colour_of_the_last(string names, string shown, string plate) =>
        Assert.Equal((shown, plate), new AdvTables(_master, Script()).Speaker(names.Labels(), new("Nao", "僕")));

    /// <summary>
    /// A count of 0 replaces nothing, while -1 sets no limit and gives the same as 5, which is more
    /// than the two matches.
    /// </summary>
    [Theory]
    [InlineData(0, "aXbXc")]
    [InlineData(1, "a-bXc")]
    [InlineData(5, "a-b-c")]
    [InlineData(-1, "a-b-c")]
    public void A_replacement_stops_at_its_count(int count, string replaced) => Assert.Equal(replaced, AdvUtil.StringReplace("aXbXc", "X", "-", count));

    [Fact]
    public void A_script_needs_each_file_once_and_its_voices_only_on_request()
    {
        // The belt goes into the script twice, so its files would be listed twice if they were not
        // merged.
        var belt = new AdvScenarioData(command: "QuarvelBelt", arg2: "1", arg3: "4", arg5: "4");
        var (all, withoutVoices) = AdvUtil.GetStoryDLSize(Script(belt, belt, new(arg1: "a"), new(command: "StoryEnd"), new(command: "StoryClear")), _master);
        Assert.Distinct(all);
        Assert.Equal(["V.acb.bytes", "V.awb.bytes"], all.Except(withoutVoices).Select(Path.GetFileName));
        Assert.Equal(12, all.Count(static path => path.Contains("QuarvelBelt")));
        // The first argument is the larger set: these four must be among the files, and others may
        // be there too.
        Assert.Subset(all.Select(Path.GetFileName).ToHashSet(),
            new HashSet<string?> { "AAsset.asset", "bg_Mask_AccentCol.png", "Adv_StandChr.prefab", "Adv_End.prefab" });
    }

    /// <summary>
    /// With no answer on record the first choice is followed. Answer 2 leads to *B, whose jump to
    /// *Nowhere finds no label, so reading goes on with the next row and still logs "after".
    /// Nothing behind StoryClear is logged.
    /// </summary>
    [Theory]
    [InlineData(new int[0], "yes a after")]
    [InlineData(new[] { 2 }, "no b after")]
    public void The_log_of_an_earlier_episode_follows_the_answer_given(int[] answers, string logged)
    {
        using var game = new PlayedGame(new());
        game.Play(_ =>
        {
            // The log gets its research, its turn and its story entry in this order before the
            // script is written to it; the result is read back from there.
            ResearchLogManager.CreateResearchResearch();
            ResearchLogManager.AddTurn();
            ResearchLogManager.CreateResearchAdv();
            var rows = Rows.Parse("ChoiceStart;Choice|*A||yes;Choice|*B||no;ChoiceEnd;*A;a;Jump|*End;*B;b;Jump|*Nowhere;*End;after;StoryClear;never");
            AdvUtil.CreateAdvScenarioLog(Script([.. rows]), _master, answers, AdvPlayer.Default);
            Assert.Equal(logged, string.Join(' ', ResearchLogManager.GetResearchTextDataList().Single().textAdv!.Select(static line => line.Text)));
            return Task.CompletedTask;
        });
    }
}
