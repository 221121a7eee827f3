/*
 * Poses a figure who holds an open lunch box out on one palm and lifts a wrapped one by its knot.
 * Each box gets a place measured from its shoulder, and that place serves both the hand and the
 * box.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a full lunch box out to us, and has a second one by the knot of its cloth.</summary>
sealed class OfferingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.9f), wear)
{
    static readonly Stuff[] _red = Stuff.Run("E2323F", "FFA49A", Finish.Leather, 2);
    static readonly Stuff _blue = Stuff.Of("3E6AB8"), _white = Stuff.Of("FFF8F0");

    protected override Place Hips { get; } = Place.World.Turned(24, 10, -12);
    /// <summary>
    /// Hips turn by 24 and chest by -26, a twist of 50 degrees that brings the offering shoulder
    /// forward.
    /// </summary>
    protected override Place Chest => Place.World.Turned(-26, 26, 16) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => 1.08f;
    public override float Away => 98;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var near = Place.World.Turned(-10, 44, 12) with { Origin = body.Shoulder(1) + new Vector3(-26, -5, 40) };
        // The back of the hand faces down in the box's frame, so the palm stays under it however
        // the box is tilted.
        body.Arm(1, near.At(19, -4.5f, 3.4f), new(.8f, -1, -.2f), near.Way(-1, 0, .1f), near.Way(0, -1, 0)).Carry(4.5f);
        clay.PackedLunch(near, _red, 14);
        var knot = Place.World.Turned(14, 4) with { Origin = body.Shoulder(-1) + new Vector3(-9, 25, 15) };
        body.Hold(-1, knot.Origin, knot.Up, 1.7f, new(-1, -.8f, .5f), 10);
        clay.WrappedLunch(knot, _blue, _white);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 14, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
