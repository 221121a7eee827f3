/*
 * Sets a figure in mid-stride through overrides of EverydayStatue: the places of hips and chest,
 * the wind, and in Pose the goals of arms and legs. All but the wind is measured along _view, so
 * turning that turns the figure and its ground together.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hurries after somebody who leads the way, with one hand on the chest and the other arm swinging.</summary>
sealed class FollowingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 8);

    protected override Place Hips { get; } = _view.Turned(-26, 6, 9);
    protected override Place Chest => _view.Turned(16, 14, -8) with { Origin = Hips.At(0, 30, 4) };
    protected override Vector3 Wind => new(12, 5, -10);
    public override float Away => 150;
    /// <summary>
    /// Lies 92 under the hips, while the leg goals in Pose end 70 and 72 under them; whoever moves
    /// one should look at the other.
    /// </summary>
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -92, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(14, -16, 22), _view.Way(-1, -1, 0), _view.Way(1, .45f, .1f), _view.Way(0, .2f, 1)).Relax(14, 4);
        body.Arm(1, body.Shoulder(1) + _view.Way(26, -34, -12), _view.Way(1, 0, -1), _view.Way(.5f, -.8f, .2f), _view.Way(.4f, .3f, -.6f)).Relax(18, 6);
        body.Leg(-1, Hips.Origin + _view.Way(-4, -70, 30), _view.Way(-.2f, .3f, 1), _view.Way(-.2f, .2f, 1));
        body.Leg(1, Hips.Origin + _view.Way(16, -72, -34), _view.Way(.2f, 0, 1), _view.Way(.3f, -.7f, 1));
    }
}
