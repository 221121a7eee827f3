using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on the back of a chair that he has mended, and offers it to us. A cat was faster.</summary>
sealed class InvitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-12, 12);

    protected override Place Hips { get; } = _view.Turned(10, 12, -5);
    protected override Place Chest => _view.Turned(-4, 30, 6) with { Origin = Hips.At(0, 28, 8) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.Origin + _view.Way(2, -36, 74) };
        var back = seat.To(0, 46, -47);
        clay.As(FigurePart.Ground, () => clay.Bench(seat, 25));
        clay.Cat(seat.To(-2, 0, -19), Tone.Hex("F4F0FF"));
        body.Arm(1, back.At(2, 3, 4), _view.Way(1, .1f, .1f), _view.Way(-1, -.25f, .3f), _view.Way(0, .8f, .6f)).Pose(6, (16, 20, 12), (18, 24, 14),
            (22, 26, 14), (26, 30, 16));
        body.Arm(-1, back.At(-22, 20, 14), _view.Way(-1, -.8f, 0), _view.Way(-.15f, 1, .1f), _view.Way(.1f, .1f, -1)).Pose(14, (4, 8, 5), (2, 6, 4),
            (5, 10, 6), (9, 14, 8));
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 14, -86, side * -6), _view.Way(side * .2f, 0, 1), _view.Way(side * .3f, 0, 1));
    }
}
