/*
 * Paints the cuff straight in the coordinates of the picture, without a Move: its shade on the
 * hand, then line, cloth and folds.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the school uniform, buttoned round the wrist of the hand that has taken out the earphone.</summary>
static class SailorCuff
{
    public static void Draw(SKCanvas c)
    {
        var line = Tone.Hex("4A1C54");
        using var cuff = Curve.Closed("1110,538! 1130,548 1152,550 1172,546 1189,534! 1195,548 1203,564! 1176,583 1139,597! 1124,566");
        // Must come before the cuff, which covers whatever part of the shade falls on it.
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"1117,535 1148,545 1184,532", 9, Tone.Hex("E08878"), .5f, .5f), 1.2f);
        c.Line(cuff, line, 4.4f);
        c.Fill(cuff, Tone.Hex("EEE6F4"));
        // The folds reach past the cloth, to 1220 where it ends near 1203, and are cut by it.
        c.Inside(cuff, () =>
        {
            c.Fill(Curve.Closed("1168,520! 1170,548 1182,590! 1220,580! 1210,520!"), Tone.Hex("BDB2E0"));
            c.Fill(Curve.Closed("1140,552! 1146,570 1158,588! 1149,592! 1138,574"), Tone.Hex("D0C6EA"));
            c.Stroke($"1112,541 1122,565 1137,594", 5, Tone.Hex("FFE6BC"), .5f, .5f);
            c.Trace($"1131,581 1160,574 1198,554", Tone.Hex("5468C0"), 3);
        });
    }
}
