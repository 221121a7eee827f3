using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm whose hand holds a can goes on from its cuff to the pillow that hides it. In pixels of its still.</summary>
static class HiddenForearm
{
    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("838,616! 844,612! 847,632 853,655 862,684 867,700! 862,704! 850,694 838,682 824,668!");
        c.Fill(sleeve, new SKPoint(838, 620), new SKPoint(850, 700), Tone.Hex("2E9CB8"), Tone.Hex("1A6A80"));
        c.Trace($"824,669! 838,683 850,695 862,705!", Tone.Hex("141838"), 3);
        using var cuff = Curve.Closed("822,612! 843,618! 836,645 825,670! 800,661! 804,635");
        c.Line(cuff, Tone.Hex("8A3418"), 2.6f);
        c.Fill(cuff, Tone.Hex("FFE292"), Tone.Hex("F0B45C"));
    }
}
