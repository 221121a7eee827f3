using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The cover of Nemu's pillow: pieces of soft cloth, each stuffed on its own and embroidered with what one sees at night.</summary>
static class Patchwork
{
    const int Columns = 5, Rows = 4;

    static readonly string[] _cloths = ["FFFAE6", "E2D2FF", "FFDCEA", "D2E6FF"];

    /// <summary>Fills the room between four corners, from the upper left one on.</summary>
    public static void Sew(SKCanvas c, SKPoint first, SKPoint second, SKPoint third, SKPoint fourth)
    {
        SKPoint At(float across, float down)
        {
            var at = Curve.Mix(Curve.Mix(first, second, across), Curve.Mix(fourth, third, across), down);
            // the cheek presses it down
            return at + new SKPoint(0, 46 * MathF.Exp(-MathF.Pow((across - .5f) / .24f, 2)) * MathF.Exp(-MathF.Pow(down / .5f, 2)));
        }
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                Patch(c, row * 2 + column + row / 2, (x, y) => At((column + x) / Columns, (row + y) / Rows));
    }

    /// <param name="at">by place from its upper left corner to its lower right one</param>
    static void Patch(SKCanvas c, int number, Func<float, float, SKPoint> at)
    {
        var cloth = Tone.Hex(_cloths[number % _cloths.Length]);
        var (middle, size) = (at(.5f, .5f), SKPoint.Distance(at(0, .5f), at(1, .5f)));
        using var patch = Geo.Poly(0, at(0, 0), at(.5f, 0), at(1, 0), at(1, .5f), at(1, 1), at(.5f, 1), at(0, 1), at(0, .5f));
        c.Fill(patch, cloth.Mix(Tone.Hex("6A3AB0"), .6f));
        // it is fullest in its middle, and sinks in at the seams
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            using var full = Geo.Poly(size * .2f, at(.07f, .07f), at(.93f, .07f), at(.93f, .93f), at(.07f, .93f));
            c.Fill(full, at(.9f, 0), at(.1f, 1), cloth.Mix(Tone.White, .7f), cloth, cloth.Mix(Tone.Hex("9A60D0"), .26f));
        }, size * .045f);
        var shine = at(.7f, .3f);
        c.Spot(shine.X, shine.Y, size * .3f, size * .26f, Tone.White.Fade(.8f), .1f);
        c.Move(middle.X, middle.Y, () => Motif(c, number), size / 100, number * 37 % 40 - 20);
        var thread = Tone.Hex("8A5AC0");
        for (var i = 0; i < 9; i++)
            foreach (var (from, to) in new[] { (at((i + .25f) / 9, .07f), at((i + .75f) / 9, .07f)), (at(.07f, (i + .25f) / 9), at(.07f, (i + .75f) / 9)) })
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", thread.Fade(.8f), 2.6f);
    }

    /// <summary>In gold thread, whose stitches lie side by side.</summary>
    static void Motif(SKCanvas c, int number)
    {
        using var shape = (number % 3) switch
        {
            0 => Geo.Star(0, 0, 30, 5, .5f, 4),
            1 => Curve.Closed($"8,-30! -16,-24 -28,0 -16,24 8,30! -6,14 -8,-12"),
            _ => Curve.Closed($"-30,14! -34,0 -22,-8 -12,-20 6,-18 14,-8 30,-4 32,12! 0,16"),
        };
        var (light, dark) = number % 3 == 2 ? ("FFFFFF", "D8CCFF") : ("FFFAC8", "FFDC62");
        c.Line(shape, Tone.Hex("7A4AA8"), 5);
        c.Fill(shape, new SKPoint(20, -30), new SKPoint(-20, 30), Tone.Hex(light), Tone.Hex(dark));
        c.Save();
        c.ClipPath(shape, SKClipOperation.Intersect, true);
        for (var i = -9; i < 10; i++) c.Trace($"{i * 6 - 12},-40! {i * 6 + 12},40!", Tone.Hex(dark).Mix(Tone.Hex("8A4A9A"), .3f).Fade(.6f), 1.4f);
        c.Restore();
    }
}
