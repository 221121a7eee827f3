using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come off the stage, and finds her face in a large spoon, as there is no mirror.</summary>
sealed class UnmaskedStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -10)
{
    static readonly Stuff _silver = Stuff.Of("DCE4FA", Finish.Metal), _hollow = Stuff.Of("C4D4FF", glow: .6f),
        _china = Stuff.Of("FFB070", Finish.Leather, .3f), _brass = Stuff.Of("FFC850", Finish.Metal), _shaft = Stuff.Of("4A3468", Finish.Leather),
        _powder = Stuff.Of("FFE0D0"), _rouge = Stuff.Of("F0385A");

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        // her cheek lies on it
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-9.5f, -18.5f, 10), View.Way(-.7f, -1, .5f), new(.2f, 1, 0), new(-.6f, .1f, .8f)).Fist();
        clay.IsBefore = false;
        var spoon = Place.Along(Eyes + new Vector3(20.5f, -23, 24), new(.1f, 1, 0), new(-.2f, 0, 1));
        clay.IsBefore = true;
        body.Hold(1, spoon.Origin, spoon.Up, 1.2f, new(.45f, -1, .2f));
        Bowl(clay, spoon, _silver, 1, 0);
        Bowl(clay, spoon, _hollow, .84f, 1.1f);
        clay.Tube(_silver, spoon.Front, [new(spoon.At(0, -11, 0), 2, .7f, .7f), new(spoon.At(0, -7, 0), 1.7f, .7f, .7f), new(spoon.At(0, 0, 0), 1, .7f, .7f),
            new(spoon.At(0, 11, 0), .9f, .8f, .8f)], null, 0, 30, 20);
        clay.IsBefore = false;
        Brushes(clay, table.To(35, 0, 17));
        Lipstick(clay, table.To(24, 0, 25));
    }

    static void Brushes(Sculpture clay, Place jar)
    {
        foreach (var (aside, lean, high, hair) in new[] { (-1.6f, .1f, 11f, _rouge), (.2f, -.06f, 15, _powder), (1.8f, -.3f, 10, _rouge) })
        {
            var way = jar.Way(-lean, 1, 0).Unit();
            var (foot, top) = (jar.At(aside, 3, 0), jar.At(aside, 3, 0) + way * high);
            clay.Tube(_shaft, jar.Front, [new(foot, .6f), new(top, .8f)], null, 0, 12, 16);
            clay.Tube(_brass, jar.Front, [new(top - way * .4f, .9f), new(top + way * 2.4f, 1.2f)], null, 0, 12, 16);
            clay.Tube(hair, jar.Front, [new(top + way * 2.2f, 1.1f),
                new(top + way * 4.6f, 2.1f), new(top + way * 6.6f, 1.7f), new(top + way * 7.8f, .2f)], null, 0, 24, 24);
        }
        clay.Tube(at => at.X is > .66f and < .74f ? _brass : _china, jar.Front,
            [new(jar.At(0, 0, 0), 3.4f), new(jar.At(0, 1, 0), 3.9f), new(jar.At(0, 8, 0), 4.1f), new(jar.At(0, 8.4f, 0), 3.8f)], null, 0, 50, 40);
        clay.Ball(_shaft, jar.To(0, 8.4f, 0), 3.4f, .3f, 3.4f);
    }

    static void Lipstick(Sculpture clay, Place foot)
    {
        clay.Tube(_shaft, foot.Front, [new(foot.At(0, 0, 0), 1.7f), new(foot.At(0, 4, 0), 1.7f)], null, 0, 16, 24);
        clay.Tube(_brass, foot.Front, [new(foot.At(0, 4, 0), 1.4f), new(foot.At(0, 6.4f, 0), 1.4f)], null, 0, 16, 24);
        clay.Tube(_rouge, foot.Front, [new(foot.At(0, 6.2f, 0), 1.1f), new(foot.At(0, 8.4f, 0), 1.1f), new(foot.At(.4f, 9.8f, 0), .3f)], null, 0, 20, 24);
    }

    /// <summary>Like an egg whose point is at the handle.</summary>
    static void Bowl(Sculpture clay, Place spoon, Stuff stuff, float size, float near) => clay.Tube(stuff, spoon.Front,
        [.. new[] { (-11f, .5f), (-9.4f, 2.2f), (-5, 5.6f), (0, 7.8f), (4.6f, 7.9f), (8.6f, 5.8f), (10.6f, 2.8f), (11.2f, .3f) }
            .Select(at => new Ring(spoon.At(0, 20 + at.Item1 * size, near), at.Item2 * size, .9f, .9f))], null, 0, 60, 40);
}
