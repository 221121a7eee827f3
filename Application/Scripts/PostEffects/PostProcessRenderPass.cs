/*
 * Turns the settings of a VolumeController into an image filter for a camera. The controller is
 * kept between calls, and so is the filter, together with the values it was made from.
 */
using Pelso.Engine.Drawing;

namespace Pelso.PostEffects;

/// <summary>Runs the effect that the controller beside a camera names over what lies under that camera.</summary>
public sealed class PostProcessRenderPass : ICameraPass
{
    VolumeController? _volumeController;
    (string, float, float, float, float) _made;
    SKImageFilter? _filter;

    public SKImageFilter? Filter(Camera camera, float density)
    {
        // Searched for again only while there is none or the kept one is destroyed.
        if (_volumeController is not { IsDestroyed: false }) _volumeController = camera.Transform.Parent?.Object.GetComponent<VolumeController>();
        if (_volumeController is not { } volume) return null;
        var wanted = volume.PlayPostEffectName switch
        {
            "HSV" => ("HSV", volume.Hue, volume.Saturation, volume.Value, 1),
            "Sepia" => ("Sepia", volume.DarkValue, volume.SepiaStrength, 0, 1),
            "Blur" => ("Blur", volume.SamplingCount * volume.BlurSize, 0, 0, density),
            "GaussianBlur" => ("GaussianBlur", Spread(volume.DirectionU.X), Spread(volume.DirectionV.Y), 0, density),
            _ => ("", 0f, 0f, 0f, 1f),
        };
        // Unchanged values return the same filter; otherwise the old one is disposed, so callers
        // must not hold on to it.
        if (wanted == _made) return _filter;
        _made = wanted;
        _filter?.Dispose();
        var (name, first, second, third, scale) = wanted;
        return _filter = name switch
        {
            "HSV" => PictureFilters.Hsv(first, second, third),
            "Sepia" => PictureFilters.Sepia(first, second),
            "Blur" => PictureFilters.Blur(first * scale, first * scale),
            "GaussianBlur" => PictureFilters.Blur(first * scale, second * scale),
            _ => null,
        };

        // The sign is dropped, as a blur has no direction along its axis: -1 with 2, 3 and 0.5
        // gives 1 * 2 * 3 * 0.5 = 3.
        float Spread(float direction) => MathF.Abs(direction) * volume.Dispersion * volume.SamplingTexelAmount * volume.TexelInterval;
    }
}
