using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knocks at a door, and puts his tie straight once more.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(30, 4, -9);
    protected override Place Chest => Place.World.Turned(24, 6, 10) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 118;

    /// <summary>He ducks his head.</summary>
    public override Vector3 Eyes => base.Eyes - Vector3.UnitY * 1.8f;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(15.6f, 13.6f, 27.3f), new(.71f, -.7f, -.06f), new(.25f, 1, 0), new(-.6f, .1f, .8f)).Fist();
        body.Pinch(-1, body.Chest.At(-3, 12.5f, 14.5f), new(-.3f, -1, .1f), new(.3f, 1, .1f), new(-.5f, .1f, 1), .35f);
        body.Stand();
    }
}
