using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knocks at a door, and has to hold the hand that does it.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(30, 4, -9);
    protected override Place Chest => Place.World.Turned(32, 8, 8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 118;

    /// <summary>He ducks his head.</summary>
    public override Vector3 Eyes => base.Eyes - Vector3.UnitY * 1.8f;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(1) + new Vector3(17, 9, 20);
        body.Arm(1, wrist, new(.5f, -1, -.2f), new(.25f, 1, 0), new(-.6f, .1f, .8f)).Fist();
        body.Arm(-1, wrist + new Vector3(-10, -8, 5), new(-.5f, -1, .2f), new(1, .25f, -.05f), new(0, .1f, 1))
            .Pose(3, (20, 40, 20), (22, 42, 20), (24, 44, 22), (28, 46, 24));
        body.Stand();
    }
}
