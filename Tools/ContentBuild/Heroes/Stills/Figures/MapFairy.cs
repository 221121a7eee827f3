/*
 * Paints the fairy in pieces for the caller to stack: legs, skirt, trunk and arms. Legs draws one
 * Leg twice with different paths and shades, and Skirt turns one petal outline many times around
 * the waist. Skirt works in a moved and tilted frame of its own, while Trunk and the leg paths use
 * the figure's coordinates, so the waist at 286,936 has to agree with the lower edge of the trunk.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Miori hovers over her map, her legs trailing behind her.</summary>
static class MapFairy
{
    static readonly Shades _cream = Shades.Of(Tone.Hex("FFF8EC")), _brown = Shades.Of(Tone.Hex("9A5236")), _gold = Shades.Of(Tone.Hex("F4B040")),
        _red = Shades.Of(Tone.Hex("E85A3A"));

    public static void Legs(SKCanvas c)
    {
        // The far leg comes first and in the far shades, so the near one overlaps it.
        Leg(c, "320,1040 320,1140 270,1230 190,1280", new(172, 1288), 66, _brown.Far, _red.Far);
        Leg(c, "250,1040 236,1140 180,1200 100,1180", new(84, 1176), 100, _brown, _red);
    }

    static void Leg(SKCanvas c, string way, SKPoint ankle, float turn, Shades hose, Shades boot)
    {
        c.Move(ankle.X, ankle.Y, () => c.Cloth(boot, $"-34,-30! 34,-30! 40,20 64,64 70,92! 36,92 0,66 -32,40", 8, _gold.Base), turn: turn);
        c.Sleeve(hose, way, leg =>
        {
            c.Folds(leg, hose, 12, (.1f, .4f, .3f), (.4f, .6f, .2f));
            c.Round(leg, .7f, 1, boot);
            // The gold band starts at .68 and ends at .71, just past the start of the boot at .7.
            // It is painted last so that it hides the edge between hose and boot.
            c.Round(leg, .68f, .71f, _gold);
        }, 62, 56, 46, 34);
    }

    /// <summary>Petals in two rows, open like a flower in the wind.</summary>
    public static void Skirt(SKCanvas c) => c.Move(286, 936, () =>
    {
        // Petals within a row go from the outermost turn to the middle, so the middle ones lie on
        // top. The length scales the whole petal: its tip at 240 comes to 288 in the gold row and
        // about 254 in the cream row, which lets the gold show below.
        foreach (var (length, tone, turns) in new[] { (1.2f, _gold, new[] { -52, 60, -32, 40, -12, 18 }), (1.06f, _cream, [-66, 74, -42, 50, -20, 28, 4]) })
            foreach (var turn in turns)
                c.Move(0, 0, () => c.Cloth(tone, $"-34,-10! 34,-10! 74,90 62,180 0,240! -62,180 -74,90", 12, _gold.Light, $"0,10 4,100 0,200",
                    $"-20,10 -34,90 -20,170",
                    $"20,10 34,90 20,170"), length, turn);
        c.Cloth(_gold, $"-14,6! -60,80 -70,170 -96,230! -54,226 -30,240! -10,150 8,20!", 10, null, $"-10,20 -40,130 -60,220");
        c.Cloth(_gold, $"6,6! 40,80 44,160 60,220! 24,214 0,226! -4,120 -8,20!", 10, null, $"4,20 20,120 30,210");
        // Tails, loops and knot follow in this order, so the knot covers the ends of them all. The
        // mirror works inside the tilted frame, so both loops keep the tilt of the skirt.
        foreach (var isRight in new[] { false, true })
            c.Move(0, 0, () => c.Cloth(_gold, $"0,-8! -50,-56 -104,-50 -112,0! -100,46 -50,40 0,14!", 10, null, $"-10,0 -50,-8 -90,-10"), mirror: isRight);
        using var knot = Geo.Disc(0, 2, 24);
        c.Part(knot, _gold, 4, .7f);
    }, 1, 14);

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_cream, $"300,690! 262,730 262,800 250,870 226,940! 290,970 356,946! 372,880 400,800 420,740 400,700!", 14, null, $"256,850 300,880 350,880",
            $"400,780 360,820 330,830");
        foreach (var (x, y) in new[] { (330f, 800f), (318, 850), (304, 900) })
        {
            using var star = Geo.Star(x, y, 14, 5, .5f, 3);
            c.Part(star, _gold, 3, .4f);
        }
        // The brown piece covers the upper edge of the dress; the collar and the gem then go on
        // top of it.
        c.Cloth(_brown, $"296,672! 236,700 208,776! 244,806 300,826 350,828 410,816 464,790! 452,724 400,680! 344,712",
            11, _gold.Base, $"280,700 250,750 236,800",
            $"310,730 300,780 296,820", $"376,730 386,780 392,816", $"410,706 430,750 444,790");
        c.Cloth(_cream, $"300,660! 344,700 392,668! 404,704 344,744 288,694", 8, _gold.Base);
        c.Facets([new(344, 722), new(366, 748), new(342, 784), new(320, 746)], Tone.Hex("FFB42E"), .5f, 4);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_cream, way, sleeve =>
    {
        c.Folds(sleeve, _cream, 12, (.3f, .56f, .5f), (.4f, .6f, 0));
        c.Round(sleeve, 0, .24f, _brown);
        c.Round(sleeve, .86f, 1, _gold);
    }, 44, 42, 38, 34, 30);
}
