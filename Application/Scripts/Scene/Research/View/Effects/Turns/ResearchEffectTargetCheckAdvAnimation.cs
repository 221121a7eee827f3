using Pelso.Engine.Animation;

namespace Pelso.Scene.Research;

/// <summary>A small sign of what the guide feels, which plays again as soon as it has ended.</summary>
public sealed class ResearchEffectTargetCheckAdvAnimation : Component
{
    const string State = nameof(ResearchDefinition.PlayKey.InOut);

    [Field] Animator _advAnim = null!;

    public void Play()
    {
        var state = _advAnim.GetState();
        if (!state.Is(State) || state.Time >= 1) _advAnim.Play(State);
    }
}
