/*
 * Paints one broken plate with a visible thickness: first a side for each edge of the outline,
 * shifted by _thick, then the face over them, which hides the sides that lie behind it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Movies;

/// <summary>What a blow breaks out of an enemy's mask: a thick white plate with sharp corners.</summary>
static class MaskPiece
{
    static readonly SKPoint[] _outline = [new(18, 118), new(58, 16), new(150, 44), new(164, 128), new(98, 228)];

    static readonly SKPoint _thick = new(11, 16);

    public static void Paint(SKCanvas c)
    {
        using var face = Geo.Poly(0, _outline);
        for (var i = 0; i < _outline.Length; i++)
        {
            var (from, to) = (_outline[i], _outline[(i + 1) % _outline.Length]);
            using var side = Geo.Poly(0, from, to, to + _thick, from + _thick);
            c.Line(side, Tone.Hex("2A1E58"), 7);
            // The outline runs clockwise, so edges that lead left are the lower ones, turned from
            // the light.
            c.Fill(side, Tone.Hex(to.X < from.X ? "6A58B0" : "A89AE0"));
        }
        c.Line(face, Tone.Hex("2A1E58"), 7);
        c.Fill(face, _outline[1], _outline[4], Tone.White, Tone.Hex("D8CCF6"), Tone.Hex("9484D0"));
    }
}
