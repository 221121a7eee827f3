using System.Numerics;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Leaves on round clumps, sorted by how much light falls on them.</summary>
static class Leafage
{
    public const int Tones = 5;

    /// <summary>From those in the deepest shade to those in full light.</summary>
    /// <param name="clumps">middle and radius of each</param>
    /// <param name="size">half the length of a leaf</param>
    public static SKPath[] Of(IReadOnlyList<(float X, float Y, float Radius)> clumps, float size, Vector3 lamp, Random r)
    {
        // a heap of few pixels tells enough about the light
        var step = size * .7f;
        var (left, top) = (clumps.Min(clump => clump.X - clump.Radius) - size, clumps.Min(clump => clump.Y - clump.Radius) - size);
        var heap = new Heap((int)((clumps.Max(clump => clump.X + clump.Radius) + size - left) / step) + 1,
            (int)((clumps.Max(clump => clump.Y + clump.Radius) + size - top) / step) + 1);
        foreach (var (x, y, radius) in clumps) heap.Add((x - left) / step, (y - top) / step, r.NextSingle() * radius / step, radius / step);
        var (lit, tones) = (heap.Lit(lamp, 1), Enumerable.Range(0, Tones).Select(_ => new SKPathBuilder()).ToArray());
        for (var y = 0; y < heap.Height; y++)
            for (var x = 0; x < heap.Width; x++)
            {
                if (heap.Cover(x, y) < .5f) continue;
                var low = (y / (float)heap.Height - .5f) * .7f;
                var tone = (int)Math.Clamp((lit[y * heap.Width + x] * .8f + .35f - low + (r.NextSingle() - .5f) * .5f) * Tones, 0, Tones - 1);
                Add(tones[tone], left + (x + r.NextSingle()) * step, top + (y + r.NextSingle()) * step, size * (.8f + .7f * r.NextSingle()),
                    r.NextSingle() * MathF.Tau);
            }
        return [.. tones.Select(static tone =>
        {
            using (tone) return tone.Detach();
        })];
    }

    static void Add(SKPathBuilder leaves, float x, float y, float size, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        leaves.MoveTo(x - cos * size, y - sin * size);
        leaves.QuadTo(x - sin * size * .8f, y + cos * size * .8f, x + cos * size, y + sin * size);
        leaves.QuadTo(x + sin * size * .8f, y - cos * size * .8f, x - cos * size, y - sin * size);
        leaves.Close();
    }
}
