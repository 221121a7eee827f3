using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A sleeve or a leg of trousers, whose halves run straight to the joint, press into each other in its crook, and meet behind it in one blunt corner.
/// </summary>
/// <param name="upper">evenly spaced, as those of the lower half; both have one at the joint</param>
/// <param name="lower">none if it ends above the joint</param>
/// <param name="front">to where the fronts of its rings look</param>
/// <param name="joint">where it is along the cloth</param>
sealed class BentCloth(Ring[] upper, Ring[] lower, Vector3 front, float joint)
{
    /// <summary>In centimetres: how far from the joint its bend can be felt, and how far the corner may stand out.</summary>
    const float Felt = 20, Blunt = 2.7f;

    readonly float _joint = lower.Length > 0 ? joint : 1, _above = Length(upper), _below = Length(lower);

    /// <summary>Half the bend, by which the outer side of each half is longer than the bone, and the inner one shorter.</summary>
    readonly float _bend = lower.Length > 0 ? Half(upper[^1].At - upper[^2].At, lower[1].At - lower[0].At) : 0;

    /// <summary>To where the inner side of the joint looks.</summary>
    readonly Vector3 _crook = lower.Length > 0 ? (lower[1].At - lower[0].At).Unit() - (upper[^1].At - upper[^2].At).Unit() : default;

    static float Length(Ring[] rings) => rings.Zip(rings.Skip(1), static (a, b) => Vector3.Distance(a.At, b.At)).Sum();

    static float Half(Vector3 above, Vector3 below) =>
        Vector3.Dot(above.Unit(), below.Unit()) is var straight ? MathF.Sqrt((1 - straight) / MathF.Max(1e-3f, 1 + straight)) : 0;

    /// <summary>A point by its place along and around.</summary>
    public Vector3 On(float t, float turn)
    {
        var (rings, along) = t < _joint || lower.Length == 0 ? (upper, t / _joint) : (lower, (t - _joint) / (1 - _joint));
        var ring = Sculpture.Between(rings, along);
        var at = Sculpture.On(ring, Sculpture.Section(rings, along, front), turn, 0);
        var near = 1 - Vector3.Distance(ring.At, upper[^1].At) / Felt;
        if (near <= 0 || lower.Length == 0) return at;
        var way = (rings == upper ? upper[^1].At - upper[^2].At : lower[0].At - lower[1].At).Unit();
        var outside = Vector3.Dot(at - ring.At, (way * Vector3.Dot(_crook, way) - _crook).Unit());
        return at + way * (near * MathF.Min(outside * _bend, Blunt));
    }

    /// <summary>Where along a straight arm a place of a sleeve would be. What is printed there is hidden in the crook, and not squeezed.</summary>
    public float Straight(float t, float turn)
    {
        const float thick = 5;
        if (lower.Length == 0) return t;
        var (isAbove, part) = (t < _joint, t < _joint ? _joint / _above : (1 - _joint) / _below);
        var near = MathF.Max(0, 1 - MathF.Abs(t - _joint) / part / Felt);
        return t - (isAbove ? part : -part) * near * MathF.Max(thick * _bend * MathF.Sin(turn * MathF.Tau), -Blunt);
    }

    /// <summary>How many centimetres there are from a place along it to its end.</summary>
    public float Left(float t) => t < _joint ? _below + (1 - t / _joint) * _above : (1 - t) / MathF.Max(1e-3f, 1 - _joint) * _below;

    /// <summary>Its girth so many centimetres belower its end.</summary>
    public float Girth(float left) =>
        MathF.Tau * (left < _below ? Sculpture.Between(lower, 1 - left / _below) : Sculpture.Between(upper, 1 - (left - _below) / _above)).Wide;
}
