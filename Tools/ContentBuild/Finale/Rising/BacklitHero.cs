using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero from head to foot before a light: one dark shape with a bright edge on one side, eyes that glow, and its mirror image on the ground.
/// </summary>
sealed class BacklitHero(WholeHero hero, Suit suit)
{
    /// <summary>Room for the light round the hero, and for the mirror image below the soles.</summary>
    const float Edge = 24, Below = 90, Ground = WholeHero.Height - Below;

    readonly SKColor _dark = Tone.Ink.Mix(suit.Colour, .1f), _light = suit.Glow.Mix(suit.Colour, .3f);

    public byte[] Paint() => Picture.Photo(WholeHero.Width, WholeHero.Height, c =>
    {
        var shape = WholeHero.Bounds(hero.Picture);
        var scale = MathF.Min((WholeHero.Width - 2 * Edge) / shape.Width, (Ground - Edge) / shape.Height);
        var view = SKMatrix.CreateScaleTranslation(scale, scale, WholeHero.Width / 2f - shape.MidX * scale, Ground - shape.Bottom * scale);
        using var figure = Seen(view);
        Mirror(c, figure);
        c.Aura(figure, _light, 16);
        c.Move(6, -5, () => c.Silhouette(figure, _light, 1));
        c.Silhouette(figure, _dark, 0);
        Faint(c, view);
        Lighting.Rim(c, figure, new(-1, .5f), 8, _light, 0);
        foreach (var aside in (float[])[0, -2 * WholeHero.EyeAside]) Glow(c, view.MapPoint(hero.Eye + new SKPoint(aside * hero.Unit, 0)), hero.Unit * scale);
    });

    void Glow(SKCanvas c, SKPoint eye, float unit)
    {
        c.Spot(eye.X, eye.Y, 44 * unit, 30 * unit, suit.Glow.Fade(.8f));
        c.Spot(eye.X, eye.Y, 17 * unit, 9 * unit, Tone.White, .7f);
    }

    /// <summary>One still sees where the face ends and the sleeve begins.</summary>
    void Faint(SKCanvas c, SKMatrix view) => c.Layer(SKBlendMode.SrcATop, () =>
    {
        using var faint = new SKPaint { Color = SKColors.White.Fade(.15f) };
        c.Concat(view);
        c.DrawImage(hero.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), faint);
    });

    /// <summary>Without the light that shines round the hero.</summary>
    SKImage Seen(SKMatrix view) => Picture.Draw(WholeHero.Width, WholeHero.Height, c =>
    {
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 5, -2]);
        using var paint = new SKPaint { ColorFilter = solid };
        c.Concat(view);
        c.DrawImage(hero.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
    });

    void Mirror(SKCanvas c, SKImage figure)
    {
        c.Save();
        c.ClipRect(new(0, Ground, WholeHero.Width, WholeHero.Height));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Save();
            c.Scale(1, -.4f, 0, Ground);
            c.Silhouette(figure, _dark, 0);
            c.Restore();
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, Ground), new SKPoint(0, WholeHero.Height), Tone.White.Fade(.6f), Tone.White.Fade(0));
        }, 1.5f);
        c.Restore();
    }
}
