using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm whose hand holds a can goes on from its cuff to the pillow that hides it. In pixels of its still.</summary>
static class HiddenForearm
{
    public static void Draw(SKCanvas c)
    {
        // the shade of single fingers would lie beside his tie like stains
        using var shirt = Curve.Closed("675,611! 681,612! 683.5,624 686.5,636 689,650 693,669! 679,674! 677,644");
        c.Fill(shirt, new SKPoint(0, 612), new SKPoint(0, 674), Tone.Hex("654AA4"), Tone.Hex("573E9A"));
        using var sleeve = Curve.Closed("838,616! 844,612! 847,632 853,655 862,684 867,700! 862,704! 850,694 838,682 824,668!");
        c.Fill(sleeve, new SKPoint(838, 620), new SKPoint(850, 700), Tone.Hex("2E9CB8"), Tone.Hex("1A6A80"));
        c.Trace($"824,669! 838,683 850,695 862,705!", Tone.Hex("141838"), 3);
        using var cuff = Curve.Closed("822,612! 843,618! 836,645 825,670! 800,661! 804,635");
        c.Line(cuff, Tone.Hex("8A3418"), 2.6f);
        c.Fill(cuff, Tone.Hex("FFE292"), Tone.Hex("F0B45C"));
    }
}
