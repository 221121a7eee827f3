using static Pelso.Definitions.CCampaignCategory;

namespace Pelso.Scene.ResearchDeck;

/// <summary>What the map says of a campaign.</summary>
/// <param name="AreaMask">bit 0 for the first district; 0 when it names none</param>
public sealed record CampaignData(string CampaingText, int AreaMask)
{
    const int MostCaptions = 2, ManyText = 9;

    /// <summary>In the order of their texts.</summary>
    static readonly CCampaignCategory[] Categories =
    [
        ResearchItemDropUp, ResearchResearchPartSkillWeightUp, ResearchDearnessPtUp, ClassLvConversionUp, ResearchAreaBonusUp, UserExpUp, RPConsumeDiscount,
        EpOccurrenceUp,
    ];

    /// <summary>One for each campaign that runs now, or one for all when they are many.</summary>
    public static List<CampaignData> Current()
    {
        List<CampaignData> open =
        [
            .. from entry in Categories.Index()
               let campaign = ResearchDeckCommon.GetCampaignModel(entry.Item)
               where campaign != null
               select new CampaignData(ResearchDeckCommon.GetCampaignText(entry.Index + 1),
                   campaign.OptionValueList.Aggregate(0, static (mask, area) => mask | 1 << (int)(area - 1))),
        ];
        return open.Count > MostCaptions ? [new(ResearchDeckCommon.GetCampaignText(ManyText), 0)] : open;
    }

    public bool Names(CResearchArea area) => (AreaMask >> (int)area - 1 & 1) != 0;
}
