using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing with his chin on his hand, looks at the evening, and has his logbook with him.</summary>
sealed class SunsetStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-6, 10);
    static readonly Stuff _cover = Stuff.Of("2E7AD8", Finish.Leather), _edge = Stuff.Of("1E4A98", Finish.Leather),
        _label = Stuff.Of("FFFCF4") with { Kind = "label" }, _ink = Stuff.Of("3A3470") with { Kind = "label" };
    static readonly Inscription _entry = Inscription.Across(14, 8, 2.7f, "対象：夕日", "目的：なし");

    protected override Place Hips { get; } = _view.Turned(24, 22, -6);
    protected override Place Chest => _view.Turned(18, 28, 9) with { Origin = Hips.At(0, 28, 7) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var chin = Eyes + new Vector3(3, -11.5f, 8);
        // the shadow of his fist would lie on the logbook as a stain
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(1, chin + new Vector3(5, -10, 3), _view.Way(.5f, -1, .5f), new(-.3f, 1, 0), new(.5f, .1f, .8f)).Fist();
        (clay.IsBefore, clay.IsLight) = (false, false);
        var rail = _view with { Origin = clay.Arms[1].Elbow + _view.Way(-20, -2.6f, 0) };
        clay.Railing(rail);
        var book = _view.Turned(10, -12, -8) with { Origin = rail.At(-6, 13, 2) };
        clay.Plate(at => MathF.Abs(at.X) < 7.5f && at.Y is > -3 and < 7.5f ? _entry.Shows(at.X, at.Y - 2.2f) ? _ink : _label : _cover, _edge, book,
            [(-10, -13), (10, -13), (10, 13), (-10, 13)], 1.2f, .3f);
        // he holds it from the side, with his fingers before it
        body.Arm(-1, book.At(-15.5f, -10.5f, 2.4f), _view.Way(-1, -.5f, .2f), book.Way(1, .05f, .1f), book.Front)
            .Pose(5, (6, 14, 6), (8, 16, 8), (11, 19, 10), (16, 24, 12));
        // his feet are further from the railing than his chest, and his coat hangs free before them
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 10, -82, -24), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
