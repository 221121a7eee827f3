/*
 * Keeps the server's tables, one MasterTable for each row type, and fills them from the snapshots
 * that the server sends. The base constructor maps every table by its row type. Each Set overload
 * hands its snapshot to SetAll, which lets ListsOf pair the snapshot's lists with their tables,
 * checks that no list is null, and only then puts the new rows in place. Readers get rows by type
 * through the inherited GetTable, which gives null for a table that has not been filled yet.
 */
using Api.App.Classes.PartsResponse;

namespace Pelso.SystemManager;

/// <summary>The server's own tables, which every start replaces whole.</summary>
sealed class MasterDataHolder : DataHolder<IMasterTable>
{
    /// <summary>
    /// The initializer matters. C# runs property initializers before the base constructor, and the
    /// base constructor reads these properties to build its map. If the tables were created in a
    /// constructor body of this class instead, the map would be filled with nulls, and the first
    /// Set or GetTable would fail.
    /// </summary>
    public MasterTable<MAlbum> MAlbumList { get; } = new();
    public MasterTable<MAnnouncement> MAnnouncementList { get; } = new();
    /// <summary>
    /// There is no setter because the map holds a reference to this same table object. Only the
    /// rows inside a table change; a new table object put here would never receive the server's
    /// rows.
    /// </summary>
    public MasterTable<MAnnouncementBanner> MAnnouncementBannerList { get; } = new();
    public MasterTable<MAnnouncementCarousel> MAnnouncementCarouselList { get; } = new();
    public MasterTable<MAnnouncementMultiCarousel> MAnnouncementMultiCarouselList { get; } = new();
    public MasterTable<MBattleLinkSkill> MBattleLinkSkillList { get; } = new();
    public MasterTable<MBattleStage> MBattleStageList { get; } = new();
    public MasterTable<MBeginnerLoginBonus> MBeginnerLoginBonusList { get; } = new();
    /// <summary>
    /// Reward rows have a type of their own and therefore a table of their own. Two properties with
    /// the same row type would make ToDictionary in the base constructor throw, and no holder could
    /// be created.
    /// </summary>
    public MasterTable<MBeginnerLoginBonusRewardContent> MBeginnerLoginBonusRewardContentList { get; } = new();
    public MasterTable<MBeginnerMission> MBeginnerMissionList { get; } = new();
    public MasterTable<MBg> MBgList { get; } = new();
    public MasterTable<MBGM> MBGMList { get; } = new();
    public MasterTable<MCampaign> MCampaignList { get; } = new();
    public MasterTable<MCampaignOption> MCampaignOptionList { get; } = new();
    public MasterTable<MCampaignSpeechBalloon> MCampaignSpeechBalloonList { get; } = new();
    public MasterTable<MCard> MCardList { get; } = new();
    public MasterTable<MCardConversion> MCardConversionList { get; } = new();
    public MasterTable<MCardEvolution> MCardEvolutionList { get; } = new();
    public MasterTable<MCardLv> MCardLvList { get; } = new();
    public MasterTable<MCardTraining> MCardTrainingList { get; } = new();
    public MasterTable<MChaoskill> MChaoskillList { get; } = new();
    public MasterTable<MChaoskillEffectTarget> MChaoskillEffectTargetList { get; } = new();
    public MasterTable<MChaoskillEffectValue> MChaoskillEffectValueList { get; } = new();
    public MasterTable<MChaoskillTriggerCondition> MChaoskillTriggerConditionList { get; } = new();
    public MasterTable<MChaoskillTriggerProbability> MChaoskillTriggerProbabilityList { get; } = new();
    public MasterTable<MChaostone> MChaostoneList { get; } = new();
    public MasterTable<MChaostoneSell> MChaostoneSellList { get; } = new();
    public MasterTable<MChara> MCharaList { get; } = new();
    public MasterTable<MCharaEp> MCharaEpList { get; } = new();
    public MasterTable<MCharaEpReward> MCharaEpRewardList { get; } = new();
    /// <summary>
    /// Lists and tables meet on the exact row type, without regard to inheritance. Rows of a type
    /// derived from MCharaEpRewardChaoskill would need their own property here.
    /// </summary>
    public MasterTable<MCharaEpRewardChaoskill> MCharaEpRewardChaoskillList { get; } = new();
    public MasterTable<MCharaEpRewardParameter> MCharaEpRewardParameterList { get; } = new();
    public MasterTable<MClass> MClassList { get; } = new();
    public MasterTable<MClassStory> MClassStoryList { get; } = new();
    public MasterTable<MCostumeLive2D> MCostumeLive2DList { get; } = new();
    public MasterTable<MCostumeSd> MCostumeSdList { get; } = new();
    public MasterTable<MDailyMission> MDailyMissionList { get; } = new();
    public MasterTable<MDailyMissionPeriod> MDailyMissionPeriodList { get; } = new();
    public MasterTable<MDearnessItem> MDearnessItemList { get; } = new();
    public MasterTable<MDearnessItemChara> MDearnessItemCharaList { get; } = new();
    public MasterTable<MDearnessLvChara> MDearnessLvCharaList { get; } = new();
    public MasterTable<MDearnessLvCharaRewardContent> MDearnessLvCharaRewardContentList { get; } = new();
    public MasterTable<MDearnessLvClass> MDearnessLvClassList { get; } = new();
    public MasterTable<MDearnessLvClassRewardContent> MDearnessLvClassRewardContentList { get; } = new();
    public MasterTable<MDearnessStory> MDearnessStoryList { get; } = new();
    public MasterTable<MEvent> MEventList { get; } = new();
    public MasterTable<MEventBattle> MEventBattleList { get; } = new();
    public MasterTable<MEventBattleLv> MEventBattleLvList { get; } = new();
    public MasterTable<MEventClass> MEventClassList { get; } = new();
    public MasterTable<MEventMission> MEventMissionList { get; } = new();
    public MasterTable<MEventMissionPeriod> MEventMissionPeriodList { get; } = new();
    public MasterTable<MEventPtLoopRewardContent> MEventPtLoopRewardContentList { get; } = new();
    public MasterTable<MEventPtRewardContent> MEventPtRewardContentList { get; } = new();
    public MasterTable<MEventSpecialEffect> MEventSpecialEffectList { get; } = new();
    public MasterTable<MEventSpecialEffectBattleLinkSkill> MEventSpecialEffectBattleLinkSkillList { get; } = new();
    public MasterTable<MEventSpecialEffectCard> MEventSpecialEffectCardList { get; } = new();
    public MasterTable<MEventSpecialEffectChaoskill> MEventSpecialEffectChaoskillList { get; } = new();
    public MasterTable<MEventStory> MEventStoryList { get; } = new();
    public MasterTable<MEventStoryParagraph> MEventStoryParagraphList { get; } = new();
    public MasterTable<MExchange> MExchangeList { get; } = new();
    public MasterTable<MExchangeReward> MExchangeRewardList { get; } = new();
    public MasterTable<MExchangeRewardContent> MExchangeRewardContentList { get; } = new();
    public MasterTable<MExchangeSticker> MExchangeStickerList { get; } = new();
    public MasterTable<MGasha> MGashaList { get; } = new();
    public MasterTable<MGashaBonus> MGashaBonusList { get; } = new();
    public MasterTable<MGashaBonusRewardContent> MGashaBonusRewardContentList { get; } = new();
    public MasterTable<MGashaConsume> MGashaConsumeList { get; } = new();
    public MasterTable<MGashaEvent> MGashaEventList { get; } = new();
    public MasterTable<MGashaFree> MGashaFreeList { get; } = new();
    public MasterTable<MGashaPickup> MGashaPickupList { get; } = new();
    public MasterTable<MGashaTicket> MGashaTicketList { get; } = new();
    public MasterTable<MGashaTicketPaid> MGashaTicketPaidList { get; } = new();
    public MasterTable<MGashaWebview> MGashaWebviewList { get; } = new();
    public MasterTable<MHomeEventBanner> MHomeEventBannerList { get; } = new();
    public MasterTable<MHomeMainBanner> MHomeMainBannerList { get; } = new();
    public MasterTable<MHonor> MHonorList { get; } = new();
    public MasterTable<MHonorFilter> MHonorFilterList { get; } = new();
    public MasterTable<MIndividualMessage> MIndividualMessageList { get; } = new();
    /// <summary>
    /// This row type is named unlike its neighbours, without the leading M. Nothing depends on
    /// that, as neither filling nor reading looks at the name of a property or a row type.
    /// </summary>
    public MasterTable<MissionUpdate> MissionUpdateList { get; } = new();
    public MasterTable<MItem> MItemList { get; } = new();
    public MasterTable<MLimeAnswer> MLimeAnswerList { get; } = new();
    public MasterTable<MLimeMessage> MLimeMessageList { get; } = new();
    public MasterTable<MLimeQuestion> MLimeQuestionList { get; } = new();
    public MasterTable<MLimitedLoginBonus> MLimitedLoginBonusList { get; } = new();
    public MasterTable<MLimitedLoginBonusRewardContent> MLimitedLoginBonusRewardContentList { get; } = new();
    public MasterTable<MMissionAppearImg> MMissionAppearImgList { get; } = new();
    public MasterTable<MNormalLoginBonus> MNormalLoginBonusList { get; } = new();
    public MasterTable<MNormalLoginBonusRewardContent> MNormalLoginBonusRewardContentList { get; } = new();
    public MasterTable<MPlayerBirthdayLoginBonus> MPlayerBirthdayLoginBonusList { get; } = new();
    public MasterTable<MPlayerBirthdayLoginBonusRewardContent> MPlayerBirthdayLoginBonusRewardContentList { get; } = new();
    public MasterTable<MProduct> MProductList { get; } = new();
    public MasterTable<MProductDelivery> MProductDeliveryList { get; } = new();
    public MasterTable<MProductRewardContent> MProductRewardContentList { get; } = new();
    public MasterTable<MResearchArea> MResearchAreaList { get; } = new();
    public MasterTable<MResearchAreaEp> MResearchAreaEpList { get; } = new();
    public MasterTable<MResearchAreaEpReward> MResearchAreaEpRewardList { get; } = new();
    public MasterTable<MResearchAreaEpRewardChaoskill> MResearchAreaEpRewardChaoskillList { get; } = new();
    public MasterTable<MResearchAreaEpRewardParameter> MResearchAreaEpRewardParameterList { get; } = new();
    public MasterTable<MResearchChaostoneRank> MResearchChaostoneRankList { get; } = new();
    public MasterTable<MResearchEdEpCondition> MResearchEdEpConditionList { get; } = new();
    public MasterTable<MResearchEp> MResearchEpList { get; } = new();
    public MasterTable<MResearchEpReward> MResearchEpRewardList { get; } = new();
    public MasterTable<MResearchEpRewardChaoskill> MResearchEpRewardChaoskillList { get; } = new();
    public MasterTable<MResearchEpRewardParameter> MResearchEpRewardParameterList { get; } = new();
    public MasterTable<MResearchPartSkill> MResearchPartSkillList { get; } = new();
    public MasterTable<MResearchPlace> MResearchPlaceList { get; } = new();
    public MasterTable<MResearchPlaceGrowth> MResearchPlaceGrowthList { get; } = new();
    public MasterTable<MResearchRequestCard> MResearchRequestCardList { get; } = new();
    public MasterTable<MResearchRequestCardRewardChaoskill> MResearchRequestCardRewardChaoskillList { get; } = new();
    public MasterTable<MResearchRequestCardRewardParameter> MResearchRequestCardRewardParameterList { get; } = new();
    public MasterTable<MResearchRequestResearchArea> MResearchRequestResearchAreaList { get; } = new();
    public MasterTable<MResearchRequestResearchAreaRewardBond> MResearchRequestResearchAreaRewardBondList { get; } = new();
    public MasterTable<MResearchRequestResearchAreaRewardParameter> MResearchRequestResearchAreaRewardParameterList { get; } = new();
    public MasterTable<MResearchRequestResearchAreaRewardResearchPlaceLv> MResearchRequestResearchAreaRewardResearchPlaceLvList { get; } = new();
    public MasterTable<MSpecialAnswer> MSpecialAnswerList { get; } = new();
    public MasterTable<MSpecialChoice> MSpecialChoiceList { get; } = new();
    public MasterTable<MStandardBattle> MStandardBattleList { get; } = new();
    /// <summary>
    /// Asking GetTable for a row type that has no property here throws KeyNotFoundException. This
    /// differs from DirectionDataHolder, whose GetTable returns null for an unknown type.
    /// </summary>
    public MasterTable<MStandardMission> MStandardMissionList { get; } = new();
    public MasterTable<MStoryBattle> MStoryBattleList { get; } = new();
    public MasterTable<MStoryChaostone> MStoryChaostoneList { get; } = new();
    public MasterTable<MStoryMainChapter> MStoryMainChapterList { get; } = new();
    public MasterTable<MStoryMainParagraph> MStoryMainParagraphList { get; } = new();
    public MasterTable<MSupportEffect> MSupportEffectList { get; } = new();
    public MasterTable<MSupportEffectLv> MSupportEffectLvList { get; } = new();
    public MasterTable<MSupportEffectValue> MSupportEffectValueList { get; } = new();
    public MasterTable<MSupportEp> MSupportEpList { get; } = new();
    public MasterTable<MSupportEpReward> MSupportEpRewardList { get; } = new();
    public MasterTable<MSupportEpRewardChaoskill> MSupportEpRewardChaoskillList { get; } = new();
    public MasterTable<MSupportEpRewardParameter> MSupportEpRewardParameterList { get; } = new();
    public MasterTable<MTotalLoginBonusRewardContent> MTotalLoginBonusRewardContentList { get; } = new();
    public MasterTable<MUserRank> MUserRankList { get; } = new();
    public MasterTable<MVoice> MVoiceList { get; } = new();
    public MasterTable<MWeeklyMission> MWeeklyMissionList { get; } = new();
    /// <summary>
    /// Public properties of this class can only be tables. The base constructor takes the first
    /// type argument of every one, so a public int property, which has none, would throw
    /// IndexOutOfRangeException while the holder is being built.
    /// </summary>
    public MasterTable<MWeeklyMissionPeriod> MWeeklyMissionPeriodList { get; } = new();

    /// <summary>
    /// Replaces only the tables whose lists BasicMaster carries; the others keep the rows they had.
    /// If another snapshot has a list of the same row type, the one set last wins.
    /// </summary>
    public void Set(BasicMaster snapshot) => SetAll(snapshot);

    /// <summary>
    /// The overloads name the accepted snapshot types, because SetAll takes any object and would
    /// find out only at run time that a list has no table.
    /// </summary>
    public void Set(LowMaster snapshot) => SetAll(snapshot);

    public void Set(EventMaster snapshot) => SetAll(snapshot);

    /// <summary>
    /// Works in two passes, first checking every list and then writing, so that a snapshot with a
    /// null list leaves all tables as they were.
    /// </summary>
    void SetAll(object snapshot)
    {
        // ListsOf builds the whole array at once. A list whose row type has no table here
        // therefore throws before any rows are replaced, so a new list in a snapshot class needs
        // its property above first.
        var lists = ListsOf(snapshot);
        // When no list is null, Array.Find returns a default tuple whose Name is null, and the
        // pattern does not match. With three lists of which the second is null, Find returns the
        // second, its name goes into the message, and the first table still has its old rows. The
        // name is that of the snapshot's property, not of the table here. An empty list passes the
        // check and empties its table.
        if (Array.Find(lists, list => list.Rows == null) is { Name: { } missing })
            throw new InvalidDataException($"{snapshot.GetType().Name} came without its list {missing}; no table was changed.");
        // The null check above is what allows the null-forgiving mark here. Were a snapshot to
        // carry two lists of one row type, both would go to the same table and the later one would
        // stay.
        foreach (var (_, table, rows) in lists)
            table.Set(rows!);
    }
}
