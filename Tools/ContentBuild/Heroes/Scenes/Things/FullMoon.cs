/*
 * Paints a moon around 0, filled from white towards the given light. Everything after the disc
 * stays inside it: seas, patches, rays, the craters over them, and last a multiplied wash. That
 * wash is white except at its outer stop, and its centre lies up and to the left, so it darkens
 * the moon towards the lower right.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A ball of dust and rock: dark seas, craters whose rims catch the sun, and rays that reach far from the youngest one.</summary>
static class FullMoon
{
    const float Radius = 92;

    static readonly SKColor _sea = Tone.Hex("9C94CC"), _rim = Tone.Hex("FFFDF0");

    public static void Draw(SKCanvas c, SKColor light)
    {
        using var disc = Geo.Disc(0, 0, Radius);
        c.Fill(disc, Tone.White, light);
        c.Inside(disc, () =>
        {
            c.Layer(SKBlendMode.Multiply, () =>
            {
                foreach (var (x, y, wide, high) in new[] { (-34f, -34f, 30f, 25f), (2, -36, 22, 18), (26, -22, 20, 18), (42, 0, 16, 22), (62, -24, 10, 13),
                    (-54, 0, 22, 34), (-30, 22, 19, 15) })
                    c.Spot(x, y, wide, high, _sea.Fade(.45f), .72f);
            }, 2);
            c.Patches(.045f, .05f, 5, 8, .35f);
            // This centre has to match the first crater of the list below, which is drawn over the
            // place where the rays meet.
            Rays(c, -14, 58);
            var dice = new Random(12);
            foreach (var (x, y, r) in new[] { (-14f, 58f, 7f), (-36, -8, 5), (-56, -14, 4), (20, 44, 9), (36, 34, 7), (6, 26, 6), (44, 56, 6), (-40, 48, 8) })
                Crater(c, x, y, r);
            // The numbers come in the order x, y, radius from the fixed seed, so the moon is the
            // same on each run. A place such as 79,85 lies 116 from the middle, and the disc cuts
            // it off.
            for (var i = 0; i < 24; i++) Crater(c, dice.Next(-80, 80), dice.Next(-10, 86), 1.2f + 2.4f * dice.NextSingle());
            // it is round
            c.Wash(SKBlendMode.Multiply, new SKPoint(-16, -16), Radius * 1.26f, Tone.White, Tone.White, Tone.White, Tone.Hex("C4B8E4"));
        });
    }

    static void Rays(SKCanvas c, float x, float y)
    {
        // The remainders scatter the lengths without dice: ray 0 ends at 58, ray 1 at 58 + 53 =
        // 111, ray 2 at 58 + 36 = 94.
        for (var i = 0; i < 13; i++)
            c.Move(x, y, () => c.Stroke($"0,-6 1,-{30 + i * 37 % 40} 0,-{58 + i * 53 % 70}", 3.4f, _rim.Fade(.55f), .2f, .1f), turn: i * 28);
    }

    static void Crater(SKCanvas c, float x, float y, float r)
    {
        c.Spot(x, y, r, r * .92f, _sea.Fade(.5f), .6f);
        using var bowl = Geo.Disc(x, y, r);
        // Opposite offsets set the shade on one side of the bowl and the bright rim on the other;
        // both grow with r.
        c.Crescent(bowl, new(r * .3f, r * .34f), _sea.Fade(.6f));
        c.Crescent(bowl, new(-r * .24f, -r * .28f), _rim);
    }
}
