using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Light from behind runs along the border of a form, on the side of the lamp: in one clean line that ends in a point.</summary>
/// <param name="face">where it is brightest</param>
sealed class RimLight(GloryLight light, Vector2 face, NearLens lens, Raster raster)
{
    public Sheet<float> Draw()
    {
        var (wide, high) = (raster.Width, raster.Height);
        var rims = new Sheet<float>(wide * high, isBlank: true);
        Raster.Bands(high, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
                for (var x = raster.Filled(y).From; x < raster.Filled(y).To; x++)
                    if (raster.Near[y * wide + x] > 0) rims[y * wide + x] = Rim(x, y);
        });
        SoftBorder.Draw(rims, wide, high, .4f, .62f);
        return rims;
    }

    /// <summary>The further from the face, the thinner.</summary>
    float Wide(int x, int y)
    {
        const float fades = 130;
        var pixel = y * raster.Width + x;
        var size = lens.Size(raster.Near[pixel]);
        // a blade would be all light
        var wide = raster.Forms[pixel]!.Part == FigurePart.Weapon ? 1.3f : 2.6f;
        return size * wide * light.Rim * (1 - Vectors.Step(20, fades, (new Vector2(x, y) - face).Length() / size));
    }

    /// <summary>Strongest before what is far behind.</summary>
    float Rim(int x, int y)
    {
        // it swells only where the border looks at the lamp
        var normal = raster.Normals[y * raster.Width + x];
        var looks = Vectors.Step(.2f, .8f, normal.X * light.Toward.X - normal.Y * light.Toward.Y);
        if (looks <= 0) return 0;
        var (near, wide) = (raster.Near[y * raster.Width + x], Wide(x, y) * looks);
        if (wide <= 0) return 0;
        var lit = Ends(wide);
        // fingers would be all light
        return lit > 0 && Ends(-wide) > 0 ? Ends(wide * .35f) : lit;

        float Ends(float away)
        {
            var (column, row) = ((int)(x + light.Toward.X * away), (int)(y + light.Toward.Y * away));
            if (column < 0 || row < 0 || column >= raster.Width || row >= raster.Height) return 0;
            var next = raster.Near[row * raster.Width + column];
            return next <= 0 ? 1 : Vectors.Step(14, 44, 1 / next - 1 / near);
        }
    }
}
