/*
 * Paints an armoured arm and the claw that reaches towards the viewer, in fixed canvas
 * coordinates. Arm gives the upper arm and shoulder; Hand begins with the forearm at the elbow,
 * where that sleeve ends, and so belongs over it. Within the hand the order makes the depth:
 * forearm, spikes, cuff, talons, then the plates that cover the talons' roots. Talon builds a
 * finger and its blade from two paths that have to meet in one point.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rekka's claw comes down at the viewer: behind it the arm is bent, so that shoulder and elbow show.</summary>
static class ClawStrike
{
    static readonly Shades _sleeve = Shades.Of(Tone.Hex("5A2A6A")), _plate = Shades.Of(Tone.Hex("F0384A")), _joint = Shades.Of(Tone.Hex("4A2450")),
        _gold = Shades.Of(Tone.Hex("FFC23A")), _flame = Shades.Of(Tone.Hex("FFB03A"));

    public static void Arm(SKCanvas c)
    {
        c.Sleeve(_sleeve, "530,640 660,632 800,664", sleeve =>
        {
            c.Folds(sleeve, _sleeve, 20, (.3f, .7f, -.3f), (.55f, 1, .1f), (.6f, 1, .6f));
            c.Round(sleeve, .42f, .52f, _plate);
        }, 58, 64, 66);
        foreach (var leaf in new FormattableString[] { $"520,620! 560,530 640,470! 630,560 600,640!", $"580,640! 650,580 740,560! 700,640 620,690!" })
            c.Part(leaf, _flame);
        // Comes after sleeve and flames, as it covers the sleeve's start and the roots of the
        // flames.
        using var shoulder = Curve.Closed($"480,640! 500,590 570,580 616,630 612,710! 550,734 486,716!");
        c.Trimmed(shoulder, _plate, _gold.Base, 14);
        c.Stroke($"502,676 514,622 556,606", 12, _plate.Light, .4f, .1f);
    }

    public static void Hand(SKCanvas c)
    {
        // Starts at (812, 668), close to the sleeve's end at (800, 664); move one and the elbow
        // comes apart.
        c.Thigh(_sleeve, "812,668 800,730 750,800", fore => c.Folds(fore, _sleeve, 22, (0, .4f, -.4f), (0, .5f, .3f)), 70, 84, 96);
        foreach (var spike in new FormattableString[] { $"850,690! 930,640 960,560! 970,680 890,770!", $"870,770! 950,750 1010,690! 990,800 890,850!" })
            c.Part(spike, _flame);
        // Hides the roots of the spikes, so it follows them.
        using (var cuff = Curve.Closed($"672,706! 740,690 840,716 900,790! 880,850 830,900! 740,850 640,800!"))
        {
            c.Trimmed(cuff, _plate, _gold.Base, 18);
            c.Stroke($"700,740 780,744 850,800", 18, _plate.Light, .4f, .1f);
        }
        Talon(c, "596,830 500,800", "500,800 410,830 376,920 420,1040", 36);
        Talon(c, "812,880 880,930", "880,930 950,1000 954,1110 890,1210", 38);
        Talon(c, "752,930 786,1010", "786,1010 836,1100 820,1210 742,1310", 43);
        Talon(c, "616,910 562,990", "562,990 486,1070 484,1180 556,1290", 43);
        // The middle talon is the widest and comes last, so it lies over its neighbours and seems
        // nearest.
        Talon(c, "684,940 672,1030", "672,1030 628,1130 630,1240 686,1340", 46);
        // three plates lie on each other along the back of the hand
        foreach (var plate in new FormattableString[] { $"590,880! 700,916 836,884! 846,930 780,984! 690,996 610,960!",
            $"570,820! 700,850 846,826! 856,896! 706,934 580,896!", $"596,760! 700,716 812,752! 850,842! 706,876 566,838!" })
        {
            using var back = Curve.Closed(plate);
            c.Trimmed(back, _plate, _gold.Base, 15);
        }
        c.Stroke($"612,776 690,744 780,762", 18, _plate.Light, .4f, .1f);
        c.Facets([new(704, 736), new(760, 796), new(708, 862), new(650, 798)], Tone.Hex("FFE0B0"), .5f, 6);
    }

    /// <summary>A finger in armour, and the long crystal at its end.</summary>
    static void Talon(SKCanvas c, string finger, string blade, float width)
    {
        // The disc sits on the finger's last point, which is also the blade's first, and fills out
        // the joint between them.
        using (var knuckle = Geo.Disc(Curve.Points(finger)[^1].X, Curve.Points(finger)[^1].Y, width * 1.05f))
            c.Tube(_joint, finger, knuckle, joint => c.Round(joint, .5f, .8f, _gold), width * 1.1f, width * 1.05f);
        // Tapers to nothing at the tip: a width of 46 goes through 45 and 31 to 0.
        var talon = new Ribbon(Curve.Points(blade), Ribbon.Widths(width, width * .98f, width * .68f, 0));
        using var whole = talon.Outline;
        c.Rim(whole, Tone.Hex("7A1438"), 6);
        c.Fill(whole, talon.Point(0, 0), talon.End, Tone.Hex("FFB45A"), Tone.Hex("FFF0C0"), Tone.Hex("FFFFF4"));
        var dark = talon.DarkEdge;
        // DarkEdge carries the side in its sign, so the shaded slice and the gleam, which uses the
        // negative, stay on opposite sides whichever way the blade points.
        using var side = talon.Slice(0, 1, _ => dark * .1f, _ => dark);
        c.Fill(side, talon.Point(0, 0), talon.End, Tone.Hex("E8604A"), Tone.Hex("FFB08A"), Tone.Hex("FFE8C8"));
        // Both edges lie at .74 where the gleam begins and ends, so it tapers to a point there;
        // halfway, at t = .49, the sine is 1 and the second edge moves in to .40.
        using var gleam = talon.Slice(.12f, .86f, t => -dark * .74f, t => -dark * (.74f - .34f * MathF.Sin((t - .12f) / .74f * MathF.PI)));
        c.Fill(gleam, Tone.White.Fade(.85f));
        // where the crystal is set
        using var socket = talon.Slice(0, .08f, _ => -1.2f, _ => 1.2f);
        // At 1.2 it stands out beyond the blade's edges at 1 and covers the seam with the finger.
        c.Part(socket, _gold, 5, .6f);
    }
}
