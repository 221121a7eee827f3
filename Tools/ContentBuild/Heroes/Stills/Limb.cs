namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws limbs on a picture in the manner of the figures, as they look from where the picture is taken.</summary>
static class Limb
{
    const float Line = 3.2f;

    /// <summary>A sleeve, a guard or a shaft, which ends with an edge.</summary>
    public static void Tube(this SKCanvas c, Shades tone, string through, SKPath end, Action<Ribbon>? details, params float[] widths)
    {
        var limb = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using var band = limb.Outline;
        using var shape = band.Op(end, SKPathOp.Union) ?? throw new InvalidOperationException("a limb without a shape");
        c.Shaped(shape, tone, () =>
        {
            var dark = limb.DarkEdge;
            var across = (limb.Point(.5f, dark) - limb.Point(.5f, 0)).Unit();
            c.Crescent(shape, across.Times(-widths.Max() * .62f), tone.Shade);
            c.Crescent(shape, across.Times(7), tone.Light.Thin(.5f));
            details?.Invoke(limb);
        });
    }

    /// <summary>What lies between two joints, such as a thigh.</summary>
    public static void Thigh(this SKCanvas c, Shades tone, string way, Action<Ribbon>? details, params float[] widths)
    {
        using var hip = Joint(Curve.Points(way)[0], widths[0]);
        using var knee = Joint(Curve.Points(way)[^1], widths[^1]);
        using var both = hip.Op(knee, SKPathOp.Union) ?? throw new InvalidOperationException("a thigh without joints");
        c.Tube(tone, way, both, details, widths);
    }

    static SKPath Joint(SKPoint at, float radius) => Geo.Disc(at.X, at.Y, radius);

    /// <summary>Any shape in outline, with what is within it.</summary>
    public static void Shaped(this SKCanvas c, SKPath shape, Shades tone, Action details)
    {
        c.Rim(shape, tone.Line, Line);
        c.Fill(shape, tone.Base);
        c.Inside(shape, details);
    }

    /// <summary>A fold of cloth: soft shade that ends in a sharp line.</summary>
    public static void Crease(this SKCanvas c, Shades tone, float width, FormattableString line)
    {
        c.Stroke(line, width, tone.Shade, .7f, .06f);
        c.Stroke(line, 2.4f, tone.Line.Thin(.7f), .6f, .1f);
    }

    /// <param name="folds">from where to where along the cloth, and how far across, -1 to 1</param>
    public static void Folds(this SKCanvas c, Ribbon cloth, Shades tone, float width, params (float From, float To, float Across)[] folds)
    {
        foreach (var (from, to, across) in folds)
        {
            var (a, b, e) = (cloth.Point(from, across), cloth.Point((from + to) / 2, across * .6f), cloth.Point(to, across * 1.1f));
            c.Creases(tone, width, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
        }
    }

    /// <summary>A fold, and two fine ones that run along with it.</summary>
    static void Creases(this SKCanvas c, Shades tone, float width, FormattableString line)
    {
        c.Crease(tone, width * .8f, line);
        foreach (var (x, y, share) in new[] { (1.1f, .5f, .3f), (-.9f, .9f, .22f) })
            c.Move(width * x, width * y, () => c.Stroke(line, width * share, tone.Shade.Thin(.75f), .6f, .05f));
    }
}
