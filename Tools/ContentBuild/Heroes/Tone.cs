/*
 * Derives the four matching colours of a part from a single base colour, and keeps the named
 * colours in Palette. Shade and outline are multiplied with a tint first, so they keep the base's
 * hue instead of merely turning grey.
 */
namespace Pelso.ContentBuild.Heroes;

/// The four colours of a part: flat base, one shade, one light, tinted outline.
sealed record Tone(SKColor Base, SKColor Shade, SKColor Light, SKColor Line)
{
    public static Tone Of(SKColor c) => new(c,
        Shade: Ink.Mix(Ink.Multiply(c, new SKColor(0xB4, 0x9A, 0xD8)), c, 0.12f),
        Light: Ink.Mix(c, new SKColor(0xFF, 0xFB, 0xF2), 0.42f),
        Line: Ink.Mix(Ink.Multiply(c, new SKColor(0x6A, 0x44, 0x80)), Palette.Ink, 0.42f));
    public static Tone Of(string hex) => Of(SKColor.Parse(hex));

    /// <summary>
    /// Skin takes redder tints than Of and a lighter light, and its outline holds .18 of
    /// Palette.Ink instead of .42, which keeps it softer.
    /// </summary>
    public static Tone Skin(string hex)
    {
        SKColor c = SKColor.Parse(hex);
        return new(c, Ink.Multiply(c, new SKColor(0xF6, 0xC2, 0xC4)), Ink.Mix(c, SKColors.White, 0.55f),
            Ink.Mix(Ink.Multiply(c, new SKColor(0x94, 0x4A, 0x60)), Palette.Ink, 0.18f));
    }
}

static class Palette
{
    static SKColor C(string hex) => SKColor.Parse(hex);
    public static readonly SKColor
        Ink = C("#171433"), Night = C("#231F4D"), Dusk = C("#3A3478"), Lilac = C("#B9B2FF"), Paper = C("#FBFAFF"),
        Pink = C("#FF5C93"), Mint = C("#2ED3B7"), Orange = C("#FF9A3C"), Gray = C("#8B8FA8"),
        Red = C("#FF4D5E"), Blue = C("#3D8BFF"), Yellow = C("#FFC531"), Green = C("#34C77B"),
        Bronze = C("#C98A5B"), Silver = C("#B9C4D8"), Gold = C("#FFD66B"), Cyan = C("#5FE3FF");
}
