using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero as on a poster: close by, with the weapon towards us.</summary>
sealed class HeroPoster(LookBook book, Studio studio)
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    const float FaceX = 630;

    /// <summary>Everybody is glad of the new power in their own way.</summary>
    public const string Face = "triumph";

    public byte[] Hero(CardLook card) => Picture.Photo(Width, Height, c =>
    {
        using var hero = Posed(card);
        c.Aura(hero, Glory.Of(card, default).Light.Key.Thin(.4f), 20);
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        // from the weapon on, which is next to the light, to the far side of the body
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(Width, 100), new SKPoint(300, Height), Tone.White, Tone.White, Tone.White, Tone.White,
                Tone.Hex("E2DCF2"), Tone.Hex("B0A8DA"));
            using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, inside);
        });
        c.Bloom(hero, .14f);
    });

    SKImage Posed(CardLook card)
    {
        var shot = PosterShot.Of(book.Suit(card.Hero));
        return shot.Blow(book, studio, card with { Face = Face }, new(Width, Height), new(FaceX, shot.Eyes), shot.Scale);
    }
}
