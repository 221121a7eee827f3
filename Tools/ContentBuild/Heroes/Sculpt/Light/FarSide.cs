using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The side of a whole figure that is turned away from the lamp: one shade runs over all that lies there.</summary>
/// <param name="face">where the middle of the figure is</param>
sealed class FarSide(GloryLight light, Vector2 face, NearLens lens, Raster raster)
{
    /// <summary>In centimetres: how far the shade reaches in from the outline, and over how much the figure's middle turns.</summary>
    const float Wide = 12, Turns = 6;

    readonly Vector2 _way = Vector2.Normalize(new(light.Toward.X, light.Toward.Y * .35f)) * Wide;

    readonly CoarseSheet _figure = new CoarseSheet(raster, pixel =>
        raster.Near[pixel] > 0 && raster.Forms[pixel]!.Part is not (FigurePart.Weapon or FigurePart.Ground) ? 1 : 0).Blurred(5 * lens.Size(1 / lens.Eye.Z));

    /// <summary>Whether a pixel lies beyond the middle, from 0 to 1. What the hero holds gleams there too.</summary>
    public float Beyond(int x, int pixel) => raster.Forms[pixel]!.Part switch
    {
        FigurePart.Ground => 0,
        FigurePart.Weapon => .5f,
        _ => 1,
    } * (1 - Vectors.Step(-Turns, Turns, (x - face.X) * MathF.Sign(light.Toward.X) / lens.Size(raster.Near[pixel])));

    /// <summary>Whether it lies in the shade along the outline, from 0 to 1.</summary>
    public float At(int x, int y, int pixel)
    {
        var size = lens.Size(raster.Near[pixel]);
        return Beyond(x, pixel) * (1 - Vectors.Step(.44f, .52f, _figure.At(x - _way.X * size, y - _way.Y * size)));
    }
}
