using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks away from us beside a friend, with an arm round him.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -4);

    protected override Place Hips { get; } = _view.Turned(168, 0, -5);
    protected override Place Chest => _view.Turned(156, 2, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, 0);
    public override Vector3 Eyes => Chest.At(0, 26.5f, 1) + new Vector3(5, 8.4f, 2);
    public override bool IsTurnedAway => true;
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(41, 6, 10), new(.1f, -1, .3f), new(1, -.25f, .1f), new(0, .5f, 1)).Relax(14, 7);
        body.Arm(1, body.Shoulder(1) + new Vector3(-22, -40, 14), new(-1, 0, .3f), new(-.3f, -1, .2f), new(-.6f, .1f, 1)).Relax(20, 8);
        body.Leg(-1, Hips.Origin + new Vector3(8, -82, 24), new(.1f, 0, -1), new(.1f, -.8f, -1));
        body.Leg(1, Hips.Origin + new Vector3(-8, -86, -24), new(-.1f, 0, -1), new(-.1f, 0, -1));
    }
}
