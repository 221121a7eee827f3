using System.Numerics;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Balls heaped on each other and lit by one lamp, seen from the front: the form of clouds and of the crowns of trees.</summary>
sealed class Heap(int width, int height)
{
    readonly float[] _front = new float[width * height], _cover = new float[width * height];

    public int Width => width;
    public int Height => height;

    /// <summary>How much of a pixel is covered.</summary>
    public float Cover(int x, int y) => (uint)x < width && (uint)y < height ? _cover[y * width + x] : 0;

    /// <param name="z">how far its middle stands towards us</param>
    public void Add(float x, float y, float z, float radius)
    {
        var (inner, outer) = (MathF.Max(0, radius - .5f), radius + .5f);
        for (var row = Math.Max(0, (int)(y - radius)); row < Math.Min(height, y + radius + 1); row++)
            for (var column = Math.Max(0, (int)(x - radius)); column < Math.Min(width, x + radius + 1); column++)
            {
                var away = (column - x) * (column - x) + (row - y) * (row - y);
                if (away >= outer * outer) continue;
                var i = row * width + column;
                if (_cover[i] < 1) _cover[i] = away <= inner * inner ? 1 : MathF.Max(_cover[i], radius + .5f - MathF.Sqrt(away));
                if (away < radius * radius && _front[i] < z + radius) _front[i] = MathF.Max(_front[i], z + MathF.Sqrt(radius * radius - away));
            }
    }

    /// <summary>How much each covered pixel looks at the lamp, from -1 to 1.</summary>
    /// <param name="soft">how far the creases between balls are filled</param>
    public float[] Lit(Vector3 lamp, int soft)
    {
        var front = Lighting.Depths.Blur(_front, width, height, soft);
        var lit = new float[front.Length];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                if (_cover[y * width + x] == 0) continue;
                var slope = new Vector3(At(x - 1, y) - At(x + 1, y), At(x, y - 1) - At(x, y + 1), 2);
                lit[y * width + x] = Vector3.Dot(Vector3.Normalize(slope), lamp);
            }
        return lit;

        float At(int x, int y) => front[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];
    }
}
