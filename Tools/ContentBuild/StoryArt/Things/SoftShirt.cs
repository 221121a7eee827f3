using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The shade of an arm on the white shirt behind it, which would have a hard corner. In pixels of its still.</summary>
static class SoftShirt
{
    public static void Draw(SKCanvas c)
    {
        using var white = Curve.Closed("893,473! 903,469 914,462! 924,455.5 934,451.5 941.5,447.5! 944,458 946,468! 946,537! 922,542! 906,512");
        c.Inside(white, () =>
        {
            c.Fill(white, Tone.Hex("FBF5FA"));
            c.Layer(SKBlendMode.SrcOver, () => c.Trace($"946,440 950,480 951,545", Tone.Hex("C4ACDC"), 20), 5);
        });
    }
}
