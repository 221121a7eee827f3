/*
 * Poses a standing figure with one hand 48 above its shoulder and the other 50 below. Only the
 * raised arm is built with IsBefore set, and Stand comes last, after both arms.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks below a friend who may fall, with a hand ready.</summary>
sealed class SteadyingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-30, 4, 6);
    protected override Place Chest => Place.World.Turned(-38, 4, -8) with { Origin = Hips.At(0, 29, 2) };
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-13, 48, 10), new(-1, -.3f, .1f), new(-.1f, 1, 0), new(.3f, -.2f, 1)).Wave(10);
        clay.IsBefore = false;
        body.Arm(1, body.Shoulder(1) + new Vector3(10, -50, 10), new(1, 0, -.4f), new(0, -1, .2f), new(1, 0, .2f)).Relax(20);
        body.Stand();
    }
}
