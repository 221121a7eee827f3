/*
 * Names the categories of announcements, messages, maintenance, campaigns and banners, with the
 * conditions that show or hide them.
 */
namespace Pelso.Definitions;

public enum CAnnouncementCategory
{
    AnnouncementEvent = 1, AnnouncementCampaign = 2, AnnouncementGasha = 3, AnnouncementDefect = 11,
    AnnouncementImportant = 21, AnnouncementInformation = 22,
}

public enum CIndividualMessageCategory { Warning = 1, Apology = 2, Celebration = 3 }

public enum CMaintenanceFeatureType
{
    Story = 1, StandardBattle = 2, Research = 3, Event = 4, Gasha = 5, Card = 6, Dearness = 7, Shop = 8, Honor = 9,
    Exchange = 10, Mission = 11,
}

/// <summary>
/// Gaps between the groups leave room for kin: 1 to 3 concern research item drops, 21 and 22
/// standard battle drops. None is -1, so a field left at 0 is neither None nor a campaign.
/// </summary>
public enum CCampaignCategory
{
    None = -1,
    ResearchItemDropUp = 1, ResearchItemDropUpRare = 2, ResearchItemDropUpSpecific = 3,
    ResearchResearchPartSkillWeightUp = 11,
    StandardBattleItemDromUp = 21, StandardBattleItemDromUpSpecific = 22,
    ArchiveCoinUp = 31,
    ResearchDearnessPtUp = 41, BattleDearnessPtUp = 42,
    ClassLvConversionUp = 51,
    ResearchAreaBonusUp = 61,
    UserExpUp = 71,
    RPConsumeDiscount = 81,
    BPRecoveryUp = 91,
    EpOccurrenceUp = 101,
}

public enum CCampaignSpeechBalloonViewType { ResearchButton = 1, BattleButton = 2, TorixButton = 3 }

public enum CTransitionType { InApp = 1, OutApp = 2, WebView = 3, InAppWithOption = 4 }

public enum CHiddenConditionType { None = 1, BeginnerMissionClear = 2 }

public enum CHomeMainBannerHideConditionType { AlwaysVisible = 1, BeginnerMissionClear = 2 }

/// <summary>
/// None is 1 here, not 0, so an unset value differs from an explicit None.
/// </summary>
public enum CCompensationConditionType { None = 1, Over = 2, Under = 3 }

/// <summary>
/// The numbers rise with progress, and 0 makes an unset entry count as not readable.
/// </summary>
public enum CReadState { CanNotRead = 0, CanRead = 1, Read = 2 }
