using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What makes a thing hot, wet or bright once it is painted.</summary>
static class GleamPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["vapour"] = Vapour, ["gloss"] = Gloss, ["filament"] = Filament };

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

    /// <summary>On a round sweet of boiled sugar: a window, the light that gathers across from it, and bubbles.</summary>
    static void Gloss(SKCanvas c, SceneLayer layer)
    {
        using var sweet = Geo.Disc(0, 0, 77);
        c.Inside(sweet, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Crescent(sweet, new(-12, -16), Tone.Hex("E88A9A").Fade(.8f)), 6);
            c.Layer(SKBlendMode.Screen, () => c.Stroke($"8,66 40,54 62,28 66,4", 11, Tone.Hex("FFC27A"), .5f, .1f), 2.4f);
            c.Layer(SKBlendMode.Screen, () => c.Spot(-26, -32, 50, 40, Tone.White.Fade(.5f), .1f));
            foreach (var (from, to) in new[] { (196f, 232f), (236, 262) })
            {
                SKPoint[] bow = [.. Enumerable.Range(0, 9).Select(i => (from + (to - from) * i / 8) * MathF.PI / 180)
                    .Select(turn => new SKPoint(MathF.Cos(turn), MathF.Sin(turn)))];
                using var pane = Curve.Poly([.. bow.Select(at => at.Times(66)).Concat(bow.Reverse().Select(at => at.Times(48)))
                    .SelectMany(at => new[] { at.X, at.Y })]);
                c.Fill(pane, Tone.White.Fade(.94f));
            }
            var dice = new Random(6);
            for (var i = 0; i < 26; i++)
            {
                var (x, y, r) = (dice.Next(-60, 60), dice.Next(-60, 60), 1.2f + 2 * dice.NextSingle());
                c.Spot(x, y, r, r, Tone.Hex("B02A50").Fade(.4f), .6f);
                c.Spot(x - r * .3f, y - r * .3f, r * .6f, r * .6f, Tone.White, .4f);
            }
        });
    }

    /// <summary>White hot between its two wires; what is round it sinks into its light.</summary>
    static void Filament(SKCanvas c, SceneLayer layer)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 46, Tone.Hex("FFF0B0")));
        foreach (var (colour, wide) in new[] { (Tone.Hex("F07A10"), 7.5f), (Tone.Hex("FFD060"), 4.6f), (Tone.White, 2.8f) })
            c.Trace($"-27,3 -22,-5 -18,5 -13,-7 -9,4 -4,-8 0,4 4,-8 9,4 13,-7 18,5 22,-5 27,3", colour, wide);
        foreach (var turn in new[] { 12, 102 })
            c.Layer(SKBlendMode.Screen, () => c.Move(0, 0, () => c.Stroke($"-84,0 0,0 84,0", 4, Tone.Hex("FFF6D0"), .5f, .02f), turn: turn), 1);
    }
}
