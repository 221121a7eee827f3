/*
 * Poses a standing figure with one hand held out and the other arm across the body. The
 * outstretched wrist is worked out first from the shoulder, since both the arm and the drops are
 * placed by it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands under the eaves, and holds a hand out into the rain.</summary>
sealed class RainStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(12, 10);
    static readonly Stuff _drop = Stuff.Of("8CD0FF", Finish.Crystal, 1);

    protected override Place Hips { get; } = _view.Turned(-14, 0, 6);
    protected override Place Chest => _view.Turned(-22, 6, -6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -4);
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var wrist = body.Shoulder(1) + new Vector3(9, -10, 46);
        body.Arm(1, wrist, new(.7f, -1, 0), new(-.2f, .26f, 1), new(.12f, -1, .34f)).Pose(12, (0, 5, 4), (2, 8, 5), (6, 12, 8), (10, 16, 10));
        // The drops take world axes, not those of the hand, so they stay upright; they are nearly
        // twice as high as wide (1.5 to .8).
        foreach (var (x, y, z, size) in new[] { (-1f, 6f, 10f, .9f), (2, 12, 12, .7f), (-3, 17, 8, .8f), (1, 3.2f, 8, 1.1f), (4, 5, 6, .6f), (-5, 10, 13, .6f),
            (3, 22, 10, .7f) })
            clay.Ball(_drop, Place.World with { Origin = wrist + new Vector3(x, y, z) }, size * .8f, size * 1.5f, size * .8f);
        body.Arm(-1, body.Chest.At(-3, -15, 16), new(-1, -.6f, -.2f), body.Chest.Way(1, .1f, .3f), body.Chest.Way(0, .3f, 1)).Pose(3, (10, 14, 8), (12, 16, 8),
            (14, 18, 10));
        // With side * 4 one foot stands 8 before the other.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 6, -87, side * 4), _view.Way(0, 0, 1), _view.Way(side * .2f, 0, 1));
    }
}
