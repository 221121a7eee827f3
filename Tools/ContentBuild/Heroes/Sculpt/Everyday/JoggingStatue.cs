/*
 * Poses a runner in mid-step, with hips and chest turned against each other. Arms are placed from
 * the shoulders and legs from the hips, with offsets along _view, so a turn of _view carries the
 * whole pose with it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs on the spot, as he may not go on.</summary>
sealed class JoggingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(24, 2);

    protected override Place Hips { get; } = _view.Turned(-14, 4, 6);
    protected override Place Chest => _view.Turned(16, 10, -8) with { Origin = Hips.At(0, 30, 3) };
    protected override Vector3 Wind => new(-4, 8, -6);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-3, -12, 34), _view.Way(-.6f, -1, -.3f), _view.Way(.2f, .9f, .5f), _view.Way(-.8f, .1f, .4f)).Fist();
        body.Arm(1, body.Shoulder(1) + _view.Way(17, -36, -4), _view.Way(.7f, .1f, -1), _view.Way(-.1f, -.5f, 1), _view.Way(1, .2f, 0)).Fist();
        // This foot is 36 below the hips and the other 84, which lifts the knee. The arm of the
        // opposite side is the one that swings forward, so change them together.
        body.Leg(1, Hips.Origin + _view.Way(10, -36, 24), _view.Way(.2f, .8f, 1), _view.Way(.1f, -.5f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-10, -84, -6), _view.Way(-.1f, 0, 1), _view.Way(-.1f, -.2f, 1));
    }
}
