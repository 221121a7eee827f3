using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a full lunch box out to us, and has a second one.</summary>
sealed class OfferingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff[] _red = Stuff.Run("E2323F", "FFA49A", Finish.Leather, 2), _blue = Stuff.Run("3E6AB8", "A8CCFF", Finish.Leather, 2);

    protected override Place Hips { get; } = Place.World.Turned(20, 6, -9);
    protected override Place Chest => Place.World.Turned(-20, 20, 14) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var near = Place.World.Turned(-8, 36, 6) with { Origin = body.Shoulder(1) + new Vector3(-27, -14, 27) };
        body.Arm(1, near.At(20, -6, 6), new(1, -.6f, -.2f), near.Way(-1, 0, 0), near.Way(.25f, -1, -.2f)).Carry(6);
        clay.PackedLunch(near, _red, 15);
        Serve(clay, body, Place.World.Turned(14, 24, -10) with { Origin = body.Shoulder(-1) + new Vector3(-5, 15, 30) }, _blue, 11);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 14, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>On a flat hand that comes from the left.</summary>
    static void Serve(Sculpture clay, DressedBody body, Place place, Stuff[] box, float half)
    {
        body.Arm(-1, place.At(-half - 2, -5.4f, 2), new(.2f, -1, .1f), place.Way(.85f, 0, .5f), place.Way(0, -1, 0)).Carry(5);
        clay.PackedLunch(place, box, half);
    }
}
