/*
 * Paints small patches over a still at fixed points, so they fit only while the hands beneath keep
 * their place.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>One hand lies over the other: no finger tips look out behind it.</summary>
static class FoldedHands
{
    public static void Draw(SKCanvas c)
    {
        using var wood = Curve.Closed("1060,651! 1066,647 1078,647.5 1094,652 1104,656! 1104,660! 1086,657 1066,653!");
        c.Fill(wood, Tone.Hex("962C1D"), Tone.Hex("A03424"));
        using var gap = Curve.Closed("1034,637! 1040,641 1041,647! 1033,646!");
        c.Fill(gap, Tone.Hex("8C2618"));
        // After both fills, because it runs along their lower edges and covers the seams.
        c.Stroke($"1028,643 1046,649 1066,654 1106,661", 2.4f, Tone.Hex("5A1A22"), .5f, .5f);
        c.Fill(Geo.Disc(965.5f, 686, 2.6f), Tone.Hex("F3C096"));
    }
}
