namespace Pelso.ContentBuild.Brushes;

/// <summary>The colours of the game, and the rules by which all others are derived from them.</summary>
static class Tone
{
    public static readonly SKColor Ink = Hex("171433"), Night = Hex("231F4D"), Dusk = Hex("3A3478");
    public static readonly SKColor Lilac = Hex("B9B2FF"), Mist = Hex("E6E3FA"), Paper = Hex("FBFAFF"), White = SKColors.White;
    public static readonly SKColor Pink = Hex("FF5C93"), Mint = Hex("2ED3B7"), Orange = Hex("FF9A3C"), Gray = Hex("8B8FA8");
    public static readonly SKColor Red = Hex("FF4D5E"), Blue = Hex("3D8BFF"), Yellow = Hex("FFC531"), Green = Hex("34C77B");
    public static readonly SKColor Bronze = Hex("C98A5B"), Silver = Hex("B9C4D8");
    public static readonly SKColor Gold = Hex("FFD75E"), HoloPink = Hex("FF7AC8"), HoloCyan = Hex("5FE3FF");

    public static SKColor Hex(string rgb) => SKColor.Parse("#" + rgb);

    /// <summary>The shade side of a part. The hue moves towards violet, so that yellow turns orange and never brown; pale colours turn lilac.</summary>
    public static SKColor Shade(this SKColor c, float depth = 1)
    {
        c.ToHsv(out var hue, out var saturation, out var value);
        if (saturation < 22) return c.Mix(Hex("8A83DB"), .34f * depth);
        var way = (262 - hue + 540) % 360 - 180;
        var turned = (hue + Math.Clamp(way * .2f, -12 * depth, 12 * depth) + 360) % 360;
        return SKColor.FromHsv(turned, Math.Min(100, saturation + 4 * depth), value * (1 - .13f * depth)).WithAlpha(c.Alpha);
    }

    public static SKColor Light(this SKColor c) => c.Mix(White, .42f);

    /// <summary>Outline of a part: tinted and dark, never black.</summary>
    public static SKColor Edge(this SKColor c) => c.Mix(Ink, .74f);

    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    public static SKColor Mix(this SKColor a, SKColor b, float t) => new(
        Between(a.Red, b.Red, t), Between(a.Green, b.Green, t), Between(a.Blue, b.Blue, t), Between(a.Alpha, b.Alpha, t));

    static byte Between(byte a, byte b, float t) => (byte)Math.Clamp(a + (b - a) * t, 0, 255);
}
