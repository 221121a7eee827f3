namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The lines of one eye around its middle, x towards the ear. The same rules give the resting eye and every moved one,
/// so that a moved lid keeps its thickness.
/// </summary>
/// <param name="Open">1 at rest, 0 shut</param>
/// <param name="Frown">presses the inner end of the lid down; below 0 the outer one</param>
/// <param name="Smile">lifts the lower lid</param>
sealed record EyeShape(EyeLook Look, float Open = 1, float Frown = 0, float Smile = 0)
{
    static readonly Dictionary<EyeKind, (SKPoint[] Lid, SKPoint[] Low)> Outlines = new()
    {
        [EyeKind.Round] = (Curve.Points("-25,8 -19,-10 -3,-20 14,-18 27,1"), Curve.Points("-25,8 -16,19 1,22 17,17.5 27,1")),
        [EyeKind.Almond] = (Curve.Points("-26,5.5 -18,-8 -2,-16 15,-15.5 30,-3"), Curve.Points("-26,5.5 -15.5,17 2,19 18,14 30,-3")),
        [EyeKind.Drooping] = (Curve.Points("-25.5,-1 -19,-15 -6,-19.5 12,-13.5 30.5,10"), Curve.Points("-25.5,-1 -17.5,15 0,21 18,21 30.5,10")),
        [EyeKind.Cat] = (Curve.Points("-25,7 -18,-6 -1,-17 16,-20 30,-9"), Curve.Points("-25,7 -15.5,19.5 3,21 19,13.5 30,-9")),
        [EyeKind.Swan] = (Curve.Points("-26,6 -17.5,-7.5 -1,-16.5 17,-15.5 33,-2"), Curve.Points("-26,6 -15.5,16.5 2,19 19,14 33,-2")),
        [EyeKind.Alert] = (Curve.Points("-26,2 -20.5,-13 -3,-17.5 16,-18 29,-7"), Curve.Points("-26,2 -17,16.5 2,20.5 19,15 29,-7")),
        [EyeKind.Straight] = (Curve.Points("-27.5,4 -18,-9.5 -2,-13 15,-13.5 30.5,-6"), Curve.Points("-27.5,4 -16.5,14.5 2,17.5 18,14 30.5,-6")),
        [EyeKind.Sharp] = (Curve.Points("-25.5,6 -18,-4 -1,-13.5 15,-17.5 31,-11"), Curve.Points("-25.5,6 -14.5,17 3,17.5 19,10 31,-11")),
        [EyeKind.Sleepy] = (Curve.Points("-26,5 -18,-5 -3,-9 13,-7.5 28.5,8"), Curve.Points("-26,5 -16.5,18 2,22 18,20 28.5,8")),
    };

    /// <summary>How far down the lids meet, as a share of the lower one's depth.</summary>
    const float Meeting = .62f;

    /// <summary>Upper lid from the nose outwards.</summary>
    public SKPoint[] Lid => [.. Outlines[Look.Kind].Lid.Select((p, i) =>
    {
        var rest = Placed(Look, p);
        if (i is 0 or 4) return rest;
        var shut = Outlines[Look.Kind].Low[i].Y * Look.Tall * Meeting;
        return new SKPoint(rest.X, shut + (rest.Y - shut) * Open + Frown * (i == 1 ? 6.5f : i == 2 ? 4 : -2.5f));
    })];

    /// <summary>Lower lid from the nose outwards.</summary>
    public SKPoint[] Low => [.. Outlines[Look.Kind].Low.Select((p, i) =>
    {
        var rest = Placed(Look, p);
        return i is 0 or 4 ? rest : new SKPoint(rest.X, rest.Y * (1 - Smile * .5f) * MathF.Min(1.04f, Meeting + (1 - Meeting) * Open));
    })];

    public float Top => -Lid.Min(p => p.Y);
    public float Foot => Low.Max(p => p.Y);
    public SKPoint Inner => Lid[0];
    public SKPoint Outer => Lid[4];

    static SKPoint Placed(EyeLook look, SKPoint p) => new(p.X * look.Wide, p.Y * look.Tall - look.Tilt * p.X * .12f);

    public SKPath White
    {
        get
        {
            var (u, l) = (Lid, Low);
            return Curve.Closed(
                $"{u[0].X},{u[0].Y}! {u[1].X},{u[1].Y} {u[2].X},{u[2].Y} {u[3].X},{u[3].Y} {u[4].X},{u[4].Y}! {l[4].X},{l[4].Y + 1}! "
                    + $"{l[3].X},{l[3].Y} {l[2].X},{l[2].Y} {l[1].X},{l[1].Y}");
        }
    }

    /// <summary>Height of a lid above or below a place, along a curve without kinks.</summary>
    public static float At(SKPoint[] line, float x)
    {
        var i = Math.Clamp(Array.FindLastIndex(line, p => p.X <= x), 0, line.Length - 2);
        var (a, b) = (line[i], line[i + 1]);
        var (width, t) = (b.X - a.X, Math.Clamp((x - a.X) / (b.X - a.X), 0, 1.4f));
        if (t > 1) return b.Y + (b.Y - a.Y) * (t - 1);
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * a.Y + (t3 - 2 * t2 + t) * width * Slope(i) + (3 * t2 - 2 * t3) * b.Y + (t3 - t2) * width * Slope(i + 1);

        float Slope(int at)
        {
            var (before, after) = (line[Math.Max(0, at - 1)], line[Math.Min(line.Length - 1, at + 1)]);
            return (after.Y - before.Y) / (after.X - before.X);
        }
    }

    /// <summary>Moves what lies on the upper lid from the resting eye to this one.</summary>
    public SKPoint MoveLid(SKPoint p, EyeShape rest) =>
        new(p.X, At(Lid, p.X) + (p.Y - At(rest.Lid, p.X)) * Steepness(Lid, p.X) / Steepness(rest.Lid, p.X));

    /// <summary>How tall a line of thickness 1 is there.</summary>
    static float Steepness(SKPoint[] line, float x)
    {
        var slope = (At(line, x + 2) - At(line, x - 2)) / 4;
        return MathF.Sqrt(1 + slope * slope);
    }

    public SKPoint MoveLow(SKPoint p, EyeShape rest) => new(p.X, p.Y + At(Low, p.X) - At(rest.Low, p.X));

    /// <summary>Stretches what lies between the lids.</summary>
    public SKPoint MoveWithin(SKPoint p, EyeShape rest)
    {
        var (top, low) = (At(rest.Lid, p.X), At(rest.Low, p.X));
        if (low - top < .5f) return MoveLid(p, rest);
        var share = Math.Clamp((p.Y - top) / (low - top), 0, 1);
        return new(p.X, p.Y + (At(Lid, p.X) - top) * (1 - share) + (At(Low, p.X) - low) * share);
    }
}
