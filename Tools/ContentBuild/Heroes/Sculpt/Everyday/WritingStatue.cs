using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Her brush waits over a slip of paper that is still white.</summary>
sealed class WritingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -14)
{
    static readonly Stuff _paper = Stuff.Of("FFFDF4"), _edge = Stuff.Of("E8C05A"), _brush = Stuff.Of("C84A5A", Finish.Leather), _hair = Stuff.Of("2E2A48"),
        _gold = Stuff.Of("FFCB5A", Finish.Metal), _stone = Stuff.Of("4A4678", Finish.Leather), _ink = Stuff.Of("1E1C34", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var slip = table.To(0, .4f, 34).Turned(10);
        clay.Plate(_ => _paper, _edge, new(slip.Origin, slip.Right, -slip.Front, slip.Up), [(-7, -20), (7, -20), (7, 17), (4, 20), (-4, 20), (-7, 17)], .6f,
            .5f);
        var nib = slip.At(2, 3.4f, -6);
        var way = View.Way(.25f, 1, -.2f).Unit();
        clay.Tube(at => at.X < .16f ? _hair : at.X is < .2f or > .95f ? _gold : _brush, View.Front,
            [new(nib, .1f), new(nib + way * 2, .8f), new(nib + way * 5, 1), new(nib + way * 30, .8f)], null, 0, 60, 16);
        body.Hold(1, nib + way * 11, way, 1, View.Way(1, -.6f, 0));
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-9, -25, 7), View.Way(-1, -1, .3f), new(.25f, 1, .05f), new(-.5f, -.1f, .85f)).Pose(4, (50, 62, 28), (56, 66, 30),
            (62, 72, 34));
        clay.IsBefore = false;
        var well = table.To(36, 1, 34);
        clay.Ball(_stone, well, 9, 2.6f, 7);
        clay.Ball(_ink, well.To(0, 1.6f, 0), 6.4f, 1.4f, 4.8f);
    }
}
