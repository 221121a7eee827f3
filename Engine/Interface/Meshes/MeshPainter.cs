using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>
/// Draws the mesh of one image: a single upright quad as a picture, which is cheapest and has smooth edges,
/// all else as triangles, which leave no seams between them.
/// </summary>
sealed class MeshPainter : IDisposable
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>What is smaller by more than that is a light that begins to grow.</summary>
    const float MostReduced = 32;

    /// <summary>More in a row are a motion.</summary>
    const int SteadyChanges = 3;

    ReducedPicture _reduced;
    Vector2? _pose;
    int _changes;
    SKVertices? _vertices;
    SKShader? _shader;
    SKImage? _shaded;
    SKShaderTileMode _tiling;
    bool _repeats;
    SKColorFilter? _tint;
    SKColor _tinted;

    /// <summary>The mesh has changed.</summary>
    public void Forget()
    {
        _vertices?.Dispose();
        _vertices = null;
    }

    /// <param name="cut">how much of the upper left and the lower right corner is cut off a whole picture</param>
    public void Draw(Pen pen, MeshBuilder mesh, SKImage? texture, float cut = 0)
    {
        if (mesh.QuadCount == 0) return;
        Span<Vertex> quad = stackalloc Vertex[4];
        mesh.GetQuad(0, quad);
        if (mesh.QuadCount == 1 && IsUpright(quad) && IsInside(quad[0].Uv) && IsInside(quad[2].Uv)) DrawQuad(pen, quad, texture, cut);
        else DrawTriangles(pen, mesh, texture);
    }

    void DrawQuad(Pen pen, ReadOnlySpan<Vertex> quad, SKImage? texture, float cut)
    {
        var (min, max) = (quad[0], quad[2]);
        var place = new SKRect(min.Position.X, -max.Position.Y, max.Position.X, -min.Position.Y);
        if (texture == null)
        {
            pen.Canvas.DrawRect(place, pen.Fresh(min.Color));
            return;
        }
        var source = new SKRect(min.Uv.X * texture.Width, (1 - max.Uv.Y) * texture.Height, max.Uv.X * texture.Width, (1 - min.Uv.Y) * texture.Height);
        var paint = pen.Fresh(SKColors.White.WithAlpha(min.Color.Alpha));
        var color = min.Color.WithAlpha(255);
        if (color != SKColors.White) paint.ColorFilter = Tint(color);
        // Only packed pictures stay as they are.
        if (texture.IsLazyGenerated && Reduce(pen, texture, source, place, cut) is var (reduced, density))
        {
            // Another part of an atlas may be next, such as the digits of a number.
            if (source.Width < texture.Width / 2f) Pixels.Keep(texture);
            Draw(pen.Canvas, reduced, reduced.Info.Rect,
                SKRect.Create(place.Left, place.Top, reduced.Width / density, reduced.Height / density), Smooth, paint);
            return;
        }
        var isShrunk = IsShrunk(pen, MathF.Sqrt(source.Width / place.Width * source.Height / place.Height));
        var pixels = SentPictures.Of(texture, isShrunk);
        using var outline = cut > 0 ? Geo.Cut(place, cut, 0) : null;
        if (outline != null)
        {
            pen.Canvas.Save();
            pen.Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        }
        Draw(pen.Canvas, pixels, source, place, isShrunk ? Shrunk : Smooth, paint);
        if (outline != null) pen.Canvas.Restore();
    }

    static void Draw(SKCanvas canvas, SKImage picture, SKRect source, SKRect place, SKSamplingOptions sampling, SKPaint paint)
    {
        if (!IsTurnedAllOver(canvas, place))
        {
            canvas.DrawImage(picture, source, place, sampling, paint);
            return;
        }
        // The drawing library cuts it to what is seen, and then shifts one half of it in some positions.
        var fit = SKMatrix.CreateTranslation(place.Left, place.Top).PreConcat(SKMatrix.CreateScale(place.Width / source.Width, place.Height / source.Height))
            .PreConcat(SKMatrix.CreateTranslation(-source.Left, -source.Top));
        using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling, fit);
        paint.Shader = shader;
        canvas.DrawPaint(paint);
    }

    /// <summary>Whether none of the edges of a turned picture is seen.</summary>
    static bool IsTurnedAllOver(SKCanvas canvas, SKRect place)
    {
        var matrix = canvas.TotalMatrix;
        if (matrix.SkewX == 0 || !matrix.TryInvert(out var back)) return false;
        SKRect seen = canvas.DeviceClipBounds;
        return place.Contains(back.MapPoint(seen.Left, seen.Top)) && place.Contains(back.MapPoint(seen.Right, seen.Top)) &&
            place.Contains(back.MapPoint(seen.Left, seen.Bottom)) && place.Contains(back.MapPoint(seen.Right, seen.Bottom));
    }

    /// <summary>What turns, grows or shrinks is drawn from the copy for its rest, as nobody sees the difference.</summary>
    /// <returns>none for what stays turned or much smaller than its measures, for what is much larger, or gets other measures in every frame</returns>
    (SKImage Picture, float Density)? Reduce(Pen pen, SKImage texture, SKRect source, SKRect place, float cut)
    {
        var matrix = pen.Canvas.TotalMatrix;
        var density = pen.Density;
        var pose = new Vector2(matrix.ScaleX, matrix.SkewX);
        var isStill = _pose == null || _pose == pose;
        _pose = pose;
        if (matrix.ScaleX >= density * 1.25f || isStill && matrix.ScaleX <= density * .5f) return null;
        // Digits that stay a little larger than their measures would be blurred.
        if (isStill && matrix.SkewX == 0 && matrix.ScaleX > density) density = matrix.ScaleX;
        var wanted = new ReducedPicture(texture.UniqueId, source, place.Width * density, place.Height * density, cut * density);
        if (!wanted.IsWorthwhile || source.Width > MostReduced * wanted.Width) return null;
        _changes = wanted == _reduced ? 0 : _changes + 1;
        _reduced = wanted;
        var isPainted = _changes <= SteadyChanges && !(isStill && matrix.SkewX != 0);
        var reduced = wanted.Find();
        if (reduced == null && isPainted)
        {
            if (SentPictures.Has(texture)) wanted.PaintBeside(texture, density);
            else reduced = wanted.Paint(Pixels.Of(texture), density);
        }
        return reduced == null ? null : (reduced, density);
    }

    /// <summary>Up to two points of the picture for a pixel, the cheaper sampling still sees them all.</summary>
    static bool IsShrunk(Pen pen, float pointsPerUnit) => pointsPerUnit > 1.5f && pointsPerUnit > 2 * MathF.Abs(pen.Canvas.TotalMatrix.ScaleX);

    void DrawTriangles(Pen pen, MeshBuilder mesh, SKImage? texture)
    {
        _vertices ??= Copy(mesh, texture);
        var paint = pen.Fresh(SKColors.White);
        if (texture != null) paint.Shader = Shader(texture);
        pen.Canvas.DrawVertices(_vertices, SKBlendMode.Modulate, paint);
    }

    SKVertices Copy(MeshBuilder mesh, SKImage? texture)
    {
        var count = mesh.Triangles.Count;
        var places = new SKPoint[count];
        var uvs = new SKPoint[count];
        var colors = new SKColor[count];
        _repeats = false;
        for (var i = 0; i < count; i++)
        {
            var vertex = mesh.Vertices[mesh.Triangles[i]];
            places[i] = new(vertex.Position.X, -vertex.Position.Y);
            uvs[i] = texture == null ? default : new(vertex.Uv.X * texture.Width, (1 - vertex.Uv.Y) * texture.Height);
            colors[i] = vertex.Color;
            _repeats |= !IsInside(vertex.Uv);
        }
        return SKVertices.CreateCopy(SKVertexMode.Triangles, places, uvs, colors);
    }

    SKShader Shader(SKImage texture)
    {
        var tiling = _repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        if (_shaded == texture && _tiling == tiling) return _shader!;
        _shader?.Dispose();
        (_shaded, _tiling) = (texture, tiling);
        return _shader = SentPictures.Of(texture).ToShader(tiling, tiling, Smooth);
    }

    SKColorFilter Tint(SKColor color)
    {
        if (_tint != null && _tinted == color) return _tint;
        _tint?.Dispose();
        _tinted = color;
        return _tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }

    /// <summary>Neither turned nor mirrored.</summary>
    static bool IsUpright(ReadOnlySpan<Vertex> quad) =>
        quad[0].Position.X <= quad[2].Position.X && quad[0].Position.Y <= quad[2].Position.Y &&
        quad[0].Position.X == quad[1].Position.X && quad[1].Position.Y == quad[2].Position.Y &&
        quad[2].Position.X == quad[3].Position.X && quad[3].Position.Y == quad[0].Position.Y;

    static bool IsInside(Vector2 uv) => uv is { X: >= -.0001f and <= 1.0001f, Y: >= -.0001f and <= 1.0001f };

    public void Dispose()
    {
        Forget();
        _shader?.Dispose();
        _tint?.Dispose();
        _shader = null;
        _shaded = null;
        _tint = null;
    }
}
