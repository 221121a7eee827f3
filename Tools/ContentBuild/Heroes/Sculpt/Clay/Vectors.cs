using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

static class Vectors
{
    public static Vector3 ToVector(this SKColor c) => new(c.Red / 255f, c.Green / 255f, c.Blue / 255f);
    public static Vector3 Unit(this Vector3 v) => v.LengthSquared() > 1e-12f ? Vector3.Normalize(v) : v;

    /// <summary>From a point to a straight piece of a way.</summary>
    public static float Distance(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        return Vector3.Distance(point, from + way * Math.Clamp(Vector3.Dot(point - from, way) / way.LengthSquared(), 0, 1));
    }

    /// <param name="across">from one side of the plane to the other</param>
    public static Vector3 Mirrored(this Vector3 point, Vector3 middle, Vector3 across) => middle + Vector3.Reflect(point - middle, across);

    /// <summary>Rises softly from 0 to 1 between two places.</summary>
    public static float Step(float from, float to, float x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
