using System.Buffers.Binary;

namespace Pelso.ContentBuild.Brushes;

/// <summary>
/// Codes a picture with transparent parts as WebP, its colours with losses nobody sees and its outline without.
/// Each is coded alone, since for both together the encoder spends longer on the outline than on all colours.
/// </summary>
static class ClearPicture
{
    const int Block = 8;

    /// <summary>What each of the two files has before the part that goes into the whole one.</summary>
    const int ColorsHead = 12, OutlineHead = 25;

    static readonly SKWebpEncoderOptions _colors = new(SKWebpEncoderCompression.Lossy, 92), _outline = new(SKWebpEncoderCompression.Lossless, 20);

    public static byte[] Encode(SKPixmap picture)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var colors = new SKBitmap(info);
        using var outline = new SKBitmap(info.WithAlphaType(SKAlphaType.Opaque));
        using var whole = colors.PeekPixels();
        using var mask = outline.PeekPixels();
        picture.ReadPixels(whole);
        var pixels = whole.GetPixelSpan<uint>();
        var shape = mask.GetPixelSpan<uint>();
        for (var i = 0; i < shape.Length; i++) shape[i] = 0xFF000000 | pixels[i] >> 24 << 8;
        FillClear(pixels, info.Width);
        foreach (ref var pixel in pixels) pixel |= 0xFF000000;
        return Join(info.Size, Picture.Written(whole.Encode(_colors)).AsSpan(ColorsHead), Picture.Written(mask.Encode(_outline)).AsSpan(OutlineHead));
    }

    /// <summary>Colours that nobody sees become those beside them, as each edge would take room and stain its neighbours.</summary>
    static void FillClear(Span<uint> pixels, int width)
    {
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
                if (seen > 0) near = red / seen | green / seen << 8 | blue / seen << 16;
                for (var row = 0; row < rows.Length; row += width)
                    foreach (ref var pixel in rows[(row + left)..(row + right)])
                        if (pixel >> 24 == 0) pixel = near;
            }
        }
    }

    static byte[] Join(SKSizeI size, ReadOnlySpan<byte> colors, ReadOnlySpan<byte> outline)
    {
        var file = new MemoryStream();
        using var w = new BinaryWriter(file);
        w.Write("RIFF\0\0\0\0WEBPVP8X"u8);
        w.Write(10);
        const int hasOutline = 16;
        w.Write(hasOutline);
        // both in three bytes, less one
        w.Write((ushort)(size.Width - 1));
        w.Write((byte)0);
        w.Write((ushort)(size.Height - 1));
        w.Write((byte)0);
        // the outline's length is odd, and so this part needs no byte to fill it up
        w.Write("ALPH"u8);
        w.Write(1 + outline.Length);
        const byte isPacked = 1;
        w.Write(isPacked);
        w.Write(outline);
        w.Write(colors);
        var bytes = file.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(4), bytes.Length - 8);
        return bytes;
    }
}
