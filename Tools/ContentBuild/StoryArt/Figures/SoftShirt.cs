using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The shade of an arm on the white shirt behind it, which would have a hard corner. In pixels of its still.</summary>
static class SoftShirt
{
    public static void Draw(SKCanvas c)
    {
        using var white = Curve.Closed("893,473! 903,469 914,462! 923,474 933,488 944,504! 945,537! 922,542! 906,512");
        c.Inside(white, () =>
        {
            c.Fill(white, Tone.Hex("FBF5FA"));
            c.Layer(SKBlendMode.SrcOver, () => c.Trace($"900,448 922,474 944,506 950,545", Tone.Hex("C4ACDC"), 20), 5);
        });
    }
}
