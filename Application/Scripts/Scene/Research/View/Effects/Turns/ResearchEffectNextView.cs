/*
 * Holds the flow until the player taps: TaskPlayAfter raises a flag, enables touch and checks each
 * frame until ScreenTouchWaitRelease clears the flag. It then disables touch and ends the wait of
 * a target check, if the effect has one.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A mark that waits for a tap. It is no part of the effect layer.</summary>
public sealed class ResearchEffectNextView() : ResearchEffectViewBase(PlayEffect.Next)
{
    bool isTouchWait;

    public Action<bool>? ActionScreenTouchActive { get; set; }

    public void ScreenTouchWaitRelease() => isTouchWait = false;

    protected override void PlayEffectPrepare(DataEffect effect) { }

    protected override async Task TaskPlayAfter(DataEffect effect)
    {
        // Raised before touch is enabled, so that an immediate tap is not overwritten.
        isTouchWait = true;
        ActionScreenTouchActive?.Invoke(true);
        await Frames.While(() => isTouchWait, Token);
        ActionScreenTouchActive?.Invoke(false);
        effect.TargetCheck?.WaitEnd();
    }
}
