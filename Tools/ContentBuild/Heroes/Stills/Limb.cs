namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws limbs on a picture in the manner of the figures, as they look from where the picture is taken.</summary>
static class Limb
{
    const float Line = 3.2f;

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
}
