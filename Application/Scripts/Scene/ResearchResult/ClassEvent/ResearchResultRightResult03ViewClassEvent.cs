namespace Pelso.Scene.ResearchResult;

/// <summary>The drops, with a mark on those of the bonus cards. One notice tells of both the campaign and the event.</summary>
public sealed class ResearchResultRightResult03ViewClassEvent : ResearchResultMainRightResult03View
{
    [Field] EventCampaignNotice _eventCampaignNotice = null!;

    readonly List<Action> _activeActions = [];

    public void SetEventCampaign(EventCampaignNoticeData data) => _eventCampaignNotice.Set(data);

    public override Task TaskPlay(string state)
    {
        BefoerPlayAnimation(state);
        return base.TaskPlay(state);
    }

    protected override void AddSetItem(IconItemView icon, ResearchResultProgressData.DropItem drop)
    {
        if (drop.IsAdditionalSpecialEffect) _activeActions.Add(icon.ShowGetSpecialEffectBonus);
    }

    void BefoerPlayAnimation(string state)
    {
        if (state != nameof(ResearchResultDefine.PlayKey.In)) return;
        foreach (var mark in _activeActions) mark();
        _eventCampaignNotice.Play();
    }
}
