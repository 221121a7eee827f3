/*
 * Poses a figure that holds a post with one arm while his legs swing out. Limbs are aimed along
 * the axes of the turned `_view`, and chest, ground and legs start from `Hips`, so moving that
 * moves them too. `Pose` finds the grip first, as post and hand share it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Takes the corner without slowing down: he swings round the post of a light.</summary>
sealed class SwingingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(6, -6);
    static readonly Stuff _steel = Stuff.Of("8E9CD8", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(-14, 8, 20);
    protected override Place Chest => _view.Turned(10, 10, 12) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-16, 8, -8);
    public override float Away => 116;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -84, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(-1) + _view.Way(-38, 10, 12);
        // The post runs from 190 below the grip to 150 above it, so it follows the shoulder.
        // `Hold` repeats its thickness of 3; change both together.
        clay.Tube(_steel, _view.Front, [new(grip - _view.Up * 190, 3), new(grip + _view.Up * 150, 3)], null, 0, 20, 32);
        body.Hold(-1, grip, _view.Up, 3, _view.Way(-.1f, -1, .3f));
        body.Arm(1, body.Shoulder(1) + _view.Way(27, 20, 22), _view.Way(.2f, -1, -.3f), _view.Way(.9f, .6f, .3f), _view.Way(-.4f, .8f, -.5f)).Relax(4, 16);
        body.Leg(-1, Hips.Origin + _view.Way(-24, -70, -4), _view.Way(-.3f, .1f, 1), _view.Way(-.5f, -.1f, 1));
        body.Leg(1, Hips.Origin + _view.Way(10, -30, 58), _view.Way(.8f, .8f, .2f), _view.Way(.1f, 1, .3f));
    }
}
