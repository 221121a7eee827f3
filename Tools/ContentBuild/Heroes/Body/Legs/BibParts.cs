/*
 * Builds the upper half of an overall as puppet parts: one bib with its pocket, pens and
 * waistband, and a strap for each side. LegParts calls Add once the seat and legs are there, and
 * only for that kind of trousers. The parts hang on the trunk's hold and are rounded with it,
 * while Bib and Strap paint them later in the frame's own measures.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What an overall has above the legs.</summary>
sealed class BibParts(Puppet puppet, Frame frame, Costume wear, Trunk trunk)
{
    /// <summary>
    /// Made just as LegParts makes its cloth, so that bib, seat and legs match where they meet.
    /// </summary>
    readonly Shades _cloth = Shades.Of(wear.BottomColor).Crisp;

    public void Add()
    {
        trunk.Round(puppet.Part("bib", 44, trunk.Hold, Bib, 40), 12);
        // a raised arm pulls the shirt with it, and never the straps
        foreach (var (side, name) in Frame.Sides) trunk.Round(puppet.Part("bibStrap" + name, 53, trunk.Hold, c => Strap(c, side), 40), 12, _ => side * 44);
    }

    void Bib(SKCanvas c)
    {
        var (w, h) = (frame.Waist + 7, frame.Hip + 1);
        using var bib = Curve.Both($"0,276 53,270! 55,326 {w + 2},362 {w + 9},396 {h - 1},440 {h},468! {h - 20},476 0,482");
        // The outline runs on to 482 but is cut at 446, so its lower edge never shows. The seat
        // begins at 436, which leaves ten units of overlap.
        c.Above(446, () => c.Part(bib, _cloth, 2.2f, 0));
        c.Above(388, () => c.Part(bib, _cloth, 2.2f, .6f));
        c.Inside(bib, () =>
        {
            // drawn in where the body bends, over the hip that bears the weight
            using var far = Curve.Closed($"{w + 20},262! 46,262! 40,320 {w * .5f},366 {w * .62f},400 {w * .84f},440 {h + 20},446!");
            c.Shade(far, _cloth);
            c.Fold(_cloth, Cloth.Cotton, 13, $"{-w - 2},374 {-w * .5f},392 {w * .1f},386");
            c.Fold(_cloth, Cloth.Cotton, 11, $"{-w - 2},398 {-w * .66f},412 {-w * .2f},416");
            c.Fold(_cloth, Cloth.Cotton, 10, $"{w},372 {w * .4f},382 {w * .05f},362");
        });
        using var pocket = Curve.Both($"0,306! 31,306! 29,348 0,358");
        c.Part(pocket, _cloth, 1.8f, .5f);
        foreach (var (x, color) in new[] { (11f, Tone.Pink), (20f, Tone.Yellow) })
        {
            using var pen = new Ribbon(Curve.Points($"{x},296 {x + 2},316 {x},332"), _ => 2.8f).Outline;
            c.Part(pen, Shades.Of(color), 1.2f, 0);
        }
        // This is the bib's own half width at 396, so the band ends at its edges.
        Waistband(c, w + 9);
    }

    /// <summary>Sewn with yellow thread, and closed with buttons over both hips.</summary>
    void Waistband(SKCanvas c, float half)
    {
        var band = new Ribbon(Curve.Points($"{-half},392 {-half * .5f},401 0,404 {half * .5f},401 {half},392"), _ => 9);
        using var cloth = band.Outline;
        c.Throw(cloth, 0, 5);
        c.Part(cloth, _cloth, 1.8f, .4f);
        // Two rows of stitches, each .03 long with a gap of .02. The last starts near .9, and the
        // limit of .94 keeps rounding in the sum from letting in another at .95.
        foreach (var edge in new[] { -.6f, .45f })
            for (var t = .05f; t < .94f; t += .05f)
            {
                using var stitch = band.Slice(t, t + .03f, _ => edge, _ => edge + .18f);
                c.Fill(stitch, wear.Top.Color);
            }
        foreach (var t in new[] { .1f, .9f })
        {
            using var button = Geo.Disc(band.Point(t, 0).X, band.Point(t, 0).Y, 5.4f);
            c.Part(button, Shades.Brass, 1.5f, .3f);
        }
    }

    void Strap(SKCanvas c, int side)
    {
        // It starts 24 above the shoulder's slope and ends at 292, well below the bib's top corner
        // at 270, so the two overlap under the button.
        using var strap = new Ribbon(Curve.Points($"{side * 42},{frame.Slope(46) - 24} {side * 43},216 {side * 42},292"), Ribbon.Widths(6.5f, 10, 10)).Outline;
        trunk.OverShoulder(c, strap, _cloth, () => c.Part(strap, _cloth, 2, .5f));
        using var button = Geo.Disc(side * 42, 282, 6.5f);
        c.Part(button, Shades.Brass, 1.6f, .3f);
    }
}
