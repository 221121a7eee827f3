/*
 * Poses a hero in mid-turn who reaches far out with one arm and keeps the other hand at the chest.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come running to the door, and holds out a hand.</summary>
sealed class ComingOutStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(26, 6, 6);
    /// <summary>
    /// Only the axes come from Turned; the origin is 30 up in the hips' own axes, so tilting them
    /// carries the chest along.
    /// </summary>
    protected override Place Chest => View.Turned(32, 12, 12) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + View.Way(40, -10, 22), View.Way(0, -1, -.1f), View.Way(1, .2f, .2f), View.Way(.1f, -.9f, -.5f)).Relax(9, 9);
        body.Arm(-1, Chest.At(-2, 6, 15), View.Way(-1, -.7f, .1f), Chest.Way(1, .45f, 0), Chest.Way(0, .1f, 1)).Relax(10, 5);
        body.Stand();
    }
}
