namespace Pelso.Server.Books;

/// <summary>What the running campaigns promise.</summary>
public static class Campaigns
{
    /// <summary>An amount or a chance, raised by the percent of the first running campaign of its kind.</summary>
    /// <param name="area">the district of a run; a campaign that names none holds everywhere</param>
    public static int Raise(Visit visit, CCampaignCategory category, int amount, long area = 0)
    {
        var campaign = visit.Masters<MCampaign>().Find(row => row.CampaignCategory == (int)category && visit.IsWithin(row.StartDate, row.EndDate));
        if (campaign == null) return amount;
        var areas = visit.Masters<MCampaignOption>().FindAll(option => option.CampaignId == campaign.CampaignId);
        return areas.Count == 0 || areas.Exists(option => option.CampaignOptionValue == area) ? amount + amount * campaign.CampaignEffectValue1 / 100 : amount;
    }
}
