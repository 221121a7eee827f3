using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hands us the larger half, and keeps the other one.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(10, 4, -4);
    protected override Place Chest => Place.World.Turned(-16, 14, 6) with { Origin = Hips.At(0, 29.5f, 3) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(1) + new Vector3(4, -17, 44);
        body.Arm(1, wrist, new(.8f, -1, 0), new(-.8f, .15f, .6f), new(.1f, -1, .2f)).Pose(10, (8, 14, 8), (10, 16, 8), (12, 18, 10), (14, 20, 10));
        clay.Bun(Place.Along(wrist + new Vector3(-7, 6.6f, 6), new(.1f, 1, 0), new(-.75f, .16f, .64f)), 8.6f);

        var kept = body.Chest.At(-9, 0, 23);
        body.Arm(-1, kept, new(-1, -.7f, -.2f), new(.75f, .55f, .2f), new(-.2f, -.6f, .7f)).Pose(6, (30, 34, 16), (34, 36, 18), (38, 38, 18), (42, 40, 20));
        clay.Bun(Place.Along(kept + new Vector3(8, 7.4f, 1), new(.1f, 1, -.1f), new(.7f, .2f, .7f)), 5.8f);
        body.Leg(-1, Hips.Origin + new Vector3(-13, -88, 2), new(-.2f, 0, 1), new(-.3f, 0, 1));
        body.Leg(1, Hips.Origin + new Vector3(12, -86, -8), new(.2f, 0, 1), new(.25f, 0, 1));
    }
}
