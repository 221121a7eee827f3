/*
 * Paints a wound cable from back to front: the loose end with its plug, three overlapping rings,
 * then the strap that seems to hold them. The order of the steps in Draw alone decides what covers
 * what.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Enough cable to reach any socket, wound up and tied to a loop of the trousers.</summary>
sealed class CableCoil(Shades strap)
{
    static readonly Shades Rubber = Shades.Of(Tone.Hex("F0569A")), Plug = Shades.Of(Tone.Hex("4A4A7A"));

    public void Draw(SKCanvas c)
    {
        c.Cord($"-18,96 -34,128 -22,158 -30,176", Rubber, 11, 7);
        // The pins start at 196, above the plug's lower edge at 202, so the plug painted after
        // them hides their tops.
        foreach (var x in new[] { -5, 5 }) c.Trace($"{x - 32},196! {x - 34},214!", Shades.Brass.Line, 5.4f);
        foreach (var x in new[] { -5, 5 }) c.Trace($"{x - 32},196! {x - 34},212!", Shades.Brass.Base, 3);
        c.Part($"-41,172! -20,170! -17,192 -24,202! -40,202! -45,192", Plug, .8f);
        foreach (var (x, y, wide, high) in new[] { (5f, 62f, 31f, 47f), (-3, 60, 33, 48), (1, 54, 28, 43) })
        {
            using var ring = Curve.Oval(x, y, wide, high);
            // Two strokes on one oval: 12.4 beneath 8.4 leaves an outline of 2 on either side.
            c.Line(ring, Rubber.Line, 12.4f);
            c.Line(ring, Rubber.Base, 8.4f);
            c.Trace($"{x - wide},{y + 8} {x - wide * .8f},{y - high * .6f} {x - wide * .2f},{y - high + 1}", Rubber.Light, 2.6f);
            c.Trace($"{x + wide * .2f},{y + high} {x + wide * .8f},{y + high * .6f} {x + wide},{y + 4}", Rubber.Shade, 4);
        }
        c.Part($"-11,-8! 11,-8! 13,26! 0,31 -13,26!", strap, .7f);
        using var stud = Geo.Disc(0, 16, 5);
        c.Part(stud, Shades.Brass, 1.6f, .3f);
    }
}
