namespace Pelso.ContentBuild.Scenery;

static class Brushwork
{
    /// <summary>No wall and no sky is of one colour: as if laid on with a wide brush.</summary>
    public static void Strokes(this SKCanvas c, float strength = .32f)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(.0035f, .016f, 3, 5);
        using var slant = noise.WithLocalMatrix(SKMatrix.CreateRotationDegrees(-24));
        using var warm = SKColorFilter.CreateColorMatrix([1.7f, 0, 0, 0, -.35f, 1.6f, 0, 0, 0, -.33f, 1.4f, 0, 0, 0, -.2f, 0, 0, 0, 0, strength]);
        using var strokes = slant.WithColorFilter(warm);
        using var paint = new SKPaint { Shader = strokes, BlendMode = SKBlendMode.SoftLight };
        c.DrawPaint(paint);
    }
}
