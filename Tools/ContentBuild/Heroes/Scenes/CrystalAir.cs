using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>SR cards were left with a stronger feeling: it hangs in their air as crystals.</summary>
static class CrystalAir
{
    /// <summary>Around the largest one, in pixels, with how long they are and how they lean.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] _crystals =
        [(0, 0, 144, 20), (54, 222, 88, -18), (-112, -92, 56, -26), (-34, 176, 34, 34), (30, 404, 50, 14), (-92, 104, 26, -8)];

    public static void Draw(SKCanvas c, SceneLayer layer, SKColor colour) => c.Move(layer.X, layer.Y, () =>
    {
        foreach (var (x, y, size, turn) in _crystals)
            c.Move(x, y, () =>
            {
                c.Spot(0, 0, size * 1.8f, size * 1.8f, colour.Mix(Tone.White, .2f).Fade(.42f), .1f);
                c.Move(0, 0, () => Crystal(c, colour), size, turn);
                if (size > 60) c.Sparkle(-size * .22f, -size * .5f, size * .55f);
            });
    }, layer.Size, layer.Turn, layer.Has("mirrored"));

    /// <summary>Pointed at both ends, and one unit long to each.</summary>
    static void Crystal(SKCanvas c, SKColor colour)
    {
        using var outline = Curve.Poly(0, -1, .4f, -.5f, .4f, .45f, 0, 1, -.4f, .45f, -.4f, -.5f);
        c.Line(outline, Shades.Of(colour).Line, .05f);
        c.Fill(outline, colour.Mix(Tone.White, .22f));
        Facet(colour.Mix(Tone.White, .7f), 0, -1, -.12f, -.42f, -.12f, .38f, -.4f, .45f, -.4f, -.5f);
        Facet(colour.Mix(Tone.Dusk, .14f), 0, -1, .4f, -.5f, .4f, .45f, .18f, .38f, .18f, -.42f);
        Facet(colour.Mix(Tone.Dusk, .45f), 0, 1, .4f, .45f, .18f, .38f, -.12f, .38f);

        void Facet(SKColor tone, params float[] corners)
        {
            using var facet = Curve.Poly(corners);
            c.Fill(facet, tone);
        }
    }
}
