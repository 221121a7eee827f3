/*
 * Models a lunch in two states: open in its lacquered box, and wrapped in a knotted cloth.
 * PackedLunch sets up four walls, lays one sheet across them as rice, divider and lettuce, and
 * then places the food on it through Roll, Broccoli and Salmon. Nearly all positions there are
 * shares of half and deep, so the food moves with the size of the box, while many thicknesses and
 * heights stay fixed. WrappedLunch stands alone and measures everything downwards or upwards from
 * the knot.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Lacquered boxes of rice and all that goes with it.</summary>
static class PackedLunches
{
    static readonly Stuff _plum = Stuff.Of("E8384A", Finish.Enamel), _inside = Stuff.Of("3A2A3E");
    static readonly Stuff[] _egg = Stuff.Run("FFDC5A", "F0A03A", Finish.Leather), _leaf = Stuff.Run("2E8A3E", "8AD05A", Finish.Cloth),
        _salmon = Stuff.Run("E0562A", "FFDCC0", Finish.Leather);

    /// <param name="place">its middle, open above</param>
    /// <param name="box">its lacquer, and what that mirrors</param>
    /// <param name="rolls">of egg that are left</param>
    public static void PackedLunch(this Sculpture clay, Place place, Stuff[] box, float half, int rolls = 3)
    {
        const float grains = 1.24f;
        var deep = half * .66f;
        foreach (var (x, z, yaw) in new[] { (0f, deep, 0f), (0, -deep, 180), (half, 0, 90), (-half, 0, -90) })
        {
            // The walls at the left and right have z = 0 and run along the depth; the other two
            // run along the width. With half = 10 they reach 6.6 and 10 to each side.
            var wide = z == 0 ? deep : half;
            clay.Plate(at => Lacquer(at.X + at.Y * .7f + wide * .55f), box[0], place.To(x, -1.5f, z).Turned(yaw),
                [(-wide, -3), (wide, -3), (wide, 3), (-wide, 3)], .7f, .4f);
        }
        // One sheet fills the box, with v from left to right: rice up to .5, a strip of lacquer as
        // divider up to .53, then lettuce. Heap has its step at the same .5, so both must change
        // together.
        clay.Sheet(at => at.Y < .5f ? CookedRice.At(at.Y * half * grains, at.X * deep * grains)
            : at.Y < .53f ? box[0] : Lettuce(at.X * deep * 2, at.Y * half * 2),
            (u, v) => place.At((v - .5f) * 2 * half, Heap(u, v), (.5f - u) * 2 * deep), 0, null, 20, 40);
        clay.Ball(_plum, place.To(-half * .5f, 1.2f, 0), 2.2f, 1.7f, 2.2f);
        // The radius cycles through 3.2, 4.2 and 5.2, which keeps the seeds outside the plum's
        // 2.2. The last angle is 5.6, less than a full turn, so no two lie in the same direction.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .7f);
            clay.Ball(_inside, place.To(-half * .5f + cos * (3.2f + i % 3), 1.4f, sin * (3.2f + i % 3)).Turned(i * 50), .28f, .2f, .5f);
        }
        // Rolls are .24 of half wide and .26 apart, which leaves a small gap. The third lies at
        // .76 of half; a fourth would come to 1.02, beyond the wall.
        for (var i = 0; i < rolls; i++) Roll(clay, place.To((.24f + .26f * i) * half, .8f, -.5f * deep), half * .12f);
        foreach (var (x, z) in new[] { (.2f, .1f), (.24f, .62f) }) Broccoli(clay, place.To(x * half, 1, z * deep));
        Salmon(clay, place.To(.66f * half, .5f, .16f * deep).Turned(-8), half);
        clay.Ball(_plum, place.To(.78f * half, .8f, .7f * deep), 2, 2, 2);

        // a window is mirrored in it
        Stuff Lacquer(float x) => box[x is > 0 and < 2.2f or > 2.9f and < 3.5f ? 1 : 0];

        static Stuff Lettuce(float x, float y)
        {
            var vein = MathF.Abs(MathF.Sin(x * .9f + 1.6f * MathF.Sin(y * .7f)));
            return Stuff.Of(_leaf, vein < .12f ? 1 : .5f + .3f * vein + .1f * MathF.Sin(y * 2.3f + x));
        }

        // On the rice it is 0 along the rim and at the divider, and 1 at u = .5, v = .25. The
        // lettuce lies flat at -1.5.
        static float Heap(float u, float v) => v < .5f ? MathF.Sin(u * MathF.PI) * MathF.Sin(v * MathF.Tau) : -1.5f;
    }

    /// <summary>One in a cloth whose corners are tied above it.</summary>
    /// <param name="knot">where it hangs from a hand</param>
    public static void WrappedLunch(this Sculpture clay, Place knot, Stuff cloth, Stuff blossoms)
    {
        const float deep = 21, girth = 60;
        // Four waves round the lower half square the cloth off over the box. Above that, Pull
        // shapes the folds and also picks their darker colour, so the two stay in line. Blossoms
        // are tested first and win between .55 and .62.
        clay.Tube(at => ClothPrint.Surrounds(PrintKind.Blossoms, at.Y, at.X * deep * 1.4f, static _ => girth) && at.X < .62f ? blossoms
            : at.X > .55f && Pull(at.Y) < -.8f ? cloth.Fold : cloth, knot.Front,
            [new(knot.At(0, -deep, 0), 5), new(knot.At(0, 1 - deep, 0), 9.4f, 7, 7), new(knot.At(0, 4 - deep, 0), 10.4f, 8, 8),
                new(knot.At(0, -12, 0), 10, 7.6f, 7.6f), new(knot.At(0, -8.4f, 0), 6.6f, 5.4f, 5.4f), new(knot.At(0, -5, 0), 2.8f),
                new(knot.At(0, -2, 0), 1.7f), new(knot.At(0, 5, 0), 1.8f)],
            static (t, turn) => t < .5f ? -1.1f * MathF.Cos(turn * 4 * MathF.Tau) : .5f * Pull(turn) * StatueBody.Bump(t, .68f, .2f), 0, 90, 90);
        foreach (var side in new[] { -1, 1 })
            clay.Leaf(Place.Along(knot.At(side * .6f, 3.6f, .6f), knot.Way(side, .75f, .2f), knot.Front), _ => cloth, 10, 3.4f, side * -1.5f);

        // all its folds run up to the knot
        static float Pull(float turn) => MathF.Sin(turn * 11 * MathF.Tau + MathF.Sin(turn * 5 * MathF.Tau));
    }

    /// <summary>Egg in thin layers; the end shows how it was rolled.</summary>
    static void Roll(Sculpture clay, Place at, float half)
    {
        clay.Tube(mark => Stuff.Of(_egg, .3f + .5f * MathF.Sin(mark.Y * 31) * MathF.Sin(mark.X * 7 + mark.Y * 9)), at.Up,
            [new(at.At(0, 0, -3), half, 2, 2, 3), new(at.At(0, 0, 3), half, 2, 2, 3)], null, 0, 8, 32);
        // The spiral makes almost two turns (16 steps of .75) and ends at 16/22 of the roll's
        // size, so it stays within the end face. It lies at 3.1, just before the end at 3.
        clay.Tube(_egg[23], at.Up, [.. Enumerable.Range(0, 17).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * .75f);
            return new Ring(at.At(cos * half * i / 22, sin * 1.8f * i / 22, 3.1f), .16f);
        })], null, 0, 60, 8);
    }

    /// <summary>A grilled slice, with the pale lines of its fat.</summary>
    static void Salmon(Sculpture clay, Place at, float half)
    {
        var (wide, deep) = (half * .28f, half * .2f);
        // The frame is tipped: its front is the box's up, so the slice lies flat, and y in the
        // outline runs towards the back.
        clay.Plate(mark => Stuff.Of(_salmon, Fat(mark.X / wide, mark.Y / deep)), _salmon[0], new(at.Origin, at.Right, -at.Front, at.Up),
            [(-wide, -deep), (wide * .7f, -deep * .9f), (wide, -deep * .2f), (wide * .8f, deep * .9f), (-wide * .8f, deep), (-wide * 1.1f, 0)],
            1.3f, .5f, .4f);

        static float Fat(float x, float y)
        {
            // The 9 keeps the sum positive, as % would keep a minus sign. At x = y = 0 it is 23.4,
            // so line is .4 and the tone .224; the first fifth of each period is fat.
            var line = (x + .3f * y * y + 9) * 2.6f % 1;
            return line < .2f ? 1 : MathF.Abs(y) > .74f ? 0 : .16f + .16f * line;
        }
    }

    /// <summary>Small round heads that have grown together, each full of buds.</summary>
    static void Broccoli(Sculpture clay, Place at)
    {
        const int heads = 7, buds = 26;
        const float size = 1.35f;
        var group = clay.NewGroup();
        for (var i = 0; i < heads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (heads - 1));
            // The first head sits raised in the middle; the other six stand round it, 60 degrees
            // apart.
            var head = i == 0 ? at.To(0, size * .6f, 0) : at.To(cos * size * .95f, 0, sin * size * .95f);
            clay.Ball(_leaf[8], head, size, size, size, group);
            for (var j = 0; j < buds; j++)
            {
                // Equal steps in height from .98 down to .02 spread the buds evenly over the upper
                // half only. The root below keeps them on the sphere, and the turn of 2.4 from bud
                // to bud keeps them from forming rows.
                var high = 1 - (j + .5f) / buds;
                var far = MathF.Sqrt(1 - high * high) * size * .88f;
                var (aside, near) = MathF.SinCos(j * 2.4f + i);
                var thick = size * (.2f + .18f * Grit.At(i, j));
                clay.Ball(Stuff.Of(_leaf, Grit.At(i, j, 1)), head.To(aside * far, high * size * .88f, near * far), thick, thick, thick, group);
            }
        }
    }
}
