namespace Pelso.Scene.ResearchResult;

/// <summary>Hears when the rank has landed.</summary>
public sealed class ResearchResultChaostoneTrigger : Component
{
    public Action? ActionTrigger { get; set; }

    public void Trigger() => ActionTrigger?.Invoke();
}
