/*
 * Paints a mat by drawing it flat under a matrix that foreshortens it: hem and ground, rows of
 * waves clipped to the inner field, then line and seam. Save and Restore keep the matrix from what
 * is painted later.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Cotton with faded waves on indigo, hemmed by hand. It keeps rings off the desk.</summary>
static class WovenMat
{
    const float Half = 286, Deep = 236, Wave = 26;

    static readonly Shades _indigo = Shades.Of(Tone.Hex("4A4C9C")), _hem = Shades.Of(Tone.Hex("D0965C"));

    public static void Draw(SKCanvas c)
    {
        c.Save();
        c.Translate(664, 556);
        // Widens towards the viewer: at y 236 the divisor is 1 - .0008 * 236 = .81, so the near
        // edge is about 1.23 times as wide as the far one.
        c.Concat(new SKMatrix { ScaleX = 1, ScaleY = .66f, Persp1 = -.0008f, Persp2 = 1 });
        using var cloth = Geo.Round(new(-Half, 0, Half, Deep), 5);
        using var inner = Geo.Round(new(-Half + 20, 18, Half - 20, Deep - 20), 2);
        c.Throw(cloth, 8, 12, Tone.Hex("3A1A58").Fade(.8f), 5);
        c.Part(cloth, _hem, 3, .3f);
        c.Fill(inner, _indigo.Base);
        c.Inside(inner, () =>
        {
            // Rows are 13 apart and must run from far to near. Odd ones are shifted by 26, half
            // the distance between waves.
            for (var row = 0; row * Wave / 2 < Deep + Wave; row++)
                for (var x = -Half + row % 2 * Wave; x < Half + Wave; x += Wave * 2) Scale(c, x, row * Wave / 2);
        });
        c.Line(inner, _hem.Line, 2.6f);
        using var seam = Geo.Round(new(-Half + 9, 8, Half - 9, Deep - 9), 3);
        c.Sew(seam, _hem.Light, 2.4f, 9, 6);
        c.Restore();
    }

    /// <summary>One wave covers the feet of the two behind it.</summary>
    static void Scale(SKCanvas c, float x, float y)
    {
        const float inner = Wave * .62f;
        // Largest first, or the smaller discs would vanish under it.
        foreach (var (radius, colour) in new[]
            { (Wave, Tone.Hex("6E70BC")), (Wave - 3, _indigo.Base), (inner, Tone.Hex("5C5EAE")), (inner - 3, _indigo.Shade) })
        {
            using var disc = Geo.Disc(x, y + Wave, radius);
            c.Fill(disc, colour);
        }
    }
}
