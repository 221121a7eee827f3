using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Light from behind runs along the border of a form, on the side of the lamp: in a thin line that swells where the form looks at it, and ends in a point.
/// </summary>
/// <param name="face">where it is brightest</param>
sealed class RimLight(GloryLight light, Vector2 face, NearLens lens, Raster raster)
{
    public Sheet<float> Draw()
    {
        var (wide, high) = (raster.Width, raster.Height);
        var free = Free();
        var rims = new Sheet<float>(wide * high, isBlank: true);
        Raster.Bands(high, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
                for (var x = raster.Filled(y).From; x < raster.Filled(y).To; x++)
                    if (raster.Near[y * wide + x] > 0) rims[y * wide + x] = Rim(x, y, free.At(x, y));
        });
        SoftBorder.Draw(rims, wide, high, .4f, .62f);
        return rims;
    }

    /// <summary>How much of the border around a place is free: it runs out towards whatever covers it.</summary>
    CoarseSheet Free()
    {
        var around = 3.5f * lens.Scale;
        var all = new CoarseSheet(raster, pixel => Border(pixel) is var (free, covered) ? free + covered : 0).Blurred(around);
        return new CoarseSheet(raster, pixel => Border(pixel).Free).Blurred(around).With((place, free) => free / MathF.Max(all[place], 1e-4f));

        (float Free, float Covered) Border(int pixel)
        {
            var (x, y) = (pixel % raster.Width, pixel / raster.Width);
            if (raster.Near[pixel] <= 0 || Next(x, y, Wide(x, y)) is not { } next) return default;
            return (Ends(next, raster.Near[pixel]), next > 0 && 1 / raster.Near[pixel] - 1 / next > 2 ? 1 : 0);
        }
    }

    /// <summary>The further from the face, the thinner.</summary>
    float Wide(int x, int y)
    {
        const float fades = 130;
        var pixel = y * raster.Width + x;
        var size = lens.Size(raster.Near[pixel]);
        // a blade would be all light
        var wide = raster.Forms[pixel]!.Part == FigurePart.Weapon ? .8f : 1.3f;
        return size * wide * light.Rim * (1 - Vectors.Step(20, fades, (new Vector2(x, y) - face).Length() / size));
    }

    /// <summary>Strongest before what is far behind.</summary>
    float Rim(int x, int y, float free)
    {
        // it swells only where the border looks at the lamp
        var normal = raster.Normals[y * raster.Width + x];
        var looks = Vectors.Step(.15f, .9f, normal.X * light.Toward.X - normal.Y * light.Toward.Y) * Vectors.Step(.5f, .9f, free);
        if (looks <= 0) return 0;
        var (near, wide) = (raster.Near[y * raster.Width + x], Wide(x, y) * looks);
        if (wide <= 0) return 0;
        var lit = Ends(Next(x, y, wide), near);
        // fingers would be all light
        return lit > 0 && Ends(Next(x, y, -wide), near) > 0 ? Ends(Next(x, y, wide * .35f), near) : lit;
    }

    /// <summary>How near that is which one sees so far towards the lamp: 0 is nothing, and beyond the picture is none.</summary>
    float? Next(int x, int y, float away)
    {
        var (column, row) = ((int)(x + light.Toward.X * away), (int)(y + light.Toward.Y * away));
        return column < 0 || row < 0 || column >= raster.Width || row >= raster.Height ? null : raster.Near[row * raster.Width + column];
    }

    static float Ends(float? next, float near) => next switch { null => 0, <= 0 => 1, { } far => Vectors.Step(14, 44, 1 / far - 1 / near) };
}
