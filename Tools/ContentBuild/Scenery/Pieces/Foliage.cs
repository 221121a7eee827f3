using System.Numerics;
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Leaves in heaps: light ones where the crown looks at the sky, dark ones in its hollows.</summary>
static class Foliage
{
    const int Tones = 5;

    static readonly Vector3 _sky = Vector3.Normalize(new(-.45f, -.75f, .5f));

    public static void Tree(this Stage s, float h, SKColor crown, int seed = 1)
    {
        s.Part(Svg(FormattableString.Invariant($"M{-h * .05f} 0 Q{-h * .022f} {-h * .1f} {-h * .02f} {-h * .55f} H{h * .02f} Q{h * .02f} {-h * .1f} {h * .055f} 0Z")),
            Hue.Oak, 1.6f);
        s.Stroke(FormattableString.Invariant($"M0 {-h * .34f} L{h * .13f} {-h * .52f} M0 {-h * .4f} L{-h * .12f} {-h * .56f}"), Hue.Oak, h * .022f);
        var (r, clumps) = (new Random(seed), new List<(float, float, float)>());
        for (var i = 0; i < 13; i++)
        {
            var far = i == 0 ? 0 : h * (.09f + .012f * i);
            clumps.Add((MathF.Cos(i * 2.4f) * far * 1.2f, -h * .68f + MathF.Sin(i * 2.4f) * far, h * (.09f + .05f * r.NextSingle())));
        }
        s.Leaves(clumps, h * .02f, crown, r);
    }

    public static void Bush(this Stage s, float w, float h, SKColor leaf)
    {
        var (r, clumps) = (new Random((int)w), new List<(float, float, float)>());
        for (var x = -w / 2; x <= w / 2; x += h * .42f)
            clumps.Add((x, -h * (.42f + .2f * r.NextSingle()), h * (.34f + .12f * r.NextSingle())));
        s.Rect(-w / 2, -h * .4f, w, h * .4f, leaf.Shade(2.4f));
        s.Leaves(clumps, h * .07f, leaf, r);
    }

    /// <summary>Grass on the whole floor, in patches of sun and shade.</summary>
    public static void Grass(this Stage s, SKColor color) => s.Floor(() =>
    {
        const int tufts = 5000;
        var (r, tones) = (new Random(4), Enumerable.Range(0, Tones).Select(_ => new SKPathBuilder()).ToArray());
        for (var i = 0; i < tufts; i++)
        {
            var near = MathF.Sqrt(i / (float)tufts);
            var (x, y, size) = (r.Next(-20, (int)Space.Width + 20), Stage.Horizon + 6 + near * near * (Space.Height - Stage.Horizon), 1.5f + 19 * near * near);
            // on the floor, patches are round
            var (aside, away) = ((x - s.MidX) / (near * near + .05f), 1 / (near * near + .05f));
            var sun = MathF.Sin(aside * .011f + away * .7f) + MathF.Sin(aside * .004f - away * 1.3f + 2);
            var tone = (int)Math.Clamp(2.6f + sun * .6f + r.NextSingle() * 1.4f - .7f, 1, Tones - 1);
            var lean = (r.NextSingle() - .5f) * size;
            tones[tone].MoveTo(x - size * .12f, y);
            tones[tone].QuadTo(x, y - size * .5f, x + lean, y - size);
            tones[tone].QuadTo(x + size * .12f + lean * .2f, y - size * .4f, x + size * .16f, y);
            tones[tone].Close();
        }
        s.Fill(tones, color, .5f);
    });

    /// <param name="clumps">middle and radius of each</param>
    /// <param name="size">of a leaf</param>
    static void Leaves(this Stage s, List<(float X, float Y, float Radius)> clumps, float size, SKColor color, Random r)
    {
        // a heap of few pixels tells enough about the light
        var step = size * .7f;
        var (left, top) = (clumps.Min(clump => clump.X - clump.Radius) - size, clumps.Min(clump => clump.Y - clump.Radius) - size);
        var heap = new Heap((int)((clumps.Max(clump => clump.X + clump.Radius) + size - left) / step) + 1,
            (int)((clumps.Max(clump => clump.Y + clump.Radius) + size - top) / step) + 1);
        foreach (var (x, y, radius) in clumps) heap.Add((x - left) / step, (y - top) / step, r.NextSingle() * radius / step, radius / step);
        var lit = heap.Lit(_sky, 1);
        var tones = Enumerable.Range(0, Tones).Select(_ => new SKPathBuilder()).ToArray();
        for (var y = 0; y < heap.Height; y++)
            for (var x = 0; x < heap.Width; x++)
            {
                if (heap.Cover(x, y) < .5f) continue;
                var low = (y / (float)heap.Height - .5f) * .7f;
                var tone = (int)Math.Clamp((lit[y * heap.Width + x] * .8f + .45f - low + (r.NextSingle() - .5f) * .5f) * Tones, 0, Tones - 1);
                Leaf(tones[tone], left + (x + r.NextSingle()) * step, top + (y + r.NextSingle()) * step, size * (.8f + .7f * r.NextSingle()), r.NextSingle() * 6.3f);
            }
        s.Fill(tones, color);
    }

    /// <param name="tones">from the darkest to the lightest</param>
    /// <param name="contrast">between them</param>
    static void Fill(this Stage s, SKPathBuilder[] tones, SKColor color, float contrast = 1)
    {
        foreach (var (tone, leaves) in tones.Index())
        {
            using var path = leaves.Detach();
            leaves.Dispose();
            s.Fill(path, color.Mix(Tint(color, tone), contrast));
        }
    }

    static SKColor Tint(SKColor color, int tone) => tone switch
    {
        0 => color.Shade(3),
        1 => color.Shade(1.8f),
        2 => color.Shade(.8f),
        3 => color.Mix(Tone.Hex("E9FFB8"), .12f),
        _ => color.Mix(Tone.Hex("F4FFB0"), .5f),
    };

    static void Leaf(SKPathBuilder path, float x, float y, float size, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        path.MoveTo(x - cos * size, y - sin * size);
        path.QuadTo(x - sin * size * .8f, y + cos * size * .8f, x + cos * size, y + sin * size);
        path.QuadTo(x + sin * size * .8f, y - cos * size * .8f, x - cos * size, y - sin * size);
        path.Close();
    }
}
