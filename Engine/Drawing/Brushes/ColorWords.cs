using System.Buffers;
using System.Globalization;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Drawing;

/// <summary>
/// A colour as texts write it: a name, "#RRGGBB", "main" for the one that a surface is given, or "under" for that of the
/// surface beneath. Behind it may stand, in the order in which they act, ".edge", ".light", ".shade", ".ink" (for words upon it) and "+12"
/// or "-22" (percent of white or dusk mixed in), and last "/68", the opacity in percent.
/// </summary>
public sealed class ColorWords
{
    static readonly SearchValues<char> Signs = SearchValues.Create(".+-/");

    readonly SKColor? _named;
    readonly bool _isUnder;
    readonly List<Func<SKColor, SKColor>> _changes = [];

    ColorWords(SKColor? named, bool isUnder = false)
    {
        _named = named;
        _isUnder = isUnder;
    }

    /// <summary>Whether it stays the same wherever it is used.</summary>
    public bool IsFixed => _named != null;

    public static ColorWords Of(SKColor color) => new(color);

    public SKColor On(SKColor main, SKColor under = default)
    {
        var color = _named ?? (_isUnder ? under : main);
        foreach (var change in _changes) color = change(color);
        return color;
    }

    /// <summary>None if a part of it is unknown.</summary>
    public static ColorWords? Parse(string words)
    {
        if (words.Length == 0) return null;
        var end = words.AsSpan(1).IndexOfAny(Signs) + 1;
        var name = end > 0 ? words[..end] : words;
        SKColor? named = null;
        if (name is not ("main" or "under"))
        {
            if (!Values.Colors.TryGetValue(name, out var color) && !(name.StartsWith('#') && SKColor.TryParse(name, out color))) return null;
            named = color;
        }
        var result = new ColorWords(named, name == "under");
        var rest = words.AsSpan(name.Length);
        while (rest.Length > 0)
        {
            var next = rest[1..].IndexOfAny(Signs) + 1;
            // Opacity stands last and may have a point.
            var part = next > 0 && rest[0] != '/' ? rest[..next] : rest;
            if (Change(part) is not { } change) return null;
            result._changes.Add(change);
            rest = rest[part.Length..];
        }
        return result;
    }

    static Func<SKColor, SKColor>? Change(ReadOnlySpan<char> part)
    {
        switch (part)
        {
            case ".edge": return static color => color.Edge();
            case ".light": return static color => color.Light();
            case ".shade": return static color => color.Shade();
            case ".ink": return static color => Values.Colors.TryGetValue("off", out var off) && color == off ? Values.Colors["offInk"] : color.Edge();
        }
        if (part[0] == '.' || !float.TryParse(part[1..], NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var percent)) return null;
        var share = percent / 100;
        return part[0] switch
        {
            '+' => color => color.Mix(SKColors.White.WithAlpha(color.Alpha), share),
            '-' => color => color.Mix(Tints.Dusk.WithAlpha(color.Alpha), share),
            _ => color => color.WithAlpha((byte)(color.Alpha * share + .5f)),
        };
    }
}
