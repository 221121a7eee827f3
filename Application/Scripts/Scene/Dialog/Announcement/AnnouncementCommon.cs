/*
 * Translates an announcement's category into its panel category, tab, emphasis and label text. The
 * single table Kinds holds all four, and each method reads one column of it.
 */
namespace Pelso.Scene.Dialog.Announcement;

using static AnnouncementDeginitions;

public static class AnnouncementCommon
{
    /// <summary>
    /// The indexer throws on a category without a row, in all the methods below, so a new category
    /// needs a row here. No row names TabAll, which is therefore no category's own tab.
    /// </summary>
    static readonly Dictionary<CAnnouncementCategory, (PanelCategory Category, AnnouncementTabType Tab, PanelEmphasisType Emphasis, string Key)> Kinds = new()
    {
        [CAnnouncementCategory.AnnouncementEvent] = (PanelCategory.Event, AnnouncementTabType.TabOther, PanelEmphasisType.Emphasis, "Announce_Event"),
        [CAnnouncementCategory.AnnouncementCampaign] = (PanelCategory.Campain, AnnouncementTabType.TabCampaign, PanelEmphasisType.Normal, "Announce_Campaign"),
        [CAnnouncementCategory.AnnouncementGasha] = (PanelCategory.Gasha, AnnouncementTabType.TabOther, PanelEmphasisType.Emphasis, "Announce_Gasha"),
        [CAnnouncementCategory.AnnouncementDefect] =
            (PanelCategory.MntAndDefect, AnnouncementTabType.TabMaintenance, PanelEmphasisType.Moderate, "Announce_MntAndDefect"),
        [CAnnouncementCategory.AnnouncementImportant] = (PanelCategory.Important, AnnouncementTabType.TabOther, PanelEmphasisType.Normal, "Announce_Important"),
        [CAnnouncementCategory.AnnouncementInformation] = (PanelCategory.Info, AnnouncementTabType.TabOther, PanelEmphasisType.Normal, "Announce_Info"),
    };

    public static PanelCategory Convert2Category(CAnnouncementCategory category) => Kinds[category].Category;
    /// <summary>
    /// Several categories share a tab: events, gasha, important notices and information all give
    /// TabOther.
    /// </summary>
    public static AnnouncementTabType Convert2TabType(CAnnouncementCategory category) => Kinds[category].Tab;
    public static PanelEmphasisType Convert2Emphasis(CAnnouncementCategory category) => Kinds[category].Emphasis;
    /// <summary>
    /// The table keeps just the key; the text is looked up at each call.
    /// </summary>
    public static string GetStringPanelCategory(CAnnouncementCategory category) => StringCategory.UICommonDialog.Text(Kinds[category].Key);
}
