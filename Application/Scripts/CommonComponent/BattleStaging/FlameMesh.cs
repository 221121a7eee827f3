using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Tongues of fire in one colour, which are painted all at once.</summary>
sealed class FlameMesh : IDisposable
{
    const int Steps = 16;
    const float Belly = .28f;

    /// <summary>How high and how wide the hotter fire inside a tongue is, as shares of that.</summary>
    static readonly (float High, float Wide)[] _layers = [(1, 1), (.78f, .7f), (.56f, .44f)];

    readonly List<SKPoint> _places = [], _texture = [];
    readonly List<ushort> _triangles = [];
    readonly SKColor _colour;
    readonly SKShader _ink;

    FlameMesh(SKColor colour) => (_colour, _ink) = (colour, FlameInk.Of(colour));

    /// <summary>An empty one, made anew when the colour has changed.</summary>
    public static FlameMesh Of(SKColor colour, ref FlameMesh? mesh)
    {
        if (mesh?._colour != colour.WithAlpha(255))
        {
            mesh?.Dispose();
            mesh = new(colour.WithAlpha(255));
        }
        mesh._places.Clear();
        mesh._texture.Clear();
        mesh._triangles.Clear();
        return mesh;
    }

    /// <param name="layer">of all tongues the outer ones come first</param>
    /// <param name="isLoose">it has torn itself away, and is pointed below too</param>
    /// <param name="turn">where it points, from upright on, in radians</param>
    public void Tongue(Vector2 root, float height, float half, float lean, float beat, int layer, bool isLoose = false, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(turn);
        var (high, wide) = _layers[layer];
        var row = layer * FlameInk.Row;
        for (var step = 0; step <= Steps; step++)
        {
            var up = step / (float)Steps;
            var breadth = half * wide * (isLoose ? MathF.Sin(up * MathF.PI)
                : up < Belly ? .7f + .3f * MathF.Sin(up / Belly * MathF.PI / 2) : MathF.Pow(1 - (up - Belly) / (1 - Belly), 1.3f));
            var rise = up * high;
            var (aside, along) = (lean * rise * rise + height * .15f * rise * MathF.Sin(beat - rise * 5), height * rise);
            var middle = root + new Vector2(aside * cos + along * sin, aside * sin - along * cos);
            var first = (ushort)_places.Count;
            _places.AddRange([new(middle.X - breadth * cos, middle.Y - breadth * sin), new(middle.X + breadth * cos, middle.Y + breadth * sin)]);
            _texture.AddRange([new(up * FlameInk.Length, row + 1), new(up * FlameInk.Length, row + FlameInk.Row - 1)]);
            if (step > 0) _triangles.AddRange([(ushort)(first - 2), (ushort)(first - 1), first, (ushort)(first - 1), first, (ushort)(first + 1)]);
        }
    }

    public void Draw(Pen pen, byte alpha)
    {
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. _places], [.. _texture], null, [.. _triangles]);
        var paint = pen.Fresh(SKColors.White.WithAlpha(alpha));
        (paint.Shader, paint.IsAntialias) = (_ink, false);
        pen.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    public void Dispose() => _ink.Dispose();
}
