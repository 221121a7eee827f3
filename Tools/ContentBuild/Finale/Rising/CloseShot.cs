using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>How a hero is seen close by, in the moment of the blow, with room for a weapon above or below the head.</summary>
/// <param name="Scale">pixels per unit of the head, on a picture as large as the stage</param>
/// <param name="Away">from the lens, in centimetres: from too near a broad weapon would hide half of the picture</param>
sealed record CloseShot(float Scale, float Away = 95)
{
    public static CloseShot Of(Suit suit) => suit.Weapon switch
    {
        Weapon.Blade => new(1.15f),
        Weapon.Pin => new(1.2f),
        Weapon.Gauntlet => new(1.05f),
        Weapon.Ruler => new(1),
        Weapon.Hammer => new(1.08f, 170),
        _ => new(1.08f),
    };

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
