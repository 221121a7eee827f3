/*
 * Paints a mirror on its post: first the coloured frame, then the reflected street, clipped to the
 * glass, and last the dark line that covers the edge of the clip. Inside the glass the order is
 * sky, houses, road, then shade and gleam over them all. The bulge is drawn by hand in bent walls
 * and a fanned crossing; nothing is really projected.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Round and bulged, it shows a whole crossing to those who come round the corner. 0 is its middle.</summary>
static class StreetMirror
{
    const float Radius = 150, Horizon = 34;

    /// <summary>
    /// They leave a gap from -34 to 34 for the street. The outer ones reach 170, beyond the glass
    /// of 150, and are cut by the clip.
    /// </summary>
    static readonly (float Left, float Right, float Top, string Wall)[] _houses =
        [(-170, -104, -96, "F29A7A"), (-104, -62, -58, "F6D08A"), (-62, -34, -28, "8CC8D8"),
            (34, 66, -36, "F4B0A0"), (66, 110, -72, "A8B4F0"), (110, 170, -112, "F6C878")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var rim = Shades.Of(layer.Or(Tone.Hex("FF8A2E")));
        c.Part($"-13,{Radius}! 13,{Radius}! 13,340! -13,340!", rim, .6f);
        using var outer = Geo.Disc(0, 0, Radius + 20);
        c.Part(outer, rim, 3, .8f);
        using var edge = Geo.Disc(0, 0, Radius + 13);
        c.Line(edge, rim.Light, 3);
        using var glass = Geo.Disc(0, 0, Radius);
        c.Inside(glass, () =>
        {
            Skies.Noon(c, Horizon);
            foreach (var (left, right, top, wall) in _houses) House(c, left, right, top, Shades.Of(Tone.Hex(wall)));
            Road(c);
            c.Crescent(glass, new(-9, -12), rim.Line.Fade(.4f));
            c.Layer(SKBlendMode.Screen, () => c.Stroke($"48,-126 100,-92 128,-34", 17, Tone.White.Fade(.85f), .5f, .1f), 1.5f);
        });
        c.Line(glass, rim.Line, 3);
    }

    /// <summary>Bent like all that stands far from the middle.</summary>
    static void House(SKCanvas c, float left, float right, float top, Shades wall)
    {
        var middle = (top + Horizon) / 2;
        // Multiplying pushes both walls away from 0 at half height, whichever side the house is
        // on: the first one's go from -170 to -180.2 and from -104 to -109.2. The feet reach 6
        // below the horizon, where the road covers them.
        c.Part($"{left},{Horizon + 6}! {left * 1.06f},{middle} {left},{top}! {right},{top * .9f}! {right * 1.05f},{middle} {right},{Horizon + 6}!", wall, .4f);
        c.Trace($"{left},{top}! {right},{top * .9f}!", wall.Line, 5);
        // The limits keep each window, 8 by 11, inside the wall and above the horizon. The first
        // house gets six rows of four, the third two rows of one.
        for (var y = top + 14; y < Horizon - 12; y += 20)
            for (var x = left + 8; x < right - 10; x += 15) c.Fill(Geo.Round(Geo.Box(x, y, 8, 11), 1), Tone.Hex("4A5AA8"));
    }

    static void Road(SKCanvas c)
    {
        // The 34 here repeats Horizon, so the two must change together.
        using var road = Curve.Closed("-200,34! -60,34 0,32 60,34 200,34! 200,200! -200,200!");
        c.Fill(road, Tone.Hex("8C9CD0"), Tone.Hex("5A62A8"));
        for (var i = -3; i <= 3; i++)
        {
            // The bars lie 20 apart at the top, 36 in the middle and 42 at the bottom, so they
            // spread fast at first and then hardly more, as on a bulged glass.
            using var bar = Curve.Closed($"{i * 20 - 6},62! {i * 20 + 6},62! {i * 36 + 13},96 {i * 42 + 14},140! {i * 42 - 14},140! {i * 36 - 13},96");
            c.Fill(bar, Tone.Hex("F4F6FF"));
        }
    }
}
