using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who deals the blow: the whole body goes into it, and the weapon is nearest to us. It ends at the right edge.</summary>
sealed class HeroStrike(LookBook book, Studio studio)
{
    const int Width = 1334, Height = 1000;

    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 14;

    /// <summary>From the lens, in centimetres.</summary>
    const float Near = 95;

    /// <summary>Pixels per unit of the head.</summary>
    const float Least = .95f, Most = 1.25f;

    /// <summary>Where the face is if the weapon is long enough, and how high its end is if the head has room above it.</summary>
    const float FaceX = 400, FaceY = 360, TipY = 560;

    static readonly Reach _ahead = new(new(38, -16, 32), new(.9f, -.25f, .45f));

    static readonly Lunge _striking = new(Place.World.Turned(30, 18, 24), _ahead, Reach.Back, Bow: 34);

    static Lunge Of(int hero) => hero switch
    {
        // what is long would grow too much
        1 or 3 or 7 or 15 or 16 => FilmHero.Fit(hero, _striking with { Strike = _ahead with { Tip = new(1, -.25f, .12f) } }),
        4 => _striking with { Strike = _ahead with { Tip = new(1, -.25f, .06f), Roll = 90 } },
        // arrow and nose point at the enemy
        6 => new(Place.World.Turned(26, 0, 2)),
        8 => _striking with { Strike = _ahead with { Tip = new(1, -.25f, .12f), Roll = 90 } },
        12 => _striking with { Strike = new(new(-36, -12, 32), new(-.9f, .1f, .4f)), Side = -1 },
        14 => new(Place.World.Turned(34, 0, -44)),
        17 => _striking with { Strike = _ahead with { Roll = 100 } },
        _ => FilmHero.Fit(hero, _striking),
    };

    public byte[] Paint(CardLook card)
    {
        var hero = new FilmHero(book, studio, card with { Wind = .9f }, Of(card.Hero), FilmHero.Face, Tilt, Near);
        var tip = hero.Solid().MaxBy(static at => at.X);
        var larger = Math.Clamp((Width - FilmHero.Edge - FaceX) / (tip.X - FilmHero.Middle.X), Least / FilmHero.Small, Most / FilmHero.Small);
        var reach = (tip - FilmHero.Middle).Times(larger);
        using var picture = hero.Paint(new(Width, Height), new(Width - FilmHero.Edge - reach.X, MathF.Max(FaceY, TipY - reach.Y)), FilmHero.Small * larger);
        return hero.Shining(picture);
    }
}
