/*
 * Sorts the lines of one file into note figures and drum beats, to be looked up by name.
 */
namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>The shared figures of one bar for bass, chords and drums.</summary>
public sealed class Patterns
{
    readonly Dictionary<string, List<Token>> _figures = [];
    readonly Dictionary<string, Fields> _beats = [];

    public Patterns(string path)
    {
        foreach (var line in TextLine.Read(path))
        {
            // An '=' anywhere makes the line a beat, so figures must do without it. A name used
            // twice in one kind throws.
            if (line.Text.Contains('=')) _beats.Add(line.Key, line.Read(text => new Fields(text)));
            else _figures.Add(line.Key, line.Read(Token.Read));
        }
    }

    /// <summary>
    /// Hands out the stored list itself, so callers must not change it.
    /// </summary>
    public List<Token> Figure(string name) => _figures.TryGetValue(name, out var figure) ? figure : throw new FormatException($"no figure '{name}'");

    public Fields Beat(string name) => _beats.TryGetValue(name, out var beat) ? beat : throw new FormatException($"no beat '{name}'");
}
