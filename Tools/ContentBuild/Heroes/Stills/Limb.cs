using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws limbs on a picture in the manner of the figures, as they look from where the picture is taken.</summary>
static class Limb
{
    const float Line = 4.6f;

    /// <summary>A round limb in close cloth: a dark side, a light one, and a line that swells.</summary>
    /// <param name="widths">half of it from the first point to the last</param>
    public static void Round(this SKCanvas c, Shades tone, string through, Action<Ribbon>? details = null, params float[] widths)
    {
        var limb = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using var shape = limb.Outline;
        c.Shaped(shape, tone, () =>
        {
            var dark = limb.DarkEdge;
            using var shade = limb.Slice(0, 1, t => dark * (.3f + .16f * MathF.Sin(t * 7)), _ => dark * 1.2f);
            c.Fill(shade, tone.Shade);
            using var light = limb.Slice(.06f, .94f, _ => -dark * .74f, t => -dark * (.74f - .2f * MathF.Sin(t * MathF.PI)));
            c.Fill(light, tone.Light.Thin(.5f));
            details?.Invoke(limb);
        });
    }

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
        c.Stroke(line, 3.4f, tone.Line.Thin(.7f), .6f, .1f);
    }
}
