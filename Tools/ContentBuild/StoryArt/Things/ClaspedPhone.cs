/*
 * Lays a piece of coat over a still, in its pixels, then the edge at 911.5, and last three fingers
 * that bend round that edge to 905.5.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Her fingers go round the edge of the phone.</summary>
static class ClaspedPhone
{
    public static void Draw(SKCanvas c)
    {
        var (line, skin) = (Tone.Hex("7A2634"), Tone.Hex("FFB0A8"));
        using var coat = Curve.Closed("880,559! 911,559! 911.5,632! 905,632! 895,630! 886,612! 880,598!");
        c.Fill(coat, Tone.Hex("463AAA"), Tone.Hex("3E32A0"));
        c.Inside(coat, () =>
        {
            // The bright trim starts at 862, left of the coat, and ends below it, so the clip is
            // what keeps it on the cloth.
            c.Trace($"862.3,568.5 875.2,584.7 883,597 891,610 901,629 905,640 909,652", Tone.Hex("3EDCFA"), 6.4f);
            c.Layer(SKBlendMode.Multiply, () => c.Stroke($"909,560 907,598 909,640", 12, Tone.Hex("8A80D0"), .5f, .1f), 2);
        });
        c.Trace($"911.5,559! 911.5,632!", Tone.Hex("2A2480"), 2);
        foreach (var (top, end) in new[] { (565.5f, 586f), (588f, 607.5f), (611, 630.5f) })
        {
            var middle = (top + end) / 2;
            using var bent = Curve.Closed($"919,{top + 2}! 911,{top} 906.5,{top + 4} 905.5,{middle} 907,{end - 4} 911,{end - 1} 919,{end}! 922,{middle}");
            c.Fill(bent, skin);
            // Open on the right, the line ends at 917 while the skin goes on to 922, so the finger
            // has no edge there.
            c.Trace($"917,{top + 1}! 911,{top} 906.5,{top + 4} 905.5,{middle} 907,{end - 4} 911,{end - 1} 917,{end}!", line, 2.4f);
        }
    }
}
