using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leaps towards us, seen from the ground.</summary>
sealed class LeapingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear.Short())
{
    static readonly Place _view = Place.World.Turned(-8, -12);

    protected override Place Hips { get; } = _view.Turned(-22, 13, 20);
    protected override Place Chest => _view.Turned(22, 24, -24) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 10, -16);
    protected override float Hands => 1.22f;
    public override float Away => 112;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -100, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-17, 33, 19), _view.Way(-1, -.5f, 0), _view.Way(-.3f, 1, .1f), _view.Way(-.6f, .1f, -.8f)).Fist();
        body.Arm(1, body.Shoulder(1) + _view.Way(12, 38, 16), _view.Way(1, -.2f, -.2f), _view.Way(.1f, 1, .1f), _view.Way(.6f, .1f, -.8f)).Fist();
        body.Leg(1, Hips.Origin + _view.Way(10, -22, 44), _view.Way(1, .3f, .4f), _view.Way(.2f, 1, .3f));
        body.Leg(-1, Hips.Origin + _view.Way(-64, -34, -16), _view.Way(-.1f, -1, .8f), _view.Way(-.6f, -.8f, -.1f));
    }
}
