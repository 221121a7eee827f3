/*
 * Covers a wide area with one diamond painted over and over, in two tones that alternate by row.
 * Draw mixes the colours and sets the places, and Pad paints a single diamond around 0,0.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A padded cover from above: every diamond swells between its seams.</summary>
static class Quilt
{
    const int Cell = 92;

    public static void Draw(SKCanvas c, SKColor colour)
    {
        var cloth = Shades.Of(colour);
        var (seam, gleam) = (cloth.Shade.Mix(cloth.Line, .3f), cloth.Light.Mix(Tone.White, .45f));
        c.Fill(Geo.Round(new(-900, -900, 900, 900), 0), seam);
        // Rows lie half a cell apart and odd ones are shifted by half a cell, so the diamonds meet
        // edge to edge. The mask gives 1 for negative odd rows too, where % would give -1: row
        // -11, column 0 lands at 46,-506.
        for (var row = -12; row <= 12; row++)
            for (var column = -8; column <= 8; column++)
                c.Move((column + (row & 1) * .5f) * Cell, row * Cell * .5f,
                    () => Pad(c, row % 2 == 0 ? colour : colour.Mix(Tone.Hex("C8A8FF"), .3f), seam, gleam));
    }

    static void Pad(SKCanvas c, SKColor cloth, SKColor seam, SKColor gleam)
    {
        const float half = Cell * .5f;
        using var pad = Curve.Poly(0, -half, half, 0, 0, half, -half, 0);
        c.Fill(pad, new SKPoint(-half * .5f, -half * .6f), new SKPoint(half * .5f, half * .6f), cloth.Mix(gleam, .45f), cloth, cloth.Mix(seam, .5f));
        c.Spot(-7, -9, 25, 20, gleam.Fade(.6f), .2f);
        // Five dashes on each upper edge; the lower edges get theirs from the diamonds below. For
        // side 1 and stitch .5 a dash runs from 23,-23 to 27.6,-18.4, both on the line from the
        // top corner to the right one.
        foreach (var side in new[] { -1, 1 })
            for (var stitch = .1f; stitch < 1; stitch += .2f)
                c.Trace($"{side * half * stitch},{-half * (1 - stitch)}! {side * half * (stitch + .1f)},{-half * (.9f - stitch)}!", gleam.Fade(.9f), 2);
    }
}
