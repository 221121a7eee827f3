/*
 * Paints a closed guitar case, upright in its own coordinates, with the top of its neck at y -336
 * and its foot near 250. Draw sets place, size and tilt, then lays shell, seam, stickers, latches
 * and handle over one another in that order. Carried has it drawn from the grip of the hand, and
 * the trim it passes colours only the seam.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Kanata's guitar is in it while he listens. It stands on the ground, bears whoever leans on it, and tells where it has been.</summary>
static class GuitarCase
{
    static readonly Shades _shell = Shades.Of(Tone.Hex("55438C")), _paper = Shades.Of(Tone.Hex("FFF6E2"));

    /// <summary>
    /// Scaled by 1.22 and moved down by 404, the neck's top at -336 comes to about -6, so the hand
    /// is at the top and the case reaches down from there.
    /// </summary>
    public static void Draw(SKCanvas c, SKColor trim) => c.Move(34, -10, () => c.Move(0, 404, () =>
    {
        Shell(c);
        using var seam = Curve.Both($"0,-318! 20,-315 26,-300 24,-246 13,-216 12,-114! 40,-86 64,-52 66,-12 50,26 61,72 92,128 90,190 58,221 0,228");
        c.Line(seam, _shell.Line.Fade(.7f), 6);
        c.Line(seam, trim, 3.4f);
        Stickers(c);
        // The factor .14 follows the side as it widens: x is 65.8 at -30 and 91 at 150.
        foreach (var y in new[] { -30, 150 }) Latch(c, y * .14f + 70, y);
        c.Cord($"74,44 98,46 108,70 108,96 94,112", Shades.Of(Tone.Hex("8C78D2")), 15, 10);
    }, 1.22f), turn: 13);

    /// <summary>Of grained leather, worn pale where it is set down and carried.</summary>
    static void Shell(SKCanvas c)
    {
        // Only the right half is given, from x 0 back to x 0, and Both mirrors it.
        using var round = Curve.Both($"0,-336! 31,-332 39,-312 37,-240 25,-212 24,-124! 50,-98 76,-62 78,-10 63,26 74,64 106,124 104,204 70,252 0,262");
        // it leans, and yet stands on a flat base
        using var ground = Curve.Poly(-200, 299, 200, 207, 200, 400, -200, 400);
        // The cut rises 92 over a width of 400, about 13 degrees, which the turn of 13 in Draw
        // makes level. Change one and the other must follow, or the foot no longer lies flat on
        // the ground.
        using var shape = round.Op(ground, SKPathOp.Difference);
        var sheen = _shell with { Base = _shell.Lit(13), Line = SKColors.Transparent };
        c.Part(shape, _shell, 3.5f, 0);
        c.Inside(shape, () =>
        {
            c.Turned(_shell, Cloth.Leather, $"6,-340! 4,-120 30,-60 24,20 44,110 30,280! 200,280! 200,-340!");
            // the window of a room shows on its lid
            c.Part($"-58,-44! -40,-62 -22,-68! -34,-28 -40,18! -54,14 -62,-10", sheen, 0);
            c.Part($"-82,128! -70,96 -50,70! -44,110 -52,180! -72,190 -86,170", sheen, 0);
            c.Part($"-13,-300! -4,-306! -6,-130! -14,-126!", sheen, 0);
            c.Patches(.11f, .11f, 2, 5, .13f);
            foreach (var (x, y) in new[] { (-84f, 232f), (88, 226), (-104, 150), (-76, -36), (30, -330) }) c.Spot(x, y, 24, 16, Tone.Hex("B79ADB").Fade(.6f));
            c.Edge(shape, _shell);
            c.Bounce(shape, _shell with { Light = Tone.Hex("B9A4FF") }, 9);
        });
    }

    static void Stickers(SKCanvas c)
    {
        c.Move(-22, 196, () => Sticker(c, Geo.Round(Geo.Box(-48, -19, 96, 38), 5), Tone.Hex("FFC94A"),
            () => c.Text("ON TOUR", 0, 0, new TextStyle(Weight.Black, 16), _shell.Line, Align.Center)), turn: -9);
        c.Move(30, 118, () => Sticker(c, Geo.Disc(0, 0, 30), Tone.Hex("3CC8B4"), () => c.Icon("note", 0, 0, 38, Tone.White, Tone.White, 0)), turn: 8);
        c.Move(-38, 122, () => Sticker(c, Geo.Star(0, 0, 27, 5, .55f), Tone.Hex("FF7FA8"), () => { }), turn: -14);
        c.Move(8, -32, () => Sticker(c, Geo.Round(Geo.Box(-36, -17, 72, 34), 5), Tone.Hex("E8513A"),
            () => c.Text("LIVE", 0, 0, new TextStyle(Weight.Black, 23), Tone.White, Align.Center)), turn: 7);
    }

    /// <summary>Printed paper with a white border.</summary>
    static void Sticker(SKCanvas c, SKPath shape, SKColor color, Action print)
    {
        // Takes over the shape and disposes it at the end, so each call needs a fresh path. The
        // fill covers the inner half of both lines, which leaves 3 of paper and 1.3 of dark edge
        // outside.
        c.Throw(shape, 3, 6);
        c.Line(shape, _paper.Line, 8.6f);
        c.Line(shape, _paper.Base, 6);
        c.Fill(shape, color);
        c.Inside(shape, () => c.Crescent(shape, new(-9, -4), Shades.Of(color).Shade.Fade(.6f)));
        print();
        shape.Dispose();
    }

    static void Latch(SKCanvas c, float x, float y)
    {
        using var plate = Curve.Closed($"{x - 4},{y}! {x + 22},{y + 3}! {x + 22},{y + 30}! {x - 4},{y + 28}!");
        c.Throw(plate, -3, 5);
        c.Rim(plate, Shades.Brass.Line, 2.4f);
        c.Metal(plate, Shades.Brass);
        c.Trace($"{x + 1},{y + 15}! {x + 18},{y + 17}!", Shades.Brass.Line, 2.6f);
    }
}
