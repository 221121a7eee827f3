/*
 * Paints an earphone's cord and soft tip into a still at fixed points, with the cord seen only
 * through a gap between the fingers.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>It hangs whole from two fingers: a bud with its soft tip, and one cord.</summary>
static class HeldEarphone
{
    public static void Draw(SKCanvas c)
    {
        using var gap = Curve.Closed("1083,432! 1094,422 1104,419 1110,423 1117,438 1120,456 1119,477! 1108,472 1096,453");
        c.Fill(gap, Tone.Hex("241A2E"));
        // Starts above the gap and ends below it, so the clip cuts both ends and the cord seems to
        // pass behind the hand.
        c.Inside(gap, () => c.Cord($"1097,414! 1104,438 1109,460 1112,486", Shades.Of(Tone.Hex("EEE6FA")), 8, 4.4f));
        c.Trace($"1108,421 1117.5,438 1120.5,457 1119.5,478", Tone.Hex("6A2A30"), 2.6f);
        using var tip = Curve.Closed("1088,381! 1086,386 1086,392 1088,396! 1084,396 1081.5,392 1081.5,385 1084,381");
        c.Line(tip, Tone.Hex("4A2C58"), 2.4f);
        c.Fill(tip, Tone.Hex("CCC4E8"), Tone.Hex("9488C4"));
    }
}
