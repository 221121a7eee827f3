using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What Nemu fights and sleeps in: silk sewn over with stars, wool at its borders, and her pillow.</summary>
sealed class Nightwear(Sculpture clay)
{
    readonly Stuff[] _silk = Stuff.Run("E4D2FF", "A884EA", Finish.Cloth), _down = Stuff.Run("FDF4FF", "D8C4FF", Finish.Cloth);

    readonly Stuff _wool = Stuff.Of("F8EEFF"), _star = Stuff.Of("FFC83A", Finish.Crystal, .3f), _stitch = Stuff.Of("FFF2B8") with { Kind = "E4D2FFA884EA" };

    public Stuff Plain => _silk[4];
    public Stuff Gold { get; } = Stuff.Of("FFD05A", Finish.Leather);

    public Stuff Silk(float along, float around, int rows, int columns)
    {
        var (x, y) = (MathF.Abs(along * rows % 1 - .5f), MathF.Abs((around * columns + (int)(along * rows) % 2 * .5f) % 1 - .5f));
        return x * y < .003f && x + y < .24f ? _stitch : Stuff.Of(_silk, along);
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

    /// <param name="half">of its width</param>
    /// <param name="dent">how deep it gives way at a place on its front, from -1 to 1 both ways</param>
    public void Pillow(Place middle, float half, Func<float, float, float>? dent = null)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => at.Z < half * .14f ? Gold : Stuff.Of(_down, .15f + .5f * MathF.Abs(at.X + at.Y - 1)), (u, v) =>
            {
                var (x, y) = (u * 2 - 1, (v * 2 - 1) * side);
                // it is drawn in between its corners, and thick in the middle
                var thick = half * .48f * MathF.Sqrt(MathF.Max(0, (1 - x * x * x * x) * (1 - y * y * y * y)))
                    + .5f * MathF.Sin(x * 9 + y * 5) * (1 - x * x) * (1 - y * y)
                    // its seams pull at it
                    + half * .028f * (MathF.Sin(x * 16) * y * y * (1 - x * x) + MathF.Sin(y * 16) * x * x * (1 - y * y));
                if (side > 0 && dent != null) thick -= dent(x, y);
                return middle.At(x * half * (.86f + .14f * y * y), y * half * (.86f + .14f * x * x), side * thick);
            }, 0, null, 50, 50);
    }

    /// <summary>The sign on the pillow.</summary>
    public void Star(Place place, float size) => clay.Plate(_ => _star, Gold, place, [.. Enumerable.Range(0, 10).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
        var reach = size * (i % 2 == 0 ? 1 : .53f);
        return (-sin * reach, cos * reach);
    })], 1.4f, 1, 1, false);
}
