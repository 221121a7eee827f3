using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knocks at a door, with his watch in the other hand. So near to us a whole sleeve would look blown up.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * .82f } }, wear)
{
    static readonly Stuff _gold = Stuff.Of("FFC23A", Finish.Enamel), _face = Stuff.Of("FFFCF2", glow: .5f), _ink = Stuff.Of("2A2458", Finish.Leather),
        _red = Stuff.Of("E8384A", Finish.Leather), _wood = Stuff.Of("4E78DC") with { Kind = "door" }, _panel = Stuff.Of("426ACC") with { Kind = "door" },
        _groove = Stuff.Of("2A4494") with { Kind = "door" }, _knock = Stuff.Of("FFE9A0", glow: 1), _sign = Stuff.Of("FFFCF2", glow: .4f) with { Kind = "sign" },
        _number = Stuff.Of("120C3A", Finish.Leather) with { Kind = "sign" };
    static readonly Inscription _nine = Inscription.Across(12, 10, 9, "9");

    protected override Place Hips { get; } = Place.World.Turned(30, 4, -9);
    protected override Place Chest => Place.World.Turned(24, 6, 10) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 118;

    /// <summary>He ducks his head.</summary>
    public override Vector3 Eyes => base.Eyes - Vector3.UnitY * 1.8f;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(1) + new Vector3(15.6f, 13.6f, 27.3f);
        clay.As(FigurePart.Ground, () => Door(clay, Place.Along(wrist + new Vector3(4, 8, -5), Vector3.UnitY, new(-.6f, 0, .8f))));
        body.Arm(1, wrist, new(.3f, -1, .1f), new(.25f, 1, 0), new(-.6f, .1f, .8f)).Fist();
        var watch = Place.World.Turned(8, -12, -6) with { Origin = body.Chest.At(-3, 1, 24) };
        Watch(clay, watch);
        body.Arm(-1, watch.At(-6.5f, -11, -3.4f), new(-.8f, -1, 0), watch.Way(.45f, 1, .1f), -watch.Front).Carry(2.4f);
        body.Stand();
    }

    /// <summary>It has a number, and short strokes all round the place that is hit.</summary>
    /// <param name="knocked">where the fist meets it</param>
    static void Door(Sculpture clay, Place knocked)
    {
        const float left = -12.6f, right = 60, top = 60, foot = -70;
        clay.Sheet(at => Leaf(left + at.Y * (right - left), top + at.X * (foot - top)),
            (u, v) => knocked.At(left + v * (right - left), top + u * (foot - top), 0), 0, null, 130, 74);
        clay.Plate(at => _nine.Shows(at.X, at.Y) ? _number : _sign, _sign, knocked.To(1, 26.5f, .4f), [(-6, -5), (6, -5), (6, 5), (-6, 5)], .6f, .3f);
        for (var ray = 0; ray < 12; ray++)
        {
            var way = knocked.To(0, -2, .5f).Turned(0, 0, ray * 30 + 8);
            clay.Tube(_knock, way.Front, [new(way.At(0, 6.5f, 0), .15f), new(way.At(0, 8, 0), .5f, .2f, .2f),
                new(way.At(0, ray % 2 == 0 ? 11 : 9.8f, 0), .15f)], null, 0, 12, 12);
        }
        clay.Ball(_gold, knocked.To(left + 5, -38, 2), 1.9f, 1.9f, 1.9f);
    }

    /// <summary>Two panels are sunk into the leaf.</summary>
    static Stuff Leaf(float x, float y)
    {
        var off = MathF.Min(MathF.Min(x + 5, 50 - x), MathF.Min(MathF.Abs(y + 22) - 5, 56 - y));
        return off < 0 ? _wood : off < 1.2f ? _groove : _panel;
    }

    static void Watch(Sculpture clay, Place at)
    {
        clay.Hoop(_gold, at.To(0, 8.6f, 0), 1.5f, .4f);
        clay.Ball(_gold, at, 7.4f, 7.4f, 1.6f);
        clay.Ball(_face, at.To(0, 0, 1), 6.1f, 6.1f, .9f);
        for (var hour = 0; hour < 12; hour++)
        {
            var mark = at.To(0, 0, 1.7f).Turned(0, 0, hour * 30);
            clay.Ball(_ink, mark.To(0, 4.9f, 0), hour % 3 == 0 ? .5f : .3f, .6f, .2f);
        }
        foreach (var (turn, length, stuff) in new[] { (269f, 3f, _ink), (-1, 4.2f, _ink), (312, 4.6f, _red) })
        {
            var hand = at.To(0, 0, 2.1f).Turned(0, 0, turn);
            clay.Tube(stuff, at.Front, [new(hand.At(0, -.6f, 0), .34f), new(hand.At(0, length, 0), .24f)], null, 0, 6, 8);
        }
    }
}
