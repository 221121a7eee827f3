/*
 * Projects triangle meshes through a camera and keeps, at each pixel, the surface with the
 * greatest Z. The public Draw places the points once, then gives bands of rows to the private
 * Draw, which fills the triangles. Near is not cleared between calls, so a second Draw adds to the
 * same picture. With isDeep the other three buffers are empty and must not be indexed.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Finds for each pixel the nearest surface.</summary>
/// <param name="isDeep">keeps only how near it is, as a shadow needs no more</param>
sealed class Raster(int width, int height, bool isDeep)
{
    public const int Threads = 2;

    public int Width => width;
    public int Height => height;
    public float[] Near { get; } = new float[width * height];
    public Vector3[] Normals { get; } = isDeep ? [] : new Vector3[width * height];
    public Stuff?[] Stuffs { get; } = isDeep ? [] : new Stuff?[width * height];
    public Form?[] Forms { get; } = isDeep ? [] : new Form?[width * height];

    public void Draw(IReadOnlyList<Form> forms, Camera camera)
    {
        var placed = forms.Select(form => form.Points.Select(camera.See).ToArray()).ToArray();
        var reach = placed.Select(points => (Top: points.Min(point => point.Y), Bottom: points.Max(point => point.Y))).ToArray();
        Bands(height, (top, bottom) =>
        {
            for (var i = 0; i < forms.Count; i++)
                if (reach[i].Bottom >= top && reach[i].Top <= bottom) Draw(forms[i], placed[i], top, bottom);
        });
    }

    /// <summary>
    /// Bottom is exclusive: height 130 gives 0 to 64, 64 to 128 and 128 to 130, and height 0 gives
    /// no band. Bands run at the same time, so paint may write only to its own rows; that is why
    /// Draw needs no lock.
    /// </summary>
    public static void Bands(int height, Action<int, int> paint)
    {
        const int rows = 64;
        Parallel.For(0, (height + rows - 1) / rows, new() { MaxDegreeOfParallelism = Threads }, i => paint(i * rows, Math.Min(height, (i + 1) * rows)));
    }

    public static SKImage Image(int width, int height, SKColor[] pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = pixels };
        return SKImage.FromBitmap(bitmap);
    }

    void Draw(Form form, Vector3[] placed, int top, int bottom)
    {
        var corners = form.Corners;
        for (var i = 0; i < corners.Count; i += 3)
        {
            var (ia, ib, ic) = (corners[i], corners[i + 1], corners[i + 2]);
            var (a, b, c) = (placed[ia], placed[ib], placed[ic]);
            // A pixel counts by its centre: corners from Y 10.2 to 12.4 give rows 10 and 11, whose
            // centres are 10.5 and 11.5.
            var first = Math.Max(top, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - .5f));
            var last = Math.Min(bottom - 1, (int)MathF.Floor(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - .5f));
            if (first > last) continue;
            var left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(a.X, MathF.Min(b.X, c.X)) - .5f));
            var right = Math.Min(width - 1, (int)MathF.Floor(MathF.Max(a.X, MathF.Max(b.X, c.X)) - .5f));
            var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (left > right || MathF.Abs(area) < 1e-6f) continue;
            // Both windings are drawn; turned lets one test serve for the two, and flips the
            // normals where the area is positive.
            var turned = area > 0 ? -1 : 1;
            for (var y = first; y <= last; y++)
            {
                var (ay, by, cy) = (a.Y - (y + .5f), b.Y - (y + .5f), c.Y - (y + .5f));
                for (var x = left; x <= right; x++)
                {
                    var px = x + .5f;
                    // most places lie outside, which is known before anything is divided
                    var (u, v) = ((b.X - px) * cy - by * (c.X - px), (c.X - px) * ay - cy * (a.X - px));
                    if (u * turned > 0 || v * turned > 0) continue;
                    (u, v) = (u / area, v / area);
                    var w = 1 - u - v;
                    if (w < 0) continue;
                    var near = u * a.Z + v * b.Z + w * c.Z;
                    var at = y * width + x;
                    // On a tie the form drawn first stays, so the order of the list matters. Near
                    // starts at 0, so what passes can be divided by.
                    if (near <= Near[at]) continue;
                    Near[at] = near;
                    if (isDeep) continue;
                    (u, v, w) = (u * a.Z / near, v * b.Z / near, w * c.Z / near);
                    // The weights now allow for perspective: with Z .02 and .01 at equal weights,
                    // near is .015 and they become 2/3 and 1/3, leaning to the nearer corner.
                    Stuffs[at] = form.Look(form.Marks[ia] * u + form.Marks[ib] * v + form.Marks[ic] * w);
                    Normals[at] = (form.Normals[ia] * u + form.Normals[ib] * v + form.Normals[ic] * w) * turned;
                    Forms[at] = form;
                }
            }
        }
    }
}
