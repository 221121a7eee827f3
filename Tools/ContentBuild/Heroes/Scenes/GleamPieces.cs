using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What makes a thing hot, wet or bright once it is painted.</summary>
static class GleamPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["vapour"] = Vapour };

    /// <summary>What rises from hot food in still air: it curls, and thins out.</summary>
    static void Vapour(SKCanvas c, SceneLayer layer)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(.011f, .008f, 3, layer.X);
        using var air = SKImageFilter.CreateShader(noise, false);
        using var soft = SKImageFilter.CreateBlur(3.4f, 4.5f);
        using var curled = SKImageFilter.CreateDisplacementMapEffect(SKColorChannel.R, SKColorChannel.G, 90, air, soft);
        using var cloud = new SKPaint { ImageFilter = curled, BlendMode = SKBlendMode.Screen };
        var light = layer.Or(Tone.White);
        c.SaveLayer(cloud);
        foreach (var (x, wide, high) in new[] { (-26f, 16f, 190), (-8, 26, 250), (12, 20, 220), (28, 12, 170) })
            c.Stroke($"{x * 1.4f},0 {x - 6},{-high * .3f} {x + 12},{-high * .65f} {x * .4f},{-high}", wide, light.Fade(.8f), .3f, .1f);
        c.Spot(0, -16, 60, 34, light.Fade(.4f), .2f);
        c.Restore();
    }
}
