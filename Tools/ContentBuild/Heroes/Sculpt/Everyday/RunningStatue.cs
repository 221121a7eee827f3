/*
 * Poses a figure in mid-run with one hand stretched far ahead. Arms and legs go crosswise: the arm
 * on side -1 and the leg on side 1 reach forward, while the other leg trails and the other fist
 * stays low.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us and stretches out a hand: come along!</summary>
sealed class RunningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-16, 8, 12);
    protected override Place Chest => Place.World.Turned(26, 14, -14) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 10, -16);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Counted from the shoulder, so the reach stays the same when the chest is turned.
        var wrist = body.Shoulder(-1) + new Vector3(-6, 9, 46);
        // the hand is nearer to us than the hair
        clay.IsBefore = true;
        body.Arm(-1, wrist, new(-.6f, -1, 0), new(-.25f, .9f, .3f), new(.15f, .3f, -1)).Relax(4, 15);
        clay.IsBefore = false;
        body.Arm(1, body.Shoulder(1) + new Vector3(15, -28, 14), new(1, .1f, -1), new(-.1f, .3f, 1), new(1, .3f, 0)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(14, -72, 20), new(.2f, .3f, 1), new(.1f, -.2f, 1));
        body.Leg(-1, Hips.Origin + new Vector3(-18, -74, -36), new(-.1f, -.5f, 1), new(-.1f, -1, .2f));
    }
}
