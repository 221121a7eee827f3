/*
 * Makes the atlas pictures of digits and signs from Digits.tsv, where a row gives a family its
 * look, colour and fineness. Sprites walks the rows lazily, gets a paint function from Painter and
 * yields ten digits and then the signs, under names that begin with the family. Painting happens
 * only when a sprite's Paint is called, so what it captures has to belong to its own row. Rows
 * with the same look, colour word and fineness share their pictures through Like.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Atlases;

/// <summary>The digits 0 to 9 of every family, all in cells of one size, so that a number keeps its place while it runs.</summary>
static class Digits
{
    const int Width = 48, Height = 76;
    const float Size = 64;

    /// <summary>What stands between and before digits, by the end of its name.</summary>
    static readonly (string Name, string Text, int Width)[] Signs =
        [("Comma", ",", 26), ("Plus", "+", 48), ("Minus", "-", 40), ("Slash", "/", 36), ("Percent", "%", 60), ("Times", "x", 44)];

    public static IEnumerable<AtlasSprite> Sprites(string root)
    {
        var table = TextTable.Load(Path.Combine(root, "Tools", "ContentBuild", "Atlases", "Digits.tsv"));
        var painted = new Dictionary<(string, string, int), string>();
        foreach (var row in table.Rows)
        {
            var (family, look, word, fine) = (row["family"], row["look"], row["color"], row.Int("fine", empty: 1));
            var paint = Painter(look, word.Length > 0 ? Kit.Color(word) : Tone.White) ?? throw row.Wrong($"no look '{look}'");
            // Looked up before the TryAdd, so the first family of a combination gets null and is
            // painted itself. As TryAdd keeps that first name, a third family points at the first
            // too, not at the second.
            var like = painted.GetValueOrDefault((look, word, fine));
            painted.TryAdd((look, word, fine), family);
            for (var digit = 0; digit < 10; digit++)
            {
                var text = digit.ToString();
                yield return Sprite($"{digit:D2}", text, Width);
            }
            foreach (var (name, text, width) in Signs)
                yield return Sprite(name, text, width);

            // The canvas grows with the picture, so painters can keep to the plain cell: with fine
            // 2 a digit takes 96 by 152 pixels but is still painted as 48 by 76.
            AtlasSprite Sprite(string name, string text, int width) => new(family + name, width * fine, Height * fine, c =>
            {
                c.Scale(fine);
                paint(c, text, width);
            }, $"{look} {word} {fine}", like == null ? null : like + name);
        }
    }

    /// <summary>
    /// Null stands for an unknown look, which Sprites turns into an error about the row. "plain"
    /// and "blow" make no use of the colour.
    /// </summary>
    static Action<SKCanvas, string, int>? Painter(string look, SKColor color) => look switch
    {
        "plain" => (c, text, width) => c.Text(text, width / 2f, Height / 2f, TextStyle.Number.At(Size), Tone.White, Align.Center),
        "sticker" => (c, text, width) => c.Text(text, width / 2f, Height / 2f, TextStyle.Number.At(Size * .86f), Tone.White, Align.Center, color.Edge(), 12),
        "burst" => (c, text, width) => c.Burst(text, width / 2f, Height / 2f, TextStyle.Number.At(Size * .8f), color),
        "blow" => (c, text, width) => c.Text(text, width / 2f, Height / 2f, TextStyle.Number.At(Size * .8f), Tone.White, Align.Center, Tone.Ink, 3.4f,
            lower: Tone.White.Mix(Tone.Ink, .12f)),
        "under" => (c, text, width) =>
        {
            // Same size and middle as in "over", so that the two looks coincide when one lies on
            // the other.
            var style = TextStyle.Number.At(Size * .8f);
            c.Text(text, width / 2f, Height / 2f + 3, style, color.Edge(), Align.Center, color.Edge(), style.Size * .34f);
            c.Text(text, width / 2f, Height / 2f, style, Tone.White, Align.Center, Tone.White, style.Size * .2f);
        },
        "over" => (c, text, width) =>
        {
            using var digit = Lettering.Outline(text, width / 2f, Height / 2f, TextStyle.Number.At(Size * .8f), Align.Center);
            c.Line(digit, color.Edge(), 4);
            c.Fill(digit, new SKPoint(0, Height * .28f), new SKPoint(0, Height * .74f),
                color.Light(), color, color.Mix(Tone.Orange, .6f), Tone.Orange.Shade(), color.Light(), color);
            // Moved down by 1.3 and kept inside the digit, the pale line shows along upper edges,
            // while at lower edges it falls outside.
            c.Inside(digit, () => c.Move(0, 1.3f, () => c.Line(digit, Tone.White.Fade(.7f), 1.2f)));
        },
        _ => null,
    };
}
