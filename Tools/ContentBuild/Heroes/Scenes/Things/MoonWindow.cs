/*
 * Paints the frame as a disc 26 wider than the opening, then covers its middle with the night sky.
 * Stars, moon and clouds follow in that order, clipped to the opening.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round opening in a wall, through which the full moon shines over the clouds.</summary>
static class MoonWindow
{
    const float Radius = 214;

    static readonly SKColor _night = Tone.Hex("3A48C0"), _dusk = Tone.Hex("B07CF0"), _moon = Tone.Hex("FFE68A");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var outer = Geo.Disc(0, 0, Radius + 26);
        using var sky = Geo.Disc(0, 0, Radius);
        c.Shadow(outer, 10, 12);
        c.Part(outer, Shades.Of(layer.Or(Tone.Hex("E8A050"))), 3, 1.4f);
        c.Fill(sky, _night, _dusk);
        c.Inside(sky, () =>
        {
            Stars(c);
            c.Move(-62, -44, () => FullMoon.Draw(c, _moon), 1.34f);
            foreach (var (x, y, wide) in new[] { (-150, 176, 120), (-20, 206, 110), (120, 180, 130) })
            {
                // The clouds reach past the opening and rely on the clip: the last one ends at x
                // 250, the radius is 214.
                using var cloud = Curve.Oval(x, y, wide, wide * .46f);
                c.Fill(cloud, Tone.Hex("FFD8F0"), _dusk);
            }
        });
        c.Line(sky, Tone.Hex("5A3468"), 4);
    }

    static void Stars(SKCanvas c)
    {
        // A fixed seed gives the same stars on every run, as long as x, y and size are drawn in
        // this order.
        var dice = new Random(5);
        for (var i = 0; i < 34; i++)
        {
            using var star = Geo.Disc(dice.Next(-200, 200), dice.Next(-200, 120), 1.4f + 2.6f * dice.NextSingle());
            c.Fill(star, Tone.White.Fade(.9f));
        }
    }
}
