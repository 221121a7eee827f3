/*
 * Paints the stage in one Screen layer, so that it can only brighten what lies below. The white
 * beam comes first, then the seven bands of colour, and the glass last, over the place where they
 * meet. Beam, bands and glass all hang on Middle, and Side mirrors the first two: at 1 the light
 * comes from the upper left and the colours leave to the lower right.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who look closely: white light falls into a great prism behind them and leaves it in all its colours.</summary>
sealed class PrismGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKColor[] _colours =
        [Tone.Hex("FF4D6A"), Tone.Hex("FF9A3C"), Tone.Hex("FFE04A"), Tone.Hex("4FE08A"), Tone.Hex("48C8FF"), Tone.Hex("5A6AFF"), Tone.Hex("B45CFF")];

    SKPoint Middle => new(Width * (.5f - Side * .06f), Height * .4f);

    protected override void Stage(SKCanvas c, Action<SKCanvas> place) => c.Layer(SKBlendMode.Screen, () =>
    {
        using (var beam = Geo.Poly(0, new(Middle.X - Side * 900, -260), new(Middle.X - Side * 760, -380), Middle + new SKPoint(Side * 20, -30),
            Middle + new SKPoint(-Side * 20, 50)))
            c.Fill(beam, new SKPoint(0, 0), Middle, Tone.White.Fade(.4f), Tone.White);
        for (var i = 0; i < _colours.Length; i++)
        {
            // A band reaches .12 into the next, about 1.3 degrees, so that no gap shows between
            // them.
            var (from, to) = (Way(i), Way(i + 1.12f));
            using var band = Geo.Poly(0, Middle, Middle + from.Times(1500), Middle + to.Times(1500));
            c.Fill(band, Middle, Middle + from.Times(1300), _colours[i].Mix(Tone.White, .25f), _colours[i].Fade(.75f), _colours[i].Fade(.3f));
        }
        // The same glass three times round one point: whole, a weaker one inside it, and a faint
        // one outside.
        foreach (var (grow, fade) in new[] { (1f, 1f), (.78f, .6f), (1.34f, .35f) }) Prism(c, grow, fade);
    });

    /// <summary>
    /// A direction of length 1, from 8 degrees below level and 11 steeper per band. The last band
    /// ends at 8 + 7.12 * 11 = 86 degrees, just short of straight down; an eighth colour would tip
    /// over to the other side.
    /// </summary>
    SKPoint Way(float band)
    {
        var (sin, cos) = MathF.SinCos((8 + band * 11) * MathF.PI / 180);
        return new(Side * cos, sin);
    }

    void Prism(SKCanvas c, float grow, float fade)
    {
        var size = 430 * grow;
        SKPoint top = Middle + new SKPoint(0, -size), left = Middle + new SKPoint(-size * .9f, size * .62f),
            right = Middle + new SKPoint(size * .9f, size * .62f);
        using var glass = Geo.Poly(0, top, right, left);
        c.Fill(glass, top, left, Pale.Fade(.34f * fade), Own.Fade(.1f * fade));
        Glow(c, glass, Own, 4 * fade);
        foreach (var corner in new[] { top, left, right })
        {
            // A sliver from the corner towards the middle, 5 wide at its inner end, makes the flat
            // triangle look solid.
            using var edge = Geo.Poly(0, corner, Curve.Mix(corner, Middle, .62f) + new SKPoint(5, 0), Curve.Mix(corner, Middle, .62f));
            c.Line(edge, Tone.White.Fade(.5f * fade), 2);
        }
    }
}
