using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF8EC", glow: .72f), _crumb = Stuff.Of("FFEFD2", glow: .75f),
        _sauce = Stuff.Of("7A3524", Finish.Leather) with { Kind = "meat" }, _meat = Stuff.Of("94492A", Finish.Leather) with { Kind = "meat" };

    static readonly Vector2[] _pieces = [.. Enumerable.Range(0, 64).Select(static i => new Vector2(.5f, .47f)
        + new Vector2(MathF.Cos(i * 2.4f), .82f * MathF.Sin(i * 2.4f)) * (.4f * MathF.Sqrt((i + .3f + .5f * MathF.Sin(i * 5)) / 64)))];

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
        // the filling lies in the dough, piece by piece
        clay.Sheet(at => Off(at.X, at.Y) > 0 ? _crumb : Piece(at.X, at.Y) < .22f ? _sauce : _meat, (u, v) =>
        {
            var (wide, high) = Side(u);
            var filling = Vectors.Step(.04f, -.06f, Off(u, v));
            var (dough, meat) = (.5f * MathF.Sin(v * 19) * MathF.Sin(u * 11), half * (.09f * MathF.Max(0, Piece(u, v)) - .08f));
            return place.At((v * 2 - 1) * wide, high, dough + (meat - dough) * filling);
        }, 0, null, 80, 80);

        // from 0 between the pieces to 1 on them
        static float Piece(float u, float v) => _pieces.Max(piece => 1 - (new Vector2(v, u) - piece).LengthSquared() * 190);

        // below 0 within the filling
        static float Off(float u, float v)
        {
            var (x, y) = ((v - .5f) * 2.1f, (u - .47f) * 2.6f);
            return MathF.Sqrt(x * x + y * y) - .76f - .04f * MathF.Sin(MathF.Atan2(y, x) * 7 + 1);
        }

        // from the middle of its flat foot to the knot
        (float Wide, float High) Side(float u)
        {
            var (sin, cos) = MathF.SinCos((u * 1.02f - .5f) * MathF.PI);
            return (half * MathF.Pow(MathF.Max(0, cos), .7f), half * (sin < 0 ? .55f : .74f) * sin + half * .2f * Vectors.Step(.84f, 1, u));
        }
    }
}
