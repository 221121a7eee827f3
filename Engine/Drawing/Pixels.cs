using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The unpacked pixels of packed pictures. They can be taken away at once, whoever still points at the picture:
/// it looks the same afterwards, and only has to be unpacked by the frame that shows it.
/// </summary>
public static class Pixels
{
    static readonly ConditionalWeakTable<SKImage, Entry> Unpacked = [];

    static Pixels() => Garbage.Collected += ReleaseUnseen;

    /// <param name="isLate">only a frame has asked for it, so it stays for as long as it is seen</param>
    sealed class Entry(SKImage pixels, bool isLate)
    {
        public SKImage Pixels => pixels;
        public long LastPicture { get; set; } = Renderer.Pictures;
        public bool IsUnseen => isLate && LastPicture < Renderer.Pictures;
    }

    /// <summary>On any thread.</summary>
    /// <returns>the same picture</returns>
    /// <exception cref="InvalidDataException">it is damaged</exception>
    public static SKImage Unpack(SKImage packed)
    {
        Unpacked.Add(packed, new(packed.ToRasterImage(true) ?? throw new InvalidDataException("no whole picture"), false));
        return packed;
    }

    /// <summary>What to draw for a picture; not to be kept.</summary>
    public static SKImage Of(SKImage picture)
    {
        if (Unpacked.TryGetValue(picture, out var entry))
        {
            entry.LastPicture = Renderer.Pictures;
            return entry.Pixels;
        }
        if (!picture.IsLazyGenerated || picture.ToRasterImage(true) is not { } pixels) return picture;
        return Unpacked.GetValue(picture, _ => new(pixels, true)).Pixels;
    }

    public static void Release(SKImage picture)
    {
        if (Unpacked.Remove(picture, out var entry)) entry.Pixels.Dispose();
    }

    static void ReleaseUnseen()
    {
        foreach (var (picture, entry) in Unpacked)
            if (entry.IsUnseen) Release(picture);
    }
}
