/*
 * Poses a standing figure with both hands raised flat before her, one 6 units higher than the
 * other.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lays both palms on the glass before her.</summary>
sealed class PleadingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 6, 8);
    protected override Place Chest => Place.World.Turned(8, 14, -8) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 110;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        // Both hands share the depth of 20 and turn their backs to her, so the palms lie in one
        // upright plane.
        foreach (var (side, high) in new[] { (-1, -25), (1, -19) })
            body.Arm(side, Eyes + new Vector3(side * 13, high - 6, 20), new(side, -1, -.2f), new(side * .12f, 1, .05f), new(0, .05f, -1)).Relax(4, 10);
        clay.IsBefore = false;
        body.Stand();
    }
}
