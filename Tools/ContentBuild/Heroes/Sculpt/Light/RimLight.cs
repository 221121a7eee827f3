using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Light from behind runs along the border of a form, on the side of the lamp: in one clean ribbon that ends in a point.</summary>
/// <param name="face">where it is brightest</param>
sealed class RimLight(GloryLight light, Vector2 face, NearLens lens, Raster raster)
{
    /// <summary>How far along the border a ribbon is looked at, in pixels.</summary>
    const int Reach = 60;

    public Sheet<float> Draw()
    {
        var (wide, high) = (raster.Width, raster.Height);
        var rims = new Sheet<float>(wide * high, isBlank: true);
        Fill(static _ => 1);
        // where little of a ribbon is left it grows thin, so that a scrap vanishes
        var whole = new CoarseSheet(raster, pixel => rims[pixel]).Blurred(Reach);
        Fill(pixel => Vectors.Step(.25f, .75f, whole.At(pixel % wide, pixel / wide) * 2 * Reach / MathF.Max(1, Wide(pixel))));
        SoftBorder.Draw(rims, wide, high, .4f, .62f);
        return rims;

        void Fill(Func<int, float> share) => Raster.Bands(high, (top, bottom) =>
        {
            for (var y = top; y < bottom; y++)
                for (var i = y * wide + raster.Filled(y).From; i < y * wide + raster.Filled(y).To; i++)
                    if (raster.Near[i] > 0) rims[i] = Rim(i, share);
        });
    }

    /// <summary>The further from the face, the thinner.</summary>
    float Wide(int pixel)
    {
        const float fades = 130;
        var size = lens.Size(raster.Near[pixel]);
        // a blade would be all light
        var wide = raster.Forms[pixel]!.Part == FigurePart.Weapon ? 1.3f : 2.6f;
        var off = new Vector2(pixel % raster.Width, pixel / raster.Width) - face;
        return size * wide * light.Rim * (1 - Vectors.Step(20, fades, off.Length() / size));
    }

    /// <summary>Strongest before what is far behind.</summary>
    float Rim(int pixel, Func<int, float> share)
    {
        // it swells only where the border looks at the lamp
        var normal = raster.Normals[pixel];
        var looks = Vectors.Step(.2f, .8f, normal.X * light.Toward.X - normal.Y * light.Toward.Y);
        if (looks <= 0) return 0;
        var (near, wide) = (raster.Near[pixel], Wide(pixel) * looks);
        if (wide <= 0 || Ends(wide) <= 0) return 0;
        wide *= share(pixel);
        var lit = Ends(wide);
        // fingers would be all light
        return lit > 0 && Ends(-wide) > 0 ? Ends(wide * .35f) : lit;

        float Ends(float away)
        {
            var (column, row) = ((int)(pixel % raster.Width + light.Toward.X * away), (int)(pixel / raster.Width + light.Toward.Y * away));
            if (column < 0 || row < 0 || column >= raster.Width || row >= raster.Height) return 0;
            var next = raster.Near[row * raster.Width + column];
            return next <= 0 ? 1 : Vectors.Step(14, 44, 1 / next - 1 / near);
        }
    }
}
