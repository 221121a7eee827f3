using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The bail of the lantern runs over the ball of the thumb and on below the fingers.</summary>
static class HeldBail
{
    public static void Draw(SKCanvas c)
    {
        using var palm = Curve.Closed("1040,452! 1050,420! 1063,402 1076,397! 1074,406 1076,414! 1074,424 1077,434! 1070,452!");
        c.Inside(palm, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"1070,434 1073,422 1084,413", Tone.Hex("D89878"), 12), 1.5f);
            c.Trace($"1057,452 1061,436 1066,421 1073,411 1086,404", Tone.Hex("4A2417"), 14);
            c.Trace($"1057,452 1061,436 1066,421 1073,411 1086,404", Tone.Hex("FED955"), 8);
        });
    }
}
