/*
 * Folds a figure onto its heels by placing legs and arms from the hips, and settles the lap last.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on the heels, as one was taught to, with both hands on the lap.</summary>
sealed class KneelingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, -2);
    protected override Place Chest => View.Turned(0, 6) with { Origin = Hips.At(0, 30, 2) };
    protected override bool IsSeated => true;
    public override float Away => 190;
    /// <summary>
    /// The ground is only 18 below the hips; poses on their feet have it 92 to 99 below.
    /// </summary>
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -18, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The ankles end 12 below and 3 behind the hips, and the feet point back instead of
            // forwards.
            body.Leg(side, Hips.Origin + View.Way(side * 9, -12, -3), View.Way(side * .15f, 0, 1), View.Way(0, -.3f, -1));
            body.Arm(side, Hips.Origin + View.Way(side * 11, 10, 21), View.Way(side, 0, -.5f), View.Way(side * -.6f, -.2f, .8f), View.Way(0, 1, .2f))
                .Relax(8, 2);
        }
        body.Lap();
    }
}
