/*
 * Paints the anchor in layers on the caller's canvas, from the far ring down to the near crown.
 * Draw lays down ring, shaft and stock, calls Arms for the flukes and the curved arms, and ends
 * with the gold boss and its compass star, which hide the place where arms and shaft meet. Later
 * layers cover the joints of earlier ones, so the order of the steps is part of the picture.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gou's anchor as it looks from the ground on which it stands: the flukes are near and large, his fist is far up the shaft.</summary>
static class GreatAnchor
{
    static readonly Shades _glass = Shades.Of(Tone.Hex("FF4058")), _gold = Shades.Of(Tone.Hex("FFC84A")), _steel = Shades.Of(Tone.Hex("E4E4F8"));

    /// <summary>The fist is at 0,0, and the shaft runs down.</summary>
    public static void Draw(SKCanvas c)
    {
        // The ring must come before the shaft: its stroke reaches down to y -79 (centre -128,
        // radius 36, half of width 26), past the shaft's top at -96, and the shaft covers that
        // overlap.
        using (var ring = Geo.Disc(0, -128, 36))
        {
            c.Line(ring, _gold.Line, 26);
            c.Line(ring, _gold.Base, 17);
        }
        using (var shaft = Curve.Closed($"-27,-96! 27,-96! 46,500! -46,500!"))
            c.Shaped(shaft, _steel, () =>
            {
                c.Fill(shaft, new SKPoint(-46, 0), new SKPoint(46, 0), Tone.Hex("8E84C0"), Tone.Hex("F4F4FF"), Tone.White, Tone.Hex("B8B4E0"),
                    Tone.Hex("8078B8"));
                foreach (var y in new[] { 52, 440 }) c.Trace($"-60,{y}! 0,{y + 9} 60,{y}!", _gold.Base, 20);
            });
        using (var stock = Curve.Closed($"-142,-84! 142,-84! 156,-62! 142,-40! -142,-40! -156,-62!"))
            c.Shaped(stock, _gold, () => c.Fill(stock, new SKPoint(0, -84), new SKPoint(0, -40), Tone.Hex("FFF4C0"), _gold.Base, Tone.Hex("D8803A")));
        Arms(c);
        using var boss = Geo.Disc(0, 528, 72);
        c.Shaped(boss, _gold, () => c.Fill(boss, new SKPoint(30, 460), new SKPoint(-30, 600), Tone.Hex("FFF8D0"), _gold.Base, Tone.Hex("E0883A")));
        using (var rose = Geo.Disc(0, 528, 42)) c.Line(rose, Tone.Hex("2A2458"), 8);
        using var needle = Geo.Star(0, 528, 62, 4, .3f);
        c.Fill(needle, Tone.Hex("2A2458"));
    }

    static void Arms(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying x by side mirrors one outline to both flukes. They are painted before
            // the arms, whose ends at 320,330 cover the inner corners at 316,338.
            using var fluke = Curve.Closed($"{side * 420},366! {side * 348},206! {side * 226},356! {side * 316},338");
            c.Shaped(fluke, _glass, () =>
            {
                c.Fill(fluke, new SKPoint(side * 350, 206), new SKPoint(side * 300, 370), Tone.Hex("FFB0A8"), _glass.Base, Tone.Hex("C01848"));
                using var facet = Curve.Poly(side * 348, 206, side * 420, 366, side * 320, 338);
                c.Fill(facet, side > 0 ? Tone.White.Fade(.35f) : Tone.Hex("8A1040").Fade(.4f));
            });
        }
        var arms = new Ribbon(Curve.Points("-320,330 -258,458 0,536 258,458 320,330"), Ribbon.Widths(22, 62, 88, 62, 22));
        using var both = arms.Outline;
        c.Shaped(both, _glass, () =>
        {
            c.Fill(both, new SKPoint(0, 300), new SKPoint(0, 620), Tone.Hex("FF7A7A"), _glass.Base, Tone.Hex("B81848"));
            using var ridge = arms.Slice(.02f, .98f, _ => -.06f, _ => -1);
            c.Fill(ridge, Tone.Hex("FFB4A8").Fade(.5f));
            // The sine is 0 at t .1 and t .42, so both edges meet at -.5 and the gleam ends in
            // points. Halfway, at t .26, it is 1 and the outer edge reaches -.8.
            using var gleam = arms.Slice(.1f, .42f, _ => -.5f, t => -.5f - .3f * MathF.Sin((t - .1f) / .32f * MathF.PI));
            c.Fill(gleam, Tone.White.Fade(.85f));
        });
    }
}
