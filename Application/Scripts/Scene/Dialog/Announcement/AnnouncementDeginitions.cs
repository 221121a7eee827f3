/*
 * Names the tabs, panel categories and emphasis levels that the announcement code shares.
 */
namespace Pelso.Scene.Dialog.Announcement;

public static class AnnouncementDeginitions
{
    public enum AnnouncementTabType { TabAll, TabCampaign, TabMaintenance, TabOther }
    public enum PanelCategory { Event, Campain, Gasha, MntAndDefect, Info, Important }
    public enum PanelEmphasisType { Emphasis, Normal, Moderate }
}
