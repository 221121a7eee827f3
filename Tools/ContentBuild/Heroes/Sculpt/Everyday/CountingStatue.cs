/*
 * Poses a standing figure whose chest is placed from her hips, with one hand raised far from the
 * shoulder and the other held before the chest.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Counts lit windows with her forefinger, and has come to one far up.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(36, -2, -6);
    protected override Place Chest => Place.World.Turned(30, -4, 7) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -6);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Measured from the shoulder, about 51 away, so the arm keeps its stretch when hips or
        // chest are turned.
        body.Arm(1, body.Shoulder(1) + new Vector3(30, 31, -27), new(.4f, -1, .1f), new(.5f, .75f, -.35f), new(-.4f, .5f, .8f)).Point();
        body.Arm(-1, body.Chest.At(-3, -2, 19), new(-1, -.9f, 0), new(.7f, .7f, .1f), new(-.2f, .2f, 1)).Relax(40, 3);
        body.Stand();
    }
}
