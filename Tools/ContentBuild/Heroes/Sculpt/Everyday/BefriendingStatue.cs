using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has laid an arm round a smaller friend, behind whose neck it runs; the hand comes down over the far shoulder.</summary>
sealed class BefriendingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Kind = JacketKind.Stand, Sleeves = SleeveKind.Long, Details = JacketDetail.None } })
{
    protected override Place Hips { get; } = Place.World.Turned(-16, 2, 3);
    protected override Place Chest => Place.World.Turned(-24, 12, -14) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => base.Eyes + new Vector3(-1, 3.4f, 0);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var hand = body.Arm(-1, Eyes + new Vector3(-48.5f, -20.5f, 14), new(-.4f, 1, -.6f), new(.2f, -1, .2f), new(-.3f, .3f, 1));
        clay.IsBefore = true;
        body.Cuff(-1);
        hand.Pose(5, (30, 38, 20), (32, 40, 20), (34, 42, 22), (38, 44, 24));
        clay.IsBefore = false;
        body.Hang(1);
        body.Stand();
    }
}
