/*
 * Paints the draftsman's costume, mostly symmetrical about x = 480, in fixed canvas coordinates.
 * Lining, legs, trunk, arms and shoulder plates are separate layers that the caller puts in order;
 * the lining spreads widest and is meant to lie behind the others. The open coat is described only
 * once, as a half that Trunk draws twice, the second time mirrored.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Touya stands quite still, both hands on the ruler before him, while the wind has his coat.</summary>
static class Draftsman
{
    static readonly Shades _navy = Shades.Of(Tone.Hex("36448E")), _white = Shades.Of(Tone.Hex("F6F8FF")), _blue = Shades.Of(Tone.Hex("5FB8EC")),
        _gold = Shades.Of(Tone.Hex("FFD070"));

    /// <summary>The coat's blue lining, spread like wings.</summary>
    public static void Lining(SKCanvas c) => c.Cloth(_blue, $@"350,600! 270,800 140,980 -30,1060! 40,1130 60,1200! 180,1210 260,1300 280,1420! 680,1420!
        700,1290 790,1210
        900,1210! 910,1130 990,1060! 820,980 690,800 610,600!", 40, _white.Base, $"330,700 220,1000 60,1160", $"350,760 290,1060 200,1230",
            $"620,700 740,1000 900,1160",
        $"610,760 670,1060 760,1230");

    public static void Legs(SKCanvas c)
    {
        foreach (var way in new[] { "540,930 580,1120 610,1420", "420,930 380,1120 350,1420" })
            c.Sleeve(_navy, way, leg =>
            {
                c.Folds(leg, _navy, 16, (.06f, .4f, .5f), (.1f, .36f, -.2f), (.44f, .7f, .4f));
                c.Round(leg, .62f, 1, _blue);
                // Lies over the start of the blue at .62 and so hides the seam; it has to come
                // after it.
                c.Round(leg, .6f, .63f, _gold);
            }, 88, 78, 66);
    }

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_navy, $"390,580! 330,604 310,680 344,800 346,960! 614,960! 616,800 650,680 630,604 570,580!", 18, null, $"350,780 400,820 470,824",
            $"610,760 570,810 500,820");
        c.Cloth(_white, $"410,580! 396,700 404,860 380,990! 580,990! 556,860 564,700 550,580!", 16, _gold.Base, $"410,830 460,860 540,850");
        // The columns stand 44 to either side of the middle at 480; keep them even if the front is
        // moved.
        foreach (var x in new[] { 436, 524 })
            foreach (var y in new[] { 730, 800, 870 })
            {
                using var button = Geo.Disc(x, y, 11);
                c.Part(button, _gold, 3, .5f);
            }
        using var neck = Curve.Closed($"424,530! 480,570 536,530! 548,600 480,640 412,600");
        c.Part(neck, _white, 4.6f, .8f);
        // Flap counts x from the middle, so -70 becomes 410 on one side and 550 on the other, the
        // upper corners of the white front.
        foreach (var isRight in new[] { false, true }) c.Move(480, 0, () => Flap(c), mirror: isRight);
        // Placed after both flaps, as it covers the gap between the collar's inner corners at 446
        // and 514.
        c.Facets([new(480, 610), new(514, 650), new(480, 704), new(446, 650)], Tone.Hex("3A7AF0"), .5f, 5);
    }

    /// <summary>Half of the open coat, and its collar.</summary>
    static void Flap(SKCanvas c)
    {
        c.Cloth(_white, $"-70,590! -140,604 -172,650 -150,800 -150,930 -210,1090 -290,1260! -200,1330 -110,1280! -96,1100 -92,930 -100,780 -50,620!",
            22, _blue.Base,
            $"-130,760 -120,900 -190,1160", $"-110,800 -110,1000 -150,1260");
        // The collar lies over the coat's upper edge, so it follows it.
        c.Cloth(_blue, $"-58,506! -118,530 -136,590! -90,690! -34,640! -60,590", 12, _gold.Base);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_navy, way, sleeve =>
    {
        c.Folds(sleeve, _navy, 14, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        c.Round(sleeve, .76f, 1, _blue);
        c.Round(sleeve, .74f, .77f, _gold);
    }, 46, 43, 42, 40, 36);

    /// <summary>
    /// Three overlapping shoulder plates, each drawn from its own middle.
    /// </summary>
    public static void Plates(SKCanvas c)
    {
        // Counts down so that the lowest plate is painted first: the middles are (292, 712), (308,
        // 676) and (324, 640). A plate is 78 high and the step is 36, so each upper one covers
        // about half of the next.
        for (var i = 2; i >= 0; i--)
        {
            var (x, y) = (324 - i * 16, 640 + i * 36);
            c.Cloth(_blue, $"{x - 62},{y + 34}! {x - 56},{y - 18} {x},{y - 44} {x + 58},{y - 20} {x + 62},{y + 26}! {x},{y + 12}", 10, _gold.Base);
        }
    }
}
