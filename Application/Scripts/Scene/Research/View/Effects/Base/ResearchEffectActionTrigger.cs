namespace Pelso.Scene.Research;

// What the events of the effects' motions call.

public sealed class ResearchEffectActionTrigger : Component
{
    public Action? ActionTrigger { get; set; }

    public void TriggerAction() => ActionTrigger?.Invoke();
}
