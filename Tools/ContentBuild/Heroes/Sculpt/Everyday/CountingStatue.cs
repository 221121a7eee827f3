using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing with one arm, and points at the windows that she counts.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(22, 6);

    protected override Place Hips { get; } = _view.Turned(6, 12, -6);
    protected override Place Chest => _view.Turned(-8, 16, 8) with { Origin = Hips.At(0, 30, 6) };
    protected override Vector3 Wind => new(-16, 4, -4);
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var rail = _view with { Origin = body.Chest.Origin + _view.Way(0, -13, 27) };
        clay.As(FigurePart.Ground, () => clay.Railing(rail));
        body.Arm(-1, rail.At(-2, 5, 1), _view.Way(-1, -.5f, .1f), _view.Way(1, -.05f, .1f), _view.Way(0, 1, .3f)).Relax(16, 4);
        body.Arm(1, body.Shoulder(1) + _view.Way(30, 15, 20), _view.Way(.4f, -1, -.1f), _view.Way(.1f, 1, -.1f), _view.Way(.6f, .1f, .8f)).Point();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 9, -86, 0), _view.Way(side * .2f, 0, 1), _view.Way(side * .3f, 0, 1));
    }
}
