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

    /// <summary>Light: white where it is hottest, and fading into its colour, so that nothing has an edge.</summary>
    static SKShader Paint(SKColor colour)
    {
        var (light, deep) = (colour.Mix(SKColors.White, .5f), colour.Mix(Ink, .1f));
        using var surface = SKSurface.Create(new SKImageInfo(Column * Enum.GetValues<StrokeTone>().Length, Rows));
        Fill(StrokeTone.Cut, (0, deep, 0), (.2f, deep, .16f), (.36f, colour, .62f), (.45f, light, .96f),
            (.49f, SKColors.White, 1), (.56f, SKColors.White, 1), (.62f, light, .9f), (.72f, colour, .5f), (.86f, deep, .12f), (1, deep, 0));
        Fill(StrokeTone.Burst, (0, colour, 0), (.22f, colour, .55f), (.4f, light, .95f), (.5f, SKColors.White, 1),
            (.6f, light, .95f), (.78f, colour, .55f), (1, colour, 0));
        foreach (var (tone, plain, strength) in new[]
        {
            (StrokeTone.Colour, colour, .8f), (StrokeTone.Light, light, .8f), (StrokeTone.White, SKColors.White, .95f),
            (StrokeTone.Ink, deep, .3f), (StrokeTone.Flame, Flame, .8f),
        }) Fill(tone, (0, plain, 0), (.3f, plain, strength), (.7f, plain, strength), (1, plain, 0));
        using var picture = surface.Snapshot();
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

        void Fill(StrokeTone tone, params (float At, SKColor Colour, float Strength)[] stops)
        {
            using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Rows),
                [.. stops.Select(static stop => stop.Colour.WithAlpha((byte)(255 * stop.Strength)))],
                [.. stops.Select(static stop => stop.At)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            surface.Canvas.DrawRect((int)tone * Column, 0, Column, Rows, paint);
        }
    }
}
