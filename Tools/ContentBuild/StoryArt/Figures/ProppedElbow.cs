using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A forearm that has carried loads grows thicker towards the elbow, which rests on the wall. In pixels of its still.</summary>
static class ProppedElbow
{
    static readonly SKColor _line = Tone.Hex("8A2A34"), _shade = Tone.Hex("DC9088");

    public static void Draw(SKCanvas c)
    {
        using var below = Curve.Closed("1020,542! 1042,555 1060,567 1080,583 1100,597 1120,607 1142,616 1172,623! 1196,626! 1200,633! 1104,633! 1090,619 "
            + "1072,600 1050,575 1034,557!");
        using var wall = Curve.Poly(1050, 634, 1240, 634, 1240, 670, 1050, 670);
        c.Inside(wall, () => c.Layer(SKBlendMode.Multiply, () => c.Stroke($"1084,634 1150,640 1212,634", 20, Tone.Hex("8A70B0"), .5f, .3f), 3));
        c.Fill(below, new SKPoint(1080, 583), new SKPoint(1062, 606), Tone.Hex("E4978D"), Tone.Hex("D0807E"));
        c.Trace($"1024,546! 1034,555 1050,573 1072,599 1090,618 1104,632!", _line, 3);
        c.Stroke($"1168,549 1160,560 1146,566", 3, _line.Fade(.8f), .2f, .1f);
        c.Stroke($"1176,584 1188,592 1190,606 1182,616", 3.4f, _shade, .5f, .1f);
    }
}
