/*
 * Paints a ring of forty bulbs around an open middle, so that something else can be seen through
 * it. Draw cuts the hoop from two discs, lays its light and its tin, runs a neon tube along each
 * edge and sets the bulbs last.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hoop of lacquered tin, set with bulbs between two neon tubes. Halls hang it over their best machine.</summary>
static class BulbRing
{
    const float Radius = 240, Wide = 15;
    const int Bulbs = 40;

    static readonly SKColor _bulb = Tone.Hex("FFE27A");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var outer = Geo.Disc(0, 0, Radius + Wide);
        using var inner = Geo.Disc(0, 0, Radius - Wide);
        // Radii of 255 and 225 leave a band of 30, with the bulbs on its middle line.
        using var hoop = outer.Op(inner, SKPathOp.Difference);
        var tin = Shades.Of(layer.Or(Tone.Hex("D83A9C")));
        c.Layer(SKBlendMode.Screen, () => c.Line(hoop, tin.Light.Fade(.6f), 10), 7);
        c.Part(hoop, tin, 2.4f, .8f);
        Tube(c, outer, Tone.Hex("FF9AE0"));
        Tube(c, inner, Tone.HoloCyan);
        for (var i = 0; i < Bulbs; i++)
        {
            // Nine degrees apart, which is about 38 along the ring; a bulb is 15 wide.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Bulbs);
            Bulb(c, cos * Radius, sin * Radius);
        }
    }

    static void Tube(SKCanvas c, SKPath ring, SKColor gas)
    {
        // Colour 4.6 wide under white of 1.5 leaves a rim of gas on both sides of a bright core.
        c.Line(ring, gas, 4.6f);
        c.Line(ring, Tone.White, 1.5f);
    }

    static void Bulb(SKCanvas c, float x, float y)
    {
        using var glass = Geo.Disc(x, y, 7.4f);
        // Glow first, then glass, then the white heart, or the glow would dull the bulb.
        c.Glow(x, y, 19, _bulb.Fade(.75f));
        c.Part(glass, Shades.Of(_bulb), 1.4f, .3f);
        c.Spot(x - 1, y - 1.6f, 3.6f, 3.6f, Tone.White, .5f);
    }
}
