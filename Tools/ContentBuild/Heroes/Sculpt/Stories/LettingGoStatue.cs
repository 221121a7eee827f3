/*
 * Poses a figure with both arms flung up and its weight on one leg, in a wind of its own.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has thrown something to the wind, with both arms still up.</summary>
sealed class LettingGoStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(14, -6, -7);
    protected override Place Chest => View.Turned(-6, -12, 8) with { Origin = Hips.At(0, 30, -1) };
    /// <summary>
    /// This is a plain vector, not one of View's, so it keeps its direction in the picture when the
    /// ground is turned.
    /// </summary>
    protected override Vector3 Wind => new(-7, 2, 4);
    public override float Away => 140;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -99, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + View.Way(-26, 33, 14), View.Way(-1, -.3f, 0), View.Way(-.4f, 1, .1f), View.Way(.3f, .1f, -1)).Wave(12);
        body.Arm(1, body.Shoulder(1) + View.Way(33, 24, 18), View.Way(.6f, -1, 0), View.Way(.7f, .8f, .1f), View.Way(-.3f, .2f, -1)).Wave(12);
        body.Leg(-1, Hips.Origin + View.Way(-7, -87, -4), View.Way(-.1f, 0, 1), View.Way(-.3f, -.2f, 1));
        // This foot trails 20 behind the hips with its toes pointing down, while the other one is
        // nearly flat. Both legs are placed here, so Stand is not called.
        body.Leg(1, Hips.Origin + View.Way(8, -84, -20), View.Way(.1f, 0, 1), View.Way(.3f, -.8f, .6f));
    }
}
