/*
 * Poses a standing figure with one raised fist, the other arm hanging, and hips and chest turned
 * against each other.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lifts the fist that has won.</summary>
sealed class WinningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 2, 6);
    protected override Place Chest => Place.World.Turned(20, -4, -12) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 100;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        // Measured from the shoulder: 23 above it and 36 nearer to the lens, hence made while
        // IsBefore is set.
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-4, 23, 36), new(-.6f, -1, -.2f), new(.05f, 1, .1f), new(-.4f, 0, -1)).Fist();
        clay.IsBefore = false;
        body.Hang(1);
        body.Stand();
    }
}
