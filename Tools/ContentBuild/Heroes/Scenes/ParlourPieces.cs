/*
 * Paints a wall clock, a rainy window and a mirror frame set with bulbs, each around its own 0,0.
 * A caller picks a painter from the table by its key and hands it the canvas and the layer, which
 * brings words such as "late" and may bring a colour. Each painter works from back to front, so
 * the order of its calls decides what covers what. RainyWindow leans on Board, Drop and Smile, and
 * Lamps on Photo. Nothing is kept between calls, and the rain falls from a fixed seed.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands and hangs where people meet.</summary>
static class ParlourPieces
{
    /// <summary>
    /// The painters are private, so a new piece can be reached only once it has an entry here. The
    /// entries are set through the indexer: a key written twice raises no error, and the later
    /// painter wins.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["clock"] = Clock, ["rainyWindow"] = RainyWindow, ["lamps"] = Lamps,
    };

    /// <summary>A large one on the wall, at five past three; "late": shortly before nine.</summary>
    static void Clock(SKCanvas c, SceneLayer layer)
    {
        var rim = Shades.Of(layer.Or(Tone.Hex("3E8A86")));
        using var outer = Geo.Disc(0, 0, 262);
        using var face = Geo.Disc(0, 0, 222);
        c.Shadow(outer, 16, 16);
        c.Part(outer, rim, 3, 1.6f);
        c.Part(face, Shades.Of(Tone.Hex("FFF6E2")), 2.4f, 1.2f);
        // One mark for each minute, 6 degrees apart. Every fifth is an hour mark, 32 long and
        // thick, from -208 in to -176; the others are 8 long.
        for (var i = 0; i < 60; i++)
            c.Move(0, 0, () => c.Trace($"0,-208! 0,{(i % 5 == 0 ? -176 : -200)}!", Tone.Hex("4A3A68"), i % 5 == 0 ? 9 : 3.4f), turn: i * 6);
        for (var i = 1; i <= 12; i++)
        {
            // An hour is 30 degrees, or pi / 6, clockwise from the top. As y grows downwards, the
            // cosine is negated: 3 lands at 143,0 on the right and 12 at 0,-143 above.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            c.Text($"{i}", sin * 143, -cos * 143, TextStyle.Button.At(50), Tone.Hex("4A3A68"), Align.Center);
        }
        // Degrees clockwise from the top, since both hands are drawn pointing up. Five past three
        // is 3 * 30 + 5 * .5 = 92.5 for the hour hand, which creeps on with the minutes, and 5 * 6
        // = 30 for the other.
        var (hour, minute) = layer.Has("late") ? (264f, 354f) : (92.5f, 30f);
        c.Move(0, 0, () => c.Part($"-9,30! 9,30! 6,-118! 0,-132! -6,-118!", Shades.Of(Tone.Hex("3A3468")), .2f), turn: hour);
        c.Move(0, 0, () => c.Part($"-7,36! 7,36! 4,-178! 0,-192! -4,-178!", Shades.Of(Tone.Hex("3A3468")), .2f), turn: minute);
        if (layer.Has("late")) c.Move(0, 0, () => c.Part($"-4,50! 4,50! 2,-196! -2,-196!", Shades.Of(Tone.Red), .2f), turn: 312);
        // The pin comes last, as it has to cover the place where the hands cross.
        using var pin = Geo.Disc(0, 0, 15);
        c.Part(pin, Shades.Of(Tone.Gold), 2, .4f);
    }

    /// <summary>Seen from the street; whoever sits behind it is dry. No drop hides a face, or hangs in hair.</summary>
    static void RainyWindow(SKCanvas c, SceneLayer layer)
    {
        // The seed is fixed, so the same drops fall in every build. Each round takes its numbers
        // from this one sequence, and one more or one fewer shifts all drops after it.
        var dice = new Random(9);
        for (var i = 0; i < 110; i++)
        {
            // The cube makes small drops common and large ones rare: .5 gives 2.6 + 7 * .125,
            // about 3.5, and only numbers near 1 come close to 9.6.
            var (x, y, r) = (dice.Next(-250, 250), dice.Next(-370, 330), 2.6f + 7 * MathF.Pow(dice.NextSingle(), 3));
            // Two regions stay free: the middle below -280, and the left half between -340 and 80,
            // where the smile is drawn as well. A drop skipped here has already used its three
            // numbers, but not the one for a trail, so other bounds also change the drops that
            // follow.
            if (MathF.Abs(x) < 150 && y > -280 || x < 0 && y is > -340 and < 80) continue;
            // A trail starts 50 to 119 above its drop and ends in its centre, so it has to be
            // painted before the drop that covers its end.
            if (i % 4 == 0) c.Stroke($"{x + 2},{y - 50 - dice.Next(70)} {x - 2},{y - 26} {x},{y}", r * .8f, Tone.White.Fade(.4f), .9f);
            Drop(c, x, y, r);
        }
        c.Move(-162, -276, () => Smile(c), turn: -8);
        var frame = Shades.Of(layer.Or(Tone.Hex("7A4636")));
        // The boards come after the rain, because drops are strewn out to 250 while the uprights
        // begin at 244. The sill follows last and covers their lower ends.
        foreach (var x in new[] { -262, 262 }) Board(c, frame, new(x - 18, -400, x + 18, 400));
        Board(c, frame, new(-300, 328, 300, 400));
    }

    /// <summary>Of old wood, whose edge the lamps of the street have caught.</summary>
    static void Board(SKCanvas c, Shades wood, SKRect at)
    {
        using var board = Geo.Round(at, 3);
        c.Shadow(board, 8, 10);
        c.Part(board, wood, 2, .6f);
        c.Wood(board, wood.Line, 2);
        using var edge = Geo.Round(SKRect.Inflate(at, -4, -4), 2);
        c.Line(edge, Tone.Hex("FFC890").Fade(.6f), 2.4f);
    }

    /// <summary>A lens that shows the room upside down: its bright part below.</summary>
    static void Drop(SKCanvas c, float x, float y, float r)
    {
        // Six points scaled by r, narrow above and wide below. With r = 5 the drop reaches 7 up,
        // 6.5 down and 4.3 to either side.
        using var drop = Curve.Closed($@"{x},{y - r * 1.4f} {x + r * .8f},{y - r * .2f} {x + r * .86f},{y + r * .7f} {x},{y + r * 1.3f}
            {x - r * .86f},{y + r * .7f} {x - r * .8f},{y - r * .2f}");
        c.Spot(x + r * .3f, y + r * .9f, r * 1.5f, r * 1.5f, Tone.Night.Fade(.5f), .4f);
        c.Fill(drop, new SKPoint(x, y - r * 1.3f), new SKPoint(x, y + r * 1.3f), Tone.Hex("3A2C5A").Fade(.7f), Tone.Hex("C89AA8").Fade(.6f),
            Tone.Hex("FFF6E0"));
        c.Spot(x - r * .3f, y - r * .5f, r * .34f, r * .4f, Tone.White, .6f);
    }

    /// <summary>A finger has drawn it on the misted pane, and it has begun to run.</summary>
    static void Smile(SKCanvas c)
    {
        var line = Tone.White.Fade(.8f);
        c.Spot(0, 0, 84, 78, Tone.White.Fade(.3f), .5f);
        // The ring ends a little beyond its start, at -4,-52 after 6,-50, so that it overlaps like
        // a line drawn by hand.
        c.Stroke($"6,-50 -34,-42 -52,-4 -38,36 2,50 40,34 52,-4 34,-40 -4,-52", 8, line, .5f, .7f);
        foreach (var x in new[] { -17, 17 }) c.Stroke($"{x},-20 {x},-12 {x},-4", 9, line, .5f, .7f);
        c.Stroke($"-26,10 -12,25 10,26 27,9", 8, line, .5f, .6f);
        // This run starts on a point of the mouth, and the next one beside the ring's lower right.
        // If either shape is moved, its run must move too.
        c.Stroke($"-12,25 -13,44 -12,72", 4, line, .9f, .3f);
        c.Stroke($"38,36 39,58 38,84", 4, line, .9f, .3f);
    }

    /// <summary>The frame of a mirror that is gone, with a lamp every hand's breadth.</summary>
    static void Lamps(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("C8486A")));
        using var outer = Geo.Round(new(-262, -262, 262, 342), 24);
        using var inner = Geo.Round(new(-216, -216, 216, 342), 8);
        // Both shapes end at 342, so the difference leaves two posts and a top bar, each 46 wide,
        // but no bar below.
        using var border = outer.Op(inner, SKPathOp.Difference);
        c.Fill(inner, wood.Base.Mix(Tone.Hex("6A2A58"), .55f), wood.Shade.Mix(Tone.Hex("3A2460"), .6f));
        // photos of friends, whose heads are layers of their own
        foreach (var (x, y, turn, back) in new[]
        {
            (-160f, -140f, -7f, "6AB4E8"), (-58, -160, 5, "A88CF0"), (172, -142, 8, "FFC878"), (-172, -30, 6, "8CDCB4"),
        })
            c.Move(x, y, () => Photo(c, Tone.Hex(back)), 1.15f, turn);
        // Painted after the photos, so that the wood lies over any corner that reaches it.
        c.Part(border, wood, 2.6f, 1);
        using var ledge = Geo.Round(new(-225, -225, 225, 342), 12);
        c.Line(ledge, wood.Line.Fade(.6f), 3);
        using var edge = Geo.Round(new(-256, -256, 256, 342), 19);
        c.Line(edge, wood.Light.Mix(Tone.White, .4f), 3);
        // Four bulbs on each post and four along the top. Their 239 is the middle of the wood,
        // halfway between 216 and 262, and has to change with the frame.
        foreach (var (x, y) in new[] { (-239, 210), (-239, 110), (-239, 10), (-239, -90), (-160, -239), (-54, -239), (54, -239), (160, -239), (239, -90),
            (239, 10), (239, 110), (239, 210) })
        {
            // The glow goes under its own socket and bulb, and Screen lets it only brighten the
            // wood.
            c.Layer(SKBlendMode.Screen, () => c.Glow(x, y, 84, Tone.Hex("FFC870").Fade(.9f)));
            using var socket = Geo.Disc(x, y, 20);
            c.Part(socket, Shades.Of(Tone.Gold), 2, .6f);
            using var bulb = Geo.Disc(x, y, 16);
            c.Fill(bulb, Tone.Hex("FFB84A"));
            c.Spot(x, y, 16, 16, Tone.Hex("FFF2B8"), .5f);
            c.Spot(x, y + 1, 11, 11, Tone.White, .5f);
            c.Stroke($"{x - 11},{y - 3} {x - 8},{y - 9} {x - 2},{y - 12}", 3, Tone.White, .5f, .3f);
        }
    }

    static void Photo(SKCanvas c, SKColor back)
    {
        // The card reaches 6 beyond the film at the sides and above but 16 below, like an instant
        // photo.
        c.Part($"-34,-36! 34,-36! 34,40! -34,40!", Shades.Of(Tone.Hex("FFF6EA")), .5f);
        using var film = Geo.Round(new(-28, -30, 28, 24), 1);
        c.Fill(film, back);
        // The shoulders run down to 34 while the film ends at 24, so the clip cuts them off and
        // their lower edge is not seen.
        c.Inside(film, () => c.Part($"-27,34 -23,17 -8,12 -6,2 6,2 8,12 23,17 27,34", Shades.Of(back.Mix(Tone.White, .6f)), .5f));
        c.Spot(0, -34, 5, 5, Tone.Red, .1f);
    }
}
