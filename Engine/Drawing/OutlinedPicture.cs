using System.Buffers.Binary;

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
        using var shape = SKImage.FromPixels(size.WithColorType(SKColorType.Alpha8).WithAlphaType(SKAlphaType.Premul), gray.GetPixels(), gray.RowBytes);
        using var canvas = new SKCanvas(colors);
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.DrawImage(shape, 0, 0, SKSamplingOptions.Default, paint);
        return true;
    }
}
