using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both hands round a hot cup.</summary>
sealed class WarmingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -34, 15, 20)
{
    static readonly Stuff _red = Stuff.Of("F0583A", Finish.Leather), _inside = Stuff.Of("F4F0FF"),
        _cocoa = Stuff.Of("9A5A3A", Finish.Leather), _glass = Stuff.Of("A8E4F4", Finish.Enamel), _ice = Stuff.Of("F4FCFF", glow: .5f),
        _straw = Stuff.Of("FF8AB4", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var cup = View.Turned(20, 4) with { Origin = Eyes + new Vector3(-3, -19f, 19) };
        Glass(clay, table.To(17, 0, 15));
        clay.IsBefore = true;
        Cup(clay, cup);
        // one hand is round it, and the other one lies over its fingers
        body.Arm(-1, cup.At(-8.2f, -1.5f, -5.2f), View.Way(-1, -1, .1f), cup.Way(.1f, .2f, .95f), cup.Way(-1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        body.Arm(1, cup.At(9.6f, -3.6f, -2.4f), View.Way(.7f, -1, .1f), cup.Way(-.1f, .2f, .95f), cup.Way(1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        clay.IsBefore = false;
    }

    /// <summary>The first one, of which only ice is left.</summary>
    static void Glass(Sculpture clay, Place on)
    {
        clay.Tube(_glass, on.Front, [new(on.Origin, 3), new(on.At(0, .8f, 0), 3.4f), new(on.At(0, 12.6f, 0), 4.4f), new(on.At(0, 13, 0), 4.2f)],
            null, 0, 40, 48);
        clay.Ball(_inside, on.To(0, 12.9f, 0), 3.9f, .3f, 3.9f);
        clay.Tube(_straw, on.Front, [new(on.At(0, 12, 0), .6f), new(on.At(3, 21, 0), .6f), new(on.At(7, 22, 1), .6f)], null, 0, 24, 16);
        foreach (var (x, z, turn) in new[] { (-1.6f, 1.4f, 20f), (1.5f, 1.8f, -30) })
            clay.Plank(_ice, _ice, on.To(x, 12.6f, z).Turned(turn, -80), 1.5f, 1.5f, 1.6f);
    }

    static void Cup(Sculpture clay, Place cup)
    {
        clay.Tube(_red, cup.Front, [new(cup.At(0, -6, 0), 3.4f), new(cup.At(0, -5.6f, 0), 4.4f), new(cup.At(0, 4.6f, 0), 5.2f),
            new(cup.At(0, 5.3f, 0), 5.1f), new(cup.At(0, 5.7f, 0), 4.6f)],
            null, 0, 40, 48);
        clay.Ball(_inside, cup.To(0, 5.5f, 0), 4.8f, .4f, 4.8f);
        clay.Ball(_cocoa, cup.To(0, 5.8f, 0), 4.2f, .4f, 4.2f);
    }
}
