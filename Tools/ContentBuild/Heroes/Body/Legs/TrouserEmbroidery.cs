using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What its owner has sewn on a pair of trousers with coloured thread.</summary>
sealed class TrouserEmbroidery(Ribbon leg, int side)
{
    /// <param name="across">from the middle of the leg, 0, to its outer edge, 1</param>
    SKPoint At(float along, float across) => leg.Point(along, -side * across);

    /// <summary>The lines of a railway map, with their stations.</summary>
    public void Railway(SKCanvas c)
    {
        foreach (var (colour, stops) in new[]
        {
            (Tone.Hex("E8503A"), new[] { (.05f, .72f), (.2f, .72f), (.28f, .3f), (.44f, .3f), (.6f, .3f), (.7f, .66f), (.86f, .66f) }),
            (Tone.Hex("2E86E0"), [(.1f, .1f), (.2f, .2f), (.3f, .72f), (.44f, .72f), (.6f, .72f), (.7f, .16f), (.86f, .16f)]),
        })
        {
            var points = stops.Select(stop => At(stop.Item1, stop.Item2)).ToArray();
            c.Fill(new Ribbon(points, _ => 3.6f).Outline, colour);
            foreach (var stop in points[1..])
            {
                using var station = Geo.Disc(stop.X, stop.Y, 5);
                c.Line(station, Tone.Night, 3.6f);
                c.Fill(station, Tone.White);
            }
        }
    }

    /// <summary>Wheels that turn each other.</summary>
    public void Clockwork(SKCanvas c, Shades metal)
    {
        foreach (var (along, across, size, teeth) in new[] { (.15f, -.16f, 40f, 10), (.7f, .2f, 34, 9), (.79f, -.3f, 20, 7) })
        {
            var at = At(along, across);
            using var wheel = Cogs.Pierced(size, teeth, size * .4f);
            using var cog = wheel.Moved(at.X, at.Y);
            c.Line(cog, metal.Line, 2.6f);
            c.Fill(cog, metal.Base);
            c.Crescent(cog, new(3, 3), metal.Light);
        }
    }

    /// <summary>A way over the map, in long stitches from the hip to the mark on the knee and on to the shoe.</summary>
    public void Route(SKCanvas c, SKColor thread)
    {
        foreach (var way in (SKPoint[][])
        [
            [At(.07f, .1f), At(.15f, -.3f), At(.24f, .2f), At(.33f, -.2f), At(.4f, 0)], [At(.62f, 0), At(.7f, .3f), At(.8f, -.2f)],
        ])
        {
            var route = new Ribbon(way, _ => 4);
            for (var at = 0f; at < 1; at += 24 / route.Length)
                using (var stitch = route.Slice(at, MathF.Min(1, at + 14 / route.Length), _ => -1, _ => 1)) c.Fill(stitch, thread);
        }
    }

    /// <summary>Flames lick up from the hem of shorts.</summary>
    public void Flames(SKCanvas c, float hem)
    {
        foreach (var (share, tone) in new[] { (1f, Tone.Hex("F0384A")), (.7f, Tone.Hex("FF9A2E")), (.4f, Tone.Hex("FFE45A")) })
            foreach (var (foot, tip, high) in new[]
            {
                (.9f, .98f, .09f), (.56f, .7f, .14f), (.2f, .3f, .1f), (-.16f, 0f, .15f), (-.52f, -.4f, .1f), (-.88f, -.74f, .13f),
            })
            {
                var rise = high * share;
                c.Fill(new Ribbon([At(hem + .01f, foot), At(hem - rise * .4f, foot - .08f), At(hem - rise * .75f, tip), At(hem - rise, tip - .08f)],
                    Ribbon.Widths(15 * share, 14 * share, 7 * share, 0)).Outline, tone);
            }
    }
}
