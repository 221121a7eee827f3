using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a wall like a thinker of bronze, and has his logbook on the other knee.</summary>
sealed class SunsetStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 10), _way = _view.Turned(30);
    static readonly Stuff _cover = Stuff.Of("2E7AD8", Finish.Leather), _edge = Stuff.Of("1E4A98", Finish.Leather),
        _label = Stuff.Of("FFFCF4") with { Kind = "label" }, _ink = Stuff.Of("3A3470") with { Kind = "label" },
        _stone = Stuff.Of("FFDCBC"), _wall = Stuff.Of("D89A9A"), _side = Stuff.Of("A8708A");
    static readonly Inscription _entry = Inscription.Across(14, 8, 2.7f, "対象：夕日", "目的：なし");

    protected override Place Hips { get; } = _view.Turned(30, 4, 0);
    protected override Place Chest => _view.Turned(34, 42, 4) with { Origin = Hips.At(0, 27, 9) };
    protected override bool IsSeated => true;
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var near = body.Leg(-1, Hips.Origin + _way.Way(-10, -42, 40), _way.Way(-.2f, 1, .8f), _way.Way(-.2f, -.1f, 1));
        var far = body.Leg(1, Hips.Origin + _way.Way(10, -37, 48), _way.Way(.2f, 1, .8f), _way.Way(.2f, .1f, 1));
        var chin = Eyes + new Vector3(4, -12, 7);
        clay.IsBefore = true;
        body.Arm(1, chin + new Vector3(3, -10, 2), far - body.Shoulder(1), new(-.45f, 1, 0), new(.5f, .2f, .8f)).Fist();
        clay.IsBefore = false;
        var book = _view.Turned(14, -24, -6) with { Origin = near + _way.Way(-4, 9, 8) };
        clay.Plate(at => MathF.Abs(at.X) < 7.5f && at.Y is > -3 and < 7.5f ? _entry.Shows(at.X, at.Y - 2.2f) ? _ink : _label : _cover, _edge, book,
            [(-10, -13), (10, -13), (10, 13), (-10, 13)], 1.2f, .3f);
        body.Arm(-1, book.At(-15.5f, -10.5f, 2.4f), _view.Way(-1, -.5f, .2f), book.Way(1, .05f, .1f), book.Front)
            .Pose(5, (6, 14, 6), (8, 16, 8), (11, 19, 10), (16, 24, 12));
        var top = _view with { Origin = Hips.Origin + _way.Way(0, -12, 8) };
        clay.As(FigurePart.Ground, () =>
        {
            clay.Plank(_wall, _side, new(top.At(0, -60, 0), top.Right, top.Up, top.Front), 190, 52, 14.4f);
            for (var x = -3; x < 4; x++) clay.Plank(_stone, _side, new(top.At(x * 58 + 20, -5, 0), top.Right, top.Up, top.Front), 29.4f, 5, 15);
        });
    }
}
