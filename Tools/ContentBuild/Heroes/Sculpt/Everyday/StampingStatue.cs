using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs on the spot, a knee drawn up towards us.</summary>
sealed class StampingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-22, 4, 5);
    protected override Place Chest => Place.World.Turned(12, 10, -7) with { Origin = Hips.At(0, 29.5f, 2) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var front = body.Shoulder(1) + new Vector3(2, -12, 36);
        body.Arm(1, front, new(.9f, -.9f, .1f), new(-.25f, 1, .1f), new(.7f, .1f, .6f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-16, -32, -6), new(-.7f, .1f, -1), new(-.1f, -.6f, 1), new(-.9f, .3f, 0)).Fist();
        body.Leg(-1, Hips.Origin + new Vector3(-13, -30, 40), new(-.2f, 1, .7f), new(-.1f, -.25f, 1));
        body.Leg(1, Hips.Origin + new Vector3(10, -86, -8), new(.2f, 0, 1), new(.25f, 0, 1));
    }
}
