using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A panel of the run screen. It takes taps only while it is in.</summary>
public abstract class ResearchMainViewBase : ResearchViewBase
{
    [Field] Animator _animator = null!;
    [Field] bool _isAwakeBaseTarget = true;

    public bool IsAwakeBaseTarget => _isAwakeBaseTarget;
    protected Animator Animator => _animator;

    public virtual Task TaskUiPlay(PlayKey key)
    {
        TakeTaps(key == PlayKey.In);
        return TaskPlay(_animator, key);
    }

    public void TakeTaps(bool isTaking)
    {
        if (_animator.GetComponent<CanvasGroup>() is { } group) group.BlocksRaycasts = isTaking;
    }

    protected Task TaskPlay(Animator animator, PlayKey key) => TaskPlay(animator, KeyToString(key));

    /// <summary>Only what is in can go out.</summary>
    /// <param name="isDuplicateRun">plays the state again although it is the present one</param>
    protected Task TaskPlay(Animator animator, string state, bool isDuplicateRun = false)
    {
        var present = animator.GetState();
        var isIdle = !isDuplicateRun && present.Is(state) || state == nameof(PlayKey.Out) && !present.Is(nameof(PlayKey.In));
        return isIdle ? Task.CompletedTask : animator.Play(state, Token);
    }
}
