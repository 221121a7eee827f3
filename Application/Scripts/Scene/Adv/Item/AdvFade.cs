/*
 * Drives the opacity of an object through a WaitProcedure that OnLateUpdate ticks. Each tick sets
 * the alpha between start and end, and the last one sets it to 1 and calls back. Starting a fade
 * replaces one that still runs, whose callback is then never called.
 */
using OskorExtensions;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>Fades one picture or group. It is opaque again after a fade-out, whose callback hides it.</summary>
public sealed class AdvFade : Component
{
    /// <summary>What is faded; its own object if none is named.</summary>
    [Field(Optional = true)] SceneObject? _component;
    readonly WaitProcedure waitProcedure = new();

    public void FadeIn(float fadeTime, Action? finishCallBack = null)
    {
        SetAlpha(0);
        Fade(0, 1, fadeTime, finishCallBack);
    }

    public void FadeOut(float fadeTime, Action? finishCallBack = null) => Fade(1, 0, fadeTime, finishCallBack);

    /// <summary>
    /// Leaves the opacity where it is and drops the callback.
    /// </summary>
    public void FadeStop() => waitProcedure.Stop();

    public void SetAlpha(float alpha)
    {
        var (target, opacity) = (_component ?? Object, (byte)MathF.Round(255 * alpha));
        if (target.GetComponent<CanvasGroup>() is { } group) group.Alpha = alpha;
        else if (target.GetComponent<HumanSprite>() is { } human) human.materialColor = human.materialColor.WithAlpha(opacity);
        else if (target.GetComponent<Drawn>() is { } drawn) drawn.Color = drawn.Color.WithAlpha(opacity);
    }

    protected override void OnLateUpdate() => waitProcedure.Update();

    void Fade(float start, float end, float fadeTime, Action? finishCallBack) => waitProcedure.WaitStart(fadeTime, () =>
    {
        SetAlpha(1);
        // After 0.5 of 2 seconds a fade-in stands at 0.25 and a fade-out at 0.75. With a fadeTime
        // of 0 the wait ends in its first tick, so this division is not reached.
        finishCallBack?.Invoke();
    }, seconds => SetAlpha(float.Lerp(start, end, seconds / fadeTime)));
}
