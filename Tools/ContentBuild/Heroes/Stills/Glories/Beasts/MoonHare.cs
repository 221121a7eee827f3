/*
 * Paints a sitting hare from back to front, with one method for both ears. The far ear comes
 * before the body and the near one after it, but the head follows both and hides their roots. Face
 * details come last, since the head would cover them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The hare that lives on the moon. It sits, sees to the left, and is a hundred units high without its ears.</summary>
static class MoonHare
{
    static readonly Shades _fur = new(Tone.Hex("FFF6FA"), Tone.Hex("B49AE4"), Tone.Hex("FFF2C4"), Tone.Hex("3A2068"));
    static readonly SKColor _pink = Tone.Hex("F58AB4"), _eye = Tone.Hex("C81E4A");

    public static void Draw(SKCanvas c)
    {
        Ear(c, 12, .94f);
        c.Part($"24,-16 33,-25 44,-20 46,-8 36,0 26,-4", _fur, .4f);
        c.Part($"-17,-4! -25,-24 -25,-48 -12,-62 8,-60 28,-44 38,-22 35,-5 24,0! -14,0!", _fur, .8f);
        c.Stroke($"2,-4 -4,-18 2,-32 16,-37 28,-30", 3.4f, _fur.Line, .6f);
        c.Part($"-29,-3 -25,-9 -6,-9 4,-5 2,0! -27,0!", _fur, .3f);
        c.Stroke($"-16,-12 -17,-24 -13,-34", 2.6f, _fur.Line, .4f);
        Ear(c, -8, 1);
        c.Part($"-47,-64 -40,-78 -24,-90 -6,-86 3,-72 -2,-56 -18,-49 -38,-52", _fur, .7f);
        c.Spot(-22, -60, 8, 5, _pink.Fade(.6f));
        c.Spot(-26, -71, 5.4f, 6.6f, _eye, .86f);
        // The pupil is smaller than the eye and slightly off its middle, which leaves a red ring
        // of about 2 on the left and 2.8 on the right.
        c.Spot(-26.4f, -70, 3, 4, _fur.Line, .8f);
        c.Spot(-28, -74, 2.2f, 2.2f, Tone.White, .8f);
        c.Spot(-46, -65, 3, 2.4f, _pink, .8f);
        c.Stroke($"-45,-62 -41,-57 -36,-58", 1.8f, _fur.Line, .4f);
    }

    /// <summary>
    /// The ear's root is the origin here, so it turns and shrinks about the point where it meets
    /// the head.
    /// </summary>
    static void Ear(SKCanvas c, float turn, float size) => c.Move(-10, -82, () =>
    {
        c.Part($"-7,4! -12,-22 -7,-48 1,-58! 9,-44 11,-18 7,4!", _fur, .5f);
        using var inside = Curve.Closed($"-2,-2! -6,-22 -3,-42 1,-49! 4,-38 4,-14");
        c.Fill(inside, _pink.Mix(_fur.Base, .25f));
    }, size, turn);
}
