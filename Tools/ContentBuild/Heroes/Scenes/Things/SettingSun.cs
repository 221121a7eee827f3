using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half of it stands over the horizon, which is at 0, 0, and its light comes towards us over the water.</summary>
static class SettingSun
{
    const float Radius = 250;

    static readonly SKColor _light = Tone.Hex("FFF2B8"), _glow = Tone.Hex("FFC060");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var half = Geo.Svg($"M{-Radius} 0 A{Radius} {Radius} 0 0 1 {Radius} 0Z");
        c.Layer(SKBlendMode.Screen, () => c.Line(half, _glow.Fade(.7f), 26), 12);
        c.Fill(half, _light, layer.Or(_glow));
        for (var row = 0; row < 7; row++)
        {
            using var gleam = Curve.Oval(row % 2 * 36 - 18, 8 + row * (10 + row * 2), Radius * (.9f - row * .11f), 2 + row * .4f);
            c.Fill(gleam, _light.Mix(_glow, row / 7f));
        }
    }
}
