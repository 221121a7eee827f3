using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The one light of a scene. It colours everybody in it, and leaves the side that lies away from it in the dusk.</summary>
/// <param name="Lamp">where it stands, in pixels of the picture</param>
/// <param name="Key">its colour</param>
/// <param name="Air">what is left of white where it does not reach</param>
/// <param name="Dusk">the same on the far side of a figure; with more blue in it, skin would turn gray there</param>
/// <param name="Depth">how dark it grows far from the lamp, 0 to 1</param>
sealed record SceneLight(SKPoint Lamp, SKColor Key, SKColor Air, SKColor Dusk, float Strength, float Depth)
{
    static readonly SKColor Rainy = Tone.Hex("C9D6EC");

    public static SceneLight Of(Hour hour, SceneLayer? row)
    {
        var (key, air, dusk, depth) = hour switch
        {
            Hour.Dawn => ("FFD2B0", "FFF1F0", "C6A8CE", .42f),
            Hour.Day => ("FFF0C4", "FFFFFF", "C8B4D8", .3f),
            Hour.Evening => ("FFA850", "FFE6D6", "CA9CBC", .55f),
            _ => ("FFC674", "B9BEF0", "A286BC", .8f),
        };
        var light = new SceneLight(new(900, 60), Tone.Hex(key), Tone.Hex(air), Tone.Hex(dusk), 1, depth);
        if (row == null) return light;
        if (row.Has("rain")) light = light with { Key = Tone.Hex("E6F0FF"), Air = Rainy, Dusk = Tone.Hex("B4A8CC"), Depth = .55f };
        return light with { Lamp = new(row.X, row.Y), Key = row.Or(light.Key), Strength = row.Size };
    }

    /// <param name="face">of the figure on the picture, which keeps its colours</param>
    /// <param name="scale">pixels per unit of the figure</param>
    /// <param name="skin">of the figure; it has one tone from the face to the hands</param>
    public SKImage On(SKImage figure, SKPoint face, float scale, SKColor? skin = null) => Picture.Draw(figure.Width, figure.Height, c =>
    {
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        var way = (Lamp - face).Unit();
        c.Wash(SKBlendMode.Modulate, face, 560 * scale, Air.Mix(Tone.White, .55f), Air.Mix(Tone.White, .4f), Air, Air.Mix(Dusk, .35f));
        c.Wash(SKBlendMode.Modulate, face + way.Times(-26 * scale), face + way.Times(-210 * scale), Tone.White, Dusk.Mix(Tone.White, .5f),
            Dusk.Mix(Tone.White, .26f));
        using var calm = Geo.Disc(face.X, face.Y + 14 * scale, 86 * scale);
        c.Save();
        c.ClipPath(calm, SKClipOperation.Difference, true);
        Lighting.Rim(c, figure, way.Times(.95f), 26 * scale, Dusk.Mix(Tone.White, .14f), 0, SKBlendMode.Multiply);
        c.Restore();
        Within(c, figure, SKBlendMode.SoftLight, () => c.Wash(SKBlendMode.SrcOver, face + way.Times(240 * scale), face + way.Times(-90 * scale),
            Key.Fade(Strength), Key.Fade(.45f * Strength), Key.Fade(0)));
        if (skin is { } tone)
        {
            using var even = SkinTone.Filter(tone, Air.Mix(Tone.White, .5f), .74f);
            using var paint = new SKPaint { ColorFilter = even };
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, paint);
        }
        // a broad soft edge, and a fine one where the light grazes
        var graze = new SKPoint(-way.X * .9f, MathF.Max(.12f, -way.Y * .6f));
        Lighting.Rim(c, figure, graze, 17 * scale, Key.Fade(.3f * MathF.Min(1, Strength)), 2 * scale);
        Lighting.Rim(c, figure, graze, 5.6f * scale, Key.Fade(.62f * MathF.Min(1, Strength)), 2.6f * scale);
    });

    /// <summary>Things that shine by themselves need no light.</summary>
    public SKColorFilter OnThings(float depth) => SKColorFilter.CreateBlendMode(Air.Mix(Dusk, depth), SKBlendMode.Modulate);

    static void Within(SKCanvas c, SKImage figure, SKBlendMode mode, Action paint) => c.Layer(mode, () =>
    {
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        paint();
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
    });
}
