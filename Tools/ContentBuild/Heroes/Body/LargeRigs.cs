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
        // who sits or bends the knees is seen from lower down, so that the face stays where the screens expect it
        var sunk = costume == Suit.Number ? 0 : book.Pose("stand", hero).Standing(new Frame(look.Build))["BodyY"];
        return Figure.Of(book, look, costume, Density) with { Origin = new(0, Eyes(look.Build) + sunk), Scale = ScaleOf(look.Build) };
    }

    /// <summary>How far above the pivot the eyes are, and the soles below the eyes, as the game shows a figure.</summary>
    public static (float Eyes, float Soles) Heights(Build build) => (Eyes(build) * ScaleOf(build), new Frame(build).Sole * ScaleOf(build));

    /// <summary>All stand on the same ground, so that the tall are tall.</summary>
    static float Eyes(Build build) => Pivot + new Frame(build).Sole - new Frame(build with { Height = Middle }).Sole;

    /// <summary>Whoever is small stands a little further back, to look over the text of a story.</summary>
    static float ScaleOf(Build build) => Scale * (1 + build.Size) / 2;
}
