using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Counts the windows on the other side of a street, and has found the one that matters.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -4);

    protected override Place Hips { get; } = _view.Turned(10, 0, -5);
    protected override Place Chest => _view.Turned(22, 4, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-16, 5, 0);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(25, 23, 32), new(.3f, -1, .1f), new(.75f, .66f, .1f), new(-.4f, .4f, .85f)).Point();
        body.Arm(-1, Chest.At(-8, -1, 19), new(-1, -.8f, 0), Chest.Way(.8f, .45f, .05f), Chest.Way(-.1f, .1f, 1)).Relax(30, 4);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 6 - 8, -86, side * -9), _view.Way(1, 0, .4f), _view.Way(1, 0, .3f));
    }
}
