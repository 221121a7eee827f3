namespace Pelso.ContentBuild.Heroes;

/// <summary>A band of changing width along a smooth middle line: locks of hair, limbs, strokes of a brush.</summary>
sealed class Ribbon
{
    const int Steps = 72;

    readonly SKPoint[] _mid = new SKPoint[Steps + 1], _side = new SKPoint[Steps + 1];
    readonly float[] _half = new float[Steps + 1];

    /// <param name="halfWidth">by the way along the band, 0 to 1</param>
    public Ribbon(SKPoint[] through, Func<float, float> halfWidth)
    {
        for (var i = 0; i <= Steps; i++)
        {
            var t = (float)i / Steps;
            _mid[i] = At(through, t);
            _half[i] = halfWidth(t);
        }
        for (var i = 0; i <= Steps; i++)
        {
            var d = (_mid[Math.Min(i + 1, Steps)] - _mid[Math.Max(i - 1, 0)]).Unit();
            _side[i] = new SKPoint(-d.Y, d.X);
        }
        for (var i = 1; i <= Steps; i++) Length += SKPoint.Distance(_mid[i - 1], _mid[i]);
    }

    public float Length { get; }
    public SKPoint End => _mid[Steps];

    /// <summary>Which edge, -1 or 1, lies lower or further right and so takes the shade.</summary>
    public float DarkEdge => _side[Steps / 2].X * .8f + _side[Steps / 2].Y * .6f > 0 ? 1 : -1;

    /// <param name="t">along the band, 0 to 1</param>
    /// <param name="u">across it, -1 to 1</param>
    public SKPoint Point(float t, float u)
    {
        var f = Math.Clamp(t, 0, 1) * Steps;
        var i = Math.Min((int)f, Steps - 1);
        return Curve.Mix(_mid[i] + _side[i].Times(_half[i] * u), _mid[i + 1] + _side[i + 1].Times(_half[i + 1] * u), f - i);
    }

    /// <summary>A place at a distance from the middle line, however wide the band is there.</summary>
    public SKPoint Beside(float t, float distance)
    {
        var i = Math.Clamp((int)MathF.Round(t * Steps), 0, Steps);
        return _mid[i] + _side[i].Times(distance);
    }

    /// <summary>How far along the band a place lies, 0 to 1.</summary>
    public float Along(SKPoint place)
    {
        var (best, at) = (float.MaxValue, 0f);
        for (var i = 0; i < Steps; i++)
        {
            var d = _mid[i + 1] - _mid[i];
            var share = Math.Clamp(((place.X - _mid[i].X) * d.X + (place.Y - _mid[i].Y) * d.Y) / (d.LengthSquared + .0001f), 0, 1);
            var away = SKPoint.DistanceSquared(place, Curve.Mix(_mid[i], _mid[i + 1], share));
            if (away < best) (best, at) = (away, (i + share) / Steps);
        }
        return at;
    }

    public SKPath Outline => Slice(0, 1, _ => -1, _ => 1);

    /// <summary>The part between two lengths and two edges; the edges go by the way along.</summary>
    public SKPath Slice(float from, float to, Func<float, float> left, Func<float, float> right)
    {
        const int n = 60;
        var p = new SKPoint[2 * n + 2];
        for (var i = 0; i <= n; i++)
        {
            var t = from + (to - from) * i / n;
            p[i] = Point(t, left(t));
            p[2 * n + 1 - i] = Point(t, right(t));
        }
        using var b = new SKPathBuilder();
        b.AddPoly(p, true);
        return b.Detach();
    }

    /// <summary>The band with an outline round it that swells from nothing and runs out in a point.</summary>
    /// <param name="full">how far along the outline has its full width</param>
    public SKPath Halo(float from, float width, float full = .25f)
    {
        const int n = 54;
        // from where on it grows thin, how thin it is at the tip, and how far beyond its edges may meet, in widths of the outline
        const float thins = .8f, fine = .5f, furthest = 3;
        var p = new SKPoint[2 * n + 3];
        for (var i = 0; i <= n; i++)
        {
            var t = from + (1 - from) * i / n;
            var f = Math.Min(Steps, (int)(t * Steps));
            var outward = _side[f].Times(width * MathF.Min(1, i / (full * n)) * (1 - (1 - fine) * MathF.Max(0, (t - thins) / (1 - thins))));
            p[i] = Point(t, -1) - outward;
            p[2 * n + 2 - i] = Point(t, 1) + outward;
        }
        var (last, slope) = (End - _mid[Steps - 2], (_half[Steps - 2] - _half[Steps]) / SKPoint.Distance(End, _mid[Steps - 2]));
        p[n + 1] = End + last.Unit().Times(width * MathF.Min(furthest, fine / slope));
        using var b = new SKPathBuilder();
        b.AddPoly(p, true);
        return b.Detach();
    }

    /// <summary>Stroke of a brush: thin at both ends, widest at the peak.</summary>
    public static SKPath Stroke(FormattableString points, float width, float peak = .5f, float end = .12f) =>
        new Ribbon(Curve.Points(points), t => width / 2 * (end + (1 - end) * Swell(t, peak))).Outline;

    static float Swell(float t, float peak) =>
        t < peak ? MathF.Sin(t / peak * MathF.PI / 2) : MathF.Cos((t - peak) / (1 - peak) * MathF.PI / 2);

    /// <summary>Runs smoothly through a list of widths.</summary>
    public static Func<float, float> Widths(params float[] w) => t =>
    {
        var f = Math.Clamp(t, 0, 1) * (w.Length - 1);
        var i = Math.Min((int)f, w.Length - 2);
        var s = f - i;
        return Through(w[Math.Max(0, i - 1)], w[i], w[i + 1], w[Math.Min(w.Length - 1, i + 2)], s);
    };

    static SKPoint At(SKPoint[] p, float t)
    {
        if (p.Length == 2) return Curve.Mix(p[0], p[1], t);
        var f = t * (p.Length - 1);
        var i = Math.Min((int)f, p.Length - 2);
        var s = f - i;
        var (p1, p2) = (p[i], p[i + 1]);
        var p0 = i > 0 ? p[i - 1] : new(2 * p1.X - p2.X, 2 * p1.Y - p2.Y);
        var p3 = i + 2 < p.Length ? p[i + 2] : new(2 * p2.X - p1.X, 2 * p2.Y - p1.Y);
        return new(Through(p0.X, p1.X, p2.X, p3.X, s), Through(p0.Y, p1.Y, p2.Y, p3.Y, s));
    }

    static float Through(float a, float b, float c, float d, float s) =>
        .5f * (2 * b + (c - a) * s + (2 * a - 5 * b + 4 * c - d) * s * s + (3 * b - a - 3 * c + d) * s * s * s);
}
