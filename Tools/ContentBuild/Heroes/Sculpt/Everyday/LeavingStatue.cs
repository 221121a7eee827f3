/*
 * Poses a figure who hurries off to the side and looks back, a finger raised near his face. The
 * legs and the trailing arm follow hips and shoulder, but the raised hand is measured from Eyes,
 * so it keeps its place by the face when the trunk is changed.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has put flowers down before a door, and is seen as he gets away.</summary>
sealed class LeavingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 10);

    protected override Place Hips { get; } = _view.Turned(62, 16, 0);
    protected override Place Chest => _view.Turned(54, 44, 4) with { Origin = Hips.At(0, 28, 8) };
    protected override Vector3 Wind => new(-10, 3, 0);
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(12, -38, 8), _view.Way(1, .6f, .5f), _view.Way(1, 0, .4f));
        body.Leg(-1, Hips.Origin + _view.Way(-24, -46, 12), _view.Way(1, -.2f, .9f), _view.Way(.9f, -.7f, .4f));
        body.Arm(1, body.Shoulder(1) + new Vector3(27, -34, 18), new(.2f, -.6f, -1), new(.6f, -.7f, .3f), new(-.2f, .3f, .9f)).Relax(40);
        // Marks the pointing arm, and is cleared afterwards so that nothing built later is marked
        // too.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-1, -27, 12), new(-.8f, -1, .3f), new(.12f, 1, 0), new(-.6f, .1f, .8f)).Point();
        clay.IsBefore = false;
    }
}
