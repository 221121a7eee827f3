using Pelso.Engine.Animation;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>A part of the log window that comes and goes with it.</summary>
public abstract class ResearchLogViewBase : Component
{
    [Field] Animator animator = null!;

    public Task TaskUiPlay(string key, CancellationToken token) => animator.Play(key, token);
}
