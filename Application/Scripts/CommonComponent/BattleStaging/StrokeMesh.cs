using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// All pieces of a blow at one moment, drawn at once: outlines as large as these, smoothed one by one, would hold up the frame.
/// Their edges are soft in the picture that colours them.
/// </summary>
sealed class StrokeMesh(SKColor colour) : IDisposable
{
    const int Column = 8, Rows = 256;

    static readonly SKColor Ink = new(0x12, 0x0C, 0x2C), Flame = new(0xFF, 0xD0, 0x4A);

    readonly List<SKPoint> _places = [], _texture = [];
    readonly List<ushort> _triangles = [];
    readonly SKShader _colours = Paint(colour);

    public void Clear()
    {
        _places.Clear();
        _texture.Clear();
        _triangles.Clear();
    }

    /// <summary>A band between two lines.</summary>
    public void Band(ReadOnlySpan<Vector2> one, ReadOnlySpan<Vector2> other, StrokeTone tone)
    {
        for (var i = 0; i < one.Length; i++)
        {
            var first = Add(one[i], tone, 0);
            Add(other[i], tone, 1);
            if (i > 0) _triangles.AddRange([(ushort)(first - 2), (ushort)(first - 1), first, (ushort)(first - 1), first, (ushort)(first + 1)]);
        }
    }

    /// <summary>A shape whose corners are all seen from its middle.</summary>
    public void Fan(Vector2 middle, ReadOnlySpan<Vector2> corners, StrokeTone tone)
    {
        var centre = Add(middle, tone, .5f);
        foreach (var corner in corners) Add(corner, tone, 1);
        for (var i = 0; i < corners.Length; i++) _triangles.AddRange([centre, (ushort)(centre + 1 + i), (ushort)(centre + 1 + (i + 1) % corners.Length)]);
    }

    public void Draw(Pen pen, float alpha)
    {
        if (_triangles.Count == 0) return;
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. _places], [.. _texture], null, [.. _triangles]);
        var paint = pen.Fresh(SKColors.White.WithAlpha((byte)(255 * alpha)));
        (paint.Shader, paint.IsAntialias) = (_colours, false);
        pen.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    public void Dispose() => _colours.Dispose();

    ushort Add(Vector2 place, StrokeTone tone, float across)
    {
        _places.Add(new(place.X, place.Y));
        _texture.Add(new(((int)tone + .5f) * Column, 1 + across * (Rows - 2)));
        return (ushort)(_places.Count - 1);
    }

    static SKShader Paint(SKColor colour)
    {
        var (light, deep) = (colour.Mix(SKColors.White, .55f), colour.Mix(Ink, .38f));
        using var surface = SKSurface.Create(new SKImageInfo(Column * Enum.GetValues<StrokeTone>().Length, Rows));
        Fill(StrokeTone.Cut, (.012f, default), (.07f, Ink), (.12f, colour), (.3f, SKColors.White), (.5f, light), (.76f, colour), (.93f, deep), (.988f, Ink), (1, default));
        Fill(StrokeTone.Burst, (.008f, default), (.05f, Ink), (.17f, colour), (.27f, light), (.73f, SKColors.White), (.83f, light), (.95f, colour), (.992f, Ink), (1, default));
        foreach (var (tone, plain) in new[]
        {
            (StrokeTone.Colour, colour), (StrokeTone.Light, light), (StrokeTone.White, SKColors.White), (StrokeTone.Ink, Ink.WithAlpha(215)), (StrokeTone.Flame, Flame),
        }) Fill(tone, (.02f, default), (.98f, plain), (1, default));
        using var picture = surface.Snapshot();
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

        void Fill(StrokeTone tone, params (float To, SKColor Colour)[] bands)
        {
            using var paint = new SKPaint();
            var from = 0f;
            foreach (var (to, band) in bands)
            {
                paint.Color = band;
                surface.Canvas.DrawRect((int)tone * Column, MathF.Round(from * Rows), Column, MathF.Round(to * Rows) - MathF.Round(from * Rows), paint);
                from = to;
            }
        }
    }
}
