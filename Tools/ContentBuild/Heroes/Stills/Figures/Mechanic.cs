/*
 * Paints the mechanic in pieces for the caller to stack: legs, trunk, arms and a shoulder strap.
 * Legs calls Leg with two paths, and Leg puts a boot at the ankle and then a trouser leg over its
 * top. The strap has its own method so that a caller can paint an arm between it and the trunk.
 * Apart from the boot, which has its own origin at the ankle, the shapes use the figure's
 * coordinates, and arms and legs follow the paths passed in.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Roku turns a nut as large as himself: hips back, one foot against the wheel, both hands on the wrench.</summary>
static class Mechanic
{
    static readonly Shades _teal = Shades.Of(Tone.Hex("2FA0A4")), _leather = Shades.Of(Tone.Hex("A0683C")), _dark = Shades.Of(Tone.Hex("2C5468")),
        _gold = Shades.Of(Tone.Hex("FFD070")), _trousers = Shades.Of(Tone.Hex("3E6E8E"));

    public static void Legs(SKCanvas c)
    {
        Leg(c, "330,900 460,980 590,1050 690,1140 770,1236", new(784, 1246), -42);
        // This leg is painted second and overlaps the other at the hip; both use the same shades.
        Leg(c, "264,920 380,1010 450,1110 410,1250 350,1400", new(340, 1420), 8);
    }

    static void Leg(SKCanvas c, string way, SKPoint ankle, float turn)
    {
        // The path of the leg and the ankle are separate arguments, so moving a foot means
        // changing both. The boot comes first because the leather band at the end of the trousers
        // has to cover its top.
        c.Move(ankle.X, ankle.Y, () =>
        {
            using var boot = Curve.Closed($"-52,-50! 52,-50! 60,10 110,40 136,84! 130,104! -56,104! -60,20");
            c.Shaped(boot, _leather, () =>
            {
                c.Crescent(boot, new(14, -34), _leather.Shade);
                // The sole is a stroke of width 24 around y 92, so its lower edge falls at 104,
                // the bottom of the boot.
                c.Trace($"-60,92! 140,92!", _dark.Line, 24);
                foreach (var y in new[] { -14, 10 }) c.Trace($"4,{y} 30,{y + 8} 58,{y - 2}", _gold.Base, 6);
            });
        }, turn: turn);
        c.Sleeve(_trousers, way, leg =>
        {
            c.Folds(leg, _trousers, 18, (.02f, .3f, .4f), (.05f, .4f, -.1f), (.4f, .66f, .5f), (.46f, .74f, .1f), (.7f, .95f, -.3f));
            c.Round(leg, .92f, 1, _leather);
        }, 122, 116, 100, 80, 68);
    }

    /// <summary>The apron turns with the chest, and its skirt swings.</summary>
    public static void Trunk(SKCanvas c)
    {
        using var trunk = Curve.Closed($"286,590! 226,610 196,670 190,780 170,880 160,1000! 260,1040 400,1020! 396,900 430,800 470,700 450,620 396,590!");
        c.Shaped(trunk, _teal, () =>
        {
            c.Crescent(trunk, new(-40, -10), _teal.Shade);
            using var shirt = Curve.Closed($"300,580! 330,660 330,760! 372,690 400,580!");
            c.Trimmed(shirt, _dark, _gold.Base, 10);
            // The first three folds belong to the chest; the others start between y 920 and 940,
            // where the belt gathers the cloth, and run down the skirt.
            foreach (var fold in new FormattableString[] { $"210,760 260,820 330,840", $"196,820 260,880 350,880", $"440,740 390,800 340,820",
                $"180,940 200,990 190,1040",
                $"260,930 280,990 270,1050", $"340,920 350,980 360,1040" }) c.Crease(_teal, 20, fold);
            // The pocket follows the folds because one of them runs through its place and must not
            // show on it.
            using var pocket = Curve.Closed($"204,936! 318,944! 316,1010 260,1022 204,1006!");
            c.Trimmed(pocket, _teal, _gold.Base, 7);
        });
        using var belt = Ribbon.Stroke($"172,878 290,918 408,880", 40, .5f, .9f);
        c.Trimmed(belt, _dark, _gold.Base, 6);
        c.Facets([new(312, 872), new(342, 904), new(312, 944), new(282, 904)], Tone.Hex("2EE0A0"), .5f, 5);
        using var collar = Curve.Closed($"282,576! 350,606 404,570! 416,612 352,646 280,622");
        c.Part(collar, _dark, 4.6f, .8f);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_leather, way, sleeve =>
    {
        c.Folds(sleeve, _leather, 15, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        c.Round(sleeve, .26f, .33f, _teal);
        c.Round(sleeve, .74f, 1, _dark);
        // The gold band overlaps the start of the dark glove at .74 and has to come after it to
        // hide the edge.
        c.Round(sleeve, .72f, .75f, _gold);
    }, 62, 58, 54, 50, 46);

    public static void Shoulder(SKCanvas c)
    {
        using var strap = Curve.Closed($"178,668! 190,614 240,584 300,592! 306,640 270,690 190,712!");
        c.Trimmed(strap, _teal, _gold.Base, 8);
    }
}
