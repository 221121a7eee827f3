/*
 * Poses a standing figure who leans forward over a railing and writes in a book. The railing is
 * hung from the chest, and book and hands are placed from the railing, so a change to the chest
 * carries them along. The legs are set from the hips, with the feet behind them.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a rail above us with a notebook.</summary>
sealed class RailStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(20, -18);
    static readonly Stuff _iron = Stuff.Of("4A5AA0", Finish.Leather), _cover = Stuff.Of("3E7FD0", Finish.Leather), _page = Stuff.Of("FFFDF4"),
        _line = Stuff.Of("B8C4E8"), _pen = Stuff.Of("FFC23A", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-4, 14, -3);
    protected override Place Chest => _view.Turned(6, 30, 5) with { Origin = Hips.At(0, 29, 8) };
    protected override Vector3 Wind => new(-14, 4, -6);
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var rail = _view with { Origin = body.Chest.At(0, -13, 15) };
        // The upper bar has radius 3 and lies 3 down, so its top is at height 0 for what rests on
        // it.
        foreach (var (down, thick) in new[] { (3f, 3f), (44, 1.7f) })
            clay.Tube(_iron, rail.Front, [new(rail.At(-170, -down, 0), thick), new(rail.At(0, -down, 0), thick), new(rail.At(170, -down, 0), thick)], null, 0,
                12, 20);
        // Seventeen posts begin inside the upper bar, pass the lower one at 44 and go on down to
        // 110.
        for (var x = -160; x <= 160; x += 20)
            clay.Tube(_iron, rail.Front, [new(rail.At(x, -4, 0), 1.1f), new(rail.At(x, -44, 0), 1.1f), new(rail.At(x, -110, 0), 1.1f)], null, 0, 8, 12);

        var book = new Place(rail.At(-8, 9, 16), _view.Right, _view.Up, _view.Front).Turned(-12, -38, 6);
        clay.Plate(_ => _cover, _cover, book, [(-11, -14), (11, -14), (11, 14), (-11, 14)], .9f, .5f);
        body.Arm(-1, rail.At(-21, 3, 10), _view.Way(-1, -.2f, -.4f), _view.Way(.8f, .1f, .55f), _view.Way(-.1f, -1, .3f)).Pose(6, (20, 30, 16), (22, 32, 16),
            (26, 34, 18));
        var write = rail.At(13, 12, 8);
        body.Arm(1, write, _view.Way(1, -.4f, -.3f), _view.Way(-.75f, .2f, .5f), _view.Way(.3f, .9f, .4f)).Pose(3, (46, 40, 18), (50, 46, 20), (62, 60, 30),
            (70, 66, 34));
        // The nib is measured from the writing wrist, so pen and hand move together.
        var nib = write + _view.Way(-10, 1, 9);
        clay.Tube(_pen, _view.Front, [new(nib, .2f), new(nib + _view.Way(.8f, 2, -.4f), .8f), new(nib + _view.Way(7, 15, -4), .8f)], null, 0, 16, 14);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 9, -86, -12), _view.Way(0, 0, 1), _view.Way(side * .2f, 0, 1));
    }
}
