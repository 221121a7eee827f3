/*
 * Poses a seated figure with one hand held low and the other raised before the face. Hips, chest
 * and legs take their directions from the one turned _view, so a change there turns them together.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on the ground with crossed legs, like all others at the meeting.</summary>
sealed class PresidingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-8, 24);

    protected override Place Hips { get; } = _view.Turned(0, -4);
    protected override Place Chest => _view.Turned(8, 12, 4) with { Origin = Hips.At(0, 29, 3) };
    protected override bool IsSeated => true;
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The ankles change sides, this one to 12 and the other to -10, and lie 9 apart in depth,
        // so that one shin passes before the other.
        body.Leg(-1, Hips.Origin + _view.Way(12, -5, 33), _view.Way(-1, .25f, .5f), _view.Way(1, -.1f, .5f));
        body.Leg(1, Hips.Origin + _view.Way(-10, -3, 24), _view.Way(1, .25f, .5f), _view.Way(-1, -.1f, .5f));
        body.Arm(-1, Hips.Origin + _view.Way(-32, 12, 24), _view.Way(-1, .1f, -.5f), _view.Way(-.1f, -.5f, 1), _view.Way(-.2f, 1, .4f)).Relax(14, 7);
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(11, -25, 8), _view.Way(1, -.8f, .3f), new(-.35f, 1, 0), new(.6f, .1f, .8f)).Relax(50, 5);
        clay.IsBefore = false;
    }
}
