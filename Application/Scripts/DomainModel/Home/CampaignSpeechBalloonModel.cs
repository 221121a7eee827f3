/*
 * Holds the text, view type and period of a campaign's speech balloon, read from its master row.
 * The collection narrows itself to the balloons open at a given moment by asking each model's
 * IsOpen. Neither reads a clock, so the caller supplies the time and decides which one counts.
 */
namespace Pelso.DomainModel;

/// <summary>A balloon that points at the button of a campaign.</summary>
public sealed class CampaignSpeechBalloonModel(MCampaignSpeechBalloon mCampaignSpeechBalloon) : DomainModelBase<CampaignSpeechBalloonModel>
{
    public override long ID => CampaignSpeechBalloonId;
    public long CampaignSpeechBalloonId => mCampaignSpeechBalloon.CampaignSpeechBalloonId;
    /// <summary>
    /// A row without text gives an empty string, not null.
    /// </summary>
    public string SpeechBalloonString => mCampaignSpeechBalloon.CampaignSpeechBalloonString ?? "";
    public CCampaignSpeechBalloonViewType CampaignSpeechBalloonViewType =>
        mCampaignSpeechBalloon.CampaignSpeechBalloonViewType.As<CCampaignSpeechBalloonViewType>();
    public DateTimeOffset StartDate => mCampaignSpeechBalloon.StartDate;
    public DateTimeOffset EndDate => mCampaignSpeechBalloon.EndDate;

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);
}

public sealed class CampaignSpeechBalloonModelCollection
    : DomainModelCollectionBase<CampaignSpeechBalloonModel, CampaignSpeechBalloonModelCollection>
{
    /// <summary>
    /// Gives an empty collection when no balloon is open.
    /// </summary>
    public CampaignSpeechBalloonModelCollection FilterByIsOpen(DateTimeOffset now) => FindAll(m => m.IsOpen(now));
}

public static class CampaignSpeechBalloonModelCollectionUtil
{
    public static CampaignSpeechBalloonModelCollection ToCollection(this IEnumerable<CampaignSpeechBalloonModel> models) => [.. models];
}
