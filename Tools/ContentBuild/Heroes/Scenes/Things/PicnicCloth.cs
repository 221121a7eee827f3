/*
 * Paints the cloth as four copies of one uneven outline, each further within the last: the cream
 * edge, the violet hem, a line that carries woven diamonds, and the striped field. The shade of
 * the tufts is multiplied over all of it at the end, so it darkens every layer alike.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Spread on the grass round 0, with a woven border between two hems.</summary>
static class PicnicCloth
{
    const float Wide = 262, High = 350;

    static readonly Shades _cream = Shades.Of(Tone.Hex("FFF2DC")), _gold = Shades.Of(Tone.Hex("FFC64A"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var wool = Shades.Of(layer.Or(Tone.Hex("F58AB4")));
        using var cloth = Spread(0);
        using var hem = Spread(12);
        // Midway between hem and field, 20 from each. The diamonds reach 11 to either side, so
        // they touch neither.
        using var border = Spread(32);
        using var inner = Spread(52);
        c.Throw(cloth, 7, 11);
        c.Part(cloth, _cream, 3, .6f);
        c.Part(hem, Shades.Of(Tone.Hex("7A62D8")), 1.6f, .4f);
        using var way = new SKPathMeasure(border);
        for (var at = 0f; at < way.Length; at += 30)
        {
            way.GetPositionAndTangent(at, out var place, out var along);
            // The step is half of 60, so gold and cream take turns: 0 is gold, 30 cream, 60 gold.
            var thread = (at % 60 < 30 ? _gold : _cream).Base;
            c.Move(place.X, place.Y, () => c.Fill(Curve.Poly(-12, 0, 0, -11, 12, 0, 0, 11), thread), turn: MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }
        c.Part(inner, wool, 1.6f, .5f);
        c.Inside(inner, () =>
        {
            for (var x = -Wide; x < Wide; x += 44)
            {
                c.Trace($"{x},{-High}! {x},{High}!", wool.Light, 12);
                c.Trace($"{x + 11},{-High}! {x + 11},{High}!", wool.Light.Fade(.6f), 3);
            }
        });
        // it lies on tufts
        c.Inside(cloth, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var (x, y, turn) in new[] { (-190, -250, 30), (170, -270, -34), (-200, 60, 14), (200, -80, -18), (190, 130, 20) })
                c.Move(x, y, () => c.Stroke($"-90,8 0,-8 90,6", 24, Tone.Hex("C09AD0").Fade(.8f), .4f), turn: turn);
        }, 2));
    }

    /// <param name="within">so far from its edge</param>
    static SKPath Spread(float within)
    {
        // Only the corners and the distance of the sides depend on the inset; the waves keep their
        // size and place, so the outlines run alongside each other. At 52 the corners are at 210
        // and 298.
        var (x, y) = (Wide - within, High - within);
        return Curve.Closed($@"{-x},{-y}! -110,{9 - y} 40,{-y - 7} 150,{5 - y} {x},{-y}! {x + 9},-190 {x - 7},-60 {x + 6},90 {x},{y}!
            60,{y - 5} -80,{y + 4} {-x},{y}! {-x - 5},90 {4 - x},-110");
    }
}
