using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Something behind the characters that comes and goes.</summary>
public abstract class ResearchCharaEffectBackViewBase : ResearchViewBase
{
    [Field] Animator animator = null!;

    /// <summary>What is in does not come in again, and only that can go out.</summary>
    public Task TaskPlayAnimation(PlayKey key) =>
        animator.GetState().Is(nameof(PlayKey.In)) == (key == PlayKey.In) ? Task.CompletedTask : animator.Play(KeyToString(key), Token);
}
