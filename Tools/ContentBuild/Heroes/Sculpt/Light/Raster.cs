using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is kept of a pixel's surface: for a shadow only how near it is, for an outline also to which form it belongs.</summary>
enum RasterDetail { Depth, Outline, Full }

/// <summary>Finds for each pixel the nearest surface.</summary>
sealed class Raster(int width, int height, RasterDetail detail) : IDisposable
{
    public const int Threads = 2;

    /// <summary>Of a band, which one thread works on.</summary>
    const int Rows = 64;

    static readonly Vector<float> _lanes = Vector.ConvertToSingle(Vector<int>.Indices);

    public int Width => width;
    public int Height => height;
    public Sheet<float> Near { get; } = new(width * height, isBlank: true);

    /// <summary>Only where there is a form.</summary>
    public Sheet<Vector3> Normals { get; } = new(detail == RasterDetail.Full ? width * height : 0);
    public Labels<Stuff> Stuffs { get; } = new(detail == RasterDetail.Full ? width * height : 0);
    public Labels<Form> Forms { get; } = new(detail == RasterDetail.Depth ? 0 : width * height);

    /// <summary>From where to where a row may hold something; the end is the first column beyond it.</summary>
    public (int From, int To) Filled(int y) => _filled[y];

    readonly (int From, int To)[] _filled = new (int, int)[height];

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
            var band = triangles[top / Rows];
            using var nearest = new Sheet<int>(detail == RasterDetail.Depth ? 0 : (bottom - top) * width, isBlank: true);
            for (var i = 0; i < band.Count; i++) Draw(forms[band[i].Form].Corners, placed[band[i].Form], band[i].Triangle, top, bottom, nearest, i + 1);
            if (detail == RasterDetail.Depth) return;
            // what a surface is made of is worked out last, as most of them are hidden
            for (var y = top; y < bottom; y++) Find(forms, placed, band, nearest.From((y - top) * width)[..width], y);
        });
    }

    /// <summary>The triangles of each band, as most of them lie in one alone.</summary>
    List<(int Form, int Triangle)>[] Sorted(IReadOnlyList<Form> forms, Vector3[][] placed)
    {
        var count = (height + Rows - 1) / Rows;
        var usual = forms.Sum(static form => form.Corners.Count) / 3 / count;
        List<(int, int)>[] bands = [.. Enumerable.Range(0, count).Select(_ => new List<(int, int)>(usual))];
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

    public static SKImage Image(int width, int height, SKColor[] pixels) =>
        SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul), MemoryMarshal.AsBytes<SKColor>(pixels));

    /// <summary>A picture of what it has found, with nothing where there is no form.</summary>
    /// <param name="finer">pixels of this for one of the picture</param>
    /// <param name="color">by the number of a pixel</param>
    public SKImage Image(int finer, Func<int, SKColor> color)
    {
        var (wide, high) = (width / finer, height / finer);
        var pixels = new SKColor[wide * high];
        for (var y = 0; y < high; y++)
        {
            var (from, to) = _filled[y * finer];
            for (var x = from / finer; x * finer < to && x < wide; x++)
                if (Forms[y * finer * width + x * finer] != null) pixels[y * wide + x] = color(y * finer * width + x * finer);
        }
        return Image(wide, high, pixels);
    }

    /// <param name="nearest">the number of the triangle that each pixel of the band shows</param>
    void Draw(List<int> corners, Vector3[] placed, int triangle, int top, int bottom, Sheet<int> nearest, int number)
    {
        var (a, b, c) = (placed[corners[triangle]], placed[corners[triangle + 1]], placed[corners[triangle + 2]]);
        var first = Math.Max(top, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - .5f));
        var last = Math.Min(bottom - 1, (int)MathF.Floor(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - .5f));
        if (first > last) return;
        var left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(a.X, MathF.Min(b.X, c.X)) - .5f));
        var right = Math.Min(width - 1, (int)MathF.Floor(MathF.Max(a.X, MathF.Max(b.X, c.X)) - .5f));
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (left > right || MathF.Abs(area) < 1e-6f) return;
        var part = 1 / area;
        // how much the shares of two corners change along a row
        var (acrossU, acrossV) = (_lanes * ((b.Y - c.Y) * part), _lanes * ((c.Y - a.Y) * part));
        var (depth, depthU, depthV) = (new Vector<float>(c.Z), a.Z - c.Z, b.Z - c.Z);
        for (var y = first; y <= last; y++)
        {
            var (ay, by, cy) = ((a.Y - (y + .5f)) * part, (b.Y - (y + .5f)) * part, (c.Y - (y + .5f)) * part);
            for (var x = left; x <= right; x += Vector<float>.Count)
            {
                // several pixels at once, and none beyond the end of the row
                var from = Math.Min(x, width - Vector<float>.Count);
                var (ax, bx, cx) = (a.X - (from + .5f), b.X - (from + .5f), c.X - (from + .5f));
                var (u, v) = (new Vector<float>(bx * cy - cx * by) + acrossU, new Vector<float>(cx * ay - ax * cy) + acrossV);
                var near = depth + u * depthU + v * depthV;
                ref var at = ref Near[y * width + from];
                var known = Vector.LoadUnsafe(ref at);
                var within = Vector.GreaterThanOrEqual(Vector.Min(u, Vector.Min(v, Vector<float>.One - u - v)), Vector<float>.Zero)
                    & Vector.GreaterThan(near, known);
                if (within == Vector<int>.Zero) continue;
                Vector.ConditionalSelect(within, near, known).StoreUnsafe(ref at);
                if (detail == RasterDetail.Depth) continue;
                ref var numbers = ref nearest[(y - top) * width + from];
                Vector.ConditionalSelect(within, new Vector<int>(number), Vector.LoadUnsafe(ref numbers)).StoreUnsafe(ref numbers);
            }
        }
    }

    /// <summary>Works out what a row shows.</summary>
    /// <param name="nearest">the number of each pixel's triangle</param>
    void Find(IReadOnlyList<Form> forms, Vector3[][] placed, List<(int Form, int Triangle)> triangles, Span<int> nearest, int y)
    {
        _filled[y] = (Math.Max(0, nearest.IndexOfAnyExcept(0)), nearest.LastIndexOfAnyExcept(0) + 1);
        for (int x = _filled[y].From, end; x < _filled[y].To; x = end)
        {
            for (end = x + 1; end < _filled[y].To && nearest[end] == nearest[x];) end++;
            if (nearest[x] == 0) continue;
            var (number, triangle) = triangles[nearest[x] - 1];
            var (form, points) = (forms[number], placed[number]);
            if (detail == RasterDetail.Outline)
            {
                for (; x < end; x++) Forms.Set(y * width + x, form);
                continue;
            }
            var (first, second, third) = (form.Corners[triangle], form.Corners[triangle + 1], form.Corners[triangle + 2]);
            var (a, b, c) = (points[first], points[second], points[third]);
            var (ay, by, cy) = (a.Y - (y + .5f), b.Y - (y + .5f), c.Y - (y + .5f));
            var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            // it may be seen from behind
            var side = area > 0 ? -1 : 1;
            for (; x < end; x++)
            {
                var (ax, bx, cx) = (a.X - (x + .5f), b.X - (x + .5f), c.X - (x + .5f));
                var (u, v) = ((bx * cy - cx * by) / area, (cx * ay - ax * cy) / area);
                var w = 1 - u - v;
                var shares = new Vector3(u * a.Z, v * b.Z, w * c.Z) / (u * a.Z + v * b.Z + w * c.Z);
                var pixel = y * width + x;
                Forms.Set(pixel, form);
                Stuffs.Set(pixel, form.Look(Between(CollectionsMarshal.AsSpan(form.Marks))));
                Normals[pixel] = Between(form.Normals) * side;

                Vector3 Between(ReadOnlySpan<Vector3> corners) => corners[first] * shares.X + corners[second] * shares.Y + corners[third] * shares.Z;
            }
        }
    }
}
