using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The one lock of Pelka's tail that is pink: it grows out of blue hair, and turns away from the light like the rest.</summary>
static class PinkLock
{
    /// <param name="outer">its side away from her, from root to tip, in pixels of the still</param>
    /// <param name="inner">the other one, from tip to root</param>
    /// <param name="shine">where it is roundest</param>
    public static void Shade(SKCanvas c, string outer, string inner, string shine)
    {
        var edge = Curve.Points(outer);
        using var hair = Curve.Closed($"{outer} {inner}");
        c.Inside(hair, () =>
        {
            c.Layer(SKBlendMode.Multiply, () =>
            {
                c.Fill(hair, edge[0] + new SKPoint(-14, 30), edge[^1] - new SKPoint(28, 28),
                    Tone.Hex("7C84EC"), Tone.Hex("C4B0F8"), Tone.Hex("F4E4FF"), Tone.Hex("C8B8F8"));
                c.Trace($"{outer}", Tone.Hex("A098E8"), 24);
            });
            c.Stroke($"{shine}", 8, Tone.Hex("FFD8F8").Fade(.7f), .5f, .05f);
            c.Move(20, 8, () => c.Stroke($"{shine}", 3.5f, Tone.Hex("FFE8FC").Fade(.6f), .5f, .05f));
        });
    }
}
