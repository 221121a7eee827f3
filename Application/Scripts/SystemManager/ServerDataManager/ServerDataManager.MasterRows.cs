/*
 * Finds rows of the server's master tables by key, each call making a fresh pass over one table
 * with nothing cached here. The helper that a method hands its predicate to decides what a miss
 * means: RequiredRow throws MissingRowException, OptionalRow returns null, and AllRows returns an
 * empty list. A table that GetTable returns as null is read as an empty one, so it ends in the
 * same three ways. Where several rows match, the single-row forms take the first in table order,
 * and the list forms copy them all into a new list in that order.
 */
namespace Pelso.SystemManager;

/// <summary>Rows of the server's own tables by their keys.</summary>
public sealed partial class ServerDataManager
{
    /// <summary>
    /// The compiler fills in the name of the calling method as the lookup argument, so a miss here
    /// reads "GetMChara found no row in MChara." Renaming a lookup changes its message too.
    /// </summary>
    public static MChara GetMChara(long charaId) => RequiredRow<MChara>(row => row.CharaId == charaId);
    public static MCard GetMCard(long cardId) => RequiredRow<MCard>(row => row.CardId == cardId);
    /// <summary>
    /// Rows come back in table order and nothing sorts them by level, so a caller that walks the
    /// levels upward has to sort the list first. The list is its own copy, which makes sorting in
    /// place harmless to the table.
    /// </summary>
    public static List<MCardLv> GetMCardLvList(int cardRarity) => AllRows<MCardLv>(row => row.CardRarity == cardRarity);
    /// <summary>
    /// All three values must match, and the two attributes are compared by position: a row with
    /// Attribute1 = 1 and Attribute2 = 2 is found by (1, 2) but not by (2, 1).
    /// </summary>
    public static List<MCardTraining> GetMCardTrainingList(int cardRarity, int attribute1, int attribute2) =>
        AllRows<MCardTraining>(row => row.CardRarity == cardRarity && row.Attribute1 == attribute1 && row.Attribute2 == attribute2);
    /// <summary>
    /// The rarity is the whole key, so the table is expected to hold a row for each rarity in use.
    /// A rarity without one throws, and a second row with the same rarity would never be reached.
    /// </summary>
    public static MCardEvolution GetMCardEvolution(int cardRarity) => RequiredRow<MCardEvolution>(row => row.CardRarity == cardRarity);
    public static MCardConversion GetMCardConversion(int cardRarity) => RequiredRow<MCardConversion>(row => row.CardRarity == cardRarity);
    public static MChaostone GetMChaostone(long chaostoneId) => RequiredRow<MChaostone>(row => row.ChaostoneId == chaostoneId);
    /// <summary>
    /// Searches the same table as GetMChaostone, but by CardId, which may match several rows or
    /// none. Both methods take a long, so only the name tells a caller which id belongs where.
    /// </summary>
    public static List<MChaostone> GetMChaostoneList(long cardId) => AllRows<MChaostone>(row => row.CardId == cardId);
    /// <summary>
    /// Rank and attribute form the key together. The row's column is called Attribute, while the
    /// parameter is attributeType. The overload that takes enums ends here as well, so both report
    /// a miss under the same method name.
    /// </summary>
    public static MChaostoneSell GetMChaostoneSell(int chaostoneRank, int attributeType) =>
        RequiredRow<MChaostoneSell>(row => row.ChaostoneRank == chaostoneRank && row.Attribute == attributeType);
    public static List<MSupportEffectValue> GetMSupportEffectValueList(long supportEffectId) =>
        AllRows<MSupportEffectValue>(row => row.SupportEffectId == supportEffectId);
    public static List<MSupportEffectLv> GetMSupportEffectLvList(int cardRarity) => AllRows<MSupportEffectLv>(row => row.CardRarity == cardRarity);
    /// <summary>
    /// The parameter is spelled choskillId while the column is ChaoskillId, which matters to
    /// callers that use named arguments. The effect value must exist or this throws, whereas the
    /// targets and trigger conditions of the same id may come back as empty lists.
    /// </summary>
    public static MChaoskillEffectValue GetMChaoskillEffectValue(long choskillId) => RequiredRow<MChaoskillEffectValue>(row => row.ChaoskillId == choskillId);
    public static List<MChaoskillEffectTarget> GetMChaoskillEffectTargetList(long choskillId) =>
        AllRows<MChaoskillEffectTarget>(row => row.ChaoskillId == choskillId);
    public static List<MChaoskillTriggerCondition> GetMChaoskillTriggerConditionList(long choskillId) =>
        AllRows<MChaoskillTriggerCondition>(row => row.ChaoskillId == choskillId);
    /// <summary>
    /// Null means that the table has no probability row for this id. It isn't an error here, so the
    /// caller has to decide what a missing row means before it reads the result.
    /// </summary>
    public static MChaoskillTriggerProbability? GetMChaoskillTriggerProbability(long choskillId) =>
        OptionalRow<MChaoskillTriggerProbability>(row => row.ChaoskillId == choskillId);
    public static MResearchArea GetMResearchArea(long researchAreaId) => RequiredRow<MResearchArea>(row => row.ResearchAreaId == researchAreaId);
    public static List<MResearchPlaceGrowth> GetMResearchPlaceGrowthList(long researchPlaceId) =>
        AllRows<MResearchPlaceGrowth>(row => row.ResearchPlaceId == researchPlaceId);
    /// <summary>
    /// Returns null when the card request has no chaoskill row, while the parameter rewards under
    /// the same id give an empty list. A caller that reads both needs a null test for this one
    /// only.
    /// </summary>
    public static MResearchRequestCardRewardChaoskill? GetMResearchRequestCardRewardChaoskill(long researchRequestCardId) =>
        OptionalRow<MResearchRequestCardRewardChaoskill>(row => row.ResearchRequestCardId == researchRequestCardId);
    public static List<MResearchRequestCardRewardParameter> GetMResearchRequestCardRewardParameterList(long researchRequestCardId) =>
        AllRows<MResearchRequestCardRewardParameter>(row => row.ResearchRequestCardId == researchRequestCardId);
    /// <summary>
    /// The key is ResearchRequestResearchAreaId, not the ResearchAreaId that GetMResearchArea
    /// takes. Both are long, so a swapped id compiles and gives an empty list or the rows of
    /// another request.
    /// </summary>
    public static List<MResearchRequestResearchAreaRewardParameter> GetMResearchRequestResearchAreaRewardParameterList(long researchRequestResearchAreaId) =>
        AllRows<MResearchRequestResearchAreaRewardParameter>(row => row.ResearchRequestResearchAreaId == researchRequestResearchAreaId);
    public static List<MResearchRequestResearchAreaRewardResearchPlaceLv> GetMResearchRequestResearchAreaRewardResearchPlaceLvList(
        long researchRequestResearchAreaId) =>
        AllRows<MResearchRequestResearchAreaRewardResearchPlaceLv>(row => row.ResearchRequestResearchAreaId == researchRequestResearchAreaId);
    public static List<MResearchRequestResearchAreaRewardBond> GetMResearchRequestResearchAreaRewardBondList(long researchRequestResearchAreaId) =>
        AllRows<MResearchRequestResearchAreaRewardBond>(row => row.ResearchRequestResearchAreaId == researchRequestResearchAreaId);
    /// <summary>
    /// Returns the rewards of every choice together. With three rows whose ChoiceNo is 1, 1 and 2,
    /// this form gives all three, and the overload called with choiceNo 1 gives the first two.
    /// </summary>
    public static List<MResearchEpReward> GetMResearchEpRewardList(long researchEpId) => AllRows<MResearchEpReward>(row => row.ResearchEpId == researchEpId);
    public static List<MResearchEpReward> GetMResearchEpRewardList(long researchEpId, int choiceNo) =>
        AllRows<MResearchEpReward>(row => row.ResearchEpId == researchEpId && row.ChoiceNo == choiceNo);
    /// <summary>
    /// Takes the id of a reward, not the ResearchEpId that the reward lists are selected by. One
    /// episode can have several rewards, so details are fetched once for each reward id.
    /// </summary>
    public static List<MResearchEpRewardParameter> GetMResearchEpRewardParameterList(long researchEpRewardId) =>
        AllRows<MResearchEpRewardParameter>(row => row.ResearchEpRewardId == researchEpRewardId);
    public static List<MResearchEpRewardChaoskill> GetMResearchEpRewardChaoskillList(long researchEpRewardId) =>
        AllRows<MResearchEpRewardChaoskill>(row => row.ResearchEpRewardId == researchEpRewardId);
    public static List<MSupportEpReward> GetMSupportEpRewardList(long supportEpId) => AllRows<MSupportEpReward>(row => row.SupportEpId == supportEpId);
    /// <summary>
    /// Narrows the episode's rewards to one choice. A choice number that no row carries gives an
    /// empty list rather than falling back to the rewards of other choices.
    /// </summary>
    public static List<MSupportEpReward> GetMSupportEpRewardList(long supportEpId, int choiceNo) =>
        AllRows<MSupportEpReward>(row => row.SupportEpId == supportEpId && row.ChoiceNo == choiceNo);
    public static List<MSupportEpRewardParameter> GetMSupportEpRewardParameterList(long supportEpRewardId) =>
        AllRows<MSupportEpRewardParameter>(row => row.SupportEpRewardId == supportEpRewardId);
    public static List<MSupportEpRewardChaoskill> GetMSupportEpRewardChaoskillList(long supportEpRewardId) =>
        AllRows<MSupportEpRewardChaoskill>(row => row.SupportEpRewardId == supportEpRewardId);
    /// <summary>
    /// The episode and the choice are both needed for a match, so a caller must know the choice
    /// number before it asks. The parameter and chaoskill rows are then selected by CharaEpRewardId
    /// instead.
    /// </summary>
    public static List<MCharaEpReward> GetMCharaEpRewardList(long charaEpId, int choiceNo) =>
        AllRows<MCharaEpReward>(row => row.CharaEpId == charaEpId && row.ChoiceNo == choiceNo);
    public static List<MCharaEpRewardParameter> GetMCharaEpRewardParameterList(long charaEpRewardId) =>
        AllRows<MCharaEpRewardParameter>(row => row.CharaEpRewardId == charaEpRewardId);
    public static List<MCharaEpRewardChaoskill> GetMCharaEpRewardChaoskillList(long charaEpRewardId) =>
        AllRows<MCharaEpRewardChaoskill>(row => row.CharaEpRewardId == charaEpRewardId);
    /// <summary>
    /// Follows the pattern of the character episodes with its own tables and its own ids. An id
    /// taken from another kind of episode would compile here, since all of them are long.
    /// </summary>
    public static List<MResearchAreaEpReward> GetMResearchAreaEpRewardList(long researchAreaEpId, int choiceNo) =>
        AllRows<MResearchAreaEpReward>(row => row.ResearchAreaEpId == researchAreaEpId && row.ChoiceNo == choiceNo);
    public static List<MResearchAreaEpRewardParameter> GetMResearchAreaEpRewardParameterList(long researchAreaEpRewardId) =>
        AllRows<MResearchAreaEpRewardParameter>(row => row.ResearchAreaEpRewardId == researchAreaEpRewardId);
    public static List<MResearchAreaEpRewardChaoskill> GetMResearchAreaEpRewardChaoskillList(long researchAreaEpRewardId) =>
        AllRows<MResearchAreaEpRewardChaoskill>(row => row.ResearchAreaEpRewardId == researchAreaEpRewardId);
    /// <summary>
    /// Selects by the id of the level row itself, not by a character or character group. An unknown
    /// id throws, so only ids that are known to be in the table should be passed.
    /// </summary>
    public static MDearnessLvChara GetMDearnessLvChara(long dearnessLvCharaId) =>
        RequiredRow<MDearnessLvChara>(row => row.DearnessLvCharaId == dearnessLvCharaId);
    public static MDearnessLvClass GetMDearnessLvClass(long dearnessLvClassId) =>
        RequiredRow<MDearnessLvClass>(row => row.DearnessLvClassId == dearnessLvClassId);
    public static MBattleStage GetMBattleStage(long battleStageId) => RequiredRow<MBattleStage>(row => row.BattleStageId == battleStageId);
    public static List<MStoryChaostone> GetMStoryChaostoneList(long storyBattleId) => AllRows<MStoryChaostone>(row => row.StoryBattleId == storyBattleId);
    /// <summary>
    /// The key is part of the method name because two overloads that each take a single long could
    /// not exist side by side. This form returns the first free row of the gasha, or null if it has
    /// none.
    /// </summary>
    public static MGashaFree? GetMGashaFreeByGashaId(long gashaId) => OptionalRow<MGashaFree>(row => row.GashaId == gashaId);
    public static MGashaFree? GetMGashaFreeByGashaFreeId(long gashaFreeId) => OptionalRow<MGashaFree>(row => row.GashaFreeId == gashaFreeId);
    public static List<MGashaPickup> GetMGashaPickupList(long gashaId) => AllRows<MGashaPickup>(row => row.GashaId == gashaId);
    public static List<MGashaConsume> GetMGashaConsumeList(long gashaId) => AllRows<MGashaConsume>(row => row.GashaId == gashaId);
    public static List<MGashaWebview> GetMGashaWebviewList(long gashaId) => AllRows<MGashaWebview>(row => row.GashaId == gashaId);
    public static List<MGashaBonus> GetMGashaBonusList(long gashaId) => AllRows<MGashaBonus>(row => row.GashaId == gashaId);
    /// <summary>
    /// Selected by GashaBonusId, unlike the neighbouring lists that take a GashaId, so the bonus
    /// rows have to be read first to learn the ids.
    /// </summary>
    public static List<MGashaBonusRewardContent> GetMGashaBonusRewardContentList(long gashaBonusId) =>
        AllRows<MGashaBonusRewardContent>(row => row.GashaBonusId == gashaBonusId);
    public static MGashaEvent? GetMGashaEvent(long gashaId) => OptionalRow<MGashaEvent>(row => row.GashaId == gashaId);
    public static MDailyMissionPeriod? GetMDailyMissionPeriod(long dailyMissionPeriodId) =>
        OptionalRow<MDailyMissionPeriod>(row => row.DailyMissionPeriodId == dailyMissionPeriodId);
    public static MWeeklyMissionPeriod? GetMWeeklyMissionPeriod(long weeklyMissionPeriodId) =>
        OptionalRow<MWeeklyMissionPeriod>(row => row.WeeklyMissionPeriodId == weeklyMissionPeriodId);
    /// <summary>
    /// The category is passed as a plain int and compared directly, so a caller that holds an enum
    /// has to cast it. A category without an image row gives null.
    /// </summary>
    public static MMissionAppearImg? GetMMissionAppearImg(int missionCategory) => OptionalRow<MMissionAppearImg>(row => row.MissionCategory == missionCategory);
    public static List<MCampaignOption> GetMCampaignOptionList(long campaignId) => AllRows<MCampaignOption>(row => row.CampaignId == campaignId);
    public static List<MHonorFilter> GetMHonorFilterList(long honorId) => AllRows<MHonorFilter>(row => row.HonorId == honorId);
    public static MEvent GetMEvent(long eventId) => RequiredRow<MEvent>(row => row.EventId == eventId);
    public static List<MEventPtRewardContent> GetMEventPtRewardContentList(long eventId) => AllRows<MEventPtRewardContent>(row => row.EventId == eventId);
    public static List<MEventPtLoopRewardContent> GetMEventPtLoopRewardContentsList(long eventId) =>
        AllRows<MEventPtLoopRewardContent>(row => row.EventId == eventId);
    public static List<MEventBattleLv> GetMEventBattleLvList(long eventBattleId) => AllRows<MEventBattleLv>(row => row.EventBattleId == eventBattleId);
    /// <summary>
    /// The card is the whole key and no event is compared, so a caller interested in one event has
    /// to narrow the list itself. Cards without such rows give an empty list, which makes the call
    /// usable for any card.
    /// </summary>
    public static List<MEventSpecialEffectCard> GetMEventSpecialEffectCardList(long cardId) => AllRows<MEventSpecialEffectCard>(row => row.CardId == cardId);
    /// <summary>
    /// Throws when the id is unknown, while the card, link skill and chaoskill lists beside it may
    /// be empty. Testing those lists comes before this lookup, not after it.
    /// </summary>
    public static MEventSpecialEffect GetMEventSpecialEffect(long eventSpecialEffectId) =>
        RequiredRow<MEventSpecialEffect>(row => row.EventSpecialEffectId == eventSpecialEffectId);
    public static List<MEventSpecialEffectBattleLinkSkill> GetMEventSpecialEffectBattleLinkSkillList(long battleLinkSkillId) =>
        AllRows<MEventSpecialEffectBattleLinkSkill>(row => row.BattleLinkSkillId == battleLinkSkillId);
    public static List<MEventSpecialEffectChaoskill> GetMEventSpecialEffectChaoskillList(long chaoskillId) =>
        AllRows<MEventSpecialEffectChaoskill>(row => row.ChaoskillId == chaoskillId);

    /// <summary>
    /// Casts both enums to the ints that the rows store, so the enum members must keep the numbers
    /// used in the table. A cast never fails, even for an undefined value; such a value surfaces as
    /// the MissingRowException of the int overload.
    /// </summary>
    public static MChaostoneSell GetMChaostoneSell(CChaostoneRank chaostoneRank, CAttributeType attributeType) =>
        GetMChaostoneSell((int)chaostoneRank, (int)attributeType);
}
