using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has lost to somebody smaller, and lays a finger on her cheek as if that had been the plan.</summary>
sealed class ConcedingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 0, 7);
    protected override Place Chest => Place.World.Turned(-22, 6, -5) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -4);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, Eyes + new Vector3(18, -24, 13), new(.7f, -1, .1f), new(-.22f, 1, .05f), new(.5f, .1f, .9f)).Point();
        body.Arm(-1, Hips.At(-17, 9, 5), new(-1, 0, -.6f), new(.7f, -.5f, .5f), new(-.5f, .2f, .8f)).Relax(26, 4);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -87, 0), new(0, 0, 1), new(side * .2f, 0, 1));
    }
}
