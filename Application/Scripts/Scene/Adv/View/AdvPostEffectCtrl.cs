/*
 * Passes the story's effects on to the VolumeController of the camera's parent. That controller
 * holds the values, and the properties read them back from it; only the effect's name and target
 * are kept here. SetVolumeController must come first, as the other methods and the value
 * properties use the controller without a check.
 */
using Pelso.PostEffects;

namespace Pelso.Scene.Adv;

/// <summary>The one colour or blur effect that lies over the story's picture, and its values, which a step back restores.</summary>
public sealed class AdvPostEffectCtrl
{
    VolumeController _volumeController = null!;

    /// <summary>"HSV", "Sepia", "Blur", "GaussianBlur", or empty for none.</summary>
    public string PostEffectName { get; private set; } = "";
    public AdvPostEffectTarget AdvPostEffectTarget { get; private set; }
    public float Hue => _volumeController.Hue;
    public float Saturation => _volumeController.Saturation;
    public float Value => _volumeController.Value;
    public float DarkValue => _volumeController.DarkValue;
    public float SepiaStrength => _volumeController.SepiaStrength;
    public int SamplingCount => _volumeController.SamplingCount;
    public float BlurSize => _volumeController.BlurSize;
    public float Direction => _volumeController.DirectionU.X;
    public float Dispersion => _volumeController.Dispersion;
    public int SamplingTexelAmount => _volumeController.SamplingTexelAmount;
    public float TexelInterval => _volumeController.TexelInterval;

    public void SetVolumeController(SceneObject cameraParent)
    {
        // A missing controller is reported here with the object's path, not later at the first
        // effect.
        _volumeController = cameraParent.GetComponent<VolumeController>()
            ?? throw new InvalidOperationException($"{cameraParent.Path} has no {nameof(VolumeController)}");
        Rest();
    }

    public void PostEffectStart(string effectName, AdvPostEffectTarget advPostEffectTarget)
    {
        // The name is handed over before the target is switched on, so the controller already
        // knows which effect to play.
        _volumeController.PlayPostEffectName = PostEffectName = effectName;
        // With two cameras switched on, what lies under both would get the effect twice.
        _volumeController.AdvPostEffectOff();
        _volumeController.AdvPostEffectOn(AdvPostEffectTarget = advPostEffectTarget);
    }

    /// <summary>
    /// AdvPostEffectTarget keeps the last target after the stop, so an empty PostEffectName is what
    /// tells that no effect is on.
    /// </summary>
    public void PostEffectStop()
    {
        Rest();
        PostEffectName = "";
        _volumeController.StopPostEffect();
    }

    public void SetHSVValue(float h, float s, float v) => _volumeController.SetHSVValue(h, s, v);

    public void SetSepiaValue(float darkValue, float strength) => _volumeController.SetSepiaValue(darkValue, strength);

    public void SetBlurValue(int samplingCount, float size) => _volumeController.SetBlurValue(samplingCount, size);

    public void SetGaussianBlurValue(float direction, float dispersion, int samplingTexelAmount, float texelInterval) =>
        _volumeController.SetGaussianBlurValur(direction, dispersion, samplingTexelAmount, texelInterval);

    /// <summary>
    /// The values between effects. PostEffectStart does not call this, so values set beforehand
    /// hold when an effect starts, and going from one effect to another without PostEffectStop
    /// carries them over.
    /// </summary>
    void Rest()
    {
        SetHSVValue(1, 1, 1);
        SetSepiaValue(.1f, .15f);
        SetBlurValue(4, 1);
        SetGaussianBlurValue(1, 1, 1, 2);
    }
}
