using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both hands round a hot cup; the first one has gone cold.</summary>
sealed class WarmingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -34, 15, 20)
{
    static readonly Stuff _blue = Stuff.Of("3E7AD8", Finish.Leather), _cream = Stuff.Of("F4E4D0", Finish.Leather), _inside = Stuff.Of("F4F0FF"),
        _cocoa = Stuff.Of("9A5A3A", Finish.Leather), _rest = Stuff.Of("C8A890"), _saucer = Stuff.Of("FFF8F0", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var cup = View.Turned(20, 4) with { Origin = Eyes + new Vector3(-3, -19f, 19) };
        clay.IsBefore = true;
        Cup(clay, cup, _blue, _cocoa);
        // one hand is round it, and of the other the fingertips alone come round to us
        body.Arm(-1, cup.At(-8.2f, -1.6f, -5.4f), View.Way(-1, -1, .1f), cup.Way(.1f, .2f, .95f), cup.Way(-1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        body.Arm(1, cup.At(8.6f, -2.8f, -5.4f), View.Way(.7f, -1, .1f), cup.Way(-.1f, .2f, .95f), cup.Way(1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        clay.IsBefore = false;
        var first = table.To(29, 7.6f, 12);
        clay.Tube(_saucer, View.Front, [new(first.At(0, -7.4f, 0), 5), new(first.At(0, -6, 0), 9), new(first.At(0, -5.7f, 0), 8.6f)], null, 0, 12, 48);
        clay.Tube(_cream, View.Front, [new(first.At(4.6f, 2.6f, 1), .9f), new(first.At(8, 3, 1), .9f), new(first.At(9, -.4f, 1), .9f),
            new(first.At(7, -2.6f, 1), .9f), new(first.At(4.6f, -2.4f, 1), .9f)], null, 0, 24, 12);
        Cup(clay, first.Turned(0, 0, 7).To(1, 0, 0), _cream, _rest);
    }

    static void Cup(Sculpture clay, Place cup, Stuff outside, Stuff drink)
    {
        clay.Tube(outside, cup.Front, [new(cup.At(0, -6, 0), 3.4f), new(cup.At(0, -5.6f, 0), 4.4f), new(cup.At(0, 4.6f, 0), 5.2f),
            new(cup.At(0, 5.3f, 0), 5.1f), new(cup.At(0, 5.7f, 0), 4.6f)],
            null, 0, 40, 48);
        clay.Ball(_inside, cup.To(0, 5.5f, 0), 4.8f, .4f, 4.8f);
        clay.Ball(drink, cup.To(0, 5.8f, 0), 4.2f, .4f, 4.2f);
    }
}
