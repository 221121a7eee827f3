using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both hands round a hot cup. A long end of his muffler would stand on the table's edge like a block.</summary>
sealed class WarmingStatue(HeroLook look, Costume wear)
    : TableStatue(look.WithArms(.82f), wear with
    {
        HasShortEnd = true, HasCalmSleeves = true, Jacket = wear.Jacket! with { Kind = JacketKind.Stand, Accent = wear.Jacket.Color, Hem = 350 },
    }, -34, 15, 20, 24)
{
    static readonly Stuff _red = Stuff.Of("F0583A", Finish.Leather), _inside = Stuff.Of("F4F0FF"),
        _cocoa = Stuff.Of("6A3426", Finish.Leather);

    protected override float Hands => .9f;
    protected override Vector2 Shrug => new(0, 3);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var cup = View.Turned(20, 4) with { Origin = Eyes + new Vector3(-3, -19f, 19) };
        clay.IsBefore = true;
        Cup(clay, cup);
        // one hand is round it, and the other one lies over its fingers
        body.Arm(-1, cup.At(-7.6f, -1.5f, -4.2f), new(-1.6f, -1.4f, -.4f), cup.Way(.1f, .2f, .95f), cup.Way(-1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (32, 40, 20));
        body.Arm(1, cup.At(9.6f, -3.6f, -2.4f), new(1, -1.8f, 0), cup.Way(-.1f, .2f, .95f), cup.Way(1, .1f, .1f))
            .Pose(3, (32, 46, 24), (34, 48, 24), (36, 48, 26), (40, 48, 26));
        clay.IsBefore = false;
    }

    static void Cup(Sculpture clay, Place cup)
    {
        clay.Tube(_red, cup.Front, [new(cup.At(0, -6, 0), 3.4f), new(cup.At(0, -5.6f, 0), 4.4f), new(cup.At(0, 4.6f, 0), 5.2f),
            new(cup.At(0, 5.3f, 0), 5.1f), new(cup.At(0, 5.7f, 0), 4.6f)],
            null, 0, 40, 48);
        clay.Ball(_cocoa, cup.To(0, 5.7f, 0), 4.7f, .4f, 4.7f);
        clay.Hoop(_inside, new(cup.At(0, 5.9f, 0), cup.Right, cup.Front, -cup.Up), 4.9f, .42f);
    }
}
