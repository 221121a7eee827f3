/*
 * Picks the first open campaign balloon, or null when none is open.
 */
namespace Pelso.Scene.StorageMenu;

public sealed class StorageMenuCampainBalloonView : Home.CampaignBalloonView
{
    protected override CampaignSpeechBalloonModel? Pick(IEnumerable<CampaignSpeechBalloonModel> open) => open.FirstOrDefault();
}
