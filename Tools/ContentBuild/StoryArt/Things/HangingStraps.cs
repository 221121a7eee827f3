/*
 * Paints two equal hanging straps, which Draw places, enlarges and tilts alike. Strap works from
 * back to front: belt, then Ring, then the cover that hides where they join.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>In the carriage, for those who stand. The train has just stopped, and they still swing.</summary>
static class HangingStraps
{
    static readonly Shades _belt = Shades.Of(Tone.Hex("D0BCE4")), _grip = Shades.Of(Tone.Hex("FFD6B0")), _cover = Shades.Of(Tone.Hex("7A64B8"));

    public static void Draw(SKCanvas c)
    {
        // The belt begins at -20, so its upper end lies near -40 - 20 * 1.16 = -63, and its cut
        // edge stays above the zero line.
        c.Move(22, -40, () => Strap(c), 1.16f, 7);
        c.Move(164, -46, () => Strap(c), 1.16f, 7);
    }

    static void Strap(SKCanvas c)
    {
        using var belt = Geo.Round(new(-11, -20, 11, 128), 2);
        c.Part(belt, _belt, 2.6f, .5f);
        using var seam = Curve.Open($"-5,-20! -5,124!");
        c.Sew(seam, _belt.Shade, 1.6f, 6, 4);
        Ring(c);
        // From 58 to 138 it covers the belt's end at 128 and the ring's upper bar, which runs from
        // 118 to 138.
        using var cover = Geo.Round(new(-16, 58, 16, 138), 5);
        c.Throw(cover, 3, 5);
        c.Part(cover, _cover, 2.6f, .6f);
        c.Stroke($"-8,66 -9,96 -8,130", 4, _cover.Light, .4f, .2f);
        c.Trace($"-14,122! 14,122!", _cover.Line.Fade(.6f), 2);
    }

    static void Ring(SKCanvas c)
    {
        using var outer = Curve.Closed("0,118 26,126 52,176 48,202 26,212 0,213 -26,212 -48,202 -52,176 -26,126");
        using var inner = Curve.Closed("0,138 16,142 34,178 32,190 18,195 0,196 -18,195 -32,190 -34,178 -16,142");
        // A true hole, so that what is behind shows through the ring.
        using var ring = outer.Op(inner, SKPathOp.Difference);
        c.Throw(ring, 5, 8);
        c.Part(ring, _grip, 3, .8f);
        c.Stroke($"-30,134 -46,176 -42,198", 4.4f, Tone.White.Fade(.95f), .5f, .1f);
        c.Stroke($"-14,207 8,208 28,205", 3, _grip.Light, .5f, .1f);
    }
}
