using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks along beside us with both hands behind his head.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-40, -6, 9);
    protected override Place Chest => Place.World.Turned(-16, -2, -13) with { Origin = Hips.At(0, 30, 2) };
    protected override Vector3 Wind => new(10, 4, -4);
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Eyes + new Vector3(side * 11, 1, -17), new(side, -.15f, .35f), new(-side, .25f, -.1f), new(0, .2f, -1)).Relax(10, 4);
        body.Leg(-1, Hips.Origin + new Vector3(-26, -80, 22), new(-.6f, 0, 1), new(-.6f, .2f, 1));
        body.Leg(1, Hips.Origin + new Vector3(18, -78, -24), new(-.6f, 0, 1), new(-.6f, -.4f, 1));
    }
}
