using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The unpacked pixels of packed pictures. They can be taken away at once, whoever still points at the picture:
/// it looks the same afterwards, and only has to be unpacked by the frame that shows it.
/// </summary>
public static class Pixels
{
    /// <summary>A film names more pictures than that, and shows them one after the other.</summary>
    public const long MostBytes = 96 << 20;

    static readonly ConditionalWeakTable<SKImage, Copy> Unpacked = [];

    static bool IsFull => Unpacked.Sum(static entry => entry.Value.Bytes) >= MostBytes;

    static Pixels() => Garbage.Collected += ReleaseUnseen;

    /// <summary>Unpacks a picture before it is shown, unless too many others are unpacked. On any thread.</summary>
    /// <returns>the same picture</returns>
    /// <exception cref="InvalidDataException">it is damaged</exception>
    public static SKImage Unpack(SKImage packed)
    {
        if (IsFull) return packed;
        // It counts before it is there, since others are unpacked at the same time.
        var copy = new Copy(packed.Info.BytesSize64);
        Unpacked.Add(packed, copy);
        copy.Pixels = packed.ToRasterImage(true) ?? throw new InvalidDataException("no whole picture");
        return packed;
    }

    /// <summary>What to draw for a picture; not to be kept. With room for it, one that is still packed is unpacked for as long as it is seen.</summary>
    public static SKImage Of(SKImage picture)
    {
        if (Unpacked.TryGetValue(picture, out var copy))
        {
            copy.LastPicture = Renderer.Pictures;
            return copy.Pixels ?? picture;
        }
        if (!picture.IsLazyGenerated) return picture;
        ReleaseUnseen();
        if (IsFull || picture.ToRasterImage(true) is not { } pixels) return picture;
        Unpacked.AddOrUpdate(picture, new(picture.Info.BytesSize64) { Pixels = pixels, IsLate = true });
        return pixels;
    }

    public static void Release(SKImage picture)
    {
        if (Unpacked.Remove(picture, out var copy)) copy.Pixels?.Dispose();
    }

    static void ReleaseUnseen()
    {
        foreach (var (picture, copy) in Unpacked)
            if (copy.IsUnseen) Release(picture);
    }

    sealed class Copy(long bytes)
    {
        const int SeenPictures = 8;

        public long Bytes => bytes;
        public SKImage? Pixels { get; set; }

        /// <summary>Only a frame has asked for it.</summary>
        public bool IsLate { get; init; }

        public long LastPicture { get; set; } = Renderer.Pictures;
        public bool IsUnseen => IsLate && LastPicture < Renderer.Pictures - SeenPictures;
    }
}
