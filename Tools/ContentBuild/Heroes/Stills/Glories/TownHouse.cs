/*
 * Draws the front of one house whose look comes from the Random it is given. The field
 * initialisers choose gable, colours, columns, arches and shutters; Draw then paints wall, roof
 * line, windows, door and perhaps a flag, and takes further numbers on the way. The same house
 * therefore needs the same state of dice, and a second Draw may differ in its windows and flag.
 * Details are measured in units and multiplied by size.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The front of a house in an old harbour town. Each was built by somebody else: no two have the same gable, windows and colours.</summary>
/// <param name="wall">below the roof</param>
/// <param name="roof">its height</param>
/// <param name="size">pixels per unit</param>
sealed class TownHouse(SKRect wall, float roof, float size, SKColor tone, Random dice)
{
    enum Gable { Plain, Stepped, Round, Cut }

    static readonly string[] _plaster = ["FFFAEC", "FFE0C0", "FFD0C4", "F8E49A", "CFE8E4", "D8E4F8"], _shutters = ["2E8A7A", "3A6AB8", "C8483A", "6A4A8A"];

    /// <summary>
    /// Initialisers run from top to bottom and share one dice, so another order would change the
    /// houses. The 4 must match the number of members in Gable.
    /// </summary>
    readonly Gable _gable = (Gable)dice.Next(4);
    readonly SKColor _wall = Tone.Hex(_plaster[dice.Next(_plaster.Length)]), _shutter = Tone.Hex(_shutters[dice.Next(_shutters.Length)]);
    readonly int _columns = 2 + dice.Next(2);
    readonly bool _isArched = dice.Next(3) == 0, _hasShutters = dice.Next(2) == 0;

    float Middle => wall.MidX;

    public void Draw(SKCanvas c)
    {
        // The base goes from left to right because Outline starts at the right eaves; the other
        // way round the shape would cross itself.
        using var front = Geo.Poly(0, [new(wall.Left, wall.Bottom), new(wall.Right, wall.Bottom), .. Outline()]);
        c.Fill(front, new SKPoint(wall.Left, 0), new SKPoint(wall.Right, 0), _wall, _wall.Mix(Tone.Hex("C8A0B0"), .35f));
        var edge = Outline();
        // Starting at 1 joins neighbouring points and leaves the outline open at the eaves, so
        // walls and base get no roof line.
        for (var i = 1; i < edge.Length; i++)
            c.Trace($"{edge[i - 1].X},{edge[i - 1].Y}! {edge[i].X},{edge[i].Y}!", tone, (_gable == Gable.Plain ? 11 : 7) * size);
        // A tiny house ends here, before Draw has taken any number from dice.
        if (size < .3f) return;
        // a band of stone parts the floors
        c.Trace($"{wall.Left},{wall.Top}! {wall.Right},{wall.Top}!", _wall.Mix(tone, .4f), 4 * size);
        c.Spot(Middle, wall.Top - roof * .36f, 10 * size, 10 * size, Tone.White, .9f);
        c.Spot(Middle, wall.Top - roof * .36f, 6.5f * size, 6.5f * size, Tone.Hex("3A7AB8"), .9f);
        // One floor for every 46 units of wall, but at least one: a height of 300 at size 2 is 150
        // units, hence 3 floors.
        var floors = Math.Max(1, (int)(wall.Height / size / 46));
        // The door takes column _columns / 2 of the lowest floor: the right one of two, the middle
        // one of three. Every other place gets a window and a number for its kind.
        for (var floor = 0; floor < floors; floor++)
            for (var column = 0; column < _columns; column++)
                if (floor == floors - 1 && column == _columns / 2) Door(c, column);
                else Window(c, Box(floor, column), dice.Next(5));
        if (dice.Next(2) == 0) Flag(c);
    }

    /// <summary>From the right eaves over the gable to the left ones.</summary>
    SKPoint[] Outline()
    {
        // The table holds the right half, with X as a share of half the width and Y as a share of
        // the roof's height.
        var half = wall.Width / 2;
        (float X, float Y)[] right = _gable switch
        {
            Gable.Stepped => [(1, 0), (1, .3f), (.72f, .3f), (.72f, .58f), (.44f, .58f), (.44f, .84f), (.18f, .84f), (.18f, 1.04f)],
            Gable.Round => [(1, 0), (.95f, .24f), (.7f, .34f), (.62f, .62f), (.46f, .86f), (.2f, 1)],
            Gable.Cut => [(1, 0), (.4f, .72f)],
            _ => [(1, 0), (0, 1)],
        };
        // The left half is the mirrored right half in reverse order, so the line runs on across
        // the top. For Cut the points at .4 and -.4 make a flat top at .72.
        return [.. right.Select(at => new SKPoint(Middle + at.X * half, wall.Top - at.Y * roof)),
            .. right.Reverse().Select(at => new SKPoint(Middle - at.X * half, wall.Top - at.Y * roof))];
    }

    SKRect Box(int floor, int column)
    {
        // The extra half column leaves a quarter as margin on both sides. A wall 100 wide with two
        // columns has cells of 40 that start at 10 and 50, and a window takes the middle .52 of
        // its cell.
        var wide = wall.Width / (_columns + .5f);
        return Geo.Box(wall.Left + wide * (.25f + column) + wide * .24f, wall.Top + (14 + floor * 44) * size, wide * .52f, 25 * size);
    }

    void Window(SKCanvas c, SKRect box, int kind)
    {
        var round = _isArched ? box.Width * .5f : 0;
        using (var frame = Geo.Round(box.Grow(2.4f * size), round)) c.Fill(frame, Tone.White);
        // Kind 0, one in five, is lit from within; the others mirror the sky's blue.
        using (var pane = Geo.Round(box, round)) c.Fill(pane, Tone.Hex(kind == 0 ? "FFD880" : "2E5A9A"), Tone.Hex(kind == 0 ? "FFF0B8" : "8AD0F0"));
        c.Trace($"{box.MidX},{box.Top}! {box.MidX},{box.Bottom}!", Tone.White, 2 * size);
        c.Trace($"{box.Left},{box.MidY}! {box.Right},{box.MidY}!", Tone.White, 1.6f * size);
        if (_hasShutters)
            foreach (var x in new[] { box.Left - 6.4f * size, box.Right + 2.2f * size })
            {
                using var shutter = Geo.Round(Geo.Box(x, box.Top - size, 4.2f * size, box.Height + 2 * size), 0);
                c.Fill(shutter, _shutter);
            }
        if (kind < 3) return;
        // geraniums stand before some of them
        var sill = box.Bottom + 3 * size;
        c.Trace($"{box.Left - 2 * size},{sill}! {box.Right + 2 * size},{sill}!", tone.Mix(Tone.Night, .25f), 5 * size);
        // True when exactly one kind of match is not alone: with kind 3 the middle tuft is red
        // between green ones, with kind 4 it is green between red ones.
        foreach (var share in new[] { .1f, .5f, .9f })
            c.Spot(box.Left + box.Width * share, sill - 5 * size, 4.6f * size, 4 * size, Tone.Hex(share == .5f == (kind == 3) ? "FF6A7A" : "5AB05A"), .8f);
    }

    void Door(SKCanvas c, int column)
    {
        // Sides come from the window column, to keep the door in line with those above; its height
        // is measured from the foot of the wall instead.
        var box = Box(0, column);
        using var door = Geo.Round(new SKRect(box.Left - size, wall.Bottom - 34 * size, box.Right + size, wall.Bottom), _isArched ? box.Width * .5f : 0);
        c.Fill(door, _shutter, _shutter.Mix(Tone.Night, .35f));
        c.Line(door, Tone.White, 2.4f * size);
    }

    /// <summary>The wind from the harbour blows it to the right.</summary>
    void Flag(SKCanvas c)
    {
        var (x, top) = (Middle, wall.Top - roof - 44 * size);
        c.Trace($"{x},{wall.Top - roof}! {x},{top}!", Tone.Hex("6A4A5A"), 2.6f * size);
        // The free edge is notched: its corners reach 34 units out, the point between them 26.
        using var cloth = Curve.Closed($"{x},{top}! {x + 14 * size},{top + 5 * size} {x + 34 * size},{top + 2 * size}! {x + 26 * size},{top + 11 * size}! "
            + $"{x + 34 * size},{top + 20 * size}! {x + 14 * size},{top + 22 * size} {x},{top + 18 * size}!");
        c.Fill(cloth, _shutter.Mix(Tone.White, .15f), _shutter);
        c.Trace($"{x},{top + 9 * size}! {x + 14 * size},{top + 13 * size} {x + 27 * size},{top + 11 * size}!", Tone.White, 4 * size);
    }
}
