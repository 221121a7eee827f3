/*
 * Paints a plush rabbit from the limbs up: ears, feet and arms, then belly, patch, head, face and
 * bow. Pad makes each stuffed piece, and each throws its shadow on what is already there, so the
 * order of the calls decides what lies on what.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It has been loved for long: one eye is a button from a coat, and its belly is mended. It lies on its back round 0.</summary>
static class PlushRabbit
{
    static readonly Shades _plush = Shades.Of(Tone.Hex("FFDC9A")), _satin = Shades.Of(Tone.Hex("FF8AB0")), _patch = Shades.Of(Tone.Hex("4AC0C8")),
        _bow = Shades.Of(Tone.Hex("F0506A"));
    static readonly SKColor _thread = Tone.Hex("7A3E4A");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // Everything in pairs is written for the right and mirrored by the sign of side. These
        // pieces come first because their inner ends must vanish: the ears under the head, the
        // feet and arms under the belly.
        foreach (var side in new[] { -1, 1 })
        {
            Pad(c, $"{side * 8},-92! {side * 14},-150 {side * 34},-186 {side * 58},-180 {side * 62},-146 {side * 48},-80!", _plush);
            Pad(c, $"{side * 24},-98! {side * 28},-146 {side * 40},-168 {side * 50},-152 {side * 42},-94!", _satin);
            Pad(c, $"{side * 30},62! {side * 62},70 {side * 74},104 {side * 54},126 {side * 26},118 {side * 12},84!", _plush);
            Pad(c, $"{side * 34},2! {side * 70},-2 {side * 98},22 {side * 92},46 {side * 68},48 {side * 36},36!", _plush);
        }
        Pad(c, "0,-6! 40,4 56,46 46,92 0,106 -46,92 -56,46 -40,4", _plush);
        // The stitches share the patch's move and turn, so they stay on its edges when it is
        // shifted.
        c.Move(14, 58, () =>
        {
            Pad(c, "-19,-17! 19,-17! 19,17! -19,17!", _patch);
            // Each stitch is centred on an edge at 19 and reaches 6 to both sides, onto the patch
            // and onto the plush.
            foreach (var (x, y) in new[] { (-19, -9), (-19, 7), (19, -9), (19, 7) }) c.Trace($"{x - 6},{y}! {x + 6},{y}!", _thread, 2.6f);
            foreach (var (x, y) in new[] { (-9, -17), (7, -17), (-9, 17), (7, 17) }) c.Trace($"{x},{y - 6}! {x},{y + 6}!", _thread, 2.6f);
        }, turn: -12);
        Pad(c, "0,-108 36,-100 62,-74 72,-42 56,-12 28,0 0,3 -28,0 -56,-12 -72,-42 -62,-74 -36,-100", _plush);
        Face(c);
        foreach (var side in new[] { -1, 1 }) Pad(c, $"0,8! {side * 20},-8 {side * 46},-6 {side * 48},12 {side * 40},28 {side * 18},22!", _bow);
        // The knot comes after both loops, as it hides the point where they meet.
        Pad(c, "-9,0! 9,0! 10,18! -10,18!", _bow);
    }

    static void Face(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 }) c.Spot(side * 46, -34, 15, 10, _satin.Base.Fade(.7f), .3f);
        using var eye = Curve.Oval(-27, -54, 10, 12);
        c.Fill(eye, Tone.Ink);
        c.Spot(-30, -59, 3.6f, 4, Tone.White, .8f);
        // It mirrors the eye, at 27 instead of -27 and at the same height, but is slightly larger.
        using var button = Geo.Disc(27, -54, 13);
        c.Part(button, Shades.Of(Tone.Hex("7A62D8")), 2.4f, .8f);
        // The two threads cross in the middle of the button, at 27,-54.
        foreach (var side in new[] { -1, 1 }) c.Trace($"{27 - side * 5},-59! {27 + side * 5},-49!", Tone.White, 2.4f);
        c.Part($"-8,-36! 0,-39 8,-36! 0,-27!", _satin, .5f);
        c.Trace($"-14,-18 -6,-16 0,-26! 6,-16 14,-18", _thread, 3);
    }

    /// <summary>Stuffed, with a seam along its edge.</summary>
    static void Pad(SKCanvas c, string outline, Shades cloth)
    {
        using var pad = Curve.Closed(outline);
        c.Throw(pad, 4, 6);
        c.Part(pad, cloth, 2.8f, 1.1f);
        // The clip keeps the inner half of the stroke, 6 wide, and the blur lets it fade towards
        // the middle. That makes the piece look round.
        c.Inside(pad, () => c.Layer(SKBlendMode.Multiply, () => c.Line(pad, cloth.Shade.Mix(Tone.White, .4f), 12), 4));
    }
}
