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

    /// <summary>What moves needs a little more room in one frame than in the last, and to fetch it takes longer than to draw the picture.</summary>
    const int Step = 128, MostSpare = 4 * Step;

    SKSurface? _surface;
    SKSizeI _size;
    SKImage? _image;

    /// <param name="view">from the camera's world to the pixels of the pen's canvas</param>
    /// <param name="place">where it is shown, in the pen's units</param>
    /// <param name="material">sees what the light has made of it, and may move it about in the whole place</param>
    public void Draw(Pen pen, Camera camera, Matrix3x2 view, SKRect place, Material light, Material? material, SKColor color)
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
        Film(pen.Renderer, camera, view * Matrix3x2.CreateTranslation(-corner.X, -corner.Y), new(seen.Width + 2 * Margin, seen.Height + 2 * Margin));
        var fit = SKMatrix.CreateTranslation(-place.Left, -place.Top).PreConcat(back).PreConcat(SKMatrix.CreateTranslation(corner.X, corner.Y));
        using var picture = _image!.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(material == null ? SKFilterMode.Nearest : SKFilterMode.Linear), fit);
        pen.Canvas.Save();
        pen.Canvas.ClipRect(back.MapRect(seen));
        if (material != null) material.Draw(pen, place, picture, color, light);
        else light.Draw(pen, place, picture, color);
        pen.Canvas.Restore();
    }

    public void Dispose()
    {
        _image?.Dispose();
        _surface?.Dispose();
    }

    void Film(Renderer renderer, Camera camera, Matrix3x2 view, SKSizeI size)
    {
        // While the old picture lives, drawing anew would copy it first.
        _image?.Dispose();
        var fitting = new SKSizeI(Fit(_size.Width, size.Width), Fit(_size.Height, size.Height));
        if (_surface == null || fitting != _size)
        {
            _surface?.Dispose();
            _size = fitting;
            _surface = renderer.CreateSurface(_size);
        }
        var canvas = _surface.Canvas;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(size.Width, size.Height));
        canvas.Clear(SKColors.Transparent);
        renderer.Inner.DrawCanvases(camera, canvas, view);
        canvas.Restore();
        _image = _surface.Snapshot();
    }

    static int Fit(int room, int needed) => room >= needed && room <= needed + MostSpare ? room : (needed + Step - 1) / Step * Step;
}
