using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is within a sleeve or a leg of trousers, so that cloth lies on it.</summary>
/// <param name="Thick">at its beginning</param>
/// <param name="Thin">at its end</param>
readonly record struct Bone(Vector3 From, Vector3 To, float Thick, float Thin)
{
    public Vector3 Way => (To - From).Unit();

    /// <summary>The nearest point that is not within.</summary>
    public Vector3 Outside(Vector3 point)
    {
        var way = To - From;
        var share = Math.Clamp(Vector3.Dot(point - From, way) / way.LengthSquared(), 0, 1);
        var (middle, thick) = (From + way * share, Thick + (Thin - Thick) * share);
        var off = point - middle;
        var far = off.LengthSquared();
        return far >= thick * thick ? point : middle + off.Unit() * thick;
    }
}
