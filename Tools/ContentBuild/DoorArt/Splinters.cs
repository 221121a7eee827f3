using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>Crystals that burst out at the lower left corner of what a draw has brought.</summary>
static class Splinters
{
    public const int Width = 288, Height = 256;

    /// <summary>From the back to the front: way in degrees from above, length, width and colour.</summary>
    static readonly (float Turn, float Length, float Width, SKColor Colour)[] Crystals = [
        (-4, 176, 46, Tone.HoloCyan), (-96, 150, 42, Tone.HoloPink), (-34, 206, 56, Tone.Hex("9A6BFF")), (-66, 190, 54, Tone.Blue),
        (28, 96, 34, Tone.HoloPink), (-122, 88, 32, Tone.Gold), (-50, 122, 50, Tone.Gold)];

    public static void Paint(SKCanvas c)
    {
        foreach (var (turn, length, width, colour) in Crystals)
            c.Move(196, 178, () => c.Facets(Shard(0, 24, width, length, -width * .1f), colour, .36f, 2.4f), turn: turn);
        c.Facets([P(172, 164), P(196, 148), P(224, 160), P(228, 190), P(202, 208), P(174, 194)], Tone.HoloCyan, .5f, 2.4f);
        c.Sparkle(96, 62, 22);
    }
}
