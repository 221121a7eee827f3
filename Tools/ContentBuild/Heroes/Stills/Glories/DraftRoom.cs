/*
 * Paints the backdrop of a panelled room from back to front, so that each layer hides the joins of
 * the one before. Draw, which DraftGlory calls, sets the window into a wall of boards, tints both
 * with one wash, and then adds the plans, the floor and the skirting. Plan runs the drawing it is
 * given in the sheet's own coordinates, with the origin in the middle. Boards, parquet and
 * skirting all meet at Floor and have to move together.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A high room lined with walnut: the sun rises in its window, and the plans of a town hang on its wall.</summary>
static class DraftRoom
{
    const float Floor = 985;

    static readonly SKColor _walnut = Tone.Hex("8A4A54"), _dark = Tone.Hex("2E1236"), _year = Tone.Hex("5A2444"),
        _brass = Tone.Hex("FFCB6A"), _ink = Tone.Hex("DCEBFF");
    static readonly SKPoint _sun = new(690, 560);

    public static void Draw(SKCanvas c)
    {
        // Each board is laid out lying down, from -40 to 985 along x and from -80 to -2 along y.
        // The quarter turn brings it to x 2 to 80 and y -40 to 985, so it ends on the floor line
        // and leaves two units between neighbours.
        for (var i = 0; i < 13; i++)
        {
            // A for loop has a single i for all its closures, so each board takes a copy and keeps
            // its own number.
            var number = i;
            // they stand upright
            c.Move(i * 80, 0, () => Board(c, Geo.Box(-40, -80, Floor + 40, 78), number), turn: 90);
        }
        Window(c);
        // It comes after the boards and the window but before the plans and the floor, which
        // therefore keep their own colours.
        c.Wash(SKBlendMode.SoftLight, _sun, 800, Tone.Hex("FFE0A0"), Tone.Hex("C89090"), Tone.Hex("5A3A80"));
        Plan(c, 130, 250, 340, 400, -4, Bridge);
        Plan(c, 90, 690, 300, 330, 3, Wheels);
        Parquet(c);
        using var skirting = Geo.Round(Geo.Box(-20, Floor - 44, 1000, 48), 2);
        c.Fill(skirting, _walnut.Mix(_brass, .3f), _dark);
        c.Trace($"-20,{Floor - 44}! 980,{Floor - 44}!", _brass, 4);
    }

    static void Board(SKCanvas c, SKRect box, int tree)
    {
        using var board = Geo.Round(box, 2);
        // tree * 5 % 4 runs through 0, 1, 2, 3 and starts again, so neighbours differ in shade:
        // board 6 gives 30 % 4 = 2, a mix of .16.
        c.Fill(board, _walnut.Mix(_dark, tree * 5 % 4 * .08f), _walnut.Mix(_dark, .2f));
        c.Wood(board, _year, tree + 20);
        c.Line(board, _dark, 4);
    }

    /// <summary>It is as high as the room, and round above. The town lies below it in the haze.</summary>
    static void Window(SKCanvas c)
    {
        // The arch is a half circle of radius 230 round (670, 250). The 68 and 162 below are
        // roughly its points at 45 degrees, 230 * .293 and 230 * .707; they don't follow left and
        // right, so another width needs other numbers.
        const float left = 440, right = 900, spring = 250, foot = 900, middle = (left + right) / 2, half = (right - left) / 2;
        using var opening = Curve.Closed($@"{left},{foot}! {left},{spring}! {left + 68},{spring - 162} {middle},{spring - half}
            {right - 68},{spring - 162} {right},{spring}! {right},{foot}!");
        c.Layer(SKBlendMode.Screen, () => c.Line(opening, Tone.Hex("FFB060").Fade(.6f), 90), 40);
        // The widest stroke comes first, since each later one covers its middle. The view painted
        // inside afterwards hides the inner halves, which leaves 29 units of frame outside the
        // opening.
        c.Line(opening, _dark, 58);
        c.Line(opening, Tone.Hex("B87060"), 46);
        c.Line(opening, Tone.Hex("FFE0A8"), 12);
        c.Inside(opening, () =>
        {
            c.Wash(SKBlendMode.SrcOver, default, new SKPoint(0, foot), Tone.Hex("5A7AD8"), Tone.Hex("B88AD0"), Tone.Hex("FFB088"), Tone.Hex("FFE6A0"));
            c.Glow(_sun.X, _sun.Y, 380, Tone.Hex("FFF0B0"));
            c.Spot(_sun.X, _sun.Y, 92, 92, Tone.Hex("FFFFF0"), .9f);
            var dice = new Random(4);
            foreach (var (top, tone) in new[] { (700, "F0A088"), (760, "C07A98") })
                for (var x = left; x < right; x += 30)
                {
                    var (tall, wide) = (dice.Next(90), 26 + dice.Next(14));
                    using var house = Curve.Poly(x, foot, x, top + tall, x + wide / 2f, top + tall - 22, x + wide, top + tall, x + wide, foot);
                    c.Fill(house, Tone.Hex(tone), Tone.Hex(tone).Mix(Tone.Hex("FFE0A8"), .5f));
                }
            foreach (var x in new[] { left + half * 2 / 3, right - half * 2 / 3 }) Bar(c, new(x, foot), new(x, spring - half));
            for (var y = spring; y < foot; y += 160) Bar(c, new(left, y), new(right, y));
        });
    }

    static void Bar(SKCanvas c, SKPoint from, SKPoint to)
    {
        c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Hex("5A2A50"), 15);
        c.Trace($"{from.X - 4},{from.Y - 4}! {to.X - 4},{to.Y - 4}!", Tone.Hex("FFD8A0"), 4);
    }

    /// <summary>A sheet of blue paper with white lines, held by two pins.</summary>
    static void Plan(SKCanvas c, float x, float y, float wide, float high, float turn, Action<SKCanvas> draw) => c.Move(x, y, () =>
    {
        using var sheet = Curve.Closed($@"{-wide / 2},{-high / 2}! {wide / 2},{-high / 2}! {wide / 2 + 4},{high / 2 - 40}!
            {wide / 2 - 44},{high / 2 + 3}! {-wide / 2},{high / 2}!");
        c.Throw(sheet, 10, 16, Tone.Hex("4A2A60"), 7);
        c.Fill(sheet, new SKPoint(wide / 2, -high / 2), new SKPoint(-wide / 2, high / 2), Tone.Hex("4A8AF0"), Tone.Hex("2A5AC8"), Tone.Hex("2444A0"));
        c.Inside(sheet, () =>
        {
            for (var at = -200; at <= 200; at += 25)
            {
                c.Trace($"{at},-220! {at},220!", _ink.Fade(.16f), 2);
                c.Trace($"-200,{at}! 200,{at}!", _ink.Fade(.16f), 2);
            }
        });
        using (var frame = Geo.Round(Geo.Box(-wide / 2 + 14, -high / 2 + 14, wide - 28, high - 28), 0)) c.Line(frame, _ink.Fade(.8f), 3);
        // The drawing isn't clipped to the sheet and has to fit it by itself. The curled corner
        // and the pins come later and lie over it.
        draw(c);
        // its corner has rolled up
        using var corner = Curve.Closed($"{wide / 2 + 4},{high / 2 - 40}! {wide / 2 - 40},{high / 2 - 46} {wide / 2 - 44},{high / 2 + 3}!");
        c.Fill(corner, Tone.Hex("E8F4FF"), Tone.Hex("8AB4F0"));
        foreach (var side in new[] { -1, 1 })
        {
            using var pin = Geo.Disc(side * (wide / 2 - 16), -high / 2 + 14, 9);
            c.Fill(pin, Tone.Hex("FFF8D8"), _brass, Tone.Hex("A85A2E"));
        }
    }, turn: turn);

    /// <summary>Two towers, with a road hung between them.</summary>
    static void Bridge(SKCanvas c)
    {
        c.Trace($"-150,60! 150,60!", _ink, 6);
        c.Trace($"-150,72! 150,72!", _ink, 3);
        foreach (var x in new[] { -80, 80 })
        {
            using var tower = Curve.Poly(x - 13, 130, x - 9, -70, x, -92, x + 9, -70, x + 13, 130);
            c.Line(tower, _ink, 4);
        }
        c.Trace($"-150,40! -110,0 -80,-66! -40,20 0,44 40,20 80,-66! 110,0 150,40!", _ink, 4);
        // The hangers end on a parabola close to the cable: 44 at x 0, about -26 at 64, and it
        // would reach the cable's -66 at the tower, x 80.
        for (var x = -64; x < 70; x += 16) c.Trace($"{x},60! {x},{44 - 110 * MathF.Pow(x / 80f, 2)}!", _ink.Fade(.8f), 2.4f);
        c.Trace($"-80,150! 80,150!", _ink, 2.4f);
        foreach (var x in new[] { -80, 80 }) c.Trace($"{x},142! {x},158!", _ink, 2.4f);
    }

    /// <summary>One drives the other.</summary>
    static void Wheels(SKCanvas c)
    {
        // The centres are about 128 apart and the radii add up to 120, so the teeth, 13 long,
        // bridge the gap of 8 between the rims.
        foreach (var (x, y, radius) in new[] { (-36f, -20f, 74f), (66, 58, 46) })
        {
            foreach (var share in new[] { 1, .78f, .2f })
            {
                using var ring = Geo.Disc(x, y, radius * share);
                c.Line(ring, _ink, 4);
            }
            for (var turn = 0; turn < 360; turn += 30)
                c.Move(x, y, () => c.Trace($"{radius},-5! {radius + 13},-5! {radius + 13},5! {radius},5!", _ink, 4), turn: turn);
            c.Trace($"{x - radius - 26},{y}! {x + radius + 26},{y}!", _ink.Fade(.7f), 2);
            c.Trace($"{x},{y - radius - 26}! {x},{y + radius + 26}!", _ink.Fade(.7f), 2);
        }
    }

    /// <summary>Its blocks run to and fro, and the window lies on it in light.</summary>
    static void Parquet(SKCanvas c)
    {
        for (var row = 0; row < 8; row++)
            for (var i = -14; i < 14; i++)
            {
                var slant = row % 2 == 0 ? .5f : -.5f;
                using var block = Geo.Poly(0, On(i, row), On(i + 1, row), On(i + 1 + slant, row + 1), On(i + slant, row + 1));
                c.Fill(block, _walnut.Mix(_brass, (i + row) % 2 == 0 ? .34f : .12f), _walnut.Mix(_dark, (i + row) % 2 == 0 ? .1f : .34f));
                c.Wood(block, _year, i * 3 + row + 60);
                c.Line(block, _dark.Fade(.8f), 3);
            }
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var x in new[] { -1.6f, 0, 1.6f })
            {
                using var pane = Geo.Poly(0, On(x, .4f), On(x + 1.4f, .4f), On(x + .2f, 7), On(x - 1.4f, 7));
                c.Fill(pane, Tone.Hex("FFC070").Fade(.7f), Tone.Hex("FF8A6A").Fade(.3f));
            }
        }, 5);

        // Perspective: a block is 70 wide at the wall and 230 at row 8, where y is 1449. Rows may
        // be fractions, as the panes of light use them.
        static SKPoint On(float across, float row) => new(620 + across * (70 + row * 20), Floor + row * (22 + row * 4.5f));
    }
}
