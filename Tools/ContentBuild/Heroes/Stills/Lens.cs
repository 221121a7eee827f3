using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What light does between the scene and the picture.</summary>
static class Lens
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Paints in a layer that is laid on as a whole.</summary>
    public static void Layer(this SKCanvas c, SKBlendMode mode, Action paint, float blur = 0)
    {
        using var soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var layer = new SKPaint { BlendMode = mode, ImageFilter = soft };
        c.SaveLayer(layer);
        paint();
        c.Restore();
    }

    /// <summary>Lays colours that run from one place to another over the whole picture.</summary>
    public static void Wash(this SKCanvas c, SKBlendMode mode, SKPoint from, SKPoint to, params SKColor[] colors) =>
        c.Wash(mode, SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp));

    /// <summary>The same, in rings.</summary>
    public static void Wash(this SKCanvas c, SKBlendMode mode, SKPoint middle, float radius, params SKColor[] colors) =>
        c.Wash(mode, SKShader.CreateRadialGradient(middle, radius, colors, SKShaderTileMode.Clamp));

    /// <summary>The outline of a figure as a haze of one colour.</summary>
    public static void Aura(this SKCanvas c, SKImage figure, SKColor color, float spread)
    {
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        c.Haze(figure, flat, spread);
    }

    /// <summary>Lets the brightest places of a picture shine into their neighbours.</summary>
    /// <param name="size">of the picture beside that of a card</param>
    public static void Bloom(this SKCanvas c, SKImage picture, float strength, float size = 1)
    {
        using var bright =
            SKColorFilter.CreateColorMatrix([1.6f, .8f, .2f, 0, -1.6f, .5f, 1.9f, .2f, 0, -1.6f, .4f, .7f, 1.5f, 0, -1.6f, 0, 0, 0, strength, 0]);
        c.Haze(picture, bright, 26 * size);
    }

    /// <summary>Wide blurs are slow, and a small copy looks the same.</summary>
    static void Haze(this SKCanvas c, SKImage picture, SKColorFilter filter, float spread)
    {
        const int coarse = 6;
        var (width, height) = (picture.Width / coarse, picture.Height / coarse);
        using var filtered = new SKPaint { ColorFilter = filter };
        using var small = Picture.Draw(width, height, haze =>
            haze.Layer(SKBlendMode.SrcOver, () => haze.DrawImage(picture, SKRect.Create(width, height), Smooth, filtered), spread / coarse));
        using var screen = new SKPaint { BlendMode = SKBlendMode.Screen };
        c.DrawImage(small, SKRect.Create(picture.Width, picture.Height), Smooth, screen);
    }

    static void Wash(this SKCanvas c, SKBlendMode mode, SKShader shader)
    {
        using var paint = new SKPaint { Shader = shader, BlendMode = mode };
        c.DrawPaint(paint);
        shader.Dispose();
    }
}
