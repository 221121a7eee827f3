using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Was on the way, looks back over a shoulder at whoever calls, and points at her own face.</summary>
sealed class TurningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-70, 2, 0);
    protected override Place Chest => Place.World.Turned(-46, 3, 5) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(21.5f, -16, 17), new(.6f, -1, .2f), new(-.85f, .5f, 0), new(.6f, .2f, .7f)).Point();
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-22, -36, 4), new(-.2f, -1, -.6f), new(-.6f, -.8f, .1f), new(0, .2f, -1)).Relax(20, 5);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 13, -84, side * 8), new(-1, 0, .2f), new(-1, 0, .2f));
    }
}
