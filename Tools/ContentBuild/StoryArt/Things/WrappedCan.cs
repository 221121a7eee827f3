using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The first and the last finger reach round the can too, as far as the others. In pixels of its still.</summary>
static class WrappedCan
{
    public static void Draw(SKCanvas c)
    {
        Finger(c, $"701,594.5! 693,594 687,597 684,603 686,609 692,611.5 699,612!");
        Finger(c, $"719,651.5! 710,652 704,654 701,659 703,664 709,667 716,666.5!");
    }

    static void Finger(SKCanvas c, FormattableString outline)
    {
        using var finger = Curve.Closed(outline);
        c.Fill(finger, Tone.Hex("F59C86"));
        c.Trace(outline, Tone.Hex("82283A"), 2.2f);
    }
}
