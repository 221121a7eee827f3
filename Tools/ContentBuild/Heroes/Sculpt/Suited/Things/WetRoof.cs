using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A tiled roof in the rain, seen from before its ridge.</summary>
/// <param name="high">where the ridge is</param>
sealed class WetRoof(float high)
{
    static readonly Stuff _tile = Stuff.Of("FFC8F0", Finish.Metal, .8f) with { Kind = "tile" },
        _pressed = Stuff.Of("3A1A54", Finish.Leather) with { Kind = "tile" }, _flash = Stuff.Of("F4FAFF", glow: 1) with { Kind = "tile" },
        _shine = Stuff.Of("A8C0FF", glow: .8f) with { Kind = "tile" }, _gap = Stuff.Of("3A1A4A");

    /// <summary>Drops that have just hit the roof, and how wide their rings are by now.</summary>
    static readonly (float X, float Z, float Size)[] _drops = [(-43, 2, 2.6f), (-17, 6, 3), (-12, 24, 2), (-52, 22, 2.2f), (2, 29, 2.8f), (14, -1, 1.6f),
        (54, 6, 2.6f), (-33, 31, 2.4f)];

    readonly List<(Place At, float Wide, float Long)> _marks = [];

    /// <summary>Where somebody touches it, it is dark.</summary>
    public void Press(Place at, float wide, float deep) => _marks.Add((at, wide, deep));

    public void Lay(Sculpture clay)
    {
        const int along = 400, around = 32;
        var ridge = new Ring(new(0, high - 5, 14), 20, 5, 5, 3.6f);
        clay.Tube(at => at.X * 20 % 1 < .06f ? _gap : Wet((at.X - .5f) * 340, at.Y * around), Vector3.UnitY,
            [.. new[] { -170, 0, 170 }.Select(x => ridge with { At = ridge.At + Vector3.UnitX * x })],
            (t, _) => 1.2f * Vectors.Step(.7f, 1, t * 20 % 1), 0, along, around);
        clay.Sheet(at => at.X * 8 % 1 is < .08f ? _gap : _tile, (u, v) =>
        {
            var (row, wave) = (u * 8 % 1, MathF.Abs(MathF.Sin(v * MathF.PI * 22)));
            return new((v - .5f) * 340, high - 12 - u * 80 + 5 * wave + 2 * row, 24 + u * 90);
        }, 0, null, 160, 330);

        Stuff Wet(float x, float facet)
        {
            // each facet is flat
            var on = Vector3.Lerp(On(MathF.Floor(facet)), On(MathF.Floor(facet) + 1), facet % 1);
            // in front it runs down
            var point = new Vector3(x, high, on.Z + MathF.Max(0, high - on.Y));
            return _marks.Exists(spot => IsShaded(spot.At.From(point), spot.At, spot.Wide, spot.Long)) ? _pressed : Mirrored(point.X, point.Z);
        }

        // the flash is behind him on the right, so that shadows come at us to the left, and get narrow
        static bool IsShaded(Vector3 off, Place at, float wide, float deep)
        {
            var way = at.From(at.Origin + new Vector3(-.88f, 0, .47f));
            var along = off.X * way.X + off.Y * way.Y;
            var reach = Math.Clamp(along, 0, 11);
            var (x, y, size) = (off.X - way.X * reach, off.Y - way.Y * reach, 1 - reach * .045f);
            return MathF.Pow(x / (wide * size), 2) + MathF.Pow(y / (deep * size), 2) < 1;
        }

        Vector3 On(float facet) => Sculpture.On(ridge, Place.Along(ridge.At, Vector3.UnitX, Vector3.UnitY), facet / around, 0);
    }

    /// <summary>Water stands on the roof, and drops draw rings in it that flash.</summary>
    static Stuff Mirrored(float x, float z)
    {
        foreach (var (dropX, dropZ, size) in _drops)
        {
            var off = MathF.Sqrt(MathF.Pow(x - dropX, 2) + MathF.Pow((z - dropZ) * 1.2f, 2));
            if (off < .4f) return _flash;
            if (MathF.Abs(off - size) < .22f || MathF.Abs(off - size * .55f) < .16f) return _shine;
        }
        return _tile;
    }
}
