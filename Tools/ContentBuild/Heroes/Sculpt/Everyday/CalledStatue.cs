/*
 * Poses a figure caught in a turn: the hips are turned by 54 degrees and the chest by just 30.
 * Hands are placed from the shoulders and feet from the hips, so they follow a change of the body.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Was walking away, and turns round with a raised hand because somebody has called.</summary>
sealed class CalledStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(54, 2, 7);
    protected override Place Chest => Place.World.Turned(30, 2, -9) with { Origin = Hips.At(0, 30, 0) };
    protected override Vector3 Wind => new(-18, 6, -4);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The raised hand is 42 in front of its shoulder, the other one 12 behind.
        body.Arm(-1, body.Shoulder(-1) + new Vector3(4, 4, 42), new(-.8f, -1, 0), new(-.25f, .95f, .15f), new(.15f, .1f, -1))
            .Pose(15, (4, 8, 5), (2, 6, 4), (5, 10, 6), (9, 14, 8));
        body.Arm(1, body.Shoulder(1) + new Vector3(16, -44, -12), new(.4f, 0, -1), new(.3f, -1, .2f), new(.9f, .2f, .2f))
            .Pose(6, (16, 22, 12), (20, 26, 14), (24, 30, 16), (28, 34, 18));
        // The feet are 24 apart in depth, as in a stride.
        body.Leg(-1, Hips.Origin + new Vector3(-16, -84, 12), new(.5f, 0, 1), new(.8f, 0, .6f));
        body.Leg(1, Hips.Origin + new Vector3(20, -84, -12), new(.7f, 0, .7f), new(.9f, 0, .3f));
    }
}
