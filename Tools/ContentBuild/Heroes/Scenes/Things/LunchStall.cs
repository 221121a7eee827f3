/*
 * Paints the counter first and the lunches on it afterwards. The counter is a light plank along
 * the far edge, then darker boards below it with a shadow where they meet the plank. Bundle draws
 * one lunch standing at 0, and Draw sets out six of them, three to either side, with the middle
 * left free.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A counter from edge to edge, on which lunches wait in knotted cloths. 0 is the middle of its far edge.</summary>
static class LunchStall
{
    static readonly Shades _wood = Shades.Of(Tone.Hex("D8965A"));
    /// <summary>
    /// Draw picks from this list by a remainder of 5, its length, so a cloth more or less calls for
    /// a change there.
    /// </summary>
    static readonly (SKColor Cloth, PrintKind Print)[] _cloths =
    [
        (Tone.Hex("4A78C8"), PrintKind.Blossoms), (Tone.Hex("E86A7A"), PrintKind.Dots), (Tone.Hex("4AA88A"), PrintKind.Check),
        (Tone.Hex("8A6AC0"), PrintKind.Dots), (Tone.Hex("F0B04A"), PrintKind.Check),
    ];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var top = Geo.Round(new(-400, 0, 400, 34), 2);
        c.Down(top, 0, 34, _wood.Base, _wood.Light);
        c.Wood(top, _wood.Shade, 3);
        // Boards 44 deep at a pitch of 46 leave gaps of 2. y runs 36, 82 and on to 266, which
        // makes six boards.
        for (var (i, y) = (0, 36); y < 300; (i, y) = (i + 1, y + 46))
        {
            using var board = Geo.Round(new(-400, y, 400, y + 44), 2);
            c.Rim(board, _wood.Line, 2);
            c.Down(board, y, y + 44, _wood.Base.Mix(_wood.Shade, .3f), _wood.Base.Mix(_wood.Shade, .6f));
            c.Wood(board, _wood.Shade.Mix(_wood.Line, .2f), i + 5);
        }
        // Has to follow the boards, which it darkens, and precede the bundles, which it would
        // darken too.
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-400, 36, 400, 54), 0), Tone.Hex("7A5A90")), 5);
        // Steps of two through the five cloths give 0, 2, 4, 1, 3, 0, so only the first and the
        // last share one. In either group of three the far bundle comes first, so that the nearer
        // ones can overlap it.
        foreach (var (i, (x, y)) in new[] { (-196f, -42f), (-236, 18), (-148, 20), (196, -42), (148, 18), (238, 20) }.Index())
            c.Move(x, y, () => Bundle(c, _cloths[i * 2 % 5].Cloth, _cloths[i * 2 % 5].Print), .8f, i % 3 - 1);
    }

    /// <summary>A box in a cloth whose corners are tied on top.</summary>
    static void Bundle(SKCanvas c, SKColor colour, PrintKind print)
    {
        var cloth = Shades.Of(colour);
        c.Layer(SKBlendMode.Multiply, () => c.Spot(8, 0, 66, 12, Tone.Hex("6A4A70"), .6f), 2);
        using var box = Curve.Closed("-52,2! -55,-30 -48,-54 -14,-64 14,-64 48,-54 55,-30 52,2! 0,5");
        c.Part(box, cloth, 2.4f, .8f);
        c.Inside(box, () =>
        {
            Prints.AllOver(c, print, Tone.Paper);
            // Folds run from the knot at 0,-62 to the sides and the foot. They come after the
            // print, so that they shade it as well.
            foreach (var (x, y) in new[] { (-50, -26), (-30, 0), (30, 0), (50, -26) })
            {
                c.Stroke($"0,-62 {x * .6f},{-40 + y * .1f} {x},{y}", 7, cloth.Shade.Fade(.75f), .3f, .05f);
                c.Stroke($"-4,-62 {x * .6f - 5},{-40 + y * .1f} {x - 5},{y}", 3, cloth.Light.Fade(.8f), .3f, .05f);
            }
        });
        // Both corners start at 0,-62, and the knot drawn after them covers that point.
        foreach (var side in new[] { -1, 1 }) c.Part($"0,-62 {side * 16},-82 {side * 38},-88! {side * 33},-68 {side * 12},-56", cloth, .6f);
        c.Part($"-11,-56 -10,-72 0,-76 10,-72 11,-56 0,-52", cloth, .5f);
    }
}
