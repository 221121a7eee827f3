/*
 * Combines a campaign's master row with its option rows and answers when and where the campaign
 * applies. IsOpen tests the period, and HoldsIn tests the area against the option values. The two
 * are independent, so a caller that needs both must ask both.
 */
namespace Pelso.DomainModel;

/// <summary>A boost for a time, such as more drops or lower costs.</summary>
public sealed class CampaignModel(MCampaign mCampaign, List<MCampaignOption> mCampaignOptionList) : DomainModelBase<CampaignModel>
{
    public override long ID => mCampaign.CampaignId;
    public CCampaignCategory CampaignCategory => mCampaign.CampaignCategory.As<CCampaignCategory>();
    public int CampaignEffectValue1 => mCampaign.CampaignEffectValue1;
    public int CampaignEffectValue2 => mCampaign.CampaignEffectValue2;
    /// <summary>
    /// Builds a new list on each read. HoldsIn looks areas up in it: with options 1 and 3, area 3
    /// matches and area 2 does not.
    /// </summary>
    public List<long> OptionValueList => [.. mCampaignOptionList.Select(o => o.CampaignOptionValue)];
    public DateTimeOffset StartDate => mCampaign.StartDate;
    public DateTimeOffset EndDate => mCampaign.EndDate;

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);

    /// <summary>One that names no district holds in all.</summary>
    public bool HoldsIn(CResearchArea area) => mCampaignOptionList.Count == 0 || OptionValueList.Contains((long)area);
}

public sealed class CampaignModelCollection : DomainModelCollectionBase<CampaignModel, CampaignModelCollection>
{
    /// <summary>
    /// One moment is passed in for the whole collection, so no campaign is judged by a later clock
    /// than another.
    /// </summary>
    public CampaignModelCollection FilterByIsOpen(DateTimeOffset now) => FindAll(m => m.IsOpen(now));
}

public static class CampaignModelCollectionUtil
{
    public static CampaignModelCollection ToCollection(this IEnumerable<CampaignModel> models) => [.. models];
}
