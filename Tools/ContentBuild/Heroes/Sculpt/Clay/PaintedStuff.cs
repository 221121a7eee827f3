using System.Collections.Concurrent;
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A stuff with a picture on it, which is painted by centimetres to the right and down from its middle.</summary>
/// <param name="fine">pixels to a centimetre</param>
sealed class PaintedStuff(float wide, float high, Finish finish, float glow, Action<SKCanvas> paint, int fine = 16)
{
    readonly int _columns = (int)(wide * fine), _rows = (int)(high * fine);
    readonly string _kind = $"picture {Guid.NewGuid()}";
    readonly ConcurrentDictionary<uint, Stuff> _known = [];

    readonly Lazy<SKColor[]> _picture = new(() =>
    {
        using var sheet = new SKBitmap((int)(wide * fine), (int)(high * fine));
        using var c = new SKCanvas(sheet);
        c.Scale(fine);
        c.Translate(wide / 2, high / 2);
        paint(c);
        return sheet.Pixels;
    });

    public Stuff At(Vector2 place) => At(place.X, place.Y);

    /// <param name="up">from its middle, as everywhere in space</param>
    public Stuff At(float right, float up)
    {
        // so near to each other nobody tells two colours apart
        const uint close = 0xF8F8F8;
        var (column, row) = (Math.Clamp((int)((right + wide / 2) * fine), 0, _columns - 1), Math.Clamp((int)((high / 2 - up) * fine), 0, _rows - 1));
        return _known.GetOrAdd((uint)_picture.Value[row * _columns + column] & close, colour =>
            new(new((byte)(colour >> 16 | 4), (byte)(colour >> 8 | 4), (byte)(colour | 4)), finish, glow) { Kind = _kind });
    }
}
