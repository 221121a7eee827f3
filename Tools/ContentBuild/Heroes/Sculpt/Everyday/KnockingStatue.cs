using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>About to knock at a door, and waits for his watch.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _door = Stuff.Of("3A6AD0", glow: .5f), _frame = Stuff.Of("24408E"), _plate = Stuff.Of("FFFDF4"), _ink = Stuff.Of("27305E"),
        _gold = Stuff.Of("FFCB5A", Finish.Metal), _strap = Stuff.Of("7A3A4A", Finish.Leather), _glass = Stuff.Of("F4FAFF");

    protected override Place Hips { get; } = Place.World.Turned(40, 0, 2);
    protected override Place Chest => Place.World.Turned(52, 4, -3) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -4);

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var door = Place.Along(Eyes + new Vector3(47, -12, -6), Vector3.UnitY, new(-1, 0, .42f));
        var knock = door.At(6, 13, 9);
        body.Arm(1, knock + new Vector3(-8, -5, 0), new(.2f, -1, .3f), new(.8f, .75f, .1f), new(.6f, -.4f, .7f)).Fist();

        var watch = body.Chest.At(-3, -2, 27);
        var wrist = body.Arm(-1, watch, new(-.5f, -1, .3f), body.Chest.Way(1, .12f, .1f), body.Chest.Way(-.1f, .75f, .6f));
        wrist.Fist();
        var on = Place.Along(watch, body.Chest.Way(1, .12f, .1f), body.Chest.Way(-.1f, .75f, .6f));
        clay.Hoop(_strap, Place.Along(on.Origin, on.Front, on.Up), 3.5f, .9f);
        clay.Ball(_gold, on.To(0, 0, 3.6f), 3.9f, 3.9f, 1);
        clay.Ball(_glass, on.To(0, 0, 4.2f), 3.1f, 3.1f, .7f);
        foreach (var (x, y) in new[] { (0f, 2.2f), (1.5f, .2f) })
            clay.Tube(_ink, on.Front, [new(on.At(0, 0, 5), .25f), new(on.At(x, y, 4.8f), .2f)], null, 0, 6, 8);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 6, -88, side * -8), new(.6f, 0, 1), new(.8f, 0, .6f));
        clay.As(FigurePart.Ground, () => Door(clay, door));
    }

    /// <summary>Its place is the middle of the plate with the number.</summary>
    static void Door(Sculpture clay, Place at)
    {
        clay.Sheet(mark => mark.Z < 3 || mark.X is > .3f and < .31f ? _frame : _door, (u, v) => at.At((v - .5f) * 150, (u - .5f) * 260 - 20, 0), 0, null, 24,
            24);
        clay.Plate(_ => _plate, _gold, at.To(-6, -4, .3f), [(-15, -9), (15, -9), (15, 9), (-15, 9)], .8f, .7f, 0, false);
        var on = at.To(-6, -4, 1.3f);
        clay.Plate(_ => _ink, _ink, on.To(-6, 0, 0), [(-1.4f, -6.5f), (1.4f, -6.5f), (1.4f, 6.5f), (-.8f, 6.5f), (-3.6f, 4.4f), (-3.6f, 2), (-1.4f, 3.4f)],
            .3f, .2f, 0, false);
        clay.Plate(_ => _ink, _ink, on.To(5, 0, 0), [(-2.4f, -6.5f), (.6f, -6.5f), (4.6f, 4.4f), (4.6f, 6.5f), (-4.4f, 6.5f), (-4.4f, 4), (1.6f, 4)], .3f, .2f,
            0, false);
    }
}
