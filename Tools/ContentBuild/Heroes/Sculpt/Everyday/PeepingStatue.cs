using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has wrapped himself in a curtain, and only his head comes out.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-4, 4, 4);
    protected override Place Chest => Place.World.Turned(-6, 10, 4) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var (side, aside) in new[] { (-1, -6f), (1, 6) })
        {
            var hand = body.Arm(side, Eyes + new Vector3(aside, -27, 9), new(side, -1, -.2f), new(side * .1f, .3f, .95f), new(-side, .1f, .1f));
            hand.IsBehindEdge = true;
            clay.IsBefore = true;
            hand.Pose(8, (56, 52, 14), (58, 52, 14), (60, 52, 16), (64, 50, 18));
            clay.IsBefore = false;
        }
        body.Stand();
    }
}
