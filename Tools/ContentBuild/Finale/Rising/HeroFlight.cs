using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero on the way to the enemy: with a battle cry, and with the weapon ahead, whose tip is always at the same place.</summary>
sealed class HeroFlight(LookBook book, Studio studio)
{
    const int Width = 1334, Height = 1000;

    /// <summary>Pixels per unit of the head, and for whoever rides on lightning, as the screen cuts off that picture's edges.</summary>
    const float Least = .62f, Riding = .8f;

    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 22;

    static readonly SKPoint _tip = new(Width - FilmHero.Edge, 480);

    /// <summary>To the right, the legs far behind.</summary>
    static readonly Lunge _flying = new(Place.World.Turned(20, 24, 42), new(new(36, -6, 30), new(1, -.06f, .2f), 0, 1.3f), FilmHero.Free, Bow: 34);

    public byte[] Paint(CardLook card)
    {
        var lunge = card.Hero switch
        {
            // his sword is so long that it would leave no room for him
            1 => _flying with { Strike = _flying.Strike! with { Size = .9f } },
            // their handles would hide her face
            3 => _flying with { Strike = new(new(36, -24, 28), new(1, -.06f, .14f), 0, 1.2f) },
            9 => _flying with { Bow = 0 },
            _ => FilmHero.Fit(card.Hero, _flying),
        };
        var hero = new FilmHero(book, studio, card, lunge, FilmHero.Face, Tilt, flies: card.Hero == 9);
        var solid = hero.Solid();
        var tip = solid.MaxBy(static at => at.X);
        var fitting = MathF.Min((_tip.X - FilmHero.Edge) / (tip.X - solid.Min(static at => at.X)),
            MathF.Min((_tip.Y - FilmHero.Edge) / (tip.Y - solid.Min(static at => at.Y)),
                (Height - FilmHero.Edge - _tip.Y) / (solid.Max(static at => at.Y) - tip.Y)));
        var larger = Math.Clamp(fitting, (card.Hero is 1 or 9 ? Riding : Least) / FilmHero.Small, FilmHero.Most / FilmHero.Small);
        using var picture = hero.Paint(new(Width, Height), _tip + (FilmHero.Middle - tip).Times(larger), FilmHero.Small * larger);
        return hero.Shining(picture);
    }
}
