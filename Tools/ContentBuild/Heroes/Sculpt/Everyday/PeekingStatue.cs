/*
 * Poses a figure who pulls a curtain's edge aside with one hand. One point, hold, ties the two
 * together: the hand is set beside it, and Curtain builds its sheet round it. The curtain comes
 * last, under its own switch.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws the curtain aside by a hand's breadth, to see whether they still clap.</summary>
sealed class PeekingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _velvet = Stuff.Of("C01E44", Finish.Silk), _hem = Stuff.Of("FFC84A", Finish.Silk);

    protected override Place Hips { get; } = Place.World.Turned(-14, 2, -4);
    protected override Place Chest => Place.World.Turned(-20, 10, 12) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var hold = Eyes + new Vector3(-13, -34, 19);
        body.Arm(1, hold + new Vector3(4, 0, 1.6f), new(1, -1, .3f), new(-1, .14f, 0), new(.1f, .16f, 1)).Relax(5, 5);
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-6, -50, 4), new(-1, 0, -.4f), new(0, -1, .1f), new(-1, 0, .2f)).Relax(16);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, 0), Hips.Front, Hips.Front);
        clay.IsBefore = true;
        Curtain(clay, hold);
        clay.IsBefore = false;
    }

    /// <summary>It hangs in folds, which gather where it is held by its edge.</summary>
    static void Curtain(Sculpture clay, Vector3 hold) => clay.Sheet(at => at.Y is > .985f or > .958f and < .976f ? _hem : at.Y > .95f ? _velvet.Fold : _velvet, (u, v) =>
    {
        // Runs from 110 above the hold to 130 below it.
        var y = 110 - 240 * u;
        // Is 1 at the hand's height and about .37 at 37 units above or below. It fades the pull
        // into the free-hanging cloth.
        var near = MathF.Exp(-y * y / 1400);
        var off = (1 - v) * (100 - 16 * near);
        // a hand lies flat on it
        var deep = 4.4f * float.Lerp(Vectors.Step(0, 9, off), Vectors.Step(13, 30, off), near);
        // The edge hangs 8 units further out except at the hand, where near cancels the shift.
        return hold + new Vector3(8 * (1 - near) - off, y, deep * MathF.Sin(off * (.62f + .14f * near) + .4f * MathF.Sin(y * .03f)));
    }, .4f, null, 80, 260);
}
