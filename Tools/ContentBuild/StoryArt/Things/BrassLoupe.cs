using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A lens of brass with a turned handle, through which stones are looked at. It lies on the table, with the middle of its glass on 0.</summary>
static class BrassLoupe
{
    const int Wide = 64, High = 27;

    static readonly Shades _handle = Shades.Of(Tone.Hex("5A3A78"));

    public static void Draw(SKCanvas c)
    {
        using var outer = Curve.Oval(0, 0, Wide, High);
        using var glass = Curve.Oval(0, -1, Wide - 9, High - 6);
        using var ring = outer.Op(glass, SKPathOp.Difference);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Move(9, 11, () => c.Line(outer, Tone.Hex("4A2050").Fade(.8f), 9));
            c.Trace($"62,26 110,46 158,66", Tone.Hex("4A2050").Fade(.8f), 15);
        }, 4);
        // what the lens has gathered lies beside it
        c.Layer(SKBlendMode.Screen, () => c.Spot(18, 14, 34, 10, Tone.Hex("FFE0B0"), .4f), 2);
        c.Fill(glass, Tone.Hex("B8F0FF").Fade(.5f), Tone.White.Fade(.12f), Tone.Hex("7AC8F0").Fade(.45f));
        c.Inside(glass, () =>
        {
            c.Fill(Curve.Poly(-40, -30, -8, -30, -34, 30, -66, 30), Tone.White.Fade(.6f));
            c.Fill(Curve.Poly(4, -30, 12, -30, -14, 30, -22, 30), Tone.White.Fade(.5f));
        });
        c.Cord($"52,16 74,25 84,29", Shades.Brass, 18, 13);
        c.Cord($"86,30 120,43 152,56", _handle, 24, 19);
        c.Trace($"90,26 122,38 148,49", _handle.Light, 4);
        c.Trace($"94,24 112,31", Tone.White.Fade(.8f), 2);
        c.Rim(ring, Shades.Brass.Line, 3);
        c.Metal(ring, Shades.Brass);
        c.Stroke($"-54,-8 -30,-21 8,-24", 4, Tone.White, .5f, .2f);
    }
}
