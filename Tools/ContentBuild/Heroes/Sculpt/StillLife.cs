using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints things that have a form in space by themselves, in the light of the people beside them.</summary>
static class StillLife
{
    const int Finer = 2, Shadows = 900;

    /// <param name="build">places them round the origin, which is in the middle of the picture</param>
    /// <param name="scale">pixels per centimetre</param>
    /// <param name="reach">how far they are from the origin, in centimetres</param>
    public static SKImage Paint(Action<Sculpture> build, SKSizeI size, float scale, float reach, GloryLight light)
    {
        var clay = new Sculpture();
        clay.As(FigurePart.Ground, () => build(clay));
        var middle = new Vector2(size.Width, size.Height) * Finer / 2;
        var lens = NearLens.On(default, middle, scale * Finer, reach * 8, middle);
        var lamp = new LampView(SculptLight.Toward(light), default, reach, Shadows);
        using var shadows = new Raster(Shadows, Shadows, RasterDetail.Depth);
        shadows.Draw([.. clay.Forms.Where(static form => !form.IsLight)], lamp);
        using var seen = new Raster(size.Width * Finer, size.Height * Finer, RasterDetail.Full);
        seen.Draw(clay.Forms, lens);
        var (all, before) = new SculptLight(light, middle, lens, seen, new(shadows, lamp)).Paint();
        before?.Dispose();
        return all;
    }
}
