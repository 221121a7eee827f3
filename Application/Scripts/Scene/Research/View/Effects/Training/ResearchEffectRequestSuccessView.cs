/*
 * Shows whether a request succeeded, with the hero's figure reacting to it. PlayEffectPrepare
 * wakes the figure and picks the motion of the view; TaskPlayAfter adds voice and sound, runs the
 * animator for the outcome and puts the figures to rest. SetFigures must come before the first
 * play.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>How a request has gone.</summary>
public sealed class ResearchEffectRequestSuccessView() : ResearchEffectViewBase(PlayEffect.Request)
{
    const int SuccessVoice = 48, FailureVoice = 49, SuccessSound = 13, FailureSound = 14;

    [Field] Animator _animatorSuccess = null!, _animatorFail = null!;
    [Field] OskorRawImage[] _rawImages = null!;

    ResearchFigures _figures = null!;

    public void SetFigures(ResearchFigures figures)
    {
        _figures = figures;
        foreach (var image in _rawImages) image.RenderTexture = figures.MainTexture;
    }

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        _figures.WakeMain();
        // Both are hidden so that the outcome of an earlier play does not show before
        // TaskPlayAfter has chosen.
        _animatorSuccess.Object.SetActive(false);
        _animatorFail.Object.SetActive(false);
        SetPlayAnimationKey(effect.RequestEffect!.IsSuccess ? "Success" : "Fail");
    }

    protected override async Task TaskPlayAfter(DataEffect effect)
    {
        var (isSuccess, chara) = effect.RequestEffect!;
        SoundManager.PlayVoice01Type01((int)chara, isSuccess ? SuccessVoice : FailureVoice, null);
        ResearchCommon.PlaySE(isSuccess ? SuccessSound : FailureSound);
        var result = Choose(isSuccess, _animatorSuccess, _animatorFail);
        // Set before the wait, because the event comes from the animation being awaited, and set
        // anew on each play because the handler holds this outcome.
        result.GetComponent<ResearchEffectAreaTrigger>()!.EventTrigger = () => _figures.PlayMain(isSuccess ? ResearchFigures.Joy : ResearchFigures.Fail);
        await TaskPlayWait(result);
        _figures.Rest();
    }
}
