/*
 * Poses a standing figure with one flat hand held forward and the other a fist at the hip. Pose
 * builds no object of its own.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds an open hand out to us, on which something can be shown.</summary>
sealed class HandingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(16, 6, -3);
    protected override Place Chest => Place.World.Turned(-10, 14, 5) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 105;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Measured from the shoulder, so the open hand follows a turn of the chest.
        body.Arm(1, body.Shoulder(1) + new Vector3(10, -7, 38), new(.9f, -1, 0), new(.8f, -.12f, .55f), new(-.1f, -.86f, -.5f))
            .Pose(14, (8, 8, 6), (6, 8, 6), (10, 10, 8));
        // Measured in the hips' own frame, so the fist stays at the waist however they turn.
        body.Arm(-1, Hips.At(-17, 9, 9), new(-1, .1f, -.5f), new(.75f, -.2f, .6f), new(-.5f, .2f, .8f)).Fist();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 12, -84, 0), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
