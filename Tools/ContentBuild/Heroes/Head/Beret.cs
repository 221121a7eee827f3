/*
 * Paints a beret in one pass from back to front, so each step covers part of the one before: shade
 * on the hair, crown, folds and light clipped to the crown, then band, stalk and brooch. One line
 * of six points along the skull carries the band and, shifted, both shadows and the roll of felt.
 * Cloth colours come from the look's accent, the shadows from its hair.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Its band lies close round the skull; a third of the soft crown droops past the head.</summary>
static class Beret
{
    public static void Draw(SKCanvas c, HeroLook look, Shades metal) => c.Move(6, 15, () =>
    {
        var way = Curve.Points("-108,-94 -76,-126 -14,-142 56,-130 104,-94 120,-60");
        var band = new Ribbon(way, Ribbon.Widths(1.5f, 7, 8, 8, 6, 0));
        // Pulled in towards the middle and lowered: the first point, -108,-94, becomes about
        // -100,-77, so the shade falls on the hair below the band.
        var shadow = new Ribbon([.. way.Select(p => new SKPoint(p.X * .93f, p.Y + 17))], Ribbon.Widths(0, 12, 16, 17, 13, 0));
        var (hair, felt) = (Shades.Hair(look.Hair.Color), Shades.Of(look.Accent));
        c.Fill(shadow.Outline, hair.Shade.Mix(hair.Line, .5f).Thin(.62f));
        // it presses the hair down
        using var pressed = new Ribbon([.. way.Select(p => new SKPoint(p.X * .98f, p.Y + 8))], Ribbon.Widths(0, 4, 6, 6, 5, 0)).Outline;
        c.Fill(pressed, hair.Line.Thin(.7f));
        // The last points run back along the band's line, so whoever moves that line must move
        // them too, or a gap opens between band and crown.
        using var crown = Curve.Closed(
            "-110,-94! -126,-126 -106,-166 -46,-194 38,-198 112,-174 154,-130 166,-92 154,-66 132,-60 118,-66! 102,-94 56,-130 -14,-142 -76,-126");
        c.Part(crown, felt, 2, 0);
        c.Inside(crown, () =>
        {
            // the side that hangs down is turned from the light, and wool folds where it begins to hang
            using var hanging = Curve.Closed("70,-230! 94,-182 110,-150 102,-122 120,-100 110,-66! 120,-20! 220,-20! 220,-230!");
            c.Fill(hanging, felt.Shade);
            // where it bulges it comes into the light once more
            using var bulge = Curve.Closed("112,-162! 136,-142 150,-114 154,-88! 140,-102 132,-124");
            c.Fill(bulge, felt.Base.Mix(felt.Shade, .2f));
            c.Crescent(crown, new(-5, -4), felt.Light.Mix(felt.Shade, .45f).Thin(.7f));
            // Lifted by 9, it still shows above the band, which later covers its lower part.
            using var rolled = new Ribbon([.. way.Select(p => p + new SKPoint(0, -9))], Ribbon.Widths(3, 7, 10, 12, 12, 6)).Outline;
            c.Fill(rolled, felt.Shade);
            using var lit = Curve.Closed("-104,-146! -92,-163 -46,-184 14,-188 44,-180! 2,-178 -50,-168 -84,-152!");
            c.Fill(lit, felt.Light.Thin(.55f));
            c.Stroke($"-92,-122 -84,-142 -66,-154", 4, felt.Shade.Mix(felt.Line, .2f));
            foreach (var fold in new FormattableString[] { $"142,-74 138,-98 120,-122", $"130,-68 127,-84 116,-100" })
                c.Stroke(fold, 4.4f, felt.Shade.Mix(felt.Line, .35f));
        });
        c.Part(band.Outline, Shades.Of(look.Accent.Mix(Tone.Ink, .3f)), 2, .4f);
        using var stalk = Ribbon.Stroke($"24,-196 28,-208 36,-214", 8, .6f, .6f);
        c.Part(stalk, felt, 1.8f, 0);
        using var brooch = Geo.Disc(-58, -152, 15);
        c.Part(brooch, metal, 2, .3f);
        // Shares the brooch's centre; move both together.
        c.Move(-58, -152, () => Emblems.Draw(c, look.Team, Tone.Night), .24f);
    }, 1.18f);
}
