using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Takes a crossing in one leap, seen from the ground.</summary>
sealed class LeapingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -14);

    protected override Place Hips { get; } = _view.Turned(-34, 14, 16);
    protected override Place Chest => _view.Turned(14, 20, -14) with { Origin = Hips.At(0, 29, 6) };
    protected override Vector3 Wind => new(-16, 8, -18);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-16, 21, 28), new(-.8f, -.7f, .2f), new(-.1f, 1, .25f), new(-.3f, .2f, -1)).Fist();
        body.Arm(1, body.Shoulder(1) + new Vector3(30, -22, -10), new(.6f, .2f, -1), new(.8f, -.2f, .5f), new(.2f, 1, 0)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(44, -38, 30), new(.7f, 1, .6f), new(.8f, .35f, .7f));
        body.Leg(-1, Hips.Origin + new Vector3(-52, -50, -34), new(-.1f, -.4f, 1), new(-.5f, -.9f, 0));
    }
}
