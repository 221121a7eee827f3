/*
 * Models parts of a costume into the one sculpture it is given: sleeves, rings of wool, a stuffed
 * pillow and a flat star. The calls add their forms at the joints or places passed in and keep
 * nothing for the next. Sleeve colours its cloth through Silk, which works from the place on the
 * cloth alone, and closes with a ring from Wool.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What Nemu fights in: silk sewn over with stars, wool along its borders, and her pillow.</summary>
sealed class Nightshirt(Sculpture clay)
{
    public static readonly Stuff Skin = Stuff.Of("FFE6DE", Finish.Skin), Gold = Stuff.Of("FFD05A", Finish.Leather);

    static readonly Stuff[] _silk = Stuff.Run("E4D2FF", "A884EA", Finish.Cloth), _down = Stuff.Run("FFFCFF", "D4C0FA", Finish.Cloth);
    static readonly Stuff _wool = Stuff.Of("FFF8FF"), _star = Stuff.Of("FFC83A", Finish.Crystal, .3f),
        _stitch = Stuff.Of("FFF2B8") with { Kind = "E4D2FFA884EA" };

    public static Stuff Lining => _silk[^1];

    public static Stuff Silk(float along, float around, int rows, int columns)
    {
        // Both are distances from the middle of a cell, 0 to .5, and odd rows are shifted by half
        // a cell.
        var (x, y) = (MathF.Abs(along * rows % 1 - .5f), MathF.Abs((around * columns + (int)(along * rows) % 2 * .5f) % 1 - .5f));
        // The product bends the star's sides inwards: along an axis it reaches .24, on the
        // diagonal just .055, the root of .003.
        return x * y < .003f && x + y < .24f ? _stitch : Stuff.Of(_silk, along);
    }

    /// <param name="lining">of its end, which is wide</param>
    public void Sleeve(Vector3 shoulder, Vector3 elbow, Vector3 wrist, Stuff lining)
    {
        var fore = wrist - elbow;
        clay.Sleeve(Place.Along(shoulder, elbow - shoulder, Vector3.UnitZ).To(0, -3, 0), at => Silk(at.X, at.Y, 4, 5), 33,
            u => 6.4f + 3 * MathF.Sin(u * MathF.PI), 6, .7f);
        clay.Sleeve(Place.Along(elbow, fore, Vector3.UnitZ).To(0, -3, 0), at => Silk(at.X, at.Y, 4, 5), 24, u => 6.6f + 4 * u, 7, .9f, 2, lining);
        Wool(Place.Along(elbow + fore * .8f, fore, Vector3.UnitZ), 9.6f, 9.6f, 3.6f, 15);
    }

    public void Wool(Place ring, float wide, float deep, float tuft, int count)
    {
        var group = clay.NewGroup();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            var size = tuft * (1 + .16f * MathF.Sin(i * 2.4f));
            clay.Ball(_wool, ring.To(cos * wide, .5f * MathF.Sin(i * 1.7f), sin * deep), size, size, size, group);
        }
    }

    /// <param name="half">from its middle to its side, in centimetres</param>
    public void Pillow(Place middle, float half)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => at.Z < 1.8f ? Gold : Stuff.Of(_down, .15f + .5f * MathF.Abs(at.X + at.Y - 1)), (u, v) =>
            {
                // Flipping y for the second sheet reverses its winding, so that the two face
                // opposite ways. Where x or y is 1 or -1 the thickness is 0, and the sheets meet
                // in a seam.
                var (x, y) = (u * 2 - 1, (v * 2 - 1) * side);
                // it is drawn in between its corners, and thick in the middle
                var thick = .48f * half * MathF.Sqrt(MathF.Max(0, (1 - x * x * x * x) * (1 - y * y * y * y)))
                    + .5f * MathF.Sin(x * 9 + y * 5) * (1 - x * x) * (1 - y * y);
                return middle.At(x * half * (.86f + .14f * y * y), y * half * (.86f + .14f * x * x), side * thick);
            }, 0, null, 50, 50);
    }

    public void Star(Place place, float size) => clay.Plate(_ => _star, Gold, place, Outlines.Star(5, size, size * .53f), 1.4f, 1, 1, false);
}
