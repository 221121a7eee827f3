/*
 * Poses a runner seen mostly from the side, together with the crossing he waits at. Body and limbs
 * are set in the directions of _view, while the crossing has its own turn in the world.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits before a barrier, and runs on the spot meanwhile.</summary>
sealed class TrottingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(56, 0);

    protected override Place Hips { get; } = _view.Turned(-8, -2, 3);
    protected override Place Chest => _view.Turned(-14, 8, -4) with { Origin = Hips.At(0, 30, 2) };
    protected override Vector3 Wind => _view.Way(-8, 10, 0);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(2, -8, 32), _view.Way(.4f, -1, .1f), _view.Way(.1f, .9f, .5f), _view.Way(.8f, .1f, .4f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-9, -27, -2), _view.Way(-.5f, -.1f, -1), _view.Way(0, .3f, 1), _view.Way(-1, .2f, 0)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(-8, -26, 36), _view.Way(-.15f, 1, .5f), _view.Way(-.1f, -.6f, 1));
        // Kept in a variable because the foot and the crossing both hang on it: moving the
        // standing leg moves the ground along.
        var standing = Hips.Origin + _view.Way(6, -82, -12);
        body.Leg(1, standing, _view.Way(.1f, .1f, 1), _view.Way(.1f, -.7f, 1));
        // The offset is in world directions, unlike those of the limbs, so it doesn't turn with
        // _view.
        clay.As(FigurePart.Ground, () => clay.Crossing(Place.World.Turned(8, 10) with { Origin = standing + new Vector3(0, -21, -52) }));
    }
}
