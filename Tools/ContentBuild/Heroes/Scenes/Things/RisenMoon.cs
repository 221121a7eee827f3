using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large and warm as it is just over the roofs, with a clear edge and no haze; its middle is at 0.</summary>
static class RisenMoon
{
    const float Radius = 150;

    static readonly (float X, float Y, float Radius)[] _craters = [(-90, -56, 22), (-38, -112, 15), (64, -98, 27), (115, -38, 15), (-124, 6, 13), (18, -128, 8),
        (102, -74, 7), (-70, 70, 25), (44, 96, 19), (104, 48, 12), (-10, 36, 11)];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (light, dusk) = (layer.Or(Tone.Hex("FFE6A8")), Tone.Hex("F49AB8"));
        using var ring = Geo.Disc(0, 0, Radius + 13);
        c.Line(ring, light.Fade(.6f), 4);
        using var disc = Geo.Disc(0, 0, Radius);
        c.Fill(disc, new SKPoint(0, -Radius), new SKPoint(0, Radius), light.Mix(Tone.White, .3f), light, light.Mix(dusk, .75f));
        c.Inside(disc, () =>
        {
            foreach (var (x, y, r) in _craters)
            {
                c.Spot(x, y, r, r, dusk.Fade(.5f), .88f);
                c.Spot(x - r * .1f, y + r * .13f, r * .82f, r * .82f, light.Mix(dusk, .16f), .88f);
            }
            c.Crescent(disc, new(-5, -6), Tone.White.Fade(.7f));
        });
    }
}
