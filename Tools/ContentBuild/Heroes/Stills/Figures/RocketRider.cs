/*
 * Paints a rocket and the parts of its rider: trunk, collar, leg and arm. The rocket is built
 * lying level around its own origin and is then moved, enlarged and turned as a whole, while the
 * rider's parts use picture coordinates directly. Nothing is kept between calls but the palettes,
 * and whatever is drawn later covers what is already there. The leg therefore has to be drawn
 * after the rocket to lie over it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hinagi rides on what she has built, and waves.</summary>
static class RocketRider
{
    static readonly Shades _yellow = Shades.Of(Tone.Hex("FFD048")), _purple = Shades.Of(Tone.Hex("B068E4")), _dark = Shades.Of(Tone.Hex("5A3A9A")),
        _white = Shades.Of(Tone.Hex("FFF6E4"));

    /// <summary>Its nose is nearer to us than its tail.</summary>
    public static void Rocket(SKCanvas c) => c.Move(470, 960, () =>
    {
        // The wide orange flame comes first and the shorter pale one over it, as its core. Both
        // begin at x -380, behind the hull's end at -360, and the nozzle drawn later covers their
        // roots.
        foreach (var (flame, color) in new (FormattableString, string)[] { ($"-380,-74! -560,-110 -760,0! -560,110 -380,74!", "FF9A3A"),
            ($"-380,-46! -520,-60 -650,0! -520,60 -380,46!", "FFF6C0") })
        {
            using var fire = Curve.Closed(flame);
            c.Fill(fire, Tone.Hex(color));
        }
        // This fin is drawn before the hull, which hides its root; the other one follows after the
        // hull and so stands in front of it.
        Fin(c, $"-250,-70! -330,-210! -470,-230! -410,-60!");
        using (var nozzle = Curve.Closed($"-330,-74! -410,-92! -410,92! -330,74!")) c.Trimmed(nozzle, _dark, _yellow.Base, 12);
        // The hull points to the right along the x axis. Scaled by 1.1 and turned by -34 degrees
        // about 470,960, its tip at 490,0 comes to about 917,659 in the picture, so the nose
        // points up.
        using var body = Curve.Closed($"-360,-80! -200,-116 60,-136 260,-116 400,-66 490,0! 400,66 260,116 60,136 -200,116 -360,80!");
        c.Shaped(body, _white, () =>
        {
            c.Fill(body, new SKPoint(0, -130), new SKPoint(0, 136), _white.Light, _white.Base, Tone.Hex("E4D0F4"), Tone.Hex("A88AD8"), Tone.Hex("7A5AC0"));
            foreach (var x in new[] { -290f, 210 })
            {
                // Both long sides bulge by 22 towards the nose, so the band stays 44 wide and
                // seems to run round the hull. It reaches to y 150 while the hull is about 136 at
                // its widest, so it must stay inside the Shaped block, whose outline bounds it.
                using var ring = Curve.Closed($"{x},-150! {x + 44},-150! {x + 66},0 {x + 44},150! {x},150! {x + 22},0");
                c.Fill(ring, new SKPoint(0, -130), new SKPoint(0, 130), _purple.Light, _purple.Base, _dark.Base);
            }
            // Cut larger than the tip of the hull, to x 520 against 490; the hull's outline gives
            // it its final shape, and only its curved rear edge is its own.
            using var nose = Curve.Closed($"300,-150! 330,0 300,150! 520,150! 520,-150!");
            c.Fill(nose, new SKPoint(0, -110), new SKPoint(0, 110), Tone.Hex("FFC0A0"), Tone.Hex("F86A5A"), Tone.Hex("B8385A"));
            c.Stroke($"-340,-66 -60,-104 180,-100", 20, Tone.White.Fade(.6f), .5f, .1f);
            foreach (var x in new[] { -250, -190, -130, 150, 190 }) c.Spot(x, 88, 7, 7, _dark.Line, .7f);
        });
        Fin(c, $"-220,50! -300,196! -450,250! -400,70!");
        using var window = Geo.Disc(118, 20, 52);
        c.Trimmed(window, Shades.Of(Tone.Hex("8AE8F0")), _yellow.Base, 22);
        // The glint lies within the pane's radius of 52 and comes last, as the pane would cover
        // it.
        c.Stroke($"96,0 108,-14 126,-18", 9, Tone.White, .5f, .3f);
    }, 1.1f, -34);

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
            // The belt runs from x 270 to 500, a little past both sides of the trunk, so that no
            // gap shows at the edges; the trunk's outline cuts it off.
            using var belt = Ribbon.Stroke($"270,862 380,900 500,852", 34, .5f, .9f);
            c.Trimmed(belt, _dark, _white.Base, 7);
        });
    }

    public static void Collar(SKCanvas c)
    {
        // Both wings end in the same corner at 354,694. The gem, from y 664 to 728, covers this
        // corner, so it is drawn last and has to move with it.
        foreach (var wing in new FormattableString[] { $"304,560! 240,584 204,644! 262,660 322,652! 354,694! 334,620",
            $"374,564! 426,584 468,642! 424,660 384,654! 354,694! 364,624" })
        {
            using var collar = Curve.Closed(wing);
            c.Trimmed(collar, _purple, _white.Base, 11);
        }
        c.Facets([new(354, 664), new(380, 692), new(356, 728), new(330, 694)], Tone.Hex("FFB42E"), .5f, 5);
    }

    /// <summary>The near leg lies over the rocket, and the boot holds on to it.</summary>
    public static void Leg(SKCanvas c)
    {
        // The leg is painted from the foot upwards, so that each upper piece covers the open end
        // of the one below. The shin reaches to y 1080 over the boot, which begins at 1050, and
        // the thigh to 982 over the shin, which begins at 960. Shortening a piece can open a gap
        // at the joint.
        c.Tube(_dark, "600,1050 566,1130 530,1180", null, boot => c.Round(boot, 0, .2f, _yellow), 54, 50, 48);
        using (var foot = Curve.Closed($"486,1150! 580,1170! 590,1220 640,1260 632,1296! 480,1270! 470,1210"))
            c.Trimmed(foot, _dark, _yellow.Base, 9);
        c.Tube(_purple, "612,960 620,1030 596,1080", null, shin =>
        {
            c.Folds(shin, _purple, 15, (.3f, .8f, .3f), (.4f, .9f, -.3f));
            c.Round(shin, .84f, 1, _yellow);
        }, 82, 84, 62);
        c.Thigh(_purple, "376,896 500,906 606,982", thigh => c.Folds(thigh, _purple, 18, (0, .5f, .4f), (.1f, .6f, -.1f), (.5f, .95f, .5f)), 78, 100, 86);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_yellow, way, sleeve =>
    {
        c.Folds(sleeve, _yellow, 13, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        // These shares count from the start of the path: a band at about a third, and the cuff
        // over the last fifth. A path given from the wrist would put the cuff on the shoulder.
        c.Round(sleeve, .3f, .38f, _purple);
        c.Round(sleeve, .8f, 1, _dark);
    }, 42, 42, 38, 36, 36);
}
