/*
 * Splits a picture into a JPEG of its colours and a gray PNG of its alpha, which OutlinedPicture
 * joins into one file. Picture.Photo comes here when a picture isn't wholly opaque. Encode copies
 * the alpha out, and FillClear then evens out the colours under clear pixels, since the JPEG
 * encoder ignores alpha and would spend room on them.
 */
namespace Pelso.ContentBuild.Brushes;

/// <summary>Codes a picture with transparent parts: its colours with losses nobody sees, and its outline without.</summary>
static class ClearPicture
{
    /// <summary>
    /// JPEG codes squares of 8 by 8 from the upper left corner, and the blocks here match them.
    /// </summary>
    const int Block = 8;

    static readonly SKPngEncoderOptions _outline = new(SKPngEncoderFilterFlags.Up, 3);

    public static byte[] Encode(SKPixmap picture)
    {
        // Not premultiplied, so that half-clear pixels keep their full colour. Read as a uint, a
        // pixel has red in the lowest byte and alpha in the highest.
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var colors = new SKBitmap(info);
        using var outline = new SKBitmap(info.WithColorType(SKColorType.Gray8).WithAlphaType(SKAlphaType.Opaque));
        using var whole = colors.PeekPixels();
        using var mask = outline.PeekPixels();
        picture.ReadPixels(whole);
        var pixels = whole.GetPixelSpan<uint>();
        var shape = mask.GetPixelSpan<byte>();
        for (var i = 0; i < shape.Length; i++) shape[i] = (byte)(pixels[i] >> 24);
        FillClear(pixels, info.Width);
        return OutlinedPicture.Join(Picture.Written(whole.Encode(Picture.Opaque)), Picture.Written(mask.Encode(_outline)));
    }

    /// <summary>Colours that nobody sees become those beside them, as each edge would take room and stain its neighbours.</summary>
    static void FillClear(Span<uint> pixels, int width)
    {
        // Carries over from block to block: a wholly clear one takes the mean of the last mixed
        // one, or black if none came before.
        var near = 0u;
        for (var top = 0; top < pixels.Length; top += Block * width)
        {
            var rows = pixels[top..Math.Min(pixels.Length, top + Block * width)];
            for (var left = 0; left < width; left += Block)
            {
                var right = Math.Min(width, left + Block);
                var (red, green, blue, seen, all) = (0u, 0u, 0u, 0u, 0u);
                for (var row = 0; row < rows.Length; row += width)
                    foreach (var pixel in rows[(row + left)..(row + right)])
                    {
                        all++;
                        if (pixel >> 24 == 0) continue;
                        seen++;
                        red += pixel & 255;
                        green += pixel >> 8 & 255;
                        blue += pixel >> 16 & 255;
                    }
                if (seen == all) continue;
                // The mean of the visible pixels, with alpha left at 0. If 16 of 64 are visible
                // and their reds add up to 3200, red becomes 200. The sums stay below 64 * 256.
                if (seen > 0) near = red / seen | green / seen << 8 | blue / seen << 16;
                for (var row = 0; row < rows.Length; row += width)
                    foreach (ref var pixel in rows[(row + left)..(row + right)])
                        if (pixel >> 24 == 0) pixel = near;
            }
        }
    }
}
