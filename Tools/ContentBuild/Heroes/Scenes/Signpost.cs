/*
 * Draws a wooden post and, across its upper end, a board with the first word of the layer on it.
 * The post goes first, so that the board and its shadow fall on it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of weathered wood, with a board that points to the left; 0 is that board's middle.</summary>
static class Signpost
{
    static readonly Shades _post = Shades.Of(Tone.Hex("B07858")), _board = Shades.Of(Tone.Hex("F0C088"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // Reaches down to 700, far below the board.
        using var post = Curve.Closed("-11,-62! 0,-70! 12,-62! 13,700! -12,700!");
        c.Part(post, _post, 2.6f, .6f);
        c.Wood(post, _post.Shade, 3);
        // Read by index, so the layer must have at least one word.
        Plank(c, layer.Words[0]);
    }

    static void Plank(SKCanvas c, string place)
    {
        using var board = Curve.Closed("-104,1! -82,-30! 78,-33! 84,-12! 79,4! 85,29! -81,32!");
        // Painted before the board, so only what sticks out 3 to the left and 10 below stays
        // visible.
        c.Layer(SKBlendMode.Multiply, () => c.Move(-3, 10, () => c.Fill(board, _post.Line.Fade(.5f))), 4);
        c.Part(board, _board, 3, .4f);
        c.Wood(board, _board.Shade, 11);
        c.Trace($"-80,-27! 76,-30!", Tone.White.Fade(.8f), 2.6f);
        foreach (var y in new[] { -22, 22 })
        {
            // A nail head, with its gleam set 1 up and to the left.
            c.Spot(0, y, 5, 5, _post.Line, .6f);
            c.Spot(-1, y - 1, 2, 2, Tone.White, .6f);
        }
        c.Text(place, -4, 1, TextStyle.Title.At(31), Tone.Hex("4A2A48"), Align.Center);
    }
}
