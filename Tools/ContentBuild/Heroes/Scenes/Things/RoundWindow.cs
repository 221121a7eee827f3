/*
 * Builds the wall from the back forwards: paper, boards, the round frame, and last the glass, to
 * which sky, tint and bars are clipped. Shades made once from the layer's colour serve boards,
 * frame and bars, so the woodwork changes colour together. Posts, shelf and frame meet by their
 * numbers, so a new radius must be carried through to them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Set round 0 in a papered wall over a shelf, with the evening sky behind its bars.</summary>
static class RoundWindow
{
    /// <summary>
    /// Posts are 28 wide round 186, so their inner sides stand at 172, just where the frame of 150
    /// + 22 ends. The shelf's top touches the lowest point of the glass.
    /// </summary>
    const float Radius = 150, Wall = 186, Foot = 150;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("A8583A")));
        Paper(c);
        foreach (var side in new[] { -1, 1 }) Board(c, new(side * Wall - 14, -400, side * Wall + 14, Foot), wood);
        Board(c, new(-400, Foot, 400, Foot + 17), wood);
        // the wall ends at a post, beside which one looks into the office
        Board(c, new(-440, -400, -390, 400), wood);
        using var frame = Geo.Disc(0, 0, Radius + 22);
        c.Throw(frame, 9, 14);
        c.Part(frame, wood, 3, .6f);
        using var glass = Geo.Disc(0, 0, Radius);
        c.Inside(glass, () =>
        {
            c.Move(50, 96, () => Skies.Evening(c, Tone.Hex("FFE08A")), .8f);
            // warm all over, so that blue hair stands out
            c.Wash(SKBlendMode.Multiply, new SKPoint(0, -Radius), new SKPoint(0, Radius), Tone.Hex("FFDCE0"), Tone.Hex("FFCC90"), Tone.Hex("FFE08A"));
            // the wall is thick
            c.Crescent(glass, new(12, 10), wood.Shade);
            foreach (var x in new[] { -50, 50 }) Bar(x, -Radius, x, Radius);
            foreach (var y in new[] { -50, 50 }) Bar(-Radius, y, Radius, y);
        });
        c.Line(glass, wood.Line, 3);
        using var edge = Geo.Disc(0, 0, Radius + 15);
        c.Line(edge, wood.Light, 3);

        void Bar(float x, float y, float toX, float toY)
        {
            c.Trace($"{x},{y}! {toX},{toY}!", wood.Line, 12);
            c.Trace($"{x},{y}! {toX},{toY}!", wood.Base, 8);
            c.Trace($"{x - 2},{y - 2}! {toX - 2},{toY - 2}!", wood.Light, 2);
        }
    }

    /// <summary>With a feather in each of its lozenges.</summary>
    static void Paper(SKCanvas c)
    {
        using var wall = Geo.Round(new(-400, -400, 400, Foot), 0);
        c.Fill(wall, Tone.Hex("F4B48E"), Tone.Hex("C8707A"));
        c.Inside(wall, () =>
        {
            var (gold, dark) = (Tone.Hex("FFE0A8").Fade(.8f), Tone.Hex("A04A62").Fade(.5f));
            for (var row = -10; row < 5; row++)
                for (var column = -6; column <= 6; column++)
                    c.Move(column * 44 + row % 2 * 22, row * 32, () =>
                    {
                        // Just the upper two sides: the lozenges of the next row close it from
                        // below.
                        c.Trace($"-22,0! 0,-32! 22,0!", dark, 1.6f);
                        c.Stroke($"-4,12 -3,0 5,-13", 6, gold, .6f, .1f);
                        c.Trace($"-5,14 -3,2 4,-10", dark, 1.2f);
                    });
        });
    }

    static void Board(SKCanvas c, SKRect at, Shades wood)
    {
        using var board = Geo.Round(at, 2);
        c.Throw(board, 5, 7);
        c.Part(board, wood, 2.4f, .6f);
        if (at.Width > at.Height) c.Wood(board, wood.Shade, 9);
        else c.Upright(board, wood.Shade, (int)at.Left + 300);
        using var edge = Geo.Round(SKRect.Inflate(at, -4, -4), 1);
        c.Line(edge, wood.Light, 2);
    }
}
