/*
 * Paints the collar of an open garment, or the shawl along its edge, for one side at a time.
 * Outlines are built for the right side, where x is positive, and mirrored when side is negative.
 * Draw chooses the shape by the jacket's kind and passes it to Laid, which gives it shadow, fill
 * and seam. Shawl instead keeps its band as a ribbon, because grooves and piano keys are cut from
 * it by their place along and across.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What lies round the neck on an open garment, and down its edges if it is a shawl.</summary>
sealed class JacketCollar(Frame frame)
{
    const float Gap = JacketParts.Gap;

    public void Draw(SKCanvas c, Jacket jacket, Shades tone, Shades accent, int side)
    {
        var n = frame.Neck;
        // A ribbed collar is a band of even knit, so it needs no flap, and it is the only kind
        // laid in the accent colour.
        if (jacket.Kind == JacketKind.Rib)
        {
            using var band = new Ribbon(Curve.Points($"{n - 3},102 {n + 11},124 {n + 19},156 {n + 18},184 {Gap - 1},222"),
                Ribbon.Widths(1.5f, 8.5f, 11, 11, 5)).Outline;
            Laid(c, band, accent, side);
            return;
        }
        // The woollen lapel must come before the plain one, which would match it too. Kinds not
        // named here take the last curve.
        using var flap = jacket.Kind switch
        {
            // wool is too thick for a notch
            JacketKind.Lapel when jacket.Has(JacketDetail.Woollen) =>
                Curve.Closed($"{n},112! {n + 15},134 {n + 30},170 {n + 48},212! {Gap - 2},334! {Gap - 15},242 {n - 3},172"),
            JacketKind.Lapel => Curve.Closed($"{n},112! {n + 17},132 {n + 46},188! {n + 35},197! {n + 48},212! {Gap - 2},334! {Gap - 15},242 {n - 3},172"),
            JacketKind.Stand => Curve.Closed($"{n - 1},100! {n + 12},103 {n + 25},118 {n + 33},150 {Gap + 14},199 {Gap + 1},219!"),
            _ => Curve.Closed($"{n},112! {n + 34},130 {n + 47},161 {Gap + 12},208! {Gap - 11},216! {n - 2},166"),
        };
        // The colour handed in as tone does not reach a lapel, which takes its own from the
        // jacket.
        Laid(c, flap, jacket.Kind == JacketKind.Lapel ? Facing(jacket) : tone, side);
        if (jacket.Kind != JacketKind.Lapel) return;
        using var piping = new Ribbon(Curve.Points($"{n + 43},215 {Gap + 12},268 {Gap + 1},325"), _ => 2.4f).Outline;
        using var own = side > 0 ? new SKPath(piping) : piping.Mirrored();
        c.Fill(own, accent.Base);
    }

    /// <summary>Lapels show the finer cloth of the inner side: on a pale coat in a breath of its accent, on others darker.</summary>
    static Shades Facing(Jacket jacket)
    {
        // Lightness runs from 0 to 100. A white coat has 100 and takes 34 percent of its accent;
        // one at exactly 75 still counts as dark and takes 42 percent of night.
        jacket.Color.ToHsl(out _, out _, out var light);
        return Shades.Of(light > 75 ? jacket.Color.Mix(jacket.Accent, .34f) : jacket.Color.Mix(Tone.Night, .42f)).Crisp;
    }

    /// <summary>
    /// Gives the right side only and ends 11 below the hem; whoever needs the left has to mirror
    /// it.
    /// </summary>
    public SKPoint[] ShawlWay(Jacket jacket) => Curve.Points($@"{frame.Neck - 3},103 {frame.Neck + 14},132 {frame.Neck + 25},180 {Gap + 8},262
        {JacketParts.Front(372) + 3},372 {JacketParts.Front(jacket.Hem) + 6},{jacket.Hem + 11}");

    /// <summary>A band along the open edge, from behind the neck to the hem.</summary>
    public void Shawl(SKCanvas c, Jacket jacket, Shades accent, int side)
    {
        var right = new Ribbon(ShawlWay(jacket), Ribbon.Widths(3, 12, 17, 16, 9, 8, 8, 8));
        using var outline = right.Outline;
        using var band = side > 0 ? new SKPath(outline) : outline.Mirrored();
        c.Throw(band);
        if (jacket.Has(JacketDetail.Keys))
        {
            Keys(c, band, right, side);
            return;
        }
        c.Part(band, accent, 2.2f, 0);
        foreach (var across in new[] { -.5f, 0, .5f })
        {
            // Cut from the right ribbon first and mirrored afterwards, so across means the same on
            // both sides. Each groove is a tenth wide and stops short of the ends.
            using var groove = right.Slice(.04f, .98f, _ => across - .05f, _ => across + .05f);
            using var rib = side > 0 ? new SKPath(groove) : groove.Mirrored();
            c.Fill(rib, accent.Shade.Thin(.6f));
        }
    }

    /// <summary>Those of a piano, in octaves, with the black ones on the outer side.</summary>
    static void Keys(SKCanvas c, SKPath band, Ribbon right, int side)
    {
        // Four octaves of seven white keys, parted by 27 lines.
        const int keys = 28;
        var ivory = Shades.Of(Tone.Hex("FBF8FF"));
        c.Part(band, ivory, 2.4f, 0);
        c.Inside(band, () =>
        {
            for (var i = 1; i < keys; i++)
            {
                var at = (float)i / keys;
                Lay(at - .0016f, at + .0016f, -1.2f, ivory.Line.Thin(.7f));
                if (i % 7 is not (0 or 3)) Lay(at - .0105f, at + .0105f, -.05f, Tone.Night);
            }
            if (side > 0) c.Crescent(band, new(-7, 0), ivory.Shade.Thin(.5f));
        });

        void Lay(float from, float to, float inner, SKColor color)
        {
            using var key = right.Slice(from, to, _ => inner, _ => 1.2f);
            using var own = side > 0 ? new SKPath(key) : key.Mirrored();
            c.Fill(own, color);
        }
    }

    /// <summary>
    /// The caller keeps right and disposes it; this works on a copy or a mirror image.
    /// </summary>
    static void Laid(SKCanvas c, SKPath right, Shades tone, int side)
    {
        using var half = side > 0 ? new SKPath(right) : right.Mirrored();
        c.Throw(half);
        c.Part(half, tone, 2.2f, 0);
        c.Inside(half, () =>
        {
            const float inset = 6;
            // Strokes lie centred on the edge and the clip removes their outer half, hence the
            // doubling. The dark one shows 7.6 deep and the base colour then covers 6, which
            // leaves a seam of 1.6.
            c.Line(half, tone.Line.Thin(.45f), (inset + 1.6f) * 2);
            c.Line(half, tone.Base, inset * 2);
            // it rolls over on the side of the neck
            c.Crescent(half, new(side < 0 ? -9 : 7, side < 0 ? -3 : 2), tone.Shade);
        });
    }
}
