using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Points out a window over there.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(14, 4, 8);
    protected override Place Chest => Place.World.Turned(26, 8, 4) with { Origin = Hips.At(0, 29, 2) };
    protected override float Hands => 1.1f;
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(14, 21, 36), new(.5f, -1, .1f), new(.7f, .7f, .2f), new(-.6f, .7f, .5f)).Point();
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-5, -54, 2), new(-1, 0, -.4f), new(.1f, -1, .2f), new(-1, 0, .3f)).Relax(20, 3);
        body.Stand();
    }
}
