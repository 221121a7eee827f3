namespace Pelso.ContentBuild.Heroes;

/// <summary>The film on which pictures of heroes are printed: strong colours, darker darks and lighter lights, while white skin keeps its shades.</summary>
static class FilmPrint
{
    /// <summary>That of the rarest cards.</summary>
    public static SKColorFilter Vivid() => Of((1.13f, -.09f, -.03f), (-.04f, 1.08f, -.03f), (-.04f, -.07f, 1.13f));

    /// <summary>Each colour from shares of red, green and blue.</summary>
    public static SKColorFilter Of((float R, float G, float B) red, (float R, float G, float B) green, (float R, float G, float B) blue, float depth = 1) =>
        SKColorFilter.CreateCompose(SKColorFilter.CreateTable(Curve(depth)), SKColorFilter.CreateColorMatrix(
            [red.R, red.G, red.B, 0, 0, green.R, green.G, green.B, 0, 0, blue.R, blue.G, blue.B, 0, 0, 0, 0, 0, 1, 0]));

    /// <param name="depth">of the darker half; lighter lights would turn skin to chalk</param>
    static byte[] Curve(float depth) => [.. Enumerable.Range(0, 256).Select(i =>
        (byte)MathF.Max(0, i - 13 * (i < 128 ? depth : 1) * MathF.Sin(i / 255f * MathF.Tau) + 9 * MathF.Sin(i / 255f * MathF.PI)))];
}
