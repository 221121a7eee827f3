using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The file of a picture with transparent parts: its colours as JPEG, and behind them, where no reader of JPEG looks, its outline as PNG in gray.
/// That is packed in a fraction of the time of any file that holds both, and unpacked sooner.
/// </summary>
public static class OutlinedPicture
{
    /// <summary>Behind the outline comes its length, and then this.</summary>
    static ReadOnlySpan<byte> Mark => "outlined"u8;

    /// <summary>Puts the two files together.</summary>
    public static byte[] Join(ReadOnlySpan<byte> colors, ReadOnlySpan<byte> outline)
    {
        Span<byte> length = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(length, outline.Length);
        return [.. colors, .. outline, .. length, .. Mark];
    }

    /// <returns>the outline's file, or none if the picture has no transparent parts</returns>
    internal static SKData? OutlineOf(SKData file)
    {
        var bytes = file.AsSpan();
        if (!bytes.EndsWith(Mark)) return null;
        var end = bytes.Length - Mark.Length - sizeof(int);
        var length = BinaryPrimitives.ReadInt32LittleEndian(bytes[end..]);
        return file.Subset((ulong)(end - length), (ulong)length);
    }

    /// <summary>Takes away what lies outside the outline.</summary>
    /// <returns>false if the outline is damaged</returns>
    internal static bool Cut(SKBitmap colors, SKData outline)
    {
        using var codec = SKCodec.Create(outline);
        if (codec == null) return false;
        var size = new SKImageInfo(colors.Width, colors.Height, SKColorType.Gray8, SKAlphaType.Opaque);
        using var gray = SKBitmap.Decode(codec, size);
        if (gray == null) return false;
        Thin(MemoryMarshal.Cast<byte, uint>(colors.GetPixelSpan()), gray.GetPixelSpan());
        return true;
    }

    /// <summary>Multiplies red and blue together, as neither reaches into the other. The game's first pictures cannot wait for a second compilation.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Thin(Span<uint> pixels, ReadOnlySpan<byte> shape)
    {
        const uint outer = 0x00FF00FF;
        for (var i = 0; i < pixels.Length; i++)
        {
            uint alpha = shape[i], pixel = pixels[i];
            if (alpha == byte.MaxValue) continue;
            uint sides = (pixel & outer) * alpha + 0x00800080, middle = (pixel >> 8 & 0xFF) * alpha + 0x80;
            pixels[i] = (sides + (sides >> 8 & outer)) >> 8 & outer | (middle + (middle >> 8)) & 0xFF00 | alpha << 24;
        }
    }
}
