/*
 * Paints a lantern on a pole, its tip towards larger y. Draw works from back to front: the rod and
 * two glows, then panes, light and bars within one glass outline, and last the base plate and the
 * roof. Those two come late because they cover the lower and upper ends of the glass.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A street lamp on its pole. Its panes are coloured glass between bars of lead, and the stone burns behind them.</summary>
sealed class LeadedLantern(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly SKColor _amber = Tone.Hex("FFA92A"), _honey = Tone.Hex("FFD75A"), _rose = Tone.Hex("F2683C"), _lead = Tone.Hex("33305C");

    public void Draw(SKCanvas c)
    {
        Rod(c, -150, 90, 8, Shades.Of(Tone.Hex("4A4A78")));
        c.Spot(0, 146, 112, 112, Tone.Gold.Fade(.4f), .1f);
        c.Spot(0, 146, 96, 96, Tone.Gold.Fade(.6f));
        using (var glass = Curve.Poly(-24, 98, 24, 98, 38, 150, 28, 190, -28, 190, -38, 150))
        {
            c.Rim(glass, _lead, 3);
            c.Fill(glass, _amber);
            // The panes reach about two units past the outline, to 96 and 192 in height and 40 at
            // the sides, and are trimmed here. The bars follow the light, or the screen layer
            // would brighten them too.
            c.Inside(glass, () =>
            {
                Front(c);
                foreach (var side in new[] { -1, 1 }) Side(c, side);
                Light(c);
                Lead(c);
            });
        }
        Plate(c, $"-16,82! 16,82! 32,104! -32,104!");
        Roof(c);
    }

    /// <summary>Two of its slopes are seen, and below them its dark inner side; a ball of brass ends it.</summary>
    void Roof(SKCanvas c)
    {
        Plate(c, $"-42,184! 42,184! 15,206 0,232! -15,206");
        using var away = Curve.Closed($"9,187! 37,187! 12,204 0,225!");
        c.Fill(away, Colour.Shade.Mix(Colour.Line, .45f));
        c.Trace($"9,186! 0,226!", Metal.Light, 2.4f);
        using var eaves = Curve.Closed($"-37,179! 37,179! 41,185! -41,185!");
        c.Part(eaves, Dark, 1.4f, 0);
        using var ball = Geo.Disc(0, 230, 5.4f);
        Forge(c, ball);
    }

    /// <summary>A diamond, with corners of the stone's blue above and of rose below.</summary>
    void Front(SKCanvas c)
    {
        using var above = Curve.Poly(-15, 192, 15, 192, 20, 146, -20, 146);
        c.Fill(above, Stone.Light);
        using var below = Curve.Poly(-20, 146, 20, 146, 12, 96, -12, 96);
        c.Fill(below, _rose);
        using var diamond = Curve.Poly(0, 190, 20, 146, 0, 98, -20, 146);
        c.Fill(diamond, _honey);
    }

    /// <summary>
    /// With side as -1 or 1 the pane is mirrored about x = 0. Its inner edge runs through 14, 20
    /// and 12, where Lead later covers the seam with the front.
    /// </summary>
    static void Side(SKCanvas c, int side)
    {
        using var above = Curve.Poly(side * 14, 192, side * 32, 192, side * 40, 146, side * 20, 146);
        c.Fill(above, _amber);
        using var below = Curve.Poly(side * 20, 146, side * 40, 146, side * 26, 96, side * 12, 96);
        c.Fill(below, side < 0 ? _honey : _rose.Mix(_amber, .4f));
    }

    void Light(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        c.Spot(0, 142, 40, 48, Tone.Hex("FFB84A").Fade(.8f), .1f);
        c.Spot(0, 142, 15, 30, Tone.White, .45f);
    });

    static void Lead(SKCanvas c)
    {
        // The same bars are traced twice, first broad and dark, then thin and pale with a shift of
        // -.9. A bar through x = 20 so gets its gleam at 19.1, and the cross bar at 146 gets one
        // at 146.9, towards the roof.
        foreach (var (wide, tone, shift) in new[] { (5, _lead, 0f), (1.4f, Tone.Hex("A8A4D8"), -.9f) })
            foreach (var side in new[] { -1, 1 })
            {
                c.Trace($"{12 * side + shift},98! {20 * side + shift},146! {14 * side + shift},190!", tone, wide);
                c.Trace($"{shift},98! {20 * side + shift},146! {shift},190!", tone, wide * .8f);
                c.Trace($"{20 * side},{146 - shift}! {39 * side},{146 - shift}!", tone, wide * .8f);
            }
    }
}
