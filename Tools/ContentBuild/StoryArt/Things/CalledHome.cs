/*
 * Repaints a patch of a still in its own pixels: cheek and hair cover what was there, the dark
 * edge goes over the seam, and three fingers come last because they reach across that edge.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers go round the edge of the phone, and none lies on the cheek.</summary>
static class CalledHome
{
    public static void Draw(SKCanvas c)
    {
        var (line, skin) = (Tone.Hex("5E1A2C"), Tone.Hex("F0808C"));
        using var cheek = Curve.Closed("1014,328! 1026,318 1035,307! 1046,330 1044,365 1032,386! 1026,388! 1014,384!");
        using var hair = Curve.Closed("1037.5,307! 1060,307! 1057,322 1052,345 1047,370 1042,394! 1031,393! 1032.5,383 1036,365 1038,348 1039,330 1039,316");
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(cheek, Tone.Hex("FDB2AE"), Tone.Hex("FEBCB2")), 1.6f);
        c.Fill(hair, Tone.Hex("17125E"), Tone.Hex("150A34"));
        c.Trace($"1036.5,305 1039,316 1039,330 1038,348 1036,365 1032.5,383 1030,392", line, 2.4f);
        foreach (var (top, x, end) in new[] { (317.5f, 1057f, 340f), (342f, 1052f, 362f), (364.5f, 1047.5f, 386f) })
        {
            // For the first finger middle is 328.75 and low 1052.5: its lower end leans 4.5 to the
            // left.
            var (middle, low) = ((top + end) / 2, x - 4.5f);
            using var bent = Curve.Closed(
                $"{x + 8},{top + 3}! {x},{top} {x - 5},{top + 4} {x - 7.5f},{middle} {low - 4},{end - 4} {low},{end}! {low + 8},{end + 1}! {x + 12},{middle}");
            c.Fill(bent, skin);
            // Left open, this line ends at x + 6 while the skin goes on to x + 12, so no edge
            // shuts the finger off on the right.
            c.Trace($"{x + 6},{top + 2}! {x},{top} {x - 5},{top + 4} {x - 7.5f},{middle} {low - 4},{end - 4} {low},{end - .5f} {low + 6},{end + 1}!",
                line, 2.6f);
        }
    }
}
