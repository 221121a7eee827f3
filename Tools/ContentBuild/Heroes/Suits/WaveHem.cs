/*
 * Covers the lower part of a cloth with staggered rows of half-round waves. Draw goes from the top
 * row down to the hem, and Crest bends each outline to the cloth through cloth.At, where 1 is the
 * hem.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waves sewn on above a hem in rows, each of which rises before the one above it.</summary>
static class WaveHem
{
    const int Rows = 6, Columns = 4;
    const float High = .062f;

    public static void Draw(SKCanvas c, Drapery cloth, SKColor deep, SKColor clear, SKColor thread)
    {
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column <= Columns; column++)
            {
                // Rows lie .62 of a wave's height apart, so each overlaps the one before: row 0
                // stands at about .81, row 5 at 1.
                var (across, down) = ((column + row % 2 * .5f) / Columns, 1 - High * (Rows - 1 - row) * .62f);
                foreach (var (share, tone) in new[] { (1f, deep.Mix(clear, row / (Rows - 1f))), (.62f, Tone.White), (.46f, deep) })
                {
                    using var crest = Crest(across, down, share);
                    c.Fill(crest, tone);
                    if (share == 1) c.Line(crest, thread, 3.4f);
                }
            }

        SKPath Crest(float across, float down, float share) => Curve.Poly([.. Enumerable.Range(0, 13).SelectMany(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
            // Clamping cuts waves off at the cloth's sides.
            var at = cloth.At(Math.Clamp(across + cos * share * .5f / Columns, 0, 1), MathF.Min(1, down - sin * share * High));
            return new[] { at.X, at.Y };
        })]);
    }
}
