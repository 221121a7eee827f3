using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>How a hero is seen close by, in the moment of the blow, with room for a weapon above or below the head.</summary>
/// <param name="Scale">pixels per unit of the head, on a picture as large as the stage</param>
/// <param name="Eyes">their height on it</param>
/// <param name="Thrusts">the weapon at us, with the head upright; the others have it as on the card</param>
/// <param name="Away">from the lens, in centimetres: from too near a broad weapon would hide half of the picture</param>
sealed record PosterShot(float Scale, float Eyes, bool Thrusts = false, float Away = 95)
{
    /// <summary>Of the head of whoever thrusts the weapon at us.</summary>
    public const string Thrust = "poster";

    /// <summary>Of that head, towards the weapon.</summary>
    const float Tilt = 8;

    public static PosterShot Of(Suit suit) => suit.Weapon switch
    {
        Weapon.Blade => new(1.15f, 296, true),
        Weapon.Pin => new(1.2f, 296, true),
        Weapon.Gauntlet => new(1.05f, 300),
        Weapon.Ruler => new(1, 250),
        Weapon.Hammer => new(1.08f, 290, true, 170),
        _ => new(1.08f, 290),
    };

    /// <summary>With the weapon coming at us.</summary>
    public SKImage Blow(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale) =>
        Paint(book, studio, Thrusts ? card with { Pose = Thrust, Turn = Tilt } : card, Leap, size, face, scale);

    /// <summary>Who conducts holds the baton between two fingers, and one sees them from the side.</summary>
    static Statue Leap(Glory glory, Suit suit) => suit.Weapon == Weapon.Baton && Lunge.Of(suit.Hero) is { Strike: { } strike } lunge
        ? new LungingStatue(glory.Statue(suit), lunge with { Strike = strike with { Roll = 180 } }) : glory.Leap(suit);

    public static SKImage Paint(LookBook book, Studio studio, CardLook card, Func<Glory, Suit, Statue> pose, SKSizeI size, SKPoint face, float scale)
    {
        var glory = Glory.Of(card, default);
        var suit = book.Suit(card.Hero);
        using var hero = new SculptPainter(book, studio, card, new NearStatue(pose(glory, suit), Of(suit).Away), glory.Light, size, face, scale).Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Draw(size.Width, size.Height, c => c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print));
    }
}
