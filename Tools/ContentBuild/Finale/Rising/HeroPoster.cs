using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero as on a poster: close by, with the weapon towards us.</summary>
sealed class HeroPoster(LookBook book, Studio studio)
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    static readonly SKPoint Face = new(630, 296);

    public static string PoseOf(int hero) => $"poster.{hero}";

    readonly Kept<CardLook, SKImage> _heroes = new(card => Shoot(book, studio, card));

    public byte[] Hero(CardLook card) => Picture.Photo(Width, Height, c =>
    {
        var hero = _heroes.Get(card);
        c.Aura(hero, Glory.Of(card, Face).Light.Key.Thin(.4f), 20);
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        // from the weapon on, which is next to the light, to the far side of the body
        Within(c, hero, SKBlendMode.Multiply, () => c.Wash(SKBlendMode.SrcOver, new SKPoint(Width, 100), new SKPoint(300, Height), Tone.White, Tone.White,
            Tone.White, Tone.White, Tone.Hex("E2DCF2"), Tone.Hex("B0A8DA")));
        c.Bloom(hero, .14f);
    });

    /// <summary>Wings and cloaks are part of the hero, so nothing follows a beat later.</summary>
    public static byte[] Behind() => Picture.Photo(Width, Height, static _ => { });

    /// <summary>What a body of light throws behind it.</summary>
    public byte[] Shadow(CardLook card) => Picture.Photo(Width, Height, c => c.Silhouette(_heroes.Get(card), Tone.Ink, 0));

    static void Within(SKCanvas c, SKImage figure, SKBlendMode mode, Action paint) => c.Layer(mode, () =>
    {
        paint();
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, inside);
    });

    /// <summary>Who thrusts the weapon at us is seen close by; the others are as on their card, with room for a weapon above or below them.</summary>
    static SKImage Shoot(LookBook book, Studio studio, CardLook card)
    {
        var suit = book.Suit(card.Hero);
        (Statue? Strike, float Scale, float Eyes) shot = suit.Weapon switch
        {
            Weapon.Blade => (new SwordStatue(suit, true), 1.15f, Face.Y),
            Weapon.Pin => (new ButterflyStatue(suit, true), 1.2f, Face.Y),
            Weapon.Gauntlet or Weapon.Ruler => (null, .86f, 200),
            Weapon.Spear => (null, .86f, 360),
            _ => (null, .98f, 280),
        };
        var look = card with { Face = suit.Face };
        if (shot.Strike != null) look = look with { Pose = PoseOf(card.Hero), Turn = 0 };
        var (face, glory) = (new SKPoint(Face.X, shot.Eyes), Glory.Of(look, Face));
        return new SculptPainter(book, studio, look, new NearStatue(shot.Strike ?? glory.Statue(suit)), glory.Light, new(Width, Height), face, shot.Scale).Paint();
    }
}
