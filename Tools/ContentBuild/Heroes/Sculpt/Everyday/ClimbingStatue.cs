/*
 * Poses a running figure and the stairs below it, which share one turned view. Fists are placed
 * from the shoulders, feet from the hips, and the stairs from Step, which also serves as Table.
 * The costume must have a jacket: it is copied with another Kind on construction, which throws if
 * it is null.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs up the stairs at whose top we stand.</summary>
sealed class ClimbingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Kind = JacketKind.Stand } })
{
    static readonly Place _view = Place.World.Turned(-12, 30);

    protected override Place Hips { get; } = _view.Turned(-20, 12, 9);
    protected override Place Chest => _view.Turned(28, 26, -18) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => _view.Way(-6, 4, -16);
    protected override float Hands => 1.25f;
    public override float Away => 84;
    public override Place? Table => Step;
    public override bool IsGroundBehind => true;

    /// <summary>The one on which the foremost foot lands.</summary>
    Place Step => _view with { Origin = Hips.Origin + _view.Way(0, -43, 67) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(1, 7, 50), _view.Way(-.6f, -1, -.3f), new(-.1f, .15f, 1), new(-.3f, 1, 0)).Fist();
        body.Arm(1, body.Shoulder(1) + _view.Way(15, -16, 4), _view.Way(1, 0, -1), _view.Way(-.5f, -.2f, 1), _view.Way(.7f, .6f, .3f)).Fist();
        // The foot aims 36 below the hips and Step lies 43 below them, so it ends 7 above that;
        // change both together.
        body.Leg(1, Hips.Origin + _view.Way(3, -36, 43), _view.Way(.45f, .6f, 1), _view.Way(0, .9f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-40, -56, -20), _view.Way(.5f, -1, .6f), _view.Way(-.4f, -.9f, .3f));
        clay.As(FigurePart.Ground, () => clay.Stairs(Step, new(235, 27)));
    }
}
