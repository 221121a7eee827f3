namespace Pelso.ContentBuild.Heroes;

/// <summary>Shade in which every colour stays itself: a step darker, fuller and a little cooler. White stays clean.</summary>
static class ClearShade
{
    /// <param name="white">what becomes of white</param>
    /// <param name="fuller">how much stronger colours are</param>
    public static SKColorFilter Of(SKColor white, float fuller = 1.2f)
    {
        // how bright each part of a colour looks
        const float red = .213f, green = .715f, blue = .072f;
        var grey = 1 - fuller;
        return SKColorFilter.CreateColorMatrix(
            [.. Row(white.Red, fuller, 0, 0), .. Row(white.Green, 0, fuller, 0), .. Row(white.Blue, 0, 0, fuller), 0, 0, 0, 1, 0]);

        float[] Row(byte share, float r, float g, float b) =>
            [(red * grey + r) * share / 255, (green * grey + g) * share / 255, (blue * grey + b) * share / 255, 0, 0];
    }
}
