using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hinagi rides on what she has built, and waves.</summary>
static class RocketRider
{
    static readonly Shades _yellow = Shades.Of(Tone.Hex("FFD048")), _purple = Shades.Of(Tone.Hex("B068E4")), _dark = Shades.Of(Tone.Hex("5A3A9A")),
        _white = Shades.Of(Tone.Hex("FFF6E4"));

    /// <summary>It comes at the viewer: the nose is large, the tail far behind her.</summary>
    public static void Rocket(SKCanvas c)
    {
        foreach (var (flame, color) in new (FormattableString, string)[] { ($"60,716! -30,640 -150,620! -110,760 20,820!", "FF9A3A"),
            ($"58,736! -10,690 -80,680! -60,756 24,800!", "FFF6C0") })
        {
            using var fire = Curve.Closed(flame);
            c.Fill(fire, Tone.Hex(color));
        }
        Fin(c, $"120,720! 90,640 20,590! 10,680 40,744!");
        Fin(c, $"150,846! 130,920 70,990! 30,900 36,800!");
        var hull = new Ribbon(Curve.Points("40,764 300,884 570,1046 836,1222"), Ribbon.Widths(46, 84, 122, 150, 164, 164, 138, 82, 0));
        using var whole = hull.Outline;
        c.Shaped(whole, _white, () =>
        {
            c.Fill(whole, hull.Point(.6f, -1), hull.Point(.6f, 1), _white.Light, _white.Base, Tone.Hex("F2E8F4"), Tone.Hex("D4C4EC"), Tone.Hex("A890D8"));
            Band(c, hull, .16f, .22f, _purple);
            Band(c, hull, .66f, .72f, _purple);
            Band(c, hull, .72f, 1.2f, Shades.Of(Tone.Hex("FF7A5E")));
            for (var across = -.8f; across < .9f; across += .32f)
            {
                var rivet = Ring(hull, .62f, across);
                c.Spot(rivet.X, rivet.Y, 9, 9, _dark.Line, .7f);
            }
            using var gleam = hull.Slice(.24f, .9f, _ => -.72f, t => -.72f + .16f * MathF.Sin((t - .24f) / .66f * MathF.PI));
            c.Fill(gleam, Tone.White.Fade(.75f));
        });
    }

    /// <summary>A painted ring round the hull, seen from before.</summary>
    static void Band(SKCanvas c, Ribbon hull, float from, float to, Shades tone)
    {
        var edge = Enumerable.Range(0, 21).Select(i => i / 10f - 1).ToArray();
        using var band = Geo.Poly(0, [.. edge.Select(across => Ring(hull, from, across)), .. edge.Reverse().Select(across => Ring(hull, to, across))]);
        c.Fill(band, hull.Point(.6f, -1), hull.Point(.6f, 1), tone.Light, tone.Base, tone.Base, tone.Shade, tone.Shade.Mix(tone.Line, .4f));
    }

    static SKPoint Ring(Ribbon hull, float along, float across)
    {
        var (middle, edge) = (hull.Point(along, 0), hull.Point(along, 1));
        var half = MathF.Max(SKPoint.Distance(middle, edge), 1);
        var forward = (hull.Point(MathF.Min(1, along + .02f), 0) - hull.Point(MathF.Min(1, along + .02f) - .04f, 0)).Unit();
        // beyond the tip there is nothing to go round
        if (along > 1) return hull.End + forward.Times(200) + (hull.Point(.6f, 1) - hull.Point(.6f, 0)).Times(across * 2);
        return hull.Point(along, across * 1.04f) - forward.Times(half * .42f * MathF.Sqrt(MathF.Max(0, 1 - across * across)));
    }

    static void Fin(SKCanvas c, FormattableString outline)
    {
        using var fin = Curve.Closed(outline);
        c.Trimmed(fin, _yellow, _yellow.Light, 12);
    }

    public static void Trunk(SKCanvas c)
    {
        using var trunk = Curve.Closed($"262,590! 236,640 264,720 294,800 284,880 320,936 400,950 470,920 486,870 466,800 452,720 440,640 400,586!");
        c.Shaped(trunk, _yellow, () =>
        {
            c.Crescent(trunk, new(34, -4), _yellow.Shade);
            foreach (var fold in new FormattableString[] { $"290,780 340,810 400,806", $"300,840 350,864 430,850",
                $"450,720 420,760 380,770" }) c.Crease(_yellow, 16, fold);
            c.Trace($"356,640 384,760 392,900", _yellow.Line.Thin(.6f), 5);
            foreach (var (x, y) in new[] { (384f, 736f), (394, 792), (400, 848) })
            {
                using var star = Geo.Star(x, y, 17, 5, .5f, 3);
                c.Part(star, _white, 3, .4f);
            }
            using var belt = Ribbon.Stroke($"270,862 380,900 500,852", 34, .5f, .9f);
            c.Trimmed(belt, _dark, _white.Base, 7);
        });
    }

    public static void Collar(SKCanvas c)
    {
        foreach (var wing in new FormattableString[] { $"304,560! 240,584 204,644! 262,660 322,652! 354,694! 334,620",
            $"374,564! 426,584 468,642! 424,660 384,654! 354,694! 364,624" })
        {
            using var collar = Curve.Closed(wing);
            c.Trimmed(collar, _purple, _white.Base, 11);
        }
        c.Facets([new(354, 664), new(380, 692), new(356, 728), new(330, 694)], Tone.Hex("FFB42E"), .5f, 5);
    }

    /// <summary>Beyond the rocket one sees only the knee, on which her hand rests.</summary>
    public static void FarLeg(SKCanvas c) =>
        c.Thigh(_purple.Far, "420,880 540,828 654,846", leg => c.Folds(leg, _purple.Far, 15, (.3f, .6f, .4f), (.5f, .9f, -.3f)), 74, 80, 72);

    /// <summary>It lies over the hull with the knee towards us, and the boot holds on below.</summary>
    public static void NearLeg(SKCanvas c)
    {
        c.Tube(_dark, "500,1180 474,1230 452,1270", null, boot => c.Round(boot, 0, .26f, _yellow), 56, 52, 52);
        using (var foot = Curve.Closed($"412,1222! 504,1252! 516,1290 580,1330 574,1372! 420,1360! 400,1300")) c.Trimmed(foot, _dark, _yellow.Base, 9);
        c.Sleeve(_purple, "566,1040 562,1120 506,1200", shin =>
        {
            c.Folds(shin, _purple, 17, (.2f, .8f, .3f), (.3f, .9f, -.3f));
            c.Round(shin, .88f, 1, _yellow);
        }, 90, 84, 60);
        c.Thigh(_purple, "366,900 470,950 568,1030", thigh => c.Folds(thigh, _purple, 20, (0, .5f, .5f), (.1f, .6f, -.1f), (.5f, .95f, .6f)), 80, 100, 100);
        using var patch = Curve.Closed($"548,964! 624,984! 612,1062! 532,1040!");
        c.Trimmed(patch, _yellow, _white.Base, 8);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_yellow, way, sleeve =>
    {
        c.Folds(sleeve, _yellow, 13, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        c.Round(sleeve, .3f, .38f, _purple);
        c.Round(sleeve, .8f, 1, _dark);
    }, 42, 42, 38, 36, 36);
}
