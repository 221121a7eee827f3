/*
 * Paints a sinking figure: a gown in two trailing layers, a laced trunk, and arms with wide
 * sleeves. The gown's layers share one helper, which lays light stripes and folds along a path. An
 * arm is made of two shapes on the same path, a narrow sleeve and a shell that widens towards the
 * hand. Later paint covers earlier paint, within the methods and between them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Shion sinks through the water, and her gown spreads like the tail of a fish.</summary>
static class WaterMaid
{
    static readonly Shades _white = Shades.Of(Tone.Hex("F4F8FF")), _blue = Shades.Of(Tone.Hex("5A9CF6")), _deep = Shades.Of(Tone.Hex("3A62D0")),
        _gold = Shades.Of(Tone.Hex("FFE09A"));

    public static void Gown(SKCanvas c)
    {
        // The deep layer lies behind the blue one. A layer needs as many widths as its path has
        // points, here five and then six.
        Layer(c, _deep, "480,960 570,1080 560,1220 430,1320 260,1400", 70, 120, 150, 170, 200);
        Layer(c, _blue, "470,950 500,1060 430,1180 260,1250 40,1250 -120,1160", 76, 128, 160, 170, 176, 170);
    }

    static void Layer(SKCanvas c, Shades tone, string way, params float[] widths) => c.Sleeve(tone, way, gown =>
    {
        // Runs six times, from -.8 to about .8 across. The limit of .9 leaves room for rounding in
        // the sum, and the folds, up to .12 further over, still stay inside the edge at 1.
        for (var across = -.8f; across < .9f; across += .32f)
        {
            c.Along(gown, across, .035f, tone.Light.Fade(.6f), .06f);
            c.Folds(gown, tone, 26, (.04f, .5f, across + .1f), (.44f, .96f, across + .12f));
        }
    }, widths);

    public static void Trunk(SKCanvas c)
    {
        c.Cloth(_white, $"410,730! 364,756 356,810 390,870! 540,870! 570,810 566,760 520,732! 462,760", 12, null, $"380,790 420,820 450,820",
            $"550,790 520,820 490,826");
        c.Cloth(_blue, $"372,830! 420,806 462,840! 506,808 556,830! 546,900 540,990! 470,1020 396,990! 396,900", 14, _gold.Base, $"390,900 400,950 410,990",
            $"540,900 530,950 524,990");
        // Four crosses, from y 870 to 980. With a loop for each direction, the second set of laces
        // lies over the first throughout.
        for (var y = 870; y < 980; y += 30) c.Trace($"440,{y}! 492,{y + 20}!", _white.Base, 7);
        for (var y = 870; y < 980; y += 30) c.Trace($"492,{y}! 440,{y + 20}!", _white.Base, 7);
        c.Cloth(_white, $"410,706! 446,740 490,706! 500,748 446,780 398,744", 8, _gold.Base);
    }

    /// <summary>The sleeve is close down to the elbow, and opens like a shell round the hand.</summary>
    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way)
    {
        c.Sleeve(_white, way, sleeve => c.Folds(sleeve, _white, 11, (.2f, .5f, .4f), (.3f, .6f, -.1f)), 42, 40, 38, 34, 32);
        var arm = new Ribbon(Curve.Points(way), Ribbon.Widths(36, 36, 44, 70, 104));
        // Takes the full breadth, -1 to 1, from about the middle of the path to just before its
        // end.
        using var shell = arm.Slice(.52f, .99f, _ => -1, _ => 1);
        c.Shaped(shell, _blue, () =>
        {
            foreach (var across in new[] { -.66f, -.3f, .1f, .5f }) c.Folds(arm, _blue, 14, (.54f, .98f, across));
            c.Along(arm, 0, 1.1f, _gold.Base, .95f);
        });
        // The dark opening covers the hem between -.8 and .8, so gold remains at its two sides.
        using var inside = arm.Slice(.95f, .99f, _ => -.8f, _ => .8f);
        c.Fill(inside, _deep.Shade);
    }
}
