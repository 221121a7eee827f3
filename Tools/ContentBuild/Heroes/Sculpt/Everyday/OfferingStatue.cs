using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a full lunch box out to us, and has a second one.</summary>
sealed class OfferingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _red = Stuff.Of("E2323F", Finish.Leather), _blue = Stuff.Of("3E6AB8", Finish.Leather), _rice = Stuff.Of("FFFBF2"),
        _plum = Stuff.Of("E8384A", Finish.Leather), _egg = Stuff.Of("FFD24A"), _leaf = Stuff.Of("5AB04A"), _fried = Stuff.Of("C8783A"),
        _inside = Stuff.Of("3A2A3E");

    protected override Place Hips { get; } = Place.World.Turned(14, 4, -4);
    protected override Place Chest => Place.World.Turned(-12, 14, 6) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        Serve(clay, body, 1, Place.World.Turned(-8, 36, 6) with { Origin = body.Shoulder(1) + new Vector3(-13, -17, 49) }, _red, 15);
        Serve(clay, body, -1, Place.World.Turned(14, 24, -10) with { Origin = body.Shoulder(-1) + new Vector3(-13, 17, 30) }, _blue, 13);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 14, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>On a flat hand that comes from its side.</summary>
    static void Serve(Sculpture clay, DressedBody body, int side, Place place, Stuff box, float half)
    {
        body.Arm(side, place.At(side * 8, -7, -9), new(side, -.9f, 0), place.Way(side * -.6f, 0, .8f), place.Way(0, -1, 0)).Pose(12, (0, 2, 2), (0, 2, 2),
            (0, 2, 2));
        Lunch(clay, place, box, half);
    }

    /// <param name="place">its middle, open above</param>
    static void Lunch(Sculpture clay, Place place, Stuff box, float half)
    {
        var deep = half * .66f;
        foreach (var (x, z, yaw) in new[] { (0f, deep, 0f), (0, -deep, 180), (half, 0, 90), (-half, 0, -90) })
        {
            var wide = z == 0 ? deep : half;
            clay.Plate(_ => box, box, place.To(x, -1.5f, z).Turned(yaw), [(-wide, -3), (wide, -3), (wide, 3), (-wide, 3)], .7f, .4f);
        }
        clay.Sheet(at => at.Y < .5f ? _rice : at.Y < .53f ? box : _inside, (u, v) => place.At((v - .5f) * 2 * half, Heap(u, v), (.5f - u) * 2 * deep), 0, null,
            20, 40);
        clay.Ball(_plum, place.To(-half * .5f, 1.2f, 0), 2.2f, 1.7f, 2.2f);
        foreach (var (x, z, stuff, size) in new[] { (.25f, -.45f, _egg, 3f), (.62f, -.5f, _egg, 3), (.2f, .1f, _leaf, 2.4f), (.5f, .3f, _fried, 3.1f),
            (.82f, .2f, _fried, 2.8f), (.25f, .62f, _leaf, 2.6f), (.7f, .72f, _plum, 2) })
            clay.Ball(stuff, place.To(x * half, .6f, z * deep), size, 2, size * .8f);

        static float Heap(float u, float v) => v < .5f ? MathF.Sin(u * MathF.PI) * MathF.Sin(v * MathF.Tau) : -1.5f;
    }
}
