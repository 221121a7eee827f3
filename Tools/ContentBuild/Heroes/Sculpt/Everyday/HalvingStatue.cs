/*
 * Poses a standing figure with half a bun in each hand. Each half is placed from the eyes and its
 * hand from the half, so moving a half takes the hand along.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives us the larger half, and cannot take his eyes off it.</summary>
sealed class HalvingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 4, 5);
    protected override Place Chest => Place.World.Turned(-22, 14, -7) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 110;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The given half is larger, 9.4 against 6.6, and 25 further forward than the kept one.
        var given = Place.World.Turned(-62, 10, 4) with { Origin = Eyes + new Vector3(10, -26, 40) };
        clay.HalfBun(given, 9.4f);
        // This offset is in the world's axes, so turning the half leaves the hand where it is, and
        // another size needs another offset.
        body.Arm(1, given.Origin + new Vector3(10, -8.2f, -4), new(1, -.8f, -.1f), new(-1, .04f, .5f), new(.05f, -1, .1f)).Relax(8, 7);
        var kept = Place.World.Turned(60, 10, -4) with { Origin = Eyes + new Vector3(-14, -27, 15) };
        clay.HalfBun(kept, 6.6f);
        body.Arm(-1, kept.Origin + new Vector3(-8, -6.4f, -3), new(-1, -.9f, .1f), new(1, .04f, .5f), new(-.05f, -1, .1f)).Relax(10, 6);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
