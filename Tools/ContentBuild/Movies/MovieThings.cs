/*
 * Draws four separate things for films straight onto a given canvas, each in fixed coordinates of
 * its own. The methods share no state and do not call each other. All work from back to front, so
 * the order of the strokes and fills decides which edges stay visible.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Movies;

/// <summary>What flies, hangs and rings in films, in colours of its own.</summary>
static class MovieThings
{
    /// <summary>With leaves for its feathers and its tip.</summary>
    public static void Arrow(SKCanvas c)
    {
        using var shaft = Geo.Svg("M66 45 L560 45 L560 55 L66 55 Z");
        using var collar = Geo.Svg("M526 40 L550 40 L550 60 L526 60 Z M176 42 L190 42 L190 58 L176 58 Z");
        using var feathers = Geo.Svg("M14 16 C70 6 136 20 176 48 L84 48 C56 42 30 32 14 16 Z M14 84 C70 94 136 80 176 52 L84 52 C56 58 30 68 14 84 Z");
        using var tip = Geo.Svg("M546 50 C562 28 600 32 634 50 C600 68 562 72 546 50 Z");
        using var ink = new SKPaint { Color = Tints.Ink, IsStroke = true, StrokeWidth = 5, StrokeJoin = SKStrokeJoin.Round, IsAntialias = true };
        // Each part is outlined and then filled, so the fill hides the inner half of the 5 wide
        // stroke and 2.5 remain outside. The collar comes last because it lies over the shaft. One
        // gradient from y 20 to 80 lights all parts from above.
        foreach (var (part, light, dark) in new[]
            { (shaft, "FFF2CE", "B47C3C"), (feathers, "C8F58C", "2F9050"), (tip, "E4FFB4", "2F9050"), (collar, "F0B060", "8A4A20") })
        {
            c.DrawPath(part, ink);
            c.Fill(part, new SKPoint(0, 20), new SKPoint(0, 80), Tone.Hex(light), Tone.Hex(dark));
        }
        using var veins = Geo.Svg(@"M30 22 C80 20 130 30 170 47 C130 34 80 26 30 22 Z M30 78 C80 80 130 70 170 53 C130 66 80 74 30 78 Z
            M552 50 L628 50 L590 53 Z");
        c.Fill(veins, Tone.Hex("F4FFD8"));
    }

    /// <summary>Links of steel, seen from the front and from the side in turn.</summary>
    public static void Chain(SKCanvas c)
    {
        // The whole chain is drawn three times, each time thinner, so that the ink of one link
        // never cuts across the steel of its neighbour.
        foreach (var (width, colour) in new[] { (24f, Tints.Ink), (14, Tone.Hex("5C6C9C")), (5, Tone.Hex("DCE8FF")) })
        {
            using var steel = new SKPaint { Color = colour, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, IsAntialias = true };
            // Links start at 14, 134 and so on to 614, six in all. The side view runs from 70 to
            // 126 below a link's top and so overlaps both neighbours by 6; the last would reach
            // 740 and is cut at 706.
            for (var top = 14; top < 700; top += 120)
            {
                c.DrawRoundRect(SKRect.Create(16, top, 40, 76), 20, 20, steel);
                c.DrawLine(36, top + 70, 36, Math.Min(top + 126, 706), steel);
            }
        }
    }

    public static void Stone(SKCanvas c, SKColor color)
    {
        c.Glow(200, 200, 200, color.Mix(Tone.White, .5f));
        foreach (var (x, width, height, lean) in new[] { (130f, 78f, 150f, -30f), (264, 70, 120, 30), (200, 104, 240, 8) })
        {
            // The rim must use the same numbers as the crystal, which then covers its inner half.
            // The tallest shard is last and stands in front.
            using var rim = Geo.Poly(0, Geo.Shard(x, 310, width, height, lean));
            c.Line(rim, Tone.White, 10);
            c.Crystal(x, 310, width, height, color, lean);
        }
    }

    /// <summary>The loan phone: face up, with a call on its screen.</summary>
    public static void Phone(SKCanvas c)
    {
        using var body = Geo.Round(Geo.Box(14, 14, 232, 412), 34);
        c.Line(body, Tone.White, 14);
        c.Fill(body, Tone.Dusk, Tone.Night);
        using var screen = Geo.Round(Geo.Box(32, 36, 196, 368), 20);
        c.Fill(screen, Tone.Mint.Mix(Tone.White, .35f), Tone.Mint.Mix(Tone.Night, .35f));
        c.Dots(screen, new(130, 60), new(130, 400), Tone.White.Fade(.22f), 14);
        foreach (var (y, color) in new[] { (150f, Tone.White), (322f, Tone.Pink) })
        {
            using var disc = Geo.Disc(130, y, y < 200 ? 58 : 36);
            c.Fill(disc, color);
        }
        c.Icon("hero", 130, 146, 70, Tone.Dusk);
        c.Text("着信中", 130, 240, new(Weight.Black, 34), Tone.White, Align.Center);
        // The receiver is drawn around zero, so that Move can set it in the middle of the lower
        // disc.
        using var receiver = Geo.Svg("M-26 -20 Q-28 20 20 27 M-28 -18 l12 -4 M20 29 l6 -12");
        c.Move(131, 320, () => c.Line(receiver, Tone.White, 17), .6f);
    }
}
