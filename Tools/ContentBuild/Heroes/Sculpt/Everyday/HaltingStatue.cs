using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops at the kerb, and holds out a hand so that whoever comes behind waits as well.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(26, 0, -8);
    protected override Place Chest => Place.World.Turned(14, 5, 9) with { Origin = Hips.At(0, 30, 2) };
    protected override Vector3 Wind => new(-8, 3, -4);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(6, -15, 31), new(-.7f, -1, -.2f), new(-.1f, 1, .12f), new(.15f, .15f, -1)).Relax(4, 9);
        body.Arm(1, body.Shoulder(1) + new Vector3(14, -45, 4), new(1, -.1f, -.6f), new(-.2f, -1, .2f), new(1, .1f, .2f)).Relax(20, 4);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 10, -86, side * 5), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
