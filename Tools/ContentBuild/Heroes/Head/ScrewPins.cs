/*
 * Draws both pins round their own origins and lets Draw place, enlarge and tilt them; the nut
 * takes its metal from the caller, while the screw is brass throughout.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hinagi pins up her hair with whatever lies on the workbench: a brass screw, and a nut that belongs to another one.</summary>
static class ScrewPins
{
    public static void Draw(SKCanvas c, Shades nut)
    {
        c.Move(76, -78, () => Screw(c), 1.1f, 21);
        c.Move(88, -50, () => Nut(c, nut), 1.1f, 12);
    }

    static void Screw(SKCanvas c)
    {
        using var shaft = Curve.Closed($"-14,-6! 24,-5! 33,0! 24,5! -14,6!");
        c.Throw(shaft, 1.5f, 5);
        c.Part(shaft, Shades.Brass, 1.9f, 0);
        c.Inside(shaft, () =>
        {
            c.Trace($"-14,-2.6! 30,-2.4!", Tone.Hex("FFF3B8"), 3);
            // Six slanted threads, starting at -8 to 22, run from -7 to 7 and so past the shaft,
            // and the clip ends them at its edge.
            for (var x = -8; x < 28; x += 6) c.Trace($"{x},-7! {x + 3},7!", Shades.Brass.Line, 2);
        });
        // Comes after the shaft, to cover its blunt end at -14.
        using var head = Curve.Closed($"-13,-13! -13,13! -22,11 -26,0 -22,-11");
        c.Throw(head, 1.5f, 4);
        c.Part(head, Shades.Brass, 1.9f, .5f);
        c.Trace($"-27,0! -18,0!", Shades.Brass.Line, 4);
    }

    static void Nut(SKCanvas c, Shades metal)
    {
        using var rim = Curve.Poly(15, 0, 7.5f, 13, -7.5f, 13, -15, 0, -7.5f, -13, 7.5f, -13);
        c.Throw(rim, 1.5f, 5);
        c.Part(rim, metal, 1.9f, .4f);
        using var hole = Geo.Disc(0, 0, 6.4f);
        // A disc in the metal's line colour, not an opening: no hair shows through it.
        c.Part(hole, Shades.Of(metal.Line), 1.4f, 0);
        c.Stroke($"-8,-9.5 0,-10.5 8,-9.5", 2.4f, Tone.White.Thin(.8f));
    }
}
