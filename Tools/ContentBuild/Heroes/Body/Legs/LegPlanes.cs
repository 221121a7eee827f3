namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Shapes that lie on a leg and go with it. Their points tell a place across it, from the left edge at -100 to the right one at 100, and one along it, from the
/// hip at 0 to the ankle at 100.
/// </summary>
/// <param name="way">-1 to count across it from the right</param>
/// <param name="from">to count along it from elsewhere, such as a hem</param>
sealed class LegPlanes(Ribbon leg, int way = 1, float from = 0)
{
    public void Paint(string[] shapes, Action<SKPath> paint)
    {
        foreach (var text in shapes)
        {
            using var shape = Curve.Closed(text, Place);
            paint(shape);
        }
    }

    /// <summary>Where a fold is held, its upper border is a line, which runs out with it.</summary>
    public void Crease(SKCanvas c, SKColor ink, string[] folds)
    {
        foreach (var text in folds)
        {
            var points = Curve.Points(text);
            using var line = new Ribbon([Place(points[0]), Place(points[1]), Place(Curve.Mix(points[1], points[2], .5f))], t => 1.5f * (1 - t)).Outline;
            c.Fill(line, ink);
        }
    }

    /// <summary>The thigh and the shin, each counted from its lit edge to its dark one.</summary>
    public static (LegPlanes Thigh, LegPlanes Shin) Lit(Ribbon leg, int side, Stance.Leg stance) =>
        (new(leg, side > 0 && stance.IsFlat ? -1 : 1), new(leg));

    /// <summary>Light that comes back to the dark edge of a thigh.</summary>
    public void BounceOnThigh(SKCanvas c, Shades tone) => Bounce(c, tone, .15f, .46f);

    public void BounceOnShin(SKCanvas c, Shades tone) => Bounce(c, tone, .54f, .98f);

    void Bounce(SKCanvas c, Shades tone, float start, float end)
    {
        using var edge = leg.Slice(start, end, t => way * (-.97f + .17f * MathF.Sin((t - start) / (end - start) * MathF.PI)), _ => way * -.97f);
        c.Fill(edge, tone.Bounce().Thin(.7f));
    }

    SKPoint Place(SKPoint p) => leg.Point(from + p.Y / 100, -way * p.X / 100);
}
