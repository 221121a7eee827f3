using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>How a hero is seen close by. Some thrust the weapon at us; the others are as on their card, with room for a weapon above or below them.</summary>
/// <param name="Scale">pixels per unit of the head, on a picture as large as the stage</param>
/// <param name="Eyes">their height on it</param>
sealed record PosterShot(Statue? Strike, float Scale, float Eyes)
{
    /// <summary>Of the head of whoever thrusts the weapon at us.</summary>
    public const string Thrust = "poster";

    /// <summary>Of that head, towards the weapon.</summary>
    const float Tilt = 8;

    public static PosterShot Of(Suit suit) => suit.Weapon switch
    {
        Weapon.Blade => new(new SwordStatue(suit, SwordPose.Thrust), 1.15f, 296),
        Weapon.Pin => new(new ButterflyStatue(suit, true), 1.2f, 296),
        Weapon.Gauntlet or Weapon.Ruler => new(null, .86f, 200),
        Weapon.Spear => new(null, .86f, 360),
        _ => new(null, .98f, 280),
    };

    public SKImage Paint(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale)
    {
        if (Strike != null) card = card with { Pose = Thrust, Turn = Tilt };
        var glory = Glory.Of(card, default);
        var statue = new NearStatue(Strike ?? glory.Statue(book.Suit(card.Hero)));
        using var hero = new SculptPainter(book, studio, card, statue, glory.Light, size, face, scale).Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Draw(size.Width, size.Height, c => c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print));
    }
}
