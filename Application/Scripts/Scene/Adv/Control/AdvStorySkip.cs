using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>A panel on the stage that asks whether to skip, and leaves with either answer.</summary>
public sealed class AdvStorySkip : Component
{
    const float SecondsToLeave = 1.5f;

    [Field] Animator _anim = null!;
    [Field] OskorButton _yesButton = null!, _noButton = null!;
    readonly WaitProcedure _waitProcedure = new();

    public void Init(Action endAct)
    {
        _yesButton.Clicked += () => Leave(endAct);
        _noButton.Clicked += () => Leave(null);
    }

    public void PlayAnim(string animName) => _anim.Play(animName);

    protected override void OnUpdate() => _waitProcedure.Update();

    void Leave(Action? endAct)
    {
        PlayAnim("Out");
        _waitProcedure.WaitStart(SecondsToLeave, () =>
        {
            PlayAnim("Off");
            endAct?.Invoke();
            Object.SetActive(false);
        });
    }
}
