/*
 * Poses a standing hero with one open hand and one raised finger, both wrists measured from the
 * shoulders along the axes of the view, so the chest's turn shifts them without swinging them
 * round.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Shows something over one open hand, and has a finger up to explain it.</summary>
sealed class ExplainingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(-6, 2, 7);
    protected override Place Chest => View.Turned(12, 8, -7) with { Origin = Hips.At(0, 30, 2) };
    protected override float Hands => 1.06f;
    /// <summary>
    /// Far nearer than the usual 155, which enlarges the hands in front.
    /// </summary>
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + View.Way(14, -8, 34), View.Way(.5f, -1, -.3f), View.Way(.55f, .12f, .8f), View.Way(.1f, -1, .2f)).Relax(12, 8);
        body.Arm(-1, body.Shoulder(-1) + View.Way(-16, -4, 27), View.Way(-.7f, -1, 0), View.Way(.05f, 1, .1f), View.Way(-.5f, .1f, .8f)).Point();
        body.Stand();
    }
}
