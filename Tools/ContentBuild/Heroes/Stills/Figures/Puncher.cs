/*
 * Paints a punching figure onto a canvas in separate layers: coat, legs, trunk, drawn-back arm and
 * collar. Each public method draws straight onto the canvas it is given, in fixed picture
 * coordinates, and later paint covers earlier paint, so the order of calls decides what lies in
 * front. The methods share nothing but the palettes in the static fields. Both legs go through one
 * helper, which differs only in palette and path.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What of Rekka is behind her punch: a long step, one arm drawn back, the coat on fire.</summary>
static class Puncher
{
    static readonly Shades _dark = Shades.Of(Tone.Hex("5C2C6E")), _red = Shades.Of(Tone.Hex("F0384A")), _flame = Shades.Of(Tone.Hex("FFA42E")),
        _cream = Shades.Of(Tone.Hex("FFEBD6"));

    public static void Coat(SKCanvas c)
    {
        // The flame-coloured cloth goes down first and reaches further out than the red one, to y
        // 1250 against 1180 at the hem, so its tips stay visible as a burning rim.
        c.Cloth(_flame, $@"360,900! 240,960 120,980 0,940! 60,1020 -20,1080! 100,1090 60,1180! 190,1150 180,1250! 320,1180 480,1120! 640,1190 780,1240!
            770,1150 880,1160! 820,1080 930,1060! 800,990 620,900!", 30, null, $"340,940 220,1050 80,1060", $"600,940 720,1050 860,1080");
        c.Cloth(_red, $@"360,880! 260,940 160,970 70,960! 130,1030 80,1090! 180,1090 170,1170! 300,1130 480,1080! 620,1130 730,1170! 720,1100 820,1090!
            770,1020 840,1000! 740,960 620,880!", 30, null, $"340,920 240,1010 130,1050", $"610,920 700,1010 790,1060", $"370,940 300,1040 230,1120");
    }

    public static void Legs(SKCanvas c)
    {
        // The further leg comes first and in the Far tones, so that the nearer one covers it where
        // they meet at the hips.
        Leg(c, _dark.Far, _red.Far, "500,960 620,1060 690,1190 760,1420");
        Leg(c, _dark, _red, "410,970 300,1070 240,1200 260,1420");
    }

    /// <summary>
    /// The four widths at the end belong to the four points of the path; a path with another number
    /// of points needs its widths changed too.
    /// </summary>
    static void Leg(SKCanvas c, Shades hose, Shades guard, string way) => c.Sleeve(hose, way, leg =>
    {
        c.Along(leg, .5f * leg.DarkEdge, .07f, guard.Base);
        c.Folds(leg, hose, 16, (.05f, .36f, .3f), (.1f, .4f, -.2f));
        c.Round(leg, .56f, 1, guard);
        // Lies across the upper edge of the guard, which starts at .56 of the length, and so hides
        // that seam; it has to follow the guard.
        c.Round(leg, .54f, .58f, _flame);
    }, 92, 92, 78, 76);

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_dark, $"380,600! 310,640 296,720 340,820 340,980! 440,1030 560,980! 570,840 610,720 590,640 500,600!", 18, null, $"340,900 400,940 470,940",
            $"580,860 520,900 470,900");
        // The two red fronts leave a strip of the dark cloth open, from x 404 to 500 at y 780. The
        // small collar and the belt come later because they cover the upper and lower ends of
        // these fronts.
        c.Cloth(_red, $"370,596! 290,640 270,730 310,840 300,940! 380,900 404,780 400,660!", 16, _flame.Base, $"310,700 340,790 330,880");
        c.Cloth(_red, $"510,596! 600,640 630,730 590,840 600,940! 530,900 500,780 490,660!", 16, _flame.Base, $"590,700 560,790 570,880");
        c.Cloth(_dark, $"392,566! 400,586 440,594 482,586 492,566! 502,630 440,656 384,630", 8, null);
        using var belt = Ribbon.Stroke($"330,950 450,1000 580,948", 44, .5f, .9f);
        c.Trimmed(belt, _flame, _cream.Base, 6);
    }

    /// <summary>Drawn back, the elbow out.</summary>
    public static void Arm(SKCanvas c) => c.Sleeve(_dark, "300,700 220,780 170,880 260,950 360,940", sleeve =>
    {
        c.Folds(sleeve, _dark, 15, (.2f, .46f, .4f), (.3f, .5f, 0), (.54f, .7f, .3f));
        c.Round(sleeve, .66f, 1, _red);
    }, 58, 54, 52, 50, 46);

    public static void Collar(SKCanvas c)
    {
        // One half is described left of x 442 and drawn twice, the second time mirrored: a point
        // at -200 lands at 242, then at 642. The gem follows the loop, since it sits on the axis
        // over both halves.
        foreach (var isRight in new[] { false, true })
            c.Move(442, 0, () =>
            {
                foreach (var leaf in new FormattableString[] { $"-150,690! -250,680 -320,620! -230,610 -140,640!",
                    $"-130,670! -230,620 -270,510! -170,570 -110,650!",
                    $"-110,660! -160,590 -150,530! -90,590 -80,660!" }) c.Cloth(_flame, leaf, 8, null);
                c.Cloth(_red, $"-200,760! -206,680 -150,630 -90,660 -72,720! -120,740 -150,760", 10, _flame.Base);
                c.Cloth(_red, $"-40,640! -80,600 -120,500! -160,470! -160,560 -140,650 -100,720!", 8, _flame.Base);
            }, mirror: isRight);
        c.Facets([new(442, 650), new(484, 690), new(466, 744), new(418, 744), new(400, 690)], Tone.Hex("FF6A9A"), .5f, 6);
    }
}
