using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Where a hero transforms: the scene of the rarest card without anybody in it. It opens, with light from behind, when the hero has come.</summary>
static class OwnWorld
{
    const int Width = 1120, Height = 630;

    /// <summary>Where the picture begins on the card's, which is much taller.</summary>
    const float Top = 150;

    static readonly SKPoint Behind = new(Width / 2f, Height * .45f);

    /// <summary>Dark and out of focus, so that it does not vie with the hero. Nobody sees that it is small.</summary>
    public static byte[] Far(CardLook card) => Picture.Photo(Width / 2, Height / 2, c =>
    {
        c.Scale(.5f);
        Paint(c, card, 9, .8f, .62f);
    });

    public static byte[] Open(CardLook card) => Picture.Photo(Width, Height, c => Paint(c, card, 4, .56f, .44f));

    /// <summary>A town and a full stadium would vie with whoever stands before them, and so lie in haze.</summary>
    static bool IsCrowded(CardLook card) => card.Hero is 7 or 11;

    /// <param name="depth">how far it is out of focus</param>
    /// <param name="dim">how dark its edges are</param>
    /// <param name="light">how strong the light in its middle is</param>
    static void Paint(SKCanvas c, CardLook card, float depth, float dim, float light)
    {
        var glory = Glory.Of(card, new(CardPainter.Width / 2f, Top + 200));
        var (scale, dusk) = ((float)Width / CardPainter.Width, glory.Light.Dusk);
        using var scene = Picture.Draw(Width, Height, sheet =>
        {
            sheet.Scale(scale);
            sheet.Translate(0, -Top);
            glory.Behind(sheet);
        });
        using var vivid = FilmPrint.Of((1.2f, -.14f, -.05f), (-.07f, 1.14f, -.05f), (-.06f, -.12f, 1.2f));
        using var far = SKImageFilter.CreateBlur(depth, depth, SKShaderTileMode.Clamp);
        using var print = new SKPaint { ColorFilter = vivid, ImageFilter = far };
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
        var warm = glory.Light.Key.Mix(Tone.White, .25f);
        var haze = warm.Mix(dusk, .35f);
        if (IsCrowded(card))
            c.Wash(SKBlendMode.SrcOver, new SKPoint(0, Height * .3f), new SKPoint(0, Height), haze.Fade(0), haze.Fade(.62f), haze.Fade(.8f));
        c.Wash(SKBlendMode.Multiply, Behind, 700, Tone.White, warm.Mix(dusk, .45f * dim), warm.Mix(dusk, dim), dusk.Mix(Tone.Night, dim));
        Shine(c, glory.Light.Key, light, new(card.Seed));
    }

    /// <summary>Light behind whoever comes, and lamps so far out of focus that they are discs.</summary>
    static void Shine(SKCanvas c, SKColor light, float strength, Random dice)
    {
        c.Wash(SKBlendMode.Screen, Behind, 420, light.Fade(strength), light.Fade(strength / 3), light.Fade(0));
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 16; i++)
            {
                var (angle, away) = (dice.NextSingle() * MathF.Tau, 250 + 330 * dice.NextSingle());
                using var lamp = Geo.Disc(Behind.X + MathF.Cos(angle) * away * 1.2f, Behind.Y + MathF.Sin(angle) * away * .7f, 9 + 30 * dice.NextSingle());
                c.Fill(lamp, light.Mix(Tone.White, .3f).Fade(.1f + .14f * dice.NextSingle()));
            }
        }, 1.5f);
    }
}
