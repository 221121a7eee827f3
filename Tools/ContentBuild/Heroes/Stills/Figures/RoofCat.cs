/*
 * Paints a crouching figure in parts: coat tails with the tail, trunk, legs, the flap between the
 * knees, arms and shoulder plates. Most parts have fixed picture coordinates; a leg is built
 * around its hip instead, so that one drawing serves for either side and for different sizes. An
 * arm follows the path it is given. The parts share only the palettes, and the order in which they
 * are called decides which lies in front.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Jin crouches on the ridge like a cat before it springs: one hand on the tiles, the claws drawn back.</summary>
static class RoofCat
{
    static readonly Shades _cloth = Shades.Of(Tone.Hex("3A3A7C")), _blue = Shades.Of(Tone.Hex("4468E8")), _gold = Shades.Of(Tone.Hex("FFD84A")),
        _grey = Shades.Of(Tone.Hex("8478C8"));

    /// <summary>The tail stands off to the side, clear of the head, and ends in a bolt.</summary>
    public static void Tail(SKCanvas c)
    {
        // The coat is the lowest layer here, and its block ends before the tail is drawn across
        // it. The gold edge comes after the folds, so that no crease runs over it.
        using (var coat = Curve.Closed($@"330,800! 200,900 60,930 -50,900! 40,990 0,1060! 130,1040 160,1100! 330,1040 480,1000! 640,1060 780,1030! 900,1070!
            760,900 560,800!"))
            c.Shaped(coat, _blue.Far, () =>
            {
                foreach (var fold in new FormattableString[] { $"330,860 180,980 0,1050", $"360,880 260,1000 160,1090", $"600,880 720,980 880,1060" })
                    c.Crease(_blue.Far, 30, fold);
                c.Line(coat, _gold.Base, 12);
            });
        c.Tube(_cloth, "420,960 260,1040 110,980 76,820 140,660 110,520", null, tail =>
        {
            // Rings .07 long start .14 apart, which leaves gaps as long as the rings: .5 to .57,
            // .64 to .71 and .78 to .85 of the way to the tip.
            foreach (var from in new[] { .5f, .64f, .78f }) c.Round(tail, from, from + .07f, _gold);
        }, 34, 38, 36, 32, 28, 22);
        // Drawn after the tail, because its lower end covers the tip at 110,520.
        using var bolt = Curve.Closed($"60,540! 30,400! 92,420! 76,250! 190,440! 130,430! 164,548!");
        c.Trimmed(bolt, _gold, Tone.Hex("FFF6C0"), 14);
    }

    public static void Trunk(SKCanvas c)
    {
        using var trunk = Curve.Closed($"370,640! 310,664 296,720 340,800 366,880 350,990! 590,990! 566,880 580,790 604,710 580,660 510,636!");
        c.Shaped(trunk, _cloth, () =>
        {
            // The front runs to y 1000, past the trunk's lower edge at 990, so that it fills the
            // trunk to the hem; the trunk's outline cuts off the rest.
            using var front = Curve.Closed($"392,640! 420,760 420,880 400,1000! 500,1000! 504,880 512,760 500,640!");
            c.Fill(front, _grey.Base, _grey.Shade);
            // This line and the next repeat the left and right sides of the front, point for
            // point, so that gold runs down the sides but not along the top or the hem. Whoever
            // reshapes the front must change them too.
            c.Trace($"392,640! 420,760 420,880 400,1000!", _gold.Base, 8);
            c.Trace($"500,640! 512,760 504,880 500,1000!", _gold.Base, 8);
            c.Trace($"448,660 464,780 452,1000", _gold.Shade, 5);
            foreach (var fold in new FormattableString[] { $"320,760 370,800 420,800", $"350,860 390,890 430,880", $"590,740 550,800 510,810",
                $"570,870 530,900 500,900" })
                c.Crease(_cloth, 18, fold);
        });
        // The collar stands up to y 600, above the trunk's top at about 636, so it is drawn
        // outside the Shaped block, which would cut it off.
        foreach (var collar in new FormattableString[] { $"384,600! 300,610 286,700! 350,760! 416,800! 410,700",
            $"500,600! 590,612 600,700! 550,760! 500,800! 490,700" })
        {
            using var wing = Curve.Closed(collar);
            c.Trimmed(wing, _blue, _gold.Base, 10);
        }
    }

    /// <summary>The thigh comes towards us and the shin goes back from the knee to the ridge.</summary>
    /// <param name="hip">from where it is drawn, mirrored for the left of the picture</param>
    public static void Leg(SKCanvas c, SKPoint hip, float scale, bool isLeft) => c.Move(hip.X, hip.Y, () =>
    {
        // From the ridge up to the knee, each piece covers the end of the one before: the shin
        // goes into the boot, the thigh lies over the top of the shin, and the plate hides the
        // joint near 280,0. Coordinates count from the hip, so at scale 1 the knee is 286 to its
        // right, or to its left when mirrored.
        Boot(c);
        c.Tube(_cloth, "280,0 258,100 204,204", null, shin =>
        {
            c.Along(shin, .5f * shin.DarkEdge, .07f, _gold.Base);
            c.Folds(shin, _cloth, 14, (.1f, .5f, .2f), (.2f, .7f, -.4f));
            c.Round(shin, .78f, 1, _blue);
        }, 70, 66, 50);
        c.Thigh(_cloth, "-30,90 130,66 286,-14", thigh =>
        {
            c.Along(thigh, -.55f, .06f, _gold.Base);
            c.Folds(thigh, _cloth, 16, (0, .4f, .4f), (.1f, .5f, -.1f), (.3f, .7f, .6f));
        }, 84, 96, 76);
        using var plate = Curve.Closed($"238,-74! 300,-94 364,-50 366,20! 320,56 262,40! 236,-10");
        c.Trimmed(plate, _blue, _gold.Base, 12);
    }, scale, mirror: isLeft);

    static void Boot(SKCanvas c)
    {
        using var boot = Curve.Closed($"150,170! 240,160! 256,210 318,246 340,292! 330,312! 150,312! 146,250");
        c.Shaped(boot, _blue, () =>
        {
            c.Crescent(boot, new(14, -40), _blue.Shade);
            // The cap reaches to 360,300 and down to y 330, beyond the boot's own 340 and 312, so
            // the boot's outline trims it flush with the toe and the sole.
            using var toe = Curve.Closed($"262,330! 270,262 310,240 360,300!");
            c.Trimmed(toe, _gold, _gold.Light, 6);
            c.Trace($"140,300! 350,300!", _blue.Line, 16);
        });
    }

    /// <summary>What of the coat hangs between the knees.</summary>
    public static void Flap(SKCanvas c)
    {
        using var flap = Curve.Closed($"372,930! 470,966 580,926! 574,1010 540,1080! 520,1060! 470,1190! 436,1080! 410,1100! 384,1010");
        c.Shaped(flap, _blue, () =>
        {
            c.Fill(flap, _blue.Light, _blue.Base, _blue.Shade);
            foreach (var fold in new FormattableString[] { $"420,950 430,1010 424,1080", $"480,960 480,1060 470,1160",
                $"540,950 536,1000 530,1060" }) c.Crease(_blue, 16, fold);
            c.Line(flap, _gold.Base, 12);
        });
        // Lies over the flap's upper edge and reaches 16 past it on both sides, so that the flap
        // seems to hang from under it.
        using var belt = Ribbon.Stroke($"356,926 466,970 596,918", 40, .5f, .9f);
        c.Trimmed(belt, _gold, _gold.Light, 6);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_cloth, way, sleeve =>
    {
        c.Folds(sleeve, _cloth, 14, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        c.Round(sleeve, .26f, .32f, _blue);
        c.Round(sleeve, .78f, 1, _blue);
    }, 52, 48, 44, 40, 34);

    /// <summary>Plates lie on the shoulder one over the other.</summary>
    public static void Plates(SKCanvas c)
    {
        // Counts down so that the lowest plate, at 264,792, is painted first and the top one, at
        // 306,690, last. Plates are 34 apart but about 74 high, so each covers the upper part of
        // the next one down; counting up would turn the overlap round.
        for (var i = 3; i >= 0; i--)
        {
            var (x, y) = (306 - i * 14, 690 + i * 34);
            using var plate = Curve.Closed($"{x - 62},{y + 34}! {x - 56},{y - 14} {x},{y - 40} {x + 58},{y - 16} {x + 66},{y + 30}! {x},{y + 14}");
            c.Trimmed(plate, _blue, _gold.Base, 8);
        }
    }
}
