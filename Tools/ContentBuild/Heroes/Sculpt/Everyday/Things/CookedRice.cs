namespace Pelso.ContentBuild.Heroes;

/// <summary>Rice from near: plump grains that lie over one another in all directions.</summary>
static class CookedRice
{
    static readonly Stuff[] _tones = Stuff.Run("C8B4CC", "FFFEF6", Finish.Cloth, 8);

    /// <summary>What one sees at a place, if a grain is a unit long.</summary>
    public static Stuff At(float x, float y)
    {
        const float cell = .42f, half = .52f, thick = .23f;
        var (column, row) = (MathF.Floor(x / cell), MathF.Floor(y / cell));
        var (uppermost, tone) = (-1f, 0f);
        for (var i = column - 1; i <= column + 1; i++)
            for (var j = row - 1; j <= row + 1; j++)
            {
                var high = Grit.At(i, j);
                if (high <= uppermost) continue;
                var (sin, cos) = MathF.SinCos(Grit.At(i, j, 1) * MathF.PI);
                var (right, down) = (x - (i + Grit.At(i, j, 2)) * cell, y - (j + Grit.At(i, j, 3)) * cell);
                var (along, across) = ((right * cos + down * sin) / half, (down * cos - right * sin) / thick);
                var off = along * along + across * across;
                if (off > 1) continue;
                // each has a dark border, and its upper side is the lightest
                (uppermost, tone) = (high, off > .7f ? .5f : .86f + .14f * high - .2f * MathF.Max(0, down / thick) * off);
            }
        return Stuff.Of(_tones, tone);
    }
}
