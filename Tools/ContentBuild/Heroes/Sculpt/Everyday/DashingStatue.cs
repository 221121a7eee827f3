using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs at us as if the shop were about to shut.</summary>
sealed class DashingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-20, 8);

    protected override Place Hips { get; } = _view.Turned(20, 10, 6);
    protected override Place Chest => _view.Turned(-20, 18, -8) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => _view.Way(4, 6, -18);
    public override float Away => 105;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -53, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(2, -15, 33), _view.Way(1, -1, .1f), _view.Way(-.5f, .8f, .5f), _view.Way(.6f, .2f, .7f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-18, -30, -8), _view.Way(-.7f, .3f, -1), _view.Way(.1f, -.6f, 1), _view.Way(-1, .1f, 0)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(-6, -46, 24), _view.Way(-.2f, .6f, 1), _view.Way(-.1f, .1f, 1));
        body.Leg(1, Hips.Origin + _view.Way(20, -58, -46), _view.Way(.3f, -.5f, 1), _view.Way(.2f, -1, -.1f));
    }
}
