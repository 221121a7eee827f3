/*
 * Poses a standing hero with both arms held out alike, each wrist measured from its own shoulder,
 * so that the hands follow when hips and chest turn against each other.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands alone and shows two empty hands.</summary>
sealed class AskingWhyStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(8, 0, 4);
    protected override Place Chest => View.Turned(-4, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 150;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            body.Leg(side, Hips.Origin + View.Way(side * 10, -86, side * 3), View.Way(side * .1f, 0, 1), View.Way(side * -.1f, 0, 1));
            // The sign of side mirrors only what goes across: the wrists are 22 outwards from
            // their shoulders, and both 28 below and 22 in front of them.
            body.Arm(side, body.Shoulder(side) + View.Way(side * 22, -28, 22), View.Way(side * .6f, -1, -.5f), View.Way(side * .7f, .1f, .8f),
                View.Way(side * .1f, -1, .1f))
                .Relax(14, 9);
        }
    }
}
