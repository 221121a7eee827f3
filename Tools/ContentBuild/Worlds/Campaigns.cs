/*
 * Turns each row of the sheet into a campaign, the areas it is limited to and, if it names a
 * button, a balloon.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Days on which something counts more, and the balloons that tell of them.</summary>
static class Campaigns
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["campaigns"])
        {
            // Campaign and balloon share this term, so they begin and end together. Calendar.Term
            // refuses one that ends before it begins.
            var (id, (from, until)) = (row.Int("id"), Calendar.Term(row));
            world.Masters.Add(new MCampaign
            {
                CampaignId = id, CampaignCategory = (int)row.Enum<CCampaignCategory>("category"), CampaignEffectValue1 = row.Int("percent"), StartDate = from,
                EndDate = until,
            });
            // Area 2 of campaign 3 gets the id 32, which stays unique while areas are below ten.
            // No areas, no options.
            foreach (var area in row.Numbers("areas"))
                world.Masters.Add(
                    new MCampaignOption { CampaignOptionId = id * 10 + area, CampaignId = id, CampaignOptionValue = world.Known<MResearchArea>(area, row) });
            if (row["button"].Length == 0) continue;
            // Only these three words are taken, and "Battle" becomes BattleButton; each needs its
            // member in the enum.
            var button = Enum.Parse<CCampaignSpeechBalloonViewType>(row.OneOf("button", "Research", "Battle", "Torix") + "Button");
            world.Masters.Add(new MCampaignSpeechBalloon
            {
                CampaignSpeechBalloonId = id, CampaignSpeechBalloonString = row["text"], CampaignSpeechBalloonViewType = (int)button, StartDate = from,
                EndDate = until,
            });
        }
    }
}
