/*
 * Paints a round wooden window with a town behind it. Frame first, then the view confined to the
 * glass: sky, houses, the upright bar and the shade of the thick wall. The sill comes last, as it
 * stands out in front of the frame's lower part.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round window over the roofs of the town, with plants on its sill. 0 is its middle.</summary>
static class CafeWindow
{
    /// <summary>
    /// Frame and sill follow this, but the bar ends at 160 and the walls at 170 whatever it is; a
    /// radius beyond those would bare their ends.
    /// </summary>
    const float Radius = 150;

    /// <summary>
    /// X is the middle of a house and Top the upper edge of its wall. Neighbours overlap by a
    /// little, so no sky shows between the walls; later ones stand in front.
    /// </summary>
    static readonly (float X, float Top, float Wide, string Roof)[] _houses =
        [(-150, 54, 64, "E8705A"), (-92, 78, 54, "F0A04A"), (-44, 46, 62, "5A8AE0"), (14, 70, 58, "E8705A"), (66, 40, 66, "8A78E0"), (124, 72, 60, "F0A04A")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("F0A050")));
        using var frame = Geo.Disc(0, 0, Radius + 20);
        c.Throw(frame, -9, 13);
        c.Part(frame, wood, 3, .6f);
        using var edge = Geo.Disc(0, 0, Radius + 13);
        c.Line(edge, wood.Light, 3);
        using var glass = Geo.Disc(0, 0, Radius);
        c.Inside(glass, () =>
        {
            Skies.Noon(c, 120);
            foreach (var (x, top, wide, roof) in _houses) House(c, x, top, wide, Shades.Of(Tone.Hex(roof)));
            c.Trace($"0,-160! 0,160!", wood.Line, 13);
            c.Trace($"0,-160! 0,160!", wood.Base, 9);
            c.Trace($"-2,-160! -2,160!", wood.Light, 2);
            // the wall is thick, and the sun comes from the right
            c.Crescent(glass, new(-11, 9), wood.Shade);
        });
        c.Line(glass, wood.Line, 3);
        using var sill = Geo.Round(new(-190, Radius - 6, 190, Radius + 16), 3);
        c.Throw(sill, -4, 12);
        c.Part(sill, wood, 2.6f, .5f);
        c.Wood(sill, wood.Shade, 4);
        c.Trace($"-184,{Radius - 1}! 184,{Radius - 1}!", wood.Light, 3);
    }

    static void House(SKCanvas c, float x, float top, float wide, Shades roof)
    {
        c.Part($"{x - wide / 2},{top}! {x + wide / 2},{top}! {x + wide / 2},170! {x - wide / 2},170!", Shades.Of(Tone.Hex("FFF0DC")), .4f);
        // Starts 9 in from the left and stops before a pane would touch the right edge: a wall 64
        // wide gets three windows, one of 54 gets two.
        for (var left = x - wide / 2 + 9; left < x + wide / 2 - 12; left += 17)
        {
            using var pane = Geo.Round(Geo.Box(left, top + 14, 10, 14), 1);
            c.Fill(pane, Tone.Hex("5A78C8"));
        }
        // Overhangs the wall by 6 on both sides and covers its upper edge.
        c.Part($"{x - wide / 2 - 6},{top + 3}! {x - wide / 4},{top - 27}! {x + wide / 4},{top - 27}! {x + wide / 2 + 6},{top + 3}!", roof, .6f);
    }
}
