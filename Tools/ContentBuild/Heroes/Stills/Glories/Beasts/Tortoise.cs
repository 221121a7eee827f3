/*
 * Paints a tortoise from back to front: tail, feet and neck with head, then the shell over their
 * roots. The rim follows and covers the shell's lower edge. The headband goes on before the eye,
 * which would otherwise vanish beneath it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It wears a runner's headband, looks up to the right, and is about a hundred units long.</summary>
static class Tortoise
{
    static readonly Shades _shell = Shades.Of(Tone.Hex("3E9A5A")), _skin = Shades.Of(Tone.Hex("D8E06A")), _rim = Shades.Of(Tone.Hex("F0B84A")),
        _band = Shades.Of(Tone.Hex("F0404E"));

    public static void Draw(SKCanvas c)
    {
        c.Part($"-44,-18! -60,-12 -62,-6! -46,-4!", _skin, .3f);
        foreach (var x in new[] { -28f, 28 }) c.Part($"{x - 11},-20! {x - 13},-4 {x - 10},2! {x + 12},2! {x + 14},-4 {x + 10},-20!", _skin, .4f);
        c.Part($"34,-16! 44,-40 46,-58 58,-72 76,-70 86,-56 80,-44 66,-38 60,-18 48,-8!", _skin, .6f);
        using (var shell = Curve.Closed($"-48,-14! -44,-40 -20,-62 10,-62 34,-44 44,-14!"))
        {
            c.Part(shell, _shell, 2.6f, 1);
            c.Inside(shell, () =>
            {
                // One plate is drawn around its own middle and reused; the size also thins its
                // outline, from 2.6 to about 1.8 at .7. The clip trims what passes the shell's
                // edge.
                foreach (var (x, y, size) in new[] { (-4f, -40f, 1f), (-34, -28, .7f), (26, -28, .72f) })
                    c.Move(x, y, () =>
                    {
                        using var plate = Curve.Poly(-12, -11, 12, -11, 18, 2, 10, 15, -10, 15, -18, 2);
                        c.Fill(plate, _shell.Light, _shell.Base);
                        c.Line(plate, _shell.Line, 2.6f);
                    }, size);
            });
        }
        c.Part($"-53,-17! 0,-13 49,-17! 50,-8! 0,-4 -54,-8!", _rim, .4f);
        c.Part($"47,-62! 34,-70 20,-66! 28,-60 22,-52! 36,-54 48,-55!", _band, .3f);
        c.Part($"46,-64! 56,-74 78,-70 84,-62! 82,-56! 66,-62 47,-54!", _band, .3f);
        c.Spot(69, -54, 5, 6, Tone.White, .9f);
        // Two to the right and one up from the white's middle, the pupil touches its right side at
        // 74, which turns the look that way.
        c.Spot(71, -55, 3, 4, _skin.Line, .85f);
        c.Stroke($"64,-43 74,-41 82,-47", 2.4f, _skin.Line, .5f, .3f);
    }
}
