using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An armband goes round an arm, and is darker at its sides. In pixels of its still.</summary>
static class RoundArmband
{
    public static void Draw(SKCanvas c)
    {
        using var band = Curve.Closed("373,509! 392,526 418,536 449,540! 444,560 433,577! 426,580 400,578! 372,570 355,553! 361,530");
        c.Inside(band, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Trace($"368,500! 358,530 350,560", Tone.Hex("B05070"), 22);
            c.Trace($"455,535! 447,562 434,590", Tone.Hex("D88090"), 10);
        }, 4));
    }
}
