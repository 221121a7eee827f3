/*
 * Poses a runner in mid-step, with all directions taken from one turned view, so that turning
 * _view turns the whole pose.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs on the spot.</summary>
sealed class TreadingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(10, 6);

    protected override Place Hips { get; } = _view.Turned(14, 6, -4);
    /// <summary>
    /// The chest has its own turn, but its origin hangs on the hips, so moving them carries the
    /// trunk along.
    /// </summary>
    protected override Place Chest => _view.Turned(-14, 12, 4) with { Origin = Hips.At(0, 30, 2) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(2, -16, 31), _view.Way(-.7f, -1, -.2f), _view.Way(.35f, .8f, .5f), _view.Way(-.8f, .1f, .5f)).Fist();
        body.Arm(1, body.Shoulder(1) + _view.Way(14, -34, 6), _view.Way(.8f, .2f, -1), _view.Way(-.1f, -.1f, 1), _view.Way(1, .2f, 0)).Fist();
        // This knee comes up while the arm of the other side swings forward, as in running.
        body.Leg(1, Hips.Origin + _view.Way(10, -25, 24), _view.Way(.2f, 1, 1), _view.Way(.1f, -.5f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-8, -88, -6), _view.Way(-.1f, 0, 1), _view.Way(-.2f, 0, 1));
    }
}
