/*
 * Paints three things for a desk at night, each by its own call: a pile of papers, a case of
 * numbered lamps, and a headset. Papers and Headset first move the canvas to the given place and
 * then draw around 0, while Signals lays its grid out inside the given area. They keep nothing
 * between calls, so the caller's order decides which of them covers another. Within each, shadows
 * and sides come before the parts that lie over them.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What lies before the one who answers at night. We look down on it from the chair.</summary>
static class NightDesk
{
    static readonly Shades _wood = Shades.Of(Tone.Hex("8A5468")), _black = Shades.Of(Tone.Hex("4A4468"));

    /// <summary>
    /// Numbers as they stand on the plates, counted from 1; one beyond columns * rows lights
    /// nothing.
    /// </summary>
    static readonly int[] _waiting = [5, 10, 17];

    /// <summary>Statements of many years; the middle of the pile's foot is at 0.</summary>
    public static void Papers(SKCanvas c, float x, float foot, int sheets, float wide) => c.Move(x, foot, () =>
    {
        const float thick = 5.2f;
        // one sees its side, which runs away from us like the boards of the desk
        var (deep, aside) = (wide * .3f, wide * .13f);
        // Seeded with the number of sheets, so a pile of the same height comes out the same each
        // time.
        var dice = new Random(sheets);
        // Up is negative: 40 sheets end at -208.
        var top = -sheets * thick;
        c.Spot(aside + 8, 2 - deep * .3f, wide * .72f, 16 + deep * .3f, Tone.Night.Fade(.7f), .6f);
        // between two sheets one sees those that lie further in
        c.Fill(Curve.Poly(wide / 2 - 3, 0, wide / 2 + aside, -deep, wide / 2 + aside, top - deep, wide / 2 - 3, top), Tone.Hex("B8A6D8"), Tone.Hex("9480BC"));
        for (var i = 0; i < sheets; i++)
        {
            // Sheets jut out by -2 to 2, and bundles of 17 alternate: 0 to 16 stay, 17 to 33 stand
            // 3 further right.
            var (off, y) = (dice.Next(-2, 3) + (i / 17 % 2 == 0 ? 0 : 3), -i * thick);
            using var sheet = Geo.Round(new(off - wide / 2, y - thick, off + wide / 2, y), 1);
            // the lower ones are older, and in the shade of the desk
            SKColor Aged(string fresh) => Tone.Hex(fresh).Mix(Tone.Hex("C08AA8"), .6f * MathF.Pow(1 - i / (float)sheets, 2));
            // The share of the old colour falls with the square of the height: .6 for the lowest
            // sheet, .15 halfway up, almost none on top.
            c.Fill(sheet, new SKPoint(-wide / 2, 0), new SKPoint(wide / 2, 0), Aged("FFF6EA"), Aged("F0E2EC"), Aged("B4A0CC"));
            var (right, back) = (off + wide / 2, wide / 2 + aside);
            c.Fill(Curve.Poly(right, y, back, y - deep, back, y - deep - thick, right, y - thick), Aged("C0AEDC"), Aged("A492CA"));
            c.Trace($"{off - wide / 2},{y}! {right},{y}! {back},{y - deep}!", Tone.Hex("8A74AC").Fade(i % 6 == 0 ? .8f : .35f), 1.2f);
            // Slips stick out at sheets 11, 30, 49 and so on.
            if (i % 19 == 11) c.Fill(Geo.Round(Geo.Box(right + aside * .4f, y - deep * .4f - 4, 18, 6), 1), i % 2 == 0 ? Tone.Pink : Tone.Yellow);
        }
        using var upper = Curve.Poly(-wide / 2, top, wide / 2, top, wide / 2 + aside, top - deep, -wide / 2 + aside + 5, top - deep);
        c.Part(upper, Shades.Of(Tone.Hex("FFFBF2")), 1.8f, .1f);
        for (var i = 1; i < 5; i++)
        {
            var (x, y) = (aside * i / 5, top - deep * i / 5);
            c.Trace($"{x - wide * .4f},{y}! {x + wide * (.04f + i % 2 * .08f)},{y}!", Tone.Blue.Shade(2).Fade(.6f), 1.8f);
        }
        using var stamp = Geo.Oval(wide * .34f, top - deep * .4f, 12, 6);
        c.Line(stamp, Tone.Red, 2);
    });

    /// <summary>A lamp for each line, in a case of wood. It shines while somebody waits there.</summary>
    public static void Signals(SKCanvas c, SKRect area, int columns, int rows)
    {
        using var side = Curve.Poly(area.Left, area.Top, area.Left - 22, area.Top + 14, area.Left - 22, area.Bottom + 6, area.Left, area.Bottom);
        using var front = Geo.Round(area, 8);
        using var panel = Geo.Round(area.Grow(-18), 5);
        c.Part(side, _wood with { Base = _wood.Shade }, 2, 0);
        c.Part(front, _wood, 2.4f, .4f);
        c.Line(panel, _wood.Line, 3);
        c.Fill(panel, Tone.Hex("5C3458"), Tone.Hex("341E48"));
        c.Wood(panel, Tone.Hex("1E1034"), 9);
        // The grid keeps 24 from the border of the case, 6 more than the panel does, so the cells
        // stay clear of the frame.
        var (width, height) = ((area.Width - 48) / columns, (area.Height - 48) / rows);
        for (var i = 0; i < columns * rows; i++)
        {
            // Integer division gives the row: with 6 columns, i = 7 is the second lamp of the
            // second row.
            var (x, y) = (area.Left + 24 + (i % columns + .5f) * width, area.Top + 24 + (i / columns + .7f) * height);
            using var plate = Geo.Round(Geo.Box(x - 19, y + 11, 38, 16), 2);
            c.Layer(SKBlendMode.Multiply, () => c.Spot(x + 4, y + 2, 26, 9, Tone.Night.Fade(.8f), .5f));
            c.Move(x, y, () =>
            {
                if (_waiting.Contains(i + 1)) GlowingBulb.Draw(c);
                else GlowingBulb.Dark(c);
            });
            c.Part(plate, Shades.Brass, 1.6f, .4f);
            c.Text($"{1 + i}", x, y + 19, TextStyle.Title.At(14), Tone.Hex("4A2C3C"), Align.Center);
        }
    }

    /// <summary>Put down for a moment: both ears lie on their sides, and the cord runs off the desk.</summary>
    public static void Headset(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        foreach (var (at, down, wide) in new[] { (-104, 50, 52), (120, 50, 52), (-24, 88, 24) })
            c.Spot(at, down, wide, wide * .26f, Tone.Night.Fade(.85f), .55f);
        // Cords and band come first, then the foam on the end of its arm, and the ears last, so
        // that they cover the ends of the band.
        c.Cord($"112,26 190,48 214,96 160,134 190,200", _black, 10, 5.6f);
        c.Cord($"-106,6 -116,-50 -60,-84 0,-88 60,-84 116,-50 106,6", _black, 21, 16);
        c.Stroke($"-98,-68 -60,-85 0,-89 60,-85 86,-75", 5, Tone.HoloCyan.Mix(Tone.White, .5f).Fade(.8f), .5f, .1f);
        c.Cord($"-118,34 -96,74 -40,78", _black, 9, 5.4f);
        using var foam = Curve.Oval(-30, 77, 16, 11);
        c.Part(foam, _black, 1.8f, .8f);
        foreach (var side in new[] { -1, 1 })
        {
            using var shell = Curve.Oval(side * 112, 26, 40, 28);
            using var cushion = Curve.Oval(side * 108, 14, 37, 24);
            using var inside = Curve.Oval(side * 107, 13, 20, 12);
            c.Part(shell, _black, 2.2f, .9f);
            c.Part(cushion, _black with { Base = _black.Light }, 2, .8f);
            c.Fill(inside, Tone.Night, _black.Shade);
            // The middle is mirrored but the offsets are not, so both ears shine on the same side:
            // from -136 to -100 and from 80 to 116.
            c.Stroke($"{side * 108 - 28},8 {side * 108 - 14},-3 {side * 108 + 8},-6", 4, Tone.White.Fade(.6f), .5f, .1f);
        }
    });
}
