/*
 * Poses a standing hero with one hand fixed to the chest by the chest's own axes, and the other
 * arm flung out from its shoulder.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Says who she is: one hand on the heart, the other arm wide open.</summary>
sealed class DeclaringStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(-10, -4, 6);
    protected override Place Chest => View.Turned(8, -6, -6) with { Origin = Hips.At(0, 30, 0) };
    /// <summary>
    /// Nearer than the usual 155, so the open hand, 26 in front of its shoulder, grows more towards
    /// the viewer.
    /// </summary>
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, Chest.At(-3, 3, 17), View.Way(-1, -.6f, 0), Chest.Way(1, .35f, 0), Chest.Way(0, .1f, 1)).Relax(8, 5);
        body.Arm(1, body.Shoulder(1) + View.Way(38, 2, 26), View.Way(.1f, -1, 0), View.Way(.9f, .3f, .3f), View.Way(.2f, -.9f, -.5f)).Relax(8, 9);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + View.Way(side * 7, -86, -5), View.Front, View.Way(side * .2f, 0, 1));
    }
}
