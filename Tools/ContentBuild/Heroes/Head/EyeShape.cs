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
    public float Top => 27.5f * Look.Tall * Open;
    public float Foot => 23 * Look.Tall * (1 - Smile * .5f) * MathF.Min(1.04f, .62f + .38f * Open);
    public float Corner => 1 - Look.Tilt * 6.5f;

    float Wide => Look.Wide;

    /// <summary>Upper lid from the nose outwards.</summary>
    public SKPoint[] Lid =>
    [
        new(-25 * Wide, 8 + Look.Tilt * 2), new(-17 * Wide, -Top * .60f + Frown * 6.5f), new(-3 * Wide, -Top + Frown * 4),
        new(14 * Wide, -Top * .84f - Frown * 2.5f), new(26.5f * Wide, Corner - Top * .22f),
    ];

    /// <summary>Lower lid from the nose outwards.</summary>
    public SKPoint[] Low =>
        [new(-25 * Wide, 8 + Look.Tilt * 2), new(-14 * Wide, Foot * .84f), new(3 * Wide, Foot), new(19 * Wide, Foot * .74f), new(26.5f * Wide, Corner)];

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

    public static float At(SKPoint[] line, float x)
    {
        for (var i = 1; i < line.Length; i++)
            if (x <= line[i].X || i == line.Length - 1)
                return line[i - 1].Y + (line[i].Y - line[i - 1].Y) * Math.Clamp((x - line[i - 1].X) / (line[i].X - line[i - 1].X), 0, 1.4f);
        return line[0].Y;
    }

    /// <summary>Moves what lies on the upper lid from the resting eye to this one.</summary>
    public SKPoint MoveLid(SKPoint p, EyeShape rest) => new(p.X, p.Y + At(Lid, p.X) - At(rest.Lid, p.X));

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
