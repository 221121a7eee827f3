/*
 * Compares the names of sounds that tables, code and motions use with the cues that the sound
 * texts define, so that no name leads to silence. Names are gathered by reflection over table rows
 * or by patterns over files, and what is left after taking away the defined cues must be nothing.
 * As an empty gathering would pass too, the tests also check that enough names were found.
 */
using System.Text.RegularExpressions;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Speech;
using Pelso.ContentBuild.Worlds;

namespace Pelso.Content.Tests.Composing;

public partial class CueTests
{
    static readonly string Root = Checkout.Find();
    static readonly VoiceLine[] Lines = [.. new VoiceLines(Root).Read()];

    [Fact]
    public void Every_voice_that_a_table_names_is_spoken_by_its_character()
    {
        var spoken = Lines.Select(line => line.Cue).ToHashSet();
        // Looks through all the text columns of all rows, so a new column with voices is covered
        // by itself. CueSheetName is left out because it names a sheet and not a cue.
        var named = World.Of(Root).Directions.All.SelectMany(row => row.GetType().GetProperties()
                .Where(column => column.Name != "CueSheetName").Select(column => column.GetValue(row)).OfType<string>())
            .Where(word => word.StartsWith("Voice0")).Distinct().ToArray();
        Assert.InRange(named.Length, 200, 5000);
        Assert.Empty(named.Except(spoken));
    }

    [Fact]
    public void Every_music_and_effect_that_code_or_sheets_name_is_there()
    {
        var texts = new SoundTexts(Root);
        var there = texts.Music().Select(music => music.Cue).Concat(texts.EffectSheets().SelectMany(sheet => sheet.Cues, (_, cue) => cue.Cue)).ToHashSet();
        string[] folders = ["Application/Scripts", "Application/Resource/ScenarioData", "World"];
        var named = folders.SelectMany(folder => Directory.GetFiles(Path.Combine(Root, folder), "*", SearchOption.AllDirectories))
            .SelectMany(file => Cue().Matches(File.ReadAllText(file))).Select(match => match.Value)
            .Concat(World.Of(Root).Directions.Of<ServerData.DEventTopBgm>().Select(row => row.Cue_Name)).Distinct().ToArray();
        Assert.NotEmpty(named);
        // A sheet is named like the beginning of its cues.
        Assert.All(named, name => Assert.True(there.Contains(name) || there.Any(cue => cue.StartsWith(name + "_")), name));
    }

    [Fact]
    public void Every_effect_that_code_or_a_figures_motion_names_by_its_number_is_there()
    {
        var there = new SoundTexts(Root).EffectSheets().SelectMany(sheet => sheet.Cues, (_, cue) => cue.Cue).ToHashSet();
        var motions = File.ReadAllText(Path.Combine(Root, "World", "looks", "motions.tsv"));
        // Picks up numbers written directly in a call or in a constant whose name ends in Sound; a
        // call with a variable is not matched.
        var common = Directory.GetFiles(Path.Combine(Root, "Application", "Scripts"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText)
            .SelectMany(code => Numbers(code, @"Se01Common\(|const int \w+Sound = ")).Concat(Numbers(motions, @"\bse:")).ToArray();
        var own = Numbers(motions, @"\bown:").ToArray();
        Assert.True(common.Length > 4 && own.Length > 0);
        // A common 12 becomes Sound01_0001_0012. An own 12 is needed from each of the 17 heroes,
        // for hero 3 as Sound03_0003_0001_0012.
        Assert.Empty(common.Select(number => $"Sound01_0001_{number:0000}")
            .Concat(Enumerable.Range(1, 17).SelectMany(_ => own, (hero, number) => $"Sound03_{hero:0000}_0001_{number:0000}")).Except(there));

        // The group around the pattern makes the digits follow each of its alternatives and not
        // just the last.
        static IEnumerable<int> Numbers(string text, string after) =>
            Regex.Matches(text, $@"(?:{after})(\d+)").Select(match => int.Parse(match.Groups[1].Value));
    }

    [Fact]
    public void Every_sheet_of_the_cast_has_its_voices()
    {
        string[] types = ["0001", "0002", "0003", "0004", "0101"];
        // 17 heroes with five types make 85 sheets, and four more are added by name. Both sides
        // are sorted alike, so a surplus sheet fails as well as a missing one.
        var wanted = Enumerable.Range(1, 17).SelectMany(hero => types, (hero, type) => $"Voice01_{hero:0000}_{type}")
            .Concat(["Voice01_1001_0001", "Voice01_1001_0101", "Voice05_0001_0001", "Voice05_0001_0002"]);
        Assert.Equal(wanted.Order(StringComparer.Ordinal), Lines.Select(line => line.Sheet).Distinct().Order(StringComparer.Ordinal));
        // A cue may occur in several sheets, but only once within a sheet.
        Assert.Equal(Lines.Length, Lines.Select(line => (line.Sheet, line.Cue)).Distinct().Count());
    }

    /// <summary>
    /// At least two groups of four digits must follow the prefix, so Sound01_0001 alone is not
    /// taken for a cue.
    /// </summary>
    [GeneratedRegex(@"Sound0\d_\d{4}(_\d{4})+")]
    private static partial Regex Cue();
}
