/*
 * Paints a brocade sash in two independent steps: Front decorates the band whose outline the
 * caller supplies, and an instance's Draw adds a tail and a loop at each side of the waist. Both
 * pieces are written for the right side, outward from the half width, and mirrored for the left.
 * Brocade gives them their shared cloth, and Silk keeps bow and band in one colour.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A sash of brocade is tied behind the waist, and its loops are seen on both sides.</summary>
sealed class ObiBow(Shades lining)
{
    static readonly Shades Silk = Shades.Of(Tone.Hex("D94AA4"));

    /// <param name="waist">half its width</param>
    public void Draw(SKCanvas c, float waist)
    {
        foreach (var side in new[] { -1, 1 })
            c.Move(0, 0, () =>
            {
                // The tail goes first, so that the loop covers its upper end.
                Tail(c, waist);
                Loop(c, waist, side < 0);
            }, mirror: side < 0);
    }

    /// <summary>The same brocade goes round the waist, between golden edges.</summary>
    public static void Front(SKCanvas c, SKPath sash, float w)
    {
        c.Part(sash, Silk, 2.4f, .6f);
        c.Inside(sash, () =>
        {
            // Places across are shares of the half width, so the blossoms spread with a wider
            // waist.
            foreach (var (x, y) in new[] { (-.78f, 358f), (-.36f, 396f), (.4f, 356f), (.8f, 392f) })
                c.Move(w * x, y, () => Prints.Blossom(c, Tone.Hex("FFD88C")), .6f, y * 5);
            // The lines run 14 past the waist, so the clip and not their own ends finishes them at
            // the flank.
            foreach (var y in new[] { 0, 58 }) c.Trace($"{-w - 14},{342 + y} 0,{352 + y} {w + 14},{342 + y}", Tone.Gold, 5);
            c.Crescent(sash, new(-9, -2), Silk.Shade.Thin(.7f));
        });
    }

    void Loop(SKCanvas c, float w, bool mirrored)
    {
        // It reaches to w + 112 and the loop only to w + 94, which leaves the lining showing as an
        // outer rim.
        using var back = Curve.Closed($"{w - 20},366! {w + 40},306 {w + 96},290 {w + 112},318 {w + 106},384 {w + 84},410 {w + 30},396!");
        c.Part(back, lining, 2.8f, .6f);
        using var loop = Curve.Closed($"{w - 24},352! {w + 30},296 {w + 84},280! {w + 92},320 {w + 94},366 {w + 80},404! {w + 30},396 {w - 24},386!");
        Brocade(c, loop, w, mirrored);
        c.Trace($"{w + 79},284! {w + 87},320 {w + 89},366 {w + 76},400!", Tone.Gold, 6);
    }

    void Tail(SKCanvas c, float w)
    {
        using var tail = Curve.Closed($"{w - 30},376! {w + 10},384 {w + 48},446 {w + 74},520! {w + 44},516! {w + 20},540! {w - 10},470");
        Brocade(c, tail, w, false);
        c.Trace($"{w + 76},514! {w + 44},508! {w + 18},533!", Tone.Gold, 6);
    }

    void Brocade(SKCanvas c, SKPath shape, float w, bool mirrored)
    {
        c.Part(shape, Silk, 2.8f, 0);
        c.Inside(shape, () =>
        {
            // One list serves both shapes, and the clip picks from it: the centres at 318 to 374
            // fall on the loop, those at 430 and 488 on the tail.
            foreach (var (x, y, size) in new[] { (62f, 318f, .8f), (30, 350, .55f), (70, 374, .7f), (20, 430, .6f), (46, 488, .75f) })
                c.Move(w + x, y, () => Prints.Blossom(c, Tone.Hex("FFD88C")), size, x);
            // all folds run into the knot
            c.Hanging(shape, Silk, mirrored, (22, $"{w + 84},300 {w + 30},336 {w - 30},364"), (20, $"{w + 90},390 {w + 36},380 {w - 30},374"),
                (22, $"{w + 40},520 {w + 20},450 {w - 10},384"));
            c.Edge(shape, Silk);
        });
    }
}
