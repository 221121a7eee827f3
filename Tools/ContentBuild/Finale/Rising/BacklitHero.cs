using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero from head to foot before a light, in two pictures side by side: dark, with a bright edge all round, and then, in the same pose, all
/// colours. Both have their mirror image on the ground.
/// </summary>
/// <param name="isAwake">whether both eyes are open, and shine</param>
sealed class BacklitHero(WholeHero hero, Suit suit, bool isAwake)
{
    /// <summary>Room for the light round the hero, and for the mirror image below the soles.</summary>
    const float Edge = 24, Below = 90, Ground = WholeHero.Height - Below;

    static readonly SKColor _dark = Tone.Hex("15102E");
    readonly SKColor _light = suit.Glow.Mix(suit.Colour, .3f);

    public byte[] Paint() => Picture.Photo(2 * WholeHero.Width, WholeHero.Height, c =>
    {
        var shape = WholeHero.Bounds(hero.Picture);
        var scale = MathF.Min((WholeHero.Width - 2 * Edge) / shape.Width, (Ground - Edge) / shape.Height);
        var view = SKMatrix.CreateScaleTranslation(scale, scale, WholeHero.Width / 2f - shape.MidX * scale, Ground - shape.Bottom * scale);
        using var seen = Seen(hero.Picture, view);
        using var figure = Gaps.Filled(seen, _dark, most: 700);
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
        using var whole = Closed(body, figure);
        var edge = _light.Mix(Tone.White, .4f);
        c.Silhouette(figure, edge, 3.4f);
        c.Silhouette(figure, _dark, 0);
        if (suit.Back == SuitBack.Butterfly) Wings(c, figure);
        // light falls between the body and its wings
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Silhouette(whole, edge, 6);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
        });
        c.Silhouette(whole, _dark, 0);
        c.Silhouette(body, _dark, 0);
        Person(c, figure, whole);
        foreach (var side in new[] { -1, 1 }) Lighting.Rim(c, whole, new(side, .3f), 8, edge);
        if (!isAwake) return;
        // pupils and lashes stay dark
        var (red, green, blue) = (suit.Glow.Red / 255f, suit.Glow.Green / 255f, suit.Glow.Blue / 255f);
        using var shining = SKColorFilter.CreateColorMatrix([red, 0, 0, 0, .1f, 0, green, 0, 0, .1f, 0, 0, blue, 0, .1f, .9f, 1.3f, .5f, 0, -.4f]);
        using var paint = new SKPaint { ColorFilter = shining };
        c.DrawImage(eyes, 0, 0, SKSamplingOptions.Default, paint);
    }

    /// <summary>Face, clothes and weapon are just seen in the dark: it is somebody, and no hole in the light.</summary>
    static void Person(SKCanvas c, SKImage figure, SKImage whole)
    {
        using var shade = SKColorFilter.CreateColorMatrix([.04f, .05f, .02f, 0, .06f, .03f, .04f, .02f, 0, .035f, .07f, .09f, .05f, 0, .15f, 0, 0, 0, 1, 0]);
        using var dim = new SKPaint { ColorFilter = shade };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, dim);
            c.DrawImage(whole, 0, 0, SKSamplingOptions.Default, within);
        });
    }

    /// <summary>Wings are so thin that light shines through them, but for their veins.</summary>
    static void Wings(SKCanvas c, SKImage figure)
    {
        using var thin = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, .06f, 0, .8f, 0, 0, .04f, 0, 0, .5f, 0, .06f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = thin };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, paint);
    }

    /// <summary>A body before what is on its back; no edge runs round a narrow gap through which one sees that.</summary>
    static SKImage Closed(SKImage body, SKImage figure)
    {
        const int gap = 10;
        using var wider = body.Grown(gap);
        using var closed = wider.Grown(-gap);
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // where it has closed the gaps it has corners
        using var firm = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 6, -2.2f]);
        using var soft = SKImageFilter.CreateBlur(4, 4);
        using var round = SKImageFilter.CreateColorFilter(firm, soft);
        using var rounded = new SKPaint { ImageFilter = round };
        return Picture.Draw(body.Width, body.Height, c =>
        {
            c.SaveLayer(rounded);
            c.DrawImage(closed, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
            c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
            c.Restore();
        });
    }

    void Lit(SKCanvas c, SKImage figure)
    {
        Mirror(c, () => c.DrawImage(figure, 0, 0, SKSamplingOptions.Default));
        c.Aura(figure, _light, 16);
        c.Silhouette(figure, _light.Mix(Tone.White, .6f), 2);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        foreach (var side in new[] { -1, 1 }) Lighting.Rim(c, figure, new(side, .3f), 7, _light.Mix(Tone.White, .4f));
        c.Bloom(figure, .14f);
    }

    /// <summary>Without the light that shines round the hero.</summary>
    static SKImage Seen(SKImage part, SKMatrix view)
    {
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 5, -2]);
        using var paint = new SKPaint { ColorFilter = solid };
        using var clear = Picture.Draw(part.Width, part.Height, c => c.DrawImage(part, 0, 0, SKSamplingOptions.Default, paint));
        return Picture.Draw(WholeHero.Width, WholeHero.Height, c =>
        {
            c.Concat(view);
            c.DrawImage(clear, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
    }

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
