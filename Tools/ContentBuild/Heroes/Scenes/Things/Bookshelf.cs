/*
 * Paints a wall of books, seven rows from top to bottom. For each row Draw places books until the
 * width is full, lays the shade of the board above over them and then paints the board they stand
 * on. All sizes, colours and leanings come from one Random seeded by the layer's Y, which Book
 * goes on drawing from, so the order of these draws decides the whole picture.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Old books, bound in leather and linen, on boards that fill the whole wall.</summary>
static class Bookshelf
{
    /// <summary>
    /// Distance from board to board. With boards 22 thick, 188 remain for books, and the tallest
    /// reaches 185 with its curved top.
    /// </summary>
    const int Row = 210;

    static readonly Shades _wood = Shades.Of(Tone.Hex("A86A48"));
    static readonly SKColor[] _backs =
    [
        Tone.Hex("B83E54"), Tone.Hex("3A62AC"), Tone.Hex("D89A48"), Tone.Hex("2E8A6C"), Tone.Hex("E8D4B8"), Tone.Hex("6E4CA8"),
        Tone.Hex("C87248"), Tone.Hex("8A4A3E"),
    ];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random((int)layer.Y);
        c.Fill(Geo.Round(new(-560, -700, 560, 700), 0), Tone.Hex("5A3450"));
        for (var y = -3 * Row; y < 4 * Row; y += Row)
        {
            for (var x = -550; x < 550;)
            {
                // From 24 to 45 wide and 146 to 183 tall. The width also moves x on, so the row
                // comes to an end.
                var (wide, tall) = (24 + dice.Next(22), 146 + dice.Next(38));
                // the last one of a row leans on the others
                var leans = dice.Next(9) == 0;
                c.Move(x, y, () => Book(c, wide, tall, dice), turn: leans ? -9 : 0);
                x += wide + (leans ? 30 : 1);
            }
            // Multiplying with white changes nothing, so the shade fades out downwards. It has to
            // follow the books, or they would stand in front of it.
            c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-580, y - Row + 20, 580, y - Row + 60), 0), Tone.Hex("8A70A8"), Tone.White), 4);
            Board(c, y);
        }
    }

    static void Book(SKCanvas c, int wide, int tall, Random dice)
    {
        var cover = Shades.Of(_backs[dice.Next(_backs.Length)]);
        using var back = Curve.Closed($"0,0! 0,{4 - tall}! {wide * .5f},{-tall - 2} {wide},{4 - tall}! {wide},0!");
        c.Rim(back, cover.Line, 2);
        // The gradient runs across the spine only, with the light near the left and the shade at
        // the right, which makes it look round.
        c.Fill(back, default, new SKPoint(wide, 0), cover.Base, cover.Light, cover.Base, cover.Base, cover.Shade);
        c.Stone(back, cover.Base.Mix(Tone.White, .4f), dice.Next(90));
        // cords below the leather, with a gilt line on both sides
        foreach (var far in new[] { .14f, .3f, .72f, .88f })
        {
            c.Trace($"1,{-tall * far}! {wide - 1},{-tall * far}!", cover.Shade, 4);
            foreach (var side in new[] { -3, 3 }) c.Trace($"2,{-tall * far + side}! {wide - 2},{-tall * far + side}!", Tone.Gold.Fade(.9f), 1.8f);
        }
        using var label = Geo.Round(new(4, -tall * .66f, wide - 4, -tall * .37f), 1);
        c.Fill(label, dice.Next(2) == 0 ? Tone.Hex("FFF0D0") : cover.Line);
        c.Line(label, Tone.Gold, 1.6f);
        // A spine of 150 has its label from -99 to -55.5, and the lines of the title at -90, -81,
        // -72 and -63.
        for (var y = -tall * .6f; y < -tall * .4f; y += 9) c.Trace($"9,{y}! {wide - 9},{y}!", Tone.Gold.Mix(Tone.Ink, .25f), 2.6f);
    }

    static void Board(SKCanvas c, float y)
    {
        using var board = Geo.Round(new(-580, y, 580, y + 22), 1);
        c.Part(board, _wood, 2, .3f);
        // y starts at -630, so the sum starts at 270 and stays above zero, and each board gets a
        // grain of its own.
        c.Wood(board, _wood.Shade, (int)y + 900);
        c.Trace($"-580,{y + 2}! 580,{y + 2}!", _wood.Light, 2.4f);
    }
}
