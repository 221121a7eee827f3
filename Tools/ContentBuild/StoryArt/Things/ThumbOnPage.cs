/*
 * Paints a thumb in the coordinates of the picture: its shade first, then the skin, a redder lower
 * side and the lines.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Whoever holds the page from behind has a thumb on it.</summary>
static class ThumbOnPage
{
    public static void Draw(SKCanvas c)
    {
        using var thumb = Curve.Closed("594,492! 582,490 569,494 557,502 551,510 554,516 561,516 570,511 577,508 583,504!");
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"557,520 566,518 575,513 582,510", Tone.Hex("A8A0D0"), 6), 1.5f);
        c.Fill(thumb, Tone.Hex("FFC49A"), Tone.Hex("F9A080"));
        c.Inside(thumb, () => c.Stroke($"552,516 568,508 584,503", 7, Tone.Hex("F07A60"), .5f, .3f));
        // Follows the curve of the thumb but stays open on the right, where the skin goes on to
        // 594 without a line.
        c.Trace($"586,490 578,490.5 569,494 557,502 551,510 554,516 561,516 570,511 577,508 583,504!", Tone.Hex("7A2434"), 2.4f);
        c.Trace($"560,503 564,505 562,510 556,513", Tone.Hex("D87060"), 1.4f);
    }
}
