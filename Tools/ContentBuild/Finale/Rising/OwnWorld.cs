using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Where a hero transforms: the scene of the rarest card without anybody in it, under the team's sign.</summary>
static class OwnWorld
{
    const int Width = 1120, Height = 630;

    /// <summary>Where the picture begins on the card's, which is much taller.</summary>
    const float Top = 150;

    public static byte[] Paint(HeroLook hero, CardLook card) => Picture.Photo(Width, Height, c =>
    {
        var glory = Glory.Of(card, new(CardPainter.Width / 2f, Top + 200));
        var (scale, dusk) = ((float)Width / CardPainter.Width, glory.Light.Dusk);
        using var scene = Picture.Draw(Width, Height, sheet =>
        {
            sheet.Scale(scale);
            sheet.Translate(0, -Top);
            glory.Behind(sheet);
        });
        using var vivid = SKColorFilter.CreateCompose(SKColorFilter.CreateTable(CardPainter.Contrast), SKColorFilter.CreateColorMatrix(
            [1.2f, -.14f, -.05f, 0, 0, -.07f, 1.14f, -.05f, 0, 0, -.06f, -.12f, 1.2f, 0, 0, 0, 0, 0, 1, 0]));
        using var print = new SKPaint { ColorFilter = vivid };
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
        // light stands before the hero's place and dusk round it, so that whoever comes is read at once
        c.Wash(SKBlendMode.Multiply, new SKPoint(Width / 2f, Height * .45f), 690, Tone.White, dusk.Mix(Tone.White, .5f),
            dusk.Mix(Tone.Night, .3f));
        c.Layer(SKBlendMode.Screen, () => c.Move(Width / 2f, 250, () => Emblems.Draw(c, hero.Team, glory.Light.Key.Fade(.5f)), 5.2f));
    });
}
