using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A moment on the way to the enemy.</summary>
/// <param name="Name">of its picture</param>
/// <param name="Wind">in hair and cloth</param>
/// <param name="Ahead">how much nearer to us the right side is</param>
sealed record FilmMoment(string Name, string Pose, float Wind, float Ahead = 0, string Face = FilmHero.Face);

/// <summary>The hero of the film before a fight: braced, off with the weapon ahead, down from above, face to face with us in the blow, and behind it.</summary>
sealed class FilmPoses(LookBook book, Studio studio)
{
    static readonly FilmMoment _flight = new("Flight", "charge", .9f, .3f), _strike = new("Strike", "slash", .9f, .3f, Outcry.Face);

    public static readonly FilmMoment[] Moments =
        [new("Poised", "heroic", .2f), _flight, new("Raised", "pounce", .9f), _strike, new("Through", "sweep", .6f)];

    public byte[] Paint(CardLook card, FilmMoment moment)
    {
        using var hero = new FilmHero(book, studio, card, moment);
        // the tip of the weapon is always at the same place
        if (moment == _flight) return hero.Pointing(new(1334, 1000), new(1334 - FilmHero.Edge, 480));
        return moment == _strike ? hero.Shining(new(1334, 750), new(470, 250), 1.5f) : hero.Whole(900);
    }

    public string SourceOf(int hero, FilmMoment moment) =>
        moment + book.SourceOf(hero, Suit.Number, FilmHero.OwnPose(book, moment.Pose, hero), moment.Face);
}
