/*
 * Poses a standing figure with one hand at the hip and the other before the face, the first
 * measured from Hips and the second from Eyes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Looks into a mirror, puts a last lock in its place, and is content.</summary>
sealed class PreeningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(14, 2, -6);
    protected override Place Chest => Place.World.Turned(8, 14, 6) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, Hips.At(-19, 15, 5), new(-1, .1f, -.3f), new(.7f, -.7f, .3f), new(-.2f, .3f, .9f)).Relax(14);
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(17, -22, 12), new(1, -1, -.1f), new(-.12f, 1, .1f), new(.2f, .1f, -1))
            .Pose(9, (2, 4, 2), (2, 4, 2), (80, 92, 50), (84, 94, 50));
        clay.IsBefore = false;
        // The ankles are set in world axes below the hips, 18 apart, so the turn of the hips does
        // not swing them round.
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }
}
