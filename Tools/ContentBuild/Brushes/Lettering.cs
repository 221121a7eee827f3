namespace Pelso.ContentBuild.Brushes;

/// <summary>Text. The y of every call is the optical middle of the line, so that rows align without sums.</summary>
static class Lettering
{
    static SKFont Font(TextStyle s) => new(Fonts.Face(s.Weight), s.Size, s.Narrow, -Space.Slant * s.Lean)
    {
        Edging = SKFontEdging.Antialias,
        Subpixel = true,
        Hinting = SKFontHinting.None,
    };

    public static float Width(string text, TextStyle s)
    {
        using var f = Font(s);
        return f.MeasureText(text);
    }

    /// <summary>The letters as one outline; wider than <paramref name="max"/>, they are narrowed, never cut.</summary>
    public static SKPath Outline(string text, float x, float y, TextStyle s, Align align = Align.Left, float max = 0)
    {
        var w = Width(text, s);
        if (max > 0 && w > max)
        {
            s = s with { Narrow = s.Narrow * max / w };
            w = max;
        }
        using var f = Font(s);
        var left = align switch
        {
            Align.Center => x - w / 2,
            Align.Right => x - w,
            _ => x,
        };
        return f.GetTextPath(text, Geo.P(left, y + s.Size * .37f));
    }

    /// <param name="lower">colour of the letters' feet, when they run from one colour to another</param>
    public static void Text(this SKCanvas c, string text, float x, float y, TextStyle s, SKColor color,
        Align align = Align.Left, SKColor? outline = null, float outlineWidth = 5, float max = 0, SKColor? lower = null)
    {
        using var p = Outline(text, x, y, s, align, max);
        if (outline is { } o) c.Line(p, o, outlineWidth);
        if (lower is { } l) c.Fill(p, Geo.P(0, y - s.Size * .3f), Geo.P(0, y + s.Size * .4f), color, l);
        else c.Fill(p, color);
    }

    /// <summary>Letters of a won thing: colour with a thin edge, a white rim and a dark one. Only for what is an event.</summary>
    public static void Burst(this SKCanvas c, string text, float x, float y, TextStyle s, SKColor color, float max = 0)
    {
        c.Text(text, x, y + s.Size * .05f, s, color.Edge(), Align.Center, color.Edge(), s.Size * .34f, max);
        c.Text(text, x, y, s, Tone.White, Align.Center, Tone.White, s.Size * .2f, max);
        c.Text(text, x, y, s, color.Light(), Align.Center, color.Edge(), s.Size * .07f, max, color);
    }
}
