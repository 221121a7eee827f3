/*
 * Wipes this model off the stage and another one in, as two runs of one ticker that drive
 * "_Position" on the worn material. LoadQuarvinMaterial must come before StartQuarvin or
 * StartQuarvinOff, which differ only in which angle goes first. Both go through WipeOut, whose end
 * calls ChangeQuarvinModel to hand over the pose and start the second wipe on the target.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>One form of a hero is wiped away, and the other one in, in the same pose.</summary>
public sealed partial class AdvLive2dChr
{
    const float Flat = 150, Steep = 60;

    readonly AdvTicker _swap;
    Material? _quarvinMaterial, _live2DImageMat;
    AdvLive2dChr? _quarvinTarget;

    /// <summary>
    /// Keeps the material as well as putting it on, so that SetFloatMat reaches the one now worn;
    /// after null, SetFloatMat does nothing.
    /// </summary>
    public void SetMaterial(Material? material) => Live2DController.SetMaterial(_live2DImageMat = material);

    public void ResetMaterial() => SetMaterial(null);

    public void SetFloatMat(string name, float f) => _live2DImageMat?.SetFloat(name, f);

    public void LoadQuarvinMaterial() => SetMaterial(_quarvinMaterial ??= AdvView.Instance.AdvMaterialCtrl.GetCloneMaterial(AdvSetting.QuarvinMaterialName));

    /// <param name="fadeTime">of each of the two wipes</param>
    public void StartQuarvin(float fadeTime, AdvLive2dChr quarvinModel, Action? finishAct) =>
        WipeOut(Flat, fadeTime, quarvinModel, () => ChangeQuarvinModel(Steep, fadeTime, finishAct));

    public void StartQuarvinOff(float fadeTime, AdvLive2dChr quarvinModel, Action? finishAct) =>
        WipeOut(Steep, fadeTime, quarvinModel, () => ChangeQuarvinModel(Flat, fadeTime, finishAct));

    /// <summary>Takes the other form and the wipes away; whoever calls brings this one back.</summary>
    public void BackQuarvin()
    {
        _swap.Stop();
        _quarvinTarget?.Vanish();
        _quarvinTarget?.ResetMaterial();
        ResetMaterial();
    }

    void WipeOut(float angle, float fadeTime, AdvLive2dChr quarvinModel, Action then)
    {
        _quarvinTarget = quarvinModel;
        SetFloatMat("_Rotate", angle);
        _swap.Run(fadeTime, share => SetFloatMat("_Position", share), then);
    }

    void ChangeQuarvinModel(float angle, float fadeTime, Action? finishAct)
    {
        // Both are read before Vanish, which starts the idle animation.
        var (target, motionTime) = (_quarvinTarget!, GetBeginMotionTime());
        target.SetAnim(MotionAnimId, FaceAnimId);
        Vanish();
        ResetMaterial();
        target.SetAlpha(1);
        target.Appear();
        target.PlayContinueAnim(motionTime);
        target.LoadQuarvinMaterial();
        target.SetFloatMat("_Rotate", angle);
        // The wipe in runs backwards at double speed: with a fadeTime of 1 the position is 1 at
        // the start, .5 after .25 seconds and 0 from .5 on. The target loses its material before
        // finishAct is called.
        _swap.Run(fadeTime, share => target.SetFloatMat("_Position", Math.Max(0, 1 - 2 * share)), target.ResetMaterial + finishAct);
    }
}
