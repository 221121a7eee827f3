using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sea breaks on the anchor. Where the wave is thin, light comes through it.</summary>
static class BreakingWave
{
    static readonly SKColor _deep = Tone.Hex("0F4FA8"), _blue = Tone.Hex("1C86DC"), _clear = Tone.Hex("46D2E0"), _thin = Tone.Hex("B6FBE8"),
        _shade = Tone.Hex("9CCBF0");

    public static void Draw(SKCanvas c)
    {
        Water(c, new(Curve.Points("0,424 -130,380 -214,300 -236,216"), Ribbon.Widths(0, 26, 26, 0)), new(0, 424), new(-236, 216));
        var wave = new Ribbon(Curve.Points("-40,420 110,392 216,306 244,204 206,124 138,112 104,158 130,194 156,178"),
            Ribbon.Widths(0, 26, 46, 44, 32, 23, 16, 9, 0));
        Water(c, wave, new(60, 420), new(190, 110));
        Foam(c, wave);
        foreach (var (x, y, radius) in new[] { (88f, 66f, 10f), (52, 104, 6), (236, 66, 7), (262, 96, 4), (118, 44, 4) }) Drop(c, x, y, radius);
    }

    static void Water(SKCanvas c, Ribbon band, SKPoint root, SKPoint crest)
    {
        using var water = band.Outline;
        c.Soft(water, _clear.Fade(.4f), 7);
        c.Line(water, _deep, 3);
        c.Fill(water, root, crest, _deep, _blue, _clear, _thin);
        var dark = band.DarkEdge;
        c.Inside(water, () =>
        {
            foreach (var (from, to, speed, tone) in new[] { (.5f, 1.1f, 9f, _deep.Fade(.5f)), (.2f, .34f, 12, _deep.Fade(.34f)),
                (-.2f, .06f, 10, _thin.Fade(.7f)), (-.62f, -.5f, 13, _deep.Fade(.3f)), (-1.1f, -.8f, 8, Tone.White.Fade(.85f)) })
            {
                using var current = band.Slice(.04f, .96f, t => dark * (from + .1f * MathF.Sin(t * speed)),
                    t => dark * (from + (to - from) * MathF.Sin(t * MathF.PI) + .1f * MathF.Sin(t * speed + 1)));
                c.Fill(current, tone);
            }
        });
    }

    /// <summary>It lies along the crest in lobes that overlap, and runs down the back of the wave in threads.</summary>
    static void Foam(SKCanvas c, Ribbon wave)
    {
        var dark = wave.DarkEdge;
        foreach (var (from, to, across) in new[] { (.2f, .5f, .62f), (.28f, .56f, .3f), (.36f, .6f, 0f) })
        {
            using var thread = wave.Slice(from, to, t => dark * (across + .07f * MathF.Sin(t * 50)),
                t => dark * (across + .07f * MathF.Sin(t * 50) + .2f * (t - from) / (to - from)));
            c.Fill(thread, Tone.White.Fade(.85f));
        }
        var lobes = new[] { (.38f, 1.05f, 8f), (.42f, .9f, 13), (.46f, 1.1f, 19), (.5f, .7f, 17), (.54f, 1.15f, 25), (.59f, .8f, 21), (.635f, 1.2f, 28),
            (.68f, .7f, 20), (.715f, 1.2f, 22), (.75f, .6f, 16), (.785f, 1.1f, 14), (.82f, .8f, 10), (.85f, 1, 6) };
        var discs = Array.ConvertAll(lobes, lobe =>
        {
            var at = wave.Point(lobe.Item1, dark * lobe.Item2);
            return Geo.Disc(at.X, at.Y, lobe.Item3);
        });
        using var foam = discs.Aggregate(static (a, b) => a.Op(b, SKPathOp.Union) ?? a);
        c.Line(foam, _blue, 3.4f);
        c.Fill(foam, Tone.White);
        c.Inside(foam, () =>
        {
            foreach (var disc in discs)
            {
                c.Fill(disc, Tone.White);
                c.Crescent(disc, new(-disc.Bounds.Width * .08f, -disc.Bounds.Width * .12f), _shade.Mix(Tone.White, .35f));
            }
        });
        c.Crescent(foam, new(-3, -6), _shade);
        foreach (var disc in discs) disc.Dispose();
    }

    static void Drop(SKCanvas c, float x, float y, float radius)
    {
        using var drop = Geo.Disc(x, y, radius);
        c.Line(drop, _blue, 2.4f);
        c.Fill(drop, Tone.White, _clear);
    }
}
