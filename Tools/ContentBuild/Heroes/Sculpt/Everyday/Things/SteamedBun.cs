using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF8EC", glow: .6f), _crumb = Stuff.Of("FFE6BC", glow: .7f), _sauce = Meat("8A4228");

    static readonly Stuff[] _bits = [Meat("A85632"), Meat("B8663C"), Meat("9A4C2C"), Meat("B05E38"), Meat("A85632"), Meat("9A4C2C"), Meat("6E9A3E")];

    static Stuff Meat(string colour) => Stuff.Of(colour, Finish.Leather, .2f) with { Kind = "meat" };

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
        clay.Sheet(_ => _crumb, (u, v) =>
        {
            var (wide, high) = Side(u);
            return place.At((v * 2 - 1) * wide, high, .5f * MathF.Sin(v * 19) * MathF.Sin(u * 11));
        }, 0, null, 50, 30);
        clay.Sheet(Minced, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var far = half * u * (1 + .05f * MathF.Sin(v * MathF.Tau * 5) + .04f * MathF.Sin(v * MathF.Tau * 8));
            return place.At(cos * far * .7f, sin * far * .44f - half * .05f, .7f + half * .14f * (1 - u * u));
        }, 0, null, 24, 80);

        // from the middle of its flat foot to the knot
        (float Wide, float High) Side(float u)
        {
            var (sin, cos) = MathF.SinCos((u * 1.02f - .5f) * MathF.PI);
            return (half * MathF.Pow(MathF.Max(0, cos), .7f), half * (sin < 0 ? .55f : .74f) * sin + half * .2f * Vectors.Step(.84f, 1, u));
        }
    }

    /// <summary>Meat and leek, finely chopped: each place belongs to the nearest of many bits.</summary>
    /// <param name="at">from the middle outwards, and around</param>
    static Stuff Minced(Vector3 at)
    {
        const float apart = .115f;
        var (sin, cos) = MathF.SinCos(at.Y * MathF.Tau);
        var (x, y) = (cos * at.X / apart, sin * at.X / apart * .63f);
        var (nearest, next, kind) = (9f, 9f, 0);
        for (var i = (int)MathF.Floor(x) - 1; i <= MathF.Floor(x) + 1; i++)
            for (var j = (int)MathF.Floor(y) - 1; j <= MathF.Floor(y) + 1; j++)
            {
                var dice = new Random(i * 71 + j * 13 + 999);
                var far = Vector2.Distance(new(x, y), new(i + .15f + .7f * dice.NextSingle(), j + .15f + .7f * dice.NextSingle()));
                if (far < nearest) (nearest, next, kind) = (far, nearest, dice.Next(_bits.Length));
                else next = MathF.Min(next, far);
            }
        return nearest > .5f || next - nearest < .06f ? _sauce : _bits[kind];
    }
}
