/*
 * Draws potted plants and a box of blossoms on a Stage, standing on (0, 0) and growing towards
 * negative y. Plant and Rubber paint their leaves first and call Pot last, so that the pot covers
 * the place where the leaves begin; Flowers does the same with its box. The leaf outlines are
 * fixed paths that Move scales and turns, so one measure sets the whole plant.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>What grows in pots. All stand on (0, 0).</summary>
static class Plants
{
    /// <summary>A spiky one, in pots as wide as its shadow.</summary>
    public static void Plant(this Stage s, float size, SKColor leaf, SKColor pot)
    {
        // From the outside in, so that the upright blade lies in front: i = 0 leans by -70, i = 8
        // by 70, and i = 4, drawn last, by 0. Odd blades are 12 percent larger.
        foreach (var i in new[] { 0, 8, 1, 7, 2, 6, 3, 5, 4 })
            s.Move(0, -size * .42f, () =>
            {
                using var blade = Svg("M0 0 C-16 -30 -13 -66 3 -96 C15 -66 14 -28 0 0Z");
                s.Line(blade, leaf.Edge(), 3);
                s.Fill(blade, leaf.Light(), leaf);
                using var half = Svg("M0 0 C14 -28 15 -66 3 -96 Q4 -50 0 0Z");
                s.Fill(half, leaf.Shade());
            }, size / 150 * (1 + .12f * (i % 2)), -70 + i * 17.5f);
        Pot(s, size, pot);
    }

    /// <summary>A tall one with few round leaves.</summary>
    public static void Rubber(this Stage s, float size, SKColor leaf, SKColor pot)
    {
        var stem = $"M0 {-size * .4f} Q{-size * .05f} {-size * .8f} {size * .03f} {-size * 1.12f}";
        s.Stroke(stem, leaf.Edge(), size * .085f);
        s.Stroke(stem, leaf.Light(), size * .04f);
        foreach (var (x, y, turn, k) in new[] { (-.04f, .6f, -64f, .9f), (.02f, .66f, 58f, .95f), (-.03f, .84f, -48f, 1f), (.02f, .92f, 44f, .9f),
            (.01f, 1.08f, -18f, .86f), (.03f, 1.1f, 24f, .7f) })
            s.Move(x * size, -y * size, () =>
            {
                using var blade = Svg("M0 0 C-24 -14 -22 -50 0 -62 C22 -50 24 -14 0 0Z");
                s.Line(blade, leaf.Edge(), 3);
                s.Fill(blade, leaf.Light(), leaf);
                using var half = Svg("M0 0 C22 -14 22 -50 0 -62Z");
                s.Fill(half, leaf.Shade());
                s.Stroke("M0 -2 V-52", leaf.Light(), 2);
            }, size / 130 * k, turn);
        Pot(s, size, pot);
    }

    /// <summary>A box full of blossoms in two colours.</summary>
    public static void Flowers(this Stage s, float width, SKColor first, SKColor second, SKColor box)
    {
        var height = width * .3f;
        s.Leaves([.. Enumerable.Range(0, 7).Select(i => (-width * .44f + i * width * .147f, -height * 1.05f - i % 2 * height * .2f, height * .42f))],
            height * .11f, Hue.Leaf, (int)width);
        for (var i = 0; i < 8; i++)
        {
            // The remainder staggers the heights without dice: i = 0, 1, 2 give 0, 2, 1, so the
            // blossoms stand at 1.3, 1.74 and 1.52 times the height, then again from the start.
            var (x, y, r) = (-width * .43f + i * width * .123f, -height * (1.3f + i * 5 % 3 * .22f), height * .15f);
            var color = i % 2 == 0 ? first : second;
            for (var j = 0; j < 5; j++) s.Dot(x + MathF.Sin(j * 1.257f) * r, y - MathF.Cos(j * 1.257f) * r, r * .8f, color);
            s.Dot(x, y, r * .6f, Tone.Yellow);
        }
        s.Panel(-width / 2, -height * .9f, width, height * .9f, box, 2, 1.6f);
    }

    /// <summary>
    /// The rim lies at .45 of size, just above the .42 and .4 where the callers let blades and stem
    /// begin.
    /// </summary>
    static void Pot(Stage s, float size, SKColor color)
    {
        using var pot = Poly(3, P(-size * .2f, -size * .45f), P(size * .2f, -size * .45f), P(size * .15f, 0), P(-size * .15f, 0));
        s.Part(pot, color, 1.5f);
    }
}
