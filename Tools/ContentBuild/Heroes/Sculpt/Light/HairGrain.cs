namespace Pelso.ContentBuild.Heroes;

/// <summary>Single hairs on a drawing of locks. They run as its lines do, and between those as the nearest ones.</summary>
sealed class HairGrain
{
    const int Coarse = GloryLight.Coarse, Tile = 256;

    /// <summary>Uneven all over, and the same again after each tile.</summary>
    static readonly float[] _noise = Noise();

    readonly int _wide, _high;

    /// <summary>To where the hair runs at each place of the small drawing; nothing where there is none.</summary>
    readonly (float X, float Y)[] _ways;

    HairGrain(SKImage small, SKColor color, float thick)
    {
        (_wide, _high) = (small.Width, small.Height);
        _ways = Ways(small, color, Math.Max(2, (int)(6 * thick / Coarse)));
    }

    /// <param name="small">the drawing, so many times smaller as <see cref="GloryLight.Coarse"/></param>
    /// <param name="color">of the hair</param>
    /// <param name="thick">of a hair, in pixels of the drawing</param>
    /// <returns>mid-grey, with a lighter or a darker streak along each hair</returns>
    public static SKImage Of(SKImage small, SKColor color, float thick)
    {
        const float strong = 768, fine = 4;
        var hair = new HairGrain(small, color, thick);
        var (width, height) = (small.Width * Coarse, small.Height * Coarse);
        using var blots = new Sheet<float>(width * height);
        using var streaks = new Sheet<float>(width * height);
        var grain = new byte[width * height];
        Array.Fill(grain, (byte)128);
        for (var y = 0; y < height; y++)
        {
            var row = ((int)(y * fine / thick) & Tile - 1) * Tile;
            for (var x = 0; x < width; x++) blots[y * width + x] = _noise[row + ((int)(x * fine / thick) & Tile - 1)];
        }
        // short steps first, so that the long ones leave no gaps
        hair.Comb(blots, .6f * thick, 5, (pixel, value) => streaks[pixel] = value);
        hair.Comb(streaks, 2.2f * thick, 9, (pixel, value) => grain[pixel] = (byte)Math.Clamp(128 + value * strong, 0, 255));
        return SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Gray8, SKAlphaType.Opaque), grain);
    }

    /// <summary>Evens values out along the hair.</summary>
    void Comb(Sheet<float> values, float step, int steps, Action<int, float> put)
    {
        var (width, height) = (_wide * Coarse, _high * Coarse);
        Raster.Bands(height, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
                for (var x = 0; x < width; x++)
                    if (_ways[y / Coarse * _wide + x / Coarse] is var way && way != default)
                        put(y * width + x, (values[y * width + x] + Along(x, y, way) + Along(x, y, (-way.X, -way.Y))) / (2 * steps + 1));
        });

        float Along(float x, float y, (float X, float Y) before)
        {
            var sum = 0f;
            for (var i = 0; i < steps; i++)
            {
                var way = _ways[(int)y / Coarse * _wide + (int)x / Coarse];
                if (way == default) break;
                if (way.X * before.X + way.Y * before.Y < 0) way = (-way.X, -way.Y);
                (x, y, before) = (x + way.X * step, y + way.Y * step, way);
                if (x < 0 || y < 0 || x >= width || y >= height) break;
                sum += values[(int)y * width + (int)x];
            }
            return sum;
        }
    }

    static float[] Noise()
    {
        var dice = new Random(7);
        float[] values = [.. Enumerable.Range(0, Tile * Tile).Select(_ => dice.NextSingle() - .5f)];
        foreach (var step in new[] { 1, Tile, 1, Tile, 1, Tile })
            values = [.. values.Select((value, i) => value + values[(i + step) % values.Length] + values[(i - step + values.Length) % values.Length])];
        var most = values.Max();
        return [.. values.Select(value => value / most)];
    }

    /// <param name="reach">how far around a place lines count, in pixels of the small drawing</param>
    static (float X, float Y)[] Ways(SKImage small, SKColor color, int reach)
    {
        var (wide, high) = (small.Width, small.Height);
        using var pixels = small.PeekPixels();
        var colors = pixels.GetPixelSpan();
        var pale = new float[wide * high];
        // light lies across the hair, so only what is darker tells its way
        var most = .9f * (color.Red + color.Green + color.Blue);
        for (var i = 0; i < pale.Length; i++) pale[i] = MathF.Min(most, colors[4 * i] + colors[4 * i + 1] + colors[4 * i + 2]);
        // by twice the angle, as a line runs both ways
        var (across, down) = (new float[pale.Length], new float[pale.Length]);
        for (var y = 1; y < high - 1; y++)
            for (var i = y * wide + 1; i < (y + 1) * wide - 1; i++)
            {
                var (dx, dy) = (pale[i + 1] - pale[i - 1], pale[i + wide] - pale[i - wide]);
                if (colors[4 * i + 3] > 0 && dx * dx + dy * dy is > 0 and var steep)
                    (across[i], down[i]) = ((dx * dx - dy * dy) / MathF.Sqrt(steep), 2 * dx * dy / MathF.Sqrt(steep));
            }
        (across, down) = (Spread(across), Spread(down));
        var ways = new (float, float)[pale.Length];
        for (var i = 0; i < ways.Length; i++)
            if (colors[4 * i + 3] > 0 && MathF.SinCos(.5f * MathF.Atan2(down[i], across[i])) is var (sin, cos)) ways[i] = (-sin, cos);
        return ways;

        float[] Spread(float[] values)
        {
            for (var pass = 0; pass < 2; pass++) values = Sums(Sums(values, high, wide, wide, 1), wide, high, 1, wide);
            return values;
        }

        // of what lies around each value in its line
        float[] Sums(float[] values, int lines, int length, int next, int step)
        {
            var result = new float[values.Length];
            for (var line = 0; line < lines; line++)
            {
                var sum = 0f;
                for (var at = -reach; at < length; at++)
                {
                    if (at + reach < length) sum += values[line * next + (at + reach) * step];
                    if (at - reach - 1 >= 0) sum -= values[line * next + (at - reach - 1) * step];
                    if (at >= 0) result[line * next + at * step] = sum;
                }
            }
            return result;
        }
    }
}
