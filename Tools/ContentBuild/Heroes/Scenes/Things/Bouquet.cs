/*
 * Paints a small bunch from back to front: stems first, then the blooms that hide their tips, and
 * last the vase, which covers the point at 0,-16 where the stems meet.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Garden flowers in a vase.</summary>
static class Bouquet
{
    static readonly (float X, float Y, string Petals)[] _flowers = [(-12, -44, "FF6A8A"), (0, -54, "FFB030"), (12, -42, "8A6AF0"), (4, -35, "FF8AB8")];

    public static void Draw(SKCanvas c)
    {
        foreach (var (x, y, _) in _flowers) c.Stroke($"0,-16 {x * .4f},{y * .6f} {x},{y}", 2.4f, Tone.Hex("3C8A5A"), .3f, .5f);
        foreach (var (x, y, petals) in _flowers)
        {
            // Five petals, one each 72 degrees around the flower's middle; the white spot then
            // covers their shared tip.
            for (var i = 0; i < 5; i++)
                c.Move(x, y, () => c.Part($"0,0! 4,-5 0,-9 -4,-5", Shades.Of(Tone.Hex(petals)), 0), turn: i * 72);
            c.Spot(x, y, 2.6f, 2.6f, Tone.White, .8f);
        }
        c.Part($"-6,-20! 6,-20! 5,-14 10,-6 7,1! -7,1! -10,-6 -5,-14", Shades.Of(Tone.Hex("4AA8C8")), .5f);
    }
}
