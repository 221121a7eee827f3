using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us and stretches out a hand: come along!</summary>
sealed class RunningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-26, 10, 10);
    protected override Place Chest => Place.World.Turned(24, 22, -12) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 10, -16);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(-1) + new Vector3(-8, -4, 50);
        body.Arm(-1, wrist, new(-.6f, -1, 0), new(-.15f, .85f, .5f), new(0, .5f, -1)).Pose(15, (4, 8, 4), (2, 6, 4), (6, 10, 6), (10, 14, 8));
        body.Arm(1, body.Shoulder(1) + new Vector3(21, -24, -14), new(.7f, .1f, -1), new(.2f, -.2f, 1), new(.9f, .4f, 0)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(10, -38, 42), new(.3f, 1, .8f), new(.1f, .3f, 1));
        body.Leg(-1, Hips.Origin + new Vector3(-14, -62, -46), new(-.1f, -.5f, 1), new(-.1f, -1, .2f));
    }
}
