using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The keys of a piano, sewn on above a hem, with whose folds they go.</summary>
static class KeyHem
{
    /// <summary>Which white keys have a black one after them.</summary>
    static readonly bool[] _octave = [true, true, false, true, true, true, false];

    /// <param name="from">where on the cloth they begin and end, as shares of its height</param>
    public static void Draw(SKCanvas c, Drapery cloth, int keys, float from, float to, SKColor night, SKColor edge)
    {
        using (var band = cloth.Piece(from, to, _ => 0, _ => 1))
        {
            c.Line(band, night, 9);
            c.Line(band, edge, 6);
            c.Fill(band, Tone.Hex("FFFDF4"));
        }
        for (var i = 1; i < keys; i++)
        {
            var at = (float)i / keys;
            using var gap = cloth.Piece(from, to, _ => at - .03f / keys, _ => at + .05f / keys);
            c.Fill(gap, night.Fade(.8f));
            if (!_octave[i % _octave.Length]) continue;
            using var black = cloth.Piece(from, from + (to - from) * .6f, _ => at - .3f / keys, _ => at + .3f / keys);
            c.Fill(black, night);
        }
    }
}
