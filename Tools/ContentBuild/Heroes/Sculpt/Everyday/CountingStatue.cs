using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing and counts windows with a finger.</summary>
sealed class CountingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -4);

    protected override Place Hips { get; } = _view.Turned(40, 0, -8);
    protected override Place Chest => _view.Turned(34, -4, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-16, 3, -4);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(34, 38, -21.5f), new(.8f, -1, .1f), new(.8f, 1, -.4f), new(-.4f, .4f, .8f)).Point();
        body.Arm(-1, body.Shoulder(-1) + new Vector3(4, -40, 26), new(-1, -.2f, -.2f), new(.9f, -.2f, .4f), new(-.1f, 1, .4f)).Relax(16);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 10, -86, 0), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
