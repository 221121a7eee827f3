using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in the grass and counts on a finger what flies above him.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -30);

    protected override Place Hips { get; } = _view.Turned(-12, 0, 6);
    protected override Place Chest => _view.Turned(8, 2, -6) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 34.9f, 9);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(14, 16, 40), _view.Way(1, -.6f, -.2f), _view.Way(-.1f, 1, .42f), _view.Way(.4f, .2f, -1)).Point();
        body.Arm(-1, Eyes + _view.Way(-20, 4, -18), _view.Way(-1, .2f, .1f), _view.Way(1, .6f, 0), _view.Way(0, 0, -1)).Relax(12);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
