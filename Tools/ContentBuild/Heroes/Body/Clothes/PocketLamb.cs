/*
 * Paints the toy from back to front around the pouch's upper edge, which is the zero height of all
 * its shapes. Fleece, ears, face and curls come first, then a piece of pouch and its border cover
 * the lower body, and the feet go on last, over that border.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A toy of plush that sleeps in the pouch of a hoodie, with head and feet outside.</summary>
static class PocketLamb
{
    static readonly Shades Wool = new(Tone.Hex("FFF8F0"), Tone.Hex("D2C2E6"), Tone.White, Tone.Hex("5A4478"));
    static readonly Shades Face = new(Tone.Hex("FFD9C8"), Tone.Hex("E8A8B0"), Tone.Hex("FFF0E4"), Tone.Hex("5A4478"));

    /// <param name="edge">height of the pouch's upper edge</param>
    public static void Draw(SKCanvas c, Shades pouch, Shades border, float edge) => c.Move(0, edge, () =>
    {
        // Heights above the edge are negative, and everything is enlarged by 1.2 at the end, so
        // the top at -66 stands about 79 above the edge.
        using var fleece = Curve.Closed($@"-36,16! -44,4 -40,-10! -48,-22 -40,-36! -38,-50 -22,-54! -10,-66 4,-58! 20,-64 28,-52!
            44,-48 42,-32! 50,-18 41,-8! 44,6 36,16!");
        c.Throw(fleece, 3, 5);
        c.Part(fleece, Wool, 2.6f, .8f);
        // The ears start at 24 from the middle, so the face, up to 27 wide on each side, overlaps
        // their roots.
        foreach (var side in new[] { -1, 1 })
            c.Part($"{side * 24},-32! {side * 44},-40 {side * 58},-28 {side * 52},-16 {side * 36},-18 {side * 24},-22!", Face, .7f);
        using var face = Curve.Closed($"0,-42 20,-38 27,-22 22,-4 0,5 -22,-4 -27,-22 -20,-38");
        c.Part(face, Face, 2.2f, .7f);
        using var curls = Curve.Closed($"-22,-40! -22,-30 -12,-29! -8,-22 1,-28! 10,-22 14,-30! 24,-30 22,-41! 12,-54 -12,-54");
        c.Part(curls, Wool, 2, .4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Stroke($"{side * 17},-17 {side * 11},-12 {side * 5},-16", 3, Face.Line, .5f, .5f);
            c.Spot(side * 17, -7, 5, 3.4f, Tone.Hex("FF7F8E").Thin(.6f), .4f);
        }
        c.Stroke($"-4,-8 0,-5 4,-8", 2.6f, Face.Line, .5f, .5f);
        // it lies in the pouch as in a bed
        using var front = Curve.Closed($"-47,-4! 47,-4! 54,26! -54,26!");
        // It reaches down to 26, past the fleece, which ends at 16.
        c.Fill(front, pouch.Base);
        using var hem = Curve.Closed($"-48,-6! 0,0 48,-6! 51,8! 0,14 -51,8!");
        c.Throw(hem, 0, 5);
        c.Part(hem, border, 2, .4f);
        foreach (var x in new[] { -24, 24 }) c.Part($"{x - 10},-6 {x},-10 {x + 10},-6 {x + 10},9 {x},14 {x - 10},9", Wool, .7f);
    }, 1.2f);
}
