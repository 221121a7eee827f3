/*
 * Holds the chosen effect, its strengths and the switch on three cameras that decides where it
 * applies. PostProcessRenderPass reads the name and the values when it builds its filter. An
 * effect shows only with all three in place: a name, values and a camera switched on.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.PostEffects;

public enum AdvPostEffectTarget { BackOnly = 0, CharaUnder = 1, Effect01 = 2 }

/// <summary>Which effect changes the picture under the story's cameras, and how strongly.</summary>
public sealed class VolumeController : Component
{
    [Field] Camera _cameraChara = null!;
    [Field] Camera _cameraCharaEffFront = null!;
    [Field] Camera _cameraEffect01 = null!;

    /// <summary>"HSV", "Sepia", "Blur", "GaussianBlur", or empty for none.</summary>
    public string PlayPostEffectName { get; set; } = "";

    public float Hue { get; private set; }
    public float Saturation { get; private set; }
    public float Value { get; private set; }
    public float DarkValue { get; private set; }
    public float SepiaStrength { get; private set; }
    public int SamplingCount { get; private set; }
    public float BlurSize { get; private set; }
    public Vector2 DirectionU { get; private set; }
    public Vector2 DirectionV { get; private set; }
    public float Dispersion { get; private set; }
    public int SamplingTexelAmount { get; private set; }
    public float TexelInterval { get; private set; }

    /// <summary>
    /// Stores the values without choosing the effect; they count only while PlayPostEffectName is
    /// "HSV".
    /// </summary>
    public void SetHSVValue(float h, float s, float v)
    {
        (Hue, Saturation, Value) = (h, s, v);
        World.Touch();
    }

    public void SetSepiaValue(float d, float s)
    {
        (DarkValue, SepiaStrength) = (d, s);
        World.Touch();
    }

    public void SetBlurValue(int s, float b)
    {
        (SamplingCount, BlurSize) = (s, b);
        World.Touch();
    }

    /// <summary>
    /// One direction serves both axes: 2 becomes (2, 0) and (0, 2). The pass reads X of the first
    /// and Y of the second, so both axes blur equally.
    /// </summary>
    public void SetGaussianBlurValur(float direction, float dispersion, int samplingTexelAmount, float texelInterval)
    {
        (DirectionU, DirectionV) = (new(direction, 0), new(0, direction));
        (Dispersion, SamplingTexelAmount, TexelInterval) = (dispersion, samplingTexelAmount, texelInterval);
        World.Touch();
    }

    /// <summary>
    /// Only switches on. A camera chosen earlier stays on until AdvPostEffectOff, so targets add
    /// up.
    /// </summary>
    public void AdvPostEffectOn(AdvPostEffectTarget effectTarget)
    {
        // An effect changes what lies under the marked camera, which is why BackOnly marks the
        // characters' camera. An undefined value marks none.
        var camera = effectTarget switch
        {
            AdvPostEffectTarget.BackOnly => _cameraChara,
            AdvPostEffectTarget.CharaUnder => _cameraCharaEffFront,
            AdvPostEffectTarget.Effect01 => _cameraEffect01,
            _ => null,
        };
        if (camera != null) camera.HasPostEffects = true;
    }

    public void AdvPostEffectOff() =>
        _cameraChara.HasPostEffects = _cameraCharaEffFront.HasPostEffects = _cameraEffect01.HasPostEffects = false;

    public void PlayBlurEffect01(int samplingCount, float blurSize)
    {
        PlayPostEffectName = "Blur";
        SetBlurValue(samplingCount, blurSize);
        AdvPostEffectOn(AdvPostEffectTarget.Effect01);
    }

    /// <summary>
    /// Clears the name as well, for which the pass gives no filter. The strengths stay stored.
    /// </summary>
    public void StopPostEffect()
    {
        AdvPostEffectOff();
        PlayPostEffectName = "";
    }
}
