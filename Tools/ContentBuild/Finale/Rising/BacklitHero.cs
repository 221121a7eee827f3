using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero from head to foot before a light, in two pictures side by side: one dark shape with a bright edge on one side and eyes that glow, and then,
/// in the same pose, all colours. Both have their mirror image on the ground.
/// </summary>
sealed class BacklitHero(WholeHero hero, Suit suit)
{
    /// <summary>Room for the light round the hero, and for the mirror image below the soles.</summary>
    const float Edge = 24, Below = 90, Ground = WholeHero.Height - Below;

    /// <summary>Of the eyes, which are narrow while they glow.</summary>
    public const string Face = "glow";

    readonly SKColor _dark = Tone.Ink.Mix(suit.Colour, .1f), _light = suit.Glow.Mix(suit.Colour, .3f);

    public byte[] Paint() => Picture.Photo(2 * WholeHero.Width, WholeHero.Height, c =>
    {
        var shape = WholeHero.Bounds(hero.Picture);
        var scale = MathF.Min((WholeHero.Width - 2 * Edge) / shape.Width, (Ground - Edge) / shape.Height);
        var view = SKMatrix.CreateScaleTranslation(scale, scale, WholeHero.Width / 2f - shape.MidX * scale, Ground - shape.Bottom * scale);
        using var figure = Seen(hero.Picture, view);
        using var body = Seen(hero.Body, view);
        using var eyes = Seen(hero.Eyes, view);
        Shadow(c, figure, body, eyes);
        c.Translate(WholeHero.Width, 0);
        Lit(c, figure);
    });

    void Shadow(SKCanvas c, SKImage figure, SKImage body, SKImage eyes)
    {
        Mirror(c, () => c.Silhouette(figure, _dark, 0));
        c.Aura(figure, _light, 16);
        c.Move(6, -5, () => c.Silhouette(figure, _light, 1));
        c.Silhouette(figure, _dark.Mix(_light, .04f), 0);
        Lighting.Rim(c, figure, new(-1, .5f), 8, _light, 0);
        c.Silhouette(body, _light, 3.2f);
        c.Silhouette(body, _dark, 0);
        c.Aura(eyes, suit.Glow, 12);
        c.Silhouette(eyes, suit.Glow, 1.6f);
        c.Silhouette(eyes, Tone.White, 0);
    }

    void Lit(SKCanvas c, SKImage figure)
    {
        Mirror(c, () => c.DrawImage(figure, 0, 0, SKSamplingOptions.Default));
        c.Aura(figure, _light, 16);
        c.Silhouette(figure, _light.Mix(Tone.White, .6f), 2);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        c.Bloom(figure, .14f);
    }

    /// <summary>Without the light that shines round the hero.</summary>
    static SKImage Seen(SKImage part, SKMatrix view) => Picture.Draw(WholeHero.Width, WholeHero.Height, c =>
    {
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 5, -2]);
        using var paint = new SKPaint { ColorFilter = solid };
        c.Concat(view);
        c.DrawImage(part, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
    });

    static void Mirror(SKCanvas c, Action paint)
    {
        c.Save();
        c.ClipRect(new(0, Ground, WholeHero.Width, WholeHero.Height));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Save();
            c.Scale(1, -.4f, 0, Ground);
            paint();
            c.Restore();
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, Ground), new SKPoint(0, WholeHero.Height), Tone.White.Fade(.6f), Tone.White.Fade(0));
        }, 1.5f);
        c.Restore();
    }
}
