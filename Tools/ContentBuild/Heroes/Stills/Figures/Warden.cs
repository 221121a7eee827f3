/*
 * Paints a walking figure in a long coat: the blown-out lining, legs, trunk, cape and an arm. The
 * methods draw onto the canvas in fixed picture coordinates, except that the arm follows a path
 * from the caller. They share only the palettes, so depth comes from the order of calls alone. The
 * cape lies on the shoulders only if it is drawn after the trunk, and the coat covers the legs
 * only if they come before it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Itsuki walks towards us out of the light, the lantern high and greets with his hat.</summary>
static class Warden
{
    static readonly Shades _coat = Shades.Of(Tone.Hex("40549C")), _white = Shades.Of(Tone.Hex("F6F2FF")), _gold = Shades.Of(Tone.Hex("FFD27A")),
        _lining = Shades.Of(Tone.Hex("7A4A9A")), _boot = Shades.Of(Tone.Hex("34366E"));

    /// <summary>What the wind turns outwards of the coat.</summary>
    public static void Lining(SKCanvas c) => c.Cloth(_lining, $@"300,900! 200,1050 60,1130 -60,1130! -20,1200 -60,1290! 120,1290 250,1240 330,1180! 520,1200!
        600,1270 720,1290! 690,1200 640,1080 540,900!", 34, _gold.Base, $"300,980 180,1130 0,1210", $"330,1000 270,1150 130,1270",
            $"520,980 570,1130 660,1250");

    public static void Legs(SKCanvas c)
    {
        // The leg in the Far tones stands first in the list, so the other one overlaps it at the
        // hips. Both paths have four points, to match the four widths below.
        foreach (var (way, tone) in new[] { ("460,930 520,1090 520,1230 560,1420", _boot.Far), ("400,930 370,1090 400,1230 380,1420", _boot) })
            c.Sleeve(tone, way, leg =>
            {
                c.Folds(leg, tone, 15, (.06f, .3f, .4f), (.1f, .36f, -.2f), (.5f, .7f, .4f));
                c.Round(leg, .56f, .6f, _gold);
            }, 84, 74, 62, 64);
    }

    public static void Trunk(SKCanvas c)
    {
        // The outline turns up to 412,1000 between the two skirts. This slit is 140 wide at the
        // hem, from x 370 to 510, and leaves open whatever was painted there before.
        c.Cloth(_coat, $@"300,680! 240,740 250,860 290,960! 230,1130 150,1420! 270,1420 370,1420! 404,1200 412,1000! 450,1200 510,1420! 600,1420 700,1400!
            580,1130 512,960! 530,860 540,750 470,680!", 22, _gold.Base, $"300,980 270,1160 210,1400", $"340,1000 336,1180 310,1400",
                $"490,980 560,1160 630,1400",
            $"460,990 510,1180 560,1400");
        c.Cloth(_white, $"318,690! 310,800 326,940! 410,966 496,936! 500,800 468,690!", 14, _gold.Base, $"330,880 390,920 480,900");
        // Two columns of three buttons, on the white front and above the belt, so they must follow
        // the front.
        foreach (var y in new[] { 780, 840, 900 })
            foreach (var x in new[] { 364, 452 })
            {
                using var button = Geo.Disc(x, y, 11);
                c.Part(button, _gold, 3, .5f);
            }
        // Covers the lower edge of the white front, between y 936 and 966; the buckle goes on top
        // of it last.
        using var belt = Ribbon.Stroke($"270,944 400,984 530,936", 46, .5f, .9f);
        c.Trimmed(belt, _boot, _gold.Base, 6);
        using var buckle = Geo.Round(Geo.Box(368, 940, 72, 66), 14);
        c.Trimmed(buckle, _gold, _gold.Light, 12);
    }

    /// <summary>The cape lies on both shoulders; on the right the raised arm lifts it.</summary>
    public static void Cape(SKCanvas c)
    {
        // The two halves are separate cloths: this one spreads sideways and ends at y 960, while
        // the other hangs to 1050. Their upper edges, near y 676, are hidden by the white collar
        // that follows.
        c.Cloth(_coat, $@"470,676! 540,690 620,740 720,790! 700,850 680,930! 640,910 600,960 560,920 510,950! 500,840 470,760!", 20, _gold.Base,
            $"520,720 580,800 640,890", $"500,740 540,830 570,910", $"560,710 650,780 690,850");
        c.Cloth(_coat, $@"320,676! 230,690 150,760 100,880 60,1010! 110,1040 150,1010 200,1050 250,1010 300,1030! 320,900 340,780!", 22, _gold.Base,
            $"260,720 180,860 120,1020", $"290,730 240,880 210,1030", $"320,760 300,900 280,1010");
        c.Cloth(_white, $"316,640! 390,690 462,640! 474,690 400,744 306,696", 10, null);
        c.Cloth(_coat, $"300,610! 250,650 256,720! 320,760 384,790! 350,720 326,660", 10, _gold.Base);
        c.Cloth(_coat, $"474,610! 528,650 530,716! 470,760 400,790! 440,720 456,660", 10, _gold.Base);
        // The two collar flaps meet near 392,790, and the gem covers that place, so it comes last.
        c.Facets([new(394, 730), new(428, 772), new(394, 830), new(360, 772)], Tone.Hex("3A7AF0"), .5f, 5);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_coat, way, sleeve =>
    {
        c.Folds(sleeve, _coat, 14, (.3f, .6f, .4f), (.36f, .66f, 0));
        // The cuff takes the last quarter of the path or so, which is why the path has to end at
        // the wrist.
        c.Round(sleeve, .74f, 1, _gold);
    }, 62, 58, 52, 42);
}
