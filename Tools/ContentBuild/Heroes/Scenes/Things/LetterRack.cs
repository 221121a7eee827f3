/*
 * Fills a grid of holes with letters, then lays the wood over their edges: uprights first, boards
 * across them last. Hole draws around its own corner at 0, and Draw moves it into place. One
 * Random with a fixed seed is handed down through Hole to Pile and Standing, so the rack is the
 * same on each run, but a call added, dropped or moved changes the holes that follow.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An oak shelf of a post office, with letters in each of its holes. One of them begins at 0.</summary>
static class LetterRack
{
    /// <summary>
    /// Wide and High are the pitch from hole to hole, wood included, which leaves 143 by 99 for the
    /// opening. Columns and Rows count to either side of 0, so there are 8 by 14 holes.
    /// </summary>
    const int Wide = 156, High = 112, Thick = 13, Columns = 4, Rows = 7;

    static readonly Shades _oak = Shades.Of(Tone.Hex("C88A58"));
    static readonly SKColor[] _papers = [Tone.Paper, Tone.Hex("FFF0D0"), Tone.Hex("F4D0C8"), Tone.Hex("CCDCF8"), Tone.Hex("E8C898"), Tone.Hex("FFF8EC")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(4);
        for (var row = -Rows; row < Rows; row++)
            for (var column = -Columns; column < Columns; column++) c.Move(column * Wide, row * High, () => Hole(c, dice));
        // There is one more upright than columns, since both ends need one. It stands left of its
        // line, where the hole begins.
        for (var column = -Columns; column <= Columns; column++)
        {
            using var side = Geo.Round(Geo.Box(column * Wide - Thick, -Rows * High, Thick, 2 * Rows * High), 1);
            c.Part(side, _oak, 1.8f, .3f);
            c.Upright(side, _oak.Shade, column + 5);
        }
        for (var row = -Rows; row <= Rows; row++) Board(c, row * High);
    }

    static void Board(SKCanvas c, float y)
    {
        // Reaches 4 down over the hole below, which is why the boards have to follow the holes.
        using var board = Geo.Round(new(-Columns * Wide - Thick, y - Thick, Columns * Wide, y + 4), 1);
        c.Part(board, _oak, 1.8f, .3f);
        c.Wood(board, _oak.Shade, (int)y + 700);
        c.Trace($"{-Columns * Wide},{y - Thick + 2}! {Columns * Wide},{y - Thick + 2}!", _oak.Light, 2);
        for (var column = -Columns; column < Columns; column++)
        {
            using var label = Geo.Round(Geo.Box(column * Wide + 48, y - Thick + 1, 46, 15), 2);
            c.Part(label, Shades.Brass, 1.4f, .3f);
            c.Fill(Geo.Round(Geo.Box(column * Wide + 52, y - Thick + 4, 38, 9), 1), Tone.Paper);
        }
    }

    static void Hole(SKCanvas c, Random dice)
    {
        using var hole = Geo.Round(new(0, 0, Wide - Thick, High - Thick), 0);
        c.Fill(hole, Tone.Hex("4A2848"), Tone.Hex("8A5650"));
        c.Inside(hole, () =>
        {
            // Two of the five numbers give a pile, the others three upright letters about 22
            // apart. The shade comes after them, so that it falls on the letters too.
            if (dice.Next(5) < 2) Pile(c, dice);
            else for (var i = 0; i < 3; i++) Standing(c, 44 + i * 22 + dice.Next(8), dice);
            // the boards above and beside throw their shade on them
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"0,110! 0,0! 150,0!", Tone.Hex("6A4A80"), 30), 7);
        });
    }

    static void Pile(SKCanvas c, Random dice)
    {
        for (var i = 0; i < 7; i++)
        {
            // Stacked from the floor up: the first letter spans 90 to 98, just above the hole's
            // end at 99, and the seventh starts at 42.
            using var letter = Geo.Round(Geo.Box(14 + dice.Next(14), High - Thick - 9 - i * 8, 98 + dice.Next(12), 8), 2);
            c.Part(letter, Shades.Of(_papers[dice.Next(6)]), 1.4f, .3f);
        }
    }

    /// <summary>
    /// Its origin is the foot of the letter, at y 99. The turn is written last but taken from the
    /// dice before the body runs, since arguments are evaluated first; paper, stamp and lines
    /// follow.
    /// </summary>
    static void Standing(SKCanvas c, float x, Random dice) => c.Move(x, High - Thick, () =>
    {
        using var letter = Geo.Round(new(-38, -72, 52, 2), 2);
        c.Throw(letter, 3, 3);
        c.Part(letter, Shades.Of(_papers[dice.Next(6)]), 1.6f, .3f);
        c.Fill(Geo.Round(new(32, -67, 46, -49), 1), Tone.Hex(dice.Next(2) == 0 ? "E8485A" : "3E8AD0"));
        for (var y = -42; y < -14; y += 11) c.Trace($"-14,{y}! {18 + dice.Next(18)},{y}!", Tone.Hex("6A60A0"), 2.4f);
    }, turn: dice.Next(-9, 10));
}
