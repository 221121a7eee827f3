/*
 * Draws two arches, the smaller and further one first so that the nearer can stand before it. Arch
 * sets wedge stones along a half circle, puts a column under either end and then tints its whole
 * layer with water. Column and Arch both pass their blocks to Hew for the same shading, grain and
 * outline.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Two arches of an old hall on the ground of the sea, the further one pale in the water.</summary>
static class SunkenHall
{
    static readonly SKColor _light = Tone.Hex("D8FFE0"), _stone = Tone.Hex("58C0B8"), _deep = Tone.Hex("0A4A84");

    public static void Draw(SKCanvas c)
    {
        Arch(c, new(560, 470), 210, .5f, .5f);
        Arch(c, new(480, 430), 402, 1.05f, .08f);
    }

    /// <param name="spring">between the heads of its columns</param>
    /// <param name="water">how much of it lies before the stone</param>
    static void Arch(SKCanvas c, SKPoint spring, float half, float size, float water) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        const int stones = 13;
        for (var i = 0; i < stones; i++)
        {
            // Turns a share of stone i and a distance from the arch line into a point. The half
            // circle runs from left over the top to the right: stone 6 at .5 gives 6.5 / 13,
            // straight above.
            SKPoint On(float share, float far) => spring + new SKPoint(-MathF.Cos((i + share) / stones * MathF.PI), -MathF.Sin((i + share) / stones * MathF.PI))
                .Times(half + far * size);
            // Leaving out .03 at either end opens the joints between the stones.
            using var stone = Geo.Poly(0, On(.03f, -46), On(.97f, -46), On(.97f, 46), On(.03f, 46));
            Hew(c, stone, i, (i + .5f) / stones, size);
        }
        foreach (var side in new[] { -1, 1 }) c.Move(spring.X + side * half, spring.Y, () => Column(c, side), size);
        // SrcATop colours what the layer already holds and leaves the gaps clear, so this must
        // follow stones and columns. Min keeps the opacity within 1.
        c.Wash(SKBlendMode.SrcATop, new SKPoint(0, 0), new SKPoint(0, 1344), Tone.Hex("2AC0B0").Fade(water), Tone.Hex("0A7AA0").Fade(water + .1f),
            _deep.Fade(MathF.Min(1, water + .5f)));
    }, 1);

    /// <summary>Fluted, with a head that carries the arch.</summary>
    static void Column(SKCanvas c, int side)
    {
        // The shaft begins at 66, where the lowest of the three slabs ends (48 + 18).
        using var shaft = Curve.Poly(-44, 66, 44, 66, 52, 1100, -52, 1100);
        c.Fill(shaft, new SKPoint(-48, 0), new SKPoint(48, 0), _deep, _stone, _light, _stone);
        // Flutes are 13 apart above and 15 below, as the shaft widens from 44 to 52.
        for (var flute = -3; flute <= 3; flute++)
        {
            c.Trace($"{flute * 13},80! {flute * 15},1100!", _deep.Fade(.6f), 5);
            c.Trace($"{flute * 13 + 4},80! {flute * 15 + 4},1100!", _light.Fade(.7f), 2.4f);
        }
        c.Stone(shaft, Tone.Hex("4A98A8"), side + 12);
        foreach (var (y, wide, high) in new[] { (2f, 74f, 26f), (28, 62, 20), (48, 52, 18) })
        {
            using var slab = Geo.Round(Geo.Box(-wide, y, wide * 2, high), 5);
            Hew(c, slab, (int)y, .7f, 1);
        }
    }

    /// <param name="lit">from 0 to 1</param>
    static void Hew(SKCanvas c, SKPath stone, int quarry, float lit, float size)
    {
        // More light mixes in the pale colour and takes out the deep one, whose share falls from
        // .5 to .1.
        c.Fill(stone, _stone.Mix(_light, lit), _stone.Mix(_deep, .5f - .4f * lit));
        c.Stone(stone, Tone.Hex("4A98A8"), quarry + 30);
        c.Line(stone, _deep.Fade(.8f), 4 * size);
    }
}
