using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero as on a poster: close by, with the weapon towards us.</summary>
sealed class HeroPoster(LookBook book, Studio studio)
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    const float FaceX = 630;

    /// <summary>Of whoever comes down on the enemy, whose weapon needs the room that a name takes otherwise.</summary>
    public const string Charge = "angry";
    const float ChargeX = 440, Farther = .92f, Away = 78;

    public byte[] Hero(CardLook card) => Photo(card, book.Suit(card.Hero).Face, FaceX);

    /// <summary>The enemy sees it like this: the weapon first, and a face without mercy behind it.</summary>
    public byte[] Charging(CardLook card) => Photo(card, Charge, HasRoom(card.Hero) ? FaceX : ChargeX, Farther, Away);

    /// <summary>A baton is short, and a rocket is below its rider.</summary>
    static bool HasRoom(int hero) => hero is 12 or 14;

    byte[] Photo(CardLook card, string face, float x, float size = 1, float away = PosterShot.Away) => Picture.Photo(Width, Height, c =>
    {
        using var hero = Posed(card with { Face = face }, x, size, away);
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

    SKImage Posed(CardLook card, float x, float size, float away)
    {
        var shot = PosterShot.Of(book.Suit(card.Hero));
        return shot.Blow(book, studio, card, new(Width, Height), new(x, shot.Eyes), shot.Scale * size, away);
    }
}
