/*
 * Turns a queue of texts round by one whenever the trigger beside the animator fires.
 */
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>Tells of the running campaigns, one after the other.</summary>
public sealed class CampaignString : Component
{
    [Field] Animator _animator = null!;
    [Field] CampaignStringTrigger _trigger = null!;
    [Field] Text _txtCampaign = null!;

    Queue<string> _queue = [];

    public Action? ActionSwitchTrigger { get; set; }

    public void SetText(IEnumerable<string> texts)
    {
        _queue = new(texts);
        SetText();
    }

    /// <summary>Shows the next one.</summary>
    public void SetText()
    {
        // With A and B, A is shown and the queue becomes B, A. An empty queue leaves the old words
        // and tells nobody.
        if (!_queue.TryDequeue(out var text)) return;
        _txtCampaign.Value = text;
        _queue.Enqueue(text);
        ActionSwitchTrigger?.Invoke();
    }

    public void TriggerAction() => SetText();

    public void SetActive(bool isActive)
    {
        Object.SetActive(isActive);
        // The pose depends on the count, so the texts must be set before this.
        if (isActive) _animator.Pose(_queue.Count < 2 ? "Campaign_1or3" : "Campaign_2");
    }

    protected override void OnCreated() => _trigger.Trigger = TriggerAction;
}
