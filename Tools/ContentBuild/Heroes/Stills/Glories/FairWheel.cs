using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The great wheel of a fair at dusk, with lamps along its rim.</summary>
static class FairWheel
{
    const int Cabins = 14;

    static readonly SKColor _iron = Tone.Hex("3A1E6A"), _lamp = Tone.Hex("FFF6C0"), _gold = Tone.Hex("FFC04A");

    static readonly SKColor[] _paints = [.. new[] { "FF5A7A", "FFB83A", "3AC8E0", "A86AF0" }.Select(Tone.Hex)];

    public static void Draw(SKCanvas c, SKPoint at, float radius) => c.Move(at.X, at.Y, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 1.5f, Tone.Hex("FF9A7A").Fade(.8f)));
        foreach (var side in new[] { -1, 1 })
        {
            c.Trace($"0,0! {side * .42f},1.4!", _iron, .05f);
            c.Trace($"{side * .008f},0! {side * .428f},1.4!", _gold.Fade(.7f), .01f);
        }
        using (var inside = Geo.Disc(0, 0, .98f))
            c.Fill(inside, new SKPoint(.4f, -1), new SKPoint(-.4f, 1), Tone.Hex("FFF4D0").Fade(.85f), Tone.Hex("FFC8B0").Fade(.7f), Tone.Hex("F08AB8").Fade(.5f));
        for (var i = 0; i < Cabins * 2; i++)
            c.Move(0, 0, () => c.Trace($"0,-.1! 0,-.96!", _iron.Fade(i % 2 == 0 ? .9f : .5f), i % 2 == 0 ? .016f : .009f), turn: 180f * i / Cabins);
        foreach (var (far, wide) in new[] { (.98f, .034f), (.84f, .02f), (.3f, .02f) })
        {
            using var ring = Geo.Disc(0, 0, far);
            c.Line(ring, _iron, wide * 1.9f);
            c.Line(ring, _gold, wide);
        }
        for (var i = 0; i < Cabins * 4; i++)
            c.Move(0, 0, () => c.Spot(0, -.98f, .017f, .017f, _lamp, .9f), turn: 90f * i / Cabins);
        for (var i = 0; i < Cabins; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Cabins);
            c.Move(sin * .98f, -cos * .98f, () => Cabin(c, _paints[i % _paints.Length]), .115f);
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
        c.Line(body, _iron, .14f);
        c.Fill(roof, new SKPoint(1, 0), new SKPoint(-1, 0), Tone.White, paint.Mix(Tone.White, .5f), paint);
        c.Line(roof, _iron, .14f);
    }
}
