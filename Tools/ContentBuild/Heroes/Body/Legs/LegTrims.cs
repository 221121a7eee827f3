/*
 * Paints the extras a leg wears, on the same leg ribbon that gives the limb its form. `Draw`
 * paints what follows the leg itself, while `OnKnee` hands back a painter, or null, for what must
 * bend with the knee, in the form `Legs.Add` takes as `sewnOn`. A knee pad needs both: its band
 * comes from `Draw` and its shells from `OnKnee`, under the same conditions, so change them
 * together. Straps, bands, stripes and warmers all get their outline from `Tube`.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a leg wears beside clothes, mostly on one side only.</summary>
sealed class LegTrims(HeroLook look, Costume wear)
{
    readonly Shades _accent = Shades.Of(look.Accent);

    public void Draw(SKCanvas c, Ribbon leg, int side)
    {
        // Later pieces cover earlier ones: where warmers meet odd socks, the stripes past .68 lie
        // on the wool.
        if (wear.Has(Trim.Warmers)) Warmer(c, leg);
        if (side > 0 && wear.Has(Trim.ThighStrap)) ThighStrap(c, leg);
        if (side > 0 && wear.Has(Trim.KneePad)) KneeBand(c, leg);
        // Stripes sit .08 apart, so five from .53 end at .882 and three from .79 at .982; a fourth
        // there would begin past the ankle, at 1.03.
        if (wear.Has(Trim.OddSocks)) Stripes(c, leg, side > 0 ? (.53f, 5) : (.79f, 3), side > 0 ? _accent : Shades.Of(Tone.Pink));
    }

    /// <summary>A piece of a tube round the leg: both ends curve down, as seen from the front.</summary>
    public static SKPath Tube(Ribbon leg, float from, float to, Func<float, float> wide)
    {
        const int n = 16;
        // The width a little below the knee caps the bow of both ends, so a band on a broad thigh
        // sags no deeper than one on the calf.
        var girth = SKPoint.Distance(leg.Point(.6f, -1), leg.Point(.6f, 1));
        var outline = new List<SKPoint>();
        // The outline is one ring: across the top from edge -1 to 1, down that edge, back across
        // the bottom and up the other. The side loops skip 0 and n because the ends already supply
        // the corners.
        End(from, -1);
        for (var i = 1; i < n; i++) outline.Add(Side(i, 1));
        End(to, 1);
        for (var i = n - 1; i > 0; i--) outline.Add(Side(i, -1));
        using var path = new SKPathBuilder();
        path.AddPoly([.. outline], true);
        return path.Detach();

        SKPoint Side(int i, int side)
        {
            var t = from + (to - from) * i / n;
            // `wide` gets the share of the piece's own length, not the place on the leg, and
            // scales from the middle line: 1 is the leg's edge, 1.04 stands just outside it.
            return leg.Point(t, 0) + (leg.Point(t, side) - leg.Point(t, 0)).Times(wide((float)i / n));
        }

        void End(float t, int way)
        {
            var (half, bow) = (wide(way < 0 ? 0 : 1), .2f * MathF.Min(girth, SKPoint.Distance(leg.Point(t, -1), leg.Point(t, 1))));
            for (var i = 0; i <= n; i++)
            {
                var u = way * (1 - 2f * i / n);
                // The sag is full in the middle, three quarters at u = .5 and nothing at the
                // edges, where the end must meet the sides.
                outline.Add(leg.Point(t, 0) + (leg.Point(t, 1) - leg.Point(t, 0)).Times(u * half) + new SKPoint(0, bow * (1 - u * u)));
            }
        }
    }

    /// <summary>Ribbed wool that has slipped down, and lies in loose folds over the shoe.</summary>
    void Warmer(SKCanvas c, Ribbon leg)
    {
        const float top = .68f, end = .985f;
        var wool = Shades.Of(Tone.White);
        using var tube = Tube(leg, top, end, Wide);
        c.Part(tube, wool, 2.6f, 0);
        c.Inside(tube, () =>
        {
            foreach (var (from, to) in new[] { (.04f, .2f), (.36f, .54f), (.7f, .9f) })
            {
                // 2.4 is more than `Wide` ever gives (below 1.75), so each stripe overruns the
                // wool and the tube trims its ends.
                using var stripe = Tube(leg, top + (end - top) * from, top + (end - top) * to, _ => 2.4f);
                c.Fill(stripe, _accent.Base);
            }
            for (var u = -1.5f; u < 1.6f; u += .22f)
            {
                using var rib = leg.Slice(top, end, t => u * Wide(t), t => (u + .05f) * Wide(t));
                c.Fill(rib, _accent.Line.Thin(.22f));
            }
            // A fold starts outside the edge at 1.1, drops by `fall` and thins to nothing across
            // the middle; the negative reach keeps the third one on its own side.
            foreach (var (at, side, reach, fall) in new[] { (.26f, 1, .5f, .1f), (.5f, -1, .3f, .14f), (.66f, 1, -.3f, .1f), (.84f, -1, .6f, .06f) })
            {
                var (held, over, to) = (Place(at, side * 1.1f), Place(at + fall, side * .4f), Place(at + fall * .8f, -side * reach));
                using var fold = new Ribbon([held, over, to], t => 4.2f * (1 - t) * (.7f + t)).Outline;
                c.Fill(fold, _accent.Line.Thin(.5f));
            }
            c.Crescent(tube, new(-11, -3), _accent.Line.Thin(.3f));
        });

        // Grows from about 1.10 at the top to 1.75 over the shoe, with a ripple that keeps the
        // edge uneven.
        static float Wide(float t) => 1.02f + .64f * t + .09f * MathF.Sin(t * 13 + 1);
        SKPoint Place(float t, float u) => leg.Point(top + (end - top) * t, 0)
            + (leg.Point(top + (end - top) * t, 1) - leg.Point(top + (end - top) * t, 0)).Times(u * Wide(t));
    }

    /// <summary>What is worn over a knee, and bends with it in one piece.</summary>
    public Action<SKCanvas>? OnKnee(Ribbon leg, int side) => side > 0 && wear.Has(Trim.KneePad) ? c => KneePad(c, leg)
        : side < 0 && wear.Has(Trim.Plaster) ? c => Plaster(c, leg.Point(.49f, .1f)) : null;

    Shades Padding => Shades.Of(Tone.Night.Mix(look.Accent, .2f));

    /// <summary>A flat shell on a broad pad, paler than the shoe, with no light that would make a ball of it.</summary>
    void KneePad(SKCanvas c, Ribbon leg)
    {
        // This leg's inner edge is at 1, so .16 moves the pad inwards; its size follows the knee's
        // half width.
        var (middle, half) = (leg.Point(.51f, .16f), Legs.Knee(leg));
        c.Move(middle.X, middle.Y, () =>
        {
            // Largest first, since each smaller shell lies on the one before.
            Shell(half, half * 1.42f, Padding);
            Shell(half * .75f, half * 1.04f, Shades.Of(Tone.Hex("F4F0FA")));
            Shell(half * .34f, half * .52f, _accent);
        });

        void Shell(float wide, float high, Shades tone) =>
            c.Part($@"0,{-high} {wide * .78f},{-high * .82f} {wide},{-high * .1f} {wide * .66f},{high * .76f}
                0,{high} {-wide * .66f},{high * .76f} {-wide},{-high * .1f} {-wide * .78f},{-high * .82f}", tone, 0);
    }

    /// <summary>Broad elastic, which holds the pad on the kneecap.</summary>
    void KneeBand(SKCanvas c, Ribbon leg)
    {
        using var band = Tube(leg, .517f, .563f, _ => 1);
        c.Part(band, Padding, 1.8f, 0);
    }

    static void Plaster(SKCanvas c, SKPoint knee) => c.Move(knee.X, knee.Y, () =>
    {
        using var strip = Geo.Round(Geo.Box(-19, -7, 38, 14), 6);
        c.Part(strip, Shades.Of(Tone.Hex("FFE2B0")), 1.6f, .2f);
        using var pad = Geo.Round(Geo.Box(-7, -5, 14, 10), 2);
        c.Fill(pad, Tone.Hex("F2B98A"));
    }, turn: -24);

    void ThighStrap(SKCanvas c, Ribbon leg)
    {
        foreach (var t in new[] { .2f, .275f })
        {
            using var band = Tube(leg, t, t + .026f, _ => 1.04f);
            c.Part(band, Shades.Of(Tone.Night), 1.4f, 0);
        }
        // Painted after the straps, which run at .2 and .275, so that the pouch hides them between
        // 17.6 and 32.4. Points past 100 stand out over the outer edge.
        new LegPlanes(leg).Paint(["28,18.6! 70,17.6 101,18! 104,25 99,31! 66,32.4 30,31.6! 25,25"], pouch =>
        {
            c.Throw(pouch, 2, 5);
            c.Part(pouch, Shades.Of(look.Accent.Mix(Tone.Night, .5f)), 2, .7f);
        });
        new LegPlanes(leg).Paint(["26,17.8! 70,16.8 102,17.2! 105,22 100,24! 66,26 25,24.4!"], flap =>
            c.Part(flap, Shades.Of(look.Accent.Mix(Tone.Night, .42f)), 1.8f, .5f));
        // The same place as 64,23.7 in the flap's own measure, just above its lower border; move
        // both together.
        var at = leg.Point(.237f, -.64f);
        using var stud = Geo.Disc(at.X, at.Y, 4);
        c.Part(stud, Shades.Brass, 1.3f, 0);
    }

    static void Stripes(SKCanvas c, Ribbon leg, (float From, int Count) where, Shades tone)
    {
        for (var i = 0; i < where.Count; i++)
        {
            var from = where.From + i * .08f;
            using var band = Tube(leg, from, from + .032f, _ => .98f);
            c.Shade(band, tone);
            c.Fill(band, tone.Base.Thin(.85f));
        }
    }
}
