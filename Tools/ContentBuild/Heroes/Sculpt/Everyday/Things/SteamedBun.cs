using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF4E0", Finish.Leather, .6f), _pleat = Stuff.Of("E0B4B0", glow: .7f),
        _crumb = Stuff.Of("FFE9C0", glow: .9f), _soaked = Stuff.Of("F6C98C", glow: .85f), _sauce = Meat("7A3216");

    /// <summary>The filling as parts of half a bun, and how far it lies above the middle.</summary>
    const float Wide = .64f, High = .4f, Middle = .08f;

    /// <summary>How far across the filling a bit reaches, of which half is 1.</summary>
    const float Bit = .26f;

    /// <summary>Bits on a side of the square from which the filling is cut.</summary>
    const int Bits = 22;

    static readonly (Vector2 At, Stuff Look)[,] _minced = Mince();

    static Stuff Meat(string colour) => Stuff.Of(colour, glow: .2f) with { Kind = "meat" };

    /// <summary>One half of it, whose pleats run together in a knot at the top; what is in it shows at the front.</summary>
    /// <param name="place">the middle of the torn side</param>
    public static void TornBun(this Sculpture clay, Place place, float half)
    {
        var group = clay.NewGroup();
        clay.Sheet(at => at.X is > .62f and < .93f && Pleat(at.X, at.Y) > 1.24f - .4f * at.X ? _pleat : _dough, (u, v) =>
        {
            var ((wide, high), (sin, cos)) = (Side(u, half), MathF.SinCos(v * MathF.PI));
            return place.At(cos * wide, high, -sin * wide);
        }, 0, null, 50, 90, group);
        clay.Ball(_dough, place.To(0, half * .84f, -half * .12f), half * .12f, half * .1f, half * .12f, group);
        // it does not tear in a straight line, and is fluffy within
        clay.Sheet(at => Torn(at, half), (u, v) =>
        {
            var (wide, high) = Side(u, half);
            // it ends where the dough does
            var within = MathF.Min(1, 12 * v * (1 - v)) * MathF.Min(1, 12 * u * (1 - u));
            return place.At((v * 2 - 1) * wide, high, within * (.35f + .2f * MathF.Sin(v * 19) * MathF.Sin(u * 11)));
        }, 0, null, 50, 30, group);
        clay.Sheet(Filling, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var far = half * u * (1 + .07f * MathF.Sin(v * MathF.Tau * 5) + .05f * MathF.Sin(v * MathF.Tau * 8));
            return place.At(cos * far * Wide, half * Middle + sin * far * High, .7f + half * .08f * (1 - u * u));
        }, 0, null, 24, 80);
    }

    /// <summary>From the middle of its flat foot to the top.</summary>
    static (float Wide, float High) Side(float u, float half)
    {
        var (sin, cos) = MathF.SinCos((u * 1.02f - .5f) * MathF.PI);
        return (half * MathF.Pow(MathF.Max(0, cos), .7f), half * (sin < 0 ? .6f : .84f) * sin);
    }

    /// <summary>White skin outside, crumb within, and the broth that it has drunk round the filling.</summary>
    static Stuff Torn(Vector3 at, float half)
    {
        var (wide, high) = Side(at.X, half);
        var across = (at.Y * 2 - 1) * wide;
        if (new Vector2(across / Wide, (high - half * Middle) / High).Length() < half * 1.14f) return _soaked;
        return MathF.Abs(at.Y * 2 - 1) > .9f || at.X is < .1f or > .8f ? _dough : _crumb;
    }

    static float Pleat(float high, float around) => .5f + .5f * MathF.Cos((around + high * .3f) * MathF.Tau * 6);

    static (Vector2 At, Stuff Look)[,] Mince()
    {
        var (dice, bits) = (new Random(4), new (Vector2, Stuff)[Bits, Bits]);
        Stuff[] looks = [Meat("B05A34"), Meat("C26E42"), Meat("A04C2A"), Meat("B8643A"), Meat("7CB04A")];
        for (var i = 0; i < Bits; i++)
            for (var j = 0; j < Bits; j++)
                bits[i, j] = (new(i + .15f + .7f * dice.NextSingle(), j + .15f + .7f * dice.NextSingle()), looks[dice.Next(6) is 5 ? 4 : dice.Next(4)]);
        return bits;
    }

    /// <summary>Meat and leek, finely chopped: each place belongs to the nearest of many bits.</summary>
    /// <param name="at">from the middle outwards, and around</param>
    static Stuff Filling(Vector3 at)
    {
        var (sin, cos) = MathF.SinCos(at.Y * MathF.Tau);
        var place = new Vector2(cos, sin * .63f) * (at.X / Bit) + new Vector2(Bits / 2f);
        var (nearest, next, look) = (9f, 9f, _sauce);
        for (var i = (int)place.X - 1; i <= (int)place.X + 1; i++)
            for (var j = (int)place.Y - 1; j <= (int)place.Y + 1; j++)
            {
                var far = Vector2.Distance(place, _minced[i, j].At);
                if (far < nearest) (nearest, next, look) = (far, nearest, _minced[i, j].Look);
                else next = MathF.Min(next, far);
            }
        return nearest > .5f || next - nearest < .06f ? _sauce : look;
    }
}
