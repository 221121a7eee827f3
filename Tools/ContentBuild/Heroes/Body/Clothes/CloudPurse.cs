/*
 * Paints a cloud-shaped purse in two separate pieces. Strap works in the hero's coordinates and
 * ends near the hanging point given by Side and Top, while Draw works around its own origin, the
 * ring, so the caller must bring the canvas there. Whoever moves the hanging point changes the
 * constants, and the strap follows.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A purse in the shape of a cloud that smiles, from which drops of glass hang.</summary>
static class CloudPurse
{
    /// <summary>Where it hangs: the share of the hip's width, and the height.</summary>
    public const float Side = -.62f, Top = 402;

    static readonly Shades Felt = new(Tone.Hex("F8FBFF"), Tone.Hex("B4CDF2"), Tone.White, Tone.Hex("2C3F86"));

    static readonly Shades Band = Shades.Of(Tone.Hex("3E78C8"));

    /// <summary>From the other shoulder across the chest to where the purse hangs.</summary>
    public static void Strap(SKCanvas c, Frame frame, Trunk trunk)
    {
        // Positive here and negative at the purse, since Side is below zero: that is what makes
        // the strap cross the chest.
        var x = frame.Shoulder * .56f;
        var band = new Ribbon(Curve.Points($"{x + 8},{frame.Slope(x) - 26} {x * .62f},236 {-x * .3f},334 {Side * frame.Hip},{Top + 4}"), _ => 7);
        using var strap = band.Outline;
        trunk.OverShoulder(c, strap, Band, () =>
        {
            c.Throw(strap, 2, 6);
            c.Part(strap, Band, 2.2f, 0);
            // Shares across the band run from -1 to 1 between its edges, so this seam lies a
            // little off the middle.
            using var seam = band.Slice(0, 1, _ => -.3f, _ => .1f);
            c.Fill(seam, Tone.White.Thin(.7f));
        });
    }

    public static void Draw(SKCanvas c)
    {
        // The cords end at 38, behind the cloud that is painted later, and the ring covers where
        // they meet.
        foreach (var side in new[] { -1, 1 }) c.Cord($"0,0 {side * 20},18 {side * 26},38", Band, 9, 5.4f);
        using (var ring = Geo.Disc(0, 0, 10)) c.Part(ring, Shades.Brass, 2, .4f);
        foreach (var (x, low, tone) in new[] { (-28f, 118f, "5CC8F4"), (0, 134, "FFD25A"), (28, 118, "5CC8F4") })
        {
            // The thread stops at low - 16 and the drop starts at low - 20, which hides its end:
            // for 118 that is 102 and 98. Its top at 70 vanishes behind the cloud.
            c.Trace($"{x},70! {x},{low - 16}!", Shades.Brass.Base, 3.4f);
            c.Part($"{x},{low - 20}! {x + 9},{low - 4} {x + 7},{low + 8} {x},{low + 11} {x - 7},{low + 8} {x - 9},{low - 4}", Shades.Of(Tone.Hex(tone)), .7f);
            c.Spot(x - 3, low, 2.4f, 3.4f, Tone.White, .6f);
        }
        using var cloud = Curve.Closed($"-44,86 -60,78 -62,60 -48,50! -46,30 -26,24 -14,32! -4,14 22,14 30,34! 46,30 56,44 50,56! 64,64 60,84 44,86");
        c.Throw(cloud, 9, 13);
        c.Part(cloud, Felt, 2.8f, .9f);
        c.Inside(cloud, () => c.Stroke($"-58,60 -20,56 20,56 60,60", 3, Shades.Brass.Base, .8f, .8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(side * 15, 67, 3.8f, 4.8f, Felt.Line, .9f);
            c.Spot(side * 26, 74, 6, 4, Tone.Hex("FF8CA8").Thin(.7f), .4f);
        }
        c.Stroke($"-6,72 0,77 6,72", 3, Felt.Line, .5f, .5f);
    }
}
