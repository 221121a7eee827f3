namespace Pelso.ContentBuild.Heroes;

/// <summary>What lies on a limb or trunk and follows its bend: folds, seams, bands.</summary>
static class Tailoring
{
    /// <summary>A sleeve or trouser leg, round where it joins the body.</summary>
    /// <param name="widths">half of it from the first point to the last</param>
    public static void Sleeve(this SKCanvas c, Shades tone, string way, Action<Ribbon> details, params float[] widths)
    {
        using var joint = Joint(Curve.Points(way)[0], widths[0]);
        c.Tube(tone, way, joint, details, widths);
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

    /// <param name="folds">from where to where along the cloth, and how far across, -1 to 1</param>
    public static void Folds(this SKCanvas c, Ribbon cloth, Shades tone, float width, params (float From, float To, float Across)[] folds)
    {
        foreach (var (from, to, across) in folds)
        {
            var (a, b, e) = (cloth.Point(from, across), cloth.Point((from + to) / 2, across * .6f), cloth.Point(to, across * 1.1f));
            c.Creases(tone, width, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
        }
    }

    /// <summary>A piece of cloth with its folds.</summary>
    /// <param name="trim">the colour of its hem, if it has one</param>
    public static void Cloth(this SKCanvas c, Shades tone, FormattableString outline, float width, SKColor? trim, params FormattableString[] folds)
    {
        using var cloth = Curve.Closed(outline);
        c.Shaped(cloth, tone, () =>
        {
            c.Fill(cloth, tone.Light.Mix(tone.Base, .5f), tone.Base, tone.Base, tone.Shade);
            foreach (var fold in folds) c.Creases(tone, width, fold);
            if (trim is { } color) c.Line(cloth, color, 13);
        });
    }

    /// <summary>A fold, and two fine ones that run along with it.</summary>
    static void Creases(this SKCanvas c, Shades tone, float width, FormattableString line)
    {
        c.Crease(tone, width * .8f, line);
        foreach (var (x, y, share) in new[] { (1.1f, .5f, .3f), (-.9f, .9f, .22f) })
            c.Move(width * x, width * y, () => c.Stroke(line, width * share, tone.Shade.Thin(.75f), .6f, .05f));
    }

    /// <summary>A stripe along the cloth.</summary>
    public static void Along(this SKCanvas c, Ribbon cloth, float across, float wide, SKColor color, float from = 0, float to = 1)
    {
        using var stripe = cloth.Slice(from, to, _ => across - wide, _ => across + wide);
        c.Fill(stripe, color);
    }

    /// <summary>A cuff or belt round the cloth, with a line at both edges.</summary>
    public static void Round(this SKCanvas c, Ribbon cloth, float from, float to, Shades tone)
    {
        using var band = cloth.Slice(from, to, _ => -1.1f, _ => 1.1f);
        c.Line(band, tone.Line, 5);
        c.Fill(band, tone.Base);
        using var dark = cloth.Slice(from, to, _ => cloth.DarkEdge * .2f, _ => cloth.DarkEdge * 1.1f);
        c.Fill(dark, tone.Shade);
    }
}
