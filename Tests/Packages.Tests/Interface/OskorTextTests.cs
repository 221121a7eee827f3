/*
 * Checks the text component by the geometry it produces: letter places, columns, stored tags,
 * shadows and outlines. The constructor installs the block font and a text of size 100 in a 1000 x
 * 1000 rectangle. Signs reads the mesh as one entry for each quad, in units of the letter size;
 * Stream reads the triangles, where copies made by effects appear too.
 */
using System.Numerics;
using OskorUI;
using OskorUI.Effects;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Tests.Interface;

namespace Pelso.Packages.Tests.Interface;

public sealed class OskorTextTests : IDisposable
{
    readonly OskorText _text;

    public OskorTextTests()
    {
        BlockFont.Use();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        canvas.Add<OskorCanvasScaler>();
        _text = new SceneObject("text", canvas.Transform).Add<OskorText>();
        (_text.Size, _text.LineStep) = (100, 1);
        _text.Rect.SizeDelta = new(1000, 1000);
    }

    public void Dispose() => World.Clear();

    /// <summary>The middle of each sign's ink in sizes from the upper left corner, and whether it is turned.</summary>
    (float Right, float Down, bool IsTurned)[] Signs() => [.. _text.Mesh.Vertices.Chunk(4).Select(quad =>
    {
        // Opposite corners give the middle. The rectangle is centred on 0, so 500 moves the origin
        // to its upper left corner.
        var middle = (quad[0].Position + quad[2].Position) / 2;
        return (MathF.Round((middle.X + 500) / 100, 2), MathF.Round((500 - middle.Y) / 100, 2), quad[0].Position.Y - quad[1].Position.Y > 1);
    })];

    [Fact]
    public void What_a_player_typed_is_shown_letter_by_letter_among_tags()
    {
        _text.Value = $"<b>{Text.Literal("<i></b>")}</b>";
        // The literal has 7 characters that look like tags; all must be shown, while the real b
        // tags around them add no quad.
        Assert.Equal(7, Signs().Length);
    }

    /// <summary>
    /// Line breaks at the end are dropped and open tags are closed at the end, but plain text keeps
    /// its tags as written.
    /// </summary>
    [Theory]
    [InlineData(true, "あ\r\n\n", "あ")]
    [InlineData(true, "<color=red>あ<color=#00FF00>い</color>", "<color=red>あ<color=#00FF00>い</color></color>")]
    [InlineData(false, "<color=red>", "<color=red>")]
    public void A_stored_text_has_no_loose_ends(bool isRich, string written, string kept)
    {
        _text.Rich = isRich;
        _text.Value = written;
        Assert.Equal(kept, _text.Value);
    }

    [Fact]
    public void Letters_move_apart_by_their_place_in_the_line()
    {
        _text.Value = "ああ\u3000あ\nああ";
        var before = Signs();
        _text.lettersInterval = 4;
        // The mesh has to be marked as outdated after the interval is set, so that the next
        // reading builds it anew.
        _text.SetVerticesDirty();
        // Six quads, the wide blank among them. The second letter of each line moves by 4; the
        // blank and the letter after it stay.
        Assert.Equal([0, 4, 0, 0, 0, 4], Signs().Zip(before, (now, then) => MathF.Round((now.Right - then.Right) * 100)));
    }

    [Fact]
    public void Columns_run_from_right_to_left()
    {
        _text.verticalMode = true;
        _text.LineStep = .58f;
        // The digits in brackets share one row side by side, at 9.3 and 9.7, and the brackets are
        // not shown. The long vowel mark is turned, and the comma sits up and to the right of its
        // row's middle.
        _text.Value = "第(12)話A\nーい、";
        // A gap of (.58 - 1) x 200 + 100 = 16 lies between columns; the first row is a size below the edge.
        Assert.Equal(
        [
            (9.5f, 1.53f, false), (9.3f, 2.4f, false), (9.7f, 2.4f, false), (9.5f, 3.53f, false),
            (8.34f, 1.53f, true), (8.34f, 2.53f, false), (8.66f, 3.23f, false),
        ], Signs());
    }

    [Fact]
    public void A_blank_in_a_column_of_plain_text_takes_its_row_and_no_other_sign()
    {
        (_text.Rich, _text.Value) = (false, "あ ー");
        _text.verticalMode = true;
        // Rows are 1 apart, so 1.53 followed by 3.53 shows that the blank used the row at 2.53
        // without a quad.
        Assert.Equal([(1.53f, false), (3.53f, true)], Signs().Select(static sign => (sign.Down, sign.IsTurned)));
    }

    [Fact]
    public void Shadows_lie_beneath_the_letters()
    {
        _text.Value = "ああああああああああ";
        _text.Color = SKColors.Red.WithAlpha(128);
        var letters = Stream();
        // Ten letters of two triangles each make 60 vertices.
        Assert.Equal(60, letters.Count);
        var shadow = _text.Object.Add<OskorShadow>();
        var both = Stream();
        Assert.Equal(120, both.Count);
        // The shadow comes first in the stream and so is drawn first; the letters follow
        // unchanged.
        Assert.Equal(letters, both[60..]);
        // The shadow's alpha depends on the text's: with the text at 128 it is 64.
        Assert.Equal((letters[0].Position + new Vector2(1, -1), new SKColor(0, 0, 0, 64)), (both[0].Position, both[0].Color));
        // Distances are cut at 600 when they are set, and the mesh follows the cut value.
        shadow.effectDistance = new(1000, -5);
        Assert.Equal(new(600, -5), shadow.effectDistance);
        Assert.Equal(letters[0].Position + new Vector2(600, -5), Stream()[0].Position);
    }

    [Fact]
    public void Outlines_have_a_copy_for_each_side_in_a_fixed_order()
    {
        _text.Value = "あ";
        var corner = Stream()[0].Position;
        _text.Object.Add<OskorOutline>().effectDistance = new(2, 3);
        // One letter is 6 vertices, so each chunk is a whole copy. The four corners come first and
        // the letter itself last, with no offset.
        Assert.Equal([new(2, 3), new(2, -3), new(-2, 3), new(-2, -3), default], Stream().Chunk(6).Select(copy => copy[0].Position - corner));
    }

    List<Vertex> Stream()
    {
        // A new list for each call, so that an earlier stream can still be compared with a later
        // one.
        var stream = new List<Vertex>();
        _text.Mesh.GetTriangleStream(stream);
        return stream;
    }
}
