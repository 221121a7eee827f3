namespace Pelso.Engine.Drawing;

/// <summary>Filters for whole pictures.</summary>
public static class PictureFilters
{
    // How bright each colour looks.
    const float Red = .2126f, Green = .7152f, Blue = .0722f;

    /// <param name="hue">in turns round the circle of colours: whole ones change nothing</param>
    /// <param name="saturation">1 leaves it, 0 is gray</param>
    /// <param name="value">1 leaves it, 0 is black</param>
    public static SKImageFilter Hsv(float hue, float saturation, float value)
    {
        var (cos, sin) = (MathF.Cos(hue * MathF.Tau), MathF.Sin(hue * MathF.Tau));
        float[] turn =
        [
            Red + cos * (1 - Red) - sin * Red, Green - cos * Green - sin * Green, Blue - cos * Blue + sin * (1 - Blue),
            Red - cos * Red + sin * .143f, Green + cos * (1 - Green) + sin * .14f, Blue - cos * Blue - sin * .283f,
            Red - cos * Red - sin * (1 - Red), Green - cos * Green + sin * Green, Blue + cos * (1 - Blue) + sin * Blue,
        ];
        float[] gray = [Red, Green, Blue];
        var matrix = new float[20];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                matrix[row * 5 + column] = value * (turn[row * 3 + column] * saturation + gray[column] * (1 - saturation));
        matrix[18] = 1;
        return Matrix(matrix);
    }

    /// <param name="dark">how much darker it gets</param>
    /// <param name="strength">how brown; 0 is gray</param>
    public static SKImageFilter Sepia(float dark, float strength) => Matrix(
    [
        Red, Green, Blue, 0, strength - dark,
        Red, Green, Blue, 0, strength * .4f - dark,
        Red, Green, Blue, 0, -strength * .4f - dark,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>The picture's rim goes on beyond it, so that nothing dark creeps in.</summary>
    public static SKImageFilter? Blur(float across, float down) =>
        across <= 0 && down <= 0 ? null : SKImageFilter.CreateBlur(MathF.Max(0, across), MathF.Max(0, down), SKShaderTileMode.Clamp);

    static SKImageFilter Matrix(float[] matrix)
    {
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        return SKImageFilter.CreateColorFilter(filter);
    }
}
