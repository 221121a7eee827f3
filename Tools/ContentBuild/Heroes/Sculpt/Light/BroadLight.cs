namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Light as a painter lays it: each limb is lit as a whole first, in one large shape without islands, and only then folds are drawn.
/// </summary>
sealed class BroadLight
{
    const int Step = 4;

    readonly int _wide, _high;
    readonly Form?[] _forms;
    readonly float[] _soft, _facing, _lit;

    /// <param name="size">how many pixels a centimetre takes</param>
    /// <param name="soft">over how many centimetres to each side its light is evened out; 0 is none</param>
    /// <param name="facing">how much a pixel looks at the lamp</param>
    /// <param name="lit">whether it lies in the light, by its number and how much the form looks at the lamp there</param>
    public BroadLight(Raster raster, float size, Func<int, float> soft, Func<int, float> facing, Func<int, float, float> lit)
    {
        (_wide, _high) = (raster.Width / Step, raster.Height / Step);
        (_forms, _soft) = (new Form?[_wide * _high], new float[_wide * _high]);
        (_facing, _lit) = (new float[_wide * _high], new float[_wide * _high]);
        Each(raster, (cell, pixel) =>
        {
            _soft[cell] = soft(pixel) * size / Step;
            if (_soft[cell] > 0) (_forms[cell], _facing[cell]) = (raster.Forms[pixel], facing(pixel));
        });
        Even(_facing, 1);
        Each(raster, (cell, pixel) => _lit[cell] = _forms[cell] == null ? 0 : lit(pixel, _facing[cell]));
        // its border needs less
        Even(_lit, .35f);
        var away = new float[_wide * _high];
        Each(raster, (cell, pixel) => away[cell] = 1 / raster.Near[pixel]);
        // what is neither lit nor shaded would still be seen as a fleck
        WithoutIslands(away, size / Step, true, .46f);
        WithoutIslands(away, size / Step, false, .54f);
    }

    void Each(Raster raster, Action<int, int> set) => Raster.Bands(_high, (top, bottom) =>
    {
        for (var y = top; y < bottom; y++)
            for (var x = 0; x < _wide; x++)
                if (raster.Forms[y * Step * raster.Width + x * Step] != null) set(y * _wide + x, y * Step * raster.Width + x * Step);
    });

    /// <param name="share">of the distance over which it is evened out</param>
    void Even(float[] values, float share)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            for (var y = 0; y < _high; y++) Even(values, y * _wide, 1, _wide, share);
            for (var x = 0; x < _wide; x++) Even(values, x, _wide, _high, share);
        }
    }

    /// <summary>Along a row or column, never over the border of a form.</summary>
    void Even(float[] values, int first, int step, int count, float share)
    {
        Span<float> sums = stackalloc float[count + 1];
        for (int from = 0, end; from < count; from = end)
        {
            var form = _forms[first + from * step];
            sums[from] = 0;
            for (end = from; end < count && ReferenceEquals(_forms[first + end * step], form); end++)
                sums[end + 1] = sums[end] + values[first + end * step];
            if (form == null) continue;
            for (var i = from; i < end; i++)
            {
                // as far to one side as to the other, so that the border of the light stays where it is
                var reach = Math.Max(1, (int)(_soft[first + i * step] * share));
                var near = Math.Min(reach, Math.Min(i - from, end - 1 - i));
                values[first + i * step] = (sums[i + near + 1] - sums[i - near]) / (2 * near + 1);
            }
        }
    }

    /// <summary>Light that reaches only a spot looks like a stain, and so does a dot of shade.</summary>
    /// <param name="away">how far from the lens each place is, in centimetres</param>
    /// <param name="size">places to a centimetre</param>
    /// <param name="ofLight">else of shade</param>
    /// <param name="least">what is brighter belongs to the light</param>
    void WithoutIslands(float[] away, float size, bool ofLight, float least)
    {
        const float step = 2.5f;
        var thick = ofLight ? 2.5f : .6f;
        var known = new bool[_forms.Length];
        List<int> island = [], shore = [];
        for (var first = 0; first < _forms.Length; first++)
        {
            if (_forms[first] == null || known[first] || _lit[first] > least != ofLight) continue;
            var border = 0;
            shore.Clear();
            island.Clear();
            Take(first);
            for (var i = 0; i < island.Count; i++)
            {
                var (cell, x) = (island[i], island[i] % _wide);
                if (x > 0) Try(cell, cell - 1);
                if (x < _wide - 1) Try(cell, cell + 1);
                if (cell >= _wide) Try(cell, cell - _wide);
                if (cell + _wide < _forms.Length) Try(cell, cell + _wide);
            }
            // a small thing may be lit as a whole
            if (shore.Count * 2 < border || Thick(island) > thick * size) continue;
            foreach (var cell in island) _lit[cell] = ofLight ? 0 : 1;
            foreach (var cell in shore) _lit[cell] = ofLight ? MathF.Min(.4f, _lit[cell]) : MathF.Max(.6f, _lit[cell]);

            void Try(int from, int to)
            {
                var isSurface = _forms[to] != null && MathF.Abs(away[from] - away[to]) < step;
                if (isSurface && _lit[to] > least == ofLight)
                {
                    if (!known[to]) Take(to);
                    return;
                }
                border++;
                if (isSurface) shore.Add(to);
            }
        }

        void Take(int cell)
        {
            known[cell] = true;
            island.Add(cell);
        }
    }

    /// <summary>How wide an island is, if it is as long as its box.</summary>
    float Thick(List<int> island)
    {
        var (left, right) = (island.Min(cell => cell % _wide), island.Max(cell => cell % _wide));
        var (top, bottom) = (island.Min() / _wide, island.Max() / _wide);
        return island.Count / MathF.Sqrt((right - left + 1) * (right - left + 1) + (bottom - top + 1) * (bottom - top + 1));
    }

    /// <returns>how much the form as a whole looks at the lamp there, and how much of that place is lit; none where it is too narrow</returns>
    public (float Facing, float Lit)? At(int x, int y, Form form)
    {
        var (fx, fy) = (Math.Clamp(x / (float)Step, 0, _wide - 1.01f), Math.Clamp(y / (float)Step, 0, _high - 1.01f));
        var (ix, iy) = ((int)fx, (int)fy);
        (fx, fy) = (fx - ix, fy - iy);
        var (facing, lit, weight) = (0f, 0f, 0f);
        Add(iy * _wide + ix, (1 - fx) * (1 - fy));
        Add(iy * _wide + ix + 1, fx * (1 - fy));
        Add((iy + 1) * _wide + ix, (1 - fx) * fy);
        Add((iy + 1) * _wide + ix + 1, fx * fy);
        return weight > .01f ? (facing / weight, lit / weight) : null;

        void Add(int cell, float share)
        {
            if (ReferenceEquals(_forms[cell], form)) (facing, lit, weight) = (facing + _facing[cell] * share, lit + _lit[cell] * share, weight + share);
        }
    }
}
