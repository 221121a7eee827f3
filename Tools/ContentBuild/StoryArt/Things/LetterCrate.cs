/*
 * Paints a wooden crate with letters in it, from the back to the front: shadow, rear wall,
 * letters, boards, posts and at last the lettering. The order alone hides the lower ends of the
 * letters, since nothing is clipped. Letter paints one sheet, which Draw sets down and turns.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The crate in which the letters were carried up to the roof. The wind takes them out of it.</summary>
static class LetterCrate
{
    static readonly Shades _board = Shades.Of(Tone.Hex("EAB680")), _paper = Shades.Of(Tone.Hex("FFF8EC"));

    public static void Draw(SKCanvas c) => c.Move(1168, 764, () =>
    {
        using var shadow = Curve.Poly(-78, -4, 78, -4, 40, 20, -130, 20);
        c.Layer(SKBlendMode.Multiply, () => c.Fill(shadow, Tone.Hex("A888B8")), 5);
        c.Part($"-70,-72! -54,-92! 62,-92! 76,-72!", _board with { Base = _board.Shade }, .3f);
        foreach (var (x, y, turn) in new[] { (-40, -78, -14), (34, -80, 12), (-8, -84, -3), (52, -72, 24), (-22, -70, 8), (16, -68, -8) })
            Letter(c, x, y, turn);
        for (var row = 0; row < 3; row++)
        {
            // The boards are 22 high and 26 apart: their tops lie at -74, -48 and -22, and the
            // last one ends at 0.
            using var board = Geo.Round(Geo.Box(-74, -74 + row * 26, 152, 22), 2);
            c.Part(board, _board, 2.2f, .4f);
            c.Wood(board, Tone.Hex("A8705C"), row + 5);
        }
        foreach (var x in new[] { -74, 62 })
        {
            using var post = Geo.Round(Geo.Box(x, -76, 16, 78), 2);
            c.Part(post, _board with { Base = _board.Light }, 2.2f, .4f);
            // A nail sits at half the height of its board, -74 + 11 = -63, and then 26 lower each
            // time, so the nails have to move with the boards.
            foreach (var y in new[] { -63, -37, -11 }) c.Spot(x + 8, y, 2.4f, 2.4f, _board.Line, .8f);
        }
        c.Text("声の便り", 2, -37, TextStyle.Title.At(21), Tone.Hex("6A2440"), Align.Center);
    }, 1.36f);

    static void Letter(SKCanvas c, float x, float y, float turn) => c.Move(x, y, () =>
    {
        using var sheet = Geo.Round(new(-17, -28, 17, 24), 1);
        c.Part(sheet, _paper, 1.8f, .3f);
        foreach (var line in new[] { -9, 0, 9 }) c.Trace($"{line},-21! {line},-4!", Tone.Hex("7A78B0").Fade(.7f), 2);
    }, 1, turn);
}
