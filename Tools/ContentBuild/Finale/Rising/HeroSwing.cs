using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who has raised the weapon, and behind whom the blow lies. Each fills its picture.</summary>
sealed class HeroSwing(LookBook book, Studio studio)
{
    const int Side = 900;

    static readonly Lunge _raised =
        new(Place.World.Turned(24, -8, -16), new(new(30, 38, -4), new(-.5f, .9f, -.1f)), new(new(34, -6, 20), new(1, -.2f, .4f)), Bow: 30);

    static readonly Lunge _through = new(Place.World.Turned(4, 14, 12), new(new(42, 20, 16), new(.85f, .55f, .2f)), FilmHero.Free, Bow: 26);

    public const string Before = "assured";

    public byte[] Raised(CardLook card) => Shining(new(book, studio, card, FilmHero.Fit(card.Hero, _raised), Before, 4));

    public byte[] Through(CardLook card) => Shining(new(book, studio, card, FilmHero.Fit(card.Hero, _through), FilmHero.Face, 14));

    static byte[] Shining(FilmHero hero)
    {
        using var picture = Whole(hero);
        return hero.Shining(picture);
    }

    static SKImage Whole(FilmHero hero)
    {
        var solid = hero.Solid();
        var (left, top, right, low) = (solid.Min(static at => at.X), solid.Min(static at => at.Y), solid.Max(static at => at.X), solid.Max(static at => at.Y));
        var larger = MathF.Min((Side - 2 * FilmHero.Edge) / MathF.Max(right - left, low - top), FilmHero.Most / FilmHero.Small);
        var aside = FilmHero.Middle - new SKPoint((left + right) / 2, (top + low) / 2);
        return hero.Paint(new(Side, Side), new SKPoint(Side / 2f, Side / 2f) + aside.Times(larger), FilmHero.Small * larger);
    }
}
