/*
 * Poses a leaning figure with one hand stretched out to us and the other arm hanging. A jacket
 * gets a stand collar and long sleeves; a costume without one stays without.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans against a friend, and holds out two fingers to us.</summary>
sealed class LeaningStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket is { } jacket ? jacket with { Kind = JacketKind.Stand, Sleeves = SleeveKind.Long } : null })
{
    protected override Place Hips { get; } = Place.World.Turned(12, 2, -4);
    protected override Place Chest => Place.World.Turned(20, 6, 8) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => 1.15f;
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2, 0);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Two fingers bend by 5 degrees at most and stay straight, the other two by up to 94 and
        // fold in.
        body.Arm(1, body.Shoulder(1) + new Vector3(10.5f, 6, 38), new(.9f, -1, -.2f), new(.15f, 1, .1f), new(.5f, .1f, -1))
            .Pose(14, (4, 5, 3), (4, 5, 3), (80, 92, 46), (86, 94, 48));
        body.Hang(-1);
        body.Stand();
    }
}
