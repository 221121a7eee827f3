using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans forward with a friend on her back, and has both hands on her hips.</summary>
sealed class CarryingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 12, 10);
    protected override Place Chest => Place.World.Turned(-8, 22, -7) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.At(side * 19, 13, 3), new(side, -.1f, -.5f), new(side * -.45f, -.45f, .8f), new(side * .8f, .2f, .5f)).Relax(22, 1);
        body.Stand();
    }
}
