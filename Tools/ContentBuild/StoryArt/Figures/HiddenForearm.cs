using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm whose hand holds a can goes on from its cuff to the pillow that hides it. In pixels of its still.</summary>
static class HiddenForearm
{
    static readonly SKColor _line = Tone.Hex("141838");

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("812,612! 822,609 834,609 841,611! 845,632 851,655 859,688! 846,688 824,680 802,671!");
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"804,676! 826,686 846,694 860,695!", Tone.Hex("6A80A0"), 10), 3);
        c.Fill(sleeve, new SKPoint(826, 610), new SKPoint(838, 690), Tone.Hex("34AEC0"), Tone.Hex("1C7084"));
        c.Inside(sleeve, () =>
        {
            c.Stroke($"812,664 830,660 848,648", 7, Tone.Hex("1A6478"), .1f, .05f);
            c.Stroke($"822,626 836,630 848,628", 4, Tone.Hex("1E7C90"), .1f, .05f);
        });
        c.Trace($"814,611.5! 822,609 834,609 841.5,611!", _line, 3);
        c.Trace($"801,671! 824,681 846,689 859,689!", _line, 3);
        using var cuff = Curve.Closed("799,613! 820,619! 813,646 802,671! 777,662! 781,636");
        c.Line(cuff, Tone.Hex("8A3418"), 2.6f);
        c.Fill(cuff, Tone.Hex("FFE292"), Tone.Hex("F0B45C"));
    }
}
