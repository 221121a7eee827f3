namespace Pelso.CommonComponent;

/// <summary>Stands beside the animator, whose motion calls it when the words should change.</summary>
public sealed class CampaignStringTrigger : Component
{
    public Action? Trigger { get; set; }

    public void ActionTrigger() => Trigger?.Invoke();
}
