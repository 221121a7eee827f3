using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Finds for each pixel the nearest surface.</summary>
/// <param name="isDeep">keeps only how near it is, as a shadow needs no more</param>
sealed class Raster(int width, int height, bool isDeep) : IDisposable
{
    public const int Threads = 2;

    /// <summary>Of a band, which one thread works on.</summary>
    const int Rows = 64;

    static readonly Vector<float> _lanes = Vector.ConvertToSingle(Vector<int>.Indices);

    public int Width => width;
    public int Height => height;
    public Sheet<float> Near { get; } = new(width * height, isBlank: true);

    /// <summary>Only where there is a form.</summary>
    public Sheet<Vector3> Normals { get; } = new(isDeep ? 0 : width * height);
    public Labels<Stuff> Stuffs { get; } = new(isDeep ? 0 : width * height);
    public Labels<Form> Forms { get; } = new(isDeep ? 0 : width * height);

    public void Dispose()
    {
        foreach (IDisposable sheet in new IDisposable[] { Near, Normals, Stuffs, Forms }) sheet.Dispose();
    }

    public void Draw(IReadOnlyList<Form> forms, Camera camera)
    {
        var placed = forms.Select(form => form.Points.Select(camera.See).ToArray()).ToArray();
        var triangles = Sorted(forms, placed);
        Bands(height, (top, bottom) =>
        {
            // what a surface is made of is worked out last, as most of them are hidden
            foreach (var isFound in isDeep ? [false] : new[] { false, true })
                foreach (var (form, triangle) in triangles[top / Rows]) Draw(forms[form], placed[form], triangle, top, bottom, isFound);
        });
    }

    /// <summary>The triangles of each band, as most of them lie in one alone.</summary>
    List<(int Form, int Triangle)>[] Sorted(IReadOnlyList<Form> forms, Vector3[][] placed)
    {
        List<(int, int)>[] bands = [.. Enumerable.Range(0, (height + Rows - 1) / Rows).Select(static _ => new List<(int, int)>())];
        for (var form = 0; form < forms.Count; form++)
        {
            var (corners, points) = (forms[form].Corners, placed[form]);
            for (var i = 0; i < corners.Count; i += 3)
            {
                var (a, b, c) = (points[corners[i]].Y, points[corners[i + 1]].Y, points[corners[i + 2]].Y);
                var first = (int)MathF.Ceiling(MathF.Max(0, MathF.Min(a, MathF.Min(b, c)) - .5f));
                var last = (int)MathF.Floor(MathF.Min(height - 1, MathF.Max(a, MathF.Max(b, c)) - .5f));
                // many are too small to cover the middle of a pixel
                for (var band = first / Rows; first <= last && band <= last / Rows; band++) bands[band].Add((form, i));
            }
        }
        return bands;
    }

    public static void Bands(int height, Action<int, int> paint) => Parallel.For(0, (height + Rows - 1) / Rows, new() { MaxDegreeOfParallelism = Threads },
        i => paint(i * Rows, Math.Min(height, (i + 1) * Rows)));

    public static SKImage Image(int width, int height, SKColor[] pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = pixels };
        return SKImage.FromBitmap(bitmap);
    }

    /// <param name="isFound">whether it is known by now how near the nearest surface is</param>
    void Draw(Form form, Vector3[] placed, int triangle, int top, int bottom, bool isFound)
    {
        var corners = form.Corners;
        var (a, b, c) = (placed[corners[triangle]], placed[corners[triangle + 1]], placed[corners[triangle + 2]]);
        var first = Math.Max(top, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - .5f));
        var last = Math.Min(bottom - 1, (int)MathF.Floor(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - .5f));
        if (first > last) return;
        var left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(a.X, MathF.Min(b.X, c.X)) - .5f));
        var right = Math.Min(width - 1, (int)MathF.Floor(MathF.Max(a.X, MathF.Max(b.X, c.X)) - .5f));
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (left > right || MathF.Abs(area) < 1e-6f) return;
        for (var y = first; y <= last; y++)
        {
            var (ay, by, cy) = (a.Y - (y + .5f), b.Y - (y + .5f), c.Y - (y + .5f));
            for (var x = left; x <= right; x += Vector<float>.Count)
            {
                // several pixels at once, and none beyond the end of the row
                var from = Math.Min(x, width - Vector<float>.Count);
                var px = new Vector<float>(from + .5f) + _lanes;
                var (ax, bx, cx) = (new Vector<float>(a.X) - px, new Vector<float>(b.X) - px, new Vector<float>(c.X) - px);
                var (u, v) = ((bx * cy - cx * by) / area, (cx * ay - ax * cy) / area);
                var w = Vector<float>.One - u - v;
                var near = u * a.Z + v * b.Z + w * c.Z;
                var at = Near.From(y * width + from);
                var known = new Vector<float>(at);
                var within = Vector.GreaterThanOrEqual(Vector.Min(u, Vector.Min(v, w)), Vector<float>.Zero)
                    & (isFound ? Vector.Equals(near, known) : Vector.GreaterThan(near, known));
                if (within == Vector<int>.Zero) continue;
                if (!isFound) Vector.ConditionalSelect(within, near, known).CopyTo(at);
                else
                    for (var lane = 0; lane < Vector<float>.Count; lane++)
                        if (within[lane] != 0 && y * width + from + lane is var pixel && Forms[pixel] == null)
                            Find(form, triangle, pixel, new Vector3(u[lane] * a.Z, v[lane] * b.Z, w[lane] * c.Z) / near[lane], area > 0 ? -1 : 1);
            }
        }
    }

    /// <param name="shares">of the triangle's corners</param>
    /// <param name="side">-1 where it is seen from behind</param>
    void Find(Form form, int triangle, int pixel, Vector3 shares, int side)
    {
        var (a, b, c) = (form.Corners[triangle], form.Corners[triangle + 1], form.Corners[triangle + 2]);
        Forms.Set(pixel, form);
        Stuffs.Set(pixel, form.Look(Between(CollectionsMarshal.AsSpan(form.Marks))));
        Normals[pixel] = Between(form.Normals) * side;

        Vector3 Between(ReadOnlySpan<Vector3> corners) => corners[a] * shares.X + corners[b] * shares.Y + corners[c] * shares.Z;
    }
}
