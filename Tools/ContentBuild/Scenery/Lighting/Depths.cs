using System.Numerics;

namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>How near everything is that is seen of a room, as a share of <see cref="Nearest"/>; this grows evenly along every plane.</summary>
sealed class Depths
{
    /// <summary>What is noted of planes whose distance follows from where they are seen.</summary>
    public const byte Wall = 0, Ceiling = 1;

    /// <summary>What is nearer counts as if it stood there.</summary>
    const float Nearest = 450;

    static int Width => Foil.Info.Width;
    static int Height => Foil.Info.Height;

    /// <summary>A spiral of neighbours.</summary>
    static readonly (int X, int Y)[] Around = [.. Enumerable.Range(0, 14).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * 2.4f);
        return ((int)(cos * (3 + i * 1.5f)), (int)(sin * (3 + i * 1.5f)));
    })];

    readonly float[] _near = new float[Width * Height];
    readonly float _middle;

    /// <param name="middle">the vanishing point</param>
    public Depths(byte[] surfaces, float middle, Shell shell)
    {
        _middle = middle;
        for (var i = 0; i < _near.Length; i++)
        {
            var (y, x) = Math.DivRem(i, Width);
            var (aside, below) = (x / Foil.Size - middle, y / Foil.Size - Stage.Horizon);
            _near[i] = surfaces[i * 4 + 1] > 8 ? Nearest * MathF.Max(1, below) / (Stage.Eye * Stage.Focus) : surfaces[i * 4 + 2] switch
            {
                Wall => Nearest * MathF.Abs(aside) / (shell.Half * Stage.Focus),
                Ceiling => Nearest * MathF.Abs(below) / ((shell.Height - Stage.Eye) * Stage.Focus),
                var code => code / 255f,
            };
        }
    }

    /// <summary>What a surface at this distance is noted as.</summary>
    public static byte Code(float z) => (byte)Math.Clamp(Nearest / MathF.Max(1, z) * 255, Ceiling + 1, 255);

    public Vector3 Point(int pixel)
    {
        var (y, x) = Math.DivRem(pixel, Width);
        var z = Nearest / MathF.Max(.1f, _near[pixel]);
        return new((x / Foil.Size - _middle) * z / Stage.Focus, Stage.Eye - (y / Foil.Size - Stage.Horizon) * z / Stage.Focus, z);
    }

    /// <summary>Whether something stands at a point, or closely before it.</summary>
    public bool Covers(Vector3 p, float slack, float thickness)
    {
        var x = (int)((_middle + p.X * Stage.Focus / p.Z) * Foil.Size);
        var y = (int)((Stage.Horizon + (Stage.Eye - p.Y) * Stage.Focus / p.Z) * Foil.Size);
        if ((uint)x >= Width || (uint)y >= Height) return false;
        var before = p.Z - Nearest / MathF.Max(.1f, _near[y * Width + x]);
        return before > slack && before < thickness;
    }

    /// <summary>How closely each pixel is surrounded by what is nearer, 0 to 1: in corners, below boards, and behind whatever stands before a wall.</summary>
    public float[] Hollows()
    {
        var hollows = new float[_near.Length];
        for (var i = 0; i < hollows.Length; i++)
        {
            var (y, x) = Math.DivRem(i, Width);
            foreach (var (dx, dy) in Around)
            {
                // on a plane, two opposite neighbours are as near as what lies between them
                var rise = (Near(x + dx, y + dy) + Near(x - dx, y - dy)) / 2 - _near[i];
                if (rise > 0) hollows[i] += (1 - MathF.Exp(-rise / .006f)) / (1 + rise * rise / .0025f) / Around.Length;
            }
        }
        return Blur(Blur(hollows, 2), 2);

        float Near(int x, int y) => _near[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];
    }

    public static float[] Blur(float[] values, int radius) => Blur(values, Width, Height, radius);

    public static float[] Blur(float[] values, int width, int height, int radius) =>
        Along(Along(values, width, height, 1, width, radius), height, width, width, 1, radius);

    static float[] Along(float[] values, int length, int lines, int step, int next, int radius)
    {
        var blurred = new float[values.Length];
        for (var line = 0; line < lines; line++)
        {
            var start = line * next;
            var sum = 0f;
            for (var i = -radius; i <= radius; i++) sum += values[start + Math.Clamp(i, 0, length - 1) * step];
            for (var i = 0; i < length; i++)
            {
                blurred[start + i * step] = sum / (radius * 2 + 1);
                sum += values[start + Math.Min(i + radius + 1, length - 1) * step] - values[start + Math.Max(i - radius, 0) * step];
            }
        }
        return blurred;
    }
}
