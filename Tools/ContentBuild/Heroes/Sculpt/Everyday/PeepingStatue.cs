using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans out from behind a curtain, and holds its edge.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-22, 2, 10);
    protected override Place Chest => Place.World.Turned(-26, 6, 14) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var hand = body.Arm(1, Eyes + new Vector3(-5, -37, 20), new(1, -.7f, .1f), new(-1, -.12f, .05f), new(-.1f, .35f, 1));
        clay.IsBefore = true;
        hand.Relax(16, 6);
        body.Cuff(1);
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-8, -48, 4), new(-1, 0, -.4f), -Vector3.UnitY, new(-1, 0, .3f)).Relax(18, 4);
        body.Stand();
    }
}
