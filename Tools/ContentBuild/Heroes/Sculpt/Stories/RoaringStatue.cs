/*
 * Leans a figure back with one arm thrown up, a fist at the waist and the legs apart.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Complains with the whole body, as others sing an aria.</summary>
sealed class RoaringStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(10, -6, -8);
    protected override Place Chest => View.Turned(18, -8, 8) with { Origin = Hips.At(0, 30, 0) };
    public override float Away => 140;
    /// <summary>
    /// The ground is 97 below the hips, and the ankles are 12 and 13 above it; change these heights
    /// together.
    /// </summary>
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + View.Way(34, 14, 26), View.Way(.2f, -1, 0), View.Way(.8f, .5f, .3f), View.Way(.3f, -.6f, -.7f)).Wave(9);
        // The fist is placed from the hips, not the shoulder, so it stays at the waist however the
        // chest leans.
        body.Arm(-1, Hips.Origin + View.Way(-23, 8, 3), View.Way(-1, 0, -.4f), View.Way(.6f, -.3f, .7f), View.Way(-.7f, .4f, .7f)).Fist();
        body.Leg(1, Hips.Origin + View.Way(17, -84, 16), View.Way(.4f, 0, 1), View.Way(.6f, 0, 1));
        body.Leg(-1, Hips.Origin + View.Way(-13, -85, -8), View.Way(-.3f, 0, 1), View.Way(-.5f, 0, 1));
    }
}
