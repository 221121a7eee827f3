/*
 * Paints the skyline behind a scene, as an extension of the canvas. Skyline works from far to
 * near, and this order makes the depth: a veil of haze is laid over what is already there before
 * the next row of houses goes on top. The landmark stands between the far and the middle row, the
 * train between the middle and the near one. One random generator runs through clouds and houses,
 * so the same seed and settings give the same city.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Skyline;

/// <summary>The city, painted in layers from far to near: sky, clouds, three rows of houses, the train line.</summary>
static class City
{
    public static void Skyline(this SKCanvas c, Air air, float ground, int seed = 5, float tall = 1, float landmark = 905,
        float valley = 0)
    {
        // Handed on to the clouds and then to the three rows. An extra draw or a changed order of
        // calls alters what is painted after it.
        var r = new Random(seed);
        using var all = Round(Box(0, 0, Space.Width, Space.Height), 0);
        c.Fill(all, P(0, 0), P(0, ground), air.Sky);
        if (air.Stars) Stars(c, ground, seed);
        c.Glow(air.Sun.X, air.Sun.Y, 520, air.Glow.Fade(.7f));
        c.Glow(air.Sun.X, air.Sun.Y, 170, Tone.White.Fade(.55f));
        if (air.Disc > 0) Sun(c, air);
        if (air.Stars) Moon(c, air.Sun);
        Clouds.Bank(c, air, r, ground - 150 * tall);
        Clouds.Drift(c, air, r, ground);
        // From row to row the houses become broader and lower, at most 330, 235 and 185 high
        // before tall is applied, so the rows behind still show above those in front.
        new Towers(c, air, r, Distance.Far)
        {
            Ground = ground, Color = air.Far.Mix(air.Sky[^2], .4f), Width = (30, 70), Height = (120 * tall, 330 * tall), Valley = valley,
        }.Paint();
        Landmark(c, air, landmark, ground - 262 * tall, 112);
        // Must follow the far row and the landmark and precede the middle row, which is to stay
        // clear of this first veil.
        Haze(c, air, ground, 190 * tall);
        new Towers(c, air, r, Distance.Middle)
        {
            Ground = ground, Color = air.Far.Mix(air.Mid, .45f), Width = (44, 86), Height = (90 * tall, 235 * tall), Valley = valley,
        }.Paint();
        Train(c, air, ground - 92 * tall);
        Haze(c, air, ground, 110 * tall);
        new Towers(c, air, r, Distance.Near)
        {
            Ground = ground, Color = air.Mid, Width = (74, 130), Height = (40 * tall, 185 * tall), Valley = valley,
        }.Paint();
        c.Dots(all, P(0, ground * .55f), P(-300, -260), Tone.White.Fade(air.Stars ? .05f : .14f), 15);
    }

    static void Haze(SKCanvas c, Air air, float ground, float h)
    {
        using var veil = Round(Box(0, ground - h, Space.Width, h + 4), 0);
        // Both ends have the same colour and differ only in opacity, so the veil begins without a
        // visible edge. It ends 4 below the ground line.
        c.Fill(veil, air.Horizon.Fade(0), air.Horizon.Fade(.55f));
    }

    static void Sun(SKCanvas c, Air air)
    {
        using var disc = Disc(air.Sun.X, air.Sun.Y, air.Disc);
        c.Glow(air.Sun.X, air.Sun.Y, air.Disc * 1.7f, Tone.Hex("FFE0A0").Fade(.8f));
        c.Fill(disc, Tone.Hex("FFF6CE"), Tone.Hex("FFD488"), air.Sky[^2].Mix(Tone.Hex("FFB27A"), .5f));
    }

    static void Moon(SKCanvas c, SKPoint p)
    {
        using var whole = Disc(p.X, p.Y, 44);
        using var bite = Disc(p.X + 22, p.Y - 14, 38);
        // A smaller disc, shifted right and up, is cut out of the whole one and leaves a sickle
        // that is open to the upper right.
        using var sickle = whole.Op(bite, SKPathOp.Difference);
        c.Fill(sickle, Tone.Hex("FFFCEB"), Tone.Hex("FFE9AE"));
    }

    /// <summary>Dense above, none near the horizon, where the city outshines them.</summary>
    static void Stars(SKCanvas c, float ground, int seed)
    {
        // A generator of its own, so that the number of stars does not disturb the clouds and
        // houses drawn from the other one.
        var r = new Random(seed + 1);
        for (var i = 0; i < 130; i++)
        {
            // Squaring t crowds the stars at the top: t = .5 gives y 113 for a ground of 604,
            // while the lowest possible is 453. The same t dims them on the way down.
            float x = r.Next(0, (int)Space.Width), t = (float)r.NextDouble(), y = t * t * ground * .75f;
            var bright = (1 - t) * (.35f + .65f * (float)r.NextDouble());
            // Ten of the 130 become four-pointed stars and skip the round dot.
            if (i % 13 == 0)
            {
                using var star = Star(x, y, 4 + 5 * bright, 4, .18f);
                c.Fill(star, Tone.White.Fade(.9f));
                continue;
            }
            using var dot = Disc(x, y, .8f + bright);
            c.Fill(dot, (i % 3 == 0 ? Tone.Hex("FFE8C0") : Tone.White).Fade(bright));
        }
    }

    /// <summary>A great chaostone, held in a ring above a mast.</summary>
    static void Landmark(SKCanvas c, Air air, float x, float y, float r)
    {
        var tone = air.Far.Mix(air.Mid, .4f);
        using var mast = Poly(3, P(x - 9, y), P(x + 9, y), P(x + 30, y + 460), P(x - 30, y + 460));
        using var half = Poly(0, P(x + 2, y), P(x + 9, y), P(x + 30, y + 460), P(x + 6, y + 460));
        c.Fill(mast, tone, air.Horizon);
        c.Fill(half, air.Mid.Fade(.5f), air.Horizon.Fade(0));
        c.Glow(x, y - 64, 170, air.Glow.Fade(.7f));
        // A circle seen from the side: with r = 112 it is only about 27 high to either side of its
        // centre.
        using var ring = Oval(x, y - 46, r, r * .24f);
        using var back = Round(Box(x - r * 2, y - 46 - r, r * 4, r), 0);
        using var front = Round(Box(x - r * 2, y - 46, r * 4, r), 0);
        // The ring is painted in two halves, cut at its centre line. The upper half goes behind
        // the stone and the lower half in front, so the stone seems to float inside the ring.
        c.Inside(back, () => c.Line(ring, tone.Mix(Tone.White, .2f), 11));
        c.Facets(Shard(x, y - 6, 50, 124, 5), Tone.HoloCyan.Mix(Tone.White, .25f), .34f, .8f);
        c.Inside(front, () =>
        {
            c.Line(ring, tone.Mix(air.Mid, .3f), 13);
            c.Save();
            c.Translate(0, -3);
            c.Line(ring, tone.Mix(Tone.White, .65f), 5);
            c.Restore();
        });
    }

    /// <summary>The ring line with a train, in one soft curve across the city.</summary>
    static void Train(SKCanvas c, Air air, float y)
    {
        var rail = air.Mid.Mix(Tone.White, .35f);
        // The tops follow the curve of the rails by a parabola around the middle: the first pillar
        // starts about 45 lower than those at the centre.
        for (var i = 0; i < 12; i++)
        {
            using var pillar = Round(Box(20 + i * 120, y - 4 + MathF.Pow(i - 5.5f, 2) * 1.5f, 9, 260), 0);
            c.Fill(pillar, rail, air.Mid);
        }
        // The control point lies 100 above the ends, so the curve itself rises by half of that and
        // passes the middle at y - 2.
        using var curve = Svg($"M-20 {y + 48} Q667 {y - 52} 1354 {y + 48}");
        c.Line(curve, air.Mid.Mix(air.Near, .3f), 12);
        c.Save();
        c.Translate(0, -3);
        c.Line(curve, rail.Mix(Tone.White, .4f), 6);
        c.Restore();
        // The shapes of a car are made once at the origin and moved into place four times.
        using var car = Round(Box(0, 0, 70, 24), 6);
        using var windows = Round(Box(6, 5, 58, 9), 3);
        using var stripe = Round(Box(0, 17, 70, 3), 0);
        for (var i = 0; i < 4; i++)
        {
            // aside is the distance of the car's middle from the middle of the picture, -146 for
            // the first car. It gives both the drop along the curve, about 1.9 there, and the tilt
            // of about -1.2 degrees.
            float x = 486 + i * 74, aside = x + 35 - 667;
            // Save and Restore belong together in each round, otherwise the shifts and turns of
            // the cars would add up.
            c.Save();
            c.Translate(x, y - 20 + MathF.Pow(aside / 115, 2) * 1.2f);
            c.RotateDegrees(aside * .0085f);
            c.Fill(car, Tone.White.Mix(air.Glow, .3f), Tone.Lilac.Mix(air.Mid, .2f));
            c.Fill(windows, air.Stars ? air.Window : air.Near.Mix(Tone.Blue, .3f));
            c.Fill(stripe, Tone.Pink);
            c.Restore();
        }
    }
}
