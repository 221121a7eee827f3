/*
 * Paints the runner as separate pieces, so that a caller can put other things between flag, legs,
 * trunk and arms. The pieces share one set of shades and one coordinate system, except the shoe,
 * which is drawn around its own ankle and then moved, scaled and turned. Both leg methods use the
 * private Thigh and Shoe. Within a method the later shape covers the earlier one, and that hides
 * the joints.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Haru clears the last hurdle: one leg comes at us, the other is folded under him, and the flag flies behind.</summary>
static class Hurdler
{
    static readonly Shades _teal = Shades.Of(Tone.Hex("2A80B0")), _orange = Shades.Of(Tone.Hex("FFAE34")), _white = Shades.Of(Tone.Hex("F8FCFF")),
        _dark = Shades.Of(Tone.Hex("3A3A62"));

    public static void Flag(SKCanvas c) => c.Tube(_white, "500,640 330,700 200,830 60,780 -80,850 -240,800", null, flag =>
    {
        const int across = 4, along = 11;
        // Chequers the cloth in 11 columns and 4 rows. Starting j at i % 2 shifts odd columns by
        // one row, so dark squares touch at their corners.
        for (var i = 0; i < along; i++)
            for (var j = i % 2; j < across; j += 2)
            {
                // Rows are measured from -1 to 1 across the cloth, .5 for each: j 0 covers -1 to
                // -.5, and j 3 covers .5 to 1. The 2f keeps the division from being done in
                // integers.
                var from = 2f * j / across - 1;
                using var square = flag.Slice((float)i / along, (i + 1f) / along, _ => from, _ => from + 2f / across);
                c.Fill(square, _dark.Base);
            }
        c.Folds(flag, _dark, 24, (.2f, .6f, .2f), (.5f, .95f, -.3f));
    }, 60, 80, 92, 100, 108, 120);

    /// <summary>The folded leg, behind.</summary>
    public static void FarLeg(SKCanvas c)
    {
        // Shoe, shin, thigh: the nearer part goes on last. The thigh ends at 236,1046, exactly
        // where the shin starts, and is slightly wider there (70 against 66), so it covers the
        // knee joint.
        Shoe(c, new(112, 930), 152, .8f);
        c.Sleeve(_orange.Far, "236,1046 170,1000 116,930", shin => c.Round(shin, .8f, 1, _white.Far), 66, 56, 42);
        Thigh(c, _orange.Far, "440,930 340,1010 236,1046", 88, 92, 70);
    }

    /// <summary>The leg that comes at us grows towards its sole.</summary>
    public static void NearLeg(SKCanvas c)
    {
        c.Sleeve(_orange, "690,1006 744,1064 790,1120", shin =>
        {
            c.Folds(shin, _orange, 15, (.1f, .7f, .3f), (.2f, .7f, -.3f));
            c.Round(shin, .78f, 1, _white);
        }, 86, 78, 64);
        Thigh(c, _orange, "480,920 586,952 690,1006", 92, 108, 90);
        // Unlike on the far leg, the shoe comes last, because here the sole is nearest to the
        // viewer and must hide the end of the shin.
        Shoe(c, new(790, 1124), -44, 1.2f);
    }

    static void Thigh(SKCanvas c, Shades tone, string way, params float[] widths) => c.Thigh(tone, way, thigh =>
    {
        c.Along(thigh, -.62f, .1f, _white.Base);
        c.Folds(thigh, tone, 18, (.05f, .5f, .4f), (.1f, .5f, -.1f), (.5f, .95f, .5f));
    }, widths);

    /// <summary>Seen a little from below, with a wing at its heel.</summary>
    static void Shoe(SKCanvas c, SKPoint ankle, float turn, float size) => c.Move(ankle.X, ankle.Y, () =>
    {
        // The feathers start near the ankle at 0,0 and go on before the shoe, which covers their
        // roots.
        foreach (var (x, y) in new[] { (-120, -70), (-134, -30), (-116, 8) })
            c.Cloth(_white, $"-30,0! -60,{y * .6f - 20} {x},{y}! -70,{y * .5f + 26} -34,30!", 6, null);
        c.Cloth(_white, $"-50,-30! 46,-34! 64,20 120,50 150,92! 140,120! -40,110! -56,50", 8, _teal.Base, $"-40,30 0,50 40,40");
        c.Cloth(_teal, $"-54,-40! 50,-46! 56,-8! -54,0!", 6, null);
        c.Cloth(_orange, $"-46,92! 60,104 152,88! 158,124 120,138 -30,134 -54,118!", 6, null);
    }, size, turn);

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_teal, $"400,590! 350,620 338,690 384,780 398,850 380,910! 420,956 520,956 562,900! 536,840 556,780 608,690 590,620 540,590!", 18, null,
            $"372,740 400,800 440,826", $"390,850 420,884 450,890", $"592,720 560,780 520,800", $"556,850 530,880 510,890", $"360,680 380,720 420,740");
        c.Cloth(_white, $"426,596! 440,700 450,830 440,930! 508,930! 504,830 508,700 512,596!", 14, _orange.Base);
        c.Cloth(_orange, $"400,588! 346,616 336,680! 390,690 430,660! 432,600", 10, _white.Base);
        c.Cloth(_orange, $"540,588! 596,616 606,684! 550,692 508,660! 508,600", 10, _white.Base);
        c.Cloth(_teal, $"418,560! 470,600 524,562! 536,606 470,640 408,606", 10, _orange.Base);
        // The belt crosses the lower end of the white front strip, and the buckle follows it
        // because it sits on the belt's middle at x 470.
        using var belt = Ribbon.Stroke($"376,884 470,926 566,880", 44, .5f, .9f);
        c.Trimmed(belt, _dark, _white.Base, 6);
        c.Facets([new(470, 872), new(506, 908), new(470, 950), new(434, 908)], Tone.Hex("FFC23A"), .5f, 5);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way) => c.Sleeve(_teal, way, sleeve =>
    {
        c.Folds(sleeve, _teal, 14, (.3f, .56f, .5f), (.36f, .6f, 0), (.1f, .3f, -.3f));
        c.Round(sleeve, .3f, .37f, _orange);
        c.Round(sleeve, .78f, 1, _orange);
    }, 50, 48, 46, 42, 38);
}
