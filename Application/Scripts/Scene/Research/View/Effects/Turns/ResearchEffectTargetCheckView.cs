/*
 * Stages the inspection and holds it on screen until the player goes on. PlayEffectPrepare fills
 * in values, verdict and guide and starts the In motion; TaskPlayAfter adds sound, balloon and
 * speech, then waits on the callback that the effect layer has attached. Once that returns, the
 * signs stop, the Out motion plays and the model is hidden. Background, icon and name are set
 * separately and stay from one play to the next.
 */
using OskorUI.ColorManagement;
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The halfway inspection: two values beside their targets, the verdict, and the guide's word on it. It stays until a tap.</summary>
public sealed class ResearchEffectTargetCheckView() : ResearchEffectViewBase(PlayEffect.TargetCheck)
{
    const int GuideCharaId = 1001, SuccessSound = 17, FailureSound = 18;

    [Field] OskorText _txtSerif = null!, _txtChrName = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] Live2dChr live2DChr = null!;
    [Field] OskorImage _imageSdIcon = null!, _imageSdVaro = null!, _imageBackground = null!;
    [Field] SceneObject _objectEmoSuccess = null!, _objectEmoFailed = null!, _balloon = null!;
    [Field] ResearchEffectTargetCheckAttributeValue[] _playerAttributes = null!, _targetAttributes = null!;
    [Field] ResearchEffectTargetCheckAdvAnimation[] _advAnimSuccess = null!, _advAnimFailed = null!;

    /// <summary>
    /// The signs that OnUpdate keeps repeating. It is filled only for the wait, and an empty array
    /// stops them.
    /// </summary>
    ResearchEffectTargetCheckAdvAnimation[] _advAnimations = [];

    public void SetBackground(Sprite? sprite) => _imageBackground.Sprite = sprite;
    public void SetMainCharaData(Sprite? icon, string name) => (_imageSdIcon.Sprite, _txtChrName.Value) = (icon, name);
    public void SetVaroType(bool isNormal) => _imageSdVaro.ChangeSprite($"Research_TargetCheck_Phone_Varo{(isNormal ? 1 : 2):D2}");

    protected override void OnUpdate() => Array.ForEach(_advAnimations, static sign => sign.Play());

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        var check = effect.TargetCheck!;
        // Index yields 0 and 1, the rows of both arrays. The hero's value is looked up by the
        // colour of the target, so each row compares the same colour.
        foreach (var (row, target) in new[] { check.CheckResult.TargetAttributeValue1, check.CheckResult.TargetAttributeValue2 }.Index())
        {
            _playerAttributes[row].Set(check.DataAttribute.GetAttributeValueFromData(target.AttributeType), target.AttributeType);
            _targetAttributes[row].Set(target.Value, target.AttributeType);
        }
        _txtSerif.Value = check.TextSerif;
        // Kept hidden during the In motion; TaskPlayAfter shows it if there is text.
        _balloon.SetActive(false);
        _colorSet.applyingColorSetIndex = check.IsSuccess ? 0 : 1;
        _objectEmoSuccess.SetActive(check.IsSuccess);
        _objectEmoFailed.SetActive(!check.IsSuccess);
        live2DChr.ChangeModel(PelsoPathGetter.GetCostumeLive2DLoadPath(GuideCharaId, 1), 1);
        live2DChr.Live2dView();
        live2DChr.PlayIdleAnim();
        SetPlayAnimationKey(nameof(PlayKey.In));
    }

    protected override async Task TaskPlayAfter(DataEffect effect)
    {
        var check = effect.TargetCheck!;
        ResearchCommon.PlaySE(check.IsSuccess ? SuccessSound : FailureSound);
        _balloon.SetActive(check.TextSerif.Length > 0);
        // Without a motion Speak is skipped as a whole, so the voice cue is not played either.
        if (check.Motion.Length > 0) Speak(check);
        _advAnimations = check.IsSuccess ? _advAnimSuccess : _advAnimFailed;
        // Must have been attached before the play, as it is called without a null test.
        await check.FuncTaskNextEffect!();
        // Cleared before Out, so that no sign starts again while the view is leaving.
        _advAnimations = [];
        await Animator.Out(Token);
        live2DChr.Live2dHide();
    }

    /// <summary>
    /// Motion and face are chosen before the animation begins, and the lips start to move once the
    /// voice has been started.
    /// </summary>
    void Speak(TargetCheck check)
    {
        live2DChr.SetAnim(check.Motion, check.Face);
        live2DChr.PlayBeginAnim();
        SoundManager.PlayVoiceFromCueName(check.CueName, null);
        live2DChr.StartLipSyncY();
    }
}
