/*
 * Poses a seated figure on a stone step, with a strip of lettered paper in one hand and the other
 * hand near the lap. The step is placed from the hips, so it follows them. The paper hangs from
 * the point that Pinch returns, so that arm has to be posed before the paper is made.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a step and holds out a slip of paper with the words for which there is no voice.</summary>
sealed class GreetingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(6, 14);
    static readonly Stuff _paper = Stuff.Of("FFFCF4"), _ink = Stuff.Of("3A3058"), _stone = Stuff.Of("B8B4E0"), _side = Stuff.Of("7A78B8");
    static readonly Inscription _words = new("お日柄もよく");

    protected override Place Hips { get; } = _view.Turned(30, 4);
    protected override Place Chest => _view.Turned(46, 34, 6) with { Origin = Hips.At(1, 28, 7) };
    protected override bool IsSeated => true;
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.Origin + _view.Way(0, -11, 10) };
        // The feet are not mirrored: side -1 gets 16 aside and 40 forward, side 1 gets 28 and 28.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(22 + side * 6, -40, 34 - side * 6), _view.Way(.6f, .7f, 1), _view.Way(.7f, -.1f, 1));
        body.Lap();
        clay.As(FigurePart.Ground, () => clay.Plank(_stone, _side, new(seat.At(0, -7, -24), seat.Right, -seat.Front, seat.Up), 240, 36, 6));

        var slip = body.Arm(1, body.Shoulder(1) + new Vector3(28, -18, 28), new(.1f, -1, -.4f), new(.75f, -.35f, .5f), new(-.1f, .8f, .5f)).Pinch();
        var paper = Place.Along(slip, new(-.12f, 1, -.1f), new(-.1f, .1f, 1));
        // u runs down the paper and v across it. It reaches from 1.5 above the fingers to 29.5
        // below them, 8 wide, and bulges by up to 1.2 near its middle. Shows takes across before
        // down, hence the swapped Y and X.
        clay.Sheet(at => _words.Shows(at.Y, at.X) ? _ink : _paper, (u, v) =>
            paper.At((v - .5f) * 8, 1.5f - u * 31, 1.2f * MathF.Sin(u * 3)), .2f, null, 300, 90);
        body.Arm(-1, Hips.Origin + _view.Way(8, 19, 38), _view.Way(-1, -.2f, .3f), _view.Way(.9f, -.1f, .4f), _view.Way(0, 1, .2f)).Relax(10, 5);
    }
}
