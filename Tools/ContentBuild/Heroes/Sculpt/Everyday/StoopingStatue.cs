/*
 * Poses a kneeling figure that offers a wrapped sweet on an open palm. The legs are placed first,
 * then a place for the palm is made from the shoulder. Arm, fingers and sweet take their positions
 * from that place, so they stay together when it is moved or turned.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has gone down on one knee before a child, and has a sweet for it.</summary>
sealed class StoopingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(36, 8);
    static readonly Stuff _red = Stuff.Of("F0323F", Finish.Crystal), _paper = Stuff.Of("FF8A5A", Finish.Silk), _gold = Stuff.Of("FFD66B", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(6, 2);
    protected override Place Chest => _view.Turned(-14, 14, 5) with { Origin = Hips.At(0, 29, 5) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(11, -36, 34), _view.Way(.2f, 1, .6f), _view.Way(.2f, 0, 1));
        // Both feet end at nearly the same height, 36 and 38 below the hips, but this one lies 32
        // behind them and points down.
        body.Leg(-1, Hips.Origin + _view.Way(-9, -38, -32), _view.Way(-.1f, -.7f, 1), _view.Way(0, -1, -.2f));
        var palm = Place.World.Turned(14, 28) with { Origin = body.Shoulder(1) + new Vector3(13, -12, 45) };
        body.Arm(1, palm.Origin, new(.6f, -1, 0), palm.Way(-.2f, .15f, 1), palm.Way(0, -1, .1f)).Relax(14, 9);
        Sweet(clay, palm.To(-2, 4.4f, 9.5f).Turned(24));
        body.Arm(-1, Hips.Origin + _view.Way(-21, 8, -4), new(-1, -.1f, -.3f), _view.Way(.5f, -.6f, .7f), _view.Way(-.7f, .5f, .5f)).Relax(20);
    }

    /// <summary>Its paper is twisted at both ends.</summary>
    static void Sweet(Sculpture clay, Place place)
    {
        // Seven gold bands run round it, each taking .24 of its step.
        clay.Tube(at => at.X * 7 % 1 < .24f ? _gold : _red, place.Up, [new(place.At(-4.4f, 0, 0), .6f), new(place.At(-3.4f, 0, 0), 2.7f),
            new(place.At(0, 0, 0), 3.3f),
            new(place.At(3.4f, 0, 0), 2.7f), new(place.At(4.4f, 0, 0), .6f)], null, 0, 60, 40);
        // Each twist begins at 4.2, inside the sweet's end at 4.4, so no gap shows. Its seven
        // waves grow with t, from none at the knot to .35 at the rim.
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_paper, place.Up, [new(place.At(side * 4.2f, 0, 0), .6f), new(place.At(side * 6, .3f, 0), 1.8f, 1, 1),
                new(place.At(side * 8.4f, .6f, 0), 3.4f, 1.4f, 1.4f)],
                (t, turn) => .35f * t * MathF.Sin(turn * MathF.Tau * 7), 0, 24, 60);
    }
}
