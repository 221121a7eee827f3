/*
 * Turns a figure aside with one arm stretched out to a bell, which is not modelled here.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Still has a finger on a bell beside the door.</summary>
sealed class RingingBellStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(-20, 2, -5);
    protected override Place Chest => View.Turned(-28, 8, -8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The hand is level with its shoulder, 30 to the left and 18 in front, so moving the chest
        // moves the finger off the bell.
        body.Arm(-1, body.Shoulder(-1) + View.Way(-30, 0, 18), View.Way(-.2f, -1, .2f), View.Way(-.7f, .75f, -.2f), View.Way(.5f, .4f, .9f)).Point();
        body.Arm(1, body.Shoulder(1) + View.Way(9, -50, 10), View.Way(1, 0, -1), View.Way(-.1f, -1, .2f), View.Way(1, 0, .5f)).Fist();
        body.Stand();
    }
}
