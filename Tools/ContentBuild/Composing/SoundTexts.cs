using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Recipes;
using Pelso.ContentBuild.Composing.Speech;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Composing;

/// <summary>Everything heard, as it is written in Application/Sound.</summary>
public sealed class SoundTexts(string root)
{
    static readonly IEnumerable<int> Heroes = Enumerable.Range(1, 17);

    readonly string _folder = Path.Combine(root, "Application", "Sound");

    public Dictionary<string, Patch> Patches() =>
        TextLine.Read(Path.Combine(_folder, "instruments.txt")).ToDictionary(line => line.Key, line => line.Read(text => new Patch(new Fields(text))));

    public List<Recipe> Drums() => Recipe.Read(Path.Combine(_folder, "drums.txt"), "drum");

    /// <summary>The sheets of effects: what every screen may play, what stories name, and one of each hero.</summary>
    public IEnumerable<EffectSheet> EffectSheets()
    {
        var common = Effects("common");
        yield return new("Sound01_0001_0001", [.. common.Select(effect => ("Sound01_0001", effect)),
            .. Heroes.SelectMany(hero => Own("film", hero).Select(effect => ("Sound01_0001", effect with { Cue = effect.Cue + hero })))]);
        yield return new("Sound01_0001_0101", [.. Effects("story").Select(effect => ("Sound01_0001_0101", effect))]);
        foreach (var hero in Heroes)
            yield return new($"Sound03_{hero:0000}_0001", [.. Own("attack", hero).Select(effect => ($"Sound03_{hero:0000}_0001", effect))]);

        IEnumerable<Recipe> Own(string file, int hero) => Effects(file).Select(effect => effect.Fill(common, Lead(hero)));
    }

    public Voices Voices() => new(Path.Combine(_folder, "voices.txt"));

    public Patterns Patterns() => new(Path.Combine(_folder, "patterns.txt"));

    /// <summary>The music's cues with the names of their scores.</summary>
    public IEnumerable<(string Cue, string Score)> Music() =>
        TextTable.Load(Path.Combine(_folder, "music.tsv")).Rows.Select(row => (row["cue"], row["score"]));

    /// <summary>The names of all scores, each hero's variation among them.</summary>
    public string[] Pieces() =>
        [.. Directory.GetFiles(Path.Combine(_folder, "Scores")).Select(path => Path.GetFileNameWithoutExtension(path)).Order(StringComparer.Ordinal),
        .. Variations().Select(line => line.Key)];

    /// <summary>A score of its own, or a hero's variation of one.</summary>
    public Score Score(string name)
    {
        if (Variations().FirstOrDefault(line => line.Key == name) is not { } hero) return ScoreReader.Read(Path.Combine(_folder, "Scores", name + ".txt"));
        var words = hero.Text.Split(' ', 2);
        return hero.Read(_ => ScoreReader.Vary(Score(words[0]), name, hero, new Fields(words[1])));
    }

    /// <summary>All that music is made from.</summary>
    public string ReadMusic() => Read("instruments.txt", "drums.txt", "patterns.txt", "heroes.txt", "music.tsv", "Scores");

    /// <summary>The texts of files and folders, as what a result was made from.</summary>
    public string Read(params string[] names) => string.Join('\n', names.Select(name => Path.Combine(_folder, name))
        .SelectMany(path => Directory.Exists(path) ? Directory.GetFiles(path).Order(StringComparer.Ordinal).ToArray() : [path]).Select(File.ReadAllText));

    List<Recipe> Effects(string file) => Recipe.Read(Path.Combine(_folder, "Effects", file + ".txt"), "effect");

    /// <summary>What plays the tune in the battle music of a hero.</summary>
    string Lead(int hero) =>
        Score(Music().First(music => music.Cue == $"Sound02_0002_{100 + hero:0000}").Score).Parts.First(part => part.Name == "lead").Instrument;

    IEnumerable<TextLine> Variations() => TextLine.Read(Path.Combine(_folder, "heroes.txt"));
}

/// <summary>A sheet of effects; a cue's name is its beginning and the effect's number.</summary>
public sealed record EffectSheet(string Name, IReadOnlyList<(string Beginning, Recipe Effect)> Effects)
{
    public IEnumerable<(string Cue, Recipe Effect)> Cues => Effects.Select(item => ($"{item.Beginning}_{item.Effect.Cue:0000}", item.Effect));
}

