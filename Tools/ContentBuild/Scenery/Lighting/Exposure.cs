/*
 * Relights a painted place from the foils that Tracing filled, so Expose has to run after the
 * painting. For each half-size pixel it sums sun, glow, spill and lamps, turns the sum into a
 * factor, the gain, and adjusts this by shadow, gloss and, where a Shell is set, SideLight. Put
 * stores the results as byte layers, which Lay stretches to the full screen and blends onto the
 * canvas.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>
/// Lights a place that has been painted in the colours of its shade. Where sun or lamps reach, things get their own colours back,
/// tinted by the light; the floor takes shadows and mirrors a little; what shines has a halo.
/// </summary>
static class Exposure
{
    static readonly Vector3 Shadow = new(.70f, .70f, .88f), Bulb = new(1, .93f, .8f);

    public static void Expose(this Stage s, Tracing traced)
    {
        var (surfaces, halo, around) = (traced.Surfaces.Read(), traced.Glow.Read(7, 7), traced.Glow.Read(56, 56));
        var (spill, lamps, mirror) = (traced.Spill.Read(20, 8), traced.Lamps.Read(), traced.Mirror.Read(2, 7));
        var shadows = s.Room ? traced.Shadows.Read(9, 5) : traced.Shadows.Read(1.6f, 1.2f);
        var shade = Vector(s.Light.Shade(s.Kind).Tint);
        var sun = s.Room ? default : Vector(s.Light.Sun) * s.Light.Sun.Alpha / 255f * 2.4f;
        // Squaring weakens dim lamps more than bright ones: .22 by day leaves about .05, .72 in
        // the evening .52, and 1 at night stays 1.
        var (on, depth) = (s.Light.Lamps * s.Light.Lamps, s.Room ? .8f : s.Light.Shadows);

        var side = traced.Shell is { } shell ? SideLight.Of(s, surfaces, shell) : null;

        // A blend can darken or brighten, but not both.
        var (darker, brighter, added) = (new byte[surfaces.Length], new byte[surfaces.Length], new byte[surfaces.Length]);
        for (var i = 0; i < surfaces.Length; i += 4)
        {
            var (takes, floor, sunny) = (surfaces[i] / 255f, surfaces[i + 1] / 255f, surfaces[i + 2] / 255f);
            var shadow = floor * shadows[i + 3] / 255f;
            // In rooms blue notes nearness instead of a turn to the sun, but there sun is zero and
            // the term drops out. What comes from the Lamps foil is not scaled by the hour.
            var light = sun * sunny * (1 - shadow) * Nearness(i / 4,
                s.MidX) + on * (At(around, i) * 1.9f + At(halo, i) * .8f + At(spill, i) * floor * 1.5f) + At(lamps, i) * 2.4f;
            var strength = MathF.Max(light.X, MathF.Max(light.Y, light.Z));
            var gain = Vector3.One;
            // The canvas already carries the tint of the shade, so dividing by it gives things
            // their own colours back. At full takes, a strength of 1 goes 63% of the way.
            if (strength > .001f) gain = Vector3.Lerp(gain, Vector3.Lerp(light / strength, Bulb, .3f) * 1.1f / shade, takes * (1 - MathF.Exp(-strength)));
            var gloss = floor * s.Gloss * mirror[i + 3] / 255f;
            gain *= Vector3.Lerp(Vector3.One, Shadow, shadow * depth) * (1 - gloss);
            // Where lamps shine, the window adds little.
            if (side != null) gain *= Vector3.Lerp(side[i / 4], Vector3.Min(side[i / 4], Vector3.One), (1 - MathF.Exp(-strength)) * .8f);
            Put(darker, i, gain);
            // ColorDodge divides the canvas by 1 minus the layer: a gain of 2 is stored as .5 and
            // doubles the colour, while a gain of 1 or less gives 0 and changes nothing.
            Put(brighter, i, Vector3.One - Vector3.One / Vector3.Max(gain, Vector3.One));
            Put(added, i, At(mirror, i) * floor * s.Gloss + on * (At(halo, i) * (.05f + .25f * takes) + At(around, i) * .1f));
        }
        // Plus comes last, so that mirror images and halos are not multiplied by the gain.
        Lay(s, darker, SKBlendMode.Modulate);
        Lay(s, brighter, SKBlendMode.ColorDodge);
        Lay(s, added, SKBlendMode.Plus);
    }

    /// <summary>A low sun is strongest round the middle of the horizon.</summary>
    static float Nearness(int pixel, float middle)
    {
        var (y, x) = Math.DivRem(pixel, Foil.Info.Width);
        var away = new Vector2((x / Foil.Size - middle) / 620, (y / Foil.Size - Stage.Horizon) / 330).LengthSquared();
        return 1.15f / (1 + away * away * 1.2f + away * .6f);
    }

    public static Vector3 Vector(SKColor color) => new Vector3(color.Red, color.Green, color.Blue) / 255;

    static Vector3 At(byte[] pixels, int i) => new Vector3(pixels[i], pixels[i + 1], pixels[i + 2]) / 255;

    static void Put(byte[] pixels, int i, Vector3 color)
    {
        color = Vector3.Min(color, Vector3.One) * 255 + new Vector3(.5f);
        (pixels[i], pixels[i + 1], pixels[i + 2], pixels[i + 3]) = ((byte)color.X, (byte)color.Y, (byte)color.Z, 255);
    }

    static void Lay(Stage s, byte[] pixels, SKBlendMode mode)
    {
        using var image = SKImage.FromPixelCopy(Foil.Info, pixels);
        using var paint = new SKPaint { BlendMode = mode };
        s.Canvas.DrawImage(image, SKRect.Create(Space.Width, Space.Height), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
