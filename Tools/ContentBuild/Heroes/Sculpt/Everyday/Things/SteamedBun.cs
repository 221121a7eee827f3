using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF8EC", glow: .72f), _crumb = Stuff.Of("FFEFD2", glow: .75f),
        _meat = Stuff.Of("A85A38", Finish.Leather) with { Kind = "meat" }, _sauce = Stuff.Of("7E3A28", Finish.Leather) with { Kind = "meat" };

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
        // the filling is torn too, and lies in crumbs
        var group = clay.NewGroup();
        clay.Ball(_sauce, place.To(0, -half * .05f, .3f), half * .68f, half * .42f, half * .16f, group);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (far, size) = (half * .6f * MathF.Sqrt((i + .4f) / 26), half * (.085f + .03f * MathF.Sin(i * 5)));
            clay.Ball(_meat, place.To(cos * far, -half * .05f + sin * far * .6f, half * .1f).Turned(0, 0, i * 50), size * 1.2f, size, size, group);
        }

        // from the middle of its flat foot to the knot
        (float Wide, float High) Side(float u)
        {
            var (sin, cos) = MathF.SinCos((u * 1.02f - .5f) * MathF.PI);
            return (half * MathF.Pow(MathF.Max(0, cos), .7f), half * (sin < 0 ? .55f : .74f) * sin + half * .2f * Vectors.Step(.84f, 1, u));
        }
    }
}
