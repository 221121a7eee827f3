namespace Pelso.ContentBuild.Brushes;

/// <summary>Turns what a painter does into the bytes of a picture file.</summary>
static class Picture
{
    // One without transparent parts is coded in a sixth of the time as JPEG, and keeps its colours sharp.
    public static readonly SKJpegEncoderOptions Opaque = new(88, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore);

    static readonly SKWebpEncoderOptions _cutout = new(SKWebpEncoderCompression.Lossless, 40);

    /// <summary>A full picture, such as a background: small, with losses nobody sees.</summary>
    public static byte[] Photo(int width, int height, Action<SKCanvas> paint)
    {
        using var image = Draw(width, height, paint);
        return Photo(image);
    }

    public static byte[] Photo(SKImage painted)
    {
        using var pixels = painted.PeekPixels();
        return pixels.ComputeIsOpaque() ? Written(pixels.Encode(Opaque)) : ClearPicture.Encode(pixels);
    }

    /// <summary>A cut-out with clean edges, such as an icon or a logo.</summary>
    public static byte[] Cutout(int width, int height, Action<SKCanvas> paint)
    {
        using var image = Draw(width, height, paint);
        using var pixels = image.PeekPixels();
        return Written(pixels.Encode(_cutout));
    }

    /// <summary>In the machine's own order of colours, in which the drawing library copies a picture ten times as fast as in another one.</summary>
    public static SKImage Draw(int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    public static byte[] Written(SKData? coded)
    {
        using (coded) return coded?.ToArray() ?? throw new InvalidOperationException("a picture cannot be written");
    }
}
