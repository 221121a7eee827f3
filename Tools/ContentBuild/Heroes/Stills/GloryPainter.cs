using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints an SSR: a hero at the height of power, in a scene and a light that nobody else has.</summary>
sealed class GloryPainter(LookBook book)
{
    const int Width = CardPainter.Width, Height = CardPainter.Height;

    /// <summary>Of a hero's own picture around the card, for what reaches beyond that.</summary>
    public const int Margin = 300;

    static readonly ConcurrentDictionary<string, Lazy<SKImage>> _heroes = [];

    static readonly Kept<(LookBook Book, CardLook Card), SculptPainter> _figures = new(static shown => SculptPainter.Of(shown.Book, new Studio(shown.Book),
        shown.Card, new(Width, Height), CardPainter.Face(shown.Card), CardPainter.Scale(shown.Card), static (glory, suit) => glory.OnCard(suit)));

    SculptPainter Figure(CardLook card) => _figures.Get((book, card));

    public Portrait Paint(CardLook card)
    {
        var (face, scale) = (CardPainter.Face(card), CardPainter.Scale(card));
        var glory = Glory.Of(card, face);
        var painter = Figure(card);
        using var plain = painter.HasGround ? painter.Paint(true)
            : Picture.Draw(Width, Height, c => c.DrawImage(Alone(card), -Margin, -Margin, SKSamplingOptions.Default));
        using var figure = InSpotlight(card, plain, 0);
        using var ground = Picture.Draw(Width, Height, c =>
        {
            // the lens is set on the hero
            c.Layer(SKBlendMode.SrcOver, () => glory.Behind(c), 1.8f);
            Brushed(c, card.Seed, glory.Brush);
            // the ground is light behind the head, and sinks into a deep dusk of its own towards the corners
            var (dim, deep) = (Tone.White.Mix(glory.Light.Dusk, .3f * glory.Sinks), Tone.White.Mix(glory.Light.Dusk.Mix(Tone.Night, .25f), glory.Sinks));
            c.Wash(SKBlendMode.Multiply, face, 1150, Tone.White, Tone.White, dim, dim.Mix(deep, .55f), deep);
        });
        using var glowing = Picture.Draw(Width, Height, c =>
        {
            c.DrawImage(ground, 0, 0, SKSamplingOptions.Default);
            c.Wash(SKBlendMode.Screen, face, 330 * scale, glory.Light.Key.Fade(glory.Halo), glory.Light.Key.Fade(glory.Halo * .57f), glory.Light.Key.Fade(0));
        });
        using var scene = Picture.Draw(Width, Height, c =>
        {
            DeepGround.Draw(c, ground, glowing, figure, face, scale);
            glory.Flurry?.Draw(c, card.Seed, false, face, 0);
            c.Move(glory.Light.Toward.X * 16, glory.Light.Toward.Y * 16, () => c.Aura(figure, glory.Light.Key.Thin(.28f), 26));
            if (!glory.Light.IsDeep) Dusk(c, card, glory.Light);
            glory.Under(c, figure);
            painter.Shade(c);
            Power(c, glory, 9, .5f);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            using (var inside = new SKPaint { BlendMode = SKBlendMode.DstIn })
                c.Layer(SKBlendMode.Overlay, () =>
                {
                    glory.Upon(c);
                    c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, inside);
                });
            Power(c, glory, 5, .4f);
            Fill(c, card, glory.Light);
            foreach (var (x, y, size) in glory.Gleams) Flash.Draw(c, new(x, y), size, glory.Own, card.Seed);
            glory.Before(c);
            glory.Flurry?.Draw(c, card.Seed, true, face, 330 * scale);
            Motes(c, card, glory, 250 * scale);
        });
        return new Portrait(Picture.Draw(Width, Height, c =>
        {
            using var vivid = FilmPrint.Vivid();
            using var print = new SKPaint { ColorFilter = vivid };
            c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
            c.Bloom(scene, .16f);
        }), face, scale);
    }

    /// <summary>Where a weapon flashes its power lights the air, and what is near.</summary>
    /// <param name="reach">how much further than the flash</param>
    static void Power(SKCanvas c, Glory glory, float reach, float strength)
    {
        foreach (var (x, y, size) in glory.Gleams.Where(gleam => gleam.Size > 35))
            c.Wash(SKBlendMode.Screen, new SKPoint(x, y), size * reach, glory.Own.Mix(Tone.White, .35f).Fade(strength), glory.Own.Fade(strength * .5f),
                glory.Own.Fade(0));
    }

    /// <summary>Dusk lies on the ground away from the lamp and far from the face, so that both come first.</summary>
    static void Dusk(SKCanvas c, CardLook card, GloryLight light)
    {
        c.Wash(SKBlendMode.Multiply, Middle - light.Toward.Times(760), 900, Tone.Hex("AEB2D6"), Tone.Hex("E2E4F2"), Tone.White);
        var (same, deep) = (new SKColor(128, 128, 128), new SKColor(52, 44, 72));
        c.Wash(SKBlendMode.SoftLight, CardPainter.Face(card) + new SKPoint(0, 60 * CardPainter.Scale(card)), 900, same, same, same, same.Mix(deep, .35f),
            same.Mix(deep, .7f));
    }

    static SKPoint Middle => new(Width / 2f, Height / 2f);

    /// <summary>The lamp's light hangs in the air of its corner, over ground and figure alike, and a little dusk in the other.</summary>
    static void Fill(SKCanvas c, CardLook card, GloryLight light)
    {
        if (light.IsDeep) Dusk(c, card, light);
        c.Wash(SKBlendMode.Screen, Middle + light.Toward.Times(760), 900, light.Key.Fade(.12f), light.Key.Fade(.03f), light.Key.Fade(0));
        c.Wash(SKBlendMode.Multiply, Middle - light.Toward.Times(760), 900, Tone.Hex("E2E4F4"), Tone.Hex("F2F3FA"), Tone.White);
    }

    /// <summary>Dust that glows in the lamp's light: small and sharp at the hero's distance, large and dim close to the lens. None flies before the
    /// face.</summary>
    static void Motes(SKCanvas c, CardLook card, Glory glory, float clear)
    {
        var (dice, light, face) = (new Random(card.Seed + 1), glory.Light.Key, CardPainter.Face(card));
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < glory.Dust; i++)
            {
                SKPoint at = new(dice.Next(Width), dice.Next(Height));
                var near = .2f * MathF.Pow(dice.NextSingle(), 4);
                if (IsOnHero(at, face, clear)) continue;
                if (near < .3f) c.Glow(at.X, at.Y, 14 + 50 * near, light.Fade(.8f));
                c.Spot(at.X, at.Y, 3 + 34 * near, 3 + 34 * near, light.Mix(Tone.White, .3f).Fade(.95f - .8f * MathF.Sqrt(near)), .7f);
            }
        });
    }

    /// <summary>Nothing may float before a face, or the body below it.</summary>
    public static bool IsOnHero(SKPoint at, SKPoint face, float reach) =>
        SKPoint.Distance(at, face) < reach || at.Y > face.Y && MathF.Abs(at.X - face.X) < reach * .9f;

    /// <summary>Large plain masses are never quite even where a brush has laid them on.</summary>
    static void Brushed(SKCanvas c, int seed, float turn)
    {
        foreach (var (across, down, strength) in new[] { (.0024f, .0042f, .55f), (.006f, .045f, .05f) })
        {
            using var noise = SKShader.CreatePerlinNoiseFractalNoise(across, down, 3, seed);
            using var gray = SKColorFilter.CreateColorMatrix([1.5f, 1.2f, 0, 0, -.85f, 1.5f, 1.2f, 0, 0, -.85f, 1.5f, 1.2f, 0, 0, -.85f, 0, 0, 0, 0, strength]);
            using var brush = new SKPaint { Shader = noise, ColorFilter = gray, BlendMode = SKBlendMode.SoftLight };
            c.Save();
            c.RotateDegrees(turn);
            c.DrawPaint(brush);
            c.Restore();
        }
    }

    /// <summary>The hero alone on a picture that is larger than the card. It takes seconds, so all who show it share one.</summary>
    public SKImage Alone(CardLook card) => _heroes.GetOrAdd(card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), _ => new(() =>
        Figure(card).On(new(Width + 2 * Margin, Height + 2 * Margin), CardPainter.Face(card) + new SKPoint(Margin, Margin), CardPainter.Scale(card)).Paint()))
        .Value;

    /// <summary>The same in the light that lies over the whole card.</summary>
    /// <param name="size">pixels of this picture for one of the card's</param>
    public SKImage Lit(CardLook card, float size)
    {
        var (width, height) = ((Width + 2 * Margin) * size, (Height + 2 * Margin) * size);
        using var small = Picture.Draw((int)width, (int)height,
            c => c.DrawImage(Alone(card), SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
        using var hero = InSpotlight(card, small, Margin, size);
        var glory = Glory.Of(card, CardPainter.Face(card));
        return Picture.Draw(hero.Width, hero.Height, c =>
        {
            // over itself, for where its edge lets the ground through the light would leave a pale rim
            for (var i = 0; i < 4; i++) c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
            c.Save();
            c.Scale(size);
            c.Translate(Margin, Margin);
            c.Layer(SKBlendMode.Overlay, () => glory.Upon(c));
            Power(c, glory, 5, .4f);
            Fill(c, card, glory.Light);
            c.Restore();
            using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, inside);
        });
    }

    /// <param name="margin">how much wider than the card the figure's picture is on each side</param>
    SKImage InSpotlight(CardLook card, SKImage figure, float margin, float size = 1)
    {
        const int small = GloryLight.Coarse;
        var (face, scale) = ((CardPainter.Face(card) + new SKPoint(margin, margin)).Times(size), CardPainter.Scale(card) * size);
        using var close = Figure(card).On(new(figure.Width / small, figure.Height / small), face.Times(1f / small), scale / small).Close();
        return Spotlight.On(figure, close, Glory.Of(card, face).Light, face, scale);
    }

    public static SKPoint Place(RigPlayer player, SKMatrix view, string node)
    {
        var place = player.Place(player.Rig.FindNode(node));
        return view.MapPoint(place.X, place.Y);
    }

    /// <summary>From the picture's frame to that of the tilted figure.</summary>
    public static SKPoint Wind(CardLook card) => SKMatrix.CreateRotationDegrees(-card.Turn).MapPoint(-card.Wind, -card.Rise);
}
