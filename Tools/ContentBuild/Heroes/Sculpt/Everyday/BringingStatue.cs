/*
 * Poses a standing figure that holds flowers in front with one hand and has the other behind its
 * neck. Both hands are placed from the eyes, the feet from the hips.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has brought flowers, a hand on his neck: nobody was to see him.</summary>
sealed class BringingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-18, 4, 7);
    protected override Place Chest => Place.World.Turned(14, 8, -8) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // One grip and one direction serve the hand and the flowers, so the stalks run through the
        // fist.
        var (grip, up) = (Eyes + new Vector3(17, -43, 25), new Vector3(.18f, 1, .5f).Unit());
        body.Hold(1, grip, up, 2.4f, new(1, -.7f, -.2f));
        clay.Flowers(Place.Along(grip, up, Vector3.UnitZ));
        // 17 behind the eyes, so the hand goes round the neck.
        body.Arm(-1, Eyes + new Vector3(-9, -13, -17), new(-1, .5f, .3f), new(1, .3f, -.2f), new(-.2f, .3f, -1)).Relax(20);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, side * 4), Hips.Front, Hips.Front);
    }
}
