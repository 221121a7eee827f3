/*
 * Builds a star from three nested ones, brass, paint and a pale heart, each laid over the last,
 * and sets bulbs along the brass border. All the stars share the ratio Inner between hollow and
 * tip, and At turns an angle and a distance into a point for facets and bulbs alike. The layer's
 * colour goes to the middle star only.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Set with light bulbs, it hangs over a stage on two chains. 0 is its middle.</summary>
static class StageStar
{
    const float Radius = 200, Inner = .56f;

    static readonly Shades _brass = Shades.Brass;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var paint = Shades.Of(layer.Or(Tone.Hex("FF5A8C")));
        foreach (var x in new[] { -62, 62 }) c.Cord($"{x},-100! {x},-600!", _brass, 7, 4);
        using var outer = Geo.Star(0, 0, Radius, 5, Inner, 18);
        using var inner = Geo.Star(0, 0, Radius * .76f, 5, Inner, 12);
        using var heart = Geo.Star(0, 0, Radius * .5f, 5, Inner, 8);
        c.Throw(outer, 10, 16);
        c.Part(outer, _brass, 3.4f, .8f);
        c.Part(inner, paint, 2.8f, .6f);
        // One half of each arm is darkened, from the middle to the tip at 140 and the hollow 36
        // degrees on at 78.4, which makes the arm look ridged.
        for (var arm = 0; arm < 5; arm++)
        {
            var (tip, hollow) = (At(arm * 72, Radius * .7f), At(arm * 72 + 36, Radius * .7f * Inner));
            using var half = Curve.Poly(0, 0, tip.X, tip.Y, hollow.X, hollow.Y);
            c.Fill(half, paint.Shade.Fade(.6f));
        }
        c.Part(heart, Shades.Of(Tone.Hex("FFF0C0")), 2.4f, .5f);
        // The glow of all the bulbs goes down first, so that no bulb is veiled by its neighbour's
        // light.
        c.Layer(SKBlendMode.Screen, () => Bulbs((x, y) => c.Spot(x, y, 26, 26, Tone.Hex("FFB040").Fade(.7f), .1f)));
        Bulbs((x, y) =>
        {
            using var bulb = Geo.Disc(x, y, 8.6f);
            c.Part(bulb, Shades.Of(Tone.Hex("FFE48A")), 1.8f, .3f);
            c.Spot(x - 1, y - 1, 5, 5, Tone.White, .5f);
        });
    }

    static void Bulbs(Action<float, float> paint)
    {
        // Ten edges with four bulbs each make 40. An edge stops at three quarters, because the
        // next begins with its end; corner 10 is corner 0 again, at 360 degrees.
        for (var corner = 0; corner < 10; corner++)
            for (var i = 0; i < 4; i++)
            {
                var at = Curve.Mix(Corner(corner), Corner(corner + 1), i / 4f);
                paint(at.X, at.Y);
            }

        static SKPoint Corner(int number) => At(number * 36, Radius * (number % 2 == 0 ? .87f : .88f * Inner));
    }

    /// <summary>
    /// Degrees run clockwise from the top, as y grows downwards: 0 gives (0, -far) and 90 gives
    /// (far, 0).
    /// </summary>
    static SKPoint At(float turn, float far)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(sin * far, -cos * far);
    }
}
