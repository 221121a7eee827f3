/*
 * Hands each Trigger call to ActionTrigger, if one is set.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchEffectStatusUpDownTrigger : Component
{
    public Action? ActionTrigger { get; set; }

    public void Trigger() => ActionTrigger?.Invoke();
}
