/*
 * Paints a sword whose steel goes from cool to glowing. Draw sets the grip at the hand, then moves
 * down by 24 for Steel and Sun, so the blade's tip at 288 ends up at 312. Sun comes last, because
 * its star hides the blunt upper end of the blade.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A broad blade behind a sun, in the middle of which the compass points home. Its steel glows towards the tip.</summary>
sealed class BurningBlade(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly SKColor _cool = Tone.Hex("7C86B4"), _dark = Tone.Hex("3E4272"), _red = Tone.Hex("D8401E"), _orange = Tone.Hex("FF8A1E");

    public void Draw(SKCanvas c)
    {
        Grip(c, 46);
        c.Move(0, 24, () =>
        {
            Steel(c);
            Sun(c);
        });
    }

    void Steel(SKCanvas c)
    {
        // The whole blade is edged and filled before its halves, so no gap can show along the seam
        // where they meet.
        using var whole = Curve.Poly(-23, 46, 23, 46, 36, 126, 0, 288, -36, 126);
        Edge(c, whole, 8);
        c.Fill(whole, _cool);
        foreach (var side in new[] { -1, 1 })
        {
            using var half = Curve.Poly(0, 40, side * 23, 46, side * 36, 126, 0, 288);
            // Both lists have six tones with red in third place, so the two halves begin to glow
            // at the same height.
            c.Fill(half, new SKPoint(0, 60), new SKPoint(0, 288), side < 0
                ? [_cool.Mix(Tone.White, .55f), _cool.Mix(Tone.White, .25f), _red.Mix(_orange, .5f), _orange, Suit.Glow, Tone.White]
                : [_dark, _dark, _red, _orange, _orange, Suit.Glow]);
            c.Inside(half, () => Folded(c, side));
            // ground to an edge, which is the first to glow
            using var bevel = Curve.Poly(side * 23, 46, side * 36, 126, 0, 288, side * 25, 126, side * 14, 46);
            c.Fill(bevel, new SKPoint(0, 50), new SKPoint(0, 200), side < 0 ? [Tone.White, Suit.Glow] : [_orange, Suit.Glow]);
        }
        // Three strokes of 15, 8 and 4 lie on one another, each shorter than the last, so the
        // darker ones still frame the white at its end.
        c.Fill(Ribbon.Stroke($"0,40 0,130 0,250", 15, .3f, .1f), _dark.Mix(Tone.Night, .4f));
        c.Fill(Ribbon.Stroke($"0,40 0,130 0,246", 8, .3f, .1f), _orange);
        c.Fill(Ribbon.Stroke($"0,40 0,130 0,240", 4, .3f, .1f), Tone.White);
    }

    /// <summary>The layers of the steel, as the smith has folded them.</summary>
    static void Folded(SKCanvas c, int side)
    {
        for (var y = 56; y < 170; y += 9)
            c.Stroke($"{side * 3},{y + 10} {side * 9},{y + 3} {side * 15},{y + 7} {side * 27},{y - 7}", 2.2f, (side < 0 ? _dark : _cool).Fade(.5f), end: .3f);
    }

    void Sun(SKCanvas c)
    {
        using (var sun = Geo.Star(0, 34, 52, 8, .66f, 2)) Forge(c, sun);
        // The dial's 25 leaves a dark margin of 6 round the compass of 19.
        using (var dial = Geo.Disc(0, 34, 25)) c.Part(dial, Dark, 3, .5f);
        using var compass = Geo.Star(0, 34, 19, 4, .3f, 0);
        c.Fill(compass, Tone.White);
    }
}
