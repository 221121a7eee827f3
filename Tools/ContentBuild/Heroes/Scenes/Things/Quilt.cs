using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A padded cover of satin from above: every diamond swells between its seams, and covered buttons draw its corners down.</summary>
static class Quilt
{
    const int Cell = 168;
    const float Half = Cell * .5f;

    public static void Draw(SKCanvas c, SKColor colour)
    {
        var satin = Shades.Of(colour);
        var seam = satin.Shade.Mix(satin.Line, .4f);
        c.Fill(Geo.Round(new(-900, -900, 900, 900), 0), seam);
        Each(() => Pad(c, satin, seam));
        Each(() => c.Move(0, -Half, () => Button(c, satin, seam)));

        void Each(Action draw)
        {
            for (var row = -10; row <= 10; row++)
                for (var column = -5; column <= 5; column++)
                    c.Move((column + (row & 1) * .5f) * Cell, row * Half, draw);
        }
    }

    static void Pad(SKCanvas c, Shades satin, SKColor seam)
    {
        var gleam = satin.Light.Mix(Tone.White, .55f);
        using var pad = Curve.Poly(0, -Half, Half, 0, 0, Half, -Half, 0);
        c.Inside(pad, () =>
        {
            c.Fill(pad, new SKPoint(-Half * .4f, -Half * .6f), new SKPoint(Half * .4f, Half * .6f), satin.Light, satin.Base, satin.Base.Mix(satin.Shade, .7f));
            // it falls off towards all its seams, and most where it turns away from the lamp
            c.Layer(SKBlendMode.SrcOver, () => c.Line(pad, seam.Fade(.8f), 13), 5);
            c.Layer(SKBlendMode.SrcOver, () =>
                c.Stroke($"{-Half * .1f},{Half * .92f} {Half * .36f},{Half * .5f} {Half * .92f},{Half * .08f}", 24, seam.Fade(.7f)), 6);
            c.Layer(SKBlendMode.SrcOver, () =>
                c.Stroke($"{-Half * .66f},{-Half * .06f} {-Half * .36f},{-Half * .34f} {-Half * .02f},{-Half * .64f}", 15, gleam), 3);
        });
        c.Line(pad, seam, 2.6f);
    }

    /// <summary>Short folds run to it from all sides.</summary>
    static void Button(SKCanvas c, Shades satin, SKColor seam)
    {
        // else each of them would blur the whole picture
        c.ClipRect(new(-Half, -Half, Half, Half));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            foreach (var (turn, far) in new[] { (12, 44), (78, 34), (97, 40), (168, 36), (190, 46), (262, 33), (281, 42), (349, 35) })
                c.Move(0, 0, () => c.Stroke($"2,0 {far / 2},3 {far},0", 11, seam.Fade(.4f), .2f, .05f), turn: turn);
        }, 4.5f);
        c.Spot(3, 5, 21, 21, seam, .4f);
        using var button = Geo.Disc(0, 0, 11);
        c.Part(button, Shades.Of(satin.Base.Mix(Tone.Hex("D8A8FF"), .5f)), 1.8f, .7f);
        c.Spot(-4, -4, 4, 3, Tone.White, .5f);
    }
}
