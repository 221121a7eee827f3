using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The large animated characters as the game loads them.</summary>
static class LargeRigs
{
    /// <summary>
    /// In the game's units a head is a quarter of the screen's height, and the pivot lies where the screen expects it:
    /// 150 below the middle, with the hair just under the upper edge.
    /// </summary>
    const float Scale = .68f, Pivot = 480, Density = 1, Middle = 1.03f;

    public static Rig Of(LookBook book, int hero, int costume)
    {
        var look = book.Hero(hero);
        // Those in suits keep their feet on the ground for a battle.
        var sunk = costume == Suit.Number ? 0 : Sunk(book, look, false);
        return new Studio(book).Dressed(hero, costume).Shrunk(Density / Studio.Density) with
        {
            Origin = new(0, Eyes(look.Build) + sunk), Scale = ScaleOf(look.Build),
        };
    }

    /// <summary>How much higher a hero in the suit has to be shown, so that the face is where the screens expect it.</summary>
    public static float Lift(LookBook book, int hero) => Sunk(book, book.Hero(hero), true) * ScaleOf(book.Hero(hero).Build);

    /// <summary>How much lower the face is for sitting or for bent knees.</summary>
    static float Sunk(LookBook book, HeroLook look, bool suited) => book.Pose("stand", look.Id, suited).Standing(new Frame(look.Build))["BodyY"];

    /// <summary>All stand on the same ground, so that the tall are tall.</summary>
    static float Eyes(Build build) => Pivot + new Frame(build).Sole - new Frame(build with { Height = Middle }).Sole;

    /// <summary>Whoever is small stands a little further back, to look over the text of a story.</summary>
    static float ScaleOf(Build build) => Scale * (1 + build.Size) / 2;
}
