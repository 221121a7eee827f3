using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class Pillow
{
    /// <summary>One with four corners, thick in the middle.</summary>
    /// <param name="half">half its width and height</param>
    /// <param name="dent">how deep it is pressed in, by places from -1 to 1 to the right and up</param>
    /// <param name="round">its corners; at 0 they are ears</param>
    /// <param name="chin">how far its upper edge gives way in the middle</param>
    public static void Cushion(this Sculpture clay, Place at, Func<Vector3, Stuff> look, Vector2 half, float thick, Func<float, float, float> dent,
        float round, float chin)
    {
        foreach (var face in new[] { 1, -1 })
            clay.Sheet(look, (u, v) =>
            {
                var (x, y) = (v * 2 - 1, 1 - u * 2);
                var high = thick * MathF.Sqrt((1 - x * x) * (1 - y * y)) - dent(x, y);
                var sunk = chin * StatueBody.Bump(x, 0, .4f) * (1 + y) / 2;
                (x, y) = (x * MathF.Sqrt(1 - .26f * round * y * y), y * MathF.Sqrt(1 - .26f * round * x * x));
                var (wide, tall) = (half.X * (1 - .07f * (1 - y * y) - .16f * round * y * y * y * y),
                    half.Y * (1 - .06f * (1 - x * x) - .14f * round * x * x * x * x));
                return at.At(x * wide * face, y * tall - sunk, face * high);
            }, 0, null, 50, 50);
    }
}
