using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who deals the blow: the whole body goes into it, and the weapon is nearest to us. It ends at the right edge.</summary>
sealed class HeroStrike(LookBook book, Studio studio)
{
    const int Width = 1334, Height = 1000;

    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 14;

    /// <summary>From the lens, in centimetres.</summary>
    const float Near = 120;

    /// <summary>Pixels per unit of the head.</summary>
    const float Least = .95f, Most = 1.25f;

    /// <summary>Where the face is if the weapon is long enough. The films let a spark fly where the weapon ends.</summary>
    const float FaceX = 400, TipY = 700;

    /// <summary>How far below the face the weapon ends, seen from the face, in degrees.</summary>
    const float Steep = 19;

    static readonly Reach _ahead = new(new(22, -14, 42), new(.9f, -.2f, .3f), 0, 1.25f);

    static readonly Lunge _striking = new(Place.World.Turned(30, 18, 24), _ahead, Reach.Back, Bow: 34);

    static Lunge Of(int hero) => hero switch
    {
        // what is long would grow too much
        1 or 7 or 10 or 15 or 16 => FilmHero.Fit(hero, _striking with { Strike = _ahead with { Tip = new(1, -.25f, .12f), Size = 1.1f } }),
        // their handles would hide her face
        3 => _striking with { Strike = new(new(36, -24, 30), new(1, -.1f, .12f)) },
        2 => _striking with { Strike = _ahead with { Size = 1 } },
        4 => _striking with { Strike = _ahead with { Tip = new(1, -.25f, .06f), Roll = 90, Size = 1 } },
        // arrow and nose point at the enemy
        6 => new(Place.World.Turned(26, 0, 2)),
        8 => _striking with { Strike = _ahead with { Tip = new(1, 0, .06f), Size = .85f } },
        13 => FilmHero.Fit(hero, _striking with { Strike = new(new(38, -16, 32), new(.9f, -.25f, .45f)) }),
        12 => _striking with { Strike = new(new(-36, -12, 32), new(-.9f, .1f, .4f)), Side = -1 },
        14 => new(Place.World.Turned(34, 0, -44)),
        // the hammer's face goes first
        17 => _striking with { Strike = new(new(46, -26, 16), new(.06f, .97f, .2f), 162) },
        _ => FilmHero.Fit(hero, _striking),
    };

    public byte[] Paint(CardLook card)
    {
        var lunge = Of(card.Hero);
        var aim = Tip(Hero(lunge)) - FilmHero.Middle;
        var hero = Hero(lunge.Tilted(Steep - MathF.Atan2(aim.Y, aim.X) * 180 / MathF.PI));
        var tip = Tip(hero);
        var larger = Math.Clamp((Width - FilmHero.Edge - FaceX) / (tip.X - FilmHero.Middle.X), Least / FilmHero.Small, Most / FilmHero.Small);
        var reach = (tip - FilmHero.Middle).Times(larger);
        using var picture = hero.Paint(new(Width, Height), new(Width - FilmHero.Edge - reach.X, TipY - reach.Y), FilmHero.Small * larger);
        return hero.Shining(picture);

        FilmHero Hero(Lunge posed) => new(book, studio, card with { Wind = .9f }, posed, FilmHero.Face, Tilt, Near);

        static SKPoint Tip(FilmHero hero) => hero.Solid().MaxBy(static at => at.X);
    }
}
