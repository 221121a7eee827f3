using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The unpacked pixels of packed pictures. They can be taken away at once, whoever still points at the picture:
/// it looks the same afterwards, and only has to be unpacked by the frame that shows it.
/// </summary>
public static class Pixels
{
    static readonly ConditionalWeakTable<SKImage, SKImage> Unpacked = [];

    /// <summary>On any thread.</summary>
    /// <returns>the same picture</returns>
    /// <exception cref="InvalidDataException">it is damaged</exception>
    public static SKImage Unpack(SKImage packed)
    {
        Unpacked.Add(packed, packed.ToRasterImage(true) ?? throw new InvalidDataException("no whole picture"));
        return packed;
    }

    /// <summary>What to draw for a picture; not to be kept.</summary>
    public static SKImage Of(SKImage picture) => Unpacked.TryGetValue(picture, out var pixels) ? pixels : picture;

    public static void Release(SKImage picture)
    {
        if (Unpacked.Remove(picture, out var pixels)) pixels.Dispose();
    }
}
