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

    /// <summary>Into which a place sinks around the hero.</summary>
    public SKColor Deep { get; init; }

    /// <summary>What is left of somebody's own colours, skin too, where only the sky shines.</summary>
    public SKColor Sky { get; init; } = Tone.White;

    public static SceneLight Of(Hour hour, SceneLayer? row)
    {
        var (key, air, dusk, shade, far, deep, sky, depth) = hour switch
        {
            Hour.Dawn => ("FFBC88", "FFF1F0", "C6A8CE", "B48CC4", "6CA4F0", "6C98F0", "ECE2F4", .42f),
            Hour.Day => ("FFF0C4", "FFFFFF", "C8B4D8", "B096CE", "4C8CE8", "4C8CE8", "FFFFFF", .3f),
            Hour.Evening => ("FFA850", "FFE6D6", "CA9CBC", "A874AE", "7A62C0", "B868A8", "F1DADD", .55f),
            _ => ("FFC674", "B9BEF0", "A286BC", "8A70B8", "3A48A8", "3A48A8", "B8BAE8", .8f),
        };
        var light = new SceneLight(new(900, 60), Tone.Hex(key), Tone.Hex(air), Tone.Hex(dusk), Tone.Hex(shade), 1, depth)
        {
            Far = Tone.Hex(far), Deep = Tone.Hex(deep), Sky = Tone.Hex(sky),
        };
        if (row == null) return light;
        // its walls throw the lamp's light back
        if (row.Has("room")) light = light with { Sky = light.Sky.Mix(Tone.Hex("FFF4EC"), .62f) };
        if (row.Has("rain"))
            light = light with
            {
                Key = Tone.Hex("E6F0FF"), Air = Rainy, Dusk = Tone.Hex("B4A8CC"), Shade = Tone.Hex("9A94CC"), Sky = Tone.Hex("E2E6F6"), Depth = .55f,
            };
        return light with { Lamp = new(row.X, row.Y), Key = row.Or(light.Key), Strength = row.Size };
    }

    /// <summary>How it falls on somebody, limb by limb.</summary>
    public GloryLight Falling(SKPoint face) => new(Key, Shade, (Lamp - face).Unit()) { Width = 1, Depth = .95f };

    /// <summary>How it falls on somebody who has a form in space.</summary>
    public GloryLight Sculpting(SKPoint face)
    {
        var way = (Lamp - face).Unit();
        return new(Key, Shade.Mix(Tone.Hex("5A48B0"), .4f), new SKPoint(way.X, MathF.Min(way.Y, -.35f)).Unit()) { Depth = .5f, Rim = .6f };
    }

    /// <summary>Forms in space are shaded for a film that makes them lighter, which scenes do without.</summary>
    public static SKColorFilter Fresh() => SKColorFilter.CreateColorMatrix(
        [1.15f, -.05f, -.02f, 0, .01f, -.04f, 1.14f, -.02f, 0, .01f, -.04f, -.05f, 1.17f, 0, .01f, 0, 0, 0, 1, 0]);

    /// <param name="face">of the figure on the picture</param>
    /// <param name="scale">pixels per unit of the figure</param>
    public SKImage On(SKImage figure, SKPoint face, float scale) => Picture.Draw(figure.Width, figure.Height, c =>
    {
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        var way = (Lamp - face).Unit();
        Tint(c, figure, () => c.Wash(SKBlendMode.SrcOver, face, 620 * scale, Tone.White, Air.Mix(Tone.White, .85f),
            Air.Mix(Tone.White, .4f), Air.Mix(Dusk, .5f).Mix(Tone.White, .25f)));
        var pale = Key.Mix(Tone.White, .45f);
        Within(c, figure, SKBlendMode.SoftLight, () => c.Wash(SKBlendMode.SrcOver, face + way.Times(240 * scale), face + way.Times(-90 * scale),
            pale.Fade(.3f * Strength), pale.Fade(.16f * Strength), pale.Fade(0)));
        // white cloth takes the colour of the lamp, and on the far side that of the dusk
        Tint(c, figure, () => c.Wash(SKBlendMode.SrcOver, face + way.Times(260 * scale), face + way.Times(-260 * scale),
            Tone.White.Mix(Key, .6f * MathF.Min(1, Strength)), Tone.White, Tone.White, Tone.White.Mix(Dusk, .7f)));
        // a broad soft edge, and a fine one where the light grazes
        var graze = new SKPoint(-way.X * .9f, MathF.Max(.12f, -way.Y * .6f));
        Lighting.Rim(c, figure, graze, 17 * scale, Key.Fade(.14f * MathF.Min(1, Strength)), 2 * scale);
        c.Layer(SKBlendMode.Screen, () =>
        {
            Lighting.Rim(c, figure, graze, 8.4f * scale, Key.Fade(.9f * MathF.Min(1, Strength)), 3.4f * scale, SKBlendMode.SrcOver);
            // it runs out to nothing, away from the lamp
            c.Wash(SKBlendMode.DstIn, face + way.Times(120 * scale), 330 * scale, Tone.White, Tone.White.Fade(.75f), Tone.White.Fade(0));
        });
    });

    /// <summary>Leaves somebody in the light of the sky, but for the planes that the lamp reaches.</summary>
    /// <param name="cheek">of these, the one on the face</param>
    public void Under(SKCanvas c, SKImage figure, SKImage? cheek, SKPoint face, float scale)
    {
        if (Sky == Tone.White) return;
        var way = (Lamp - face).Unit();
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            c.Wash(SKBlendMode.SrcIn, face + way.Times(230 * scale), face - way.Times(90 * scale), Tone.White.Mix(Key, .16f), Sky.Mix(Tone.White, .2f), Sky);
            if (cheek == null) return;
            using var lit = SKColorFilter.CreateBlendMode(Tone.White.Mix(Key, .26f), SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = lit };
            c.DrawImage(cheek, 0, 0, SKSamplingOptions.Default, paint);
        });
    }

    /// <summary>Gives a thing the colour of the air.</summary>
    /// <param name="depth">how far it lies in the dusk, 0 to 1</param>
    public SKColorFilter OnThings(float depth) => SKColorFilter.CreateBlendMode(Air.Mix(Dusk, depth), SKBlendMode.Modulate);

    static void Tint(SKCanvas c, SKImage figure, Action paint)
    {
        using var cloth = ClothFilter.Create();
        Within(c, figure, SKBlendMode.Multiply, paint, cloth);
    }

    static void Within(SKCanvas c, SKImage figure, SKBlendMode mode, Action paint, SKColorFilter? only = null) => c.Layer(mode, () =>
    {
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = only };
        paint();
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
    });
}
