/*
 * Hands each EventAction call to EventTrigger, if one is set.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchEffectAreaTrigger : Component
{
    public Action? EventTrigger { get; set; }

    public void EventAction() => EventTrigger?.Invoke();
}
