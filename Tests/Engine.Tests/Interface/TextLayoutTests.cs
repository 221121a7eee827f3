/*
 * Checks how a text component breaks, shrinks, narrows and decorates its lines, by reading the
 * mesh it produces. The constructor installs a block font and makes one text of size 20, where a
 * full-width sign advances 20 units and its quad is 16 wide, so the expected numbers can be worked
 * out by hand. Setting a property and then reading the mesh is enough; no frame is run. Most of
 * the tests on line breaks go through one helper, which turns the quads into a string of marks and
 * bars. The scene world is shared, so it is cleared after each test.
 */
using Pelso.Engine.Interface;

namespace Pelso.Engine.Tests.Interface;

public sealed class TextLayoutTests : IDisposable
{
    readonly Text _text;

    public TextLayoutTests()
    {
        BlockFont.Use();
        _text = new SceneObject("text").Add<Text>();
        _text.Size = 20;
        _text.LineStep = 1;
    }

    public void Dispose() => World.Clear();

    /// <summary>The text's lines as they are seen, with the width in signs.</summary>
    string Lines(string value, float signs, float height = 400)
    {
        _text.Value = value;
        _text.Wrap = true;
        _text.Rect.SizeDelta = new(signs * 20, height);
        var seen = "";
        var last = float.NaN;
        foreach (var vertices in _text.Mesh.Vertices.Chunk(4))
        {
            // Corner 3 gives the foot of the quad. Rounding it down to whole steps of 20 makes
            // signs with slightly different feet count as one line.
            var foot = MathF.Floor(vertices[3].Position.Y / 20 + .38f);
            // Only a fall begins a new line. Readings come after all letters and lie higher than
            // their own, so they add marks to the last line: "ああ|ああ" with one reading becomes
            // "xx|xxx".
            if (!float.IsNaN(last) && foot < last) seen += "|";
            last = foot;
            seen += "x";
        }
        return seen;
    }

    /// <summary>
    /// A comma takes the sign before it along rather than begin a line, and an opening bracket
    /// moves on rather than end one. A phrase that begins with 空 moves down whole if that costs no
    /// extra line: with 7 signs of room, 4 and 8 signs become 7|5, since 4|7|1 would need three
    /// lines, but 2 and 14 become 2|7|7, which is no longer than 7|7|2.
    /// </summary>
    [Theory]
    [InlineData("ああああああ", 4, "xxxx|xx")]
    [InlineData("あああ、あ", 3, "xx|xxx")]
    [InlineData("ああ「あ」あ", 3, "xx|xxx|x")]
    [InlineData("あああー。あ", 3, "xx|xxx|x")]
    [InlineData("ああ……あ", 3, "x|xxx|x")]
    [InlineData("あ abcd あ", 3, "x|xxxx|x")]
    [InlineData("abcdefghij", 3, "xxxxxx|xxxx")]
    [InlineData("あ\nあ", 3, "x|x")]
    [InlineData("ああ<r=ん>ああ</r>", 3, "xx|xxx")]
    [InlineData("ああああ空ああ", 5, "xxxx|xxx")]
    [InlineData("ああ空ああああ", 5, "xx|xxxxx")]
    [InlineData("ああ空あああああああああああああ", 7, "xx|xxxxxxx|xxxxxxx")]
    [InlineData("ああああ ああああ", 7, "xxxx|xxxx")]
    [InlineData("ああああ空空ああ", 7, "xxxx|xxxx")]
    [InlineData("ああああ空空あああああ", 7, "xxxx|xxxxxxx")]
    [InlineData("ああああ空空ああああああ", 7, "xxxxxxx|xxxxx")]
    [InlineData("アアアアアァアアアア", 7, "xxxxxxx|xxx")]
    [InlineData("たい焼き（しっぽ側）", 8, "xxxx|xxxxxx")]
    [InlineData("たい焼き（「し」ぽ側）", 8, "xxxx|xxxxxxx")]
    public void Lines_break_where_reading_allows(string value, float signs, string lines) => Assert.Equal(lines, Lines(value, signs));

    /// <summary>
    /// The height gives room for exactly the stated number of lines. In the last case the first
    /// sentence has 11 signs and the room is 9 wide, so a break after it would need a third line;
    /// the lines are filled instead.
    /// </summary>
    [Theory]
    [InlineData("遅い！ あたし、もう三勝してるから！", 10, 2, "遅い！あたし、|もう三勝してるから！")]
    [InlineData("はい。呼ばれる前から聞こえていました", 10, 3, "はい。呼ばれる前から|聞こえていました")]
    [InlineData("声が少し低いですね。座りますか？", 10, 2, "声が少し低いですね。|座りますか？")]
    [InlineData("勝負しよ！ 内容はあんたが決めて！", 10, 2, "勝負しよ！内容は|あんたが決めて！")]
    [InlineData("いまは場所がばれたっす", 7, 2, "いまは場所が|ばれたっす")]
    [InlineData("階段を上がるのは、いつもお茶のあとです", 10, 3, "階段を上がるのは、|いつもお茶のあとです")]
    [InlineData("あとで切符を取り替えます", 8, 2, "あとで切符を|取り替えます")]
    [InlineData("猫を設定しています", 7, 2, "猫を|設定しています")]
    [InlineData("はしの席は空いた", 4, 4, "はしの|席は|空いた")]
    [InlineData("今夜の映画？ アクション！", 10, 2, "今夜の映画？|アクション！")]
    [InlineData("任せとけと言ったろう。半分はお前だ", 9, 2, "任せとけと言ったろ|う。半分はお前だ")]
    public void Sentences_are_divided_between_their_phrases_if_there_is_room(string sentence, float signs, int lines, string expected)
    {
        var letters = sentence.Replace(" ", "").GetEnumerator();
        // Puts the letters back in place of the marks, so that a failure shows the sentence.
        // Spaces are taken out first because they have no mark, and a mark too many shows up as a
        // question mark.
        var seen = string.Concat(Lines(sentence, signs, lines * 20).Select(mark => mark == '|' ? '|' : letters.MoveNext() ? letters.Current : '?'));
        Assert.Equal(expected, seen);
    }

    [Fact]
    public void Letters_get_a_little_smaller_rather_than_that_a_word_stands_on_two_lines()
    {
        _text.BestFit = true;
        Assert.Equal("xxxxxxx|xxxxxxxxxx", Lines("空空空空空空、ああああああああああ", 9, 40));
        // The second phrase has 10 signs and the room is 9 * 20 = 180 wide, so 18 is the largest
        // size at which it stays on one line.
        Assert.Equal(18, _text.Layout.Glyphs[0].Font.Size);
    }

    [Fact]
    public void A_word_that_is_still_being_written_begins_on_the_line_where_it_will_end()
    {
        // The coming letters are measured but not drawn: 空だから needs 4 signs and only 2 are left
        // after 空空空、, so the phrase goes down at once. Without them all six signs fit.
        _text.Coming = "から";
        Assert.Equal("xxxx|xx", Lines("空空空、空だ", 6));
        _text.Coming = "";
        Assert.Equal("xxxxxx", Lines("空空空、空だ", 6));
    }

    [Fact]
    public void Phrases_stay_whole_in_a_room_that_is_too_low_for_full_lines_as_well() => Assert.Equal("xxxx|xxx", Lines("ああああ空ああ", 5, 30));

    [Fact]
    public void A_line_that_is_too_long_is_narrowed_to_four_fifths_at_the_least()
    {
        _text.Rect.SizeDelta = new(90, 20);
        _text.Value = "あああああ";
        // The outermost quads leave a tenth of a sign free on either side, so n signs show 1 - .2
        // / n of their advance: 100 units pressed into 90 show 86.4.
        Assert.Equal(90 * (1 - .2f / 5), Right() - Left(), 1);
        _text.Value = "ああああああああああ";
        // Ten signs need 200 units; four fifths of that is 160, so the line sticks out of its 90.
        Assert.Equal(160 * (1 - .2f / 10), Right() - Left(), 1);
        // A rect without width does not narrow the line at all.
        _text.Rect.SizeDelta = default;
        Assert.Equal(200 * (1 - .2f / 10), Right() - Left(), 1);
    }

    [Fact]
    public void Tags_colour_and_size_letters_and_show_up_nowhere()
    {
        _text.Value = "あ<color=#FF000080>い<size=40>う</size></color><b>え</b><nothing>";
        var quads = _text.Mesh.Vertices.Chunk(4).ToArray();
        // A known tag leaves no quad, while an unknown one is drawn as plain text, sign by sign.
        Assert.Equal(4 + "<nothing>".Length, quads.Length);
        Assert.Equal([SKColors.White, SKColors.Red.WithAlpha(0x80), SKColors.Red.WithAlpha(0x80), SKColors.White], quads[..4].Select(quad => quad[0].Color));
        Assert.Equal([16, 16, 32], quads[..3].Select(quad => MathF.Round(quad[1].Position.X - quad[0].Position.X)));
    }

    [Fact]
    public void An_ellipsis_stands_in_the_middle_of_its_line()
    {
        _text.Align = TextAlign.MiddleLeft;
        _text.Value = "…";
        Assert.Equal(0, _text.Mesh.Vertices.ToArray().Average(static vertex => vertex.Position.Y), 3);
    }

    [Fact]
    public void A_reading_lies_in_the_middle_over_its_letters()
    {
        _text.Value = "あ<r=んん>い</r><r=\"ん\">うう</r>";
        // The four letters come first, then the readings in their order: 4 and 5 belong to letter
        // 1, and 6 to letters 2 and 3 together.
        var quads = _text.Mesh.Vertices.Chunk(4).ToArray();
        Assert.Equal(7, quads.Length);
        Assert.Equal(Middle(quads[1]), (Middle(quads[4]) + Middle(quads[5])) / 2, 2);
        Assert.Equal((Middle(quads[2]) + Middle(quads[3])) / 2, Middle(quads[6]), 2);
        Assert.True(quads[4][2].Position.Y >= quads[1][0].Position.Y);

        static float Middle(Vertex[] quad) => (quad[0].Position.X + quad[1].Position.X) / 2;
    }

    [Fact]
    public void A_text_gets_smaller_until_it_fits()
    {
        _text.BestFit = true;
        _text.Wrap = true;
        _text.Rect.SizeDelta = new(100, 36);
        _text.Value = "ああああああああああ";
        Assert.Equal(2, _text.LineCount);
        // At size 20 two lines would need 40 of the 36 units. At 18 they fit exactly, and 5 signs
        // still go into the width of 100.
        Assert.Equal(18, (_text.Mesh.Vertices[1].Position.X - _text.Mesh.Vertices[0].Position.X) / .8f, 2);
        _text.Value = "あああ空空ああ";
        // Quads that reach above the middle belong to the upper of the two lines. It holds 3 signs
        // and not 5, because the phrase stays whole in a shrunken text too.
        Assert.Equal(3, _text.Mesh.Vertices.Chunk(4).Count(quad => quad[0].Position.Y > 0));
    }

    [Fact]
    public void A_line_alone_needs_no_room_before_the_next_one()
    {
        _text.BestFit = true;
        _text.LineStep = 1.5f;
        _text.Rect.SizeDelta = new(400, 22);
        // If the step of 1.5 counted for a single line, size 20 would need a height of 30 and the
        // text would shrink at 22.
        _text.Value = "ああ";
        var width = Right() - Left();
        _text.Rect.SizeDelta = new(400, 30);
        Assert.Equal(Right() - Left(), width, 2);
        _text.Rect.SizeDelta = new(400, 20);
        Assert.True(Right() - Left() < width);
    }

    float Left() => _text.Mesh.Vertices.Min(vertex => vertex.Position.X);
    float Right() => _text.Mesh.Vertices.Max(vertex => vertex.Position.X);
}
