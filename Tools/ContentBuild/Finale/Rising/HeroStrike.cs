using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who deals the blow: the whole body goes into it, and the weapon is nearest to us. It ends at the right edge.</summary>
sealed class HeroStrike(LookBook book, Studio studio, OwnWays ways)
{
    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 14;

    /// <summary>From the lens, in centimetres.</summary>
    const float Near = 120;

    /// <summary>The films let a spark fly where the weapon ends, and show the picture from farther away than the others.</summary>
    static readonly Aim _aim = new(new(1020, 765), new(1010, 535), 574, 19, .73f, 1.24f, 115);

    static readonly Lunge _striking = new(Place.World.Turned(24, 20, 20), new(new(22, 8, 38), new(.6f, .3f, .7f)), Reach.Back, Bow: 34);

    static Lunge Sized(Lunge lunge, float weapon) =>
        lunge.Strike is { } strike ? lunge with { Strike = strike with { Size = strike.Size * weapon } } : lunge;

    /// <param name="weapon">how large it is: the hero would be far behind one that is long</param>
    public byte[] Paint(CardLook card, float weapon) =>
        _aim.Paint(Sized(ways.Fit(card.Hero, Moment.Strike, _striking), weapon), posed =>
            new FilmHero(book, studio, ways, card with { Wind = .9f }, posed, FilmHero.Face, Tilt, Near), HeroSwing.Glare);
}
