using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has raised a hand to knock at a door on his right, sets his tie straight with the other, and waits.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(34, 0, -3);
    protected override Place Chest => Place.World.Turned(24, 4, 5) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(17, 2, 20), new(.4f, -1, -.3f), new(.15f, 1, .1f), new(-.5f, .1f, .8f)).Fist();
        body.Arm(-1, body.Chest.At(-6, 11, 19), new(-.8f, -1, .1f), new(.75f, .65f, .1f), new(-.2f, .3f, 1)).Fist();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, 0), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
