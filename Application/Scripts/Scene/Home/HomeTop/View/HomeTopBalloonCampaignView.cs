/*
 * Shows the last of the open campaigns, or none when there are none.
 */
namespace Pelso.Scene;

public sealed class HomeTopBalloonCampaignView : Home.CampaignBalloonView
{
    protected override CampaignSpeechBalloonModel? Pick(IEnumerable<CampaignSpeechBalloonModel> open) => open.LastOrDefault();
}
