namespace Pelso.Engine.Drawing;

/// <summary>The few outlines from which everything is cut.</summary>
public static class Geo
{
    public static SKPoint P(float x, float y) => new(x, y);
    public static SKRect Box(float x, float y, float w, float h) => SKRect.Create(x, y, w, h);
    public static SKRect Grow(this SKRect r, float by) => new(r.Left - by, r.Top - by, r.Right + by, r.Bottom + by);

    /// <summary>Polygon with rounded corners.</summary>
    public static SKPath Poly(float radius, params SKPoint[] points)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(P((points[^1].X + points[0].X) / 2, (points[^1].Y + points[0].Y) / 2));
        for (var i = 0; i < points.Length; i++)
        {
            if (radius > 0) b.ArcTo(points[i], points[(i + 1) % points.Length], radius);
            else b.LineTo(points[i]);
        }
        b.Close();
        return b.Detach();
    }

    /// <summary>Parallelogram that leans to the right: buttons, tabs, gauges, plates.</summary>
    public static SKPath Slant(SKRect r, float radius = Space.Radius)
    {
        var s = r.Height * Space.Slant;
        return Poly(radius, P(r.Left + s, r.Top), P(r.Right, r.Top), P(r.Right - s, r.Bottom), P(r.Left, r.Bottom));
    }

    /// <summary>Rectangle with the upper left and lower right corner cut like a crystal: panels, cards.</summary>
    public static SKPath Cut(SKRect r, float cut = Space.Cut, float radius = Space.Radius) => Poly(radius,
        P(r.Left + cut, r.Top), P(r.Right, r.Top), P(r.Right, r.Bottom - cut),
        P(r.Right - cut, r.Bottom), P(r.Left, r.Bottom), P(r.Left, r.Top + cut));

    public static SKPath Round(SKRect r, float radius)
    {
        using var b = new SKPathBuilder();
        b.AddRoundRect(r, radius, radius);
        return b.Detach();
    }

    public static SKPath Disc(float x, float y, float radius)
    {
        using var b = new SKPathBuilder();
        b.AddCircle(x, y, radius);
        return b.Detach();
    }

    public static SKPath Oval(float x, float y, float rx, float ry)
    {
        using var b = new SKPathBuilder();
        b.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        return b.Detach();
    }

    /// <summary>Star with so many points; the inner corners lie at a share of the radius.</summary>
    public static SKPath Star(float x, float y, float radius, int points, float inner, float corner = 0, float turn = 0) => Poly(corner,
        [.. Enumerable.Range(0, points * 2).Select(i =>
        {
            var (a, r) = (i * MathF.PI / points + turn * MathF.PI / 180, i % 2 == 0 ? radius : radius * inner);
            return P(x + MathF.Sin(a) * r, y - MathF.Cos(a) * r);
        })]);

    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data)
        ?? throw new FormatException($"'{data}' is no outline");

    /// <summary>Rim of a long crystal that stands on (x, y).</summary>
    public static SKPoint[] Shard(float x, float y, float w, float h, float lean = 0) =>
    [
        P(x - w * .32f, y), P(x - w * .5f + lean * .7f, y - h * .62f), P(x - w * .05f + lean, y - h),
        P(x + w * .5f + lean * .8f, y - h * .72f), P(x + w * .34f, y),
    ];
}
