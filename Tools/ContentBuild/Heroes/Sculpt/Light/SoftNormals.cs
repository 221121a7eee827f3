/*
 * Replaces the raster's normals, in place, by weighted means of their surroundings. Draw first
 * treats a coarse grid, each second pixel of each second row: one pass blends along the rows into
 * a spare sheet, the next along the columns back into the raster. A last pass fills the pixels in
 * between from that grid. Form, group and direction decide which neighbours count, so that borders
 * are not smeared.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Evens out small dents, so that light and shade meet in one long border without specks beside it.</summary>
static class SoftNormals
{
    /// <summary>How far a place looks round, in pixels. Every other one is looked at, and looks itself.</summary>
    const int Reach = 8, Step = 2;

    /// <summary>
    /// Shares fall from 7/9 at two pixels to 1/9 at eight. The middle has 0 because Mean starts its
    /// sum with the pixel's own normal, which would else count twice.
    /// </summary>
    static readonly float[] _shares = [.. Enumerable.Range(-Reach, 2 * Reach + 1).Select(static off => off == 0 ? 0 : 1 - MathF.Abs(off) / (Reach + 1f))];

    public static void Draw(Raster raster)
    {
        var (wide, high) = (raster.Width, raster.Height);
        using var across = new Sheet<Vector3>(wide * high);
        // Neither pass writes to the sheet it reads, so no band meets half-blended values. The
        // spare sheet starts unfilled, but Mean skips places without a form.
        foreach (var (from, to, step) in new[] { (raster.Normals, across, 1), (across, raster.Normals, wide) })
            Raster.Bands(high, (top, bottom) =>
            {
                var normals = from.From(0);
                var forms = raster.Forms.Numbers(0);
                for (var y = top; y < bottom; y += Step)
                    for (var x = raster.Filled(y).From / Step * Step; x < raster.Filled(y).To; x += Step)
                        if (forms[y * wide + x] > 0)
                            to[y * wide + x] = Mean(normals, forms, y * wide + x, step, step == 1 ? x : y, step == 1 ? wide : high);
            });
        // This writes only where x or y is odd and reads normals of neighbours only where both are
        // even, so the order of the bands does not matter.
        Raster.Bands(high, (top, bottom) =>
        {
            var normals = raster.Normals.From(0);
            var forms = raster.Forms.Numbers(0);
            for (var y = top; y < bottom; y++)
                for (var x = raster.Filled(y).From; x < raster.Filled(y).To; x++)
                    if ((x | y) % Step != 0 && forms[y * wide + x] > 0) Between(normals, forms, x, y);
        });

        Vector3 Mean(Span<Vector3> normals, Span<ushort> forms, int pixel, int step, int place, int count)
        {
            var (own, sum, form) = (normals[pixel], normals[pixel], forms[pixel]);
            for (var off = -Reach; off <= Reach; off += Step)
            {
                // Without this check a pass along a row would run on into the row above or below.
                if (off == 0 || place + off < 0 || place + off >= count) continue;
                var other = pixel + off * step;
                if (forms[other] != form && !GoesOn(pixel, other)) continue;
                var normal = normals[other];
                if (Vector3.Dot(normal, own) > .2f) sum += normal * _shares[off + Reach];
            }
            return sum.Unit();
        }

        // ground edges stay sharp
        bool GoesOn(int pixel, int other) => raster.Forms[other] is { } form && form.Group == raster.Forms[pixel]!.Group
            && raster.Stuffs[pixel]!.Finish is Finish.Cloth or Finish.Silk or Finish.Skin;

        void Between(Span<Vector3> normals, Span<ushort> forms, int x, int y)
        {
            // At (5, 4) it takes columns 4 and 6 of row 4, at (5, 5) the four corners. If none
            // fits, the pixel keeps its normal.
            var (pixel, sum) = (y * wide + x, Vector3.Zero);
            for (var row = y / Step * Step; row <= y + y % Step && row < high; row += Step)
                for (var column = x / Step * Step; column <= x + x % Step && column < wide; column += Step)
                    if (forms[row * wide + column] == forms[pixel] && Vector3.Dot(normals[row * wide + column], normals[pixel]) > .2f)
                        sum += normals[row * wide + column];
            if (sum != Vector3.Zero) normals[pixel] = sum.Unit();
        }
    }
}
