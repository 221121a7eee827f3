using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>What a blow leaves in the air: a white-hot crescent with an edge in the hero's light, sharp at its right end. Claws leave one each.</summary>
static class OwnArc
{
    const int Width = 1000, Height = 460;

    /// <summary>From the left edge, where it fades.</summary>
    static readonly SKPoint _faded = new(Width * .34f, 0);

    public static byte[] Paint(Suit suit) => Picture.Photo(Width, Height, c =>
    {
        using var arc = Geo.Svg(suit.Weapon is Weapon.Claw or Weapon.Gauntlet
            ? string.Concat(Enumerable.Range(0, 4).Select(static claw => Crescent(30 + claw * 62, 40 - 4 * claw)))
            : Crescent(36, 90));
        c.Layer(SKBlendMode.SrcOver, () => c.Line(arc, suit.Colour, 30), 11);
        c.Line(arc, suit.Glow.Mix(suit.Colour, .45f), 17);
        c.Line(arc, suit.Glow, 7);
        c.Fill(arc, Tone.White);
        c.Wash(SKBlendMode.DstIn, default, _faded, Tone.White.Fade(0), Tone.White);
    });

    /// <param name="top">of its outer edge</param>
    static string Crescent(float top, float thick)
    {
        var end = 370 + .3f * top;
        // a curve goes three quarters of the way to its handles
        float outer = end - (end - top) / .75f, inner = end - (end - top - thick) / .75f;
        return FormattableString.Invariant($"M20 {end} C260 {outer} 760 {outer} {Width - 20} {end} C800 {inner} 420 {inner} 20 {end} Z ");
    }
}
