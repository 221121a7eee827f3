using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A seam shows where the arm begins that points the way out.</summary>
static class OfferedArm
{
    public static void Draw(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"306,494 290,520 280,552 282,590 296,632", 14, Tone.Hex("D8CCEE"), .6f, .2f), 2);
        c.Stroke($"312,500 296,520 285,546 282,574 287,604 298,634", 3.4f, Tone.Hex("63306F"), .75f, .3f);
        // no end of her hair looks out below the sleeve
        using var gap = Curve.Closed("450,738! 465,727! 484,751! 446,751!");
        c.Fill(gap, Tone.Hex("4A3A94"));
    }
}
