using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knocks at a door beside us, and puts his tie straight once more.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _wood = Stuff.Of("4A74C8", Finish.Leather), _groove = Stuff.Of("34509C"), _edge = Stuff.Of("FFE8B0", glow: .4f),
        _gold = Stuff.Of("FFC84A", Finish.Metal), _plate = Stuff.Of("FFFCF4", glow: .3f) with { Kind = "plate" },
        _ink = Stuff.Of("2A2458") with { Kind = "plate" };
    static readonly Inscription _number = Inscription.Across(10, 10, 9, "9");

    protected override Place Hips { get; } = Place.World.Turned(30, 4, -4);
    protected override Place Chest => Place.World.Turned(24, 6, 6) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(1) + new Vector3(17, 7, 24);
        var hand = body.Arm(1, wrist, new(.1f, -1, -.3f), new(.5f, .85f, .1f), new(-.7f, .3f, .65f));
        clay.IsBefore = true;
        hand.Fist();
        body.Cuff(1);
        clay.IsBefore = false;
        var door = Place.Along(wrist + new Vector3(6.5f, 5, 0), Vector3.UnitY, new(-.8f, 0, .6f));
        clay.As(FigurePart.Ground, () =>
        {
            clay.Plate(Leaf, _edge, door, [(-34, -140), (80, -140), (80, 80), (-34, 80)], 2, .3f);
            clay.Ball(_gold, door.To(-26, -36, 3), 2.6f, 2.6f, 2.6f);
        });
        body.Pinch(-1, body.Chest.At(-3, 12.5f, 14.5f), new(-1, -.9f, .2f), new(.3f, 1, .1f), new(-.5f, .1f, 1), .35f);
        body.Stand();
    }

    /// <summary>With its number over two panels.</summary>
    static Stuff Leaf(Vector3 at)
    {
        if (MathF.Abs(at.X + 8) < 6 && MathF.Abs(at.Y - 36) < 6) return _number.Shows(at.X + 8, at.Y - 36) ? _ink : _plate;
        var (x, y) = (MathF.Abs(at.X - 23) - 42, MathF.Abs(MathF.Abs(at.Y + 10) - 44) - 34);
        return MathF.Abs(MathF.Max(x, y)) < .8f ? _groove : _wood;
    }
}
