namespace Pelso.ContentBuild.Heroes;

/// <summary>Surf sewn on along a hem: round waves of one size, in rows each of which rises before the one above it.</summary>
static class SurfHem
{
    const int Rows = 3;
    const float Radius = 44;

    /// <param name="deep">colour of the upper waves</param>
    /// <param name="clear">of those at the hem</param>
    public static void Draw(SKCanvas c, Drapery cloth, SKColor deep, SKColor clear, SKColor thread)
    {
        for (var row = Rows - 1; row >= 0; row--)
            foreach (var along in Places(cloth, row % 2 * Radius))
            {
                var hem = cloth.At(along, 1);
                var at = hem + (cloth.At(along, .9f) - hem).Unit().Times(row * Radius * .56f);
                foreach (var (share, tone) in new[] { (1f, clear.Mix(deep, row / (Rows - 1f))), (.64f, thread), (.54f, deep) })
                {
                    using var wave = Geo.Disc(at.X, at.Y, Radius * share);
                    if (share == 1) c.Line(wave, thread, 9);
                    c.Fill(wave, tone);
                }
            }
    }

    /// <summary>Where on the way across the cloth the waves of a row are, each as far along the hem from the last one as it is wide.</summary>
    static IEnumerable<float> Places(Drapery cloth, float next)
    {
        const int steps = 400;
        var (last, gone) = (cloth.At(0, 1), 0f);
        for (var i = 0; i <= steps; i++)
        {
            var at = cloth.At((float)i / steps, 1);
            (gone, last) = (gone + SKPoint.Distance(last, at), at);
            if (gone < next) continue;
            yield return (float)i / steps;
            next += 2 * Radius;
        }
    }
}
