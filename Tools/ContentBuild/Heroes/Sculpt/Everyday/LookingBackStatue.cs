/*
 * Poses a figure seen from behind whose head is turned back to us. As the body is turned by 160
 * degrees, its sides are swapped on the picture: side -1 has positive X offsets and side 1
 * negative ones.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Was about to go, and looks back at us over a shoulder.</summary>
sealed class LookingBackStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(160, 0, -5);
    protected override Place Chest => Place.World.Turned(136, -3, 6) with { Origin = Hips.At(0, 30, 0) };
    protected override Vector3 Wind => new(-16, 5, 4);
    /// <summary>
    /// The first part follows the chest, while the second is fixed in the world, so the head does
    /// not swing round with the body. The raised hand is placed from here.
    /// </summary>
    public override Vector3 Eyes => Chest.At(0, 26.5f, 0) + new Vector3(2, 8.4f, 6);
    public override bool IsTurnedAway => true;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(24, -17, 4), new(.7f, -1, .2f), new(-.3f, 1, .15f), new(.5f, .1f, .8f))
            .Pose(7, (8, 14, 8), (12, 18, 10), (18, 24, 12), (24, 30, 14));
        clay.IsBefore = false;
        body.Arm(1, body.Shoulder(1) + new Vector3(-16, -46, -14), new(-1, 0, .3f), new(-.2f, -1, 0), new(-1, 0, .3f))
            .Pose(4, (12, 18, 10), (14, 20, 10), (18, 24, 12), (22, 26, 14));
        body.Leg(-1, Hips.Origin + new Vector3(10, -88, 8), new(.2f, 0, -1), new(.4f, 0, -1));
        body.Leg(1, Hips.Origin + new Vector3(-12, -84, -24), new(-.1f, 0, -1), new(-.1f, 0, -1));
    }
}
