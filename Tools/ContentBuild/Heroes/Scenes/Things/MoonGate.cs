/*
 * Paints a tiled wall with a round opening on a noon sky, all of it clipped at the foot of the
 * gate. The wall is its outline less the opening, and its shade, plinth and ring of stones are
 * painted within that shape, so none of them can spill into the sky. The thickness of the wall and
 * the tiles come last, as they lie over its edges.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round gate at the head of a flight of stairs, round 0. Its wall ends on the uppermost step, and the tiles on it rise over the gate.</summary>
static class MoonGate
{
    const float Radius = 150, Foot = 100, Ring = 24;
    const int Stones = 26;
    /// <summary>
    /// It is used twice: open, as the line the tiles follow, and closed through y 400, as the wall.
    /// So both change together.
    /// </summary>
    const string Top = "-600,-44! -300,-44 -232,-62 -182,-118 -110,-190 0,-214 110,-190 182,-118 232,-62 300,-44 600,-44!";

    static readonly Shades _stone = Shades.Of(Tone.Hex("F2E2E6")), _tile = Shades.Of(Tone.Hex("2E9AA4"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var plaster = Shades.Of(layer.Or(Tone.Hex("FFD68A")));
        using var sky = Geo.Disc(0, 0, Radius);
        using var ring = Geo.Disc(0, 0, Radius + Ring);
        using var ground = Geo.Round(new(-600, -600, 600, Foot), 0);
        using var coping = Curve.Open($"{Top}");
        using var below = Curve.Closed($"{Top} 600,400! -600,400!");
        using var wall = below.Op(sky, SKPathOp.Difference);
        c.Inside(ground, () =>
        {
            Skies.Noon(c, Foot);
            c.Fill(wall, new SKPoint(-230, -160), new SKPoint(230, 100), plaster.Light, plaster.Base, plaster.Base.Mix(plaster.Shade, .5f));
            c.Inside(wall, () =>
            {
                c.Layer(SKBlendMode.Multiply, () => c.Move(4, 16, () => c.Line(coping, Tone.Hex("A880B0"), 34)), 3);
                c.Throw(ring, 9, 13);
                Plinth(c);
                for (var i = 0; i < Stones; i++) Stone(c, i);
            });
            // the wall is thick, and the sun comes from the left
            c.Inside(sky, () => c.Crescent(sky, new(12, 9), _stone.Shade.Mix(Tone.Hex("8A6AB8"), .5f)));
            c.Line(sky, _stone.Line, 2.6f);
            Tiles(c, coping);
        });
    }

    static void Plinth(SKCanvas c)
    {
        using var foot = Geo.Round(new(-600, Foot - 30, 600, Foot), 0);
        c.Part(foot, _stone, 2.2f, .4f);
        for (var x = -570; x < 600; x += 76) c.Trace($"{x},{Foot - 30}! {x},{Foot}!", _stone.Shade, 2.4f);
    }

    /// <summary>
    /// Each stone is shaped at the top of the ring and then turned about the centre, by about 13.8
    /// degrees for each number.
    /// </summary>
    static void Stone(SKCanvas c, int number) => c.Move(0, 0, () =>
    {
        // Half the angle of one stone: with 26 of them each spans twice pi / 26, and neighbours
        // meet along their sides.
        var (sin, cos) = MathF.SinCos(MathF.PI / Stones);
        // The inner corners reach 2 into the opening, where the clip to the wall cuts them, so no
        // plaster shows between stones and opening.
        var (near, far) = (Radius - 2, Radius + Ring);
        using var stone = Curve.Poly(-sin * near, -cos * near, sin * near, -cos * near, sin * far, -cos * far, -sin * far, -cos * far);
        c.Part(stone, number % 3 == 0 ? _stone.Far : _stone, 1.8f, .5f);
    }, turn: number * 360f / Stones);

    /// <summary>They are half round, and each ends in a disc.</summary>
    static void Tiles(SKCanvas c, SKPath coping)
    {
        using var way = new SKPathMeasure(coping);
        // A tile is 18 wide and the step is 21, which leaves 3 of the wall between two of them.
        for (var at = 0f; at < way.Length; at += 21)
        {
            // The coping runs from left to right, so once a tile is turned to the tangent its disc
            // points down the wall. Atan2 gives radians, and the turn is in degrees.
            way.GetPositionAndTangent(at, out var place, out var along);
            c.Move(place.X, place.Y, () =>
            {
                c.Part($"-9,-24! 9,-24! 9,10! -9,10!", _tile, .5f);
                c.Trace($"-4,-22! -4,2!", _tile.Light, 3);
                using var end = Geo.Disc(0, 10, 9.6f);
                c.Part(end, _tile, 2, .5f);
                c.Spot(0, 10, 3.6f, 3.6f, Tone.Hex("FFF0C0"), .7f);
            }, turn: MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }
        // Three strokes of one path, each narrower than the last, make a round ridge over the
        // upper ends of the tiles: 13 less 9 leaves a dark edge of 2 on both sides.
        c.Move(0, -24, () => c.Line(coping, _tile.Line, 13));
        c.Move(0, -24, () => c.Line(coping, _tile.Base, 9));
        c.Move(-1, -26, () => c.Line(coping, _tile.Light, 2.6f));
    }
}
