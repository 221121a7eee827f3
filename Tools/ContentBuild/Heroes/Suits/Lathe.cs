namespace Pelso.ContentBuild.Heroes;

/// <summary>Metal that was turned on a lathe: its fine grooves gather the light in rays from the middle.</summary>
static class Lathe
{
    public static void Fill(SKCanvas c, SKPath shape, SKPoint middle, SKColor shine, SKColor metal, SKColor deep)
    {
        var (dim, dark) = (metal.Mix(deep, .3f), metal.Mix(deep, .68f));
        SKColor[] rays = [metal, dark, dim, metal, dim, dark, metal, shine, metal, dim, metal, shine, shine, metal];
        float[] turns = [0, .07f, .12f, .2f, .27f, .36f, .43f, .5f, .54f, .6f, .66f, .7f, .73f, 1];
        using var shader = SKShader.CreateSweepGradient(middle, rays, turns);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(shape, paint);
    }
}
