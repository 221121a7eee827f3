/*
 * Paints the flying kicker in pieces that the caller stacks: scarf, far leg, trunk, near leg, arms
 * and collar. The depth comes from two things: widths that grow towards the viewer along the near
 * leg, and a paint order in which the nearer part covers the end of the one before. Boot and Sole
 * are drawn around their own origin, and the leg methods then move and turn them into place.
 * Everything else but the knee pad uses the figure's shared coordinates, and an arm follows the
 * path it is given.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sorato flies at us with one foot first: thigh, knee, shin and sole each hide a part of the one before, and grow.</summary>
static class Kicker
{
    static readonly Shades _navy = Shades.Of(Tone.Hex("3A3C82")), _orange = Shades.Of(Tone.Hex("FF9A2E")), _white = Shades.Of(Tone.Hex("FFF8EE")),
        _gold = Shades.Of(Tone.Hex("FFD45A")), _rubber = Shades.Of(Tone.Hex("7A4A44"));

    public static void Scarf(SKCanvas c)
    {
        // Both tails start near the neck at x 560, and the second is painted over the first.
        foreach (var way in new[] { "560,600 420,600 330,500 230,470 110,330", "560,590 430,540 370,400 260,300 200,90" })
            c.Tube(_orange, way, null, scarf =>
            {
                c.Folds(scarf, _orange, 20, (.1f, .6f, .3f), (.3f, .8f, -.4f));
                // Two short pieces of the length, .8 to .84 and .88 to .92, painted across the
                // cloth, make the stripes near the loose end.
                foreach (var from in new[] { .8f, .88f }) c.Along(scarf, 0, 1.1f, _white.Base, from, from + .04f);
            }, 34, 44, 48, 46, 52);
    }

    public static void FarLeg(SKCanvas c)
    {
        // The boot goes under the shin, and the shin under the thigh, so each joint is hidden by
        // the part nearer to the hip.
        c.Move(612, 1216, () => Boot(c), turn: 24);
        c.Sleeve(_navy.Far, "700,1030 680,1110 622,1200", shin => c.Round(shin, .76f, 1, _orange.Far), 66, 58, 44);
        c.Thigh(_navy, "540,900 630,950 704,1022", thigh =>
        {
            c.Along(thigh, -.6f, .08f, _orange.Base);
            c.Folds(thigh, _navy, 16, (.1f, .6f, .3f), (.2f, .8f, -.1f));
        }, 88, 86, 70);
    }

    static void Boot(SKCanvas c)
    {
        c.Cloth(_orange, $"-50,-34! 48,-34! 58,16 120,50 150,90! 146,116! -50,110! -58,40", 10, _white.Base, $"-40,20 10,50 50,30");
        c.Cloth(_rubber, $"-56,96! 60,104 152,98! 156,130 100,140 -40,138 -60,124!", 6, null);
    }


    public static void NearLeg(SKCanvas c)
    {
        c.Thigh(_navy, "476,880 410,916 340,958", thigh => c.Folds(thigh, _navy, 20, (.1f, .6f, .4f), (.1f, .7f, -.2f)), 84, 102, 112);
        // The shin is drawn with the thigh brush and widens from 104 to 124, because its lower end
        // is nearer to us than the knee.
        c.Thigh(_navy, "330,950 290,1010 236,1070", shin => c.Round(shin, .62f, .9f, _orange), 104, 120, 124);
        c.Move(330, 900, () => c.Cloth(_orange, $"-74,-44! 0,-70 70,-34! 76,40! 0,70 -70,36!", 10, _white.Base), turn: -34);
        // The knee gem is given in figure coordinates, outside the turned frame of the pad. Its
        // centre is close to 330,900, the pad's origin, so both have to be moved together.
        c.Facets([new(330, 868), new(362, 886), new(360, 918), new(328, 934), new(298, 916), new(300, 884)], Tone.Hex("FFC23A"), .5f, 4);
        // The sole has to be last: it covers the end of the shin at 236,1070.
        c.Move(186, 1110, () => Sole(c), 1.05f, 32);
    }

    static void Sole(SKCanvas c)
    {
        using var shoe = Curve.Closed($"0,-236! 110,-214 158,-100 134,20 120,110 110,200 0,236 -110,200 -122,110 -136,20 -160,-100 -110,-214");
        c.Shaped(shoe, _orange, () => c.Crescent(shoe, new(-16, -20), _orange.Shade));
        using var tread = Curve.Closed($"0,-204! 90,-184 126,-96 104,20 92,110 84,176 0,204 -84,176 -94,110 -106,20 -128,-96 -90,-184");
        c.Shaped(tread, _rubber, () =>
        {
            c.Fill(tread, _rubber.Light, _rubber.Base, _rubber.Shade);
            // Gives six chevrons, at y -170, -128, -86, -44, -2 and 40. The tip of the last is at
            // 80, just above the bar at 84 that parts the heel from the rest.
            for (var y = -170; y < 60; y += 42)
            {
                c.Trace($"-140,{y}! 0,{y + 40}! 140,{y}!", _rubber.Line, 16);
                // The light line is 5 higher and only 6 wide, so it stays inside the dark groove
                // of width 16 and looks like its lit upper edge.
                c.Trace($"-140,{y - 5}! 0,{y + 35}! 140,{y - 5}!", _rubber.Light, 6);
            }
            c.Trace($"-130,84! 130,84!", _rubber.Line, 12);
            using var heel = Geo.Disc(0, 146, 34);
            c.Trimmed(heel, _gold, _gold.Light, 10);
        });
    }

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_navy, $"510,590! 446,630 430,710 440,800 410,880! 450,950 570,960 610,890! 606,800 650,720 654,650 610,596!", 18, null,
            $"440,790 490,830 530,830", $"640,730 590,780 550,790", $"430,880 480,910 530,900");
        c.Cloth(_white, $"520,600! 512,700 500,820 470,930! 540,940! 566,830 590,700 590,600!", 14, _orange.Base);
        c.Trace($"556,610 546,760 508,930", _navy.Line.Thin(.6f), 5);
        // Belt and buckle follow the white front strip, since they have to lie across its lower
        // end.
        using var belt = Ribbon.Stroke($"404,878 500,930 618,890", 44, .5f, .9f);
        c.Trimmed(belt, _orange, _white.Base, 6);
        c.Facets([new(506, 880), new(540, 914), new(504, 954), new(470, 914)], Tone.Hex("FFE04A"), .5f, 5);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_navy, way, sleeve =>
    {
        c.Folds(sleeve, _navy, 14, (.3f, .56f, .5f), (.36f, .6f, 0));
        c.Round(sleeve, .3f, .37f, _orange);
        c.Round(sleeve, .78f, 1, _orange);
    }, 50, 48, 45, 42, 36);

    /// <summary>The scarf round the neck, and the star on one shoulder.</summary>
    public static void Collar(SKCanvas c)
    {
        c.Cloth(_orange, $"452,584! 500,610 560,626 640,586! 676,630 640,690 560,712 480,690 440,640", 16, null,
            $"460,610 540,660 650,620", $"460,640 540,690 640,660");
        // Star and hub share the centre 440,664 and cover the left end of the scarf, so they come
        // after it.
        using var star = Geo.Star(440, 664, 78, 8, .56f, 4);
        c.Trimmed(star, _orange, _gold.Base, 10);
        using var hub = Geo.Disc(440, 664, 24);
        c.Trimmed(hub, _navy, _white.Base, 8);
    }
}
