/*
 * Stands on the leg of side -1, lifts the other behind, and gives the hand of side 1 an umbrella.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Dances in the rain on one foot, and swings the umbrella out as if it were a partner.</summary>
sealed class DancingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    /// <summary>
    /// Static fields are set in the order of their text, so _way must stay behind _view. It shares
    /// the turn of -34 with the hips but not their further tilt, so that the legs can be measured
    /// from it without leaning along.
    /// </summary>
    static readonly Place _view = Place.World.Turned(0, 8), _way = _view.Turned(-34);

    protected override Place Hips { get; } = _view.Turned(-34, 2, -9);
    protected override Place Chest => _view.Turned(-12, 4, 13) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(12, 6, -6);
    protected override float Hands => 1.12f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var shaft = new Vector3(-.05f, .85f, -.5f).Unit();
        // Hand and stick both take this grip and the same shaft, which keeps the stick inside the
        // closed fingers when either is changed.
        var grip = body.Shoulder(1) + new Vector3(33, 12, 10);
        body.Hold(1, grip, shaft, 1.3f, new(.3f, -1, -.2f));
        clay.UmbrellaStick(Place.Along(grip, shaft, Vector3.UnitZ), 50);
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-21, 8, 28), _view.Way(-.1f, -1, -.2f), _view.Way(-.7f, .5f, .4f), _view.Way(.1f, -1, -.2f)).Wave(12);
        body.Leg(-1, Hips.Origin + _way.Way(0, -84, 0), _way.Way(0, 0, 1), _way.Way(0, -.2f, 1));
        body.Leg(1, Hips.Origin + _way.Way(16, -50, -36), _way.Way(.3f, -.6f, 1), _way.Way(.1f, -.9f, -.2f));
    }
}
