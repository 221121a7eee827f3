using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing with one hand, and points out a window over there with the other.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(14, 4, 8);
    protected override Place Chest => Place.World.Turned(26, 8, 4) with { Origin = Hips.At(0, 29, 2) };
    protected override float Hands => 1.1f;
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(23, 23, 38), new(.2f, -1, .3f), new(.7f, .7f, .2f), new(-.6f, .7f, .5f)).Point();
        var rail = Place.World.Turned(0, 10) with { Origin = Eyes + new Vector3(0, -49, 24) };
        clay.Railing(rail);
        body.Arm(-1, rail.At(-9, 2.6f, 0), new(-.5f, -.4f, -1), rail.Way(.4f, 0, 1), rail.Way(0, 1, .2f)).Relax(22, 5);
        body.Stand();
    }
}
