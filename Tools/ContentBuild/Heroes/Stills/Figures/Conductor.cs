/*
 * Paints the conductor's costume in layers on fixed canvas coordinates, with the order of the
 * layers left to the caller. Tails, legs and trunk have outlines of their own, bent to one pose,
 * while Arm dresses whatever path it is given. Inside a method the order matters as well: cloth
 * that lies on top comes later and hides the raw edges of what is below.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kanata gives the sign: drawn up to his full height, on the toes of one foot, while his coat tails swing round him.</summary>
static class Conductor
{
    static readonly Shades _teal = Shades.Of(Tone.Hex("3CBCA4")), _violet = Shades.Of(Tone.Hex("54429C")), _white = Shades.Of(Tone.Hex("F8FFFC")),
        _gold = Shades.Of(Tone.Hex("FFD070")), _lining = Shades.Of(Tone.Hex("C8A8F0"));

    public static void Tails(SKCanvas c)
    {
        c.Cloth(_lining, $"430,880! 350,1000 240,1060 100,1040 10,950! 30,1090 150,1180 300,1170 420,1090 500,960!", 30, _gold.Base,
            $"430,930 320,1080 120,1090", $"450,960 380,1100 220,1140");
        c.Cloth(_teal, $"560,880! 660,960 780,960 900,880 960,760! 990,920 920,1060 780,1120 640,1090 520,980!", 30, _gold.Base,
            $"580,920 740,1040 920,960", $"560,950 660,1060 800,1070");
    }

    public static void Legs(SKCanvas c)
    {
        // The ankle is given apart from the path but has to stay near its last point, or shoe and
        // trouser leg part. This foot is turned by 24 degrees, the standing one by only 4.
        Leg(c, "540,900 590,1040 590,1170 540,1300", new(530, 1312), 24);
        Leg(c, "476,900 462,1050 474,1200 480,1340", new(482, 1350), 4);
    }

    static void Leg(SKCanvas c, string way, SKPoint ankle, float turn)
    {
        // The shoe is drawn round the ankle as its origin, and before the leg, whose hem then
        // covers its top.
        c.Move(ankle.X, ankle.Y, () => c.Cloth(_violet, $"-40,-20! 40,-20! 46,20 70,70 76,100! 40,96 0,60 -34,30", 8, _gold.Base), turn: turn);
        c.Sleeve(_violet, way, leg =>
        {
            c.Folds(leg, _violet, 14, (.05f, .34f, .4f), (.1f, .4f, -.2f), (.44f, .7f, .4f));
            c.Round(leg, .7f, .73f, _gold);
        }, 84, 72, 54, 44);
    }

    /// <summary>The waistcoat follows the bend of the back; the coat is open over it.</summary>
    public static void Trunk(SKCanvas c)
    {
        // The coat goes down first as the ground for the rest: waistcoat, buttons, neckcloth,
        // lapels and, on top, the stone.
        c.Cloth(_teal, $"420,596! 370,620 366,700 410,800 400,960! 500,990 620,950! 600,840 626,740 636,660 610,616 560,590!", 16, _gold.Base,
            $"390,760 430,800 470,800", $"620,740 570,780 530,780", $"410,900 440,920 480,910");
        c.Cloth(_white, $"436,600! 430,700 452,800 440,900! 510,930 580,896! 560,800 566,700 548,600!", 12, _gold.Base, $"450,820 500,850 560,840");
        // The buttons move right by 6 in all on their way down, along with the bend of the
        // waistcoat. The first tuple's f makes the whole array float.
        foreach (var (x, y) in new[] { (504f, 730f), (508, 790), (510, 850) })
        {
            using var button = Geo.Disc(x, y, 10);
            c.Part(button, _gold, 3, .5f);
        }
        c.Cloth(_white, $"450,560! 500,590 548,556! 560,620 540,700 500,724! 462,700 440,620", 10, null, $"486,610 470,650 480,710",
            $"516,610 530,650 516,710");
        // After the waistcoat and neckcloth, because the lapels have to cover their side edges.
        foreach (var lapel in new FormattableString[] { $"444,566! 390,590 372,640! 420,700 452,790! 462,690 452,620",
            $"556,562! 606,590 628,646! 590,700 560,790! 544,690 550,620" })
            c.Cloth(_teal, lapel, 8, _gold.Base);
        c.Facets([new(500, 596), new(518, 616), new(500, 642), new(482, 616)], Tone.Hex("3AE0A0"), .5f, 4);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way)
    {
        c.Sleeve(_violet, way, sleeve =>
        {
            c.Folds(sleeve, _violet, 13, (.42f, .62f, .5f), (.5f, .7f, 0));
            c.Round(sleeve, .84f, .92f, _teal);
            // Takes up at .92, just where the teal band ends, and runs to the wrist.
            c.Round(sleeve, .92f, 1, _white);
        }, 46, 44, 42, 36, 34);
        // A second ribbon along the same path, 56 wide against the sleeve's 46, so that the puff
        // stands out round the upper arm.
        var arm = new Ribbon(Curve.Points(way), _ => 56);
        using var puff = arm.Slice(-.02f, .25f, _ => -1, _ => 1);
        using var round = Geo.Disc(arm.Point(.06f, 0).X, arm.Point(.06f, 0).Y, 57);
        // Joins the disc near the shoulder to the puff, so that both get one outline and no line
        // runs between them. Op gives null when it fails, which stops the build instead of leaving
        // the sleeve out.
        using var frill = puff.Op(round, SKPathOp.Union) ?? throw new InvalidOperationException("no sleeve");
        // The folds follow the wide ribbon, not the joined outline, and end at .25 with the puff.
        c.Shaped(frill, _white, () => c.Folds(arm, _white, 16, (0, .25f, -.5f), (0, .25f, 0), (0, .25f, .5f)));
    }
}
