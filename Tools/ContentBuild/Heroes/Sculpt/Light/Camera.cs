using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Looks along the depth of the world; what is nearer has the larger third number.</summary>
abstract class Camera
{
    public abstract Vector3 See(Vector3 point);
}

/// <summary>One that stands so near that near things grow.</summary>
sealed class NearLens(Vector3 eye, float focal, Vector2 middle) : Camera
{
    public Vector3 Eye => eye;

    /// <summary>Shows a point at a place of the picture, so many pixels large per centimetre, from so far away.</summary>
    /// <param name="middle">of the picture, straight before the lens</param>
    public static NearLens On(Vector3 point, Vector2 at, float scale, float away, Vector2 middle)
    {
        var off = (at - middle) / scale;
        return new(point + new Vector3(-off.X, off.Y, away), scale * away, middle);
    }

    public override Vector3 See(Vector3 point)
    {
        var way = point - eye;
        var near = -1 / MathF.Min(way.Z, -1);
        return new(middle.X + focal * way.X * near, middle.Y - focal * way.Y * near, near);
    }

    /// <summary>How many pixels a centimetre takes there.</summary>
    public float Size(float near) => focal * near;

    public Vector3 Back(float x, float y, float near) =>
        eye + new Vector3((x - middle.X) / focal, -(y - middle.Y) / focal, -1) / near;
}

/// <summary>What the lamp sees, from far away.</summary>
sealed class LampView(Vector3 toward, Vector3 middle, float reach, int size) : Camera
{
    readonly Place _place = Place.Along(middle, MathF.Abs(toward.Y) > .9f ? Vector3.UnitX : Vector3.UnitY, toward);

    /// <summary>How much nearer to the lamp a surface comes with each pixel to the right and down.</summary>
    public Vector2 Slope(Vector3 normal) =>
        new Vector2(-Vector3.Dot(normal, _place.Right), Vector3.Dot(normal, _place.Up)) / (MathF.Max(Vector3.Dot(normal, toward), .12f) * size / (2 * reach));

    public override Vector3 See(Vector3 point)
    {
        var way = point - middle;
        var scale = size / (2 * reach);
        return new(size / 2f + Vector3.Dot(way, _place.Right) * scale, size / 2f - Vector3.Dot(way, _place.Up) * scale, 1000 + Vector3.Dot(way, toward));
    }
}
