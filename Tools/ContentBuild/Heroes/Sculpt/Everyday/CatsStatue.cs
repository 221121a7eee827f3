/*
 * Sets the pose of a seated figure whose trunk, feet and hands are laid out in one shared turned
 * view, with the feet measured from the hips and the hands from the eyes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Squats among cats, and has both hands round one of them.</summary>
sealed class CatsStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 12);

    protected override Place Hips { get; } = _view.Turned(-10, 4, 6);
    /// <summary>
    /// Its origin is taken from Hips, so moving or turning those carries the chest along.
    /// </summary>
    protected override Place Chest => _view.Turned(-12, 16, -9) with { Origin = Hips.At(0, 29, 4) };
    protected override bool IsSeated => true;
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 16, -36, 26), _view.Way(side * .6f, .7f, 1), _view.Way(side * .3f, 0, 1));
        var below = body.Arm(-1, Eyes + _view.Way(-20, -42, 23), _view.Way(-1, -.7f, -.1f), _view.Way(1, -.05f, .4f), _view.Way(-.2f, .3f, 1));
        var above = body.Arm(1, Eyes + _view.Way(12, -36.5f, 21), _view.Way(1, -.7f, -.1f), _view.Way(-.9f, .2f, .5f), _view.Way(.5f, .3f, 1));
        // This stays set on the clay until it is reset, so it must go off again once both hands
        // are relaxed.
        clay.IsBefore = true;
        below.Relax(16, 5);
        above.Relax(16, 5);
        clay.IsBefore = false;
    }
}
