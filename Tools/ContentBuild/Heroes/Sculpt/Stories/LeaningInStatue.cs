/*
 * Bends a figure forwards at hips and chest, and rests its hands on wherever the knees turn out to
 * be.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down with both hands on the knees, to hear every word.</summary>
sealed class LeaningInStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, 20, 4);
    protected override Place Chest => View.Turned(0, 44, -5) with { Origin = Hips.At(0, 28, 7) };
    public override float Away => 190;
    /// <summary>
    /// The hips are 92 above the ground, a little lower than in the upright poses.
    /// </summary>
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -92, 8) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The leg has to come first, because it returns the knee from which the hand is
            // placed: 13 above it and 5 in front.
            var knee = body.Leg(side, Hips.Origin + View.Way(side * 9, -80, 4), View.Way(side * .2f, 0, 1), View.Way(side * .1f, 0, 1));
            body.Arm(side, knee + View.Way(side * 3, 13, 5), View.Way(side, 0, -.1f), View.Way(side * -.3f, -1, .3f), View.Way(side * .5f, .3f, 1))
                .Relax(12, 5);
        }
    }
}
