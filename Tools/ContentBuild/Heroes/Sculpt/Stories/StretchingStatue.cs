/*
 * Leans a figure back with both fists above the head, one a little higher than the other, and lets
 * Stand place the legs.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stretches with both fists over the head.</summary>
sealed class StretchingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(8, -4, -6);
    protected override Place Chest => View.Turned(14, -8, 7) with { Origin = Hips.At(0, 30, 0) };
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Fists are placed from the eyes, so they stay clear of the head when the chest is leaned
        // differently.
        body.Arm(-1, Eyes + new Vector3(-17, 25, -8), View.Way(-1, .2f, .1f), new(.6f, 1, 0), new(-.3f, .2f, 1)).Fist();
        body.Arm(1, Eyes + new Vector3(22, 30, -6), View.Way(1, 0, .1f), new(-.3f, 1, 0), new(.3f, .2f, 1)).Fist();
        body.Stand();
    }
}
