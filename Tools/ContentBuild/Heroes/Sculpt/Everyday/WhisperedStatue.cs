/*
 * Poses a standing figure with a bulb held at its ear; the bulb is placed from Eyes and pinched at
 * its foot, and the other hand is placed from the chest, so it stays there when the chest turns.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a bulb at her ear, which tells her something.</summary>
sealed class WhisperedStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 10);

    protected override Place Hips { get; } = _view.Turned(14, 4, -10);
    /// <summary>
    /// Turned 26 degrees against the hips and leaning the other way.
    /// </summary>
    protected override Place Chest => _view.Turned(-12, 8, 12) with { Origin = Hips.At(0, 29, 3) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsLight = true;
        clay.IsBefore = true;
        var foot = Place.World.Turned(-14, 0, -24) with { Origin = Eyes + new Vector3(22, -12, 10) };
        clay.Bulb(foot);
        body.Pinch(1, foot.At(0, -3, 1.6f), new(1, -1, -.1f), new(-.35f, 1, 0), new(.5f, .1f, .9f), .5f);
        clay.IsBefore = false;
        // Both marks are off again before the other arm and the legs are made.
        clay.IsLight = false;
        body.Arm(-1, Chest.At(-10, 1, 15), new(-1, -.8f, 0), Chest.Way(1, .35f, .1f), Chest.Way(0, 0, 1)).Relax(10, 5);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 10, -84, 0), _view.Front, _view.Front);
    }
}
