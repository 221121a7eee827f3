using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in the grass and counts birds, of which the last one sits on his finger; we look down on him.</summary>
sealed class BirdwatchingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -30);

    protected override Place Hips { get; } = _view.Turned(10, 0, 6);
    protected override Place Chest => _view.Turned(-6, 2, -4) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 34.9f, 9);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(24.3f, .5f, 26), new(1, -1.5f, .1f), new(-.3f, 1, .25f), new(.5f, -.1f, .8f)).Point();
        clay.IsBefore = false;
        body.Arm(-1, Eyes + _view.Way(-18, -75, 2), _view.Way(-1, -.6f, 0), _view.Way(.5f, -1, .1f), _view.Way(-.1f, .1f, 1)).Relax(12, 7);
        body.Stand();
    }
}
