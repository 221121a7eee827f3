/*
 * Paints a mirror in two passes, between which a reflection can be painted. Mirror fills the glass
 * with a slightly blurred room: stripes, garland, boards of books and a ring lamp. Rim then lays
 * gleams over the glass, and round it a wall, the frame and its bulbs. Both passes build the same
 * glass, 500 by 660 around 0, 0, so its size and corners have to change in both.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A tall mirror, and the room behind whoever looks into it.</summary>
static class MirrorPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["mirror"] = Mirror, ["mirrorRim"] = Rim, ["dressingTable"] = DressingTable.Draw,
    };

    static readonly string[] _spines = ["FF7AB0", "FFD45A", "4AD0B8", "8A6AF0", "FF9A5A"];

    static readonly SKColor _lamp = Tone.Hex("FFE8C4");

    /// <summary>The glass and what lies in it; the rim follows after the reflection.</summary>
    static void Mirror(SKCanvas c, SceneLayer layer)
    {
        using var glass = Geo.Round(new(-250, -330, 250, 330), 40);
        var wall = layer.Or(Tone.Hex("C4D4FC"));
        c.Shadow(glass, 14, 16);
        c.Fill(glass, new SKPoint(-200, -330), new SKPoint(200, 330), wall.Mix(Tone.White, .34f), wall, wall.Mix(Tone.Hex("5A3AC0"), .55f));
        // The clip cuts off what is drawn past the glass, such as the boards from -262 and the
        // lamp's stand down to 400. The ring lamp comes last, as its stand passes in front of the
        // boards.
        c.Inside(glass, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var x = -250; x < 250; x += 34) c.Fill(Geo.Round(new(x, -330, x + 15, 330), 0), wall.Mix(Tone.White, .3f).Fade(.3f));
            Garland(c);
            foreach (var y in new[] { -60, 70, 200 }) Board(c, y, wall);
            RingLamp(c, -150, -226);
        }, .9f));
    }

    static void Board(SKCanvas c, float y, SKColor wall)
    {
        var wood = Shades.Of(Tone.Hex("C88ACB"));
        // board and books throw their shade on the wall
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-260, y - 84, -60, y + 44), 4), wall.Mix(Tone.Hex("4A3AA8"), .6f).Fade(.6f)), 7);
        var x = -246f;
        for (var i = 0; i < 7; i++)
        {
            // Size and colour follow from i and y alone, so the books are the same on each run. In
            // C# a remainder keeps its sign: + 60 holds the height at 66 or more on the board at
            // -60, while the widths there come to 5 to 13, against 15 to 25 on the others. The
            // boards are 130 apart, so each starts one colour further: at -60 book 0 takes
            // (int)4.54 % 5 = 4, then 0 at 70 and 1 at 200.
            var (wide, high, back) = (15 + (i * 7 + y) % 11, 66 + (i * 23 + y + 60) % 34, Shades.Of(Tone.Hex(_spines[(int)(i * 2 + y / 130 + 5) % 5])));
            using var book = Geo.Round(Geo.Box(x, y - high, wide, high), 2);
            c.Rim(book, back.Line, 1);
            c.Fill(book, new SKPoint(x, 0), new SKPoint(x + wide, 0), back.Shade, back.Light, back.Base, back.Shade);
            foreach (var at in new[] { .16f, .24f, .8f }) c.Trace($"{x + 2},{y - high * at}! {x + wide - 2},{y - high * at}!", Tone.Hex("FFF0C0"), 2.4f);
            x += wide + 1;
        }
        c.Part($"-262,{y}! -62,{y}! -62,{y + 13}! -262,{y + 13}!", wood, .6f);
        c.Trace($"-262,{y + 2}! -62,{y + 2}!", Tone.Hex("FFE4F4"), 3);
    }

    /// <summary>Small lamps on a string, from one edge to the other.</summary>
    static void Garland(SKCanvas c)
    {
        c.Trace($"-260,-296 -120,-262 10,-300 130,-266 260,-304", Tone.Hex("5A4AB0"), 2.4f);
        for (var i = 0; i < 13; i++)
        {
            // The cosine only imitates the sag of the string, so the two have to change together:
            // at i = 3 the lamp is centred near -120, -264, close to the string's point -120,
            // -262.
            var (x, y) = (-240 + i * 40, -282 + 15 * MathF.Cos(i * .98f + 2.4f));
            c.Layer(SKBlendMode.Screen, () => c.Glow(x, y + 9, 30, Tone.Hex("FFC870").Fade(.8f)));
            c.Spot(x, y + 9, 7, 9, Tone.Hex("FFF6D8"), .7f);
        }
    }

    /// <summary>That of those who speak into a camera; it makes the room behind it warm.</summary>
    static void RingLamp(SKCanvas c, float x, float y)
    {
        c.Part($"{x - 5},{y + 60}! {x + 5},{y + 60}! {x + 5},400! {x - 5},400!", Shades.Of(Tone.Hex("4A4090")), .4f);
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y, 190, _lamp.Fade(.75f)));
        using var tube = Geo.Disc(x, y, 62);
        // Three strokes on one circle, each narrower than the last: 27, 21 and 14 leave a dark
        // edge of 3 and a warm one of 3.5 on either side of the white.
        c.Line(tube, Tone.Hex("6A58B8"), 27);
        c.Line(tube, Tone.Hex("FFD8A0"), 21);
        c.Line(tube, Tone.White, 14);
    }

    /// <summary>And the wall round it, which hides what the reflection has too much.</summary>
    static void Rim(SKCanvas c, SceneLayer layer)
    {
        var frame = Shades.Of(layer.Or(Tone.Hex("FF8FB8")));
        using var glass = Geo.Round(new(-250, -330, 250, 330), 40);
        using var bevel = Geo.Round(new(-241, -321, 241, 321), 33);
        using var outer = Geo.Round(new(-282, -362, 282, 362), 58);
        // Taking the glass out of the outer shape leaves a frame 32 wide and keeps the reflection
        // uncovered.
        using var ring = outer.Op(glass, SKPathOp.Difference);
        c.Inside(glass, () =>
        {
            c.Fill(Curve.Poly(-250, -60, 40, -330, 130, -330, -250, 40), Tone.White.Fade(.2f));
            c.Fill(Curve.Poly(90, 330, 250, 150, 250, 190, 126, 330), Tone.White.Fade(.2f));
            // the glass is cut at a slant along its edge
            using var cut = glass.Op(bevel, SKPathOp.Difference);
            c.Fill(cut, new SKPoint(-250, -330), new SKPoint(250, 330), Tone.White.Fade(.85f), Tone.Hex("A8E4FF").Fade(.35f), Tone.White.Fade(.7f));
            c.Line(bevel, Tone.White.Fade(.6f), 1.6f);
        });
        using var wall = Geo.Round(new(-900, -1200, 900, 1200), 0);
        using var around = wall.Op(outer, SKPathOp.Difference);
        c.Fill(around, Tone.Hex("FFE4EC"), Tone.Hex("D8B8E8"));
        c.Dots(around, new(-400, -300), new(400, 900), Tone.White.Fade(.5f), 26);
        c.Part(ring, frame, 2.6f, 1);
        using var ridge = Geo.Round(new(-268, -348, 268, 348), 49);
        c.Line(ridge, new SKPoint(-268, -348), new SKPoint(268, 348), Tone.White.Fade(.8f), frame.Light.Fade(.1f), 5);
        Bulbs(c, frame);
    }

    /// <summary>As round the mirrors of those who go on stage.</summary>
    static void Bulbs(SKCanvas c, Shades frame)
    {
        // Runs along the middle of the frame: 266 is halfway between 250 and 282, and 346 between
        // 330 and 362.
        using var row = Geo.Round(new(-266, -346, 266, 346), 46);
        using var way = new SKPathMeasure(row);
        // Rounding down and then sharing out the whole length avoids a gap at the end: a way of
        // some 2370 gives 28 bulbs about 84.6 apart. The way is closed, so a bulb at i = count
        // would fall on the first.
        var count = (int)(way.Length / 82);
        for (var i = 0; i < count; i++)
        {
            way.GetPosition(way.Length * i / count, out var at);
            using var socket = Geo.Disc(at.X, at.Y, 13.5f);
            using var bulb = Geo.Disc(at.X, at.Y, 10.5f);
            c.Spot(at.X + 3, at.Y + 5, 18, 18, frame.Line.Fade(.6f), .5f);
            c.Part(socket, Shades.Brass, 1.6f, .4f);
            // The glow goes over the socket but under the bulb, so it lights the brass and leaves
            // the bulb its own colours.
            c.Layer(SKBlendMode.Screen, () => c.Glow(at.X, at.Y, 52, _lamp.Fade(.8f)));
            c.Fill(bulb, Tone.Hex("FFF8DC"), Tone.Hex("FFD070"));
            c.Spot(at.X - 3, at.Y - 4, 4, 3, Tone.White, .6f);
        }
    }
}
