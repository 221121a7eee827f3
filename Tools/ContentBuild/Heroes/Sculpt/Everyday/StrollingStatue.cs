using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Strolls beside a friend with both hands behind his head. There a full sleeve would be a bundle at the elbow.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.85f), wear)
{
    protected override Place Hips { get; } = Place.World.Turned(8, 0, -4);
    protected override Place Chest => Place.World.Turned(14, -4, 4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Eyes + new Vector3(side * 12, 7, -12), new(side, 1, .3f), new(-side, .2f, 0), new(0, 0, -1)).Relax(10);
        body.Stand();
    }
}
