/*
 * Paints a sleeper curled on her side, in parts: legs, gown, arm with woolly collar, and pillow.
 * Each public method draws in picture coordinates onto the given canvas, over what is there, so
 * the caller's order sets the depth. The legs come from one helper, drawn twice with an offset.
 * The wool at the ankles and at the neck comes from another, which needs only a list of discs.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu, curled round her pillow.</summary>
static class Sleeper
{
    static readonly Shades _silk = Shades.Of(Tone.Hex("B898F0")), _hose = Shades.Of(Tone.Hex("FFE6DC")), _felt = Shades.Of(Tone.Hex("F0B0DC"));

    /// <summary>Her knees are drawn up to the pillow, her feet lie one on the other.</summary>
    public static void Legs(SKCanvas c)
    {
        // The further leg is the same drawing moved by 34,46 in the Far tones, and comes first so
        // that the nearer one lies on it.
        Leg(c, _hose.Far, _felt.Far, 34, 46);
        Leg(c, _hose, _felt, 0, 0);
    }

    static void Leg(SKCanvas c, Shades hose, Shades felt, float x, float y) => c.Move(x, y, () =>
    {
        c.Round(hose, "540,1070 600,1100 650,1118", null, 50, 44, 38);
        c.Round(felt, "640,1122 720,1126 792,1100 830,1052", null, 44, 46, 46, 34);
        // The tufts sit where the felt begins, near x 640, and hide its seam with the hose; they
        // have to come last.
        Wool(c, (640, 1080, 21), (632, 1106, 24), (632, 1134, 24), (642, 1160, 20));
    });

    /// <summary>From the neck over the bent back to the knees in one sweep, and its stripes with it.</summary>
    public static void Gown(SKCanvas c)
    {
        // The disc rounds off the end of the gown: its centre is the last point of the path and
        // its radius the last width, 92. Change these together.
        using var knees = Geo.Disc(376, 1018, 92);
        c.Tube(_silk, "430,560 580,640 704,784 700,946 560,1034 376,1018", knees, gown =>
        {
            for (var i = 0; i < 5; i++)
            {
                var from = -.86f + .4f * i;
                // Five stripes start at -.86, -.46, -.06, .34 and .74 across, each .2 wide with a
                // gap of .2. They keep that width up to .8 of the length and then taper: at .9
                // half is left, at the end nothing.
                using var stripe = gown.Slice(0, 1, _ => from, t => from + .2f * MathF.Min(1, (1 - t) * 5));
                c.Fill(stripe, Tone.Hex("FFF2D8").Fade(.85f));
            }
            c.Folds(gown, _silk, 16, (.3f, .56f, -.3f), (.36f, .62f, .3f), (.44f, .74f, .02f), (.6f, .98f, .5f), (.7f, 1f, -.4f));
        }, 70, 100, 126, 134, 112, 92);
    }

    /// <summary>She holds the pillow; only her fingertips look out of the sleeve.</summary>
    public static void Arm(SKCanvas c)
    {
        var glove = Shades.Of(Tone.Hex("FFE2DA"));
        // The fingers come before the sleeve, which covers their roots. The one at 290,866, turned
        // by 94 degrees, has its root near x 330, under the sleeve's end at 322, and its tip near
        // 274.
        foreach (var (x, y, turn) in new[] { (312f, 816f, 72f), (288, 838, 78), (290, 866, 94), (306, 890, 110) })
            c.Move(x, y, () => c.Round(glove, "0,-40 0,0 2,16", null, 15, 14, 11), turn: turn);
        c.Tube(_silk, "548,660 590,790 530,878 420,878 322,850", null, sleeve =>
        {
            c.Folds(sleeve, _silk, 13, (.3f, .6f, .5f), (.34f, .56f, 0), (.5f, .96f, -.3f), (.56f, 1, .3f));
            c.Along(sleeve, 0, 1, Tone.Hex("FFE08A"), .93f);
        }, 50, 58, 56, 58, 74);
        Wool(c, (400, 628, 34), (426, 662, 36), (466, 682, 38), (510, 676, 39), (548, 648, 39), (572, 608, 38), (576, 564, 36), (558, 522, 34), (440, 606, 44),
            (486, 622, 46), (524, 588, 46), (520, 538, 42));
    }

    static void Wool(SKCanvas c, params (float X, float Y, float Radius)[] tufts)
    {
        // All rims are drawn before any filling. The fillings then cover the rims where tufts
        // overlap, and a dark line stays only round the whole cluster; in a single loop, later
        // rims would cut across earlier tufts.
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Rim(tuft, Tone.Hex("5A4690"), 4.4f);
        }
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Fill(tuft, Tone.Hex("FFFFFF"), Tone.Hex("F0E0FA"));
            c.Crescent(tuft, new(-4, -5), Tone.Hex("CDB4EC"));
        }
    }

    /// <summary>What she fights with by day is what she sleeps on; it gives way to her head and her arm.</summary>
    public static void Pillow(SKCanvas c)
    {
        var cloth = Shades.Of(Tone.Hex("D8C8FF"));
        using var pillow = Curve.Closed($@"30,528! 110,494 270,520 420,560 560,606! 606,700 622,860 596,1010! 480,1050 300,1062 130,1052 14,1030! -24,900
            -26,690");
        c.Shaped(pillow, cloth, () =>
        {
            c.Fill(pillow, Tone.Hex("FFFAFF"), Tone.Hex("F0E6FF"), Tone.Hex("D4BEFA"));
            c.Spot(300, 610, 330, 130, Tone.Hex("5A3EB0").Fade(.6f), .3f);
            // Three creases spread from each of three corners; dx and dy are the signs that lead
            // into the pillow. From 596,1010 with 150,70 the crease passes 521,968 and ends at
            // 446,940. The middle point takes .5 across but .6 down, which bends it a little.
            foreach (var (x, y, dx, dy) in new[] { (30, 528, 1, 1), (596, 1010, -1, -1), (14, 1030, 1, -1) })
                foreach (var (across, down) in new[] { (150, 70), (110, 120), (60, 150) })
                    c.Crease(cloth, 15, $"{x},{y} {x + dx * across * .5f},{y + dy * down * .6f} {x + dx * across},{y + dy * down}");
            c.Line(pillow, Tone.Hex("FFD86A"), 15);
        });
        c.Move(170, 872, () =>
        {
            // Built around 0,0, so that the turn of -12 degrees tilts it about its own centre.
            using var star = Geo.Star(0, 0, 104, 5, .54f, 18);
            c.Shaped(star, Shades.Of(Tone.Hex("FFC83A")), () => c.Fill(star, Tone.Hex("FFF4B0"), Tone.Hex("FFC83A"), Tone.Hex("F08A3A")));
        }, turn: -12);
    }
}
