/*
 * Offers two answers and closes itself after either: "Out" plays, 1.5 seconds pass, then "Off"
 * plays and the object goes inactive. The action given to Init runs after a yes. Init adds
 * handlers, so a second call would make one tap count twice.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>A panel on the stage that asks whether to skip, and leaves with either answer.</summary>
public sealed class AdvStorySkip : Component
{
    const float SecondsToLeave = 1.5f;

    [Field] Animator anim = null!;
    [Field] OskorButton yesButton = null!, noButton = null!;
    readonly WaitProcedure waitProcedure = new();

    public void Init(Action endAct)
    {
        yesButton.Clicked += () => Leave(endAct);
        noButton.Clicked += () => Leave(null);
    }

    public void PlayAnim(string animName) => anim.Play(animName);

    /// <summary>
    /// Drives the wait, which is why Leave deactivates the object only at its end.
    /// </summary>
    protected override void OnUpdate() => waitProcedure.Update();

    void Leave(Action? endAct)
    {
        PlayAnim("Out");
        waitProcedure.WaitStart(SecondsToLeave, () =>
        {
            PlayAnim("Off");
            endAct?.Invoke();
            Object.SetActive(false);
        });
    }
}
