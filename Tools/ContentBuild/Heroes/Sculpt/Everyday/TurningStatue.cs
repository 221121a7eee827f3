using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Was walking away from us, and looks round because somebody called.</summary>
sealed class TurningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -4);

    protected override Place Hips { get; } = _view.Turned(158, 0, -6);
    protected override Place Chest => _view.Turned(130, -4, 8) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-20, 8, 6);
    public override Vector3 Eyes => Chest.At(0, 26.5f, 1) + new Vector3(5, 8.4f, 6);
    public override bool IsTurnedAway => true;
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, Hips.Origin + new Vector3(23, 10, 6), new(1, -.1f, .6f), new(-.6f, -.5f, -.5f), new(.3f, .2f, .9f)).Relax(8, 13);
        body.Arm(1, body.Shoulder(1) + new Vector3(-34, -22, 4), new(-.3f, -1, .4f), new(-1, .1f, .1f), new(-.1f, .9f, .3f)).Relax(8, 13);
        body.Leg(-1, Hips.Origin + new Vector3(10, -88, 4), new(.3f, 0, -1), new(.3f, 0, -1));
        body.Leg(1, Hips.Origin + new Vector3(-20, -78, 20), new(-.2f, 0, -1), new(-.2f, -.8f, -.6f));
    }
}
