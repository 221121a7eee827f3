using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The unpacked pixels of packed pictures. They can be taken away at once, whoever still points at the picture:
/// it looks the same afterwards, and only has to be unpacked by the frame that shows it.
/// </summary>
public static class Pixels
{
    /// <summary>A film names more pictures than that, and shows them one after the other.</summary>
    public const long MostBytes = 64 << 20;

    const int LatePictures = 8;

    static readonly ConditionalWeakTable<SKImage, Copy> Unpacked = [];

    static Pixels() => Garbage.Collected += static () =>
    {
        ReleaseUnseen(Renderer.Pictures);
        ReleaseWaiting();
    };

    /// <summary>Pictures that are loaded now stay packed.</summary>
    internal static bool IsFull => Unpacked.Sum(static entry => entry.Value.IsLate ? 0 : entry.Value.Bytes) >= MostBytes;

    /// <summary>Unpacks a picture before it is shown, unless too many others are unpacked. On any thread.</summary>
    /// <returns>the same picture</returns>
    /// <exception cref="InvalidDataException">it is damaged</exception>
    public static SKImage Unpack(SKImage packed)
    {
        if (IsFull) return packed;
        // It counts before it is there, since others are unpacked at the same time.
        var copy = new Copy(packed.Info.BytesSize64, false);
        Unpacked.Add(packed, copy);
        copy.Pixels = Decode(packed) ?? throw new InvalidDataException("no whole picture");
        return packed;
    }

    /// <summary>Unpacks a picture that will soon be shown, beside the frames until then, if it has no pixels yet.</summary>
    public static void Prepare(SKImage picture)
    {
        if (!picture.IsLazyGenerated) return;
        ReleaseUnseen(Renderer.Pictures - LatePictures);
        var isThere = Unpacked.TryGetValue(picture, out var copy);
        if (!isThere) Unpacked.Add(picture, copy = new(picture.Info.BytesSize64, true));
        // It stays until it has been seen.
        copy!.LastPicture = long.MaxValue;
        if (!isThere) Work.Run(() => copy.Pixels = Decode(picture)).Forget("unpacking");
    }

    /// <summary>What to draw for a picture; not to be kept.</summary>
    public static SKImage Of(SKImage picture)
    {
        if (!Unpacked.TryGetValue(picture, out var copy))
        {
            if (!picture.IsLazyGenerated || Decode(picture) is not { } pixels) return picture;
            // A film would otherwise leave all that it has shown.
            ReleaseUnseen(Renderer.Pictures - LatePictures);
            Unpacked.Add(picture, copy = new(picture.Info.BytesSize64, true) { Pixels = pixels });
        }
        copy.LastPicture = Renderer.Pictures;
        return copy.Pixels ?? picture;
    }

    public static void Release(SKImage picture)
    {
        if (Unpacked.Remove(picture, out var copy)) copy.Pixels?.Dispose();
    }

    /// <summary>It is drawn from a smaller copy from now on, and needs its pixels only if it is seen nearer.</summary>
    public static void Spare(SKImage picture)
    {
        if (Unpacked.TryGetValue(picture, out var copy)) copy.IsLate = true;
    }

    /// <summary>What is seen again after this is unpacked by the frame that shows it.</summary>
    public static void ReleaseAll()
    {
        foreach (var (picture, _) in Unpacked) Release(picture);
    }

    /// <summary>Straight from its file: the picture itself would fill a second copy first.</summary>
    static SKImage? Decode(SKImage packed)
    {
        using var file = packed.EncodedData;
        using var pixels = SKBitmap.Decode(file);
        if (pixels == null) return null;
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    /// <param name="spared">what has been in this picture or a later one stays</param>
    static void ReleaseUnseen(long spared)
    {
        foreach (var (picture, copy) in Unpacked)
            if (copy.IsLate && copy.LastPicture < spared) Release(picture);
    }

    /// <summary>What nobody has seen for a whole screen may be loaded for good, as the guide is.</summary>
    static void ReleaseWaiting()
    {
        foreach (var (picture, copy) in Unpacked)
        {
            if (copy.LastPicture > 0) continue;
            if (copy.HasWaited) Release(picture);
            copy.HasWaited = true;
        }
    }

    /// <param name="isLate">only a frame has asked for it, so it stays for as long as it is seen</param>
    sealed class Copy(long bytes, bool isLate)
    {
        public long Bytes => bytes;
        public bool IsLate { get; set; } = isLate;
        public bool HasWaited { get; set; }
        public SKImage? Pixels { get; set; }
        public long LastPicture { get; set; }
    }
}
