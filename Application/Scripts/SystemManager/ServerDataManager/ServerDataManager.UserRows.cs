/*
 * Reads the player's rows through the shared helpers, and the return type tells how absence shows.
 * Tables read without a key give their first row or throw, lookups by key return null when the
 * player has no such row, and whole tables come back as new lists. Three tables of a training run
 * skip AllRows and call GetTable directly, so that an absent table stays null instead of turning
 * into an empty list. The research requests share one table, which RequestsOf splits into card and
 * area requests.
 */
namespace Pelso.SystemManager;

/// <summary>The player's rows. Only the lists of a training run are null, until one has been started or resumed.</summary>
public sealed partial class ServerDataManager
{
    /// <summary>
    /// With no predicate, the first row of the table is the answer, which fits a table that holds
    /// one row for the player. If the table is absent or empty this throws, so the player's data
    /// has to be loaded before the call.
    /// </summary>
    public static UStatus GetUStatus() => RequiredRow<UStatus>();
    public static UUser GetUUser() => RequiredRow<UUser>();
    public static UActivityStatus GetUActivityStatus() => RequiredRow<UActivityStatus>();
    public static UHome GetUHome() => RequiredRow<UHome>();
    public static UDearnessDeck GetUDearnessDeck() => RequiredRow<UDearnessDeck>();
    /// <summary>
    /// Uses no key either, but a player without a pass is a normal case, so an empty table gives
    /// null and not an exception.
    /// </summary>
    public static UMonthlyPass? GetUMonthlyPass() => OptionalRow<UMonthlyPass>();
    /// <summary>
    /// Null means that the player has no row for this card, even if GetMCard finds the card in the
    /// master table. The two lookups share the id but answer different questions.
    /// </summary>
    public static UCard? GetUCard(long cardId) => OptionalRow<UCard>(row => row.CardId == cardId);
    /// <summary>
    /// Adding, removing or sorting entries in the returned list leaves the table as it was. The
    /// entries themselves are references to row objects, so writing to a field of a row is not
    /// shielded by the copy.
    /// </summary>
    public static List<UResearchDeck> GetAllUResearchDeckList() => AllRows<UResearchDeck>();
    public static List<UBattleDeck> GetAllUBattleDeckList() => AllRows<UBattleDeck>();
    public static List<UChaostone> GetAllUChaostoneList() => AllRows<UChaostone>();
    public static List<UChaostoneRanking> GetAllUChaostoneRankingList() => AllRows<UChaostoneRanking>();
    /// <summary>
    /// The parameter is spelled itenId, and it is compared with ItemId; callers that use named
    /// arguments depend on that spelling. No row gives null, so a caller that wants an amount has
    /// to treat null as a case of its own.
    /// </summary>
    public static UItem? GetUItem(long itenId) => OptionalRow<UItem>(row => row.ItemId == itenId);
    public static UGashaTicket? GetUGashaTicket(long gashaTicketId) => OptionalRow<UGashaTicket>(row => row.GashaTicketId == gashaTicketId);
    public static UGashaTicketPaid? GetUGashaTicketPaid(long gashaTicketPaidId) =>
        OptionalRow<UGashaTicketPaid>(row => row.GashaTicketPaidId == gashaTicketPaidId);
    public static UDearnessItem? GetUDearnessItem(long dearnessItemId) => OptionalRow<UDearnessItem>(row => row.DearnessItemId == dearnessItemId);
    public static UStandardBattle? GetUStandardBattle(long standardBattleId) => OptionalRow<UStandardBattle>(row => row.StandardBattleId == standardBattleId);
    public static UStoryMainParagraph? GetUStoryMainParagraph(long storyMainParagraphId) =>
        OptionalRow<UStoryMainParagraph>(row => row.StoryMainParagraphId == storyMainParagraphId);
    public static UStoryBattle? GetUStoryBattle(long storyBattleId) => OptionalRow<UStoryBattle>(row => row.StoryBattleId == storyBattleId);
    public static UClassStory? GetUClassStory(long classStoryId) => OptionalRow<UClassStory>(row => row.ClassStoryId == classStoryId);
    public static UDearnessStory? GetUDearnessStory(long dearnessStoryId) => OptionalRow<UDearnessStory>(row => row.DearnessStoryId == dearnessStoryId);
    public static UResearchEp? GetUResearchEp(long researchEpId) => OptionalRow<UResearchEp>(row => row.ResearchEpId == researchEpId);
    public static USupportEp? GetUSupportEp(long supportEpId) => OptionalRow<USupportEp>(row => row.SupportEpId == supportEpId);
    public static UCharaEp? GetUCharaEp(long charaEpId) => OptionalRow<UCharaEp>(row => row.CharaEpId == charaEpId);
    public static UResearchAreaEp? GetUResearchAreaEp(long researchAreaEpId) => OptionalRow<UResearchAreaEp>(row => row.ResearchAreaEpId == researchAreaEpId);
    /// <summary>
    /// The key is CharaGroupId, while GetUDearnessChara takes a CharaId. Characters of one group
    /// therefore share the row found here, and passing a character's own id can miss or hit another
    /// group.
    /// </summary>
    public static UDearnessLvChara? GetUDearnessLvChara(long charaGroupId) => OptionalRow<UDearnessLvChara>(row => row.CharaGroupId == charaGroupId);
    /// <summary>
    /// One group can have a row for each level, so the group and the level row's id must both
    /// match. Null means that no reward row is stored for that pair.
    /// </summary>
    public static UDearnessLvCharaReward? GetUDearnessLvCharaReward(long charaGroupId, long dearnessLvCharaId) =>
        OptionalRow<UDearnessLvCharaReward>(row => row.CharaGroupId == charaGroupId && row.DearnessLvCharaId == dearnessLvCharaId);
    public static UDearnessLvClass? GetUDearnessLvClass(long classId) => OptionalRow<UDearnessLvClass>(row => row.ClassId == classId);
    public static UDearnessLvClassReward? GetUDearnessLvClassReward(long classId, long dearnessLvClassId) =>
        OptionalRow<UDearnessLvClassReward>(row => row.ClassId == classId && row.DearnessLvClassId == dearnessLvClassId);
    public static UDearnessChara? GetUDearnessChara(long charaId) => OptionalRow<UDearnessChara>(row => row.CharaId == charaId);
    public static UCostumeLive2D? GetUCostumeLive2D(long costumeLive2DId) => OptionalRow<UCostumeLive2D>(row => row.CostumeLive2DId == costumeLive2DId);
    public static UCostumeSD? GetUCostumeSD(long costumeSDId) => OptionalRow<UCostumeSD>(row => row.CostumeSDId == costumeSDId);
    public static UDailyMission? GetUDailyMission(long dailyMissionId) => OptionalRow<UDailyMission>(row => row.DailyMissionId == dailyMissionId);
    public static UWeeklyMission? GetUWeeklyMission(long weeklyMissionId) => OptionalRow<UWeeklyMission>(row => row.WeeklyMissionId == weeklyMissionId);
    public static UStandardMission? GetUStandardMission(long standardMissionId) =>
        OptionalRow<UStandardMission>(row => row.StandardMissionId == standardMissionId);
    public static UBeginnerMission? GetUBeginnerMission(long beginnerMissionId) =>
        OptionalRow<UBeginnerMission>(row => row.BeginnerMissionId == beginnerMissionId);
    public static UEventMission? GetUEventMission(long eventMissionId) => OptionalRow<UEventMission>(row => row.EventMissionId == eventMissionId);
    public static UGasha? GetUGasha(long gashaId) => OptionalRow<UGasha>(row => row.GashaId == gashaId);
    public static UGashaDiamondPaidDailyLimited? GetUGashaDiamondPaidDailyLimited(long gashaId) =>
        OptionalRow<UGashaDiamondPaidDailyLimited>(row => row.GashaId == gashaId);
    /// <summary>
    /// The key is GashaFreeId, not the GashaId that GetUGasha takes. GetMGashaFreeByGashaFreeId
    /// looks up the master row by the same id.
    /// </summary>
    public static UGashaFree? GetUGashaFree(long gashaFreeId) => OptionalRow<UGashaFree>(row => row.GashaFreeId == gashaFreeId);
    public static List<UTmpCard> GetAllUTmpCardList() => AllRows<UTmpCard>();
    public static UTmpTutorialGashaResult? GetUTmpTutorialGashaResult() => OptionalRow<UTmpTutorialGashaResult>();
    public static ULimeMessage? GetULimeMessage(long limeMessageId) => OptionalRow<ULimeMessage>(row => row.LimeMessageId == limeMessageId);
    public static ULimeQuestion? GetULimeQuestion(long limeQuestionId) => OptionalRow<ULimeQuestion>(row => row.LimeQuestionId == limeQuestionId);
    public static UExchangeReward? GetUExchangeReward(long exchangeRewardId) => OptionalRow<UExchangeReward>(row => row.ExchangeRewardId == exchangeRewardId);
    public static UExchangeSticker? GetUExchangeSticker(long exchangeStickerId) =>
        OptionalRow<UExchangeSticker>(row => row.ExchangeStickerId == exchangeStickerId);
    public static UHonor? GetUHonor(long honorId) => OptionalRow<UHonor>(row => row.HonorId == honorId);
    public static UVoice? GetUVoice(long voiceId) => OptionalRow<UVoice>(row => row.VoiceId == voiceId);
    public static UBgGroup? GetUBgGroup(long bgGroupId) => OptionalRow<UBgGroup>(row => row.BgGroupId == bgGroupId);
    public static UBGM? GetUBGM(long bgmId) => OptionalRow<UBGM>(row => row.BGMId == bgmId);
    public static UAlbum? GetUAlbum(long albumId) => OptionalRow<UAlbum>(row => row.AlbumId == albumId);
    public static UIndividualMessage? GetUIndividualMessage(long individualMessageId) =>
        OptionalRow<UIndividualMessage>(row => row.IndividualMessageId == individualMessageId);
    public static UProductDelivery? GetUProductDelivery(long productDeliveryId) =>
        OptionalRow<UProductDelivery>(row => row.ProductDeliveryId == productDeliveryId);
    public static UEvent? GetUEvent(long eventId) => OptionalRow<UEvent>(row => row.EventId == eventId);
    public static UEventBattle? GetUEventBattle(long eventBattleId) => OptionalRow<UEventBattle>(row => row.EventBattleId == eventBattleId);
    public static UEventPtRewardContent? GetUEventPtRewardContent(long eventPtRewardContentId) =>
        OptionalRow<UEventPtRewardContent>(row => row.EventPtRewardContentId == eventPtRewardContentId);
    /// <summary>
    /// Selected by the event, whereas GetUEventPtRewardContent selects by the id of one reward
    /// content. It returns the first row of the event, so it relies on there being one for each
    /// event.
    /// </summary>
    public static UEventPtLoopRewardContent? GetUEventPtLoopRewardContent(long eventId) =>
        OptionalRow<UEventPtLoopRewardContent>(row => row.EventId == eventId);
    public static UEventStoryParagraph? GetUEventStoryParagraph(long eventStoryParagraphId) =>
        OptionalRow<UEventStoryParagraph>(row => row.EventStoryParagraphId == eventStoryParagraphId);
    /// <summary>
    /// Matches ChaostoneNo, which is a different field from the ChaostoneId used by the master
    /// lookups, and may give several rows for one number.
    /// </summary>
    public static List<UEventSpecialEffectChaostone> GetUEventSpecialEffectChaostoneList(long chaostoneNo) =>
        AllRows<UEventSpecialEffectChaostone>(row => row.ChaostoneNo == chaostoneNo);
    /// <summary>
    /// Null when the table has no row, so callers can test for a run before they use the result.
    /// </summary>
    public static UResearch? GetUResearch() => OptionalRow<UResearch>();
    public static UResearchResearchPlace? GetUResearchResearchPlace(long researchPlaceId) =>
        OptionalRow<UResearchResearchPlace>(row => row.ResearchPlaceId == researchPlaceId);
    /// <summary>
    /// Keeps two states apart: null when there is no table, and an empty list when the table is
    /// there but has no rows. Replacing this with AllRows would make both empty and break callers
    /// that test for null.
    /// </summary>
    public static List<UResearchChaoskill>? GetAllUResearchChaoskillList() => GetTable<UResearchChaoskill>()?.ToList();
    public static List<UResearchActivatedSupportEffect>? GetAllUResearchActivatedSupportEffectList() => GetTable<UResearchActivatedSupportEffect>()?.ToList();
    /// <summary>
    /// Unlike the chaoskills and support effects of a run, the log and the event item boxes are
    /// never null. An absent table looks the same as an empty one, so neither can be used to tell
    /// whether a run exists.
    /// </summary>
    public static List<UResearchLog> GetAllUResearchLogList() => AllRows<UResearchLog>();
    public static List<UResearchEventItemBox> GetAllUResearchEventItemBoxList() => AllRows<UResearchEventItemBox>();

    /// <summary>
    /// An empty list is not the same as null: with a table of three area requests and no card
    /// requests, this returns an empty list, and null appears only when the table itself is absent.
    /// </summary>
    public static List<UResearchResearchRequest>? GetCardUResearchResearchRequestList() => RequestsOf(CResearchRequestCategory.ResearchRequestCard);
    /// <summary>
    /// Null has two causes here, an absent table or no card request with this id; a caller that
    /// must tell them apart should read the list. The whole filtered list is built on each call, so
    /// code that looks up many ids does better to fetch the list once.
    /// </summary>
    public static UResearchResearchRequest? GetCardUResearchResearchRequest(long researchRequestId) =>
        GetCardUResearchResearchRequestList()?.Find(row => row.ResearchRequestId == researchRequestId);
    public static List<UResearchResearchRequest>? GetAreaUResearchResearchRequestList() => RequestsOf(CResearchRequestCategory.ResearchRequestArea);
    /// <summary>
    /// Searches area requests only, so the id of a card request gives null even though its row is
    /// in the same table.
    /// </summary>
    public static UResearchResearchRequest? GetAreaUResearchResearchRequest(long researchRequestId) =>
        GetAreaUResearchResearchRequestList()?.Find(row => row.ResearchRequestId == researchRequestId);

    /// <summary>
    /// Rows store the category as an int, so the enum is cast for the comparison and its numbers
    /// must agree with the stored ones. The null-conditional call carries an absent table through
    /// as null, and ToList gives each caller a list of its own.
    /// </summary>
    static List<UResearchResearchRequest>? RequestsOf(CResearchRequestCategory category) =>
        GetTable<UResearchResearchRequest>()?.Where(row => row.ResearchRequestCategory == (int)category).ToList();
}
