using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The first and the last finger reach round the can too, as far as the others. In pixels of its still.</summary>
static class WrappedCan
{
    public static void Draw(SKCanvas c)
    {
        Finger(c, $"678,595.5! 670,595 664,598 661,604 663,610 669,612.5 676,613!");
        Finger(c, $"696,652.5! 687,653 681,655 678,660 680,665 686,668 693,667.5!");
    }

    static void Finger(SKCanvas c, FormattableString outline)
    {
        using var finger = Curve.Closed(outline);
        c.Fill(finger, Tone.Hex("F59C86"));
        c.Trace(outline, Tone.Hex("82283A"), 2.2f);
    }
}
