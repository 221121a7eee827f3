/*
 * Poses a standing hero who bends slightly forward and stretches out both arms; the chest is
 * placed from the hips and the wrists from the chest, so moving the hips carries the hands along.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bows a little less deep, and takes with both hands what is held out.</summary>
sealed class AcceptingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, 6);
    protected override Place Chest => View.Turned(0, 16) with { Origin = Hips.At(0, 29, 4) };
    public override float Away => 190;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying by side sets the depth too: one ankle is 4 in front of the hips, the
            // other 4 behind.
            body.Leg(side, Hips.Origin + View.Way(side * 7, -86, side * 4), View.Front, View.Way(side * .15f, 0, 1));
            body.Arm(side, Chest.Origin + View.Way(side * 11, -12, 44), View.Way(side, -1, 0), View.Way(side * -.3f, .1f, 1), View.Way(side * .5f, -.9f, 0))
                .Relax(14, 4);
        }
    }
}
