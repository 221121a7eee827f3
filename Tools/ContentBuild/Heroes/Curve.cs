/*
 * Turns short point lists into Skia paths and into bands of changing width. Curve parses the text
 * to knots, and Build joins them with cubic segments whose handles follow the direction that
 * Tangent finds at a knot. Ribbon samples a centre line once, in its constructor, into parallel
 * arrays of place, sideways direction and half width; Point reads between those samples, and Slice
 * walks Point along both edges. Stroke joins the two: text points go in, a closed outline comes
 * out.
 */
using System.Globalization;

namespace Pelso.ContentBuild.Heroes;

/// Smooth shapes from short point lists. "x,y x,y! x,y": a curve runs through all points, "!" makes a sharp corner.
static class Curve
{
    readonly record struct Knot(SKPoint P, bool Corner);

    public static SKPath Closed(string text) => Build(Parse(text), closed: true);
    public static SKPath Open(string text) => Build(Parse(text), closed: false);

    /// The same shape seen in a mirror (x becomes -x).
    public static SKPath Mirror(SKPath path) => Moved(path, SKMatrix.CreateScale(-1, 1));

    /// <summary>
    /// The given path stays as it is, so one shared shape can be placed many times without
    /// drifting.
    /// </summary>
    public static SKPath Moved(SKPath path, SKMatrix matrix)
    {
        var copy = new SKPath(path);
        copy.Transform(matrix);
        return copy;
    }

    public static SKPath Moved(SKPath path, float dx, float dy) => Moved(path, SKMatrix.CreateTranslation(dx, dy));

    public static SKPath Poly(params float[] xy)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(xy[0], xy[1]);
        for (int i = 2; i < xy.Length; i += 2) b.LineTo(xy[i], xy[i + 1]);
        b.Close();
        return b.Detach();
    }

    public static SKPath Oval(float cx, float cy, float rx, float ry)
    {
        using var b = new SKPathBuilder();
        b.AddOval(new SKRect(cx - rx, cy - ry, cx + rx, cy + ry), SKPathDirection.Clockwise);
        return b.Detach();
    }

    public static SKPoint[] Points(string text) => Parse(text).Select(k => k.P).ToArray();

    static Knot[] Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word =>
    {
        bool corner = word.EndsWith('!');
        var xy = word.TrimEnd('!').Split(',');
        return new Knot(new SKPoint(Number(xy[0]), Number(xy[1])), corner);
    }).ToArray();

    public static float Number(string s) => float.Parse(s, CultureInfo.InvariantCulture);

    static SKPath Build(Knot[] k, bool closed)
    {
        using var b = new SKPathBuilder();
        // The last knot of a closed shape leads back to the first, so 4 knots give 4 segments
        // closed but 3 open.
        int n = k.Length, segments = closed ? n : n - 1;
        b.MoveTo(k[0].P);
        for (int i = 0; i < segments; i++)
        {
            Knot a = k[i], z = k[(i + 1) % n];
            // Handles are a little over a third of the chord: a chord of 29 gets handles of 10.
            float len = SKPoint.Distance(a.P, z.P) / 2.9f;
            SKPoint? ta = Tangent(k, i, closed), tz = Tangent(k, (i + 1) % n, closed);
            // A default here is only a filler: an end without a tangent gets its handle below,
            // halfway to the other end's handle.
            SKPoint c1 = ta is { } u ? a.P + Scale(u, len) : default, c2 = tz is { } v ? z.P - Scale(v, len) : default;
            if (ta is null && tz is null) { b.LineTo(z.P); continue; }
            if (ta is null) c1 = Mix(a.P, c2, 0.5f);
            if (tz is null) c2 = Mix(z.P, c1, 0.5f);
            b.CubicTo(c1, c2, z.P);
        }
        if (closed) b.Close();
        return b.Detach();
    }

    static SKPoint? Tangent(Knot[] k, int i, bool closed)
    {
        if (k[i].Corner || (!closed && (i == 0 || i == k.Length - 1))) return null;
        SKPoint before = k[(i + k.Length - 1) % k.Length].P, here = k[i].P, after = k[(i + 1) % k.Length].P;
        float d0 = SKPoint.Distance(before, here) + 0.01f, d1 = SKPoint.Distance(here, after) + 0.01f;
        // Each side is weighted so that the nearer neighbour steers more: with distances 10 and 20
        // the two vectors come out about 20 and 10 long. The added 0.01 keeps doubled points from
        // dividing by zero.
        return Unit(Scale(here - before, d1 / d0) + Scale(after - here, d0 / d1));
    }

    public static SKPoint Scale(SKPoint p, float f) => new(p.X * f, p.Y * f);
    public static SKPoint Mix(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
    public static SKPoint Unit(SKPoint p)
    {
        float l = MathF.Sqrt(p.X * p.X + p.Y * p.Y);
        // A vector of almost no length gives zero instead of NaN, so a handle built from it falls
        // onto its knot.
        return l < 0.0001f ? new SKPoint(0, 0) : new SKPoint(p.X / l, p.Y / l);
    }
}

/// A band of changing width along a smooth centre line: hair locks, limbs, brush strokes.
sealed class Ribbon
{
    const int Steps = 40;
    public readonly SKPoint[] Mid = new SKPoint[Steps + 1], Side = new SKPoint[Steps + 1];
    public readonly float[] Half = new float[Steps + 1];

    public Ribbon(SKPoint[] through, Func<float, float> halfWidth)
    {
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps;
            Mid[i] = At(through, t);
            Half[i] = halfWidth(t);
        }
        // Needs a second pass, because the direction at a sample comes from both neighbours, which
        // must be set by then. A line running right, (1, 0), gets the side (0, 1).
        for (int i = 0; i <= Steps; i++)
        {
            SKPoint d = Curve.Unit(Mid[Math.Min(i + 1, Steps)] - Mid[Math.Max(i - 1, 0)]);
            Side[i] = new SKPoint(-d.Y, d.X);
        }
    }

    /// A point of the band: t runs along it (0..1), u across it (-1..1).
    public SKPoint Point(float t, float u)
    {
        float f = Math.Clamp(t, 0, 1) * Steps;
        int i = Math.Min((int)f, Steps - 1);
        SKPoint a = Mid[i] + Curve.Scale(Side[i], Half[i] * u), b = Mid[i + 1] + Curve.Scale(Side[i + 1], Half[i + 1] * u);
        return Curve.Mix(a, b, f - i);
    }

    public SKPath Outline => Slice(0, 1, _ => -1, _ => 1);

    /// The part of the band between two lengths and two edges (edges as functions of t).
    public SKPath Slice(float from, float to, Func<float, float> left, Func<float, float> right)
    {
        const int n = 36;
        // The right edge is filled from the back, so that the points run round the band in one
        // loop: step 0 sets 0 and 73, step 36 sets 36 and 37.
        var p = new SKPoint[2 * n + 2];
        for (int i = 0; i <= n; i++)
        {
            float t = from + (to - from) * i / n;
            p[i] = Point(t, left(t));
            p[2 * n + 1 - i] = Point(t, right(t));
        }
        using var b = new SKPathBuilder();
        b.AddPoly(p, true);
        return b.Detach();
    }

    /// Brush stroke: thin at both ends, `width` in the middle (peak tells where).
    public static SKPath Stroke(string points, float width, float peak = 0.5f, float end = 0.12f) =>
        new Ribbon(Curve.Points(points), t => width / 2 * (end + (1 - end) * Swell(t, peak))).Outline;

    /// <summary>
    /// Quarter sine up to 1 at the peak, quarter cosine back to 0 at t = 1. In Stroke a width of 10
    /// with end 0.12 thus has a half width of 0.6 at the tips and 5 at the peak.
    /// </summary>
    public static float Swell(float t, float peak) =>
        t < peak ? MathF.Sin(t / peak * MathF.PI / 2) : MathF.Cos((t - peak) / (1 - peak) * MathF.PI / 2);

    /// Interpolates a list of widths smoothly.
    public static Func<float, float> Widths(params float[] w) => t =>
    {
        // Takes at least two widths, spread evenly over t. The smooth step makes each width a flat
        // spot: between 0 and 10, a quarter of the way gives 1.56.
        float f = Math.Clamp(t, 0, 1) * (w.Length - 1);
        int i = Math.Min((int)f, w.Length - 2);
        float s = f - i;
        return w[i] + (w[i + 1] - w[i]) * s * s * (3 - 2 * s);
    };

    static SKPoint At(SKPoint[] p, float t)
    {
        if (p.Length == 2) return Curve.Mix(p[0], p[1], t);
        float f = t * (p.Length - 1);
        int i = Math.Min((int)f, p.Length - 2);
        float s = f - i, s2 = s * s, s3 = s2 * s;
        SKPoint p1 = p[i], p2 = p[i + 1];
        // Beyond the ends the neighbour is mirrored, so that the Catmull-Rom formula below has
        // four points there as well: (0, 0) and (10, 0) give (-10, 0).
        SKPoint p0 = i > 0 ? p[i - 1] : new(2 * p1.X - p2.X, 2 * p1.Y - p2.Y);
        SKPoint p3 = i + 2 < p.Length ? p[i + 2] : new(2 * p2.X - p1.X, 2 * p2.Y - p1.Y);
        float H(float a, float b, float c, float d) =>
            0.5f * (2 * b + (c - a) * s + (2 * a - 5 * b + 4 * c - d) * s2 + (3 * b - a - 3 * c + d) * s3);
        return new(H(p0.X, p1.X, p2.X, p3.X), H(p0.Y, p1.Y, p2.Y, p3.Y));
    }
}
