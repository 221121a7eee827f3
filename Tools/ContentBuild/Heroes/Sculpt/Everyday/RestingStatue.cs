using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a wall, a hand on the headphones, and hears nobody.</summary>
sealed class RestingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-24, 24);
    static readonly Stuff _stone = Stuff.Of("D4D0EE"), _edge = Stuff.Of("9A94CC");

    protected override Place Hips { get; } = _view.Turned(0, 8, 0);
    protected override Place Chest => _view.Turned(10, 20, 4) with { Origin = Hips.At(0, 28, 5) };
    protected override bool IsSeated => true;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.At(0, -11, 0) };
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, seat.At(side * 5 + 2, -38 + side * 3, 26 + side * 3), _view.Way(side * .1f, .5f, 1), _view.Way(side * .15f, -.3f, 1));
        body.Lap();
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(21, -17, -4), _view.Way(.8f, -.6f, .5f), new(-.05f, 1, 0), new(1, .1f, .3f)).Pose(8, (14, 20, 10), (12, 18, 10),
            (14, 20, 12), (18, 24, 14));
        clay.IsBefore = false;
        body.Arm(-1, seat.At(-3, 24, 27), _view.Way(-1, -.2f, 0), _view.Way(1, -.1f, .4f), _view.Way(0, 1, .2f)).Pose(4, (10, 14, 8), (12, 16, 8), (14, 18, 8));
        clay.As(FigurePart.Ground, () => clay.Table(seat.To(0, 0, -46), _stone, _edge, 170, 58));
    }
}
