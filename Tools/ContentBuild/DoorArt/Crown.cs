using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The left end of the crystals that crown what a draw has brought.</summary>
static class Crown
{
    public const int Width = 400, Height = 600;

    /// <summary>From the back to the front: way in degrees from above, length, width and colour.</summary>
    static readonly (float Turn, float Length, float Width, SKColor Colour)[] Crystals = [
        (-20, 330, 70, Tone.HoloPink), (-52, 360, 76, Tone.HoloCyan), (-88, 350, 74, Tone.HoloPink), (-124, 320, 70, Tone.Blue),
        (-36, 350, 84, Tone.Hex("9A6BFF")), (-106, 320, 80, Tone.Hex("9A6BFF")), (-70, 330, 86, Tone.Blue), (-142, 270, 66, Tone.HoloCyan),
        (-54, 262, 64, Tone.Gold), (-90, 262, 66, Tone.HoloCyan), (-120, 236, 58, Tone.Gold)];

    public static void Paint(SKCanvas c)
    {
        foreach (var (turn, length, width, colour) in Crystals)
            c.Move(380, 330, () => c.Facets(Shard(0, 0, width, length, -width * .1f), colour, .36f, 3), turn: turn);
        c.Sparkle(96, 150, 30);
        c.Sparkle(60, 420, 20);
    }
}
