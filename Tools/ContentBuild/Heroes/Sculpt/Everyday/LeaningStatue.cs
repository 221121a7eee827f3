using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans back with both elbows on a railing, and has time.</summary>
sealed class LeaningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(18, 4);

    protected override Place Hips { get; } = _view.Turned(6, -10, -6);
    protected override Place Chest => _view.Turned(-6, -4, 7) with { Origin = Hips.At(0, 30, -3) };
    protected override Vector3 Wind => new(-14, 4, -4);
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.Railing(_view with { Origin = Hips.Origin + _view.Way(0, 26, -21) }));
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-17, -29, 5), _view.Way(-.7f, -.2f, -1), _view.Way(.1f, -1, .4f), _view.Way(-.5f, .3f, .8f)).Relax(18, 5);
        body.Arm(1, body.Shoulder(1) + _view.Way(15, -30, 8), _view.Way(.7f, -.2f, -1), _view.Way(-.1f, -1, .3f), _view.Way(.6f, .3f, .7f)).Relax(18, 4);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 9, -84, 16 - side * 6), _view.Way(side * .2f, 0, 1), _view.Way(side * .3f, 0, 1));
    }
}
