using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An elbow that rests on a table is flat below, and its bone makes a blunt corner. In pixels of its still.</summary>
static class ElbowOnTable
{
    static readonly SKColor _line = Tone.Hex("B0301C"), _skin = Tone.Hex("FFD070"), _shade = Tone.Hex("FAA844");

    public static void Draw(SKCanvas c)
    {
        using var elbow = Curve.Closed("900,585! 930,592 962,593 980,589 989,579 992,566 989,550 983,541! 964,540 940,566");
        c.Trace($"900,585! 930,592 962,593 980,589 989,579 992,566 989,550 983,541!", _line, 5);
        c.Fill(elbow, _skin);
        c.Inside(elbow, () => c.Stroke($"890,590 930,590 966,590 986,584 994,566", 12, _shade, .6f, .2f));
    }
}
