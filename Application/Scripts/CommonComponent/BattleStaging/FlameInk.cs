using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What colours a fire: a row for each of its layers, from the root of a tongue at the left to its tip, which is clear.</summary>
static class FlameInk
{
    public const int Length = 64, Row = 32, Layers = 3;

    const float Edge = .34f, Root = .1f;

    /// <summary>From where on a tongue grows thin. Below it nothing shines through, which would make brown of fire and violet.</summary>
    const float Thin = .5f;

    public static SKShader Of(SKColor colour)
    {
        SKColor[] layers = [Hotter(colour, 1.6f, 1.9f), Hotter(colour, 1, .62f), Hotter(colour, .3f, .1f).Mix(SKColors.White, .5f)];
        var pixels = new SKColor[Length * Row * Layers];
        for (var i = 0; i < pixels.Length; i++)
        {
            var (along, across) = ((i % Length + .5f) / Length, (i / Length % Row + .5f) / Row);
            // clear at the border of its row, beyond which another colour begins
            var inside = 1 - MathF.Abs(across * 2 - 1) * Row / (Row - 2);
            var strength = Math.Clamp(inside / Edge, 0, 1) * Math.Clamp(along / Root, 0, 1) * Math.Clamp((1 - along) / (1 - Thin), 0, 1);
            pixels[i] = layers[i / Length / Row].WithAlpha((byte)(255 * strength));
        }
        using var surface = SKSurface.Create(new SKImageInfo(Length, Row * Layers));
        using (var fire = new SKBitmap(new SKImageInfo(Length, Row * Layers, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = pixels })
            surface.Canvas.DrawBitmap(fire, new SKPoint(), new SKSamplingOptions());
        using var picture = surface.Snapshot();
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Fire goes from red over yellow to white, and blue light over that of the sky.</summary>
    public static SKColor Hotter(SKColor colour, float ends, float middle) =>
        new(Raised(colour.Red, ends), Raised(colour.Green, middle), Raised(colour.Blue, ends));

    static byte Raised(byte part, float power) => (byte)(255 * MathF.Pow(part / 255f, power));
}
