/*
 * Poses a standing figure with one hand raised beside the face and the other arm low at the side,
 * hips and chest leaning opposite ways.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Poses before her mirror with two fingers in the air, and a hand on her hip.</summary>
sealed class MirroredStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-16, 2, 14);
    protected override Place Chest => Place.World.Turned(-4, 6, -12) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Just the raised arm and its fingers are made under this switch; it is cleared before the
        // lower arm and the legs.
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(17.5f, -19, 13), new(.6f, -1, -.1f), new(.08f, 1, .1f), new(.15f, .1f, -1))
            .Pose(11, (4, 6, 4), (4, 6, 4), (84, 92, 46), (86, 94, 48));
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-15, -46, 5), new(-1, .1f, -.6f), new(-.1f, -1, .1f), new(-1, .1f, .3f)).Relax(16);
        body.Stand();
    }
}
