/*
 * Paints a house front in layers, from the wall forward: bricks, stone frame, four planks, the
 * shadow on them, then hinges, handle and bell. The order matters, because the frame is a full
 * slab that the planks cover but for its border, and the ironwork lies on the finished leaf. Half,
 * Foot and Board tie frame, planks and hinges together, while handle and bell stand at fixed
 * numbers.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An old house door of boards on forged hinges, in a wall of bricks: 0 is the middle of its upper edge.</summary>
static class FrontDoor
{
    /// <summary>
    /// Half is half the leaf's width. Four boards of 83 make 332, twice 166; change one and the
    /// other must follow, with the count in Draw, or the planks no longer fit the frame.
    /// </summary>
    const float Half = 166, Foot = 1100, Board = 83;

    static readonly Shades _iron = Shades.Of(Tone.Hex("4A4670")), _stone = Shades.Of(Tone.Hex("E4D8EC"));
    static readonly SKColor[] _bricks = [Tone.Hex("C89AA8"), Tone.Hex("B88AA4"), Tone.Hex("D4A8AC"), Tone.Hex("A87E9C"), Tone.Hex("C090A0")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Wall(c);
        Frame(c);
        var wood = Shades.Of(layer.Or(Tone.Hex("B8704A")));
        for (var i = 0; i < 4; i++) Plank(c, -Half + i * Board, wood, i);
        // The shadow is a line along this outline, of which Inside keeps the inner half, so none
        // falls on the frame.
        using var leaf = Geo.Round(new(-Half, 0, Half, Foot), 2);
        // the frame throws its shadow on the leaf, which lies deeper
        c.Inside(leaf, () => c.Layer(SKBlendMode.Multiply, () => c.Line(leaf, Tone.Hex("6A4A88").Fade(.8f), 26), 7));
        foreach (var y in new[] { 70, 352 }) Hinge(c, y);
        Handle(c);
        Bell(c);
    }

    static void Wall(SKCanvas c)
    {
        const int wide = 78, high = 29;
        // The fixed seed gives the same wall on each run. A brick takes four numbers in turn: two
        // for its place, one for its colour, one for Stone. One call more or less changes the
        // bricks after it.
        var dice = new Random(8);
        c.Fill(Geo.Round(new(-420, -80, 420, 900), 0), Tone.Hex("8E7CA8"));
        // Odd rows shift by half a brick, 39. The remainder keeps the row's sign, so row 1 starts
        // at -391 and row -1 at -469.
        for (var row = -3; row < 30; row++)
            for (var x = -430 + row % 2 * wide / 2; x < 430; x += wide)
            {
                // Five less than the pitch leaves mortar; with shifts of 0 or 1 the joints are 4
                // to 6 wide.
                using var brick = Geo.Round(Geo.Box(x + dice.Next(2), row * high + dice.Next(2), wide - 5, high - 5), 3);
                var tone = Shades.Of(_bricks[dice.Next(5)]);
                c.Fill(brick, tone.Base.Mix(Tone.White, .1f), tone.Base);
                c.Stone(brick, Tone.Hex("C4A8C4"), dice.Next(90));
                c.Crescent(brick, new(1.6f, 1.6f), tone.Light.Fade(.7f));
                c.Crescent(brick, new(-1.6f, -2), tone.Line.Fade(.45f));
            }
    }

    static void Frame(SKCanvas c)
    {
        using var frame = Geo.Round(new(-Half - 30, -34, Half + 30, Foot), 2);
        // Laid before the slab, which hides the inner half and leaves the rest on the bricks.
        c.Layer(SKBlendMode.Multiply, () => c.Line(frame, Tone.Hex("7A68A8"), 16), 6);
        c.Part(frame, _stone, 2.2f, .4f);
        c.Stone(frame, Tone.Hex("CCBEDC"), 31);
        foreach (var side in new[] { -1, 1 })
            for (var y = 120; y < 800; y += 150) c.Trace($"{side * Half},{y}! {side * (Half + 30)},{y}!", _stone.Shade, 2.4f);
    }

    static void Plank(SKCanvas c, float x, Shades wood, int tree)
    {
        using var plank = Geo.Round(new(x, 0, x + Board, Foot), 2);
        c.Fill(plank, new SKPoint(x, 0), new SKPoint(x + Board, 0), wood.Base.Mix(wood.Light, .2f), wood.Base, wood.Base.Mix(wood.Shade, .3f));
        c.Upright(plank, wood.Shade.Mix(wood.Line, .2f), tree + 3);
        c.Trace($"{x + 2},0! {x + 2},{Foot}!", wood.Light.Fade(.6f), 2);
        c.Trace($"{x + Board - 1},0! {x + Board - 1},{Foot}!", wood.Line, 3.4f);
    }

    /// <summary>The smith has drawn the strap out to a point and curled its end.</summary>
    static void Hinge(SKCanvas c, float y)
    {
        // The points are mirrored about y. The strap starts 8 beyond the leaf, swells to 22 either
        // side and comes to a point at -48, on the third board from the hinged edge.
        using var strap = Curve.Closed($@"{Half + 8},{y - 17}! {Half - 60},{y - 14} {Half - 150},{y - 9} {Half - 190},{y - 22} {Half - 214},{y}!
            {Half - 190},{y + 22} {Half - 150},{y + 9} {Half - 60},{y + 14} {Half + 8},{y + 17}!");
        c.Throw(strap, 3, 8, Tone.Hex("5A3A70"), 3);
        c.Part(strap, _iron, 2, .3f);
        c.Stone(strap, Tone.Hex("8A80B8"), (int)y);
        c.Crescent(strap, new(1.4f, 2.6f), Tone.Hex("B8B4E4"));
        // Measured inwards from the hinged edge: 14 lies at x 152, 184 at -18. The dark spot goes
        // first, so that the nail covers its middle.
        foreach (var x in new[] { 14, 70, 126, 184 })
        {
            c.Spot(Half - x + 1.5f, y + 3, 9, 8, Tone.Night.Fade(.7f), .4f);
            using var nail = Geo.Disc(Half - x, y, 6);
            c.Part(nail, _iron, 1.2f, .2f);
            c.Spot(Half - x - 2, y - 2, 2.6f, 2.2f, Tone.Hex("E4E4FF"), .4f);
        }
        // Comes after the strap to hide its blunt end at Half + 8.
        using var pin = Geo.Round(new(Half, y - 25, Half + 15, y + 25), 7);
        c.Part(pin, _iron, 2, .2f);
        c.Stroke($"{Half + 5},{y - 18} {Half + 5},{y} {Half + 5},{y + 16}", 3, Tone.Hex("C4C4F0"), .3f, .2f);
    }

    static void Handle(SKCanvas c)
    {
        using var plate = Geo.Round(new(-152, 326, -120, 446), 12);
        c.Throw(plate, 4, 7);
        c.Metal(plate, Shades.Brass);
        // Both ends of the grip lie on the plate's middle line, x -136, and it bows out 18 from
        // there.
        c.Cord($"-136,346 -118,366 -118,404 -136,426", Shades.Brass, 13, 9);
        c.Stroke($"-132,350 -120,368 -120,396", 2.6f, Tone.White.Fade(.9f), .4f, .2f);
    }

    /// <summary>On the bricks beside the frame, with the name of those who live here.</summary>
    static void Bell(SKCanvas c)
    {
        // The frame ends at 196, so the plate clears it by 8. These numbers do not follow Half.
        using var plate = Geo.Round(new(204, 296, 246, 384), 5);
        c.Throw(plate, 4, 7);
        c.Metal(plate, Shades.Brass);
        using var button = Geo.Disc(225, 356, 12);
        c.Part(button, Shades.Of(Tone.Paper), 2, .4f);
        c.Part($"209,304! 241,304! 241,332! 209,332!", Shades.Of(Tone.Paper), .2f);
        c.Text("猫", 225, 318, TextStyle.Title.At(21), Tone.Ink, Align.Center);
    }
}
