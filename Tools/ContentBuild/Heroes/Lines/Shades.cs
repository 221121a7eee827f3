using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The four colours of a painted part: flat base, one shade, one light, tinted outline.</summary>
sealed record Shades(SKColor Base, SKColor Shade, SKColor Light, SKColor Line)
{
    static readonly SKColor Sky = new(0xC2, 0xC6, 0xF2), Dusk = new(0x9C, 0x9C, 0xDA), Depth = new(0x6A, 0x44, 0x80);

    /// <summary>Of buckles, buttons and all else that the cast wears of metal.</summary>
    public static Shades Brass { get; } = Of(Tone.Hex("FFD66B"));

    public static Shades Of(SKColor c) => new(c, Shade: Shaded(c), Light: c.Mix(new SKColor(0xFF, 0xFB, 0xF2), .42f), Line: c.Times(Depth).Mix(Tone.Ink, .22f));

    /// <summary>
    /// A colour stays itself in the shade: deeper, as full, and a step nearer to blue, which yellow and brown approach by way of red.
    /// What has none takes that of the sky.
    /// </summary>
    static SKColor Shaded(SKColor c)
    {
        const float between = 75, blue = 255;
        c.ToHsl(out var hue, out var full, out var light);
        var strength = full * Room(light);
        var golden = Math.Clamp(1.6f - MathF.Abs(hue - 47) / 14, 0, 1) * Math.Clamp((strength - 35) / 25, 0, 1);
        var (step, pale) = (13 + 5 * golden, Math.Clamp((light - 65) / 25, 0, 1));
        var towards = Math.Clamp((blue - hue + 540) % 360 - 180, -step, step) * Math.Clamp(MathF.Abs(hue - between) / 25, 0, 1);
        var share = .66f + .12f * MathF.Max(pale, golden);
        var fuller = MathF.Min(100, strength * (.82f + .6f * pale) / MathF.Max(.01f, Room(light * share)));
        return SKColor.FromHsl((hue + towards + 360) % 360, fuller + (full * .9f - fuller) * golden, light * share)
            .Mix(c.Times(Dusk.Mix(Sky, pale)), Math.Clamp(1.1f - strength / 14, 0, 1));

        // how far a colour of this lightness can be from grey
        static float Room(float light) => 1 - MathF.Abs(light / 50 - 1);
    }

    /// <summary>Fair skin has a rosy shade, dark skin a brown one.</summary>
    public static Shades Skin(SKColor c)
    {
        c.ToHsl(out _, out _, out var light);
        return new(c,
            Shade: c.Times(new SKColor(0xE4, 0xA8, 0xB8).Mix(new SKColor(0xCA, 0xA2, 0x98), Math.Clamp((84 - light) / 18, 0, 1))),
            Light: c.Mix(Tone.White, .55f),
            Line: c.Times(new SKColor(0x80, 0x4A, 0x5C)).Mix(Tone.Ink, .24f));
    }

    /// <summary>Hair lets light through: its dark sides are full of colour and lean towards blue or red, its light towards the sun.</summary>
    public static Shades Hair(SKColor c)
    {
        c.ToHsl(out var hue, out var full, out var light);
        var (pale, toDusk) = (Math.Clamp((light - 55) / 35, 0, 1), (258 - hue + 540) % 360 - 180);
        // hair without colour takes that of dusk
        var step = full < 12 ? toDusk : Math.Clamp(toDusk, hue is > 18 and < 70 ? -11 : -16, 16);
        return new(c,
            Shade: Of(hue + step, full * (1 - .36f * pale) + 5, light * (.69f + .05f * pale)),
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

    /// <summary>White cloth with a shade as clear as that of coloured one.</summary>
    public Shades Crisp
    {
        get
        {
            Base.ToHsl(out _, out _, out var light);
            return this with { Shade = Shade.Mix(Shade.Times(new SKColor(0xD0, 0xCB, 0xF3)), Math.Clamp((light - 84) / 12, 0, 1)) };
        }
    }

    /// <summary>How much stronger an outline has to be round white cloth, which would fade into a pale ground.</summary>
    public float Bold
    {
        get
        {
            Base.ToHsl(out _, out _, out var light);
            return light > 88 ? 1.5f : 1;
        }
    }

    /// <summary>As full a colour, but lighter: where cloth turns to the lamp.</summary>
    /// <param name="step">in hundredths of the way from black to white</param>
    public SKColor Lit(float step)
    {
        Base.ToHsl(out var hue, out var full, out var light);
        return SKColor.FromHsl(hue, full, MathF.Min(96, light + step));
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
