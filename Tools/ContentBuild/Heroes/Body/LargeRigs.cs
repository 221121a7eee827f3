using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The large animated characters as the game loads them.</summary>
static class LargeRigs
{
    /// <summary>
    /// In the game's units a head is a quarter of the screen's height, and the pivot lies where the screen expects it:
    /// 150 below the middle, with the hair just under the upper edge.
    /// </summary>
    const float Scale = .68f, Pivot = 480, Density = 1, Middle = 1.08f;

    public static Rig Of(LookBook book, int hero, int costume)
    {
        var (look, build) = (book.Hero(hero), book.Hero(hero).Build);
        // all stand on the same ground, so that the tall are tall; whoever is small stands a little further back, to look over the text of a story
        var sole = new Frame(build).Sole - new Frame(build with { Height = Middle }).Sole;
        return Figure.Of(book, look, costume, Density) with { Origin = new(0, Pivot + sole), Scale = Scale * (1 + build.Size) / 2 };
    }
}
