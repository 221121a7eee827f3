namespace Pelso.Scene.ResearchResult;

/// <summary>Hears the events in the motions of the stone's icon.</summary>
public sealed class ResearchResultChaostoneChrTrigger : Component
{
    public Action? ActionEventTrigger { get; set; }

    public void ActionTrigger() => ActionEventTrigger?.Invoke();
    public void PlaySE(int number) => ResearchResultCommon.PlaySE(number);
}
