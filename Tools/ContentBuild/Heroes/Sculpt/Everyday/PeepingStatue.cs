/*
 * Poses a standing figure with both hands up before the face at unequal heights, one 17.5 and the
 * other 24 below the eyes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Looks out between two curtains, and holds both of them back.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-4, 4, 4);
    protected override Place Chest => Place.World.Turned(-6, 10, 4) with { Origin = Hips.At(0, 30, 2) };
    protected override Vector2 Shrug => new(4, 4);
    public override float Away => 100;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // their shadows would be stains on his bow
        clay.IsLight = true;
        foreach (var (side, aside, high, up) in new[] { (-1, -5.8f, -17.5f, .15f), (1, 5, -24, .2f) })
        {
            // The arm is made before the switch is set and its fingers after, so the two steps
            // must stay apart for the fingers alone to be affected.
            var hand = body.Arm(side, Eyes + new Vector3(aside, high, 13), new(side * .2f, -1, -.2f), new(side * .1f, .3f + up, .95f), new(-side, .1f, .1f));
            clay.IsBefore = true;
            hand.Pose(4, (38, 62, 22), (41, 64, 22), (45, 66, 24), (50, 68, 26));
            clay.IsBefore = false;
        }
        clay.IsLight = false;
        body.Stand();
    }
}
