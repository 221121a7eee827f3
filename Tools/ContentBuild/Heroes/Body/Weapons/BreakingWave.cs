/*
 * Paints two waves and the spray above them, from back to front. Draw sends the far wave through
 * Water and Foam before it starts on the near one, so the near one covers it, and adds the drops
 * last. Both waves are Ribbons, and the currents, threads and foam are placed by how far along and
 * across the band they lie, so they follow its bends. DarkEdge multiplies each distance across,
 * which ties the dark and light sides to the band itself.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sea breaks on the anchor. Where the wave is thin, light comes through it.</summary>
static class BreakingWave
{
    static readonly SKColor _deep = Tone.Hex("0F4FA8"), _blue = Tone.Hex("1C86DC"), _clear = Tone.Hex("46D2E0"), _thin = Tone.Hex("B6FBE8"),
        _shade = Tone.Hex("9CCBF0");

    public static void Draw(SKCanvas c)
    {
        // Nine points and nine widths belong together; the 0 at either end lets the wave run out
        // in a point.
        var far = new Ribbon(Curve.Points("0,392 -180,345 -380,268 -540,140 -600,-20 -570,-150 -480,-190 -420,-140 -430,-90"),
            Ribbon.Widths(0, 30, 46, 48, 40, 30, 20, 10, 0));
        Water(c, far, new(-160, 360), new(-520, -140));
        Foam(c, far);
        var wave = new Ribbon(Curve.Points("-40,420 110,392 216,306 244,204 206,124 138,112 104,158 130,194 156,178"),
            Ribbon.Widths(0, 26, 46, 44, 32, 23, 16, 9, 0));
        Water(c, wave, new(60, 420), new(190, 110));
        Foam(c, wave);
        foreach (var (x, y, size, turn) in new[] { (86f, 62f, 11f, -38f), (60, 88, 7, -52), (50, 122, 5, -74), (112, 44, 6, -22), (140, 36, 4, -6),
            (72, 48, 5, -40), (232, 70, 6, 40), (252, 92, 4, 56) })
            c.Move(x, y, () => Drop(c, size), turn: turn);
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
                // The inner edge only wavers, while sin(t * PI) opens the outer one towards the
                // middle and closes it at the ends. For the first current at t .5 they lie at
                // about .40 and 1.03.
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
            // Both edges share one wobble, so only the last term sets the width: 0 where the
            // thread starts, .2 where it ends.
            using var thread = wave.Slice(from, to, t => dark * (across + .07f * MathF.Sin(t * 50)),
                t => dark * (across + .07f * MathF.Sin(t * 50) + .2f * (t - from) / (to - from)));
            c.Fill(thread, Tone.White.Fade(.85f));
        }
        using var foam = Crest(wave);
        c.Line(foam, _clear.Mix(_blue, .5f), 3);
        c.Fill(foam, Tone.White);
        c.Inside(foam, () =>
        {
            // churned up in heaps, each of which hides the foot of the one behind it
            foreach (var (at, across, size) in new[] { (.46f, .5f, 22f), (.53f, .2f, 24), (.6f, .5f, 30), (.67f, .2f, 26), (.73f, .6f, 22), (.79f, .2f, 15) })
            {
                var heap = wave.Point(at, dark * across);
                c.Spot(heap.X + size * .2f, heap.Y + size * .5f, size, size * .8f, _shade, .1f);
                c.Spot(heap.X - size * .2f, heap.Y - size * .3f, size * .9f, size * .75f, Tone.White, .5f);
            }
        });
        c.Crescent(foam, new(-3, -5), _shade);
    }

    /// <summary>Ragged: water bursts in large heaps, and these in small ones.</summary>
    static SKPath Crest(Ribbon wave)
    {
        const int bursts = 60;
        var foam = new SKPath();
        for (var i = 0; i < bursts; i++)
        {
            // The remainders scatter the bursts without a random source, so each run gives the
            // same foam. For i 30, along is .5 and chance about .54: the disc lies at .62 along
            // the wave, with a radius of about 17.
            var (along, chance) = ((float)i / bursts, i * .6180340f % 1);
            var at = wave.Point(.37f + .5f * along, wave.DarkEdge * (.45f + .85f * (i * .7548777f % 1)));
            using var burst = Geo.Disc(at.X, at.Y, (5 + 17 * MathF.Sin(along * MathF.PI)) * (.45f + .6f * chance));
            // Op returns a new path, so the old one is disposed of before it is replaced. The last
            // union goes to the caller, who has to dispose of it.
            var whole = foam.Op(burst, SKPathOp.Union);
            foam.Dispose();
            foam = whole;
        }
        return foam;
    }

    /// <summary>Flung upwards, it trails a tail.</summary>
    static void Drop(SKCanvas c, float size)
    {
        // The round end is at -size and the tail at 1.9 * size: a drop of 11 reaches from -11 to
        // 20.9.
        using var drop = Curve.Both($"0,{-size} {size * .62f},{-size * .5f} {size * .6f},{size * .3f} 0,{size * 1.9f}!");
        c.Line(drop, _blue, 2);
        c.Fill(drop, Tone.White, _thin, _clear);
    }
}
