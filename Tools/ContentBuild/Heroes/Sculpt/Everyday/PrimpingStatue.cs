using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has two fingers beside her eye for a fringe that is perfect, and the other hand at her hip.</summary>
sealed class PrimpingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(14, 0, -10);
    protected override Place Chest => Place.World.Turned(8, 4, 9) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(1, Eyes + new Vector3(18.4f, -11, 14), new(.8f, -1, -.1f), new(-.42f, 1, .1f), new(.1f, .1f, -1))
            .Pose(15, (4, 6, 4), (4, 6, 4), (80, 92, 46), (86, 94, 48));
        (clay.IsBefore, clay.IsLight) = (false, false);
        body.Arm(-1, Hips.Origin + new Vector3(-20, 8, 5), new(-1, 0, -.4f), new(.6f, -.3f, .7f), new(-.7f, .4f, .7f)).Relax(26, 3);
        body.Stand();
    }
}
