using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A lantern or a bulb lays one flat plane of its own colour on each limb within its reach.</summary>
/// <param name="at">where it burns</param>
sealed class FlameLight(Raster raster, NearLens lens, Vector3 at, SKColor color)
{
    /// <summary>In centimetres.</summary>
    const float Reach = 46;

    readonly Vector3 _bright = Vector3.Lerp(color.ToVector(), Vector3.One, .72f) * 1.14f, _glow = color.ToVector() * .07f;

    readonly BroadLight _limbs = new(raster, lens.Size(1 / (lens.Eye - at).Length()), pixel => raster.Forms[pixel]!.IsWorn ? 2.6f : 1.2f,
        pixel => Facing(raster, lens, at, pixel), static (_, facing) => Vectors.Step(-.04f, .04f, facing));

    /// <summary>Above 0 where it lights a surface; the further away that is, the more it has to look at the flame.</summary>
    static float Facing(Raster raster, NearLens lens, Vector3 at, int pixel)
    {
        var way = at - lens.Back(pixel % raster.Width, pixel / raster.Width, raster.Near[pixel]);
        return Vector3.Dot(raster.Normals[pixel].Unit(), way.Unit()) - .08f - .92f * way.LengthSquared() / (Reach * Reach);
    }

    /// <returns>from 0 to 1; things keep their own colours</returns>
    public float At(int x, int y)
    {
        var pixel = y * raster.Width + x;
        return raster.Forms[pixel] is { } form && (form.IsWorn || raster.Stuffs[pixel]!.Finish == Finish.Skin) && _limbs.At(x, y, form) is { } limb
            ? Vectors.Step(.46f, .54f, limb.Lit) : 0;
    }

    public Vector3 On(Vector3 color, float lit) => Vector3.Lerp(color, color * _bright + _glow, lit);
}
