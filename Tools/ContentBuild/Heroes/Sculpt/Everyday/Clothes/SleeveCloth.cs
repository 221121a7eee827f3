using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A sleeve whose halves run straight to the elbow, press into each other in its crook, and meet behind it in one blunt corner.</summary>
/// <param name="upper">evenly spaced, as those of the lower half; both have one at the elbow</param>
/// <param name="fore">none if it ends above the elbow</param>
/// <param name="crook">to where the inner side of the elbow looks</param>
sealed class SleeveCloth(Ring[] upper, Ring[] fore, Vector3 crook)
{
    /// <summary>In centimetres: how far from the elbow its bend can be felt, and how far the corner may stand out.</summary>
    const float Felt = 20, Blunt = 3.4f;

    readonly float _elbow = fore.Length > 0 ? .58f : 1, _above = Length(upper), _below = Length(fore);

    /// <summary>Half the bend, by which the outer side of each half is longer than the bone, and the inner one shorter.</summary>
    readonly float _bend = fore.Length > 0 ? Half(upper[^1].At - upper[^2].At, fore[1].At - fore[0].At) : 0;

    static float Length(Ring[] rings) => rings.Zip(rings.Skip(1), static (a, b) => Vector3.Distance(a.At, b.At)).Sum();

    static float Half(Vector3 above, Vector3 below) =>
        Vector3.Dot(above.Unit(), below.Unit()) is var straight ? MathF.Sqrt((1 - straight) / MathF.Max(1e-3f, 1 + straight)) : 0;

    /// <summary>A point by its place along and around.</summary>
    public Vector3 On(float t, float turn)
    {
        var (rings, along) = t < _elbow || fore.Length == 0 ? (upper, t / _elbow) : (fore, (t - _elbow) / (1 - _elbow));
        var ring = Sculpture.Between(rings, along);
        var at = Sculpture.On(ring, Sculpture.Section(rings, along, crook), turn, 0);
        var near = 1 - Vector3.Distance(ring.At, upper[^1].At) / Felt;
        if (near <= 0 || fore.Length == 0) return at;
        var way = (rings == upper ? upper[^1].At - upper[^2].At : fore[0].At - fore[1].At).Unit();
        var outside = Vector3.Dot(at - ring.At, (way * Vector3.Dot(crook, way) - crook).Unit());
        return at + way * (near * MathF.Min(outside * _bend, Blunt));
    }

    /// <summary>Where along a straight arm a place would be. What is printed there is hidden in the crook, and not squeezed.</summary>
    public float Straight(float t, float turn)
    {
        const float thick = 5;
        if (fore.Length == 0) return t;
        var (isAbove, part) = (t < _elbow, t < _elbow ? _elbow / _above : (1 - _elbow) / _below);
        var near = MathF.Max(0, 1 - MathF.Abs(t - _elbow) / part / Felt);
        return t - (isAbove ? part : -part) * near * MathF.Max(thick * _bend * MathF.Sin(turn * MathF.Tau), -Blunt);
    }

    /// <summary>How many centimetres there are from a place along it to its end.</summary>
    public float Left(float t) => t < _elbow ? _below + (1 - t / _elbow) * _above : (1 - t) / MathF.Max(1e-3f, 1 - _elbow) * _below;

    /// <summary>Its girth so many centimetres before its end.</summary>
    public float Girth(float left) =>
        MathF.Tau * (left < _below ? Sculpture.Between(fore, 1 - left / _below) : Sculpture.Between(upper, 1 - (left - _below) / _above)).Wide;
}
