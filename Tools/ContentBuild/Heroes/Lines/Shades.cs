using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The four colours of a painted part: flat base, one shade, one light, tinted outline.</summary>
sealed record Shades(SKColor Base, SKColor Shade, SKColor Light, SKColor Line)
{
    static readonly SKColor Dusk = new(0x9E, 0x86, 0xCC), Depth = new(0x6A, 0x44, 0x80);

    public static Shades Of(SKColor c) => new(c,
        Shade: Amber(c, c.Times(Dusk).Mix(c, .12f)),
        Light: c.Mix(new SKColor(0xFF, 0xFB, 0xF2), .42f),
        Line: c.Times(Depth).Mix(Tone.Ink, .22f));

    /// <summary>Full yellow turns to amber in the shade, as violet would make it muddy.</summary>
    static SKColor Amber(SKColor c, SKColor shade)
    {
        c.ToHsl(out var hue, out var full, out var light);
        var yellow = Math.Clamp(1.6f - MathF.Abs(hue - 47) / 14, 0, 1) * Math.Clamp((full - 50) / 25, 0, 1) * Math.Clamp((84 - light) / 10, 0, 1);
        return shade.Mix(SKColor.FromHsl((hue + 344) % 360, full * .86f, light * .74f), .8f * yellow);
    }

    /// <summary>Fair skin has a rosy shade, dark skin a brown one.</summary>
    public static Shades Skin(SKColor c)
    {
        c.ToHsl(out _, out _, out var light);
        return new(c,
            Shade: c.Times(new SKColor(0xEE, 0xAE, 0xB8).Mix(new SKColor(0xCE, 0xA2, 0xA4), Math.Clamp((84 - light) / 18, 0, 1))),
            Light: c.Mix(Tone.White, .55f),
            Line: c.Times(new SKColor(0x94, 0x4A, 0x60)).Mix(Tone.Ink, .18f));
    }

    /// <summary>Hair lets light through: its dark sides are full of colour and lean towards blue or red, its light towards the sun.</summary>
    public static Shades Hair(SKColor c)
    {
        c.ToHsl(out var hue, out var full, out var light);
        var (pale, toDusk) = (Math.Clamp((light - 55) / 35, 0, 1), (258 - hue + 540) % 360 - 180);
        // hair without colour takes that of dusk
        var step = full < 12 ? toDusk : Math.Clamp(toDusk, hue is > 18 and < 70 ? -11 : -16, 16);
        return new(c,
            Shade: Of(hue + step, full * (1 - .34f * pale) + 5, light * (.69f + .10f * pale)),
            Light: Of(hue - step * (full < 12 ? -1 : .6f), MathF.Min(96, full * .9f + 18), light + (97 - light) * (.34f + .36f * pale)),
            Line: Of(hue + step * 1.3f, full * .6f + 8, light * .25f + 7));

        static SKColor Of(float hue, float full, float light) => SKColor.FromHsl((hue + 360) % 360, Math.Clamp(full, 0, 100), Math.Clamp(light, 0, 100));
    }

    /// <summary>With a darker shade, so that dark cloth too has a lit side; light cloth shows its own well enough.</summary>
    public Shades Deep
    {
        get
        {
            Base.ToHsl(out _, out _, out var light);
            return this with { Shade = Shade.Mix(Line, .3f * Math.Clamp((84 - light) / 30, 0, 1)) };
        }
    }

    /// <summary>The same cloth further from the light, such as the arm behind the body.</summary>
    public Shades Far => new(Base.Mix(Shade, .7f), Shade.Mix(Line, .2f), Light.Mix(Base, .6f), Line);
}

static class ColorMath
{
    public static SKColor Times(this SKColor a, SKColor b) =>
        new((byte)(a.Red * b.Red / 255), (byte)(a.Green * b.Green / 255), (byte)(a.Blue * b.Blue / 255), a.Alpha);

    /// <summary>Weakens what opacity there is.</summary>
    public static SKColor Thin(this SKColor c, float share) => c.WithAlpha((byte)(c.Alpha * share));
}
