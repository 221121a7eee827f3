using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The red table would make an arm that lies on it pinker than the face it belongs to.</summary>
static class WarmForearm
{
    public static void Draw(SKCanvas c)
    {
        using var skin = Curve.Closed("486,577! 520,589 590,603 640,601 700,600 745,607 790,622 794,632 745,639! 722,650 716,670 690,677 664,668 640,660! "
            + "600,668 540,675 480,677 446,671 428,650 414,623!");
        c.Layer(SKBlendMode.Color, () => c.Fill(skin, Tone.Hex("F4B480").Fade(.7f)), 1);
        c.Layer(SKBlendMode.ColorDodge, () => c.Fill(skin, Tone.Hex("181810")), 1);
    }
}
