/*
 * Draw puts three things down through Lying, which paints a soft shadow, sets place, flattening
 * and turn, and then calls the thing's own method. Scallop, Starfish and Snail draw round 0 at
 * full size and know nothing of where they lie. The shadow is painted before the transform, so it
 * stays level however the thing is turned.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What the sea has left on the sand: a scallop at 0, a starfish beside it, and a small snail's house.</summary>
static class Seashells
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Lying(c, 0, 0, 1, -14, Scallop);
        Lying(c, -104, 14, .8f, 20, Starfish);
        Lying(c, 74, 22, .7f, 30, Snail);
    }

    /// <summary>One looks at the ground from the side, and what lies there is half sunk in.</summary>
    static void Lying(SKCanvas c, float x, float y, float size, float turn, Action<SKCanvas> thing)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(x + 8, y + 14 * size, 56 * size, 19 * size, Tone.Hex("8A5A6A"), .5f), 2);
        c.Save();
        c.Translate(x, y);
        // Scale stands before the turn, so a point is turned first and then flattened, straight
        // down in the picture; the other way round, the flattening would tilt with the thing. At
        // size .8 the starfish is scaled by .576 in height.
        c.Scale(size, size * .72f);
        c.RotateDegrees(turn);
        thing(c);
        c.Restore();
    }

    static void Scallop(SKCanvas c)
    {
        var shell = Shades.Of(Tone.Hex("FFB09A"));
        c.Part($"-16,34! -20,22 0,18 20,22 16,34!", shell, .4f);
        using var fan = Curve.Closed("0,34! -30,14 -46,-14 -38,-24 -32,-36 -20,-38 -11,-46 0,-42 11,-46 20,-38 32,-36 38,-24 46,-14 30,14");
        c.Part(fan, shell, 2.6f, .7f);
        c.Inside(fan, () =>
        {
            for (var rib = -4; rib <= 4; rib++)
            {
                c.Stroke($"0,34 {rib * 6},0 {rib * 11.5f},-46", 6, Tone.Hex("FFF0DC"), .8f, .3f);
                c.Stroke($"2,34 {rib * 6 + 3},0 {rib * 11.5f + 5.5f},-46", 2.4f, shell.Line.Fade(.55f), .8f, .2f);
            }
            foreach (var size in new[] { 36, 52, 66 })
            {
                // Goes round the hinge at 34, and the clip leaves an arc of it: size 36 crosses
                // the middle at 34 - 36 = -2.
                using var year = Curve.Oval(0, 34, size, size);
                c.Line(year, Tone.Hex("E0607A").Fade(.4f), 4);
            }
        });
    }

    static void Starfish(SKCanvas c)
    {
        var skin = Shades.Of(Tone.Hex("FF8A4A"));
        using var star = Geo.Star(0, 0, 50, 5, .42f, 9);
        c.Part(star, skin, 2.6f, .7f);
        for (var arm = 0; arm < 5; arm++)
            c.Move(0, 0, () =>
            {
                // Dots shrink and close in towards the tip, from 9 aside and 6 up to 3 aside and
                // 39.6 up.
                for (var i = 0; i < 7; i++)
                    foreach (var side in new[] { -1, 0, 1 })
                        c.Spot(side * (9 - i), -6 - i * 5.6f, 2.6f - i * .16f, 2.4f - i * .16f, side == 0 ? Tone.Hex("FFF0C0") : Tone.Hex("FFC890"), .6f);
            }, turn: arm * 72);
    }

    static void Snail(SKCanvas c)
    {
        var shell = Shades.Of(Tone.Hex("F4E4D8"));
        // The smallest comes first, so that a larger turn covers the edge of the one before: the
        // second begins at -32.4, and the first ends at -29.1.
        foreach (var (x, size) in new[] { (-34f, 7f), (-24, 12), (-10, 18), (9, 25) })
        {
            using var turn = Curve.Oval(x, 0, size * .7f, size);
            c.Part(turn, shell, 2.4f, .5f);
            c.Stroke($"{x + size * .2f},{-size} {x + size * .45f},0 {x + size * .2f},{size}", 4, Tone.Hex("C87A5A").Fade(.7f), .5f, .3f);
        }
        c.Spot(19, 5, 9, 14, Tone.Hex("8A4A5A"), .6f);
    }
}
