/*
 * Poses a standing figure with both hands behind the head, 17 behind Eyes and 5 above.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Strolls beside a friend with both hands behind his head.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(8, 0, -4);
    protected override Place Chest => Place.World.Turned(14, -4, 4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // One call serves both arms, as side flips the sideways parts of the target and the
        // directions, so the two mirror each other.
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Eyes + new Vector3(side * 7, 5, -17), new(side, 1, .3f), new(-side, .2f, 0), new(0, 0, -1)).Relax(10);
        body.Stand();
    }
}
