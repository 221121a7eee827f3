using Pelso.Engine.Platform;

namespace Pelso.Engine.Drawing;

/// <summary>Large pictures that OpenGL has got before a frame shows them.</summary>
static class SentPictures
{
    /// <summary>So long one waits to be seen, or to be seen again.</summary>
    const int LastingFrames = 150;

    /// <summary>Smaller ones are sent within the frame: room for them is at hand, while that of larger ones has to be fetched.</summary>
    const long WorthSending = 128 << 10;

    /// <summary>Larger ones fill the screen or a figure, and are not seen from afar; what was painted small is shown as it is.</summary>
    const long MostShrunk = 4 << 20, LeastShrunk = 1 << 20;

    /// <summary>Of what a screen that has been left has shown, only what the next one shares with it is still wanted.</summary>
    const int LeavingFrames = 8;

    static readonly Dictionary<SKImage, Entry> Entries = [];

    static TextureSender? _sender;

    static SentPictures() => Garbage.Collected += static () =>
    {
        foreach (var (picture, entry) in Entries)
            if (entry.WasSeen && entry.LastFrame < Clock.Frame - LeavingFrames) Release(picture);
    };

    sealed class Entry
    {
        public SKImage? Texture { get; set; }
        public bool CanShrink { get; init; }
        public Task Sending { get; set; } = Task.CompletedTask;
        public long LastFrame { get; set; } = Clock.Frame;
        public bool WasSeen { get; set; }
    }

    /// <summary>None while OpenGL cannot be reached beside the frames. Textures go with it.</summary>
    public static TextureSender? Sender
    {
        set
        {
            foreach (var picture in Entries.Keys) Release(picture);
            _sender = value;
        }
    }

    /// <returns>ends when a frame can show it without sending anything</returns>
    public static Task Send(SKImage picture)
    {
        if (_sender == null || picture.Info.BytesSize64 < WorthSending) return Task.CompletedTask;
        if (!Entries.TryGetValue(picture, out var entry))
        {
            var isPaintedSmall = !picture.IsLazyGenerated && picture.Info.BytesSize64 < LeastShrunk;
            entry = Entries[picture] = new() { CanShrink = !isPaintedSmall && picture.Info.BytesSize64 <= MostShrunk };
            entry.Sending = Send(picture, entry, _sender);
        }
        entry.LastFrame = Clock.Frame;
        return entry.Sending;
    }

    /// <summary>What to draw for a picture; not to be kept.</summary>
    /// <param name="isShrunk">so small that it needs smaller copies of itself</param>
    public static SKImage Of(SKImage picture, bool isShrunk = false)
    {
        if (!Entries.TryGetValue(picture, out var entry) || entry.Texture == null || isShrunk && !entry.CanShrink) return Pixels.Of(picture);
        (entry.LastFrame, entry.WasSeen) = (Clock.Frame, true);
        return entry.Texture;
    }

    /// <summary>Whether it can be shown at any size without its pixels.</summary>
    public static bool Has(SKImage picture) => Entries.TryGetValue(picture, out var entry) && entry is { Texture: not null, CanShrink: true };

    public static void Release(SKImage picture)
    {
        if (Entries.Remove(picture, out var entry)) entry.Texture?.Dispose();
    }

    internal static void Step()
    {
        // Nobody can ask for a picture that has gone.
        foreach (var (picture, entry) in Entries)
            if (picture.Handle == 0 || entry.LastFrame < Clock.Frame - LastingFrames) Release(picture);
    }

    static async Task Send(SKImage picture, Entry entry, TextureSender sender)
    {
        var unpacked = picture.IsLazyGenerated ? await Pixels.Unpacked(picture) : picture;
        // Picture and window may have gone meanwhile.
        if (unpacked is not { Handle: not 0 } || sender != _sender) return;
        using var pixels = unpacked.PeekPixels();
        // Whoever releases them on their way leaves them to this.
        using var hold = unpacked.ToShader();
        var texture = await sender.Send(pixels, entry.CanShrink);
        if (texture == 0 || sender != _sender) return;
        var sent = sender.Adopt(texture, pixels.Info, entry.CanShrink);
        if (Entries.GetValueOrDefault(picture) != entry)
        {
            sent.Dispose();
            return;
        }
        entry.Texture = sent;
        Pixels.Spare(picture);
    }
}
