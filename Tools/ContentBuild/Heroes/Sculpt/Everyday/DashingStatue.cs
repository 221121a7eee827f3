using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Dashes past us with a fist in front, seen from below the knee.</summary>
sealed class DashingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(52, -4);

    protected override Place Hips { get; } = _view.Turned(10, 20, 10);
    protected override Place Chest => _view.Turned(-26, 28, 6) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 6, -14);
    protected override float Hands => 1.12f;
    public override float Away => 118;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -92, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(8, -12, 34), _view.Way(1, -.8f, -.2f), _view.Way(-.2f, .7f, .7f), _view.Way(.9f, .2f, .4f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-26, -20, -18), _view.Way(-.4f, .2f, -1), _view.Way(-.3f, -.8f, .5f), _view.Way(-1, .2f, .2f)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(-9, -44, 50), _view.Way(0, .8f, 1), _view.Way(-.1f, .75f, 1));
        body.Leg(1, Hips.Origin + _view.Way(9, -46, -62), _view.Way(0, -1, .4f), _view.Way(0, -1, -.5f));
    }
}
