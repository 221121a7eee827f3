/*
 * Paints the sails first, then mast and boom over their inner edges, and the hull last, so that it
 * hides the mast's foot. Sail serves both: it takes an outline from Draw and mirrors its strips,
 * band and shading by side, which is -1 left of the mast and 1 right of it. The layer's colour
 * dyes the sails alone.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wooden one that passes under full sail: its mast stands at 0, and its rail lies there too.</summary>
static class SailingBoat
{
    static readonly Shades _cotton = Shades.Of(Tone.Hex("FFF0DC")), _oak = Shades.Of(Tone.Hex("C87846")), _paint = Shades.Of(Tone.Hex("2E6CC8"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var dyed = Shades.Of(layer.Or(Tone.Hex("F4704A")));
        using var main = Curve.Closed("-5,-194! -34,-142 -78,-64 -128,-10! -92,-4 -46,-5 -5,-12!");
        using var jib = Curve.Closed("6,-176! 34,-116 74,-52 118,-10! 82,-6 44,-10 12,-20! 18,-70 14,-128");
        Sail(c, main, dyed, -1);
        Sail(c, jib, dyed, 1);
        c.Text("9", -44, -66, TextStyle.Title.At(34), _cotton.Base, Align.Center);
        c.Cord($"0,-210! 0,4!", _oak, 7, 4.6f);
        c.Cord($"-130,-6! 2,-8!", _oak, 5.4f, 3.4f);
        Hull(c);
    }

    /// <summary>Sewn from strips, and full of wind.</summary>
    static void Sail(SKCanvas c, SKPath sail, Shades dyed, int side)
    {
        c.Part(sail, dyed, 2, 0);
        c.Inside(sail, () =>
        {
            // Multiplying by white changes nothing, so the outer part keeps its dye, and the
            // violet gathers towards the mast.
            c.Wash(SKBlendMode.Multiply, new SKPoint(side * 120, 0), SKPoint.Empty, Tone.White, Tone.White, Tone.Hex("F0C8DC"), Tone.Hex("C88CC0"));
            // Starts 8 beyond the mast and runs out to 130, past the sail on both sides; the clip
            // cuts it to shape.
            c.Part($"{side * -8},-112! {side * 50},-104 {side * 130},-86! {side * 130},-58! {side * 50},-80 {side * -8},-86!", _cotton, .3f);
            for (var y = -172; y < 0; y += 20)
                c.Trace($"{side * -6},{y}! {side * 50},{y + 8} {side * 130},{y + 28}", dyed.Line.Fade(.55f), 1);
            c.Stroke($"{side * 16},-150 {side * 44},-92 {side * 92},-30", 6, Tone.White.Fade(.45f), .4f, .2f);
        });
    }

    static void Hull(SKCanvas c)
    {
        using var hull = Curve.Closed("-134,2! -60,8 60,8 138,-4! 124,18 104,38! 0,44 -110,38! -126,20");
        c.Part(hull, _paint, 2.4f, .8f);
        c.Inside(hull, () =>
        {
            c.Part($"-140,-4! -60,2 60,2 142,-10! 142,4! 60,16 -60,16 -140,10!", _oak, .4f);
            c.Trace($"-132,23 0,29 126,21", Tone.White.Fade(.9f), 2.4f);
        });
        // The one at 42 lies along the hull's foot and is white; those at 50, 58 and 65 take the
        // hull's shade and grow shorter.
        foreach (var (x, y, wide) in new[] { (-20, 42, 130), (16, 50, 100), (-34, 58, 70), (30, 65, 44) })
            c.Stroke($"{x - wide},{y} {x},{y + 2} {x + wide},{y}", 4, (y > 45 ? _paint.Shade : Tone.White).Fade(.75f), .1f, .1f);
    }
}
