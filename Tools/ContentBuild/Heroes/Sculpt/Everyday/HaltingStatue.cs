using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops us with one hand, and with the other those who are smaller.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 8);

    protected override Place Hips { get; } = _view.Turned(-16, 8, -10);
    protected override Place Chest => _view.Turned(4, 20, 14) with { Origin = Hips.At(0, 29, 4) };
    protected override float Hands => 1.1f;
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(0, 10, 36), _view.Way(-.45f, -1, -.1f), _view.Way(-.15f, 1, .1f), _view.Way(-.1f, .1f, -1)).Wave(7);
        body.Arm(1, body.Shoulder(1) + _view.Way(21, -29, 24), _view.Way(.8f, -.3f, -.6f), _view.Way(.9f, .05f, .3f), _view.Way(-.1f, 1, .3f)).Relax(5, 8);
        body.Stand();
    }
}
