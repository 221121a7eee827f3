using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is within a sleeve or a leg of trousers, so that cloth lies on it.</summary>
/// <param name="Thick">at its beginning</param>
/// <param name="Thin">at its end</param>
readonly record struct Bone(Vector3 From, Vector3 To, float Thick, float Thin)
{
    public Vector3 Way => (To - From).Unit();

    /// <summary>The nearest point that is not within. Where another limb lies on this one, both are pressed flat, and cloth has room between them.</summary>
    /// <param name="other">to where that one is, from its border</param>
    public Vector3 Outside(Vector3 point, Vector3 border, Vector3 other)
    {
        var way = To - From;
        var share = Math.Clamp(Vector3.Dot(point - From, way) / way.LengthSquared(), 0, 1);
        var (middle, thick) = (From + way * share, Thick + (Thin - Thick) * share);
        var off = (point - middle).Unit();
        var toward = Vector3.Dot(off, other);
        if (toward > 0) thick = Math.Clamp(Vector3.Dot(border - middle, other) / toward, 0, thick);
        return Vector3.DistanceSquared(point, middle) >= thick * thick ? point : middle + off * thick;
    }
}
