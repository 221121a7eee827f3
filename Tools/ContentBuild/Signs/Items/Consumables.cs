/*
 * Draws the signs of batteries, sweets and papers from shapes with fixed coordinates. Each public
 * method takes the stage and a base color, from which it mixes lighter and darker tints. The two
 * batteries share one drawing and differ in charge, while the three sweets hand their middle to
 * Wrapped. Later shapes cover earlier ones, so the order of the calls runs from back to front.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What is used up: batteries for the phone, sweets for the voice, papers that teach a card.</summary>
static class Consumables
{
    public static void Battery(Stage s, SKColor color) => Battery(s, color, 1);
    public static void HalfBattery(Stage s, SKColor color) => s.Move(0, 3, () => Battery(s, color, .45f), .84f);

    /// <summary>
    /// The charge runs from 0 for empty to 1 for full; more would overrun the cell.
    /// </summary>
    static void Battery(Stage s, SKColor color, float charge) => s.Move(0, 0, () =>
    {
        s.Panel(-11, -46, 22, 10, Tone.Hex("C4CDE8"), 3, 2);
        using var body = Round(Box(-25, -38, 50, 80), 9);
        s.Part(body, Tone.Hex("F3F5FF"), 2, .24f);
        using var cell = Round(Box(-18, -31, 36, 66), 4);
        s.Fill(cell, Tone.Hex("C9CEE8"));
        s.Inside(cell, () =>
        {
            // The filling stands on the cell's floor at 35 and grows upwards. A full one is 66
            // high and starts at -31, one of .45 is 29.7 high and starts at 5.3.
            var top = 35 - 66 * charge;
            s.Wash(-18, top, 36, 66 * charge, color.Light(), color);
            s.Rect(8, top, 10, 66 * charge, color.Shade());
        });
        // The same bolt twice: the wide dark stroke shows 2.75 on each side of the white one and
        // so becomes its outline.
        s.Move(0, 3, () => s.Stroke("M6 -22 L-9 3 H8 L-6 24", color.Edge(), 12));
        s.Move(0, 3, () => s.Stroke("M6 -22 L-9 3 H8 L-6 24", Tone.White, 6.5f));
    }, turn: 14);

    /// <summary>Honey in a comb, from which a drop runs.</summary>
    public static void HoneyCandy(Stage s, SKColor color) => Wrapped(s, color, () =>
    {
        using var comb = Poly(5, P(-16, -29), P(16, -29), P(32, 0), P(16, 29), P(-16, 29), P(-32, 0));
        s.Part(comb, color, 2.2f, 0);
        // The cell walls and the honey are drawn out to 34, past the comb's corners at 32, and
        // count on being cut off at its edge.
        s.Inside(comb, () =>
        {
            using var shade = Svg("M-34 30 Q18 24 20 -32 H40 V40 H-34Z");
            s.Fill(shade, Tone.Orange.Shade());
            using var cells = Svg("M-6 -8 H6 L12 2 L6 12 H-6 L-12 2Z M-12 2 H-34 M12 2 H34 M-6 -8 L-14 -30 M6 -8 L14 -30 M-6 12 L-14 34 M6 12 L14 34");
            s.Line(cells, color.Mix(Tone.White, .62f), 4);
            // Laid over the cell walls, so that the honey hides their upper part.
            using var honey = Svg("M-34 -34 H34 V-14 Q26 -4 20 -13 Q12 -20 8 -10 Q4 8 -3 8 Q-10 8 -11 -8 Q-16 -17 -22 -9 Q-28 -2 -34 -8Z");
            s.Fill(honey, Tone.Orange);
            s.Stroke("M-22 -22 H2", Tone.White.Fade(.85f), 5);
        });
    });

    /// <summary>A clear cube with grains of salt on it.</summary>
    public static void SaltCandy(Stage s, SKColor color) => Wrapped(s, color, () =>
    {
        s.Canvas.Facets([P(-25, -25), P(0, -31), P(25, -25), P(31, 0), P(25, 25), P(0, 31), P(-25, 25), P(-31, 0)], color, .5f, 2.2f);
        // The first grain is written in floats and makes the whole array float. So a size of 17 is
        // halved to 8.5, and each grain turns about its own middle.
        foreach (var (x, y, size, turn) in new[] { (-11f, -9f, 15f, 16f), (11, 1, 17, -12), (-6, 15, 12, 30) })
            s.Move(x, y, () => s.Panel(-size / 2, -size / 2, size, size, Tone.White, 2, 1.4f, .16f), turn: turn);
        s.Canvas.Sparkle(16, -17, 9);
    });

    /// <summary>Too large for its wrapper, with a swirl.</summary>
    public static void LargeCandy(Stage s, SKColor color) => Wrapped(s, color, () =>
    {
        using var ball = Disc(0, 0, 36);
        s.Part(ball, color, 2.4f, 0);
        s.Inside(ball, () =>
        {
            // Six blades at 60 degrees each close the circle. Their tips reach 40, beyond the
            // ball's radius of 36, so that no gap is left at the rim.
            for (var i = 0; i < 6; i++)
                s.Move(0, 0, () =>
                {
                    using var swirl = Svg("M0 0 Q10 -24 34 -26 L40 -4 Q18 -10 0 0Z");
                    s.Fill(swirl, Tone.White.Fade(.9f));
                }, turn: i * 60);
            // Comes after the swirl, so that it darkens the white blades as well as the ball.
            using var shade = Svg("M-36 36 Q24 30 28 -36 H44 V44 H-36Z");
            s.Fill(shade, color.Shade(1.6f).Fade(.6f));
        });
        s.Stroke("M-23 -14 Q-17 -24 -6 -26", Tone.White, 6);
    });

    /// <summary>A cough drop between the twisted ends of its wrapper.</summary>
    static void Wrapped(Stage s, SKColor color, Action drop) => s.Move(0, 4, () =>
    {
        // One end is described, on the left, and the second pass mirrors it to the right.
        foreach (var side in new[] { false, true })
            s.Move(0, 0, () =>
            {
                using var end = Svg("M-22 0 L-45 -22 Q-43 -14 -49 -11 Q-44 -5 -50 0 Q-44 5 -49 11 Q-43 14 -45 22Z");
                s.Part(end, color.Light(), 2, 0);
                s.Stroke("M-29 -2 L-42 -10 M-29 2 L-42 9", color.Shade(), 2.4f);
            }, mirror: side);
        // The drop comes last and hides the inner ends of the wrapper at 22. It has to be wider
        // than that on both sides, or a gap shows.
        drop();
    }, turn: -24);

    /// <summary>Fair copy, bound.</summary>
    public static void Notebook(Stage s, SKColor color) => s.Move(0, 0, () =>
    {
        // The pages reach to 35 on the right and 46 at the bottom, the cover only to 29 and 41.
        // What sticks out is seen as the edge of the paper.
        s.Panel(-27, -38, 62, 84, Tone.Paper, 3, 2, .1f);
        // Both lines lie in the strip between 29 and 35 that the cover leaves free.
        foreach (var x in new[] { 30.5f, 32.5f }) s.Rect(x, -34, .8f, 77, Tone.Lilac, 0);
        s.Panel(-33, -43, 62, 84, color, 6, 2.2f, .2f);
        using var shine = Poly(3, P(-18, -41), P(14, -41), P(-18, 6));
        s.Fill(shine, color.Mix(Tone.White, .22f));
        s.Rect(-32, -42, 12, 82, color.Shade(2), 5);
        s.Rect(-29, -36, 2.4f, 60, color.Mix(Tone.White, .35f), 1);
        // The label's shadow: the same size as the paper that follows, but 2 further right and 3
        // lower.
        s.Rect(-12, -26, 36, 24, color.Shade(2), 3);
        s.Panel(-14, -29, 36, 24, Tone.Paper, 3, 1.2f, 0);
        s.Rect(-9, -23, 26, 4, color.Shade(), 2);
        s.Rect(-9, -15, 18, 4, Tone.Lilac, 2);
        using var star = Star(4, 17, 13, 5, .5f, 1);
        s.Part(star, Tone.Gold, 1.8f, 0);
    }, turn: 8);

    /// <summary>Exercise book with a pencil across it.</summary>
    public static void Exercise(Stage s, SKColor color)
    {
        s.Move(-4, 0, () =>
        {
            s.Panel(-30, -40, 60, 80, color, 4, 2.2f, .22f);
            s.Rect(-30, -40, 9, 80, color.Shade(2), 3);
            s.Panel(-13, -28, 36, 28, Tone.Paper, 3, 1.2f, 0);
            // The last line is shorter, like the end of a paragraph. The comparison is exact,
            // since -7 has no rounding as a float.
            foreach (var y in new[] { -21f, -14, -7 }) s.Rect(-8, y, y == -7 ? 16 : 26, 3, Tone.Lilac, 1);
        }, turn: -6);
        // The pencil is built upright along x = 0 and turned as a whole, so its parts need only
        // meet in height: the rubber ends at -31, the wood runs from -32 to 20, the tip from there
        // to 34.
        s.Move(14, 14, () =>
        {
            s.Panel(-5.5f, -32, 11, 52, Tone.Yellow, 1, 2, .35f);
            s.Panel(-5.5f, -40, 11, 9, Tone.HoloPink, 3, 2, 0);
            using var tip = Poly(0, P(-5.5f, 20), P(5.5f, 20), P(0, 34));
            s.Part(tip, Hue.Cream, 2, 0);
            // At 29 the tip is still 1.96 wide on each side, so the lead with its 1.8 stays within
            // it.
            using var lead = Poly(0, P(-1.8f, 29), P(1.8f, 29), P(0, 34));
            s.Fill(lead, Tone.Night);
        }, turn: 38);
    }

    /// <summary>Three slips, one corner turned up; half of it can be read.</summary>
    public static void Memo(Stage s, SKColor color)
    {
        s.Move(4, 5, () => s.Panel(-32, -32, 64, 64, color.Mix(Tone.HoloPink, .5f), 1, 2, 0), turn: 12);
        s.Move(2, 2, () => s.Panel(-32, -32, 64, 64, color.Mix(Tone.Mint, .4f), 1, 2, 0), turn: 3);
        s.Move(-2, -2, () =>
        {
            // The lower right corner is cut off between (32, 16) and (16, 32).
            using var sheet = Poly(1, P(-32, -32), P(32, -32), P(32, 16), P(16, 32), P(-32, 32));
            s.Part(sheet, color, 2, 0);
            s.Stroke("M-22 -18 q6 -8 10 0 t10 0 t10 0 t8 -2 M-22 -3 q5 -7 9 0 t9 0 t9 0 M-22 12 q5 -7 9 0 t7 0", Tone.Dusk, 4);
            // The missing corner (32, 32) mirrored at the cut gives (16, 16). Whoever moves the
            // cut has to move this point too.
            using var fold = Poly(1, P(32, 16), P(16, 16), P(16, 32));
            s.Part(fold, color.Shade(1.6f), 2, 0);
        }, turn: -7);
    }
}
