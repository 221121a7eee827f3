using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rarer cards were left with a stronger feeling: it hangs in the air behind the hero as crystals.</summary>
static class CrystalAir
{
    /// <summary>Around the face: in degrees from straight above, pixels off, how long they are and how they lean.</summary>
    static readonly (float Way, float Far, float Size, float Turn)[] _crystals = [(-73, 430, 84, -22), (-50, 500, 40, 24), (-92, 440, 30, 12),
        (-36, 560, 58, 14), (27, 520, 34, -24), (44, 450, 96, 20), (62, 520, 48, -14), (72, 420, 28, 34), (92, 450, 66, -20), (-58, 400, 24, -10),
        (108, 490, 32, 16)];

    public static void Draw(SKCanvas c, SceneView view) => c.Move(view.Face.X, view.Face.Y, () =>
    {
        foreach (var (way, far, size, turn) in _crystals)
        {
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
            c.Move(sin * far, -cos * far, () =>
            {
                c.Spot(0, 0, size * 1.9f, size * 1.9f, view.Colour.Mix(Tone.White, .4f).Fade(.55f), .1f);
                c.Move(0, 0, () => Crystal(c, view.Colour), size, turn);
                c.Sparkle(-size * .22f, -size * .5f, size * .55f);
            });
        }
    }, mirror: view.Seed % 2 == 0);

    /// <summary>Pointed at both ends, and one unit long to each.</summary>
    static void Crystal(SKCanvas c, SKColor colour)
    {
        Facet(colour.Mix(Tone.White, .36f), 0, -1, .4f, -.5f, .4f, .45f, 0, 1, -.4f, .45f, -.4f, -.5f);
        Facet(colour.Mix(Tone.White, .8f), 0, -1, -.12f, -.42f, -.12f, .38f, -.4f, .45f, -.4f, -.5f);
        Facet(colour, 0, -1, .4f, -.5f, .4f, .45f, .18f, .38f, .18f, -.42f);
        Facet(colour.Mix(Tone.Dusk, .4f), 0, 1, .4f, .45f, .18f, .38f, -.12f, .38f);

        void Facet(SKColor tone, params float[] corners)
        {
            using var facet = Curve.Poly(corners);
            c.Fill(facet, tone);
        }
    }
}
