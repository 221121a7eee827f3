/*
 * Hands the rows of server answers to the lists in UserDataHolder, with one method for each pair
 * of table and operation. The list's own Update, Merge, Set or Delete does the work, and the
 * method name carries the same verb except in UpdateUTmpTutorialGashaResult, which calls Set. Rows
 * are passed on unchecked, null included, and nothing is returned or caught, so an exception from
 * a list reaches the caller. No method touches a second table, so an answer that changes several
 * needs a call for each.
 */
namespace Pelso.SystemManager;

/// <summary>Rows that answers bring beside the common changes. A list that an answer lacks changes nothing.</summary>
public sealed partial class ServerDataManager
{
    /// <summary>
    /// Update serves the tables that the readers take without a key. GetUStatus returns the first
    /// row it finds, so this list is meant to hold a single row.
    /// </summary>
    public static void UpdateUStatus(List<UStatus>? rows) => UserDataHolder.UStatusList.Update(rows);
    public static void UpdateUUser(List<UUser>? rows) => UserDataHolder.UUserList.Update(rows);
    public static void UpdateUActivityStatus(List<UActivityStatus>? rows) => UserDataHolder.UActivityStatusList.Update(rows);
    public static void UpdateUHome(List<UHome>? rows) => UserDataHolder.UHomeList.Update(rows);
    public static void UpdateUDearnessDeck(List<UDearnessDeck>? rows) => UserDataHolder.UDearnessDeckList.Update(rows);
    /// <summary>
    /// Goes through Update like the other keyless tables, though its reader accepts an empty table
    /// and returns null for it.
    /// </summary>
    public static void UpdateUMonthlyPass(List<UMonthlyPass>? rows) => UserDataHolder.UMonthlyPassList.Update(rows);
    /// <summary>
    /// Merge serves tables with many rows, which the readers search by key or return whole. How a
    /// new row is paired with a stored one is decided inside the list, not here.
    /// </summary>
    public static void MergeUCard(List<UCard>? rows) => UserDataHolder.UCardList.Merge(rows);
    public static void MergeUResearchDeck(List<UResearchDeck>? rows) => UserDataHolder.UResearchDeckList.Merge(rows);
    public static void MergeUBattleDeck(List<UBattleDeck>? rows) => UserDataHolder.UBattleDeckList.Merge(rows);
    /// <summary>
    /// This table can be written through Set or Merge. Both methods take the same parameter type,
    /// so the compiler cannot catch a mix-up, and the caller has to pick the one that fits what the
    /// answer holds.
    /// </summary>
    public static void SetUChaostone(List<UChaostone>? rows) => UserDataHolder.UChaostoneList.Set(rows);
    public static void MergeUChaostone(List<UChaostone>? rows) => UserDataHolder.UChaostoneList.Merge(rows);
    /// <summary>
    /// The ranking is written through Set alone, and its reader returns the whole table without a
    /// key.
    /// </summary>
    public static void SetUChaostoneRanking(List<UChaostoneRanking>? rows) => UserDataHolder.UChaostoneRankingList.Set(rows);
    public static void MergeUItem(List<UItem>? rows) => UserDataHolder.UItemList.Merge(rows);
    public static void MergeUDearnessItem(List<UDearnessItem>? rows) => UserDataHolder.UDearnessItemList.Merge(rows);
    public static void MergeUStandardBattle(List<UStandardBattle>? rows) => UserDataHolder.UStandardBattleList.Merge(rows);
    public static void MergeUStoryMainParagraph(List<UStoryMainParagraph>? rows) => UserDataHolder.UStoryMainParagraphList.Merge(rows);
    public static void MergeUStoryBattle(List<UStoryBattle>? rows) => UserDataHolder.UStoryBattleList.Merge(rows);
    public static void MergeUClassStory(List<UClassStory>? rows) => UserDataHolder.UClassStoryList.Merge(rows);
    public static void MergeUDearnessStory(List<UDearnessStory>? rows) => UserDataHolder.UDearnessStoryList.Merge(rows);
    public static void MergeUResearchEp(List<UResearchEp>? rows) => UserDataHolder.UResearchEpList.Merge(rows);
    public static void MergeUSupportEp(List<USupportEp>? rows) => UserDataHolder.USupportEpList.Merge(rows);
    public static void MergeUCharaEp(List<UCharaEp>? rows) => UserDataHolder.UCharaEpList.Merge(rows);
    public static void MergeUResearchAreaEp(List<UResearchAreaEp>? rows) => UserDataHolder.UResearchAreaEpList.Merge(rows);
    /// <summary>
    /// The levels and the rewards of a character group are separate tables with separate calls. An
    /// answer that brings both needs this method and MergeUDearnessLvCharaReward.
    /// </summary>
    public static void MergeUDearnessLvChara(List<UDearnessLvChara>? rows) => UserDataHolder.UDearnessLvCharaList.Merge(rows);
    public static void MergeUDearnessLvCharaReward(List<UDearnessLvCharaReward>? rows) => UserDataHolder.UDearnessLvCharaRewardList.Merge(rows);
    public static void MergeUDearnessLvClass(List<UDearnessLvClass>? rows) => UserDataHolder.UDearnessLvClassList.Merge(rows);
    public static void MergeUDearnessLvClassReward(List<UDearnessLvClassReward>? rows) => UserDataHolder.UDearnessLvClassRewardList.Merge(rows);
    public static void MergeUDearnessChara(List<UDearnessChara>? rows) => UserDataHolder.UDearnessCharaList.Merge(rows);
    public static void MergeUGashaDiamondPaidDailyLimited(List<UGashaDiamondPaidDailyLimited>? rows) =>
        UserDataHolder.UGashaDiamondPaidDailyLimitedList.Merge(rows);
    public static void MergeUGashaFree(List<UGashaFree>? rows) => UserDataHolder.UGashaFreeList.Merge(rows);
    /// <summary>
    /// Calls Set, although the name says Update as it does for UStatus and UHome. A change to how
    /// Update works on the lists will therefore not reach this table.
    /// </summary>
    public static void UpdateUTmpTutorialGashaResult(List<UTmpTutorialGashaResult>? rows) => UserDataHolder.UTmpTutorialGashaResultList.Set(rows);
    /// <summary>
    /// Takes no rows because passing null to the method above changes nothing; clearing the result
    /// needs a call of its own.
    /// </summary>
    public static void DeleteUTmpTutorialGashaResult() => UserDataHolder.UTmpTutorialGashaResultList.Delete();
    public static void MergeULimeMessage(List<ULimeMessage>? rows) => UserDataHolder.ULimeMessageList.Merge(rows);
    public static void MergeULimeQuestion(List<ULimeQuestion>? rows) => UserDataHolder.ULimeQuestionList.Merge(rows);
    public static void MergeUExchangeReward(List<UExchangeReward>? rows) => UserDataHolder.UExchangeRewardList.Merge(rows);
    public static void MergeUHonor(List<UHonor>? rows) => UserDataHolder.UHonorList.Merge(rows);
    public static void MergeUVoice(List<UVoice>? rows) => UserDataHolder.UVoiceList.Merge(rows);
    public static void MergeUBgGroup(List<UBgGroup>? rows) => UserDataHolder.UBgGroupList.Merge(rows);
    public static void MergeUBGM(List<UBGM>? rows) => UserDataHolder.UBGMList.Merge(rows);
    public static void MergeUAlbum(List<UAlbum>? rows) => UserDataHolder.UAlbumList.Merge(rows);
    public static void MergeUIndividualMessage(List<UIndividualMessage>? rows) => UserDataHolder.UIndividualMessageList.Merge(rows);
    public static void MergeUProductDelivery(List<UProductDelivery>? rows) => UserDataHolder.UProductDeliveryList.Merge(rows);
    public static void MergeUEvent(List<UEvent>? rows) => UserDataHolder.UEventList.Merge(rows);
    public static void MergeUEventBattle(List<UEventBattle>? rows) => UserDataHolder.UEventBattleList.Merge(rows);
    public static void MergeUEventPtRewardContent(List<UEventPtRewardContent>? rows) => UserDataHolder.UEventPtRewardContentList.Merge(rows);
    /// <summary>
    /// The reader of this table looks rows up by EventId and takes the first, unlike the plain
    /// point rewards, which are read by their content id.
    /// </summary>
    public static void MergeUEventPtLoopRewardContent(List<UEventPtLoopRewardContent>? rows) => UserDataHolder.UEventPtLoopRewardContentList.Merge(rows);
    public static void MergeUEventStoryParagraph(List<UEventStoryParagraph>? rows) => UserDataHolder.UEventStoryParagraphList.Merge(rows);
    public static void MergeUEventSpecialEffectChaostone(List<UEventSpecialEffectChaostone>? rows) =>
        UserDataHolder.UEventSpecialEffectChaostoneList.Merge(rows);
    /// <summary>
    /// Starts the tables of a training run. Each of them is set by its own call, and nothing here
    /// checks that the others have been set as well, so the caller has to keep them in step.
    /// </summary>
    public static void SetUResearch(List<UResearch>? rows) => UserDataHolder.UResearchList.Set(rows);
    /// <summary>
    /// Calls Delete on this list alone. The places, chaoskills, activated support effects,
    /// requests, log and event item boxes of the run have their own Delete methods, and ending a
    /// run completely means calling those too.
    /// </summary>
    public static void DeleteUResearch() => UserDataHolder.UResearchList.Delete();
    public static void SetUResearchResearchPlace(List<UResearchResearchPlace>? rows) => UserDataHolder.UResearchResearchPlaceList.Set(rows);
    /// <summary>
    /// Merge is there beside Set for answers that bring rows during a run, while Set and Delete
    /// mark its two ends.
    /// </summary>
    public static void MergeUResearchResearchPlace(List<UResearchResearchPlace>? rows) => UserDataHolder.UResearchResearchPlaceList.Merge(rows);
    public static void DeleteUResearchResearchPlace() => UserDataHolder.UResearchResearchPlaceList.Delete();
    public static void SetUResearchChaoskill(List<UResearchChaoskill>? rows) => UserDataHolder.UResearchChaoskillList.Set(rows);
    public static void MergeUResearchChaoskill(List<UResearchChaoskill>? rows) => UserDataHolder.UResearchChaoskillList.Merge(rows);
    public static void DeleteUResearchChaoskill() => UserDataHolder.UResearchChaoskillList.Delete();
    /// <summary>
    /// Has Set and Delete but no Merge here, so an answer has to bring rows that are fit to be set
    /// as a whole.
    /// </summary>
    public static void SetUResearchActivatedSupportEffect(List<UResearchActivatedSupportEffect>? rows) =>
        UserDataHolder.UResearchActivatedSupportEffectList.Set(rows);
    public static void DeleteUResearchActivatedSupportEffect() => UserDataHolder.UResearchActivatedSupportEffectList.Delete();
    /// <summary>
    /// One list holds both card and area requests, which the readers separate by
    /// ResearchRequestCategory. Rows of both kinds therefore go through this one call, and there is
    /// no way here to write a single category.
    /// </summary>
    public static void SetUResearchResearchRequest(List<UResearchResearchRequest>? rows) => UserDataHolder.UResearchResearchRequestList.Set(rows);
    public static void MergeUResearchResearchRequest(List<UResearchResearchRequest>? rows) => UserDataHolder.UResearchResearchRequestList.Merge(rows);
    /// <summary>
    /// The card and area requests go together, since both are read from this one table.
    /// </summary>
    public static void DeleteUResearchResearchRequest() => UserDataHolder.UResearchResearchRequestList.Delete();
    public static void SetUResearchLog(List<UResearchLog>? rows) => UserDataHolder.UResearchLogList.Set(rows);
    public static void DeleteUResearchLog() => UserDataHolder.UResearchLogList.Delete();
    /// <summary>
    /// Readers see an absent log as an empty list, so code that merges entries cannot learn from
    /// GetAllUResearchLogList whether the log had been set before.
    /// </summary>
    public static void MergeUResearchLog(List<UResearchLog>? rows) => UserDataHolder.UResearchLogList.Merge(rows);
    public static void SetUResearchEventItemBox(List<UResearchEventItemBox>? rows) => UserDataHolder.UResearchEventItemBoxList.Set(rows);
    /// <summary>
    /// As with the log, the reader returns an empty list and not null once no rows are there, so
    /// callers need no null test afterwards.
    /// </summary>
    public static void DeleteUResearchEventItemBox() => UserDataHolder.UResearchEventItemBoxList.Delete();
    public static void MergeUResearchEventItemBox(List<UResearchEventItemBox>? rows) => UserDataHolder.UResearchEventItemBoxList.Merge(rows);
}
