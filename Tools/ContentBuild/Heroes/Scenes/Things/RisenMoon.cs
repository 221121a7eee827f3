/*
 * Paints from the back forwards: ring, disc, then craters and shading clipped to the disc, in
 * tones mixed from the layer's colour.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large and warm as it is just over the roofs, with a clear edge and no haze; its middle is at 0.</summary>
static class RisenMoon
{
    const float Radius = 150;

    /// <summary>
    /// They keep within the edge: the third is 117 from the middle and 27 in radius, so it reaches
    /// 144 of 150.
    /// </summary>
    static readonly (float X, float Y, float Radius)[] _craters = [(-90, -56, 22), (-38, -112, 15), (64, -98, 27), (115, -38, 15), (-124, 6, 13), (18, -128, 8),
        (102, -74, 7), (-70, 70, 25), (44, 96, 19), (104, 48, 12), (-10, 36, 11)];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (light, dusk) = (layer.Or(Tone.Hex("FFDC6A")), Tone.Hex("FF8A7A"));
        using var ring = Geo.Disc(0, 0, Radius + 13);
        c.Line(ring, light.Fade(.7f), 5);
        using var disc = Geo.Disc(0, 0, Radius);
        c.Fill(disc, new SKPoint(-40, -Radius), new SKPoint(40, Radius), light.Mix(Tone.White, .75f), light.Mix(Tone.White, .3f), light, light.Mix(dusk, .6f));
        c.Inside(disc, () =>
        {
            foreach (var (x, y, r) in _craters)
            {
                using var crater = Geo.Disc(x, y, r);
                c.Fill(crater, light.Mix(dusk, .28f));
                // Both offsets grow with the crater, to (5, 6) and (-3.5, -4.25) at radius 25.
                // Their signs are opposite to those for the disc below, so that craters look
                // hollow where the disc bulges.
                c.Crescent(crater, new(r * .2f, r * .24f), dusk.Mix(light, .5f));
                c.Crescent(crater, new(-r * .14f, -r * .17f), Tone.White.Fade(.85f));
            }
            // it is round
            c.Crescent(disc, new(-20, -22), dusk.Fade(.3f));
            c.Crescent(disc, new(7, 8), Tone.White.Fade(.9f));
        });
    }
}
