using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The unpacked pixels of packed pictures. They can be taken away at once, whoever still points at the picture:
/// it looks the same afterwards, and only has to be unpacked by the frame that shows it.
/// </summary>
public static class Pixels
{
    /// <summary>A film names more pictures than that, and shows them one after the other.</summary>
    public const long MostBytes = 18 << 20;

    /// <summary>The order in which OpenGL stores them; every other one is turned round on the way to it, which takes longer than the way.</summary>
    internal const SKColorType Order = SKColorType.Rgba8888;

    const int LateFrames = 8, RestingFrames = 30, LookEvery = 10;

    /// <summary>So long what was prepared waits to be seen.</summary>
    const int SoonFrames = 150;

    /// <summary>What was unpacked ahead and not seen for so long makes room, if it is large enough to matter.</summary>
    const int LongFrames = 600, WorthPacking = 1 << 20;

    static readonly ConditionalWeakTable<SKImage, Copy> Copies = [];

    /// <summary>A few at a time, as OpenGL in software draws the frames on the same cores.</summary>
    static readonly TaskFactory Beside =
        new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 4)).ConcurrentScheduler);

    static bool _isAnyLate;

    /// <summary>On a screen that stands still nothing is drawn, and yet all of it is seen.</summary>
    static long _lastDrawn;

    static Pixels() => Garbage.Collected += static () =>
    {
        ReleaseUnseen(1);
        ReleaseUnused();
        UnpackWaiting();
    };

    enum Stay
    {
        /// <summary>Packed, until others have made room.</summary>
        Waiting,
        /// <summary>Unpacked, to be there when it is shown.</summary>
        Ahead,
        WhileSeen,
    }

    /// <summary>Off where hardly any frame is drawn: each picture then stays packed until one shows it.</summary>
    public static bool AreUnpackedAhead { get; set; } = true;

    internal static bool IsFull => Copies.Sum(static entry => entry.Value.Stay == Stay.Ahead ? entry.Value.Bytes : 0) >= MostBytes;

    /// <summary>Unpacks a picture before it is shown, as soon as there is room. On any thread.</summary>
    /// <returns>the same picture</returns>
    /// <exception cref="InvalidDataException">it is damaged</exception>
    public static SKImage Unpack(SKImage packed)
    {
        if (!AreUnpackedAhead) return packed;
        var copy = new Copy(packed, IsFull ? Stay.Waiting : Stay.Ahead);
        Copies.Add(packed, copy);
        if (copy.Stay == Stay.Ahead && copy.Pixels == null) throw new InvalidDataException("no whole picture");
        return packed;
    }

    /// <summary>Unpacks a picture that will soon be shown, and hands it to OpenGL, beside the frames until then.</summary>
    public static void Prepare(SKImage picture) => Ready(picture).Forget("preparing a picture");

    /// <summary>The same for one that shall not be shown before.</summary>
    public static async Task Ready(SKImage picture)
    {
        if (AreUnpackedAhead && picture.IsLazyGenerated) await Task.WhenAll(Unpacked(picture), SentPictures.Send(picture));
    }

    /// <summary>The same for the atlas of a figure that is seen so small that it is drawn from a copy of half the size.</summary>
    public static void PrepareHalf(SKImage atlas)
    {
        if (AreUnpackedAhead) SendHalf(atlas).Forget("halving");

        static async Task SendHalf(SKImage atlas)
        {
            if (await Reduce(atlas, pixels => ReducedPicture.Halve(atlas, pixels, true)) is { } half) await SentPictures.Send(half);
        }
    }

    /// <returns>its pixels, which may be released as soon as the frame ends; none if it is damaged</returns>
    internal static Task<SKImage?> Unpacked(SKImage picture)
    {
        var copy = Find(picture);
        copy.LastFrame = Clock.Frame + SoonFrames;
        return copy.UnpackBeside();
    }

    /// <summary>Paints from a picture's pixels on another thread, and then needs them no longer.</summary>
    /// <returns>none if the picture has gone meanwhile</returns>
    internal static async Task<SKImage?> Reduce(SKImage picture, Func<SKImage, SKImage> paint)
    {
        if (await Unpacked(picture) is not { Handle: not 0 } pixels) return null;
        using var held = Hold(pixels);
        var painted = await Work.Run(() => paint(held));
        Spare(picture);
        return painted;
    }

    /// <summary>The same pixels for another thread: whoever releases them meanwhile leaves them to it.</summary>
    internal static SKImage Hold(SKImage pixels)
    {
        var hold = pixels.ToShader();
        using var memory = pixels.PeekPixels();
        return SKImage.FromPixels(memory, (_, _) => hold.Dispose());
    }

    /// <summary>Begins on another thread with what this frame will show.</summary>
    internal static void Start(SKImage picture)
    {
        if (!picture.IsLazyGenerated) return;
        var copy = Find(picture);
        copy.LastFrame = Clock.Frame;
        copy.Start();
    }

    /// <summary>Whether a frame that shows it now would have to unpack it.</summary>
    internal static bool IsPacked(SKImage picture) => picture.IsLazyGenerated && !(Copies.TryGetValue(picture, out var copy) && copy.IsUnpacked);

    /// <summary>What to draw for a picture; not to be kept.</summary>
    public static SKImage Of(SKImage picture)
    {
        if (!picture.IsLazyGenerated) return picture;
        var copy = Find(picture);
        copy.LastFrame = _lastDrawn = Clock.Frame;
        return copy.Pixels ?? picture;
    }

    /// <summary>The same for whoever makes a smaller copy of the whole, and does not show it: afterwards it can be spared at once.</summary>
    internal static SKImage ToReduce(SKImage picture)
    {
        if (!picture.IsLazyGenerated) return picture;
        var copy = Find(picture);
        copy.LastFrame = Math.Max(copy.LastFrame, Clock.Frame - LateFrames);
        return copy.Pixels ?? picture;
    }

    /// <summary>A smaller copy of a part is drawn, and the others may soon be wanted: if it is unpacked, it stays so.</summary>
    internal static void Keep(SKImage picture)
    {
        if (Copies.TryGetValue(picture, out var copy)) copy.LastFrame = _lastDrawn = Clock.Frame;
    }

    /// <summary>It is drawn from a smaller copy from now on, and needs its pixels only if it is seen nearer.</summary>
    public static void Spare(SKImage picture)
    {
        if (!Copies.TryGetValue(picture, out var copy)) return;
        if (copy.LastFrame <= Clock.Frame - LateFrames)
        {
            Release(picture);
            return;
        }
        // Something else may show it as well.
        (copy.Stay, copy.IsSpared, copy.LastFrame) = (Stay.WhileSeen, true, Clock.Frame);
        _isAnyLate = true;
    }

    public static void Release(SKImage picture)
    {
        if (Copies.Remove(picture, out var copy)) copy.Dispose();
    }

    /// <summary>What is seen again after this is unpacked by the frame that shows it.</summary>
    public static void ReleaseAll()
    {
        foreach (var (picture, _) in Copies) Release(picture);
    }

    /// <summary>What was shown only for a while goes also when nothing else comes.</summary>
    internal static void Step()
    {
        if (!_isAnyLate || Clock.Frame % LookEvery != 0) return;
        ReleaseUnseen(RestingFrames);
        PackForgotten();
    }

    static Copy Find(SKImage picture)
    {
        if (Copies.TryGetValue(picture, out var copy) && copy.Stay != Stay.Waiting) return copy;
        // A film would otherwise leave all that it has shown.
        ReleaseUnseen(LateFrames);
        if (copy == null) Copies.Add(picture, copy = new(picture, Stay.WhileSeen));
        else copy.Stay = IsFull ? Stay.WhileSeen : Stay.Ahead;
        _isAnyLate |= copy.Stay == Stay.WhileSeen;
        return copy;
    }

    static void ReleaseUnseen(int frames)
    {
        _isAnyLate = false;
        foreach (var (picture, copy) in Copies)
        {
            if (copy.Stay != Stay.WhileSeen) continue;
            if (copy.LastFrame < Clock.Frame - (copy.IsSpared ? LateFrames : frames)) Release(picture);
            else _isAnyLate = true;
        }
    }

    /// <summary>While others find no room, a long stay in one screen would keep all that it has shown or may never show.</summary>
    static void PackForgotten()
    {
        foreach (var (picture, copy) in Copies)
        {
            if (copy.Stay != Stay.Ahead || copy.Bytes < WorthPacking || Math.Max(copy.FirstFrame, copy.LastFrame) >= _lastDrawn - LongFrames) continue;
            Release(picture);
            if (copy.Picture is { } packed) Copies.Add(packed, new(packed, Stay.Waiting));
        }
    }

    /// <summary>What no screen has shown since the last time may be loaded for good, as the guide is.</summary>
    static void ReleaseUnused()
    {
        foreach (var (picture, copy) in Copies)
        {
            if (copy.Stay != Stay.Ahead || copy.LastFrame > 0) continue;
            if (copy.IsOld) Release(picture);
            copy.IsOld = true;
        }
    }

    static void UnpackWaiting()
    {
        foreach (var (_, copy) in Copies)
        {
            if (copy.Stay != Stay.Waiting || copy.Picture == null) continue;
            if (IsFull) return;
            copy.Stay = Stay.Ahead;
            copy.UnpackBeside().Forget("unpacking");
        }
    }

    sealed class Copy : IDisposable
    {
        /// <summary>Whoever needs them first unpacks them, and others wait for it.</summary>
        readonly Lazy<SKImage?> _pixels;
        readonly SKImageInfo _info;
        readonly WeakReference<SKImage> _picture;

        /// <summary>Taken while the picture is there, as that may be gone by the time that a thread is free. Whoever unpacks it closes it.</summary>
        SKData? _file;

        public Copy(SKImage packed, Stay stay)
        {
            (_picture, _info, _file, Stay) = (new(packed), packed.Info, packed.EncodedData, stay);
            _pixels = new(Decode);
        }

        /// <summary>None once it has gone: the table still lists those that the collector has handed to their finalizers, and their files with them.</summary>
        public SKImage? Picture => _picture.TryGetTarget(out var picture) && picture.Handle != 0 ? picture : null;

        public long Bytes => _info.BytesSize64;
        public Stay Stay { get; set; }
        public SKImage? Pixels
        {
            get
            {
                if (_pixels.IsValueCreated) return _pixels.Value;
                using var effort = new Effort("unpacking", $"{_info.Width}x{_info.Height}");
                return _pixels.Value;
            }
        }

        public bool IsUnpacked => _pixels.IsValueCreated;
        public long FirstFrame { get; } = Clock.Frame;
        public long LastFrame { get; set; }
        public bool IsOld { get; set; }

        /// <summary>OpenGL has it, or a smaller copy is shown.</summary>
        public bool IsSpared { get; set; }

        public Task<SKImage?> UnpackBeside() => _pixels.IsValueCreated ? Task.FromResult(_pixels.Value) : Work.Track(Beside.StartNew(() => _pixels.Value));

        public void Start()
        {
            if (!_pixels.IsValueCreated) ThreadPool.QueueUserWorkItem(static copy => _ = copy._pixels.Value, this, false);
        }

        public void Dispose()
        {
            Interlocked.Exchange(ref _file, null)?.Dispose();
            if (_pixels.IsValueCreated) _pixels.Value?.Dispose();
        }

        /// <summary>Straight from its file: the picture itself would fill a second copy first.</summary>
        SKImage? Decode()
        {
            using var file = Interlocked.Exchange(ref _file, null);
            if (file == null) return null;
            using var codec = SKCodec.Create(file);
            if (codec == null) return null;
            using var outline = OutlinedPicture.OutlineOf(file);
            var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, Order,
                codec.Info.IsOpaque && outline == null ? SKAlphaType.Opaque : SKAlphaType.Premul);
            using var pixels = SKBitmap.Decode(codec, info);
            if (pixels == null || outline != null && !OutlinedPicture.Cut(pixels, outline)) return null;
            pixels.SetImmutable();
            return SKImage.FromBitmap(pixels);
        }
    }
}
