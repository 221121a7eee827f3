/*
 * Seats a figure with a heaped bucket in one arm while the other hand lifts a grain to the mouth.
 * The bucket is placed from Eyes and made first, since the embracing arm takes its targets from
 * the bucket's frame. Popped makes the heap as well as the lifted grain, which is placed from the
 * point that Pinch returns. Fixed seeds give the same heap at each build.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hugs a bucket of popcorn in the cinema, and eats on through her tears.</summary>
sealed class MovieStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.74f), wear)
{
    static readonly Place _view = Place.World.Turned(8, 10);
    static readonly Stuff _red = Stuff.Of("E2323F"), _white = Stuff.Of("FFF8F4"), _inside = Stuff.Of("C89A5A"),
        _skin = Stuff.Of("C8701E", Finish.Leather);
    /// <summary>
    /// Popped picks from this run by number, 21 and beyond for the lobes and their folds, so a
    /// shorter run would fail there.
    /// </summary>
    static readonly Stuff[] _corn = [.. Stuff.Run("FFC850", "FFF8E4", Finish.Cloth).Select(static stuff => stuff with { Glow = .35f })];

    protected override Place Hips { get; } = _view.Turned(-10, 0, 4);
    protected override Place Chest => _view.Turned(-16, 12, -8) with { Origin = Hips.At(0, 29, 4) };
    protected override bool IsSeated => true;
    protected override float Hands => 1;
    public override float Away => 106;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bucket = _view.Turned(4, 12, 5) with { Origin = Eyes + _view.Way(-1.5f, -24, 24) };
        Bucket(clay, bucket);
        clay.IsBefore = true;
        var bite = body.Pinch(1, Eyes + new Vector3(2.2f, -13.2f, 13), _view.Way(1, -.8f, .1f), new(-.55f, 1, 0), new(.7f, .1f, .6f), .8f);
        Popped(clay, Place.World with { Origin = bite + new Vector3(-3.6f, 1.8f, 1.4f) }, 2, 3);
        clay.IsBefore = false;
        // his arm is round it, and the hand closes over its front
        body.Arm(-1, bucket.At(-13.5f, -9, 9), _view.Way(-1, -.3f, 0), bucket.Way(1, .2f, .2f), bucket.Way(-.45f, .1f, 1)).Embrace();
    }

    /// <summary>Its place is the middle of its rim.</summary>
    static void Bucket(Sculpture clay, Place rim)
    {
        // grains must stay a float: as an int, i / grains would be 0 for each i and the whole heap
        // would sit in the middle.
        const float wide = 9.6f, high = 26, grains = 42;
        // Fourteen pairs of stripes on 112 segments give four segments a stripe, so the colours
        // change at segment borders.
        clay.Tube(at => at.Y * 14 % 1 < .5f ? _red : _white, rim.Front, [new(rim.At(0, -high, 0), wide * .74f), new(rim.At(0, 0, 0), wide)], null, 0, 40, 112);
        // The hoop's Front becomes the rim's downward axis, which lays it flat round the opening.
        // The minus keeps the axes right-handed.
        clay.Hoop(_white, new(rim.Origin, rim.Right, rim.Front, -rim.Up), wide, .6f);
        clay.Ball(_inside, rim, wide * .95f, 3, wide * .95f);
        var dice = new Random(23);
        for (var i = 0; i < grains; i++)
        {
            // The square root spreads the grains evenly over the disc, and 2.4 radians, nearly the
            // golden angle, keeps them from lining up in spokes. Heights fall from 4.6 in the
            // middle to about 1.3 for the last grain.
            var (far, turn) = (MathF.Sqrt(i / grains), i * 2.4f);
            var (sin, cos) = MathF.SinCos(turn);
            Popped(clay, rim.To(cos * far * wide * .89f, 4.6f - 3.4f * far * far, sin * far * wide * .89f), 1.9f + .5f * dice.NextSingle(), i);
        }
    }

    /// <summary>A grain has burst into crinkled lobes, yellow where they come out of its skin.</summary>
    static void Popped(Sculpture clay, Place at, float size, int seed)
    {
        // One grain costs 5 * (1 + 9) + 2 = 52 balls, so this number weighs heavily on the whole
        // heap.
        const int folds = 9;
        var (group, place) = (clay.NewGroup(), at.Turned(seed * 67, seed * 41, seed * 23));
        var number = 0;
        foreach (var (x, y, z, big) in new[] { (.8f, .1f, .25f, .62f), (-.75f, .4f, .2f, .56f), (-.15f, -.75f, .35f, .52f), (.15f, .8f, -.2f, .5f),
            (.1f, 0f, -.7f, .6f) })
        {
            var lobe = place.To(x * size, y * size, z * size).Turned(number * 50, number * 80);
            // The colour is 15, 17, 19 or 21. number rises here, after the lobe has been turned by
            // it, so the folds below use the next value.
            clay.Ball(_corn[15 + (seed + number++) % 4 * 2], lobe, size * big, size * big * .85f, size * big * .9f, group);
            for (var i = 0; i < folds; i++)
            {
                // The half step keeps high between -.89 and .89, so the root below stays real and
                // no fold sits exactly on a pole.
                var high = 1 - (i + .5f) * 2 / folds;
                var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
                var (far, thick) = (.8f * size * big * MathF.Sqrt(1 - high * high), size * big * (.3f + .26f * Grit.At(i, seed, number)));
                clay.Ball(_corn[14 + (int)(9 * Grit.At(i, seed, number + 9))], lobe.To(cos * far, high * size * big * .7f, sin * far),
                    thick, thick * .8f, thick, group);
            }
        }
        clay.Ball(_corn[3], place, size * .62f, size * .6f, size * .6f, group);
        clay.Ball(_skin, place.To(0, .1f * size, .62f * size), size * .3f, size * .24f, size * .2f);
    }
}
