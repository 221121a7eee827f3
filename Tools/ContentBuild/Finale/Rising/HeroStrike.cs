using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who deals the blow: the whole body goes into it, and the weapon is nearest to us. It ends at the right edge.</summary>
sealed class HeroStrike(LookBook book, Studio studio)
{
    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 14;

    /// <summary>From the lens, in centimetres.</summary>
    const float Near = 120;

    /// <summary>The films let a spark fly where the weapon ends, and show the picture from farther away than the others.</summary>
    static readonly Aim _aim = new(new(1020, 765), new(1010, 535), 574, 19, .73f, 1.24f, 115);

    static readonly Reach _ahead = new(new(22, 8, 38), new(.6f, .3f, .7f));

    static readonly Lunge _striking = new(Place.World.Turned(24, 20, 20), _ahead, Reach.Back, Bow: 34);

    public static Lunge Of(int hero) => hero switch
    {
        // a wing would hide her hand
        7 => _striking with { Strike = new(new(44, -10, 12), new(1, -.1f, .15f)), Free = FilmHero.Free },
        // their handles would hide her face
        3 => _striking with { Strike = _ahead with { Wrist = new(34, 2, 36) } },
        // arrow and nose point at the enemy
        6 => new(Place.World.Turned(26, 0, 2)),
        8 => _striking with { Strike = _ahead with { Tip = new(1, 0, .06f), Size = .85f } },
        13 => FilmHero.Fit(hero, _striking with { Strike = new(new(38, -16, 32), new(.9f, -.25f, .45f)) }),
        12 => _striking with { Strike = new(new(-40, -26, 32), new(-1, .05f, .2f), 180), Free = Reach.Back, Side = -1 },
        14 => new(Place.World.Turned(34, 0, -44)),
        // the hammer's face goes first
        17 => _striking with { Strike = new(new(47, -17, 10), new(.06f, .97f, .2f), 162) },
        _ => FilmHero.Fit(hero, _striking),
    };

    static Lunge Sized(Lunge lunge, float weapon) =>
        lunge.Strike is { } strike ? lunge with { Strike = strike with { Size = strike.Size * weapon } } : lunge;

    /// <param name="weapon">how large it is: the hero would be far behind one that is long</param>
    public byte[] Paint(CardLook card, float weapon) =>
        _aim.Paint(Sized(Of(card.Hero), weapon), posed => new FilmHero(book, studio, card with { Wind = .9f }, posed, FilmHero.Face, Tilt, Near));
}
