using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>
/// What a camera draws, in a picture of its own that has the very pixels of the screen: a shader can change it there,
/// and it stays as sharp as what is drawn straight.
/// </summary>
sealed class CloseUp : IDisposable
{
    /// <summary>So far beside a pixel a shader may look.</summary>
    const int Margin = 8;

    readonly FilmSheet _sheet = new();

    /// <param name="view">from the camera's world to the pixels of the pen's canvas</param>
    /// <param name="place">where it is shown, in the pen's units</param>
    /// <param name="material">sees what the light has made of it, and may move it about in the whole place</param>
    public void Draw(Pen pen, Camera camera, Matrix3x2 view, SKRect place, Material? light, Material? material, SKColor color)
    {
        var here = pen.Canvas.TotalMatrix;
        var seen = SKRectI.Intersect(SKRectI.Ceiling(here.MapRect(place), true), pen.Canvas.DeviceClipBounds);
        if (material == null && camera.Target?.Subject is { Extent: { } extent } subject)
        {
            var m = Matrix3x2.CreateScale(1, -1) * subject.Transform.WorldMatrix * view;
            var reached = SKRectI.Ceiling(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1).MapRect(extent), true);
            seen = SKRectI.Intersect(seen, reached);
        }
        if (seen.Width <= 0 || seen.Height <= 0 || !here.TryInvert(out var back)) return;
        var corner = new SKPointI(seen.Left - Margin, seen.Top - Margin);
        _sheet.Draw(pen.Renderer, new(seen.Width + 2 * Margin, seen.Height + 2 * Margin),
            canvas => pen.Renderer.Inner.DrawCanvases(camera, canvas, view * Matrix3x2.CreateTranslation(-corner.X, -corner.Y)));
        if (light == null && material == null)
        {
            Lay(pen, place, seen, color);
            return;
        }
        var fit = SKMatrix.CreateTranslation(-place.Left, -place.Top).PreConcat(back).PreConcat(SKMatrix.CreateTranslation(corner.X, corner.Y));
        using var picture = _sheet.Image!.ToShader(
            SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(material == null ? SKFilterMode.Nearest : SKFilterMode.Linear), fit);
        pen.Canvas.Save();
        pen.Canvas.ClipRect(back.MapRect(seen));
        if (material != null) material.Draw(pen, place, picture, color, light);
        else light!.Draw(pen, place, picture, color);
        pen.Canvas.Restore();
    }

    /// <summary>Unchanged, but faint or tinted as a whole.</summary>
    void Lay(Pen pen, SKRect place, SKRectI seen, SKColor color)
    {
        var full = color.WithAlpha(byte.MaxValue);
        using var tint = full == SKColors.White ? null : SKColorFilter.CreateBlendMode(full, SKBlendMode.Modulate);
        var paint = pen.Fresh(color);
        paint.ColorFilter = tint;
        pen.Canvas.Save();
        pen.Canvas.ClipRect(place);
        pen.Canvas.ResetMatrix();
        pen.Canvas.DrawImage(_sheet.Image, SKRect.Create(Margin, Margin, seen.Width, seen.Height), seen, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        pen.Canvas.Restore();
    }

    public void Dispose() => _sheet.Dispose();
}
