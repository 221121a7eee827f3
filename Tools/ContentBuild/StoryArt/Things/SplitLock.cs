/*
 * Fills the gap between the tips of a lock and draws its two long edges, straight in the
 * coordinates of the picture.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The lock that flies from the temple ends in several tips.</summary>
static class SplitLock
{
    public static void Draw(SKCanvas c)
    {
        var line = Tone.Hex("6A3418");
        using var gap = Curve.Closed("847,392! 870,391 890,385 912,371 928,353! 915,378 899,393 877,402.5! 876,409! 862,404! 846,395!");
        c.Fill(gap, Tone.Hex("CBB4DE"));
        // Both strokes meet at the tip, 928, 353; the short left side stays without a line.
        c.Stroke($"845,391.5! 870,391 890,385 912,371 928,353!", 2.6f, line, .5f, .5f);
        c.Stroke($"928,353! 915,378 899,393 877,402!", 2.6f, line, .5f, .5f);
    }
}
