/*
 * Paints a wall lamp and the light it gives, at a place and size that the caller chooses. The
 * light and the shadow on the wall go first, then plate, arm and bulb, then the hood, and a last
 * glow over all of it. The layers blend with what is already on the canvas, so the wall has to be
 * painted before Draw is called.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A bulb beneath an enamelled hood, on an arm of forged iron. It lights the wall that it hangs on.</summary>
static class PorchLamp
{
    static readonly Shades _iron = Shades.Of(Tone.Hex("7A74A8")), _enamel = Shades.Of(Tone.Hex("4CB0A4"));

    /// <param name="x">the middle of its hood</param>
    public static void Draw(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        using var beam = Curve.Closed("-40,20! -120,130 -70,176 0,186 70,176 120,130 40,20!");
        c.Layer(SKBlendMode.Overlay, () => c.Fill(beam, Tone.Hex("FFD070").Fade(.75f), Tone.Hex("FFC060").Fade(0)), 12);
        c.Layer(SKBlendMode.Multiply, () => c.Move(12, 12, () => c.Trace($"0,-36! 0,-62 20,-78 44,-70 50,-46", Tone.Hex("6A5A98").Fade(.7f), 11)), 4);
        c.Layer(SKBlendMode.Screen, () => c.Spot(0, 44, 96, 56, Tone.Hex("FFC060").Fade(.36f), .1f));
        using var plate = Geo.Round(new(40, -72, 60, -22), 6);
        c.Part(plate, _iron, 2.4f, .5f);
        foreach (var screw in new[] { -64, -30 }) c.Spot(50, screw, 3, 3, _iron.Light, .7f);
        c.Cord($"0,-34! 0,-62 20,-80 44,-70 50,-46", _iron, 12, 8);
        c.Trace($"-2,-38 -2,-62 18,-82 40,-74", _iron.Light, 2);
        // The bulb is turned upside down to hang. Hood has to follow, since it covers the bulb's
        // upper end.
        c.Move(0, -4, () => GlowingBulb.Draw(c), .8f, 180);
        Hood(c);
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 28, 52, Tone.Hex("FFDC90").Fade(.85f)));
    }, size);

    static void Hood(SKCanvas c)
    {
        using var hood = Curve.Closed("-12,-40! 12,-40! 16,-26 34,-14 54,12! 0,20 -54,12! -34,-14 -16,-26");
        c.Part(hood, _enamel, 3, .6f);
        c.Inside(hood, () =>
        {
            c.Stroke($"-10,-30 -24,-12 -38,8", 8, _enamel.Light, .5f, .2f);
            c.Stroke($"-8,-32 -20,-14 -30,2", 3, Tone.White.Fade(.9f), .5f, .2f);
            c.Stroke($"16,-24 34,-8 46,10", 9, _enamel.Shade, .5f, .2f);
        });
        // A dark line of 6 with a bright one of 3 laid 1 higher leaves more dark below, which
        // makes the edge look round.
        c.Trace($"-54,12 0,20 54,12", Shades.Brass.Line, 6);
        c.Trace($"-53,11 0,19 53,11", Shades.Brass.Light, 3);
    }
}
