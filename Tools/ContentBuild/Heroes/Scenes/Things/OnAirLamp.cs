/*
 * Paints a hanging sign from back to front: its rods, a red glow, the tin box, the lit glass, the
 * layer's first word, and a screw in each corner.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A box of red glass that is lit as long as everybody must be quiet. 0 is its middle.</summary>
static class OnAirLamp
{
    static readonly Shades _tin = Shades.Of(Tone.Hex("F4E4FF")), _red = Shades.Of(Tone.Hex("FF3A5C"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        foreach (var x in new[] { -52, 52 }) c.Cord($"{x},-40! {x},-300!", _tin, 6, 3.4f);
        using var box = Geo.Round(new(-92, -40, 92, 40), 12);
        using var glass = Geo.Round(new(-80, -29, 80, 29), 6);
        // The stroke is centred on the edge of the box, which is painted next and hides the inner
        // half, so the glow only shows outside.
        c.Layer(SKBlendMode.Screen, () => c.Line(box, _red.Base.Fade(.6f), 22), 8);
        c.Part(box, _tin, 3, .8f);
        c.Fill(glass, Tone.Hex("FF7A7A"), Tone.Hex("E81E50"));
        c.Inside(glass, () =>
        {
            c.Glow(0, 0, 76, Tone.Hex("FFC08A").Fade(.6f));
            using var gleam = Curve.Poly(-80, -29, -36, -29, -70, 29, -80, 29);
            c.Fill(gleam, Tone.White.Fade(.3f));
        });
        c.Line(glass, _red.Line, 2.6f);
        c.Text(layer.Word(0), 0, 0, TextStyle.Title.At(44), Tone.White, Align.Center);
        // At 86 and 34 the screws sit on the tin rim, between the glass (80, 29) and the edge (92,
        // 40).
        foreach (var (x, y) in new[] { (-86, -34), (86, -34), (-86, 34), (86, 34) }) c.Spot(x, y, 2.4f, 2.4f, _tin.Line, .9f);
    }
}
