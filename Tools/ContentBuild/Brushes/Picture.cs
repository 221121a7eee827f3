namespace Pelso.ContentBuild.Brushes;

/// <summary>Turns what a painter does into the bytes of a picture file.</summary>
static class Picture
{
    // One without transparent parts is coded in a sixth of the time as JPEG, and keeps its colours sharp.
    static readonly SKJpegEncoderOptions _opaque = new(88, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore);

    static readonly SKWebpEncoderOptions _clear = new(SKWebpEncoderCompression.Lossy, 90);

    /// <summary>A full picture, such as a background: small, with losses nobody sees.</summary>
    public static byte[] Photo(int width, int height, Action<SKCanvas> paint) =>
        Encode(width, height, paint, static pixels => pixels.ComputeIsOpaque() ? pixels.Encode(_opaque) : pixels.Encode(_clear));

    /// <summary>A cut-out with clean edges, such as an icon or a logo.</summary>
    public static byte[] Cutout(int width, int height, Action<SKCanvas> paint) =>
        Encode(width, height, paint, static pixels => pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40)));

    public static SKImage Draw(int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    static byte[] Encode(int width, int height, Action<SKCanvas> paint, Func<SKPixmap, SKData?> encode)
    {
        using var image = Draw(width, height, paint);
        using var pixels = image.PeekPixels();
        using var data = encode(pixels) ?? throw new InvalidOperationException($"a picture of {width} x {height} cannot be written");
        return data.ToArray();
    }
}
