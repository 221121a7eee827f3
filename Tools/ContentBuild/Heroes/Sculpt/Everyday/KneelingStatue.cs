/*
 * Poses a kneeling figure with a wrapped sweet above one open hand and the other fist at the hip.
 * Pose sets the legs, then the open hand and the sweet from one shared wrist point, and last the
 * fist, which follows the turn of Hips.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kneels down to somebody small, with a sweet on the open hand, the other one still in a pocket.</summary>
sealed class KneelingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-14, 4);
    static readonly Stuff _sweet = Stuff.Of("FF8A3A", Finish.Crystal), _paper = Stuff.Of("FFE07A", Finish.Silk);

    protected override Place Hips { get; } = _view.Turned(-6, 8, 2);
    protected override Place Chest => _view.Turned(12, 22, -6) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-12, 2, -6);
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(19, -40, 24), _view.Way(.5f, 1, .6f), _view.Way(.35f, 0, 1));
        // This foot lies 42 behind the hips at nearly the height of the front one, which brings
        // the knee down.
        body.Leg(-1, Hips.Origin + _view.Way(-13, -38, -42), _view.Way(-.2f, -.6f, 1), _view.Way(0, -1, .3f));
        var wrist = body.Shoulder(1) + new Vector3(3, -21, 36);
        body.Arm(1, wrist, new(.3f, -1, -.3f), new(.35f, .1f, 1), new(.15f, -1, .25f)).Pose(13, (0, 5, 4), (0, 5, 4), (2, 8, 6), (5, 12, 8));
        Sweet(clay, Place.World with { Origin = wrist + new Vector3(3, 5.4f, 8) });
        body.Arm(-1, Hips.At(-12, 7, 6), new(-1, .2f, -.4f), _view.Way(.3f, -1, 0), _view.Way(-1, 0, .3f)).Fist();
    }

    static void Sweet(Sculpture clay, Place place)
    {
        place = place.Turned(14, 0, 16);
        clay.Ball(_sweet, place, 2.7f, 2.3f, 2.3f);
        // Both ends of the wrapper start at 2.4, inside the sweet's radius of 2.7, so no gap
        // shows, and widen from 1 to 5.6 at u = 1. The ruffle grows with u. Multiplying the height
        // by side as well makes the second end a half turn of the first, so the sheet is not
        // turned inside out.
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => at.Y * 7 % 1 < .4f ? _sweet : _paper, (u, v) =>
                place.At(side * (2.4f + 3.4f * u), (v - .5f) * side * (1 + 4.6f * u), .6f * MathF.Sin(v * 20) * u), .2f, null, 12, 30);
    }
}
