/*
 * Paints a tied bundle from back to front: ground, body, pattern, then the knot with its two ears.
 * Folds and blossoms are clipped to the body, and one wash darkens them together, so that the
 * pattern seems to lie in the cloth. The knot follows outside that clip and hides the place where
 * the folds meet.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What was found has been brought in a cloth of silk with painted plum blossoms.</summary>
static class SilkBundle
{
    static readonly Shades _silk = Shades.Of(Tone.Hex("8A4CC8")), _lining = Shades.Of(Tone.Hex("FFC45A"));

    public static void Draw(SKCanvas c) => c.Move(128, 728, () =>
    {
        c.Ground(16, -2, 142, 20, Tone.Hex("5A2A58").Fade(.9f), .6f);
        using var body = Curve.Closed("-112,-10 -118,-60 -96,-100 -30,-116 30,-116 96,-100 118,-60 112,-10 90,2 -90,2");
        c.Part(body, _silk, 3, .5f);
        c.Inside(body, () =>
        {
            Folds(c);
            // The x serves a second time as the turn, so the blossom at -78 leans by -78 degrees,
            // and moving one sideways also turns it.
            foreach (var (x, y, size) in new[] { (-78, -52, 1f), (-36, -18, .7f), (84, -38, 1.05f), (34, -24, .8f), (-98, -8, .7f), (62, -84, .6f) })
                c.Move(x, y, () => Blossom(c), size, x);
            c.Wash(SKBlendMode.Multiply, new SKPoint(-30, -130), new SKPoint(50, 10), Tone.White, Tone.White, Tone.Hex("A88CC8"));
        });
        Knot(c);
    });

    static void Blossom(SKCanvas c)
    {
        // Five petals at 72 degrees make the full round. Their middles are about 14 apart, less
        // than their width of 18, so neighbours overlap.
        for (var petal = 0; petal < 5; petal++)
            c.Move(0, 0, () =>
            {
                using var round = Curve.Oval(0, -12, 9, 9);
                c.Fill(round, Tone.White, Tone.Hex("FFB4CC"));
                c.Trace($"0,-2! 0,-11!", Tone.Hex("E85A88"), 1.4f);
                c.Spot(0, -12, 1.8f, 1.8f, Tone.Hex("FFC83A"), .8f);
            }, turn: petal * 72);
        c.Spot(0, 0, 4, 4, Tone.Hex("FFC83A"), .7f);
    }

    /// <summary>All of them are pulled up to the knot.</summary>
    static void Folds(SKCanvas c)
    {
        // The bow sets how far a fold leans at its top and bends on its way. For -106, -34, -30 it
        // runs from -12, -112 by way of -68, -78 to -106, -34.
        foreach (var (x, y, bow) in new[] { (-106, -34, -30), (-62, -4, -18), (-18, 0, -6), (30, 0, 8), (74, -6, 22), (108, -40, 34) })
        {
            c.Stroke($"{bow * .4f},-112 {(x + bow) * .5f},-78 {x},{y}", 17, _silk.Shade.Fade(.7f), .3f, .05f);
            c.Stroke($"{bow * .4f + 5},-112 {(x + bow) * .5f + 9},-80 {x * .9f + 10},{y - 14}", 6, _silk.Light.Fade(.75f), .3f, .05f);
        }
    }

    static void Knot(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(6, -94, 70, 22, Tone.Hex("5A2A88").Fade(.7f), .3f), 3);
        // A factor for x that mirrors the ear, its hem and its folds; heights stay as they are.
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = Curve.Closed(FormattableString.Invariant(
                $"{side * 8},-114 {side * 30},-142 {side * 66},-162 {side * 112},-164! {side * 96},-130 {side * 52},-100 {side * 10},-102"));
            using var hem = Curve.Closed(FormattableString.Invariant($"{side * 82},-165 {side * 112},-164! {side * 98},-133! {side * 93},-150"));
            c.Part(ear, _silk, 3, .5f);
            c.Inside(ear, () => c.Part(hem, _lining, 2, .3f));
            c.Stroke($"{side * 14},-108 {side * 46},-118 {side * 84},-144", 7, _silk.Shade.Fade(.8f), .3f, .05f);
            c.Stroke($"{side * 18},-116 {side * 42},-138 {side * 72},-152", 4, _silk.Light, .4f, .05f);
        }
        // After the ears, to cover the inner ends of both.
        using var knot = Curve.Closed("-20,-122 0,-130 21,-121 24,-104 12,-90 -12,-90 -23,-104");
        c.Part(knot, _silk, 3, .5f);
        c.Stroke($"-14,-116 0,-108 15,-96", 5, _silk.Shade, .4f, .1f);
        c.Stroke($"-10,-121 4,-118 17,-108", 4, _silk.Light, .4f, .1f);
    }
}
