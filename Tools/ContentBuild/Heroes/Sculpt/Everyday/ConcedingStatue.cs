using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has let herself fall on the grass, and hopes that nobody noticed.</summary>
sealed class ConcedingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(18, 18);

    protected override Place Hips { get; } = _view.Turned(0, -14, -4);
    protected override Place Chest => _view.Turned(-8, -4, 8) with { Origin = Hips.At(0, 29, 1) };
    protected override bool IsSeated => true;
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(26, -4, 30), _view.Way(.8f, .6f, 1), _view.Way(-.2f, -.1f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(8, -4, 44), _view.Way(.1f, 1, .3f), _view.Way(.1f, .3f, 1));
        body.Lap();
        body.Arm(-1, Hips.Origin + _view.Way(-30, -6, -18), _view.Way(-1, 0, -.6f), _view.Way(-.5f, -.2f, -1), _view.Way(-.3f, 1, -.1f)).Relax(8, 12);
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(16, -15, 8), _view.Way(1, -.8f, .1f), new(-.3f, 1, -.1f), new(.6f, .1f, .8f)).Point();
        clay.IsBefore = false;
    }
}
