/*
 * Paints the sleeve in flat colour, lays shade, light and a bright rim within its outline, and
 * adds the dark edges last.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An arm round a pillow goes on over its edge to the elbow. In pixels of its still.</summary>
static class HuggingSleeve
{
    static readonly SKColor _line = Tone.Hex("2A1440"), _rim = Tone.Hex("FBA568");

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("1098,623! 1120,628 1146,637 1168,649 1186,662! 1200,670 1205,684 1190,701! 1165,706 1140,704 1110,700! 1108,660");
        c.Fill(sleeve, Tone.Hex("784097"));
        c.Inside(sleeve, () =>
        {
            // Some points lie outside the sleeve, such as x 1090 where it begins at 1098, so that
            // no bare strip is left at its edge; Inside cuts off the rest.
            c.Fill("1090,620! 1120,628 1146,637 1168,649 1190,664! 1182,674 1150,668 1128,668 1104,671!", Tone.Hex("63387D"));
            c.Fill("1104,671! 1130,670 1158,676 1176,686! 1150,686 1126,684 1112,678", Tone.Hex("8C58A8"));
            c.Stroke($"1092,624 1119,632 1145,641 1166,652 1184,664", 6, _rim, .9f, .1f);
        });
        c.Stroke($"1094,622 1120,628 1146,637 1168,649 1188,664", 2.6f, _line, .8f, .1f);
        // Only the elbow and part of the underside get this line.
        c.Trace($"1134,704! 1165,706 1190,701 1205,688!", _line, 2);
    }
}
