/*
 * Dresses one badge with the colour and amount of a gain, then plays it with a sound. Its key is
 * None, so the effect layer leaves it out of its search and the status controller plays it
 * directly. The controller calls SetInterceptAnimator before each play, which also clears the list
 * left from the badge's previous use.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>One gain or loss of a colour.</summary>
public sealed class ResearchEffectStatusUpDownView() : ResearchEffectViewBase(PlayEffect.None)
{
    const int Sound = 20;

    [Field] OskorColorSetController colorSetController = null!;
    [Field] ResearchSpriteNumStatusUpDownNumView numView = null!;
    [Field] OskorImage _imageGem = null!, _imageName = null!;
    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;

    List<Animator>? _animators;

    /// <param name="paused">what stands still with it; none for a badge that cannot be paused</param>
    public void SetInterceptAnimator(List<Animator>? paused) => _animators = paused;

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        if (_animators != null) SetIntercept(effect.AttributeAmount!, _effectActionTrigger, _animators);
        var (type, amount) = effect.AttributeAmount!.GetAttributeValues();
        numView.SetSpriteValue(amount);
        // The set index counts from zero while the sprite names keep the number of the type: type
        // 2 takes set 1 and CommonUI_Emo_02.
        colorSetController.applyingColorSetIndex = (int)type - 1;
        _imageGem.ChangeSprite($"CommonUI_Emo_{(int)type:D2}");
        _imageName.ChangeSprite($"CommonUI_EmoName_{(int)type:D2}");
        SetPlayAnimationKey(ResearchCommon.CreateModerationTextPlayKey(amount, "Status_Up", "Status_Down"));
        ResearchCommon.PlaySE(Sound);
    }
}
