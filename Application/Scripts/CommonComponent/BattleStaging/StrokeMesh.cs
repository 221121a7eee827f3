using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// All pieces of a blow at one moment, drawn at once: outlines as large as these, smoothed one by one, would hold up the frame.
/// Their edges are soft in the picture that colours them.
/// </summary>
sealed class StrokeMesh(SKColor colour) : IDisposable
{
    readonly List<SKPoint> _places = [], _texture = [];
    readonly List<ushort> _triangles = [];
    readonly SKShader _colours = StrokeInk.Of(colour);

    /// <summary>Whether what follows is turned upside down.</summary>
    public bool IsRising { get; set; }

    public void Clear()
    {
        IsRising = false;
        _places.Clear();
        _texture.Clear();
        _triangles.Clear();
    }

    /// <summary>A band between two lines; of a cut, the first is its outer edge, and its end comes first.</summary>
    public void Band(ReadOnlySpan<Vector2> one, ReadOnlySpan<Vector2> other, StrokeTone tone)
    {
        for (var i = 0; i < one.Length; i++)
        {
            var column = tone == StrokeTone.Cut ? 1 + (StrokeInk.Length - 3f) * i / (one.Length - 1) : StrokeInk.CentreOf(tone);
            var first = Add(one[i], column, 0);
            Add(other[i], column, 1);
            if (i > 0) _triangles.AddRange([(ushort)(first - 2), (ushort)(first - 1), first, (ushort)(first - 1), first, (ushort)(first + 1)]);
        }
    }

    /// <summary>A shape whose corners are all seen from its middle.</summary>
    public void Fan(Vector2 middle, ReadOnlySpan<Vector2> corners, StrokeTone tone)
    {
        var column = StrokeInk.CentreOf(tone);
        var centre = Add(middle, column, .5f);
        foreach (var corner in corners) Add(corner, column, 1);
        for (var i = 0; i < corners.Length; i++) _triangles.AddRange([centre, (ushort)(centre + 1 + i), (ushort)(centre + 1 + (i + 1) % corners.Length)]);
    }

    public void Draw(Pen pen, float alpha, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        if (_triangles.Count == 0) return;
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. _places], [.. _texture], null, [.. _triangles]);
        var paint = pen.Fresh(SKColors.White.WithAlpha((byte)(255 * alpha)));
        (paint.Shader, paint.IsAntialias, paint.BlendMode) = (_colours, false, blend);
        pen.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    public void Dispose() => _colours.Dispose();

    ushort Add(Vector2 place, float column, float across)
    {
        _places.Add(new(place.X, IsRising ? -place.Y : place.Y));
        _texture.Add(new(column, 1 + across * (StrokeInk.Rows - 2)));
        return (ushort)(_places.Count - 1);
    }
}
