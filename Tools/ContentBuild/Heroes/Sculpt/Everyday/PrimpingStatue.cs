using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Puts the last lock of her fringe in its place, and is content with what the mirror shows.</summary>
sealed class PrimpingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-22, 6, 10);
    protected override Place Chest => Place.World.Turned(-12, 14, -8) with { Origin = Hips.At(0, 29, 4) };
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, Eyes + new Vector3(17.5f, -25, 17), new(.8f, -1, .1f), new(-.16f, 1, .1f), new(.1f, .1f, -1))
            .Pose(9, (4, 5, 3), (4, 5, 3), (72, 90, 46), (80, 94, 48));
        clay.IsBefore = true;
        body.Pinch(-1, Eyes + new Vector3(-6, 8, 13), new(-1, -.2f, .1f), new(.9f, .2f, .1f), new(-.2f, .5f, .8f), .6f);
        clay.IsBefore = false;
        body.Stand();
    }
}
