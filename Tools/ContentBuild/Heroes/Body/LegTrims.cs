/*
 * Paints the extras a costume adds to one leg, over what LegParts has drawn there. Draw picks them
 * by trim and by side, and the helpers place them by share of the leg's length and by place across
 * it, so that they go where the leg goes. For the further leg the paint action runs twice, plain
 * and then shaded, so Draw must give the same picture each time.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a leg wears beside clothes, mostly on one side only.</summary>
sealed class LegTrims(HeroLook look, Costume wear)
{
    readonly Shades _accent = Shades.Of(look.Accent), _metal = Shades.Of(wear.Metal);

    public void Draw(SKCanvas c, Ribbon leg, int side)
    {
        if (wear.Has(Trim.Warmers)) Warmer(c, leg);
        if (side > 0 && wear.Has(Trim.KneePad)) KneePad(c, leg);
        if (side < 0 && wear.Has(Trim.Plaster)) Plaster(c, leg.Point(.49f, .1f));
        if (side > 0 && wear.Has(Trim.ThighStrap)) ThighStrap(c, leg);
        if (side > 0 && wear.Has(Trim.OddSocks)) Stripes(c, leg);
    }

    void Warmer(SKCanvas c, Ribbon leg)
    {
        using var wool = leg.Slice(.7f, .985f, t => -1.22f - .5f * t * t, t => 1.22f + .5f * t * t);
        c.Part(wool, _accent, 2.1f, .8f);
        c.Inside(wool, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                // The bands reach out to 2, past the wool's widest half of about 1.7, and Inside
                // trims them to its edge.
                using var band = leg.Slice(.735f + i * .08f, .768f + i * .08f, _ => -2, _ => 2);
                c.Fill(band, Tone.White.Thin(.85f));
            }
        });
    }

    void KneePad(SKCanvas c, Ribbon leg)
    {
        using var band = leg.Slice(.435f, .565f, _ => -1.06f, _ => 1.06f);
        c.Part(band, Shades.Of(Tone.Night.Mix(look.Accent, .2f)), 2, .5f);
        // Widest at the middle, .78 either way at t = .5, and drawn in to .53 at both ends, .45
        // and .55.
        using var plate = leg.Slice(.45f, .55f, t => -.78f + MathF.Abs(t - .5f) * 5, t => .78f - MathF.Abs(t - .5f) * 5);
        c.Part(plate, _accent, 1.8f, .8f);
    }

    static void Plaster(SKCanvas c, SKPoint knee) => c.Move(knee.X, knee.Y, () =>
    {
        using var strip = Geo.Round(Geo.Box(-19, -7, 38, 14), 6);
        c.Part(strip, Shades.Of(Tone.Hex("FFE2B0")), 1.6f, .2f);
        using var pad = Geo.Round(Geo.Box(-7, -5, 14, 10), 2);
        c.Fill(pad, Tone.Hex("F2B98A"));
    }, turn: -24);

    void ThighStrap(SKCanvas c, Ribbon leg)
    {
        foreach (var t in new[] { .2f, .275f })
        {
            using var band = leg.Slice(t, t + .018f, _ => -1.04f, _ => 1.04f);
            c.Part(band, Shades.Of(Tone.Night), 1.4f, 0);
        }
        // Draw asks for this only where side is positive, so negative places are the outer side.
        // Coming after both straps, the pouch covers them there.
        using var pouch = leg.Slice(.185f, .325f, _ => -1.22f, _ => -.24f);
        c.Throw(pouch, 2, 5);
        c.Part(pouch, Shades.Of(look.Accent.Mix(Tone.Night, .5f)), 2, .7f);
        var at = leg.Point(.232f, -.72f);
        using var stud = Geo.Disc(at.X, at.Y, 4);
        c.Part(stud, _metal, 1.3f, 0);
    }

    void Stripes(SKCanvas c, Ribbon leg)
    {
        for (var i = 0; i < 5; i++)
        {
            using var band = leg.Slice(.53f + i * .08f, .562f + i * .08f, _ => -.98f, _ => .98f);
            c.Shade(band, _accent);
            c.Fill(band, _accent.Base.Thin(.85f));
        }
    }
}
