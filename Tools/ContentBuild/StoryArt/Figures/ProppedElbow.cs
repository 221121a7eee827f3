/*
 * Repaints an arm propped on a wall as patches over a finished still, at fixed pixel places. Draw
 * first darkens the wall under the elbow, then calls Arm, then Sleeve, and that order matters: the
 * hem has to lie over the upper end of the arm. Arm and Sleeve each keep their outer edge in one
 * string, which serves both the filled shape and its line, so that the two can't drift apart.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of an arm whose elbow rests on the wall, the upper half comes as thick as the forearm out of a wide sleeve. In pixels of its still.</summary>
static class ProppedElbow
{
    static readonly SKColor _line = Tone.Hex("A03438");

    public static void Draw(SKCanvas c)
    {
        // The wall starts at y 634, so of the stroke along that height only the lower half darkens
        // the stone.
        using var wall = Curve.Poly(1120, 634, 1264, 634, 1264, 670, 1120, 670);
        c.Inside(wall, () => c.Layer(SKBlendMode.Multiply, () => c.Stroke($"1136,634 1184,640 1230,634", 18, Tone.Hex("8A70B0"), .5f, .3f), 3));
        Arm(c);
        Sleeve(c);
    }

    static void Arm(SKCanvas c)
    {
        const string outside = "1212,533! 1220,552 1226,572 1229,592 1229,608 1223,622 1212,631 1198,635!";
        using var upper = Curve.Closed($"1147,537! 1160,530 {outside} 1184,634! 1194,622 1195,606 1186,584 1170,562!");
        c.Fill(upper, new SKPoint(1184, 0), new SKPoint(1236, 0), Tone.Hex("F4AE94"), Tone.Hex("FCC6A2"));
        c.Inside(upper, () =>
        {
            c.Fill("1140,530! 1230,524! 1236,546 1218,552 1196,556 1190,574 1192,596 1180,580!", Tone.Hex("E08A78"));
            c.Stroke($"1176,636 1198,632 1216,622 1230,602", 12, Tone.Hex("DC8078"), .4f, .2f);
        });
        // Only the outer edge gets this line. The top stays open, since the sleeve covers it.
        c.Trace($"{outside} 1184,635.5!", _line, 3);
        c.Stroke($"1146,536 1164,552 1178,570 1188,590", 3, _line, .9f, .1f);
    }

    static void Sleeve(SKCanvas c)
    {
        const string outside = "1078,417.4! 1086,419.6 1102,424 1124,432 1150,446 1176,466 1198,490 1213,514 1222,532!";
        using var cloth = Curve.Closed($"{outside} 1184,540 1150,538! 1140,531! 1084,424!");
        using var hem = Curve.Closed("1140,531! 1180,526 1218,514! 1228,534! 1184,542 1148,540!");
        c.Fill(cloth, new SKPoint(1110, 480), new SKPoint(1200, 500), Tone.Hex("FFC724"), Tone.Hex("FFCB2C"));
        c.Inside(cloth, () =>
        {
            // The trace is 22 wide and centred on the edge, so the clip leaves a light band of
            // about 11 inside the cloth.
            c.Trace($"{outside}", Tone.Hex("FCDE3A"), 22);
            foreach (var stripe in new[] { "1085,424 1146,522", "1108,440 1166,524", "1132,444 1186,522", "1160,462 1202,518" })
                c.Stroke($"{stripe}", 3, Tone.Hex("F0941C"), .8f, .8f);
            // Painted after the stripes, to end them at the hem.
            c.Fill(hem, new SKPoint(1150, 0), new SKPoint(1220, 0), Tone.Hex("F8ECAC"), Tone.Hex("FBD565"));
            c.Stroke($"1140,531 1180,526 1218,514", 1.6f, _line, .9f, .9f);
        });
        c.Trace($"{outside} 1184,540 1150,538!", _line, 2.8f);
    }
}
