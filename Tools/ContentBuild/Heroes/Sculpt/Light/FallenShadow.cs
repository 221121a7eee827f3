namespace Pelso.ContentBuild.Heroes;

/// <summary>What lies before a body lays its own outline on it, a little below and to the side that the lamp leaves alone.</summary>
sealed class FallenShadow : IDisposable
{
    const int Step = 4;

    /// <summary>In centimetres: how far it falls at most, and from what nearly touches the body.</summary>
    const float Most = 5, Least = .6f;

    readonly int _wide, _high;
    readonly Sheet<float> _shade;

    /// <param name="toward">one unit towards the lamp, on the picture</param>
    /// <param name="isBare">whether it is skin, as a finger's shadow on a hand would be a stain</param>
    public FallenShadow(Raster raster, NearLens lens, SKPoint toward, Func<Stuff, bool> isBare)
    {
        (_wide, _high) = (raster.Width / Step, raster.Height / Step);
        _shade = new(_wide * _high, isBlank: true);
        // a lamp at the side would throw it past the body
        var way = new SKPoint(Math.Clamp(toward.X, -.7f, .7f), -1).Unit();
        Raster.Bands(_high, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
                for (var x = 0; x < _wide; x++)
                    if (raster.Forms[y * Step * raster.Width + x * Step] is { Part: FigurePart.All or FigurePart.Loose })
                        _shade[y * _wide + x] = Shade(x * Step, y * Step);
        });
        // knuckles and small folds would fray it
        foreach (var half in new[] { .3f, .2f }) SoftBorder.Draw(_shade, _wide, _high, .5f - half, .5f + half);
        WithoutSpots(cell =>
        {
            var pixel = cell / _wide * Step * raster.Width + cell % _wide * Step;
            // on a bare leg each looks like a bruise
            return (raster.Stuffs[pixel] is { } stuff && isBare(stuff) ? 30 : 12) * MathF.Pow(lens.Size(raster.Near[pixel]) / Step, 2);
        });

        float Shade(int x, int y)
        {
            var near = raster.Near[y * raster.Width + x];
            var size = lens.Size(near);
            for (var far = 1f; far < Most * size; far += Step)
            {
                var (column, row) = ((int)(x + way.X * far), (int)(y + way.Y * far));
                if (column < 0 || row < 0 || column >= raster.Width || row >= raster.Height) return 0;
                var other = row * raster.Width + column;
                // nearly everywhere nothing is before it
                if (raster.Near[other] <= near) continue;
                var apart = 1 / near - 1 / raster.Near[other];
                if (apart > 1 && far < size * MathF.Min(Most, Least + .6f * apart) && Shades(other, y * raster.Width + x, apart))
                    return far < .8f * Thick(column, row, near, Most * size) ? 1 : 0;
            }
            return 0;
        }

        // a ring throws the shadow of a ring, and a pole that of a pole
        float Thick(int x, int y, float near, float most)
        {
            for (var far = (float)Step; far < most; far += Step)
            {
                var (column, row) = ((int)(x + way.X * far), (int)(y + way.Y * far));
                if (column < 0 || row < 0 || column >= raster.Width || row >= raster.Height) return most;
                if (raster.Near[row * raster.Width + column] <= near) return far;
            }
            return most;
        }

        // a sleeve is as thick as what it lies on, and shades that only from further away
        bool Shades(int pixel, int on, float apart) => raster.Forms[pixel] is { IsLight: false } form && !raster.Forms.IsSame(pixel, on)
            && (apart > 4 || !form.IsWorn || form.Part == FigurePart.Weapon) && !(isBare(raster.Stuffs[pixel]!) && isBare(raster.Stuffs[on]!));
    }

    /// <param name="least">how many cells a shadow has to cover, by each of them</param>
    void WithoutSpots(Func<int, float> least)
    {
        var known = new bool[_wide * _high];
        List<int> spot = [];
        for (var first = 0; first < known.Length; first++)
        {
            spot.Clear();
            Take(first);
            for (var i = 0; i < spot.Count; i++)
                foreach (var next in new[] { spot[i] - 1, spot[i] + 1, spot[i] - _wide, spot[i] + _wide }) Take(next);
            if (spot.Exists(cell => spot.Count < least(cell)))
                foreach (var cell in spot) _shade[cell] = 0;
        }

        void Take(int cell)
        {
            if (cell < 0 || cell >= known.Length || known[cell] || _shade[cell] == 0) return;
            known[cell] = true;
            spot.Add(cell);
        }
    }

    public void Dispose() => _shade.Dispose();

    /// <summary>From 0 to 1.</summary>
    public float At(int x, int y) =>
        Vectors.Step(.35f, .65f, CoarseSheet.Between(_shade.From(0), _wide, _high, x / (float)Step, y / (float)Step));
}
