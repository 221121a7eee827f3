using System.Numerics;
using System.Runtime.InteropServices;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Draws the mesh of a text: each quad is a sign of the layout, wherever and in whatever colour effects have put it.</summary>
sealed class GlyphPainter : IDisposable
{
    static readonly SKTextBlobBuilder Builder = new();
    static readonly List<ushort> Glyphs = [];
    static readonly List<SKPoint> Places = [];
    static readonly List<SKRotationScaleMatrix> Turns = [];

    readonly List<Run> _runs = [];
    float _baseline;

    readonly record struct Run(SKTextBlob Blob, SKColor Color);

    /// <summary>Signs of one font and colour, upright or turned, go together.</summary>
    readonly record struct Kind(LetterFont Font, SKColor Color, bool IsTurned);

    public void Build(MeshBuilder mesh, IReadOnlyList<PlacedGlyph> glyphs)
    {
        Forget();
        Span<Vertex> quad = stackalloc Vertex[4];
        Kind kind = default;
        for (var i = 0; i < mesh.QuadCount; i++)
        {
            mesh.GetQuad(i, quad);
            var glyph = glyphs[(int)quad[0].Uv.X];
            var ink = glyph.Ink;
            if (ink.Width <= 0) continue;
            var corner = quad[0].Position;
            var along = quad[1].Position - corner;
            var isTurned = MathF.Abs(along.Y) > .001f || MathF.Abs(along.X - ink.Width) > .001f;
            var next = new Kind(glyph.Font, quad[0].Color, isTurned);
            if (next != kind) End(kind);
            kind = next;
            Glyphs.Add(glyph.Glyph);
            // From the upper left corner of the ink to where the sign begins, y down.
            var origin = new Vector2(glyph.Origin.X - ink.Min.X, ink.Max.Y - glyph.Origin.Y);
            if (_runs.Count == 0 && Glyphs.Count == 1) _baseline = -corner.Y + origin.Y;
            if (!isTurned)
            {
                Places.Add(new(corner.X + origin.X, -corner.Y + origin.Y));
                continue;
            }
            var (cos, sin) = (along.X / ink.Width, -along.Y / ink.Width);
            Turns.Add(new(cos, sin, corner.X + cos * origin.X - sin * origin.Y, -corner.Y + sin * origin.X + cos * origin.Y));
        }
        End(kind);
    }

    public void Draw(Pen pen, SKPaint paint)
    {
        foreach (var run in _runs)
        {
            paint.Color = pen.Fade(run.Color);
            pen.Canvas.DrawText(run.Blob, 0, 0, paint);
        }
    }

    /// <summary>From the heads of the letters to their feet, in each line anew.</summary>
    public SKShader Gradient(SKColor upper, SKColor lower, float size, float lineStep)
    {
        var top = _baseline - .85f * size;
        return SKShader.CreateLinearGradient(new(0, top), new(0, top + lineStep * size), [upper, upper, lower, lower],
            [0, .25f / lineStep, .85f / lineStep, 1], SKShaderTileMode.Repeat);
    }

    /// <summary>All in one colour, as for what lies under the letters.</summary>
    public void Draw(Pen pen, SKPaint paint, SKColor color)
    {
        paint.Color = pen.Fade(color);
        foreach (var run in _runs) pen.Canvas.DrawText(run.Blob, 0, 0, paint);
    }

    void End(Kind kind)
    {
        if (Glyphs.Count == 0) return;
        var glyphs = CollectionsMarshal.AsSpan(Glyphs);
        if (kind.IsTurned) Builder.AddRotationScaleRun(glyphs, kind.Font.Font, CollectionsMarshal.AsSpan(Turns));
        else Builder.AddPositionedRun(glyphs, kind.Font.Font, CollectionsMarshal.AsSpan(Places));
        if (Builder.Build() is { } blob) _runs.Add(new(blob, kind.Color));
        Glyphs.Clear();
        Places.Clear();
        Turns.Clear();
    }

    void Forget()
    {
        foreach (var run in _runs) run.Blob.Dispose();
        _runs.Clear();
    }

    public void Dispose() => Forget();
}
