/*
 * Builds the sheep from back to front in one tilted, slightly enlarged space: shadow, legs, wool,
 * ear, face, and last the tuft on the forehead. The order is what joins them, since later shapes
 * cover the ends of earlier ones.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu's hair is held by the first of the sheep that she counts. It sleeps already.</summary>
static class SheepClip
{
    static readonly Shades _wool = Shades.Of(Tone.Hex("FFF6E4")), _face = Shades.Of(Tone.Hex("5E4690"));

    public static void Draw(SKCanvas c) => c.Move(82, -84, () =>
    {
        using var wool = Curve.Closed($@"-20,12! -31,8 -29,-3! -33,-14 -20,-17! -14,-28 -2,-22! 8,-29 17,-20! 30,-20 29,-7! 37,2 27,9!
            24,20 12,15! 2,22 -6,15! -14,20 -20,12!");
        c.Throw(wool, 2, 6);
        // The legs start at 10, within the body, so that the wool drawn next hides their tops.
        foreach (var x in new[] { -10, 15 }) c.Part($"{x - 4},10! {x + 4},10! {x + 3},27! {x - 3},27!", _face, .2f);
        c.Part(wool, _wool, 2, 0);
        c.Inside(wool, () =>
        {
            c.Crescent(wool, new(-5, -7), Tone.Hex("CDB9E8"));
            foreach (var curl in new FormattableString[] { $"-6,-12 2,-15 6,-9 1,-5", $"12,-6 20,-9 23,-2 18,2", $"2,4 9,1 13,7 8,10" })
                c.Stroke(curl, 2.6f, Tone.Hex("B9A2DC"), .4f, .3f);
        });
        c.Part($"-24,-12! -38,-14 -42,-8 -34,-4!", _face, .2f);
        using var face = Curve.Closed($"-33,-12 -20,-13 -15,-3 -19,9 -28,13 -36,8 -38,-3");
        c.Part(face, _face, 1.8f, .3f);
        // Sagging from 1 to 4 in the middle, it reads as a closed lid; the wool's pale tone sets
        // it off from the dark face.
        c.Stroke($"-33,1 -29,4 -24,1", 2.6f, _wool.Base, .5f, .6f);
        using var tuft = Curve.Closed($"-34,-10! -36,-18 -27,-19! -20,-23 -16,-15! -12,-9 -20,-9!");
        c.Part(tuft, _wool, 1.6f, 0);
    }, 1.05f, 16);
}
