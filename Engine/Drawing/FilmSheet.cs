namespace Pelso.Engine.Drawing;

/// <summary>A picture that is drawn anew whenever the screen is, in as many pixels as it covers there.</summary>
sealed class FilmSheet : IDisposable
{
    /// <summary>What moves needs a little more room in one frame than in the last, and to fetch it takes longer than to draw the picture.</summary>
    const int Step = 128, MostSpare = 4 * Step;

    /// <summary>OpenGL in software makes other programs where a side is a power of two, and a frame would wait for them.</summary>
    const int Odd = 8;

    SKSurface? _surface;
    SKSizeI _room;

    /// <summary>There is nothing to see beyond the size that it was drawn in.</summary>
    public SKImage? Image { get; private set; }

    public void Draw(Renderer renderer, SKSizeI size, Action<SKCanvas> draw)
    {
        // While the old picture lives, drawing anew would copy it first.
        Image?.Dispose();
        var fitting = new SKSizeI(Fit(_room.Width, size.Width), Fit(_room.Height, size.Height));
        if (_surface == null || fitting != _room)
        {
            _surface?.Dispose();
            _room = fitting;
            _surface = renderer.CreateSurface(_room);
        }
        var canvas = _surface.Canvas;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(size.Width, size.Height));
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        canvas.Restore();
        Image = _surface.Snapshot();
    }

    public void Dispose()
    {
        Image?.Dispose();
        _surface?.Dispose();
        (Image, _surface) = (null, null);
    }

    static int Fit(int room, int needed) => room >= needed && room <= needed + MostSpare ? room : (needed + Step - 1) / Step * Step + Odd;
}
