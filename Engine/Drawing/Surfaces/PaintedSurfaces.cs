using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>The textures of surfaces in the sizes and colours that are shown. The ones not seen for longest go first.</summary>
static class PaintedSurfaces
{
    const long MostBytes = 96 << 20, KeptBytes = 16 << 20;

    static readonly Dictionary<Key, Entry> Entries = [];
    static long _bytes;

    static PaintedSurfaces() => Garbage.Collected += static () => Tidy(KeptBytes);

    readonly record struct Key(Surface Surface, Vector2 Size, SKColor Color, SKColor Under, float Density);

    sealed class Entry(SKImage texture, float reach)
    {
        public SKImage Texture => texture;
        public float Reach => reach;
        public long Bytes => 4L * texture.Width * texture.Height;
        public long LastFrame { get; set; }
    }

    public static (SKImage Texture, float Reach) Get(Surface surface, Vector2 size, SKColor color, SKColor under, float density)
    {
        // A quarter of a unit is not seen, but would make a new picture with every step of a changing size.
        size = new(MathF.Round(size.X * 4) / 4, MathF.Round(size.Y * 4) / 4);
        var key = new Key(surface, size, color, under, density);
        if (!Entries.TryGetValue(key, out var entry))
        {
            var (texture, reach) = surface.Paint(size, color, under, density);
            Entries[key] = entry = new(texture, reach) { LastFrame = Clock.Frame };
            _bytes += entry.Bytes;
            if (_bytes > MostBytes) Tidy(MostBytes / 2);
        }
        entry.LastFrame = Clock.Frame;
        return (entry.Texture, entry.Reach);
    }

    static void Tidy(long kept)
    {
        foreach (var (key, entry) in Entries.OrderBy(static entry => entry.Value.LastFrame).ToArray())
        {
            if (_bytes < kept || entry.LastFrame >= Clock.Frame) return;
            Entries.Remove(key);
            _bytes -= entry.Bytes;
            entry.Texture.Dispose();
        }
    }
}
