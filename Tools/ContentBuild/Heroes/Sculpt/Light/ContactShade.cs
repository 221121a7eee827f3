using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skin and what it touches darken each other along their border; without that nothing seems to be held.</summary>
sealed class ContactShade(Raster raster, NearLens lens, Vector3 toward, Func<Stuff, bool> isBare)
{
    /// <summary>In centimetres: how far the shade reaches, and how far something has to be before what it darkens.</summary>
    const float Reach = 2.1f, Least = .12f, Raised = .7f, Most = 5;

    static readonly Vector2[] _disk =
        [.. Enumerable.Range(0, 40).Select(i => new Vector2(MathF.Cos(i * 2.4f), MathF.Sin(i * 2.4f)) * MathF.Sqrt((i + .5f) / 40))];

    /// <summary>Above 0 where skin is near.</summary>
    readonly CoarseSheet _near =
        new CoarseSheet(raster, pixel => raster.Stuffs[pixel] is { } stuff && isBare(stuff) ? 1 : 0).Blurred(lens.Size(.01f) * Reach * 2);

    /// <summary>To the lamp, as shade falls away from it.</summary>
    readonly Vector2 _aside = new Vector2(toward.X, -toward.Y) * .6f / MathF.Max(.1f, new Vector2(toward.X, toward.Y).Length());

    /// <summary>From 0 to 1.</summary>
    public float At(int x, int y)
    {
        if (_near.At(x, y) <= 0) return 0;
        var pixel = y * raster.Width + x;
        var (near, isSkin, covered) = (raster.Near[pixel], isBare(raster.Stuffs[pixel]!), 0);
        var (point, normal, reach) = (lens.Back(x, y, near), raster.Normals[pixel].Unit(), lens.Size(near) * Reach);
        foreach (var off in _disk)
        {
            var (column, row) = ((int)(x + (off.X + _aside.X) * reach), (int)(y + (off.Y + _aside.Y) * reach));
            if (column < 0 || row < 0 || column >= raster.Width || row >= raster.Height) continue;
            var other = row * raster.Width + column;
            if (raster.Stuffs[other] is not { } stuff || !isSkin && !isBare(stuff) || raster.Forms.IsSame(pixel, other)
                || 1 / near - 1 / raster.Near[other] is <= Least or >= Most) continue;
            // fingers that lie side by side are one plane, and a round arm does not shade itself
            if (isBare(stuff) != isSkin || Vector3.Dot(lens.Back(column, row, raster.Near[other]) - point, normal) > Raised) covered++;
        }
        return Vectors.Step(.16f, .42f, covered / (float)_disk.Length);
    }
}
