/*
 * Paints a tambourine from back to front: cord, ribbons, rim, jingles, then the skin with its
 * brass ring and blossom. Inside Move the origin is the middle of the rim, and ribbons, jingles
 * and skin are placed from there.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It hangs from the sash by a cord, with jingles in its rim and ribbons below.</summary>
sealed class Tambourine(Shades rim)
{
    const float Radius = 50;

    static readonly Shades Skin = Shades.Of(Tone.Hex("FFF0D2"));

    public void Draw(SKCanvas c)
    {
        c.Cord($"0,-22 -4,-6 0,14", Shades.Brass, 7, 4);
        // 12 + Radius puts the top of the rim at y 12, two above the cord's end at 14, so no gap
        // shows.
        c.Move(-2, 12 + Radius, () =>
        {
            foreach (var (x, tone) in new[] { (-16f, Shades.Of(Tone.Hex("3FB8A8"))), (4, Shades.Of(Tone.Hex("FF8C66"))), (22, Shades.Brass) })
                c.Part($"{x - 7},40! {x + 7},40! {x + 12},74 {x + 4},112! {x - 3},104! {x - 11},114! {x - 4},76", tone, .8f);
            using var frame = Geo.Disc(0, 0, Radius);
            c.Throw(frame, 4, 7);
            c.Part(frame, rim, 2.8f, .9f);
            // Turns of 30, 90 and so on to 330 leave the top free, where the cord meets the rim.
            for (var i = 0; i < 6; i++) c.Move(0, 0, () => Jingles(c), turn: 30 + i * 60);
            using var drum = Geo.Disc(0, 0, Radius - 15);
            c.Part(drum, Skin, 2.4f, .8f);
            using var ring = Geo.Disc(0, 0, Radius - 20);
            c.Line(ring, Shades.Brass.Base, 2.6f);
            c.Move(0, 0, () => Prints.Blossom(c, Tone.Hex("E8506A")), 1.12f);
        });
    }

    static void Jingles(SKCanvas c)
    {
        foreach (var x in new[] { -3.4f, 3.4f })
        {
            using var disc = Geo.Oval(x, 7.5f - Radius, 3.6f, 9.5f);
            c.Part(disc, Shades.Brass, 1.7f, .4f);
        }
    }
}
