/*
 * Paints a gull in layers: legs, far wing, tail, body, beak and head, and last the near wing. Both
 * wings come from one method, which draws the same shape around the shoulder with another turn and
 * size. The far one must precede the body, which covers its root.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A gull that comes down on something, its wings still up. It looks to the left, and stands on the origin.</summary>
static class Gull
{
    static readonly Shades _white = new(Tone.Hex("FFFAF2"), Tone.Hex("B9A6DC"), Tone.Hex("FFE9B0"), Tone.Hex("4A2A58")),
        _gray = new(Tone.Hex("C8C4EA"), Tone.Hex("8A7CC0"), Tone.Hex("FFE2A8"), Tone.Hex("4A2A58")), _beak = Shades.Of(Tone.Hex("FF9A2E"));

    public static void Draw(SKCanvas c)
    {
        foreach (var x in new[] { -4f, 10 }) c.Cord($"{x + 2},-26! {x},-2! {x - 9},0!", _beak, 6, 3);
        Wing(c, 26, .86f);
        c.Part($"18,-38! 44,-34 70,-22! 62,-14 66,-6! 40,-12 14,-18!", _gray, .3f);
        c.Part($"-30,-50 -14,-58 8,-52 32,-38 44,-24 26,-18 0,-18 -20,-28", _white, .7f);
        c.Part($"-46,-68! -60,-64 -69,-55! -56,-56 -45,-57!", _beak, .3f);
        c.Part($"-50,-64 -42,-78 -24,-78 -14,-64 -12,-48 -28,-42 -44,-52", _white, .5f);
        c.Spot(-37, -66, 3.8f, 4.4f, _white.Line, .85f);
        c.Spot(-38.4f, -68, 1.4f, 1.4f, Tone.White, .8f);
        Wing(c, -4, 1);
    }

    /// <summary>
    /// Points inside are relative to the shoulder at 4,-44. Move takes the size before the turn,
    /// the reverse of this method's own order.
    /// </summary>
    static void Wing(SKCanvas c, float turn, float size) => c.Move(4, -44, () =>
    {
        using var wing = Curve.Closed($"-16,2! -22,-38 -4,-82 30,-118 52,-128! 46,-104! 54,-102! 44,-78! 50,-72! 38,-50! 42,-42! 24,-10 14,6!");
        c.Part(wing, _gray, 2.4f, .6f);
        c.Inside(wing, () =>
        {
            // This reaches past the wing on purpose, as the clip cuts it to the feathers' notched
            // edge.
            using var tip = Curve.Closed($"0,-92! 20,-88 60,-84! 70,-140! 0,-140!");
            c.Fill(tip, _white.Line.Mix(Tone.Night, .3f));
            using var lining = Curve.Closed($"-30,0! -24,-40 -8,-80 14,-104! 4,-70 -2,-30 6,10!");
            c.Fill(lining, _white.Base);
            // Each pair places one feather line: 30,-100 gives 6,-74 to 46,-102, ending by the
            // notch at 46,-104.
            foreach (var (x, y) in new[] { (30f, -100f), (34, -74), (32, -48), (24, -24) })
                c.Stroke($"{x - 24},{y + 26} {x - 6},{y + 10} {x + 16},{y - 2}", 2.6f, _gray.Line.Fade(.7f), .7f);
        });
    }, size, turn);
}
