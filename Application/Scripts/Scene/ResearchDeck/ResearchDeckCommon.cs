/*
 * Looks up events, campaigns, texts and the run's cost without keeping any state, so an answer can
 * change with the date of the last request.
 */
namespace Pelso.Scene.ResearchDeck;

/// <summary>What the screens before, in and after a run all ask. Dates are the server's.</summary>
public static class ResearchDeckCommon
{
    public static ClassEventModel? GetClassEventModel() =>
        DomainModelManager.GetAllClassEventModelCollection().Find(static held => held.IsOpen(HttpRequestManager.LastRequestDate));

    /// <summary>
    /// The first open campaign of the category, or null when none is open.
    /// </summary>
    public static CampaignModel? GetCampaignModel(CCampaignCategory category) =>
        DomainModelManager.GetAllCampaignModelCollection().FilterByIsOpen(HttpRequestManager.LastRequestDate).Find(open => open.CampaignCategory == category);

    /// <summary>
    /// D2 pads to two digits, so 3 asks for Ticker_ResearchDeck03.
    /// </summary>
    public static string GetTickerString(int number) => StringCategory.UIResearch.Text($"Ticker_ResearchDeck{number:D2}");
    public static string GetCampaignText(int number) => StringCategory.UICommon.Text($"Campaign_R{number:D2}");
    public static int GetConsumeRp() => CResearchConsumeRP.ResearchConsumeRP;
}
