/*
 * Poses a figure with two fingers at one ear and the other arm hanging down.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Takes an earphone out to hear better.</summary>
sealed class TakingOutStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(-12, 2, 5);
    protected override Place Chest => View.Turned(-18, 6, -6) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 170;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        // The fingers are placed from the eyes, so they stay at the ear when the chest turns.
        // IsBefore is on for this hand alone.
        body.Pinch(1, Eyes + new Vector3(10, -11.8f, 11), View.Way(.9f, -1, 0), new(-.35f, 1, .1f), new(.6f, .1f, .8f), .5f);
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + View.Way(-8, -49, 10), View.Way(-1, 0, -.8f), View.Way(.2f, -1, .2f), View.Way(-1, 0, .5f)).Relax(18, 4);
        body.Stand();
    }
}
