using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Turns a mask that was found pixel by pixel into one that a brush could have drawn: steps become curves, ends taper, specks vanish.</summary>
static class SoftBorder
{
    static readonly float[] Weights = [.028f, .067f, .124f, .18f, .202f, .18f, .124f, .067f, .028f];

    /// <param name="from">how much of its surroundings a pixel needs to belong to the mask;  to: to belong to it wholly</param>
    public static void Draw(Sheet<float> mask, int width, int height, float from, float to)
    {
        const int reach = 4;
        // the picture of somebody of whom only the head is there
        if (width <= 2 * reach || height <= 2 * reach) return;
        using var across = new Sheet<float>(width * height);
        Raster.Bands(height, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
            {
                Blend(mask, across, y * width + reach, width - 2 * reach, 1);
                across.From(y * width)[..reach].Clear();
                across.From((y + 1) * width - reach)[..reach].Clear();
            }
        });
        Raster.Bands(height, (top, bottom) =>
        {
            for (var y = Math.Max(top, reach); y < Math.Min(bottom, height - reach); y++)
            {
                Blend(across, mask, y * width, width, width);
                foreach (ref var value in mask.From(y * width)[..width]) if (value > 0) value = Vectors.Step(from, to, value);
            }
        });

        static void Blend(Sheet<float> source, Sheet<float> aim, int first, int count, int step)
        {
            var result = aim.From(first)[..count];
            var values = source.From(first - reach * step);
            var x = 0;
            for (; x <= count - Vector<float>.Count; x += Vector<float>.Count)
            {
                var sum = Vector<float>.Zero;
                for (var k = 0; k < Weights.Length; k++) sum += new Vector<float>(values[(x + k * step)..]) * Weights[k];
                sum.CopyTo(result[x..]);
            }
            for (; x < count; x++)
            {
                result[x] = 0;
                for (var k = 0; k < Weights.Length; k++) result[x] += values[x + k * step] * Weights[k];
            }
        }
    }
}
