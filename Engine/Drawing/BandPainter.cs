namespace Pelso.Engine.Drawing;

/// <summary>Paints large pictures on all cores at once, a band of them on each: a frame waits for them.</summary>
static class BandPainter
{
    const int LeastPixels = 1 << 16;

    /// <param name="paint">paints the whole picture, of which a band is kept; on several threads at once</param>
    public static SKImage Paint(SKImageInfo info, Action<SKCanvas> paint)
    {
        var bands = Math.Clamp((int)((long)info.Width * info.Height / LeastPixels), 1, Environment.ProcessorCount);
        using var bitmap = new SKBitmap(info);
        var pixels = bitmap.GetPixels();
        if (bands == 1) PaintBand(0);
        else Parallel.For(0, bands, PaintBand);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);

        void PaintBand(int band)
        {
            var (top, bottom) = (info.Height * band / bands, info.Height * (band + 1) / bands);
            using var surface = SKSurface.Create(info.WithSize(info.Width, bottom - top), pixels + top * info.RowBytes, info.RowBytes);
            surface.Canvas.Clear();
            surface.Canvas.Translate(0, -top);
            paint(surface.Canvas);
        }
    }
}
