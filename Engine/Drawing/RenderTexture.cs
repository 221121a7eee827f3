namespace Pelso.Engine.Drawing;

/// <summary>
/// A picture that a camera draws anew. Its size is logical: it has as many pixels as are seen of it, and rests while
/// it is hidden.
/// </summary>
public sealed class RenderTexture(int width, int height) : IDisposable
{
    const int FirstPixels = 1024;

    SKSurface? _surface;
    float _wanted;
    long _shown;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Pixels per logical pixel; 0 lets it follow what is shown.</summary>
    public float Density { get; set; }

    /// <summary>
    /// With its camera known, it is drawn at the moment it is shown: straight in its place, without pixels of its own,
    /// unless a colour or material needs the whole picture.
    /// </summary>
    public Camera? Camera { get; init; }

    /// <summary>What the camera films, if it is one thing: then a light is worked out only as far as that reaches.</summary>
    public WorldDrawn? Subject { get; set; }

    public SKImage? Image { get; private set; }

    /// <summary>To be called in every picture that shows it.</summary>
    /// <param name="density">pixels that one logical pixel covers there</param>
    public void ShowAt(float density)
    {
        // In steps, so that a growing picture does not need a new texture each time.
        density = MathF.Min(1, MathF.Ceiling(density * 4) / 4);
        if (_shown != Renderer.Pictures) _wanted = 0;
        _shown = Renderer.Pictures;
        if (density <= _wanted) return;
        _wanted = density;
        if (Density == 0 && density != DrawnDensity) World.Touch();
    }

    /// <summary>Whoever has never shown it may read its picture elsewhere.</summary>
    internal bool IsNeeded => Camera == null && (_shown == 0 || Density > 0 || _shown >= Renderer.Pictures - 1);

    internal float DrawnDensity { get; private set; }

    internal SKCanvas Begin(GRRecordingContext? context)
    {
        var density = Density > 0 ? Density : _wanted > 0 ? _wanted : MathF.Min(1, (float)FirstPixels / Math.Max(Width, Height));
        // While the old picture lives, drawing anew would copy it first.
        Image?.Dispose();
        Image = null;
        if (_surface != null && density != DrawnDensity)
        {
            _surface.Dispose();
            _surface = null;
        }
        DrawnDensity = density;
        var size = new SKImageInfo(Math.Max(1, (int)(Width * density)), Math.Max(1, (int)(Height * density)), SKColorType.Rgba8888, SKAlphaType.Premul);
        _surface ??= context == null ? SKSurface.Create(size) : SKSurface.Create(context, true, size);
        return _surface.Canvas;
    }

    internal void End() => Image = _surface!.Snapshot();

    public void Dispose()
    {
        Image?.Dispose();
        _surface?.Dispose();
        Image = null;
        _surface = null;
    }
}
