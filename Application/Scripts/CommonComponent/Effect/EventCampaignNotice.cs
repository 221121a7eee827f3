using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

public sealed record EventCampaignNoticeData
{
    public bool IsExistDropCampaign { get; set; }
    public bool IsExistEvent { get; set; }
}

/// <summary>Tells whether a campaign, the event or both have added to what a run brought.</summary>
public sealed class EventCampaignNotice : Component
{
    [Field] Animator _animator = null!;

    string? _playKey;

    public void Set(EventCampaignNoticeData data) => _playKey = (data.IsExistDropCampaign, data.IsExistEvent) switch
    {
        (true, true) => "Both",
        (true, false) => "Campaign",
        (false, true) => "Event",
        _ => null,
    };

    public void Play()
    {
        Object.SetActive(_playKey != null);
        if (_playKey != null) _animator.Pose(_playKey);
    }
}
