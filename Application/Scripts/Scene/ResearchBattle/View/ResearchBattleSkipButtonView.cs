/*
 * Animates a skip button in or out and passes its taps to whichever handler ActionSkip holds at
 * that moment.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Takes taps only while it is on.</summary>
public sealed class ResearchBattleSkipButtonView : Component
{
    [Field] Animator animator = null!;
    [Field] OskorButton buttonSkip = null!;

    public Action? ActionSkip { get; set; }

    public async Task TaskPlayOnOff(bool isOn, CancellationToken token)
    {
        // Active before either animation, because the Off one has to be seen too.
        Object.SetActive(true);
        await (isOn ? animator.On(token) : animator.Off(token));
        Object.SetActive(isOn);
    }

    protected override void OnCreated() => buttonSkip.Clicked += () => ActionSkip?.Invoke();
}
