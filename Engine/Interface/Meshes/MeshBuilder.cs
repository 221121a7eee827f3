using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>A corner of a graphic's mesh, y up.</summary>
public struct Vertex
{
    public Vector2 Position;
    public SKColor Color;

    /// <summary>Fractions of the texture from its lower left corner; a text keeps its glyph's number in x.</summary>
    public Vector2 Uv;

    /// <summary>What may be sampled: left, bottom, right, top.</summary>
    public Vector4 Valid;
}

/// <summary>Changes the mesh of the graphic on the same object, whenever that is built anew.</summary>
public interface IMeshModifier
{
    void ModifyMesh(MeshBuilder mesh);
}

/// <summary>Corners and triangles of a graphic. It keeps its room, so that building again allocates nothing.</summary>
public sealed class MeshBuilder
{
    readonly List<Vertex> _vertices = [];
    readonly List<int> _triangles = [];

    public IReadOnlyList<Vertex> Vertices => _vertices;

    /// <summary>Three places in <see cref="Vertices"/> a triangle.</summary>
    public IReadOnlyList<int> Triangles => _triangles;

    public int QuadCount => _triangles.Count / 6;

    public void Clear()
    {
        _vertices.Clear();
        _triangles.Clear();
    }

    public void AddTriangle(int a, int b, int c)
    {
        _triangles.Add(a);
        _triangles.Add(b);
        _triangles.Add(c);
    }

    /// <summary>Four corners in a circle.</summary>
    public void AddQuad(ReadOnlySpan<Vertex> corners)
    {
        var first = _vertices.Count;
        for (var i = 0; i < 4; i++) _vertices.Add(corners[i]);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    /// <summary>An upright quad from its lower left corner, clockwise.</summary>
    public void AddQuad(Vector2 min, Vector2 max, SKColor color, Vector2 uvMin, Vector2 uvMax, Vector4 valid) => AddQuad(
    [
        new() { Position = min, Color = color, Uv = uvMin, Valid = valid },
        new() { Position = new(min.X, max.Y), Color = color, Uv = new(uvMin.X, uvMax.Y), Valid = valid },
        new() { Position = max, Color = color, Uv = uvMax, Valid = valid },
        new() { Position = new(max.X, min.Y), Color = color, Uv = new(uvMax.X, uvMin.Y), Valid = valid },
    ]);

    /// <summary>Appends three vertices a triangle.</summary>
    public void GetTriangleStream(List<Vertex> stream)
    {
        stream.EnsureCapacity(stream.Count + _triangles.Count);
        foreach (var index in _triangles) stream.Add(_vertices[index]);
    }

    public void AddTriangleStream(List<Vertex> stream)
    {
        foreach (var vertex in stream)
        {
            _triangles.Add(_vertices.Count);
            _vertices.Add(vertex);
        }
    }

    /// <summary>The corners of a quad in their order, whether it came as quad or as stream.</summary>
    public void GetQuad(int quad, Span<Vertex> corners)
    {
        corners[0] = _vertices[_triangles[quad * 6]];
        corners[1] = _vertices[_triangles[quad * 6 + 1]];
        corners[2] = _vertices[_triangles[quad * 6 + 2]];
        corners[3] = _vertices[_triangles[quad * 6 + 4]];
    }
}
