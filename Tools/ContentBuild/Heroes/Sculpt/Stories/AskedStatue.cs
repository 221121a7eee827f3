/*
 * Poses a standing hero who shrinks back, with one foot behind, one hand held to the chest and the
 * other lifted loosely in front of its shoulder.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Takes a small step back, with one hand on the chest.</summary>
sealed class AskedStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(10, -3, 6);
    protected override Place Chest => View.Turned(-6, 3, -5) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 190;
    /// <summary>
    /// The floor is 97 below the hips, 11 or 12 under the ankles; whoever changes a foot's height
    /// must change this too.
    /// </summary>
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(-1, Hips.Origin + View.Way(-9, -85, -12), View.Way(-.1f, 0, 1), View.Way(-.3f, 0, 1));
        body.Leg(1, Hips.Origin + View.Way(7, -86, 9), View.Way(0, 0, 1), View.Way(.1f, 0, 1));
        // The wrist is given in the chest's own axes, so it stays there however the chest turns.
        body.Arm(-1, Chest.At(-5, 2, 16), View.Way(-1, -.6f, .1f), Chest.Way(1, .35f, 0), Chest.Way(0, .1f, 1)).Relax(10, 4);
        body.Arm(1, body.Shoulder(1) + View.Way(16, -26, 26), View.Way(.8f, -.8f, -.5f), View.Way(.2f, .6f, .8f), View.Way(.2f, -.8f, .3f)).Relax(18, 6);
    }
}
