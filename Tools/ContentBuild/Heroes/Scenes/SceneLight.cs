using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The one light of a scene. It colours everybody in it, and leaves the side that lies away from it in the dusk.</summary>
/// <param name="Lamp">where it stands, in pixels of the picture</param>
/// <param name="Key">its colour</param>
/// <param name="Air">what is left of white where it does not reach</param>
/// <param name="Dusk">the same on the far side of a figure; with more blue in it, skin would turn gray there</param>
/// <param name="Shade">the same in the clear shade of a limb</param>
/// <param name="Depth">how dark it grows far from the lamp, 0 to 1</param>
sealed record SceneLight(SKPoint Lamp, SKColor Key, SKColor Air, SKColor Dusk, SKColor Shade, float Strength, float Depth)
{
    static readonly SKColor Rainy = Tone.Hex("DFE6F4");

    /// <summary>The colour of the air between us and what lies far off.</summary>
    public SKColor Far { get; init; }

    /// <summary>Of what it shines on in a place.</summary>
    public SKColor Sunlit { get; init; }

    /// <summary>A lamp that somebody has beside them or in the hands: it shines on what is next to it, and leaves the rest in the dusk.</summary>
    public bool IsNear { get; init; }

    /// <summary>Throws no rays.</summary>
    public bool IsSoft { get; init; }

    /// <summary>Stands low behind somebody, and lights a broader edge of them.</summary>
    public bool IsLow { get; init; }

    /// <summary>What a place throws back: on white cloth in its shade, and on a still on the dark side of everybody.</summary>
    public SKColor? Reflex { get; init; }

    /// <summary>Into which a place sinks around the hero.</summary>
    public SKColor Deep { get; init; }

    public static SceneLight Of(Hour hour, SceneLayer? row)
    {
        var (key, air, dusk, shade, far, sunlit, deep, depth) = hour switch
        {
            Hour.Dawn => ("FFBC88", "FFF1F0", "C6A8CE", "B48CC4", "8CA0E0", "FFEDDC", "7C7CC0", .42f),
            Hour.Day => ("FFF0C4", "FFFFFF", "C8B4D8", "B096CE", "78A0E0", "FFF6E4", "6A86C4", .3f),
            Hour.Evening => ("FFA850", "FFE6D6", "CA9CBC", "A874AE", "8A74C8", "FFE7D0", "94588C", .55f),
            _ => ("FFC674", "B9BEF0", "A286BC", "8A70B8", "5A60B8", "FFF0DC", "4A4890", .8f),
        };
        var light = new SceneLight(new(900, 60), Tone.Hex(key), Tone.Hex(air), Tone.Hex(dusk), Tone.Hex(shade), 1, depth)
        {
            Far = Tone.Hex(far), Sunlit = Tone.Hex(sunlit), Deep = Tone.Hex(deep),
        };
        if (row == null) return light;
        if (row.Has("rain"))
            light = light with
            {
                Key = Tone.Hex("E6F0FF"), Sunlit = Tone.White, Air = Rainy, Dusk = Tone.Hex("B4A8CC"), Shade = Tone.Hex("9A94CC"), Depth = .55f,
            };
        return light with
        {
            Lamp = new(row.X, row.Y), Key = row.Or(light.Key), Strength = row.Size,
            IsNear = row.Has("near"), IsSoft = row.Has("soft"), IsLow = row.Has("low"),
        };
    }

    /// <summary>The lamp's colour at its fullest, as narrow edges and white cloth show it.</summary>
    SKColor Rich => Key.Times(Key);

    /// <summary>How it falls on somebody, limb by limb.</summary>
    public GloryLight Falling(SKPoint face) => new(Key, Shade, (Lamp - face).Unit()) { Width = 1, Depth = .95f };

    /// <summary>How it falls on somebody who has a form in space.</summary>
    public GloryLight Sculpting(SKPoint face)
    {
        var way = (Lamp - face).Unit();
        return new(Key, Shade.Mix(Tone.Hex("5A48B0"), .4f), new SKPoint(way.X, MathF.Min(way.Y, -.35f)).Unit())
        {
            Depth = .5f, Rim = IsLow ? 1.5f : 1.05f, Bounce = .2f, Contour = 1.35f, Reflex = Reflex, Hue = .55f,
        };
    }

    /// <summary>Somebody who has a form in space is shaded for a film that makes them lighter, which scenes do without.</summary>
    public static void Draw(SKCanvas c, SKImage figure)
    {
        using var light = SKColorFilter.CreateColorMatrix(
            [1.15f, -.05f, -.02f, 0, .01f, -.04f, 1.14f, -.02f, 0, .01f, -.04f, -.05f, 1.17f, 0, .01f, 0, 0, 0, 1, 0]);
        using var skin = FairSkin.Warmed();
        using var fresh = SKColorFilter.CreateCompose(skin, light);
        using var how = new SKPaint { ColorFilter = fresh };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, how);
    }

    /// <summary>Colours somebody who is drawn flat, and lights the edge that is next to the lamp.</summary>
    /// <param name="face">of the figure on the picture</param>
    /// <param name="scale">pixels per unit of the figure</param>
    /// <param name="isAmongOthers">then the light has to bind them together: all are warm on one side, and cool on the other</param>
    /// <param name="arms">out of which hands grow that are lit alone</param>
    public SKImage On(SKImage figure, SKPoint face, float scale, bool isAmongOthers = false, SKImage? arms = null)
    {
        var lit = Coloured(figure, face, scale, isAmongOthers);
        if (!isAmongOthers) return lit;
        // a pale line all round would cut somebody out who stands among others
        var falling = Falling(face);
        // it does not grow as fast as somebody who comes near
        var edge = falling with { Key = Rich, Rim = 1.8f * Strength * MathF.Min(1, 1.2f / scale), IsNear = IsNear || MathF.Abs(falling.Toward.X) > .3f };
        using (lit) return new EdgeLight(edge, face, scale, 60, false).On(lit, figure, arms);
    }

    SKImage Coloured(SKImage figure, SKPoint face, float scale, bool isAmongOthers) => Relit(figure, c =>
    {
        using var warmed = FairSkin.Warmed();
        using var warm = new SKPaint { ColorFilter = warmed };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, warm);
        var way = (Lamp - face).Unit();
        Tint(c, figure, () => c.Wash(SKBlendMode.SrcOver, face, 620 * scale, Tone.White, Air.Mix(Tone.White, .85f),
            Air.Mix(Tone.White, .4f), Air.Mix(Dusk, .5f).Mix(Tone.White, .25f)));
        var pale = Key.Mix(Tone.White, .45f);
        // among others even a face shows what shines there
        if (isAmongOthers) Within(c, figure, SKBlendMode.Multiply, () => c.DrawColor(Tone.White.Mix(Rich, .05f)));
        Within(c, figure, SKBlendMode.SoftLight, () => c.Wash(SKBlendMode.SrcOver, face + way.Times(240 * scale), face + way.Times(-90 * scale),
            pale.Fade(.3f * Strength), pale.Fade(.16f * Strength), pale.Fade(0)));
        // white cloth takes the colour of the lamp, and on the far side that of the dusk
        var lit = isAmongOthers ? Tone.White.Mix(Rich, .14f) : Tone.White.Mix(Key, .6f * MathF.Min(1, Strength));
        Tint(c, figure, () => c.Wash(SKBlendMode.SrcOver, face + way.Times(260 * scale), face + way.Times(-260 * scale),
            lit, Tone.White, Tone.White, Tone.White.Mix(Dusk, .7f)));
        if (isAmongOthers) Bind(c, figure, face, way, scale);
        if (IsNear) Reach(c, figure, scale, isAmongOthers ? Air : Dusk);
        if (isAmongOthers) return;
        Glow(c, figure, face, scale);
        Graze(c, figure, face, scale, SKBlendMode.SrcOver, 8, 3.4f, Key.Mix(Tone.White, .25f), 0);
    });

    void Bind(SKCanvas c, SKImage figure, SKPoint face, SKPoint way, float scale)
    {
        var (middle, side) = (face + new SKPoint(0, 120 * scale), new SKPoint(way.X, way.Y * .5f).Unit());
        // a lamp close behind somebody lights no side of them
        var full = Math.Clamp(MathF.Abs(Lamp.X - face.X) / (260 * scale) - .3f, 0, 1);
        // hands in the shade would look sore with as much of it as clothes take
        Within(c, figure, SKBlendMode.Multiply, () => Darken(.5f));
        Tint(c, figure, () => Darken(.6f));
        Within(c, figure, SKBlendMode.Overlay, () => c.Wash(SKBlendMode.SrcOver, middle + side.Times(220 * scale), middle + side.Times(-20 * scale),
            Key.Mix(Tone.White, .3f).Fade(.5f * full), Key.Fade(.16f * full), Key.Fade(0)));
        if (Reflex is { } back)
            Tint(c, figure, () => c.Wash(SKBlendMode.SrcOver, middle + side.Times(60 * scale), middle + side.Times(-200 * scale),
                back.Fade(0), back.Fade(.22f), back.Fade(.45f)), SKBlendMode.SoftLight);

        void Darken(float share) => c.Wash(SKBlendMode.SrcOver, middle + side.Times(40 * scale), middle + side.Times(-230 * scale),
            Tone.White, Tone.White.Mix(Dusk, .3f * share * full), Tone.White.Mix(Reflex ?? Shade, .62f * share * full));
    }

    /// <summary>To which side shadows fall: 1 is the right.</summary>
    public int Aside(SKPoint face) => face.X > Lamp.X ? 1 : -1;

    /// <summary>What somebody darkens who is painted next.</summary>
    /// <param name="thrown">to where the shadow falls</param>
    public static void Below(SKCanvas c, SKImage figure, SKMatrix thrown, float soft) => c.Layer(SKBlendMode.Multiply, () =>
    {
        using var dark = SKColorFilter.CreateBlendMode(Tone.Hex("9A8CCC"), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = dark };
        c.Concat(thrown);
        c.DrawImage(figure, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }, soft);

    /// <summary>Lights the edge of somebody who has a form in space, and is lit already.</summary>
    /// <param name="isBefore">hands that lie on a body have no edge there</param>
    public SKImage Along(SKImage figure, SKPoint face, float scale, bool isBefore = false) => Relit(figure, c =>
    {
        // in all of it a hand far from the lamp would turn violet
        if (IsNear) Reach(c, figure, scale, Dusk.Mix(Tone.Hex("FFF0DC"), .6f));
        if (!isBefore) Glow(c, figure, face, scale);
    });

    /// <summary>How far a small lamp shines on somebody.</summary>
    /// <param name="beyond">what is left of white further off</param>
    void Reach(SKCanvas c, SKImage figure, float scale, SKColor beyond)
    {
        var (near, full) = (Key.Mix(Tone.White, .2f), .58f * MathF.Min(1, Strength));
        Within(c, figure, SKBlendMode.Multiply,
            () => c.Wash(SKBlendMode.SrcOver, Lamp, 760 * scale, Tone.White, Tone.White, beyond.Mix(Tone.White, .6f), beyond));
        Within(c, figure, SKBlendMode.Overlay, () => c.Wash(SKBlendMode.SrcOver, Lamp, 330 * scale, near.Fade(full), near.Fade(full * .5f), near.Fade(0)));
    }

    void Glow(SKCanvas c, SKImage figure, SKPoint face, float scale) =>
        Graze(c, figure, face, scale, SKBlendMode.Screen, 17, 2, Key.Fade(.5f), 5);

    /// <summary>A narrow edge of light, which runs out to nothing away from the lamp.</summary>
    void Graze(SKCanvas c, SKImage figure, SKPoint face, float scale, SKBlendMode mode, float width, float line, SKColor color, float blur) =>
        c.Layer(mode, () =>
        {
            var way = (Lamp - face).Unit();
            var ray = new SKPoint(-way.X * .9f, MathF.Max(.12f, -way.Y * .6f));
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            Lighting.Rim(c, figure, ray, width * scale, color, line * scale, SKBlendMode.SrcOver);
            // a finger or a sheet of paper would be all light
            c.DrawImage(figure, ray.Times(-1.6f * width * scale), SKSamplingOptions.Default, within);
            c.Wash(SKBlendMode.DstIn, face + way.Times(120 * scale), 360 * scale, Tone.White.Fade(.95f), Tone.White.Fade(.8f), Tone.White.Fade(0));
        }, blur * scale);

    /// <summary>Lays light on a figure as if it went on behind its border, which light would else turn into a row of white dots.</summary>
    static SKImage Relit(SKImage figure, Action<SKCanvas> light) => Picture.Draw(figure.Width, figure.Height, c =>
    {
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        var (left, top, right, bottom) = Ink.Painted(figure);
        c.ClipRect(new(left, top, right, bottom));
        c.DrawColor(Tone.Ink);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        light(c);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
    });

    /// <summary>From the shadow that something throws, the light beside it: what lies there shines in the lamp's colour.</summary>
    public SKColorFilter Sunny()
    {
        const float shade = .65f;
        return SKColorFilter.CreateColorMatrix([.. Row(Key.Red), .. Row(Key.Green), .. Row(Key.Blue), 0, 0, 0, 1, 0]);

        // half of white, which changes nothing, where the shadow is
        static float[] Row(byte channel)
        {
            var step = channel / 255f * .67f;
            return [.3f * step, .59f * step, .11f * step, 0, .5f - shade * step];
        }
    }

    /// <summary>Gives a thing the colour of the air.</summary>
    /// <param name="depth">how far it lies in the dusk, 0 to 1</param>
    /// <param name="share">how much of that colour it takes</param>
    public SKColorFilter OnThings(float depth, float share = 1) =>
        SKColorFilter.CreateBlendMode(Tone.White.Mix(Air.Mix(Dusk, depth), share), SKBlendMode.Modulate);

    static void Tint(SKCanvas c, SKImage figure, Action paint, SKBlendMode mode = SKBlendMode.Multiply)
    {
        using var cloth = ClothFilter.Of(figure);
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = cloth };
        c.Layer(mode, () =>
        {
            paint();
            c.DrawPaint(within);
        });
    }

    static void Within(SKCanvas c, SKImage figure, SKBlendMode mode, Action paint) => c.Layer(mode, () =>
    {
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        paint();
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
    });
}
