/*
 * Draws a plump striped pillow in a fixed linen colour, with its piping, patch border and letters
 * in the shades the caller passes. Draw fills the outline, lays stripes, folds and shade inside
 * it, and ends with the piping and the sewn patch, so that each step covers the one before.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu's. Fat and soft, it is dragged along by one corner.</summary>
static class StripedPillow
{
    static readonly Shades _linen = Shades.Of(Tone.Hex("FBF3E6"));

    /// <summary>
    /// The innermost shift brings the corner at -226,-182 to -41,2, close to the origin, so the
    /// turn by 30 swings the pillow about the corner it hangs from.
    /// </summary>
    public static void Draw(SKCanvas c, Shades trim) => c.Move(0, 0, () => c.Move(0, -8, () => c.Move(185, 184, () =>
    {
        using var shape = Curve.Closed($@"-226,-182 -211,-194 -172,-162 -112,-132 0,-124 96,-122 136,-138 158,-144 172,-132 166,-106 168,-74 204,12 186,92
            192,132 186,156 160,164 136,156 100,170 0,200 -100,170 -140,162 -168,162 -180,144 -172,122 -170,92 -190,0 -170,-92 -202,-150");
        c.Part(shape, _linen, 3, 0);
        c.Inside(shape, () =>
        {
            Stripes(c);
            var relief = new PuppetRelief(shape, .7f, mirrored: true);
            // the longest folds come from the corner by which it hangs
            foreach (var (x0, y0, x1, y1, x2, y2, wide) in new[] { (-234f, -203f, -84f, -84f, 6f, -34f, 58f), (-234, -203, -50, -112, 50, -96, 46),
                (-234, -203, -124, -40, -98, 56, 48), (150, 126, 108, 90, 62, 62, 44), (-146, 126, -104, 98, -50, 84, 40), (146, -122, 112, -84, 90, -34, 36) })
                relief.Fold(new(x0, y0), new(x1, y1), new(x2, y2), wide, wide * .35f);
            relief.Light(c, _linen);
            // full as it is, it is dark beneath
            c.Crescent(shape, new(-64, -56), _linen.Shade.Thin(.4f));
            c.Crescent(shape, new(-30, -26), _linen.Shade.Mix(_linen.Line, .2f).Thin(.5f));
        });
        c.Line(shape, trim.Line, 9);
        c.Line(shape, trim.Base, 5);
        Sleep(c, trim);
    }), .92f, 30), mirror: true);

    /// <summary>Woven into the ticking, they bend round what is stuffed into it.</summary>
    static void Stripes(SKCanvas c)
    {
        // Ends lie 35 apart but middles 43, so outer stripes bow more: for i = 4 the line goes
        // from 140 at its ends to 178.9 in the middle, while i = 0 stays straight.
        for (var i = -4; i <= 4; i++)
        {
            var (end, middle) = (i * 35, i * 43);
            c.Trace($"{end},-170 {middle},-70 {middle * 1.04f},0 {middle},70 {end},170", Tone.Hex("A9B4EA"), 9);
            c.Trace($"{end + 9},-170 {middle + 10},-70 {middle * 1.04f + 10},0 {middle + 10},70 {end + 9},170", Tone.Hex("A9B4EA"), 2.6f);
        }
    }

    /// <summary>Sewn on, for whoever might ask.</summary>
    static void Sleep(SKCanvas c, Shades trim) => c.Move(24, 14, () =>
    {
        // Draw has already mirrored the whole pillow; mirroring the patch once more lets the
        // letters read the right way round.
        using var patch = Curve.Oval(0, 0, 78, 50);
        c.Throw(patch, 2, 5);
        c.Part(patch, Shades.Of(Tone.Hex("6A5AC0")), 2.4f, .6f);
        c.Line(patch, trim.Base, 4);
        foreach (var (x, y, size) in new[] { (-38, 12, 58), (2, 0, 44), (36, -12, 32) })
            c.Text("Z", x, y, new TextStyle(Weight.Black, size), trim.Base, Align.Center);
    }, turn: 30, mirror: true);
}
