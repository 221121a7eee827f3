using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands between the lamp and a surface.</summary>
/// <param name="seen">from the lamp</param>
sealed class CastShadows(Raster seen, LampView lamp)
{
    static readonly (float X, float Y)[] Ring = [(0, 0), (.99f, 0), (.7f, .7f), (0, .99f), (-.7f, .7f), (-.99f, 0), (-.7f, -.7f), (0, -.99f), (.7f, -.7f)];

    /// <summary>Places spread evenly over a disk.</summary>
    static readonly Vector2[] Disk = [.. Enumerable.Range(0, 28)
        .Select(i => new Vector2(MathF.Cos(i * 2.4f), MathF.Sin(i * 2.4f)) * MathF.Sqrt((i + .5f) / 28))];

    /// <summary>How much of the lamp reaches a point. The further away what stands before it is, the softer its shadow ends.</summary>
    public float Open(Vector3 point, Vector3 normal)
    {
        const int most = 12;
        var at = lamp.See(point);
        var (x, y) = ((int)at.X, (int)at.Y);
        if (x < most || y < most || x >= seen.Width - most || y >= seen.Height - most) return 1;
        // a surface that rises beside a point throws no shadow on it
        var slope = lamp.Slope(normal);
        var (hidden, far) = (0, 0f);
        // most places are far from the border of a shadow
        foreach (var (dx, dy) in Ring)
            if (Before(dx * most, dy * most) is > 0 and var before) (hidden, far) = (hidden + 1, far + before);
        if (hidden == 0) return 1;
        // what lies on a surface throws next to no shadow, and that would end in shreds
        far /= hidden;
        var lies = 1 - Vectors.Step(2.5f, 8, far);
        if (hidden == Ring.Length) return lies;
        var soft = MathF.Min(9 + .32f * far, most);
        var open = 0f;
        foreach (var off in Disk)
            if (Before(off.X * soft, off.Y * soft) <= 0) open++;
        return MathF.Max(lies, Vectors.Step(.08f, .92f, open / Disk.Length));

        float Before(float dx, float dy) =>
            seen.Near[(int)(at.Y + dy) * seen.Width + (int)(at.X + dx)] - at.Z - .7f - slope.X * dx - slope.Y * dy;
    }
}
