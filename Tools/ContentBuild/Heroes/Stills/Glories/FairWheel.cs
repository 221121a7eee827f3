/*
 * Draws a wheel in units of its own radius: Draw moves to the hub and scales by radius, so 1 is
 * about the rim and the line widths are fractions of it. Spokes, lamps and cabins are all counted
 * from Cabins, which keeps them aligned when it changes. Cabin works in a smaller scale of its
 * own, from the point where it hangs.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The great wheel of a fair at dusk, with lamps along its rim.</summary>
static class FairWheel
{
    const int Cabins = 8;

    static readonly SKColor _iron = Tone.Hex("4A2A84"), _lamp = Tone.Hex("FFF6C0"), _gold = Tone.Hex("FFC04A");

    static readonly SKColor[] _paints = [.. new[] { "F07A9A", "F8B46A", "6AC0DC", "B084E4" }.Select(Tone.Hex)];

    public static void Draw(SKCanvas c, SKPoint at, float radius) => c.Move(at.X, at.Y, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 1.3f, Tone.Hex("FF9A7A").Fade(.4f)));
        foreach (var side in new[] { -1, 1 })
        {
            // The legs end at 1.4, below the lowest cabin, whose floor is at .98 + 1.6 * .08,
            // about 1.11.
            c.Trace($"0,0! {side * .42f},1.4!", _iron, .034f);
            c.Trace($"{side * .008f},0! {side * .428f},1.4!", _gold.Fade(.5f), .008f);
        }
        using (var inside = Geo.Disc(0, 0, .98f))
            c.Fill(inside, new SKPoint(.4f, -1), new SKPoint(-.4f, 1), Tone.Hex("FFE0C0").Fade(.24f),
                Tone.Hex("FFB0B0").Fade(.3f), Tone.Hex("F08AB8").Fade(.2f));
        // Sixteen spokes stand 22.5 degrees apart. The even ones point at the cabins, 45 degrees
        // apart, and are stronger. The 180f matters: in whole numbers the first turn would be 22.
        for (var i = 0; i < Cabins * 2; i++)
            c.Move(0, 0, () => c.Trace($"0,-.1! 0,-.96!", _iron.Fade(i % 2 == 0 ? .8f : .45f), i % 2 == 0 ? .009f : .006f), turn: 180f * i / Cabins);
        foreach (var (far, wide) in new[] { (.98f, .024f), (.87f, .012f), (.3f, .012f) })
        {
            using var ring = Geo.Disc(0, 0, far);
            c.Line(ring, _iron, wide * 1.5f);
            c.Line(ring, _gold, wide);
        }
        for (var i = 0; i < Cabins * 4; i++)
            c.Move(0, 0, () => c.Spot(0, -.98f, .013f, .013f, _lamp, .9f), turn: 90f * i / Cabins);
        for (var i = 0; i < Cabins; i++)
        {
            // Cabins are placed by sine and cosine and not by a turn, so they stay upright. Number
            // 0 is at the top, and number 2 at (.98, 0), on the right.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Cabins);
            c.Move(sin * .98f, -cos * .98f, () => Cabin(c, _paints[i % _paints.Length]), .08f);
        }
    }, radius);

    /// <summary>It hangs from the rim.</summary>
    static void Cabin(SKCanvas c, SKColor paint)
    {
        using var body = Curve.Closed($"-.8,.3! .8,.3! .74,1.3 .4,1.6 -.4,1.6 -.74,1.3");
        using var roof = Curve.Closed($"-1,.34! -.6,-.1 0,-.3 .6,-.1 1,.34!");
        using var window = Geo.Round(Geo.Box(-.56f, .46f, 1.12f, .5f), .1f);
        c.Fill(body, new SKPoint(.8f, 0), new SKPoint(-.8f, 1.4f), paint.Mix(Tone.White, .35f), paint, paint.Mix(_iron, .45f));
        c.Fill(window, _lamp, _gold);
        c.Line(body, _iron, .09f);
        c.Fill(roof, new SKPoint(1, 0), new SKPoint(-1, 0), Tone.White, paint.Mix(Tone.White, .5f), paint);
        c.Line(roof, _iron, .09f);
    }
}
