using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light on a thick lens, whose middle is 0: it gathers at the edge away from the lamp, and a window is mirrored across from there.</summary>
static class LensGlass
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var glass = Geo.Disc(0, 0, 70);
        c.Inside(glass, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () => c.Line(glass, layer.Or(Tone.Hex("5A8AE0")).Fade(.5f), 13), 3);
            c.Stroke($"64,-8 60,30 22,63", 8, Tone.Hex("D8F6FF").Fade(.9f), .5f, .1f);
            using var window = Curve.Closed("-61,-16! -48,-42 -22,-60! -16,-49! -37,-34 -49,-11!");
            c.Fill(window, Tone.White.Fade(.8f));
            c.Trace($"-50,-44! -36,-31!", Tone.Hex("D0A8D0").Fade(.8f), 2.4f);
        });
    }
}
