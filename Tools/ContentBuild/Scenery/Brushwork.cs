using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Scenery;

static class Brushwork
{
    const float Coarse = 3;

    /// <summary>The same for all, as working them out takes longer than many a place.</summary>
    static readonly Lazy<SKImage> _strokes = new(static () => Picture.Draw((int)(Space.Width / Coarse), (int)(Space.Height / Coarse), static c =>
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(.0035f, .016f, 3, 5);
        using var warm = SKColorFilter.CreateColorMatrix([1.7f, 0, 0, 0, -.35f, 1.6f, 0, 0, 0, -.33f, 1.4f, 0, 0, 0, -.2f, 0, 0, 0, 0, 1]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = warm };
        c.Scale(1 / Coarse);
        c.RotateDegrees(-24);
        c.DrawPaint(paint);
    }));

    /// <summary>No wall and no sky is of one colour: as if laid on with a wide brush.</summary>
    public static void Strokes(this SKCanvas c, float strength = .32f)
    {
        using var strokes = _strokes.Value.ToShader(
            SKShaderTileMode.Mirror, SKShaderTileMode.Mirror, new(SKFilterMode.Linear), SKMatrix.CreateScale(Coarse, Coarse));
        using var paint = new SKPaint { Shader = strokes, BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
        c.DrawPaint(paint);
    }
}
