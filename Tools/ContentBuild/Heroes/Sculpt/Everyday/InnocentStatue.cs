using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Strolls after somebody with both hands behind her head, and whistles.</summary>
sealed class InnocentStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 6);

    protected override Place Hips { get; } = _view.Turned(-26, -4, 9);
    protected override Place Chest => _view.Turned(-16, -4, -10) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Eyes + new Vector3(side * 13, -10, -14), new(side, -.6f, .5f), new(-side, .3f, 0), new(0, .2f, -1)).Relax(20, 5);
        body.Leg(1, Hips.Origin + _view.Way(3, -84, 14), _view.Way(-.2f, 0, 1), _view.Way(-.3f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-4, -80, -22), _view.Way(-.2f, 0, 1), _view.Way(-.3f, -.4f, 1));
    }
}
