/*
 * Paints small pictures in code and offers them by key through one table of painters. A painter
 * gets a canvas and a tint and works from back to front: what comes later covers what lies under
 * it, so the order of the calls is part of the drawing. Shape serves closed areas and Stroke open
 * lines; both lay down the tint first and the fill over it. Paths are made for one painting and
 * disposed with it.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Logos;

/// <summary>Emblems of teams and districts, in a circle of radius 50 round (0, 0): white shapes with a tinted outline.</summary>
static class Emblems
{
    public static readonly Dictionary<string, Action<SKCanvas, SKColor>> All = new()
    {
        ["compass"] = Compass, ["pulse"] = Pulse, ["fork"] = Fork, ["prism"] = Prism, ["lantern"] = Lantern,
        ["clock"] = Clock, ["bookmark"] = Bookmark, ["whistle"] = Whistle, ["bulb"] = Bulb, ["mirror"] = Mirror, ["card"] = Card,
    };

    /// <summary>
    /// Half of the line falls inside the path and is covered by the fill, so a width of 9 leaves a
    /// rim of 4.5. The path stays the caller's to dispose.
    /// </summary>
    static void Shape(SKCanvas c, SKPath p, SKColor line, SKColor? fill = null, float width = 9)
    {
        c.Line(p, line, width);
        c.Fill(p, fill ?? Tone.White);
    }

    static void Shape(SKCanvas c, string outline, SKColor line, SKColor? fill = null, float width = 9)
    {
        using var p = Svg(outline);
        // By the even-odd rule a contour inside another cuts a hole, whichever way round it is
        // written.
        p.FillType = SKPathFillType.EvenOdd;
        Shape(c, p, line, fill, width);
    }

    static void Stroke(SKCanvas c, string outline, SKColor line, float width, SKColor? fill = null)
    {
        using var p = Svg(outline);
        // The extra 9 shows as 4.5 on either side, the same rim that Shape leaves by default.
        c.Line(p, line, width + 9);
        c.Line(p, fill ?? Tone.White, width);
    }

    static void Compass(SKCanvas c, SKColor line)
    {
        using var ring = Disc(0, 0, 32);
        c.Line(ring, line, 15);
        c.Line(ring, Tone.White, 6.5f);
        using var star = Star(0, 0, 46, 4, .26f, 1);
        Shape(c, star, line);
        // Passes the middle twice, to shade one half of three arms. The corners at 8.5 meet the
        // inner ones of the star: 46 * .26 = 11.96 from the middle, at 45 degrees 8.46 along both
        // axes.
        using var half = Poly(0, P(0, 0), P(0, -46), P(8.5f, -8.5f), P(46, 0), P(0, 0), P(8.5f, 8.5f), P(0, 46));
        c.Fill(half, line.Mix(Tone.White, .45f));
    }

    static void Pulse(SKCanvas c, SKColor line)
    {
        Shape(c, "M0 42 C-30 20 -47 2 -44 -18 C-41 -40 -12 -42 0 -20 C12 -42 41 -40 44 -18 C47 2 30 20 0 42Z", line);
        using var beat = Svg("M-46 4 H-20 L-11 -15 L2 21 L12 -3 H46");
        c.Line(beat, line, 8);
    }

    static void Fork(SKCanvas c, SKColor line)
    {
        Stroke(c, "M-14 -42 V-10 Q-14 6 0 6 Q14 6 14 -10 V-42 M0 6 V42", line, 10);
        Stroke(c, "M-32 -34 Q-42 -20 -32 -6 M32 -34 Q42 -20 32 -6", line, 5);
    }

    static void Prism(SKCanvas c, SKColor line)
    {
        // The rays end 10 to the left and begin 10 to the right of the middle. At that height the
        // glass reaches 19.8 to both sides, so it hides their ends when it is painted after them.
        Stroke(c, "M-48 14 L-10 0", line, 5);
        foreach (var (y, color) in new[] { (-6f, Tone.Red), (6f, Tone.Yellow), (18f, Tone.Mint) }) Stroke(c, $"M10 0 L48 {y}", line, 5, color.Light());
        using var glass = Poly(4, P(0, -42), P(34, 30), P(-34, 30));
        Shape(c, glass, line);
        using var side = Poly(0, P(0, -36), P(28, 27), P(6, 27));
        c.Fill(side, line.Mix(Tone.White, .62f));
    }

    static void Lantern(SKCanvas c, SKColor line)
    {
        Shape(c, "M12 -44 A44 44 0 1 0 44 18 A36 36 0 0 1 12 -44Z", line);
        Shape(c, "M20 -18 C34 -4 36 14 22 20 C8 24 -2 10 6 -2 C10 2 12 2 13 -2 C14 -8 16 -14 20 -18Z", line, Tone.Gold);
    }

    static void Clock(SKCanvas c, SKColor line)
    {
        using var face = Disc(0, 4, 38);
        Shape(c, face, line);
        using var hands = Svg("M0 -18 V4 L16 14");
        c.Line(hands, line, 8);
        Shape(c, "M-8 -46 H8 L12 -34 H-12Z", line);
    }

    static void Bookmark(SKCanvas c, SKColor line)
    {
        Shape(c, "M-42 -26 C-26 -34 -10 -32 0 -22 C10 -32 26 -34 42 -26 V30 C26 24 10 26 0 34 C-10 26 -26 24 -42 30Z", line);
        using var fold = Svg("M0 -20 V32");
        c.Line(fold, line, 5);
        Shape(c, "M12 -38 H30 V12 L21 3 L12 12Z", line, Tone.Gold, 7);
    }

    static void Whistle(SKCanvas c, SKColor line)
    {
        // Both boxes share the edge at y = -6 and go into one path, so their fills cover the line
        // between them. The cap comes as a shape of its own, which leaves its line visible across
        // the head at y = -18.
        Shape(c, "M-14 44 V-6 H14 V44Z M-20 -18 H20 V-6 H-20Z", line);
        Shape(c, "M-8 -18 V-30 H8 V-18Z", line);
        Stroke(c, "M-28 -34 Q-40 -42 -34 -48 M28 -34 Q40 -42 34 -48 M0 -40 V-46", line, 6);
        using var gap = Round(Box(-7, 4, 14, 10), 3);
        c.Fill(gap, line);
    }

    static void Bulb(SKCanvas c, SKColor line)
    {
        Shape(c, "M-13 20 C-14 8 -32 2 -32 -16 C-32 -54 32 -54 32 -16 C32 2 14 8 13 20Z", line);
        // Between the two parts lies a gap of 4; rims of 4.5 from both sides close it to one dark
        // groove.
        Shape(c, "M-13 24 H13 V32 H-13Z M-9 36 H9 V43 H-9Z", line);
        using var wire = Svg("M-7 18 L-12 -10 L0 -2 L12 -10 L7 18");
        c.Line(wire, line.Mix(Tone.Orange, .5f), 5);
    }

    static void Mirror(SKCanvas c, SKColor line)
    {
        using var glass = Oval(0, -12, 27, 32);
        Shape(c, glass, line);
        Shape(c, "M-6 22 H6 V46 H-6Z", line);
        using var inside = Oval(0, -12, 19, 24);
        c.Fill(inside, line.Mix(Tone.White, .7f));
        using var flash = Svg("M8 -28 L-9 0 M14 -18 L4 -2");
        c.Line(flash, Tone.White, 5);
    }

    /// <summary>A time card, punched at five sharp.</summary>
    static void Card(SKCanvas c, SKColor line)
    {
        using var card = Round(Box(-26, -42, 52, 84), 6);
        Shape(c, card, line);
        using var rows = Svg("M-16 2 H16 M-16 16 H16 M-16 30 H4");
        c.Line(rows, line.Mix(Tone.White, .4f), 6);
        using var hole = Disc(0, -22, 12);
        c.Fill(hole, line);
        // The long hand points straight up; the short one goes 4 right and 7 down, about 150
        // degrees clockwise from the top, which is five o'clock.
        using var hands = Svg("M0 -30 V-22 L4 -15");
        c.Line(hands, Tone.White, 3.6f);
    }
}
