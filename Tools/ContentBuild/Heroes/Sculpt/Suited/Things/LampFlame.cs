/*
 * Paints a flame from back to front, a wash first and smaller shapes over it, and gives its
 * outline separately as points.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What burns in Itsuki's lantern, in centimetres from its middle: blue at the wick, white within, and red where it ends.</summary>
static class LampFlame
{
    public const float Wide = 8, High = 16;

    /// <summary>
    /// Here y grows upwards, with the tip at 7.4, but in Paint it grows downwards, so flip the sign
    /// when matching them.
    /// </summary>
    public static readonly (float X, float Y)[] Rim = [(0, 7.4f), (.5f, 5.4f), (1.5f, 3.4f), (2.5f, 1.2f), (3, -1.2f), (2.8f, -3.4f), (1.8f, -5.2f), (.6f, -6),
        (-.6f, -6), (-1.9f, -5.2f), (-2.9f, -3.4f), (-3, -1.4f), (-2.3f, .6f), (-1.3f, 2.4f), (-.6f, 4.4f)];

    public static void Paint(SKCanvas c)
    {
        // The centre lies low, 9.8 from the tip but 3.6 from the foot, so red gathers at the tip.
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 2.4f), 7.6f, Tone.Hex("FFF08A"), Tone.Hex("FFC83A"), Tone.Hex("FF8A1E"), Tone.Hex("F0501E"));
        Tongue(c, $"0,-4.6! .9,-1.6 2.1,1 1.9,3.6 .8,5.2 -.8,5.2 -1.9,3.6 -1.8,1.2 -.8,-1.4", "FFF6B0", .25f);
        Tongue(c, $"0,-1.4! .8,1 1.3,2.6 1,4.2 0,4.9 -1,4.2 -1.3,2.8 -.7,1", "FFFFFF", .2f);
        c.Layer(SKBlendMode.SrcOver, () => c.Spot(0, 5.6f, 1.5f, 1.1f, Tone.Hex("4A7AF8"), .3f), .2f);
        c.Trace($"0,6.4! .1,4.6!", Tone.Hex("4A1A1E"), .42f);
    }

    static void Tongue(SKCanvas c, FormattableString outline, string colour, float soft)
    {
        using var tongue = Curve.Closed(outline);
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(tongue, Tone.Hex(colour)), soft);
    }
}
