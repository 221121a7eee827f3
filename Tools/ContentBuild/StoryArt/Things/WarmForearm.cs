using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The red table would make an arm that lies on it pinker than the face it belongs to.</summary>
static class WarmForearm
{
    public static void Draw(SKCanvas c)
    {
        using var skin = Curve.Closed("455,603! 463,592 480,578 497,575 523,568 547,560 573,545 593,530 602,527 630,527 657,533 700,538 720,548 757,557 " +
            "793,575 798,583 793,590 763,583 713,575! 711,587 713,600 708,610 697,615 695,623 687,627 667,633 637,620 628,605 602,595! " +
            "580,607 560,627 540,653 520,677 493,695 477,701 460,698 440,677 423,650 414,628!");
        c.Layer(SKBlendMode.Color, () => c.Fill(skin, Tone.Hex("F4B480").Fade(.7f)), 1);
        c.Layer(SKBlendMode.ColorDodge, () => c.Fill(skin, Tone.Hex("181810")), 1);
    }
}
