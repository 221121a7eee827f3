using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Moves the outline of a picture. The drawing library's own filter takes a hundred times as long.</summary>
static class Growth
{
    /// <summary>A white shape whose outline is so many pixels further out, or further in.</summary>
    public static SKImage Grown(this SKImage picture, int by)
    {
        var (reach, count) = (Math.Abs(by), 2 * Math.Abs(by) + 1);
        var (width, height, wide) = (picture.Width, picture.Height, picture.Width + 2 * reach);
        // with empty room all round, and at the end for the last step of several pixels
        var shape = new byte[wide * (height + 2 * reach) + Vector<byte>.Count];
        using var pixels = picture.PeekPixels();
        var source = pixels.GetPixelSpan<uint>();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++) shape[(y + reach) * wide + x + reach] = (byte)(source[y * width + x] >> 24);
        shape = Ends(Ends(shape, 1, count, by > 0), wide, count, by > 0);
        var grown = new uint[width * height];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++) grown[y * width + x] = shape[y * wide + x] * 0x01010101u;
        return SKImage.FromPixelCopy(new SKImageInfo(width, height), MemoryMarshal.AsBytes<uint>(grown));
    }

    /// <summary>The most or the least of each place and those that follow it.</summary>
    static byte[] Ends(byte[] values, int step, int count, bool most)
    {
        var ends = new byte[values.Length];
        for (var i = 0; i + (count - 1) * step + Vector<byte>.Count <= values.Length; i += Vector<byte>.Count)
        {
            var end = new Vector<byte>(values, i);
            for (var k = 1; k < count; k++)
            {
                var next = new Vector<byte>(values, i + k * step);
                end = most ? Vector.Max(end, next) : Vector.Min(end, next);
            }
            end.CopyTo(ends, i);
        }
        return ends;
    }
}
