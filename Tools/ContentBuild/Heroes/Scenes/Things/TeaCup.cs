/*
 * Draws a cup either as a scene's layer, at 0 and full size, or wherever a caller wants it,
 * through the longer overload that does all the work. A price decides what is seen: with one the
 * cup is empty and wears a tag, without one it holds tea. Shapes are laid down from the outline
 * inwards, and the glaze with its shading stays within the cup's outline.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of thick stoneware, without a handle.</summary>
static class TeaCup
{
    public static void Draw(SKCanvas c, SceneLayer layer) => Draw(c, 0, 0, 1, layer.Or(Tone.Hex("2E9C80")));

    /// <param name="price">of one from which nobody has drunk yet</param>
    public static void Draw(SKCanvas c, float x, float y, float scale, SKColor colour, string price = "") => c.Move(x, y, () =>
    {
        // Thick and round at the foot, glazed but for the ring it stands on.
        using var cup = Geo.Svg("M-37 -58 C-42 -30 -42 -6 -36 8 Q-32 17 -20 18 V23 Q0 31 20 23 V18 Q32 17 36 8 C42 -6 42 -30 37 -58Z");
        using var foot = Geo.Svg("M-20 16 Q0 23 20 16 V23 Q0 31 -20 23Z");
        using var glaze = Geo.Svg("M-37 -58 H37 C39 -46 40 -36 40 -27 Q30 -14 20 -24 T0 -20 T-20 -22 T-40 -27 C-40 -36 -39 -46 -37 -58Z");
        using var mouth = Geo.Oval(0, -58, 37, 12);
        using var hollow = Geo.Oval(0, -57.4f, 32.5f, 9);
        using var tea = Geo.Oval(0, -52, 30, 8);
        // The line is scaled with the cup, so it is divided by the scale: at 2 it is 2 here and 4
        // on the canvas. Below 1 it stays 4 and shrinks with the cup.
        var line = 4 / MathF.Max(1, scale);
        // The outlines come first, and the fills then cover their inner halves.
        c.Line(cup, Tone.Ink, line);
        c.Line(mouth, Tone.Ink, line);
        c.Fill(cup, Tone.Paper, Tone.Hex("C9B7A4"));
        c.Fill(foot, Tone.Hex("9A7460"));
        c.Inside(cup, () =>
        {
            // The seed keeps the specks where they are. The glaze comes after them, so they show
            // only on the bare clay below it.
            var dice = new Random(7);
            for (var i = 0; i < 26; i++) c.Spot(dice.Next(-38, 38), dice.Next(-22, 18), .9f, .7f, Tone.Hex("8A5A48").Fade(.7f), .8f);
            // the glaze has run down thickly
            c.Throw(glaze, 1, 3, Tone.Hex("B89AB0"), 1);
            c.Fill(glaze, colour.Mix(Tone.White, .12f), colour.Shade());
            // Multiply leaves the white stops as they are and darkens towards the sides, the right
            // one most, which rounds the cup.
            c.Wash(SKBlendMode.Multiply, new SKPoint(-42, 0), new SKPoint(42, 0), Tone.Hex("D8C4E4"), Tone.White, Tone.White, Tone.Hex("C4A4D0"),
                Tone.Hex("8468AC"), Tone.Hex("A884B8"));
            // and the desk shines back from below
            c.Wash(SKBlendMode.SoftLight, new SKPoint(0, -8), new SKPoint(0, 22), Tone.Hex("FF8A5A").Fade(0), Tone.Hex("FF8A5A").Fade(.9f));
            c.Stroke($"-27,-50 -30,-38 -29,-26", 5, Tone.White.Fade(.85f), .4f, .3f);
            c.Stroke($"37,-46 38.5,-26 35,2", 1.8f, Tone.Hex("FFD8A8").Fade(.8f), .3f, .3f);
        });
        c.Fill(mouth, colour.Mix(Tone.White, .45f), colour.Light());
        c.Fill(hollow, colour.Shade(), colour.Shade().Mix(Tone.Night, .6f));
        c.Line(hollow, colour.Shade().Mix(Tone.Ink, .5f), line * .5f);
        if (price.Length > 0) Price(c, price);
        else c.Inside(hollow, () => c.Fill(tea, Tone.Hex("A9B85C")));
    }, scale);

    /// <summary>It is tied to the rim of a cup at 0, and lies beside its foot.</summary>
    static void Price(SKCanvas c, string price)
    {
        c.Save();
        c.Translate(83, 22);
        // This lays the tag down in perspective, about its own middle. Persp2 must be 1, since the
        // initializer leaves everything unnamed at 0.
        c.Concat(new SKMatrix { ScaleX = 1, SkewX = -.2f, SkewY = .05f, ScaleY = .68f, Persp2 = 1 });
        using var tag = Geo.Cut(new(-33, -18, 28, 18), 6, 2);
        c.Throw(tag, 3, 6, Tone.Hex("5A3A78"), 2);
        c.Line(tag, Tone.Ink, 2.4f);
        c.Fill(tag, Tone.White, Tone.Paper);
        c.Text(price, 3, 0, TextStyle.Button.At(24), Tone.Red, Align.Center);
        using var hole = Geo.Disc(-26, 0, 2.4f);
        c.Fill(hole, Tone.Hex("8A7A9A"));
        c.Restore();
        // Drawn after Restore, in the cup's own coordinates. Its end is where the matrix puts the
        // hole: -26 + 83 = 57 and -1.3 + 22 = 20.7.
        using var thread = Geo.Svg("M34 -56 C54 -52 46 -10 46 4 Q47 20 57 20.7");
        c.Line(thread, Tone.Ink, 1.3f);
    }
}
