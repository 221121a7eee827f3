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
        c.Inside(half, () => Clouds(c));
        c.Line(half, Tone.Hex("FF8A4A").Fade(.7f), 3);
        // its way to us is broken by the waves, and grows wider than it is itself
        WaterPieces.Ripples(c, 150, 8, .9f, _glow.Fade(.9f), near => Radius * (.8f + .3f * near));
        WaterPieces.Ripples(c, 210, 3, .7f, _light, near => Radius * (.66f - .2f * near));
    }

    /// <summary>Long ones drift before it, and its light comes over their upper edges.</summary>
    static void Clouds(SKCanvas c)
    {
        foreach (var (x, y, wide) in new[] { (-150, -58, 190), (150, -96, 210), (40, -30, 150), (-60, -158, 120) })
        {
            using var cloud = Curve.Closed($"""
                {x - wide},{y}! {x - wide * .6f},{y - 7} {x - wide * .36f},{y - 15} {x - wide * .1f},{y - 10}
                {x + wide * .16f},{y - 20} {x + wide * .5f},{y - 8}
                {x + wide},{y}! {x + wide * .4f},{y + 6} {x - wide * .3f},{y + 5}
                """);
            c.Fill(cloud, Tone.Hex("FF9C58"), Tone.Hex("F0605C"));
            c.Line(cloud, _light, 1.6f);
        }
    }
}
