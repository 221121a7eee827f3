/*
 * Draws small motifs in a given colour around the origin, so a caller places and turns them by
 * moving the canvas first; Flakes instead takes a height and lays out a whole row.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Single motifs of patterned cloth, around their middle.</summary>
static class WovenThings
{
    public static void Fish(SKCanvas c, SKColor color)
    {
        using var fish = Curve.Closed($"-22,0! -10,-11 6,-10 14,-2! 25,-11! 22,0! 25,11! 14,2! 6,10 -10,11");
        c.Fill(fish, color);
        // The markings are mixed from the given colour, so they change with it.
        var gap = color.Mix(Tone.Hex("B0402A"), .75f);
        c.Stroke($"-9,-8 -5,0 -9,8", 2.6f, gap);
        c.Stroke($"0,-6 3,0 0,6", 2.2f, gap);
        using var eye = Geo.Disc(-14, -2, 2);
        c.Fill(eye, gap);
    }

    public static void Cog(SKCanvas c, SKColor color)
    {
        // The ring covers radii 8 to 14 and a tooth starts at 13, so no gap opens between them.
        // Eight teeth stand 45 degrees apart.
        const int teeth = 8;
        using var ring = Geo.Disc(0, 0, 11);
        c.Line(ring, color, 6);
        for (var i = 0; i < teeth; i++)
            c.Move(0, 0, () => c.Trace($"0,-13! 0,-20!", color, 6.4f), turn: i * 360f / teeth);
    }

    public static void Spark(SKCanvas c, SKColor color)
    {
        using var spark = Curve.Poly(5, -20, -13, 4, -2, 4, -6, 21, 13, -5, 2, -5);
        c.Fill(spark, color);
    }

    /// <summary>Knitted in a row round the chest, and closed off by a narrow band.</summary>
    public static void Flakes(SKCanvas c, float y, SKColor color)
    {
        // Nine flakes, 46 apart. The row bends like the band below: i * i * 2 lifts the outermost
        // by 32 against the middle one.
        const int aside = 4, apart = 46;
        c.Stroke($"-150,{y + 18} 0,{y + 40} 150,{y + 18}", 7, color, end: 1);
        for (var i = -aside; i <= aside; i++)
            c.Move(i * apart, y + 9 - i * i * 2, () =>
            {
                for (var ray = 0; ray < 6; ray++)
                    c.Move(0, 0, () =>
                    {
                        c.Trace($"0,0! 0,-17!", color, 3.6f);
                        c.Trace($"-6,-15! 0,-9! 6,-15!", color, 3);
                    }, turn: ray * 60);
            });
    }
}
