namespace Pelso.ContentBuild.Brushes;

using static Geo;

/// <summary>What things are printed on: sticker (can be won or pressed), glass (over scenery), chip (names a kind).</summary>
static class Surfaces
{
    /// <summary>Coloured piece with a white rim, one shade shape, one light shape and halftone.</summary>
    public static void Sticker(this SKCanvas c, SKPath p, SKColor color, bool raised = true, bool dots = true, float outline = Space.Sticker)
    {
        var b = p.Bounds;
        if (raised) c.Shadow(p);
        if (outline > 0) c.Line(p, Tone.White, (outline + Space.Line) * 2);
        c.Line(p, color.Edge(), Space.Line * 2);
        c.Fill(p, color.Mix(Tone.White, .12f), color);
        c.Inside(p, () =>
        {
            using var shade = Poly(0, P(b.Left, b.Bottom - b.Height * .16f), P(b.Right, b.Bottom - b.Height * .42f), P(b.Right, b.Bottom + 2),
                P(b.Left, b.Bottom + 2));
            c.Fill(shade, color.Shade().Fade(.75f));
            using var light = Round(Box(b.Left, b.Top, b.Width, 4), 0);
            c.Fill(light, Tone.White.Fade(.6f));
        });
        if (dots) c.Dots(p, P(b.Left + b.Width * .45f, b.Top), P(b.Right + b.Width * .1f, b.Bottom), Tone.White.Fade(.2f), 8);
    }

    /// <summary>Dark translucent plate for words over scenery.</summary>
    public static void Glass(this SKCanvas c, SKRect r, float alpha = .86f)
    {
        using var p = Slant(r, Space.Radius);
        c.Fill(p, Tone.Night.Fade(alpha), Tone.Ink.Fade(alpha));
        c.Line(p, Tone.Lilac.Fade(.45f), 1.5f);
    }
}
