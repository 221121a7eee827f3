/*
 * Paints a crossing signal, the inside of a carriage and the outside of one, and lists them by key
 * together with pieces that other classes draw. A caller looks up a painter and gives it the
 * canvas and the layer. Cabin has Town fill its windows, and CarWindow has Lamps write its sign;
 * both helpers rely on the place their caller gives them. What is painted later covers what came
 * before, so the order of the calls matters.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What belongs to trains: where one waits for them, and where one sits in them.</summary>
static class RailwayPieces
{
    static readonly Shades Dark = Shades.Of(Tone.Night);

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["signal"] = Signal, ["train"] = RushingTrain.Draw, ["cabin"] = Cabin, ["carWindow"] = CarWindow, ["buffer"] = BufferStop.Draw,
        ["tactile"] = TactilePaving.Draw,
    };

    /// <summary>The post with both lamps of a crossing, one of them lit. 0 is between them.</summary>
    static void Signal(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-12,-230! 12,-230! 12,900! -12,900!", Shades.Of(Tone.Hex("3A3666")), .5f);
        // The same striped board twice, turned 38 degrees either way about one centre, makes the
        // cross.
        foreach (var turn in new[] { -38, 38 })
            c.Move(0, -170, () =>
            {
                using var board = Curve.Closed("-120,-17! 120,-17! 120,17! -120,17!");
                c.Part(board, Shades.Of(Tone.Hex("FFC531")), 2.2f, .5f);
                c.Inside(board, () =>
                {
                    // The stripes start at -110, -54, 2, 58 and 114. The last would reach 140, and
                    // all are taller than the board, so they rely on the clip to end at its edge.
                    for (var x = -110; x < 120; x += 56) c.Fill(Curve.Poly(x, -20, x + 26, -20, x + 26, 20, x, 20), Tone.Night);
                });
            }, turn: turn);
        c.Part($"-100,-10! 100,-10! 100,10! -100,10!", Dark, .3f);
        foreach (var (x, isLit) in new[] { (-74f, true), (74f, false) })
        {
            using var hood = Geo.Disc(x, 0, 52);
            c.Part(hood, Dark, 2.4f, .4f);
            c.Line(hood, new SKPoint(x - 40, -50), new SKPoint(x + 30, 40), Tone.Hex("A8A4E0"), Tone.Night.Fade(0), 4);
            var colour = isLit ? Tone.Hex("FF3A48") : Tone.Hex("7A2444");
            // The halo is painted before its lens, which then stands clear on top of it.
            if (isLit) c.Spot(x, 0, 150, 150, colour.Fade(.75f), .12f);
            using var lens = Geo.Disc(x, 0, 37);
            c.Part(lens, Shades.Of(colour), 2, .5f);
            // The grid of small lamps runs out to 40 while the lens has a radius of 37, so the
            // clip is what makes it round. Odd rows are shifted by 3.7, half the spacing, so that
            // the lamps sit in the gaps of the row above.
            c.Inside(lens, () =>
            {
                if (isLit) c.Spot(x - 2, 4, 34, 32, Tone.Hex("FFF0D8"), .4f);
                // made of many small lamps
                for (var (row, y) = (0, -36f); y < 38; (row, y) = (row + 1, y + 6.4f))
                    for (var across = x - 40 + row % 2 * 3.7f; across < x + 40; across += 7.4f)
                        c.Spot(across, y, 2.9f, 2.9f, isLit ? Tone.Hex("FFF0D8").Fade(.85f) : Tone.Hex("C85A78").Fade(.5f), .5f);
                // The shadow of the visor on the upper part of the lens. It multiplies, so it has
                // to follow the small lamps that it darkens.
                c.Spot(x, -42, 46, 26, Tone.Hex("6A2A6A"), .6f, SKBlendMode.Multiply);
            });
            // One outline: the outer arch from left to right, then the inner arch back, which
            // leaves a crescent over the lens.
            c.Part($@"{x - 54},4! {x - 50},-34 {x - 26},-58 {x},-63 {x + 26},-58 {x + 50},-34 {x + 54},4!
                {x + 40},-18 {x + 20},-32 {x},-36 {x - 20},-32 {x - 40},-18", Shades.Of(Tone.Hex("3A3666")), .5f);
            c.Stroke($"{x - 42},-34 {x - 14},-56 {x + 20},-55", 4, Tone.Hex("B8B4F0"), .4f, .1f);
        }
    }

    /// <summary>The far wall of a train, with straps before dark windows.</summary>
    static void Cabin(SKCanvas c, SceneLayer layer)
    {
        c.Fill(Geo.Round(new(-600, -700, 600, 700), 0), Tone.Hex("FFF0C8"), Tone.Hex("F0C49A"));
        foreach (var (x, wide) in new[] { (-450, 430), (20, 310) })
        {
            c.Part($"{x},-250! {x + wide},-250! {x + wide},110! {x},110!", Shades.Of(Tone.Hex("C8C4E8")), 0);
            using var glass = Geo.Round(new(x + 12, -238, x + wide - 12, 98), 10);
            c.Fill(glass, Tone.Hex("1E2460"), Tone.Hex("4A4AA0"));
            c.Inside(glass, () =>
            {
                // Only the left window has the moon. It comes before the town, so that houses can
                // stand in front of it.
                if (x < 0) c.Move(-148, -128, () => RisenMoon.Draw(c, layer), .52f);
                Town(c, x, wide);
            });
        }
        c.Trace($"-600,-330! 600,-330!", Tone.Hex("B8B0D8"), 14);
        // Four straps, at -2, 114, 230 and 346. Each band ends at -156, within the stroke of its
        // ring, so no gap shows.
        for (var x = -2; x < 400; x += 116)
        {
            c.Trace($"{x},-330! {x},-156!", Tone.Hex("F8F4FF"), 9);
            using var ring = Geo.Disc(x, -126, 28);
            c.Line(ring, Tone.Hex("F8F4FF"), 10);
        }
        c.Part($"-600,230! 600,230! 600,700! -600,700!", Shades.Of(Tone.Hex("3E8A86")), 0);
    }

    /// <summary>Its houses at night, where some are still awake.</summary>
    static void Town(SKCanvas c, int left, int span)
    {
        // The seed comes from the window's left edge, so the two windows show different towns, and
        // each stays the same from build to build.
        var dice = new Random(left + 400);
        // The step is the width of the house just drawn, at least 36, so the loop ends. The last
        // house may pass the right edge, and the walls go down to 100 where the glass ends at 98;
        // the caller's clip cuts off both.
        for (var x = left; x < left + span;)
        {
            var (wide, top) = (36 + dice.Next(4) * 12, -170 + dice.Next(150));
            c.Fill(Geo.Round(new(x, top, x + wide - 3, 100), 1), Tone.Hex("3A3C88"), Tone.Hex("5A4A98"));
            c.Trace($"{x},{top}! {x + wide - 3},{top}!", Tone.Hex("7A7CD0"), 2);
            // Windows stand 12 apart and keep off the right wall: a house 36 wide has two in a
            // row, one 72 wide has five. About two in five are lit, and a quarter of those take
            // the first tone.
            for (var y = top + 9; y < 90; y += 15)
                for (var window = x + 6; window < x + wide - 9; window += 12)
                    c.Fill(Geo.Round(Geo.Box(window, y, 7, 9), 1), dice.Next(5) < 2 ? Tone.Hex(dice.Next(4) == 0 ? "A8E8FF" : "FFD880") : Tone.Hex("2A2A6A"));
            x += wide;
        }
    }

    /// <summary>A sign of many small lamps, of which those shine that a text needs.</summary>
    static void Lamps(SKCanvas c, SKRect sign, string text)
    {
        const float step = 2.1f;
        var light = Tone.Hex("FFB030");
        c.Fill(Geo.Round(sign, 1), Tone.Hex("2A1A30"));
        Text(light.Mix(Tone.White, .4f));
        // Dark lines over the finished text cut it into cells of 2.1, which look like single
        // lamps. The lines in both directions must share this step to keep the cells square.
        for (var x = sign.Left; x <= sign.Right; x += step) c.Trace($"{x},{sign.Top}! {x},{sign.Bottom}!", Tone.Hex("1C1024").Fade(.7f), .42f);
        for (var y = sign.Top; y <= sign.Bottom; y += step) c.Trace($"{sign.Left},{y}! {sign.Right},{y}!", Tone.Hex("1C1024").Fade(.7f), .42f);
        // The text once more, now adding its light. It comes after the grid, which would otherwise
        // darken the glow too.
        c.Layer(SKBlendMode.Plus, () => Text(light.Fade(.6f)), 3);

        void Text(SKColor colour) => c.Text(text, sign.MidX, sign.MidY, TextStyle.Title.At(31), colour, Align.Center);
    }

    /// <summary>The side of a train towards us; who sits behind its window is seen between -210 and 210.</summary>
    static void CarWindow(SKCanvas c, SceneLayer layer)
    {
        var body = Shades.Of(layer.Or(Tone.Hex("DCDCF6")));
        using var side = Geo.Round(new(-900, -900, 900, 900), 0);
        using var glass = Geo.Round(new(-210, -270, 210, 230), 34);
        using var seal = Geo.Round(new(-226, -286, 226, 246), 46);
        // The wall has a hole as large as the seal, and the seal one as large as the glass. The
        // pane gets only two pale reflections and the sign, so whoever sits inside has to be
        // painted before this piece.
        using var wall = side.Op(seal, SKPathOp.Difference);
        using var rubber = seal.Op(glass, SKPathOp.Difference);
        c.Inside(glass, () =>
        {
            c.Fill(Curve.Poly(-210, -100, -60, -270, 0, -270, -210, -30), Tone.White.Fade(.2f));
            c.Fill(Curve.Poly(20, 230, 210, 16, 210, 50, 60, 230), Tone.White.Fade(.16f));
        });
        c.Fill(wall, body.Light, body.Base.Mix(Tone.Dusk, .2f));
        c.Inside(wall, () =>
        {
            c.Fill(Geo.Round(new(-900, 290, 900, 352), 0), Tone.Hex("2E8AE0"));
            c.Fill(Geo.Round(new(-900, 360, 900, 376), 0), Tone.Hex("FFC531"));
            foreach (var x in new[] { -262, 262 }) c.Trace($"{x},-900! {x},900!", body.Shade, 3);
        });
        c.Fill(rubber, Tone.Hex("3A3870"));
        c.Part($"-190,-256! 24,-256! 24,-210! -190,-210!", Dark, .6f);
        // The lit field lies 6 inside its dark case on every side, so the two rectangles have to
        // be moved together.
        Lamps(c, new(-184, -250, 18, -216), layer.Word(0));
        c.Line(glass, Tone.Hex("8A88C0"), 2);
    }
}
