using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing, and counts the windows on the other side.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -4);

    protected override Place Hips { get; } = _view.Turned(64, -4, -4);
    protected override Place Chest => _view.Turned(74, 14, -3) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-16, 5, 0);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(37, 22, 18), new(.3f, -1, .2f), new(.6f, .8f, .05f), new(-.5f, .4f, .75f)).Point();
        body.Arm(-1, body.Shoulder(-1) + new Vector3(30, -26, 8), new(-.2f, -1, .2f), new(1, .1f, -.2f), new(.1f, 1, .3f)).Relax(20);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 6 - 8, -86, side * -9), _view.Way(1, 0, .4f), _view.Way(1, 0, .3f));
    }
}
