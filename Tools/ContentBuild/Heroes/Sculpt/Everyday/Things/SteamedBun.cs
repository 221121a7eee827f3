using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF8EC", glow: .72f), _crumb = Stuff.Of("FFE2B0", glow: .6f), _sauce = Stuff.Of("8A4430") with { Kind = "meat" },
        _meat = Stuff.Of("B06A44") with { Kind = "meat" }, _leek = Stuff.Of("A88A4A") with { Kind = "meat" };

    /// <summary>One half of it; what is in it shows at the front.</summary>
    /// <param name="place">the middle of the torn side</param>
    public static void Bun(this Sculpture clay, Place place, float half)
    {
        // its pleats run together in a knot at the top
        clay.Sheet(at => at.X > .5f && (at.Y * 9 + at.X * .7f) % 1 < .2f * (at.X - .4f) ? _dough.Fold : _dough, (u, v) =>
        {
            var ((wide, high), (sin, cos)) = (Side(u), MathF.SinCos(v * MathF.PI));
            return place.At(cos * wide, high, -sin * wide);
        }, 0, null, 50, 90);
        clay.Sheet(Torn, (u, v) =>
        {
            var (wide, high) = Side(u);
            return place.At((v * 2 - 1) * wide, high, .5f * MathF.Sin(v * 19) * MathF.Sin(u * 11) + .9f * Vectors.Step(.1f, -.12f, Off(u, v)));
        }, 0, null, 60, 60);

        // chopped meat, with a little leek, has a ragged border in the dough
        Stuff Torn(Vector3 at)
        {
            if (Off(at.X, at.Y) > 0) return _crumb;
            var (x, y) = (at.Y * 15 + MathF.Sin(at.X * 31), at.X * 17 + MathF.Sin(at.Y * 27));
            var piece = MathF.Sin(MathF.Floor(x) * 12.9f + MathF.Floor(y) * 78.2f) * 43.7f;
            return MathF.Abs(piece % 1) switch { > .92f => _leek, > .5f => _meat, _ => _sauce };
        }

        // below 0 within the filling
        static float Off(float u, float v)
        {
            var (x, y) = ((v - .5f) * 2.1f, (u - .47f) * 2.6f);
            var turn = MathF.Atan2(y, x);
            return MathF.Sqrt(x * x + y * y) - .62f - .05f * MathF.Sin(turn * 5 + 1) - .03f * MathF.Sin(turn * 11);
        }

        // from the middle of its flat foot to the knot
        (float Wide, float High) Side(float u)
        {
            var (sin, cos) = MathF.SinCos((u * 1.02f - .5f) * MathF.PI);
            return (half * MathF.Pow(MathF.Max(0, cos), .7f), half * (sin < 0 ? .55f : .74f) * sin + half * .2f * Vectors.Step(.84f, 1, u));
        }
    }
}
