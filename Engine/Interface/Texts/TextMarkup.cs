using System.Globalization;
using System.Text;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Interface;

/// <summary>What the tags around a letter say of it.</summary>
/// <param name="Size">0 for that of the text</param>
readonly record struct LetterStyle(SKColor? Color, float Size, bool IsBold, bool IsItalic);

/// <param name="Code">of the sign, in Unicode</param>
/// <param name="Index">in the text as it was written</param>
/// <param name="Reading">place of its reading among all, or -1</param>
readonly record struct MarkedLetter(int Code, int Index, LetterStyle Style, int Reading);

/// <summary>Reads tags: color, size, b, i, and r with a reading for the letters inside. Unknown ones are plain text.</summary>
sealed class TextMarkup
{
    /// <summary>Never shown; after an opening bracket it makes the tag an unknown one.</summary>
    public const char Breaker = '\u2060';

    readonly Stack<LetterStyle> _styles = new();
    readonly Stack<string> _open = new();

    public List<MarkedLetter> Letters { get; } = [];
    public List<string> Readings { get; } = [];

    public void Read(string text, bool rich)
    {
        Letters.Clear();
        Readings.Clear();
        _styles.Clear();
        _open.Clear();
        var style = new LetterStyle();
        var reading = -1;
        for (var at = 0; at < text.Length;)
        {
            if (rich && text[at] == '<' && text.IndexOf('>', at) is var end and > 0 && ReadTag(text.AsSpan(at + 1, end - at - 1), ref style, ref reading))
            {
                at = end + 1;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var length);
            if (rune.Value is not ('\r' or Breaker)) Letters.Add(new(rune.Value, at, style, reading));
            at += length;
        }
    }

    bool ReadTag(ReadOnlySpan<char> tag, ref LetterStyle style, ref int reading)
    {
        if (tag.StartsWith("/"))
        {
            if (tag is "/r" && reading >= 0)
            {
                reading = -1;
                return true;
            }
            if (_open.Count == 0 || !tag[1..].SequenceEqual(_open.Peek())) return tag is "/color" or "/size" or "/b" or "/i" or "/r";
            _open.Pop();
            style = _styles.Pop();
            return true;
        }
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        LetterStyle inside;
        string word;
        switch (name)
        {
            case "b":
                (word, inside) = ("b", style with { IsBold = true });
                break;
            case "i":
                (word, inside) = ("i", style with { IsItalic = true });
                break;
            case "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size > 0:
                (word, inside) = ("size", style with { Size = size });
                break;
            case "color" when ReadColor(value) is { } color:
                (word, inside) = ("color", style with { Color = color });
                break;
            case "r" when equals > 0:
                reading = Readings.Count;
                Readings.Add(value.ToString());
                return true;
            default:
                return false;
        }
        _open.Push(word);
        _styles.Push(style);
        style = inside;
        return true;
    }

    static SKColor? ReadColor(ReadOnlySpan<char> value) =>
        // Opacity stands last here, but first where the drawing library reads it.
        value.Length == 9 && value[0] == '#' ? Values.Color($"#{value[7..]}{value[1..7]}") : Values.Color(value.ToString());
}
