using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Recipes;
using Pelso.ContentBuild.Composing.Speech;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Composing;

/// <summary>Everything heard, as it is written in Application/Sound.</summary>
public sealed class SoundTexts(string root)
{
    readonly string _folder = Path.Combine(root, "Application", "Sound");

    public Dictionary<string, Patch> Patches() =>
        TextLine.Read(Path.Combine(_folder, "instruments.txt")).ToDictionary(line => line.Key, line => line.Read(text => new Patch(new Fields(text))));

    public List<Recipe> Drums() => Recipe.Read(Path.Combine(_folder, "drums.txt"), "drum");

    public IEnumerable<string> EffectSheets => Directory.GetFiles(Path.Combine(_folder, "Effects")).Select(path => Path.GetFileNameWithoutExtension(path)).Order(StringComparer.Ordinal);

    public List<Recipe> Effects(string file) => Recipe.Read(Path.Combine(_folder, "Effects", file + ".txt"), "effect");

    public Voices Voices() => new(Path.Combine(_folder, "voices.txt"));

    public Patterns Patterns() => new(Path.Combine(_folder, "patterns.txt"));

    /// <summary>The music's cues with the names of their scores.</summary>
    public IEnumerable<(string Cue, string Score)> Music() =>
        TextTable.Load(Path.Combine(_folder, "music.tsv")).Rows.Select(row => (row["cue"], row["score"]));

    /// <summary>A score of its own, or a hero's variation of one.</summary>
    public Score Score(string name)
    {
        if (Heroes().FirstOrDefault(line => line.Key == name) is not { } hero) return ScoreReader.Read(Path.Combine(_folder, "Scores", name + ".txt"));
        var words = hero.Text.Split(' ', 2);
        return hero.Read(_ => ScoreReader.Vary(Score(words[0]), name, hero, new Fields(words[1])));
    }

    /// <summary>The texts of files and folders, as what a result was made from.</summary>
    public string Read(params string[] names) => string.Join('\n', names.Select(name => Path.Combine(_folder, name))
        .SelectMany(path => Directory.Exists(path) ? Directory.GetFiles(path).Order(StringComparer.Ordinal).ToArray() : [path]).Select(File.ReadAllText));

    IEnumerable<TextLine> Heroes() => TextLine.Read(Path.Combine(_folder, "heroes.txt"));
}
