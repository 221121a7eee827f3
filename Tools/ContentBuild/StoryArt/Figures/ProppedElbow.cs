using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of an arm whose elbow rests on the wall, the upper half comes out of its sleeve behind the forearm. In pixels of its still.</summary>
static class ProppedElbow
{
    static readonly SKColor _line = Tone.Hex("A03438");

    public static void Draw(SKCanvas c)
    {
        using var wall = Curve.Poly(1120, 634, 1240, 634, 1240, 670, 1120, 670);
        c.Inside(wall, () => c.Layer(SKBlendMode.Multiply, () => c.Stroke($"1136,634 1176,640 1216,634", 18, Tone.Hex("8A70B0"), .5f, .3f), 3));
        using var upper = Curve.Closed("1166,543! 1174,538! 1184,558 1194,578 1203,596 1206,606! 1202,612 1197,592 1186,570 1172,550!");
        c.Fill(upper, new SKPoint(1172, 545), new SKPoint(1200, 606), Tone.Hex("E08A78"), Tone.Hex("F4B094"));
        c.Stroke($"1170,549 1180,562 1190,578 1198,596 1202,612", 3, _line, .9f, .1f);
    }
}
