using System.Numerics;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Leaves and blades, sorted by how much light falls on them.</summary>
static class Leafage
{
    const int Tones = 5;

    /// <summary>Leaves on round clumps, from those in the deepest shade to those in full light.</summary>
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
                var tone = (int)Math.Clamp((lit[y * heap.Width + x] * .9f + .22f - low + (r.NextSingle() - .5f) * .5f) * Tones, 0, Tones - 1);
                Add(tones[tone], left + (x + r.NextSingle()) * step, top + (y + r.NextSingle()) * step, size * (.8f + .7f * r.NextSingle()),
                    r.NextSingle() * MathF.Tau);
            }
        return Grown(tones);
    }

    /// <summary>Grass on level ground from the horizon down to us, in patches of sun and shade.</summary>
    /// <param name="middle">where one looks straight ahead</param>
    /// <param name="tall">of a blade that is close to us</param>
    public static SKPath[] Grass(SKRect room, float middle, float tall, int count, Random r)
    {
        var tones = Enumerable.Range(0, Tones).Select(_ => new SKPathBuilder()).ToArray();
        for (var i = 0; i < count; i++)
        {
            var near = i / (float)count;
            var (x, y, size) = (room.Left + r.NextSingle() * room.Width, room.Top + near * room.Height, tall * (.08f + .92f * near));
            // on the ground, patches are round
            var (aside, away) = ((x - middle) / (near + .05f), 1 / (near + .05f));
            var sun = MathF.Sin(aside * .011f + away * .7f) + MathF.Sin(aside * .004f - away * 1.3f + 2);
            var blades = tones[(int)Math.Clamp(2.6f + sun * .6f + r.NextSingle() * 1.4f - .7f, 1, Tones - 1)];
            var lean = (r.NextSingle() - .5f) * size;
            blades.MoveTo(x - size * .12f, y);
            blades.QuadTo(x, y - size * .5f, x + lean, y - size);
            blades.QuadTo(x + size * .12f + lean * .2f, y - size * .4f, x + size * .16f, y);
            blades.Close();
        }
        return Grown(tones);
    }

    /// <param name="tones">from those in the deepest shade to those in full light</param>
    public static void Leaves(this SKCanvas c, SKPath[] tones, SKColor dark, SKColor light)
    {
        foreach (var (tone, leaves) in tones.Index())
            using (leaves) c.Fill(leaves, dark.Mix(light, tone / (tones.Length - 1f)));
    }

    static SKPath[] Grown(SKPathBuilder[] tones) => [.. tones.Select(static tone =>
    {
        using (tone) return tone.Detach();
    })];

    static void Add(SKPathBuilder leaves, float x, float y, float size, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        leaves.MoveTo(x - cos * size, y - sin * size);
        leaves.QuadTo(x - sin * size * .8f, y + cos * size * .8f, x + cos * size, y + sin * size);
        leaves.QuadTo(x + sin * size * .8f, y - cos * size * .8f, x - cos * size, y - sin * size);
        leaves.Close();
    }
}
