using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>One sees the harbour between thumb and finger, and the upper chopstick goes on over the root of the thumb.</summary>
static class HeldSticks
{
    public static void Draw(SKCanvas c)
    {
        var (wood, dark, skin) = (Tone.Hex("C8402E"), Tone.Hex("6A2422"), Tone.Hex("D88A78"));
        using var gap = Curve.Closed("697,465! 685,474 677,485 673.5,493! 690,488 702,481 709,474! 707,469");
        c.Fill(gap, Tone.Hex("58B0E4"), Tone.Hex("3C86CC"));
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"682,499! 641,526!", skin, 6), 1.4f);
        using var seen = Curve.Closed("620,470! 680,478! 697,465! 707,469! 710,474! 700,500! 640,540! 620,540!");
        c.Inside(seen, () =>
        {
            c.Trace($"720,468! 637,522!", dark, 8);
            c.Trace($"720,468! 639,520.6!", wood, 4.6f);
            c.Trace($"720,466.8! 640,518.8!", Tone.Hex("F08A68"), 1.3f);
        });
    }
}
