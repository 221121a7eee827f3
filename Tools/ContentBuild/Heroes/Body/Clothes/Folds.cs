namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How a garment falls and takes the light: cotton breaks, knit gives way softly, leather has a broad dull light, and steel mirrors sky
/// and ground.
/// </summary>
enum Cloth { Cotton, Knit, Leather, Steel }

static class Folds
{
    /// <summary>One fold, from where the cloth is held to where it has run out.</summary>
    public static void Fold(this SKCanvas c, Shades tone, Cloth cloth, float width, FormattableString points)
    {
        using var fold = new Ribbon(Curve.Points(points), t => width / 2 * (1 - t) * (1 + .8f * t)).Outline;
        if (cloth == Cloth.Knit)
        {
            c.Soft(fold, tone.Shade.Thin(.75f), 1.2f);
            return;
        }
        c.Shade(fold, tone);
        c.Stroke(points, cloth == Cloth.Leather ? 2.6f : 1.8f, tone.Line.Thin(cloth == Cloth.Leather ? .6f : .35f), .15f, .02f);
        if (cloth != Cloth.Leather) return;
        using var edge = fold.Moved(-2, -width * .55f);
        c.Save();
        c.ClipPath(fold, SKClipOperation.Difference, true);
        c.Fill(edge, tone.Light.Thin(.5f));
        c.Restore();
    }

    /// <summary>Light and folds on a cloth that hangs free. All of them begin at its hem and run up to where it is held.</summary>
    /// <param name="folds">the width of each, and its points from the hem up</param>
    public static void Hanging(this SKCanvas c, SKPath shape, Shades tone, bool mirrored, params (float Width, FormattableString Points)[] folds) =>
        c.Hanging(shape, tone, mirrored, Cloth.Cotton, folds);

    public static void Hanging(this SKCanvas c, SKPath shape, Shades tone, bool mirrored, Cloth cloth,
        params (float Width, FormattableString Points)[] folds)
    {
        const float flat = .45f;
        var relief = new PuppetRelief(shape, flat, mirrored: mirrored);
        foreach (var (width, points) in folds)
            if (Curve.Points(points) is [var from, var over, var to]) relief.Fold(from, over, to, width, width * .3f);
        relief.Light(c, tone.Deep, cloth);
    }

    /// <summary>The side of a limb or trunk that lies away from the light.</summary>
    public static void Turned(this SKCanvas c, Shades tone, Cloth cloth, FormattableString outline)
    {
        using var side = Curve.Closed(outline);
        if (cloth == Cloth.Knit) c.Soft(side, tone.Shade.Thin(.8f), 1.2f);
        else c.Shade(side, tone);
    }
}
