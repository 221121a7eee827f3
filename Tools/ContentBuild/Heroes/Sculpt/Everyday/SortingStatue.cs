/*
 * Seats a figure at a board of buttons with one empty place, and lets her hold up a button of
 * another colour. Sit builds the board from the table, fills its grid, then brings the arms.
 * Button serves both the grid and the raised hand, which needs its own direction and a larger
 * size.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a button up to the light that has no place yet among the others on her board.</summary>
sealed class SortingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 12)
{
    /// <summary>
    /// The grid stays centred for another number of columns, but its rows are centred for three,
    /// and the empty slot is counted with eight columns.
    /// </summary>
    const int Columns = 8, Rows = 3;

    static readonly Stuff _board = Stuff.Of("F0D2A0"), _frame = Stuff.Of("8A4E34"), _hole = Stuff.Of("C8A070"), _green = Stuff.Of("28B46A", Finish.Leather);
    /// <summary>
    /// Seven colours share no factor with the step of 5 in Sit, so neighbours in a row or a column
    /// differ. With five colours the whole board would be one colour.
    /// </summary>
    static readonly Stuff[] _colours = [.. new[] { "E8505A", "4A8AE0", "FFC84A", "8A5AC8", "F4F0FF", "3AB8A0", "FF8A4A" }.Select(colour =>
        Stuff.Of(colour, Finish.Leather))];

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var board = table.To(0, 1.6f, 33);
        clay.Plank(_frame, _frame, new(board.At(0, 0, 0), board.Right, -board.Front, board.Up), 42, 18, 1.8f);
        clay.Plank(_board, _board, new(board.At(0, 1.2f, 0), board.Right, -board.Front, board.Up), 39.5f, 15.5f, 1);
        for (var i = 0; i < Columns * Rows; i++)
        {
            var at = board.To((i % Columns - (Columns - 1) / 2f) * 9.6f, 2.4f, (i / Columns - 1) * 9.6f);
            // Slot 13 is column 5 of row 1, both counted from 0, so the hole lies 1.5 * 9.6 = 14.4
            // from the middle along X, in the middle row.
            if (i == 13) clay.Ball(_hole, at, 3.4f, .3f, 3.4f);
            else Button(clay, at, at.Up, _colours[i * 5 % _colours.Length], 3.4f);
        }
        clay.IsBefore = true;
        var found = body.Arm(1, Eyes + new Vector3(29, -22, 17), View.Way(1, -1, .1f), new(-.25f, 1, .1f), new(.5f, .3f, -.8f)).Pinch();
        Button(clay, Place.World with { Origin = found + new Vector3(-1, 3.2f, 0) }, new(-.3f, .1f, 1), _green, 5);
        clay.IsBefore = false;
        body.Arm(-1, table.At(-20, 4, 14), View.Way(-1, -.2f, -.2f), View.Way(.9f, 0, .4f), View.Way(0, 1, .15f)).Relax(8);
    }

    /// <summary>With a rim and four holes.</summary>
    static void Button(Sculpture clay, Place at, Vector3 up, Stuff stuff, float wide)
    {
        var on = Place.Along(at.Origin, up, at.Right + at.Front * .3f);
        var hole = new Stuff(stuff.Colour.Mix(Tone.Ink, .55f), stuff.Finish);
        clay.Tube(stuff, on.Front, [new(on.At(0, -.7f, 0), wide * .9f), new(on.At(0, 0, 0), wide), new(on.At(0, .5f, 0), wide * .9f)], null, 0, 16, 40);
        clay.Hoop(stuff, new(on.At(0, .5f, 0), on.Right, on.Front, on.Up), wide * .84f, wide * .1f);
        for (var i = 0; i < 4; i++) clay.Ball(hole, on.To((i % 2 - .5f) * wide * .5f, .5f, (i / 2 - .5f) * wide * .5f), wide * .13f, .2f, wide * .13f);
    }
}
