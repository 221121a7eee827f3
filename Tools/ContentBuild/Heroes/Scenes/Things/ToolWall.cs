/*
 * Paints a perforated board and hangs eight tools on it, each of them twice: first as a flat,
 * shifted shadow and then in its own colours. Tools is the one list of what hangs where, and both
 * passes call it, so a new entry there gets its shadow by itself. Each tool is drawn as if its
 * hook were at 0, and Hang moves, turns and scales tool and hook together. The layer's colour is
 * the board's, and it tints the shadow as well.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A board full of holes on the wall of a workshop, with a hook for every tool. 0 is in its middle.</summary>
static class ToolWall
{
    static readonly Shades _steel = Shades.Of(Tone.Hex("D4DCF4")), _red = Shades.Of(Tone.Hex("F0424E")), _blue = Shades.Of(Tone.Hex("3E78E0")),
        _wood = Shades.Of(Tone.Hex("D88A4A")), _brass = Shades.Brass;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var board = Shades.Of(layer.Or(Tone.Hex("FF9E86")));
        using var wall = Geo.Round(new(-300, -300, 300, 400), 0);
        c.Fill(wall, board.Light, board.Base.Mix(board.Shade, .4f));
        for (var x = -290; x < 300; x += 22)
            for (var y = -290; y < 400; y += 22)
            {
                c.Spot(x, y, 3.6f, 3.6f, board.Line.Fade(.6f), .8f);
                // The lighter spot lies a little lower and to the right, so the dark one shows as
                // a shaded upper edge of the hole.
                c.Spot(x + .8f, y + 1.2f, 2.4f, 2.4f, board.Shade, .8f);
            }
        // SrcIn keeps the alpha of what was drawn and replaces its colour, so the tools become
        // silhouettes.
        using var dark = SKColorFilter.CreateBlendMode(board.Shade.Mix(Tone.Hex("7A3A78"), .5f), SKBlendMode.SrcIn);
        using var shadow = new SKPaint { ColorFilter = dark };
        // The filter works on the whole layer when Restore closes it, not on each shape.
        // Overlapping parts thus merge into one even shadow, and Restore has to come before the
        // tools are drawn again.
        c.SaveLayer(shadow);
        c.Move(7, 9, () => Tools(c));
        c.Restore();
        Tools(c);
    }

    static void Tools(SKCanvas c)
    {
        Hang(c, -84, -128, -4, Spanner);
        Hang(c, -44, -134, 3, Hammer);
        Hang(c, 4, -124, 0, Spanner, .8f);
        Hang(c, 110, -134, 5, Pliers);
        Hang(c, 206, -130, 0, Cog, 1.2f);
        Hang(c, 234, -16, 0, Cog, .7f);
        Hang(c, -226, -110, 8, Pliers);
        Hang(c, 222, 140, -3, Hammer);
    }

    /// <summary>
    /// Turning goes round the hook, as a hanging thing swings. The hook is painted after the tool
    /// and lies over it.
    /// </summary>
    static void Hang(SKCanvas c, float x, float y, float turn, Action<SKCanvas> tool, float size = 1) => c.Move(x, y, () =>
    {
        tool(c);
        c.Cord($"0,-9 0,2 5,5", _brass, 5, 3);
    }, size, turn);

    static void Spanner(SKCanvas c)
    {
        c.Part($"-7,14! 7,14! 8,88! 19,96 20,116 9,124! 8,108! -8,108! -9,124! -20,116 -19,96 -8,88!", _steel, .7f);
        using var eye = Geo.Disc(0, 4, 16);
        using var hole = Geo.Disc(0, 4, 8);
        // Cut out rather than painted over, the hole lets the board show through, and in the first
        // pass keeps the shadow open too.
        using var ring = eye.Op(hole, SKPathOp.Difference);
        c.Part(ring, _steel, 2.2f, .5f);
        c.Trace($"-2,28! -2,80!", _steel.Line.Fade(.6f), 3);
    }

    static void Hammer(SKCanvas c)
    {
        c.Part($"-6,8! 6,8! 8,112 7,124 -7,124 -8,112!", _wood, .6f);
        c.Part($"-7,84! 7,84! 8,124 -8,124!", _red, .5f);
        // The head goes on after the handle, whose top at 8 it covers down to 14.
        c.Part($"-30,-6! -22,-10! 14,-10! 32,2 34,10! 14,12! -22,14! -30,10!", _steel, .8f);
    }

    static void Pliers(SKCanvas c)
    {
        // The second handle is the first one mirrored, and crosses over it; the jaws then hide the
        // crossing and the pin sits on top.
        c.Part($"-3,30! 8,36! 22,84 18,122 9,122 10,86!", _blue, .6f);
        c.Part($"3,30! -8,36! -22,84 -18,122 -9,122 -10,86!", _blue, .6f);
        c.Part($"-3,-12! 0,-8! 3,-12! 13,16 9,36 -9,36 -13,16!", _steel, .7f);
        using var pin = Geo.Disc(0, 25, 5);
        c.Part(pin, _brass, 1.8f, .5f);
    }

    static void Cog(SKCanvas c)
    {
        // Twelve teeth stand 30 degrees apart round the centre at (0, 30). They begin at 34 from
        // it, inside the disc of 37, so wheel and teeth join without a gap.
        for (var i = 0; i < 12; i++) c.Move(0, 30, () => c.Part($"-6,-46! 6,-46! 8,-34! -8,-34!", _brass, .4f), turn: i * 30);
        using var disc = Geo.Disc(0, 30, 37);
        using var hub = Geo.Disc(0, 30, 11);
        using var wheel = disc.Op(hub, SKPathOp.Difference);
        c.Part(wheel, _brass, 2.4f, .8f);
        using var groove = Geo.Disc(0, 30, 27);
        c.Line(groove, _brass.Shade, 3);
        for (var i = 0; i < 5; i++) c.Move(0, 30, () => c.Spot(0, -19, 5, 5, _brass.Line, .8f), turn: i * 72);
    }
}
