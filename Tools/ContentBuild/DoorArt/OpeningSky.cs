using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The night sky that opens when the rarest rank is called: clouds part round a light, which shines through them where they are thin.</summary>
static class OpeningSky
{
    public const int Width = 1334, Height = 750;

    static readonly SKPoint Light = new(Width / 2f, Height / 2f);

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, Light, 620, Tone.Hex("FFF2C8"), Tone.Hex("FFC46A"), Tone.Hex("E07A62"), Tone.Hex("8A3E8E"), Tone.Hex("3A2C86"));
        Clouds(c, 3, .006f, .14f, Tone.Hex("E88A5A"), Tone.Hex("A8488A"), Tone.Hex("5A3EA0"), Tone.Hex("2C2474"));
        Clouds(c, 11, .0042f, 0, Tone.Hex("A84A7A"), Tone.Hex("4E2E86"), Tone.Hex("2A2268"), Tone.Hex("14113E"));
        var dice = new Random(8);
        for (var i = 0; i < 60; i++) c.Spot(dice.Next(Width), dice.Next(Height), 2, 2, Tone.Hex("FFF0D0").Fade(.7f), .5f);
    }

    /// <param name="fine">the higher, the smaller they are</param>
    /// <param name="more">how much of the sky they cover</param>
    /// <param name="tones">from the light outwards</param>
    static void Clouds(SKCanvas c, int seed, float fine, float more, params SKColor[] tones) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        c.Wash(SKBlendMode.SrcOver, Light, 760, tones);
        using var dense = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 5, -3.4f + 5 * more]);
        using var mask = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = dense };
        c.SaveLayer(mask);
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(fine, fine * 1.7f, 5, seed);
        using var thick = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 1, 0, 0, 0, 0]);
        using var cloud = new SKPaint { Shader = noise, ColorFilter = thick };
        c.DrawPaint(cloud);
        // they have given way to the light
        c.Wash(SKBlendMode.Plus, Light, 760, Tone.White.Fade(0), Tone.White.Fade(.1f), Tone.White.Fade(.34f), Tone.White.Fade(.5f));
        c.Restore();
    });
}
