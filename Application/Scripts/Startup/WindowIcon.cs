/*
 * Paints the icon by filling SVG outlines, held in code, onto a transparent bitmap that the caller
 * then owns.
 */
namespace Pelso.Startup;

/// <summary>A stone at night. It is painted here because the window opens before any content is read.</summary>
static class WindowIcon
{
    const int Size = 128;

    /// <summary>
    /// Painted in this order, later shapes over earlier ones, so the rounded background must stay
    /// first. Coordinates are pixels of the 128 square and are not scaled: another Size needs other
    /// outlines. Colors are ARGB.
    /// </summary>
    static readonly (string Outline, uint Color)[] Shapes =
    [
        ("M30 4H98Q124 4 124 30V98Q124 124 98 124H30Q4 124 4 98V30Q4 4 30 4Z", 0xFF231F4D),
        ("M64 10L102 48L90 92L62 120L32 88L26 46Z", 0xFFFBFAFF),
        ("M64 18L58 54L32 48Z", 0xFFFFB3CE),
        ("M64 18L96 50L58 54Z", 0xFFFF5C93),
        ("M32 48L58 54L62 112L38 85Z", 0xFF2ED3B7),
        ("M96 50L85 89L62 112L58 54Z", 0xFF5B7CFF),
        ("M104 12Q106 24 118 26Q106 28 104 40Q102 28 90 26Q102 24 104 12Z", 0xFFFFD75E),
    ];

    public static SKBitmap Paint()
    {
        var icon = new SKBitmap(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(icon);
        canvas.Clear();
        foreach (var (outline, color) in Shapes)
        {
            using var shape = SKPath.ParseSvgPathData(outline);
            using var paint = new SKPaint { IsAntialias = true, Color = color };
            canvas.DrawPath(shape, paint);
        }
        return icon;
    }
}
