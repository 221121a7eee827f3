using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Two lines of a title: a small one that says when, a great one that says what.</summary>
static class Headline
{
    static readonly (float Width, float Drop)[] Rims = [(.4f, .07f), (.3f, 0)];

    /// <summary>Draws it round (x, y), as wide as it may be.</summary>
    /// <param name="size">of the great letters, if there is room</param>
    /// <param name="part">of that size for the small line</param>
    /// <param name="face">of the great letters, where their rim alone has the colour</param>
    public static void Paint(SKCanvas c, float x, float y, float width, float size, string lead, string title, SKColor color, float part = .5f,
        SKColor? face = null)
    {
        var style = new TextStyle(Weight.Black, size, 1, .96f);
        var room = width - size * .5f;
        var wide = Lettering.Width(title, style);
        if (wide > room)
        {
            var smaller = MathF.Max(.78f, room / wide);
            style = style with { Size = size * smaller };
        }
        var line = lead == "" ? y : y + style.Size * .24f;
        Letters(c, title, x, line, style, room, Full(color), face ?? Full(color));
        if (lead == "") return;
        var small = new TextStyle(Weight.Black, style.Size * part, 1);
        var above = line - style.Size * (.63f + part / 2);
        var left = x - MathF.Min(room, Lettering.Width(title, style)) / 2;
        c.Text(lead, left + style.Size * .12f, above, small, Tone.Gold, Align.Left, Tone.Ink, small.Size * .42f, room);
        c.Text(lead, left + style.Size * .12f, above, small, Tone.Gold, Align.Left, max: room);
    }

    static void Letters(SKCanvas c, string text, float x, float y, TextStyle style, float room, SKColor color, SKColor face)
    {
        using var letters = Lettering.Outline(text, x, y, style, Align.Center, room);
        // The edge of a warm colour alone would be brown.
        foreach (var ((width, drop), rim) in Rims.Zip([Tone.Ink, color.Edge().Mix(Tone.Night, .65f)]))
            c.Move(0, style.Size * drop, () => c.Line(letters, rim, style.Size * width));
        var b = letters.Bounds;
        c.Fill(letters, P(0, b.Top), P(0, b.Bottom), Tone.White, face.Mix(Tone.White, .7f), face);
        c.Inside(letters, () =>
        {
            using var shade = Poly(0, P(b.Left, b.Bottom - b.Height * .3f), P(b.Right, b.Top + b.Height * .46f), P(b.Right, b.Bottom), P(b.Left, b.Bottom));
            c.Fill(shade, face.Shade().Fade(.22f));
        });
    }

    /// <summary>Between two rims a pale colour would look dirty.</summary>
    static SKColor Full(SKColor color)
    {
        color.ToHsv(out var hue, out var saturation, out _);
        return SKColor.FromHsv(hue, MathF.Min(saturation * 1.5f, 88), 100);
    }
}
