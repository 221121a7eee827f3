using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Two who play side by side nudge each other. Both sleeves are so bright there that they need a line between them.</summary>
static class MeetingElbows
{
    public static void Draw(SKCanvas c)
    {
        using var other = Curve.Closed("677,527! 688,519 706,514! 720,560! 702,572! 688,566 683,556!");
        c.Inside(other, () => c.Layer(SKBlendMode.Multiply, () => c.Trace($"678,522 688,534 689,550 678,572", Tone.Hex("6C9CCC"), 9), 1));
        c.Trace($"682,553 684,560 690,567", Tone.Hex("2A2058"), 2.6f);
        c.Stroke($"655,511 668,519 678,528 684,541 682,554 672,568", 3.6f, Tone.Hex("5A2A68"), .5f, .5f);
    }
}
