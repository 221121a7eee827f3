namespace Pelso.ContentBuild.Heroes;

/// <summary>Shade in which every colour stays itself: a step darker, fuller and a little cooler. White stays clean.</summary>
static class ClearShade
{
    /// <param name="white">what becomes of white</param>
    public static SKColorFilter Of(SKColor white)
    {
        // how much stronger colours are
        const float fuller = 1.2f, grey = 1 - fuller;
        // how bright each part of a colour looks
        const float red = .213f, green = .715f, blue = .072f;
        return SKColorFilter.CreateColorMatrix(
            [.. Row(white.Red, fuller, 0, 0), .. Row(white.Green, 0, fuller, 0), .. Row(white.Blue, 0, 0, fuller), 0, 0, 0, 1, 0]);

        float[] Row(byte share, float r, float g, float b) =>
            [(red * grey + r) * share / 255, (green * grey + g) * share / 255, (blue * grey + b) * share / 255, 0, 0];
    }
}
