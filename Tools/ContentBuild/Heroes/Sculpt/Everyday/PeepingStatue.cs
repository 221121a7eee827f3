using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans out from behind a curtain that he holds aside.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-4, 4, 24);
    protected override Place Chest => Place.World.Turned(-14, 12, 17) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var hand = body.Arm(1, Eyes + new Vector3(-11, -37, 16), new(1, -.9f, .1f), new(-1, -.05f, .1f), new(.05f, .35f, 1));
        clay.IsBefore = true;
        hand.Pose(4, (14, 38, 30), (16, 40, 30), (18, 42, 32), (22, 44, 32));
        body.Cuff(1);
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-24, -36, 2), new(-.3f, 0, -1), new(-.6f, -1, .1f), new(-1, .6f, .3f)).Relax(16);
        body.Stand();
    }
}
