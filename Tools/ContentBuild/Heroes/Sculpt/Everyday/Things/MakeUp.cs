/*
 * Builds small things for a dressing table, each standing on the place it is given. The three
 * methods do not depend on one another and share only their materials. Parts are stacked upwards
 * as tubes that overlap or meet end to end.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>What an actress has on her table.</summary>
static class MakeUp
{
    static readonly Stuff _china = Stuff.Of("FFB070", Finish.Leather, .3f), _brass = Stuff.Of("FFC850", Finish.Metal),
        _shaft = Stuff.Of("4A3468", Finish.Leather), _powder = Stuff.Of("FFE0D0"), _rouge = Stuff.Of("F0385A");

    /// <summary>They stand in a jar of china.</summary>
    public static void Brushes(Sculpture clay, Place jar)
    {
        foreach (var (aside, lean, high, hair) in new[] { (-1.6f, .1f, 11f, _rouge), (.2f, -.06f, 15, _powder), (1.8f, -.3f, 10, _rouge) })
        {
            // Made one unit long, so that `high` is the true length of the shaft at any lean. A
            // positive lean tips to the left: the outer brushes, with .1 and -.3, spread apart.
            var way = jar.Way(-lean, 1, 0).Unit();
            var (foot, top) = (jar.At(aside, 3, 0), jar.At(aside, 3, 0) + way * high);
            clay.Tube(_shaft, jar.Front, [new(foot, .6f), new(top, .8f)], null, 0, 12, 16);
            clay.Tube(_brass, jar.Front, [new(top - way * .4f, .9f), new(top + way * 2.4f, 1.2f)], null, 0, 12, 16);
            // The hair starts at 2.2, inside the brass that ends at 2.4, so the joint stays
            // closed.
            clay.Tube(hair, jar.Front, [new(top + way * 2.2f, 1.1f),
                new(top + way * 4.6f, 2.1f), new(top + way * 6.6f, 1.7f), new(top + way * 7.8f, .2f)], null, 0, 24, 24);
        }
        clay.Tube(at => at.X is > .66f and < .74f ? _brass : _china, jar.Front,
            [new(jar.At(0, 0, 0), 3.4f), new(jar.At(0, 1, 0), 3.9f), new(jar.At(0, 8, 0), 4.1f), new(jar.At(0, 8.4f, 0), 3.8f)], null, 0, 50, 40);
        // A flat dark disc at the height of the rim fills the mouth of the jar; the brushes pass
        // through it.
        clay.Ball(_shaft, jar.To(0, 8.4f, 0), 3.4f, .3f, 3.4f);
    }

    public static void Lipstick(Sculpture clay, Place foot)
    {
        clay.Tube(_shaft, foot.Front, [new(foot.At(0, 0, 0), 1.7f), new(foot.At(0, 4, 0), 1.7f)], null, 0, 16, 24);
        clay.Tube(_brass, foot.Front, [new(foot.At(0, 4, 0), 1.4f), new(foot.At(0, 6.4f, 0), 1.4f)], null, 0, 16, 24);
        // The last ring is moved .4 aside and narrowed, which gives the stick its slanted tip.
        clay.Tube(_rouge, foot.Front, [new(foot.At(0, 6.2f, 0), 1.1f), new(foot.At(0, 8.4f, 0), 1.1f), new(foot.At(.4f, 9.8f, 0), .3f)], null, 0, 20, 24);
    }

    /// <summary>A flat box of rouge, open.</summary>
    public static void Compact(Sculpture clay, Place foot)
    {
        clay.Tube(_brass, foot.Front, [new(foot.At(0, 0, 0), 5), new(foot.At(0, .6f, 0), 5.6f), new(foot.At(0, 2, 0), 5.6f),
            new(foot.At(0, 2.4f, 0), 5)], null, 0, 24, 48);
        clay.Ball(_rouge, foot.To(0, 2.4f, 0), 4.5f, .4f, 4.5f);
        // It reaches down to 2, below the top of the rouge at 2.8, so it rests in it instead of
        // floating.
        clay.Ball(_powder, foot.To(1.2f, 3.2f, .6f), 2.6f, 1.2f, 2.6f);
    }
}
