namespace Pelso.ContentBuild.Heroes;

/// <summary>What is soft on a picture needs only one number for some pixels.</summary>
sealed class CoarseSheet
{
    const int Step = 4;

    readonly int _wide, _high;
    readonly float[] _values;

    CoarseSheet(int wide, int high, float[] values) => (_wide, _high, _values) = (wide, high, values);

    /// <param name="value">by pixel</param>
    public CoarseSheet(Raster raster, Func<int, float> value) : this(raster.Width / Step, raster.Height / Step, [])
    {
        _values = new float[_wide * _high];
        for (var y = 0; y < _high; y++)
            for (var x = 0; x < _wide; x++) _values[y * _wide + x] = value(y * Step * raster.Width + x * Step);
    }

    /// <summary>Works out each place from the same one of other sheets.</summary>
    public CoarseSheet With(Func<int, float, float> value) => new(_wide, _high, [.. _values.Select((old, i) => value(i, old))]);

    public float this[int place] => _values[place];

    /// <summary>At a pixel of the picture, or the nearest that there is.</summary>
    public float At(float x, float y) => Between(_values, _wide, _high, (x - 1.5f) / Step, (y - 1.5f) / Step);

    /// <summary>Mixes the four places of a sheet that are next to a point.</summary>
    public static float Between(ReadOnlySpan<float> values, int wide, int high, float x, float y)
    {
        (x, y) = (Math.Clamp(x, 0, wide - 1.01f), Math.Clamp(y, 0, high - 1.01f));
        var (ix, iy) = ((int)x, (int)y);
        (x, y) = (x - ix, y - iy);
        var i = iy * wide + ix;
        return (values[i] * (1 - x) + values[i + 1] * x) * (1 - y) + (values[i + wide] * (1 - x) + values[i + wide + 1] * x) * y;
    }

    /// <param name="radius">in pixels of the picture</param>
    public CoarseSheet Blurred(float radius)
    {
        var reach = Math.Max(1, (int)(radius / Step));
        var (source, aim) = (_values, _values);
        for (var pass = 0; pass < 2; pass++)
        {
            var across = new float[source.Length];
            for (var y = 0; y < _high; y++) Across(source.AsSpan(y * _wide, _wide), across.AsSpan(y * _wide, _wide));
            aim = new float[source.Length];
            Down(across, aim);
            source = aim;
        }
        return new(_wide, _high, aim);

        // all columns side by side, as memory lies
        void Down(float[] of, float[] to)
        {
            var sums = new float[_wide];
            for (var y = -reach; y < _high; y++)
                for (var x = 0; x < _wide; x++)
                {
                    if (y + reach < _high) sums[x] += of[(y + reach) * _wide + x];
                    if (y - reach - 1 >= 0) sums[x] -= of[(y - reach - 1) * _wide + x];
                    if (y >= 0) to[y * _wide + x] = sums[x] / (2 * reach + 1);
                }
        }

        void Across(Span<float> of, Span<float> to)
        {
            var sum = 0f;
            for (var x = -reach; x < _wide; x++)
            {
                if (x + reach < _wide) sum += of[x + reach];
                if (x - reach - 1 >= 0) sum -= of[x - reach - 1];
                if (x >= 0) to[x] = sum / (2 * reach + 1);
            }
        }
    }
}
