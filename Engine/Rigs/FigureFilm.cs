using Pelso.Engine.Drawing;

namespace Pelso.Engine.Rigs;

/// <summary>A figure as it stands on the screen, drawn once for all that shows it in one picture: itself, its shadow, the light along its side.</summary>
sealed class FigureFilm(RigPlayer player) : IDisposable
{
    /// <summary>Larger ones take longer to copy than to draw again.</summary>
    const int MostPixels = 768;

    static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest), Smooth = new(SKFilterMode.Linear);

    readonly FilmSheet _sheet = new();
    SKMatrix _place, _toFigure;
    SKRectI _seen;
    long _picture;

    /// <param name="place">from the figure's units to the pixels of the screen</param>
    public bool Shows(SKMatrix place) => _picture == Renderer.Pictures && _place == place;

    /// <returns>whether it is small enough</returns>
    public bool Take(Renderer renderer, SKMatrix place)
    {
        if (Shows(place)) return true;
        var seen = SKRectI.Ceiling(place.MapRect(player.Bounds), true);
        if (seen.Width is <= 0 or > MostPixels || seen.Height is <= 0 or > MostPixels || !place.TryInvert(out var back)) return false;
        var corner = SKMatrix.CreateTranslation(seen.Left, seen.Top);
        _sheet.Draw(renderer, seen.Size, canvas =>
        {
            canvas.SetMatrix(SKMatrix.CreateTranslation(-seen.Left, -seen.Top).PreConcat(place));
            player.Draw(canvas);
        });
        (_picture, _place, _toFigure, _seen) = (Renderer.Pictures, place, back.PreConcat(corner), seen);
        return true;
    }

    /// <param name="canvas">in the figure's units, wherever they are by now</param>
    public void Draw(SKCanvas canvas, float alpha, SKColor tint)
    {
        using var tinting = tint.Alpha == 0 ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.SrcATop);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * alpha)), ColorFilter = tinting };
        var isInPlace = canvas.TotalMatrix == _place;
        canvas.Save();
        if (isInPlace) canvas.SetMatrix(SKMatrix.CreateTranslation(_seen.Left, _seen.Top));
        else canvas.Concat(_toFigure);
        var size = SKRect.Create(_seen.Width, _seen.Height);
        canvas.DrawImage(_sheet.Image!, size, size, isInPlace ? Exact : Smooth, paint);
        canvas.Restore();
    }

    public void Dispose() => _sheet.Dispose();
}
