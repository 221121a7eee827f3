/*
 * Paints a lacquered box of bamboo sticks from back to front: shadow, sticks, three faces, gleams,
 * brass bands, and last the label with its signs. Draw holds the order and the measures, while
 * Stick, Side and Band each paint one kind of piece on the same canvas. What comes later covers
 * what came before, so the steps can't change places freely.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One shakes it until a bamboo stick with a number comes out. Its foot is on 0.</summary>
static class FortuneBox
{
    static readonly Shades _bamboo = Shades.Of(Tone.Hex("F0C878")), _paper = Shades.Of(Tone.Hex("FFF6E4"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var lacquer = Shades.Of(layer.Or(Tone.Hex("C8324A")));
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Curve.Poly(-66, -8, 0, 14, 66, -4, 190, 26, 120, 44, -20, 30), Tone.Hex("6A3A5A").Fade(.7f)), 5);
        foreach (var (x, tip, lean) in new[] { (-14, -306, -22), (12, -330, 10), (2, -288, -4), (24, -292, 30) }) Stick(c, x, tip, lean);
        Side(c, Curve.Poly(-66, -224, -33, -206, -33, 12, -66, -8), lacquer.Base.Mix(lacquer.Light, .45f), lacquer);
        Side(c, Curve.Poly(-33, -206, 33, -206, 33, 12, -33, 12), lacquer.Base, lacquer);
        Side(c, Curve.Poly(33, -206, 66, -224, 66, -8, 33, 12), lacquer.Shade, lacquer);
        // lacquer gleams along its edges
        c.Trace($"-31,-180! -31,-10!", Tone.White.Fade(.75f), 2.4f);
        c.Trace($"-56,-176! -56,-40!", Tone.White.Fade(.5f), 5);
        // The sticks end at -206, level with the top of the front face; the upper band reaches
        // from -208 to -190 there and hides the seam.
        foreach (var y in new[] { -206, -6 }) Band(c, y);
        using var label = Curve.Poly(-20, -178, 20, -178, 20, -36, -20, -36);
        c.Part(label, _paper, 1.6f, .3f);
        // Four signs stand 33 apart, at -146, -113, -80 and -47, inside the label that runs from
        // -178 to -36. A longer text would run out below it.
        foreach (var (sign, i) in "おみくじ".Select(static (sign, i) => (sign, i)))
            c.Text($"{sign}", 0, 33 * i - 146, TextStyle.Title.At(31), Tone.Hex("3A2458"), Align.Center);
    }

    /// <summary>Its end is dipped in red.</summary>
    static void Stick(SKCanvas c, float x, float tip, float lean)
    {
        using var stick = Curve.Poly(x - 5, -206, x + 5, -206, x + lean + 6, tip, x + lean - 6, tip);
        c.Part(stick, _bamboo, 2, .4f);
        c.Inside(stick, () => c.Trace($"{x + lean - 12},{tip + 7}! {x + lean + 12},{tip + 7}!", Tone.Hex("E0364A"), 18));
    }

    /// <summary>
    /// Takes over the path and disposes it, so a caller must pass a fresh one and not use it again.
    /// </summary>
    static void Side(SKCanvas c, SKPath side, SKColor colour, Shades lacquer)
    {
        c.Rim(side, lacquer.Line, 2.4f);
        c.Fill(side, new SKPoint(0, -210), new SKPoint(0, 10), colour, colour, colour.Mix(lacquer.Shade, .8f));
        side.Dispose();
    }

    /// <summary>Of brass, round all three sides that one sees.</summary>
    static void Band(SKCanvas c, float y)
    {
        using var band = Curve.Poly(-68, y - 20, -33, y - 2, 33, y - 2, 68, y - 20, 68, y - 4, 33, y + 16, -33, y + 16, -68, y - 4);
        c.Part(band, Shades.Brass, 2, .5f);
        c.Trace($"-64,{y - 14}! -32,{y + 3}! 20,{y + 3}!", Tone.White.Fade(.8f), 2);
    }
}
