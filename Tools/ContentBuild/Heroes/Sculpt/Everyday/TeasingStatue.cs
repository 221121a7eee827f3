using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans against a friend, plays on with one hand, and holds two fingers up before his nose.</summary>
sealed class TeasingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-24, 10, -26);
    protected override Place Chest => Place.World.Turned(10, 20, -16) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => 1.02f;
    public override float Away => 110;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(-1, -49, 28), new(1, .1f, -.2f), new(-.4f, -.7f, .7f), new(.1f, 1, .5f)).Relax(16, 7);
        body.Arm(-1, Eyes + new Vector3(-22, -22, 22), new(-.3f, -1, .1f), new(-.15f, 1, .1f), new(0, 0, -1))
            .Pose(9, (4, 6, 4), (4, 6, 4), (78, 92, 46), (84, 94, 48));
        clay.IsBefore = false;
        body.Leg(1, Hips.Origin + new Vector3(45, -63, -6), new(.4f, .3f, 1), new(.7f, -.1f, 1));
        body.Leg(-1, Hips.Origin + new Vector3(-8, -80, 6), new(-.3f, 0, 1), new(-.2f, 0, 1));
    }
}
