using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits at the left end of a bench and strokes the cat that keeps the other seat.</summary>
sealed class BenchStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-20, 22);

    protected override Place Hips { get; } = _view.Turned(8, -4, 3);
    protected override Place Chest => _view.Turned(22, 14, 12) with { Origin = Hips.At(1, 29, 3) };
    protected override bool IsSeated => true;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.At(0, -10, 12) };
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, seat.At(side * 5 - (side < 0 ? 2 : 0), -38, 24 - side * 4), _view.Way(side * .12f, .5f, 1), _view.Way(side * .2f, -.15f, 1));
        body.Lap();
        var cat = seat.To(42, 0, -12);
        clay.Cat(cat.Turned(-14), Tone.Hex("4A4488"));
        body.Arm(1, cat.At(-15, 17, 1), new(.2f, -1, -.6f), cat.Way(1, -.12f, .1f), cat.Way(.12f, 1, .1f)).Pose(5, (10, 14, 8), (12, 16, 8), (14, 18, 10),
            (16, 20, 10));
        body.Arm(-1, seat.At(-8, 23, 22), _view.Way(-1, -.3f, -.1f), _view.Way(.9f, -.1f, .5f), _view.Way(0, 1, .3f)).Pose(4, (8, 12, 8), (10, 14, 8),
            (12, 16, 8));
        clay.As(FigurePart.Ground, () => clay.Bench(seat.To(24, 0, 1), 62));
    }
}
