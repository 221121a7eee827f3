namespace Pelso.ContentBuild.Brushes;

/// <summary>Turns what a painter does into the bytes of a picture file.</summary>
static class Picture
{
    /// <summary>A full picture without transparent parts, such as a background: small, with losses nobody sees.</summary>
    public static byte[] Photo(int width, int height, Action<SKCanvas> paint, float quality = 90) =>
        Encode(width, height, paint, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality));

    /// <summary>A cut-out with clean edges, such as an icon or a logo.</summary>
    public static byte[] Cutout(int width, int height, Action<SKCanvas> paint) =>
        Encode(width, height, paint, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40));

    public static SKImage Draw(int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    static byte[] Encode(int width, int height, Action<SKCanvas> paint, SKWebpEncoderOptions how)
    {
        using var image = Draw(width, height, paint);
        using var pixels = image.PeekPixels();
        using var data = pixels.Encode(how) ?? throw new InvalidOperationException($"a picture of {width} x {height} cannot be written");
        return data.ToArray();
    }
}
