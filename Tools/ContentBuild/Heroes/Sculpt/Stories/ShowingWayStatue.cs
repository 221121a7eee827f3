/*
 * Poses a marching figure that points ahead, with hips and chest turned against each other.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Marches in front, one knee up, and points far ahead.</summary>
sealed class ShowingWayStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(14, -2, -8);
    protected override Place Chest => View.Turned(-14, -4, 10) with { Origin = Hips.At(0, 30, 0) };
    public override float Away => 150;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // This ankle is 40 below the hips and the other 85, so it is lifted by 45; its knee bends
        // upwards as well as forwards.
        body.Leg(-1, Hips.Origin + View.Way(-16, -40, 14), View.Way(-.45f, .8f, 1), View.Way(-.3f, -.5f, 1));
        body.Leg(1, Hips.Origin + View.Way(11, -85, -8), View.Way(.2f, 0, 1), View.Way(.5f, 0, 1));
        // The pointing hand goes up with the shoulder, while the fist below is tied to the hips.
        body.Arm(1, body.Shoulder(1) + View.Way(33, 27, 26), View.Way(.3f, -1, 0), View.Way(.7f, .55f, .3f), View.Way(-.3f, .6f, .5f)).Point();
        body.Arm(-1, Hips.Origin + View.Way(-23, 8, 3), View.Way(-1, 0, -.4f), View.Way(.6f, -.3f, .7f), View.Way(-.7f, .4f, .7f)).Fist();
    }
}
