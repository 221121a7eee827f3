/*
 * Poses a standing figure with one arm stretched up to point and the other hand on the chest. The
 * pointing hand is placed from the shoulder, the resting one from the chest.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Points up at something that moves her, with the other hand on her heart.</summary>
sealed class SpottingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(26, 0, -4);
    protected override Place Chest => Place.World.Turned(20, 2, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-10, 4, 0);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(31, 30, -32), new(.3f, -1, .1f), new(.68f, .7f, -.3f), new(-.4f, .5f, .8f)).Point();
        // Just the hand on the chest is built with this set; the pointing arm, which reaches back
        // by 32, is done before it.
        clay.IsBefore = true;
        body.Arm(-1, body.Chest.At(-2, 0, 13.5f), new(-1, -.9f, .1f), new(.9f, .5f, .1f), new(-.1f, .1f, 1)).Relax(16, 3);
        clay.IsBefore = false;
        body.Stand();
    }
}
