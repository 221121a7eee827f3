using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Floats with open arms, to which everything comes back. We look up at her.</summary>
sealed class GatheringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-6, -14);

    protected override Place Hips { get; } = _view.Turned(-14, 4, 8);
    protected override Place Chest => _view.Turned(8, -6, -8) with { Origin = Hips.At(0, 30, 1) };
    /// <summary>Her skirt hangs along her legs, which come towards us.</summary>
    protected override Vector3 Wind => new(-5, 3, 24);
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-42, 2, 22), _view.Way(-.4f, -1, -.2f), _view.Way(-.8f, .7f, .3f), _view.Way(-.3f, -.7f, -.7f)).Relax(12, 9);
        body.Arm(1, body.Shoulder(1) + _view.Way(40, 26, 16), _view.Way(.6f, -1, -.2f), _view.Way(.6f, 1, .2f), _view.Way(.5f, -.4f, -.8f)).Relax(12, 9);
        body.Leg(-1, Hips.Origin + _view.Way(-6, -88, -4), _view.Way(-.2f, 0, 1), _view.Way(-.1f, -.8f, .6f));
        body.Leg(1, Hips.Origin + _view.Way(9, -83, -16), _view.Way(.2f, 0, 1), _view.Way(.1f, -1, .1f));
    }
}
