namespace Pelso.Engine.Drawing;

/// <summary>Textures that are painted once for the size in which they are shown. The ones not seen for longest go first.</summary>
sealed class PaintedTextures<TKey> where TKey : notnull
{
    /// <summary>So long what was painted ahead waits to be seen. Where nobody looks, no number of pictures would ever end it.</summary>
    const int SoonFrames = 150;

    const long MostBytes = 96 << 20, UsualBytes = 14 << 20, KeptBytes = 8 << 20;

    readonly Dictionary<TKey, Entry> _entries = [];

    // The game draws on one thread; its painters draw many figures at once.
    readonly Lock _drawing = new();
    long _bytes;

    public PaintedTextures() => Garbage.Collected += () => Tidy(KeptBytes, Renderer.Pictures);

    sealed class Entry(SKImage texture)
    {
        public SKImage Texture => texture;
        public long Bytes => 4L * texture.Width * texture.Height;
        public long LastPicture { get; private set; } = long.MinValue;
        public long AwaitedUntil { get; private set; }

        public void Want(bool isAhead)
        {
            if (isAhead) AwaitedUntil = Clock.Frame + SoonFrames;
            else LastPicture = Renderer.Pictures;
        }
    }

    /// <param name="isAhead">no picture shows it yet</param>
    public SKImage? Find(TKey key, bool isAhead = false)
    {
        lock (_drawing)
        {
            if (!_entries.TryGetValue(key, out var entry)) return null;
            entry.Want(isAhead);
            return entry.Texture;
        }
    }

    /// <param name="density">pixels for a unit: at a larger scale everything needs more room</param>
    /// <param name="isAhead">no picture shows it yet</param>
    /// <returns>the texture</returns>
    public SKImage Add(TKey key, SKImage texture, float density, bool isAhead = false)
    {
        lock (_drawing)
        {
            // Another thread may have been as quick.
            if (_entries.TryGetValue(key, out var same))
            {
                texture.Dispose();
                same.Want(isAhead);
                return same.Texture;
            }
            var entry = _entries[key] = new(texture);
            entry.Want(isAhead);
            _bytes += entry.Bytes;
            var fineness = MathF.Max(1, density * density);
            if (_bytes > MostBytes) Tidy(MostBytes / 2, Renderer.Pictures);
            // What the picture before has shown may still be to come in this one.
            else if (_bytes > UsualBytes * fineness) Tidy((long)(KeptBytes * fineness), Renderer.Pictures - 1);
            return texture;
        }
    }

    /// <param name="spared">what has been in this picture or a later one stays</param>
    void Tidy(long kept, long spared)
    {
        lock (_drawing)
            foreach (var (key, entry) in _entries.Where(entry => entry.Value.LastPicture < spared && entry.Value.AwaitedUntil <= Clock.Frame)
                .OrderBy(static entry => entry.Value.LastPicture).ToArray())
            {
                if (_bytes < kept) return;
                _entries.Remove(key);
                _bytes -= entry.Bytes;
                entry.Texture.Dispose();
            }
    }
}
