using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Dashes at us, with one fist before him and one elbow behind. Bare elbows would be stumps so near to us.</summary>
sealed class DashingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long } })
{
    protected override Place Hips { get; } = Place.World.Turned(-22, 26, 14);
    protected override Place Chest => Place.World.Turned(18, 44, -18) with { Origin = Hips.At(0, 28, 9) };
    protected override Vector3 Wind => new(-24, 12, -20);
    protected override float Hands => 1.2f;
    public override float Away => 108;
    public override Place? StandsOn => Place.World with { Origin = Hips.Origin + new Vector3(0, -54, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-8, -1, 32), new(-.6f, -1, -.5f), new(.25f, 1, .3f), new(-.8f, .1f, .6f)).Fist();
        body.Arm(1, body.Shoulder(1) + new Vector3(28, -2, 4), new(.8f, -.3f, -1), new(-.2f, .3f, 1), new(.9f, .2f, .3f)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(14, -43, 41), new(.5f, .6f, .8f), new(.3f, .08f, 1));
        body.Leg(-1, Hips.Origin + new Vector3(-50, -42, -12), new(-.1f, -1, .5f), new(-.5f, -.6f, -.3f));
    }
}
