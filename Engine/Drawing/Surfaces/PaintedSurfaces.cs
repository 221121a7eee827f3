using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>The textures of surfaces in the sizes and colours that are shown. The ones not seen for longest go first.</summary>
static class PaintedSurfaces
{
    const long MostBytes = 96 << 20, UsualBytes = 20 << 20, KeptBytes = 12 << 20;

    static readonly Dictionary<Key, Entry> Entries = [];
    static long _bytes;

    static PaintedSurfaces() => Garbage.Collected += static () => Tidy(KeptBytes, Renderer.Pictures);

    readonly record struct Key(Surface Surface, Vector2 Size, SKColor Color, SKColor Under, float Density);

    sealed class Entry(SKImage texture, float reach)
    {
        public SKImage Texture => texture;
        public float Reach => reach;
        public long Bytes => 4L * texture.Width * texture.Height;
        public long LastPicture { get; set; }
    }

    public static (SKImage Texture, float Reach) Get(Surface surface, Vector2 size, SKColor color, SKColor under, float density)
    {
        // A quarter of a unit is not seen, but would make a new picture with every step of a changing size.
        size = new(MathF.Round(size.X * 4) / 4, MathF.Round(size.Y * 4) / 4);
        var key = new Key(surface, size, color, under, density);
        if (!Entries.TryGetValue(key, out var entry))
        {
            var (texture, reach) = surface.Paint(size, color, under, density);
            Entries[key] = entry = new(texture, reach) { LastPicture = Renderer.Pictures };
            _bytes += entry.Bytes;
            var fineness = MathF.Max(1, density * density);
            if (_bytes > MostBytes) Tidy(MostBytes / 2, Renderer.Pictures);
            // What the picture before has shown may still be to come in this one.
            else if (_bytes > UsualBytes * fineness) Tidy((long)(KeptBytes * fineness), Renderer.Pictures - 1);
        }
        entry.LastPicture = Renderer.Pictures;
        return (entry.Texture, entry.Reach);
    }

    /// <param name="spared">what has been in this picture or a later one stays</param>
    static void Tidy(long kept, long spared)
    {
        foreach (var (key, entry) in Entries.Where(entry => entry.Value.LastPicture < spared).OrderBy(static entry => entry.Value.LastPicture).ToArray())
        {
            if (_bytes < kept) return;
            Entries.Remove(key);
            _bytes -= entry.Bytes;
            entry.Texture.Dispose();
        }
    }
}
