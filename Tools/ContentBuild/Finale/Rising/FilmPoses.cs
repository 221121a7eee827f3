using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero on the way to the enemy: drawn back, off with the weapon ahead, down from above, face to face in the blow, and behind it.</summary>
sealed class FilmPoses(LookBook book, Studio studio)
{
    /// <summary>The poses, which also name the pictures.</summary>
    public const string Poised = "heroic", Flying = "charge", Raised = "pounce", Striking = "slash", Through = "sweep";

    const int Side = 900;

    /// <summary>Of the hero who comes at us, and of the flight.</summary>
    const int Width = 1334, Height = 1000;

    public byte[] Paint(CardLook card, string pose)
    {
        using var hero = new FilmHero(book, studio, card, pose, pose == Striking ? Outcry.Face : FilmHero.Face, Wind(pose), Ahead(pose));
        return pose switch
        {
            // the tip of the weapon is always at the same place
            Flying => hero.Pointing(new(Width, Height), new(Width - FilmHero.Edge, 480)),
            Striking => hero.Shining(new(Width, 750), new(470, 250), 1.5f),
            _ => hero.Whole(Side),
        };
    }

    static float Wind(string pose) => pose switch { Poised => .2f, Through => .6f, _ => .9f };
    static float Ahead(string pose) => pose switch { Flying => -.3f, Striking => -.3f, _ => 0 };

    public string SourceOf(int hero, string pose) => book.SourceOf(hero, Suit.Number, FilmHero.OwnPose(book, pose, hero), FilmHero.Face) + pose;
}
