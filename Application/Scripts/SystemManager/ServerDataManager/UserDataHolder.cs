/*
 * Keeps the player's rows in keyed tables and routes what the server sends into them. ListsOf,
 * from the base class, yields the lists of a response together with a name and the table each
 * belongs to; Set and the two Apply methods then decide how a list goes in. A snapshot replaces
 * the rows of its tables, while an update is mostly merged by key, with the new rows in front of
 * the held ones. On these paths a null list leaves its table as it was. ServerDataManager owns the
 * holder, feeds it from the responses and reads rows back through it.
 */
namespace Pelso.SystemManager;

/// <summary>The player's rows as the server keeps them.</summary>
sealed class UserDataHolder : DataHolder<IUserTable>
{
    /// <summary>
    /// The function given to each table tells Merge which rows are the same one; it is no index for
    /// lookups. Set and Update store a list without asking for keys, so duplicates in such a list
    /// stay until a later merge.
    /// </summary>
    public UserTable<UActivityStatus, long> UActivityStatusList { get; } = new(row => row.ResearchCount);
    public UserTable<UAlbum, long> UAlbumList { get; } = new(row => row.AlbumId);
    public UserTable<UAllItemGetLog, long> UAllItemGetLogList { get; } = new(row => row.LogNo);
    public UserTable<UBattleDeck, int> UBattleDeckList { get; } = new(row => row.DeckNo);
    public UserTable<UBeginnerLoginBonus, long> UBeginnerLoginBonusList { get; } = new(row => row.BeginnerLoginBonusId);
    public UserTable<UBeginnerMission, long> UBeginnerMissionList { get; } = new(row => row.BeginnerMissionId);
    public UserTable<UBgGroup, long> UBgGroupList { get; } = new(row => row.BgGroupId);
    public UserTable<UBGM, long> UBGMList { get; } = new(row => row.BGMId);
    public UserTable<UCard, long> UCardList { get; } = new(row => row.CardId);
    public UserTable<UChaostone, long> UChaostoneList { get; } = new(row => row.ChaostoneNo);
    public UserTable<UChaostoneRanking, long> UChaostoneRankingList { get; } = new(row => row.CardId);
    public UserTable<UCharaEp, long> UCharaEpList { get; } = new(row => row.CharaEpId);
    public UserTable<UClassStory, long> UClassStoryList { get; } = new(row => row.ClassStoryId);
    public UserTable<UCostumeLive2D, long> UCostumeLive2DList { get; } = new(row => row.CostumeLive2DId);
    public UserTable<UCostumeSD, long> UCostumeSDList { get; } = new(row => row.CostumeSDId);
    public UserTable<UDailyMission, long> UDailyMissionList { get; } = new(row => row.DailyMissionId);
    public UserTable<UDearnessChara, long> UDearnessCharaList { get; } = new(row => row.CharaId);
    /// <summary>
    /// CharaId1 alone decides: in a merge, a delivered deck with the same CharaId1 takes the place
    /// of the held one, whatever else differs between them.
    /// </summary>
    public UserTable<UDearnessDeck, long> UDearnessDeckList { get; } = new(row => row.CharaId1);
    public UserTable<UDearnessItem, long> UDearnessItemList { get; } = new(row => row.DearnessItemId);
    public UserTable<UDearnessLvChara, long> UDearnessLvCharaList { get; } = new(row => row.CharaGroupId);
    /// <summary>
    /// Both numbers make the key. Rows (5, 1) and (5, 2) stay side by side in a merge, where
    /// CharaGroupId alone would keep just the first of them.
    /// </summary>
    public UserTable<UDearnessLvCharaReward, (long, long)> UDearnessLvCharaRewardList { get; } = new(row => (row.CharaGroupId, row.DearnessLvCharaId));
    public UserTable<UDearnessLvClass, long> UDearnessLvClassList { get; } = new(row => row.ClassId);
    public UserTable<UDearnessLvClassReward, (long, long)> UDearnessLvClassRewardList { get; } = new(row => (row.ClassId, row.DearnessLvClassId));
    public UserTable<UDearnessStory, long> UDearnessStoryList { get; } = new(row => row.DearnessStoryId);
    public UserTable<UEvent, long> UEventList { get; } = new(row => row.EventId);
    public UserTable<UEventBattle, long> UEventBattleList { get; } = new(row => row.EventBattleId);
    public UserTable<UEventMission, long> UEventMissionList { get; } = new(row => row.EventMissionId);
    /// <summary>
    /// With EventId as the key, a merge into held rows leaves at most one row for an event.
    /// </summary>
    public UserTable<UEventPtLoopRewardContent, long> UEventPtLoopRewardContentList { get; } = new(row => row.EventId);
    public UserTable<UEventPtRewardContent, long> UEventPtRewardContentList { get; } = new(row => row.EventPtRewardContentId);
    /// <summary>
    /// One ChaostoneNo can stand in several rows, each with another EventSpecialEffectCardId; a
    /// delivered row replaces a held one when both numbers agree.
    /// </summary>
    public UserTable<UEventSpecialEffectChaostone, (long, long)> UEventSpecialEffectChaostoneList { get; } =
        new(row => (row.ChaostoneNo, row.EventSpecialEffectCardId));
    public UserTable<UEventStoryParagraph, long> UEventStoryParagraphList { get; } = new(row => row.EventStoryParagraphId);
    public UserTable<UExchangeReward, long> UExchangeRewardList { get; } = new(row => row.ExchangeRewardId);
    public UserTable<UExchangeSticker, long> UExchangeStickerList { get; } = new(row => row.ExchangeStickerId);
    public UserTable<UGasha, long> UGashaList { get; } = new(row => row.GashaId);
    public UserTable<UGashaDiamondPaidDailyLimited, long> UGashaDiamondPaidDailyLimitedList { get; } = new(row => row.GashaId);
    public UserTable<UGashaFree, long> UGashaFreeList { get; } = new(row => row.GashaFreeId);
    /// <summary>
    /// DateTimeOffset compares by the moment in UTC, so 10:00 +09:00 and 01:00 +00:00 are one key,
    /// and a merge keeps the first row of that moment.
    /// </summary>
    public UserTable<UGashaLog, DateTimeOffset> UGashaLogList { get; } = new(row => row.InsDate);
    public UserTable<UGashaTicket, long> UGashaTicketList { get; } = new(row => row.GashaTicketId);
    public UserTable<UGashaTicketPaid, long> UGashaTicketPaidList { get; } = new(row => row.GashaTicketPaidId);
    public UserTable<UHome, long> UHomeList { get; } = new(row => row.CharaId);
    public UserTable<UHonor, long> UHonorList { get; } = new(row => row.HonorId);
    public UserTable<UIndividualMessage, long> UIndividualMessageList { get; } = new(row => row.IndividualMessageId);
    public UserTable<UItem, long> UItemList { get; } = new(row => row.ItemId);
    public UserTable<ULimeMessage, long> ULimeMessageList { get; } = new(row => row.LimeMessageId);
    public UserTable<ULimeQuestion, long> ULimeQuestionList { get; } = new(row => row.LimeQuestionId);
    public UserTable<ULimitedLoginBonus, long> ULimitedLoginBonusList { get; } = new(row => row.LimitedLoginBonusId);
    public UserTable<ULogin, DateTimeOffset> ULoginList { get; } = new(row => row.FirstLoginDate);
    public UserTable<UMonthlyPass, DateTimeOffset> UMonthlyPassList { get; } = new(row => row.NextPurchaseAvailableDate);
    public UserTable<UNormalLoginBonus, long> UNormalLoginBonusList { get; } = new(row => row.NormalLoginBonusId);
    /// <summary>
    /// The key can be null here. The set that Merge uses accepts null as a value, so of several
    /// rows without a RewardUpdate the first stays.
    /// </summary>
    public UserTable<UpdateInfo, RewardUpdate?> UpdateInfoList { get; } = new(row => row.RewardUpdate);
    public UserTable<UPlayer, long> UPlayerList { get; } = new(row => row.PlayerId);
    public UserTable<UPlayerBirthdayLoginBonus, long> UPlayerBirthdayLoginBonusList { get; } = new(row => row.PlayerBirthdayLoginBonusId);
    public UserTable<UPresentBoxContent, long> UPresentBoxContentList { get; } = new(row => row.PresentBoxContentNo);
    public UserTable<UPresentBoxContentLog, long> UPresentBoxContentLogList { get; } = new(row => row.PresentBoxContentNo);
    public UserTable<UProductDelivery, long> UProductDeliveryList { get; } = new(row => row.ProductDeliveryId);
    public UserTable<UProductGetLog, long> UProductGetLogList { get; } = new(row => row.LogNo);
    public UserTable<UResearch, long> UResearchList { get; } = new(row => row.ResearchAreaId);
    public UserTable<UResearchActivatedSupportEffect, long> UResearchActivatedSupportEffectList { get; } = new(row => row.SupportCardId);
    public UserTable<UResearchAreaEp, long> UResearchAreaEpList { get; } = new(row => row.ResearchAreaEpId);
    public UserTable<UResearchChaoskill, long> UResearchChaoskillList { get; } = new(row => row.ChaoskillId);
    public UserTable<UResearchDeck, int> UResearchDeckList { get; } = new(row => row.DeckNo);
    public UserTable<UResearchEp, long> UResearchEpList { get; } = new(row => row.ResearchEpId);
    /// <summary>
    /// The flag in the key lets an event keep two rows through a merge, such as (7, false) and (7,
    /// true).
    /// </summary>
    public UserTable<UResearchEventItemBox, (long, bool)> UResearchEventItemBoxList { get; } = new(row => (row.EventId, row.IsSpecialEffect));
    public UserTable<UResearchLog, long> UResearchLogList { get; } = new(row => row.LogNo);
    public UserTable<UResearchResearchPlace, long> UResearchResearchPlaceList { get; } = new(row => row.ResearchPlaceId);
    /// <summary>
    /// The id counts within its category: (1, 20) and (2, 20) are different rows to a merge.
    /// </summary>
    public UserTable<UResearchResearchRequest, (int, long)> UResearchResearchRequestList { get; } =
        new(row => (row.ResearchRequestCategory, row.ResearchRequestId));
    public UserTable<USpecialChoice, long> USpecialChoiceList { get; } = new(row => row.SpecialChoiceId);
    public UserTable<UStandardBattle, long> UStandardBattleList { get; } = new(row => row.StandardBattleId);
    public UserTable<UStandardMission, long> UStandardMissionList { get; } = new(row => row.StandardMissionId);
    /// <summary>
    /// UserExp changes as the player gains experience, so it cannot match a new status to the old
    /// one; Apply(RewardUpdate) therefore replaces this table instead of merging it.
    /// </summary>
    public UserTable<UStatus, int> UStatusList { get; } = new(row => row.UserExp);
    public UserTable<UStoryBattle, long> UStoryBattleList { get; } = new(row => row.StoryBattleId);
    public UserTable<UStoryMainParagraph, long> UStoryMainParagraphList { get; } = new(row => row.StoryMainParagraphId);
    public UserTable<USupportEp, long> USupportEpList { get; } = new(row => row.SupportEpId);
    /// <summary>
    /// Apply(RewardUpdate) replaces these rows whole, because ServerDataManager.ExistsUTmpCard goes
    /// by their count and has to see the table become empty.
    /// </summary>
    public UserTable<UTmpCard, int> UTmpCardList { get; } = new(row => row.No);
    public UserTable<UTmpTutorialGashaResult, long> UTmpTutorialGashaResultList { get; } = new(row => row.CardId1);
    public UserTable<UUser, long> UUserList { get; } = new(row => row.UserId);
    public UserTable<UVoice, long> UVoiceList { get; } = new(row => row.VoiceId);
    public UserTable<UWeeklyMission, long> UWeeklyMissionList { get; } = new(row => row.WeeklyMissionId);

    /// <summary>
    /// Takes over a full snapshot. An empty list clears its table, but a null one keeps the rows
    /// held so far, so null does not mean that the player has none.
    /// </summary>
    public void Set(BasicUser snapshot)
    {
        foreach (var (_, table, rows) in ListsOf(snapshot))
            table.Set(rows);
    }

    /// <summary>
    /// Applies the changes that come with a reward. Tables that the update does not name keep their
    /// rows, and a merge makes no key disappear: it can add rows or replace them, not remove them.
    /// </summary>
    public void Apply(RewardUpdate update)
    {
        // The names decide the way in. UStatus: with UserExp 100 held and 150 delivered, a merge
        // would keep both rows, so Update swaps the list, yet ignores an empty one. UTmpCard: an
        // empty list must clear the table, which Set does, while Update and Merge would keep the
        // old cards. Other tables merge.
        foreach (var (name, table, rows) in ListsOf(update))
            if (name == nameof(update.UStatus))
                table.Update(rows);
            else if (name == nameof(update.UTmpCard))
                table.Set(rows);
            else
                table.Merge(rows);
    }

    /// <summary>
    /// Merges without exceptions, so an empty list changes nothing. ServerDataManager applies the
    /// rewards of an UpdateInfo first; if both parts carry a row with the same key for a merged
    /// table, the one from here wins.
    /// </summary>
    public void Apply(MissionUpdate update)
    {
        foreach (var (_, table, rows) in ListsOf(update))
            table.Merge(rows);
    }
}
