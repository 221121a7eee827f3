namespace Pelso.Engine.Drawing;

/// <summary>How all other colours are derived from the few that have names.</summary>
public static class Tints
{
    /// <summary>The darkest colour there is; lines and shadows are tinted with it, never black.</summary>
    public static readonly SKColor Ink = new(0x17, 0x14, 0x33);

    /// <summary>What is pressed is darkened with it.</summary>
    public static readonly SKColor Dusk = new(0x3A, 0x34, 0x78);

    static readonly SKColor PaleShade = new(0x8A, 0x83, 0xDB);

    /// <summary>The shade side of a part. The hue moves towards violet, so that yellow turns orange and never brown; pale colours turn lilac.</summary>
    public static SKColor Shade(this SKColor c, float depth = 1)
    {
        c.ToHsv(out var hue, out var saturation, out var value);
        if (saturation < 22) return c.Mix(PaleShade, .34f * depth);
        var way = (262 - hue + 540) % 360 - 180;
        var turned = (hue + Math.Clamp(way * .2f, -12 * depth, 12 * depth) + 360) % 360;
        return SKColor.FromHsv(turned, Math.Min(100, saturation + 4 * depth), value * (1 - .13f * depth)).WithAlpha(c.Alpha);
    }

    public static SKColor Light(this SKColor c) => c.Mix(SKColors.White, .42f);

    /// <summary>Outline of a part: tinted and dark, never black.</summary>
    public static SKColor Edge(this SKColor c) => c.Mix(Ink, .74f);

    /// <summary>Whether dark letters are easier to read on it than white ones: on orange and green, but not on pink and blue.</summary>
    public static bool IsLight(this SKColor c) => (.21f * c.Red * c.Red + .72f * c.Green * c.Green + .07f * c.Blue * c.Blue) / (255 * 255) > .45f;

    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    public static SKColor Mix(this SKColor a, SKColor b, float t) => new(
        Between(a.Red, b.Red, t), Between(a.Green, b.Green, t), Between(a.Blue, b.Blue, t), Between(a.Alpha, b.Alpha, t));

    static byte Between(byte a, byte b, float t) => (byte)Math.Clamp(a + (b - a) * t, 0, 255);
}
