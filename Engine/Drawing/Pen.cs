using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>
/// What drawn components draw with. The canvas is in the object's own units around its pivot, y down:
/// a rectangle's place is <c>Rect.Area.Down</c>.
/// </summary>
public sealed class Pen
{
    /// <summary>From one size to its double.</summary>
    const int DensitySteps = 4;

    /// <summary>Textures of few sizes can be used again, however what is drawn moves.</summary>
    const int SheetStep = 128;

    /// <summary>OpenGL in software makes other programs where a side is a power of two, and a frame would wait for them.</summary>
    const int Odd = 8;

    /// <summary>For fewer pixels, another sheet costs more than it saves.</summary>
    const int WorthSheet = 100_000;

    /// <summary>From so many pixels outside the picture, a copy still reaches into it.</summary>
    const int Beside = 32;

    readonly SKPaint _paint = new() { IsAntialias = true };
    Matrix3x2 _view;

    internal Pen(Renderer renderer) => Renderer = renderer;

    internal Renderer Renderer { get; }

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>What the groups above leave of the opacity, 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>How all that follows meets what is there.</summary>
    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;

    /// <summary>A paint to use and forget: filled, white, with nothing else set.</summary>
    public SKPaint Fresh(SKColor color)
    {
        _paint.Reset();
        _paint.IsAntialias = true;
        _paint.Color = Fade(color);
        _paint.BlendMode = Blend;
        return _paint;
    }

    public SKColor Fade(SKColor color) => Alpha >= 1 ? color : color.WithAlpha((byte)(color.Alpha * Alpha + .5f));

    /// <summary>Pixels for a unit, however the object itself is scaled just now.</summary>
    public float Density { get; private set; } = 1;

    /// <summary>A film may grow with each frame, and what is painted for its size would be painted anew each time: it is as fine as the next step.</summary>
    internal bool IsFilming { get; set; }

    /// <param name="view">from the world's units, y up, to pixels, y down</param>
    internal void Begin(SKCanvas canvas, Matrix3x2 view)
    {
        Canvas = canvas;
        _view = view;
        var density = MathF.Max(.05f, new Vector2(view.M11, view.M12).Length());
        Density = IsFilming ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(density) * DensitySteps - .01f) / DensitySteps) : density;
        Alpha = 1;
    }

    /// <summary>Moves all that follows by less than a pixel, so that a point of the world falls on the corner of one.</summary>
    /// <returns>by how many pixels; <see cref="Shift"/> takes it back</returns>
    internal Vector2 Snap(Vector2 world)
    {
        var pixel = Vector2.Transform(world, _view);
        var by = Vector2.Round(pixel) - pixel;
        Shift(by);
        return by;
    }

    internal void Shift(Vector2 pixels) => _view.Translation += pixels;

    /// <summary>Draws smaller, in a fraction of the time, what is large and has no fine lines. It has to enter its place itself.</summary>
    /// <param name="area">all that is drawn, in the canvas's present units</param>
    /// <param name="whole">how all of it together meets what is there</param>
    /// <param name="times">how much shorter each side is</param>
    public void DrawCoarsely(SKRect area, Action draw, SKPaint? whole = null, float times = 2)
    {
        var seen = SKRectI.Ceiling(Canvas.TotalMatrix.MapRect(area));
        seen.Intersect(Canvas.DeviceClipBounds);
        if (seen.Width * seen.Height < WorthSheet)
        {
            if (whole != null) Canvas.SaveLayer(area, whole);
            draw();
            if (whole != null) Canvas.Restore();
            return;
        }
        using var picture = Paint(seen, draw, times);
        using var restoring = new SKAutoCanvasRestore(Canvas);
        Canvas.ResetMatrix();
        Canvas.DrawImage(picture, SKRect.Create(seen.Width / times, seen.Height / times), seen, new SKSamplingOptions(SKFilterMode.Linear), whole);
    }

    /// <summary>Draws once what is seen several times, as the lines round a shape are. It has to enter its place itself.</summary>
    /// <param name="area">all that is drawn, in the canvas's present units</param>
    public void DrawCopies(SKRect area, Action draw, params ReadOnlySpan<PenCopy> copies)
    {
        var (matrix, clip) = (Canvas.TotalMatrix, Canvas.DeviceClipBounds);
        var seen = SKRectI.Ceiling(matrix.MapRect(area), outwards: true);
        clip.Inflate(Beside, Beside);
        seen.Intersect(clip);
        if (seen.IsEmpty) return;
        using var picture = Paint(seen, draw, 1);
        using var restoring = new SKAutoCanvasRestore(Canvas);
        Canvas.ResetMatrix();
        using var paint = new SKPaint();
        foreach (var (by, blend, color) in copies)
        {
            var shift = matrix.MapVector(by.X, by.Y);
            var place = SKRect.Create(seen.Left + shift.X, seen.Top + shift.Y, seen.Width, seen.Height);
            paint.BlendMode = blend;
            using var filter = color is { } only ? SKColorFilter.CreateBlendMode(only, SKBlendMode.SrcIn) : null;
            paint.ColorFilter = filter;
            Canvas.DrawImage(picture, SKRect.Create(seen.Width, seen.Height), place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
    }

    SKImage Paint(SKRectI seen, Action draw, float times)
    {
        var (canvas, view) = (Canvas, _view);
        using var sheet = Renderer.CreateSurface(new(Side(seen.Width), Side(seen.Height)));
        Canvas = sheet.Canvas;
        Canvas.Clear();
        _view = view * Matrix3x2.CreateTranslation(-seen.Left, -seen.Top) * Matrix3x2.CreateScale(1 / times);
        draw();
        (Canvas, _view) = (canvas, view);
        return sheet.Snapshot();

        int Side(int length) => ((int)(length / times) / SheetStep + 1) * SheetStep + Odd;
    }

    /// <summary>Puts the canvas into the units of a transform.</summary>
    public void Enter(Transform place) => Enter(place.WorldMatrix);

    /// <summary>Puts the canvas into the world's own units.</summary>
    public void EnterWorld() => Enter(Matrix3x2.Identity);

    void Enter(Matrix3x2 place)
    {
        var m = Matrix3x2.CreateScale(1, -1) * place * _view;
        Canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
    }
}
