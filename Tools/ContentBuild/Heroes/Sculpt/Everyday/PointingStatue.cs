using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing with one forearm, and counts windows over there with the other hand.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-4, 10);

    protected override Place Hips { get; } = _view.Turned(-14, 22, -8);
    protected override Place Chest => _view.Turned(-22, 26, 10) with { Origin = Hips.At(0, 28, 7) };
    protected override float Hands => 1.1f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var rail = _view with { Origin = Chest.At(0, -9, 22) };
        clay.Railing(rail);
        body.Arm(1, rail.At(5, 4.6f, 3), _view.Way(1, -.1f, -.1f), rail.Way(-1, -.04f, .2f), rail.Way(0, 1, .3f)).Relax(14, 5);
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-10, -3, 44), _view.Way(-.1f, -1, -.2f), _view.Way(-.6f, .5f, .65f), _view.Way(-.8f, -.1f, -.6f)).Point();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 10, -82, -20), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
