using System.Text.RegularExpressions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>A line of a sound text: its first word and the rest, without remarks ("# ...").</summary>
public sealed partial record TextLine(string File, int Number, string Key, string Text)
{
    public static IEnumerable<TextLine> Read(string path)
    {
        var number = 0;
        foreach (var line in System.IO.File.ReadLines(path))
        {
            number++;
            var words = Remark().Replace(line, "").Split((char[]?)null, 2, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length > 0) yield return new TextLine(path, number, words[0], words.Length > 1 ? words[1] : "");
        }
    }

    /// <summary>Reads with a function that knows the wrong word, and adds where it stands.</summary>
    public T Read<T>(Func<string, T> read)
    {
        try
        {
            return read(Text);
        }
        catch (FormatException fault)
        {
            throw Wrong(fault.Message);
        }
    }

    public TextFileException Wrong(string message) => new(File, Number, message);

    // A sign that touches a word is a sharp: C#m7.
    [GeneratedRegex(@"(^|\s)#.*$")]
    private static partial Regex Remark();
}
