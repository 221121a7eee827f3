using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has drawn two curtains apart, and only his head and fists come out.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-4, 4, 4);
    protected override Place Chest => Place.World.Turned(-6, 10, 4) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var (side, high) in new[] { (-1, -29.6f), (1, -25.4f) })
        {
            var (grip, edge) = (Eyes + new Vector3(side * 8.8f, high, 12), new Vector3(side * .2f, 1, 0));
            var fist = StatueHand.Round(grip, edge, 1.5f, grip + new Vector3(side * 3, -6, -25), side);
            var hand = body.Arm(side, fist.Origin, new(side, -1, -.2f), fist.Up, fist.Front);
            clay.IsBefore = true;
            hand.Grip(grip, edge, 1.5f);
            clay.IsBefore = false;
        }
        body.Stand();
    }
}
