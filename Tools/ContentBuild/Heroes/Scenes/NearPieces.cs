/*
 * Paints large, simple shapes for the foreground of a scene, chosen by key from a table. Most
 * entries come from Around, which strews five copies of one shape about 0, 0 and tints, sizes and
 * turns them, while the shape's own method draws a single copy around its own 0, 0. The lantern is
 * a painter by itself. A colour from the layer goes before the usual one of the entry.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is so near to us that it is out of focus: a few large things around 0, 0, which is a corner of the picture.</summary>
static class NearPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["nearLeaves"] = Around(Leaf, "5FBF6A"), ["nearStars"] = Around(Star, "FFD860"), ["nearLamps"] = Around(Lamp, "FFC870"),
        ["nearGears"] = Around(Gear, "E8A840"), ["nearHearts"] = Around(Heart, "FF7AB4"), ["nearLantern"] = Lantern,
    };

    static readonly SKColor _iron = Tone.Hex("4A2A5A");

    /// <summary>
    /// Runs while All is being set up, when _iron further down has no value yet, so it only keeps
    /// its arguments; colours are worked out once the returned painter is called.
    /// </summary>
    static Action<SKCanvas, SceneLayer> Around(Action<SKCanvas, SKColor> one, string usual) => (c, layer) =>
    {
        var colour = layer.Or(Tone.Hex(usual));
        // The index sets tint and turn: 0 and 3 keep the plain colour, 1 leans to dusk by .12, 2
        // to white by .24 and 4 by .12, at turns of -40, 27, 94, 161 and 228. The largest comes
        // last and lies on top.
        foreach (var (i, (x, y, size)) in new[] { (-96f, -64f, .62f), (88, -92, .74f), (-150, 30, .8f), (150, 26, .7f), (-16, -30, 1.1f) }.Index())
            c.Move(x, y, () => one(c, colour.Mix(i % 2 == 0 ? Tone.White : Tone.Dusk, .12f * (i % 3))), size, i * 67 - 40);
    };

    static void Leaf(SKCanvas c, SKColor colour)
    {
        using var leaf = Curve.Closed($"0,-96! 44,-40 34,44 0,92! -34,44 -44,-40");
        // Follows the right edge of the leaf and returns near its middle, so a change to that edge
        // belongs in both outlines.
        using var half = Curve.Closed($"0,-96! 44,-40 34,44 0,92! 4,20 4,-40");
        c.Fill(leaf, colour.Mix(Tone.White, .25f), colour);
        c.Fill(half, colour.Mix(Tone.Hex("2A3A80"), .35f));
    }

    static void Star(SKCanvas c, SKColor colour)
    {
        using var star = Geo.Star(0, 0, 62, 5, .52f, 9);
        c.Fill(star, colour.Mix(Tone.White, .4f), colour);
    }

    /// <summary>A light far out of focus is a disc, brightest at its edge.</summary>
    static void Lamp(SKCanvas c, SKColor colour)
    {
        using var disc = Geo.Disc(0, 0, 52);
        c.Fill(disc, colour.Fade(.45f));
        c.Line(disc, colour.Fade(.4f), 5);
    }

    /// <summary>Of paper, and hangs from 0, 0.</summary>
    static void Lantern(SKCanvas c, SceneLayer layer)
    {
        var colour = layer.Or(Tone.Hex("FF7A3A"));
        using var paper = Curve.Closed($"0,30! 46,32 78,84 78,124 46,176 0,178! -46,176 -78,124 -78,84 -46,32");
        c.Glow(0, 104, 190, colour.Fade(.5f));
        c.Fill(paper, colour.Mix(Tone.Hex("C02A4A"), .4f));
        c.Inside(paper, () => c.Spot(0, 112, 74, 70, Tone.Hex("FFE48A"), .25f));
        foreach (var y in new[] { 62, 90, 118, 146 }) c.Stroke($"-80,{y - 8} 0,{y + 8} 80,{y - 8}", 4, colour.Mix(Tone.Hex("9A2A3A"), .6f).Fade(.7f), 1, 1);
        // These bars are 20 thick and cover the ends of the paper at 30 and 178.
        foreach (var y in new[] { 28, 180 }) c.Trace($"-36,{y}! 36,{y}!", _iron, 20);
        c.Trace($"0,-60! 0,20!", _iron, 5);
    }

    static void Gear(SKCanvas c, SKColor colour)
    {
        // Even-odd filling turns the inner circle into a hole.
        using var rim = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        rim.AddCircle(0, 0, 66);
        rim.AddCircle(0, 0, 24);
        using var wheel = rim.Detach();
        using var tooth = Curve.Poly(-13, -84, 13, -84, 18, -60, -18, -60);
        // Ten teeth, 36 degrees apart, close the round. Their feet reach in to 60, where the wheel
        // of 66 covers them afterwards.
        for (var i = 0; i < 10; i++) c.Move(0, 0, () => c.Fill(tooth, colour), turn: i * 36);
        c.Fill(wheel, colour.Mix(Tone.White, .35f), colour.Mix(Tone.Hex("7A3A5A"), .3f));
    }

    static void Heart(SKCanvas c, SKColor colour) => c.Icon("heart", 0, 0, 84, colour);
}
