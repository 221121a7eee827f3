using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a full lunch box out to us, and has a second one.</summary>
sealed class OfferingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _red = Stuff.Of("E2323F", Finish.Leather), _blue = Stuff.Of("3E6AB8", Finish.Leather), _rice = Stuff.Of("FFFBF2"),
        _plum = Stuff.Of("E8384A", Finish.Leather), _egg = Stuff.Of("FFD24A"), _leaf = Stuff.Of("5AB04A"), _fried = Stuff.Of("C8783A"),
        _inside = Stuff.Of("3A2A3E");

    protected override Place Hips { get; } = Place.World.Turned(20, 6, -9);
    protected override Place Chest => Place.World.Turned(-20, 20, 14) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var near = Place.World.Turned(-8, 36, 6) with { Origin = body.Shoulder(1) + new Vector3(-27, -14, 27) };
        body.Arm(1, near.At(20, -6, 6), new(1, -.6f, -.2f), near.Way(-1, 0, 0), near.Way(.25f, -1, -.2f)).Carry(6);
        Lunch(clay, near, _red, 15);
        Serve(clay, body, Place.World.Turned(14, 24, -10) with { Origin = body.Shoulder(-1) + new Vector3(-5, 15, 30) }, _blue, 11);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 14, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>On a flat hand that comes from the left.</summary>
    static void Serve(Sculpture clay, DressedBody body, Place place, Stuff box, float half)
    {
        body.Arm(-1, place.At(-half - 2, -5.4f, 2), new(.2f, -1, .1f), place.Way(.85f, 0, .5f), place.Way(0, -1, 0)).Carry(5);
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
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .7f);
            clay.Ball(_inside, place.To(-half * .5f + cos * (3.2f + i % 3), 1.4f, sin * (3.2f + i % 3)).Turned(i * 50), .28f, .2f, .5f);
        }
        foreach (var (x, z) in new[] { (.24f, -.5f), (.5f, -.5f), (.76f, -.5f) }) Roll(clay, place.To(x * half, .8f, z * deep), half * .12f);
        foreach (var (x, z) in new[] { (.2f, .1f), (.24f, .62f) }) Heaped(clay, _leaf, place.To(x * half, 1, z * deep), 1.35f, 7);
        foreach (var (x, z) in new[] { (.52f, .32f), (.82f, .16f) }) Heaped(clay, _fried, place.To(x * half, .6f, z * deep), 2, 4);
        clay.Ball(_plum, place.To(.78f * half, .8f, .7f * deep), 2, 2, 2);

        static float Heap(float u, float v) => v < .5f ? MathF.Sin(u * MathF.PI) * MathF.Sin(v * MathF.Tau) : -1.5f;
    }

    /// <summary>Egg in thin layers; the end shows how it was rolled.</summary>
    static void Roll(Sculpture clay, Place at, float half)
    {
        clay.Tube(_egg, at.Up, [new(at.At(0, 0, -3), half, 2, 2, 3), new(at.At(0, 0, 3), half, 2, 2, 3)], null, 0, 8, 32);
        clay.Tube(_fried, at.Up, [.. Enumerable.Range(0, 17).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * .75f);
            return new Ring(at.At(cos * half * i / 22, sin * 1.8f * i / 22, 3.1f), .16f);
        })], null, 0, 60, 8);
    }

    /// <summary>Small round heads that have grown together.</summary>
    static void Heaped(Sculpture clay, Stuff stuff, Place at, float size, int heads)
    {
        var group = clay.NewGroup();
        for (var i = 0; i < heads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (heads - 1));
            clay.Ball(stuff, i == 0 ? at.To(0, size * .6f, 0) : at.To(cos * size * .95f, 0, sin * size * .95f), size, size, size, group);
        }
    }
}
