/*
 * Paints a ship's wheel on a boarded wall from back to front: boards and post, the rim's shadow,
 * spokes, rim, brass plates, hub. The layer's colour tints the boards alone, while the wheel keeps
 * its oak and brass. A spoke and a plate are each drawn pointing up from the hub and then turned
 * into place, so both loops need the same angle.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It hangs on the boards of an inn's wall, over the counter, and has seen the world. 0 is its hub.</summary>
static class ShipsWheel
{
    const float Radius = 118, Right = 166, Foot = 130;
    const int Spokes = 8;

    static readonly Shades _oak = Shades.Of(Tone.Hex("D8803E")), _brass = Shades.Brass;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Boards(c, Shades.Of(layer.Or(Tone.Hex("5AA8A8"))));
        using var rim = Ring(Radius, 17);
        c.Throw(rim, 8, 12);
        // Eight spokes stand 45 degrees apart, at 10, 55, 100 and so on. They go down before the
        // hub, whose disc of 36 hides their inner ends at 30.
        for (var i = 0; i < Spokes; i++) c.Move(0, 0, () => Spoke(c), turn: i * 360f / Spokes + 10);
        c.Part(rim, _oak, 3, .8f);
        foreach (var radius in new[] { Radius - 12, Radius + 12 })
        {
            using var edge = Geo.Disc(0, 0, radius);
            c.Line(edge, _oak.Light, 2.4f);
        }
        for (var i = 0; i < Spokes; i++)
            c.Move(0, 0, () =>
            {
                using var plate = Geo.Round(new(-13, -Radius - 13, 13, -Radius + 13), 4);
                c.Part(plate, _brass, 2, .5f);
                c.Spot(0, -Radius, 4, 4, _brass.Line, .7f);
            }, turn: i * 360f / Spokes + 10);
        foreach (var (radius, tone) in new[] { (36f, _oak), (24f, _brass), (10f, _brass) })
        {
            using var hub = Geo.Disc(0, 0, radius);
            c.Part(hub, tone, 2.4f, .7f);
        }
    }

    /// <summary>
    /// With 118 and 17 the ring runs from 101 to 135. The caller owns the path and disposes of it.
    /// </summary>
    static SKPath Ring(float radius, float half)
    {
        using var outer = Geo.Disc(0, 0, radius + half);
        using var inner = Geo.Disc(0, 0, radius - half);
        return outer.Op(inner, SKPathOp.Difference);
    }

    /// <summary>Turned on a lathe, with a handle beyond the rim.</summary>
    static void Spoke(SKCanvas c)
    {
        c.Part($"-6,-30! 6,-30! 9,-56 5,-78 9,-100! -9,-100! -5,-78 -9,-56", _oak, .7f);
        // The handle begins at 132, so the rim, painted later, covers its first 3 units.
        c.Part($"-6,-{Radius + 14}! 6,-{Radius + 14}! 10,-{Radius + 34} 7,-{Radius + 52} 0,-{Radius + 58} -7,-{Radius + 52} -10,-{Radius + 34}", _oak, .7f);
    }

    static void Boards(SKCanvas c, Shades paint)
    {
        using var wall = Geo.Round(new(-300, -300, Right, Foot), 0);
        c.Throw(wall, 7, 0);
        c.Inside(wall, () =>
        {
            // The last board starts at 140 and would reach 184; the clip cuts it at 166, and the
            // post from 158 to 180 hides the cut.
            for (var x = -300; x < Right; x += 44)
            {
                using var board = Geo.Round(Geo.Box(x, -300, 44, 300 + Foot), 1);
                c.Fill(board, paint.Light.Mix(paint.Base, .5f), paint.Base);
                c.Upright(board, paint.Shade, x + 400);
                c.Trace($"{x},-300! {x},{Foot}!", paint.Line, 3);
                c.Trace($"{x + 3},-300! {x + 3},{Foot}!", paint.Light, 2);
            }
        });
        using var post = Geo.Round(new(Right - 8, -300, Right + 14, Foot), 2);
        c.Part(post, _oak, 2.6f, .6f);
    }
}
