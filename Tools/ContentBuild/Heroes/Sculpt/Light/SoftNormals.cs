using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Evens out small dents, so that light and shade meet in one long border without specks beside it.</summary>
static class SoftNormals
{
    /// <summary>How far a place looks round, in pixels.</summary>
    const int Reach = 8;

    public static void Draw(Raster raster)
    {
        var (wide, high) = (raster.Width, raster.Height);
        using var across = new Sheet<Vector3>(wide * high);
        foreach (var (from, to, step) in new[] { (raster.Normals, across, 1), (across, raster.Normals, wide) })
            Raster.Bands(high, (top, bottom) =>
            {
                for (var y = top; y < bottom; y++)
                    for (var x = 0; x < wide; x++)
                        if (raster.Forms[y * wide + x] is { } form)
                            to[y * wide + x] = Mean(from, y * wide + x, step, form, step == 1 ? x : y, step == 1 ? wide : high);
            });

        Vector3 Mean(Sheet<Vector3> normals, int pixel, int step, Form form, int place, int count)
        {
            var (own, sum) = (normals[pixel], normals[pixel]);
            // ground edges stay sharp
            var isSoft = raster.Stuffs[pixel]!.Finish is Finish.Cloth or Finish.Silk or Finish.Skin;
            for (var off = -Reach; off <= Reach; off++)
            {
                if (off == 0 || place + off < 0 || place + off >= count) continue;
                var other = pixel + off * step;
                if (!raster.Forms.IsSame(pixel, other) && !(isSoft && raster.Forms[other]?.Group == form.Group)) continue;
                var normal = normals[other];
                if (Vector3.Dot(normal, own) > .2f) sum += normal * (1 - MathF.Abs(off) / (Reach + 1f));
            }
            return sum.Unit();
        }
    }
}
