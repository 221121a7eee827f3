/*
 * Blends one picture into another, with a separate fade for each. FadeInit sets the starting
 * alphas, FadeStart runs the blend, and FadeStop halts both fades.
 */
namespace Pelso.Scene.Adv;

/// <summary>A close-up whose picture turns into another.</summary>
public sealed class AdvCutInFade : AdvStatefulItem
{
    [Field] OskorImage _imageFirst = null!, _imageSecond = null!;
    [Field] AdvFade _imageFirstFade = null!, _imageSecondFade = null!;

    public void SetImage(Sprite? first, Sprite? second) => (_imageFirst.Sprite, _imageSecond.Sprite) = (first, second);

    public void FadeInit()
    {
        // Stopped first, as a running fade would overwrite the alphas set below.
        FadeStop();
        _imageFirstFade.SetAlpha(1);
        _imageSecondFade.SetAlpha(0);
    }

    /// <param name="fadeNum">1 lets the first picture go meanwhile</param>
    public void FadeStart(float seconds, int fadeNum, Action? finishCallback)
    {
        // With any other number the first picture keeps its alpha while the second appears.
        if (fadeNum == 1) _imageFirstFade.FadeOut(seconds, () => _imageFirstFade.SetAlpha(0));
        // An inactive cut-in gets 0 seconds, so that its callback need not wait out a fade nobody
        // sees.
        _imageSecondFade.FadeIn(ActiveInHierarchy ? seconds : 0, finishCallback);
    }

    public override void FadeStop()
    {
        _imageFirstFade.FadeStop();
        _imageSecondFade.FadeStop();
    }
}
