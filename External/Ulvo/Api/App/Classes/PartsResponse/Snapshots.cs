/*
 * Bundles whole tables into four MemoryPack messages: BasicMaster, LowMaster and EventMaster hold
 * master rows (M prefix), and BasicUser holds one user's rows (U prefix). User rows refer to
 * master rows by id, so a consumer needs the matching master lists before it can resolve user
 * data. BasicMaster and EventMaster each carry a revision number, while LowMaster has none of its
 * own. The position of a property is its identity in the data, so declaration order in these
 * classes is part of the format.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class BasicMaster
{
    /// <summary>
    /// Written ahead of the lists, so the revision and the three flags sit at the front of the
    /// message. It speaks for this class; EventMaster has a separate EventRevision.
    /// </summary>
    public long BasicRevision { get; set; }
    public bool IsNeedLowRevision { get; set; }
    public bool IsNeedManifestRevision { get; set; }
    public bool IsNeedEventRivision { get; set; }
    /// <summary>
    /// The property has the same name as its row class. In a type position such as
    /// List&lt;MCard&gt; the name means the class, but in an expression inside BasicMaster it means
    /// the property, so a static member of the row class would need a qualified name. MemoryPack
    /// also keeps null and empty lists distinct, and readers of any list here must accept both.
    /// </summary>
    public List<MCard>? MCard { get; set; }
    public List<MChaostone>? MChaostone { get; set; }
    /// <summary>
    /// This list and the next four form one unit: episode ids lead to reward ids, which lead to
    /// parameter and chaoskill rows. For example, an episode with id 10 owns the reward rows whose
    /// ResearchEpId is 10, and each of those owns the rows that repeat its ResearchEpRewardId.
    /// Loading only some of the lists leaves ids that resolve to nothing.
    /// </summary>
    public List<MResearchEp>? MResearchEp { get; set; }
    public List<MResearchEpReward>? MResearchEpReward { get; set; }
    public List<MResearchEpRewardParameter>? MResearchEpRewardParameter { get; set; }
    public List<MResearchEpRewardChaoskill>? MResearchEpRewardChaoskill { get; set; }
    public List<MResearchEdEpCondition>? MResearchEdEpCondition { get; set; }
    /// <summary>
    /// Same chain as the research episodes but with its own id columns. A SupportEpRewardId and a
    /// ResearchEpRewardId may be numerically equal and still mean different rewards, so the two
    /// families need separate lookups.
    /// </summary>
    public List<MSupportEp>? MSupportEp { get; set; }
    public List<MSupportEpReward>? MSupportEpReward { get; set; }
    public List<MSupportEpRewardParameter>? MSupportEpRewardParameter { get; set; }
    public List<MSupportEpRewardChaoskill>? MSupportEpRewardChaoskill { get; set; }
    public List<MResearchRequestCard>? MResearchRequestCard { get; set; }
    public List<MResearchRequestCardRewardParameter>? MResearchRequestCardRewardParameter { get; set; }
    public List<MResearchRequestCardRewardChaoskill>? MResearchRequestCardRewardChaoskill { get; set; }
    public List<MStandardBattle>? MStandardBattle { get; set; }
    public List<MGasha>? MGasha { get; set; }
    public List<MGashaWebview>? MGashaWebview { get; set; }
    public List<MGashaConsume>? MGashaConsume { get; set; }
    public List<MGashaPickup>? MGashaPickup { get; set; }
    public List<MGashaEvent>? MGashaEvent { get; set; }
    public List<MGashaBonus>? MGashaBonus { get; set; }
    public List<MGashaFree>? MGashaFree { get; set; }
    public List<MGashaBonusRewardContent>? MGashaBonusRewardContent { get; set; }
    public List<MExchange>? MExchange { get; set; }
    public List<MExchangeReward>? MExchangeReward { get; set; }
    public List<MExchangeRewardContent>? MExchangeRewardContent { get; set; }
    public List<MExchangeSticker>? MExchangeSticker { get; set; }
    public List<MBeginnerMission>? MBeginnerMission { get; set; }
    public List<MDailyMissionPeriod>? MDailyMissionPeriod { get; set; }
    public List<MDailyMission>? MDailyMission { get; set; }
    public List<MWeeklyMissionPeriod>? MWeeklyMissionPeriod { get; set; }
    public List<MWeeklyMission>? MWeeklyMission { get; set; }
    public List<MStandardMission>? MStandardMission { get; set; }
    public List<MEventMissionPeriod>? MEventMissionPeriod { get; set; }
    public List<MEventMission>? MEventMission { get; set; }
    public List<MCampaign>? MCampaign { get; set; }
    public List<MCampaignOption>? MCampaignOption { get; set; }
    public List<MCampaignSpeechBalloon>? MCampaignSpeechBalloon { get; set; }
    public List<MAnnouncement>? MAnnouncement { get; set; }
    public List<MAnnouncementBanner>? MAnnouncementBanner { get; set; }
    public List<MAnnouncementCarousel>? MAnnouncementCarousel { get; set; }
    public List<MAnnouncementMultiCarousel>? MAnnouncementMultiCarousel { get; set; }
    public List<MHomeMainBanner>? MHomeMainBanner { get; set; }
    public List<MHomeEventBanner>? MHomeEventBanner { get; set; }
    public List<MIndividualMessage>? MIndividualMessage { get; set; }
    public List<MEventStory>? MEventStory { get; set; }
    /// <summary>
    /// Member 51 and the last one, so new tables go after it. A reader whose class knows only 50
    /// members rejects data holding 51, whereas a 51-member class reading 50 leaves this list null.
    /// Readers therefore have to be updated before writers.
    /// </summary>
    public List<MEventStoryParagraph>? MEventStoryParagraph { get; set; }
}

[MemoryPackable]
public partial class LowMaster
{
    public List<MUserRank>? MUserRank { get; set; }
    public List<MChara>? MChara { get; set; }
    public List<MClass>? MClass { get; set; }
    /// <summary>
    /// The character chain is joined like the research one. Parameter rows come before chaoskill
    /// rows here although their classes are declared the other way round; only the order of these
    /// properties affects the data.
    /// </summary>
    public List<MCharaEp>? MCharaEp { get; set; }
    public List<MCharaEpReward>? MCharaEpReward { get; set; }
    public List<MCharaEpRewardParameter>? MCharaEpRewardParameter { get; set; }
    public List<MCharaEpRewardChaoskill>? MCharaEpRewardChaoskill { get; set; }
    /// <summary>
    /// Research area episodes repeat the chain once more, and their chaoskill rows carry a level,
    /// so the level comes from the reward row itself.
    /// </summary>
    public List<MResearchAreaEp>? MResearchAreaEp { get; set; }
    public List<MResearchAreaEpReward>? MResearchAreaEpReward { get; set; }
    public List<MResearchAreaEpRewardParameter>? MResearchAreaEpRewardParameter { get; set; }
    public List<MResearchAreaEpRewardChaoskill>? MResearchAreaEpRewardChaoskill { get; set; }
    public List<MStoryMainChapter>? MStoryMainChapter { get; set; }
    public List<MStoryMainParagraph>? MStoryMainParagraph { get; set; }
    public List<MStoryBattle>? MStoryBattle { get; set; }
    public List<MStoryChaostone>? MStoryChaostone { get; set; }
    public List<MBattleStage>? MBattleStage { get; set; }
    public List<MBattleLinkSkill>? MBattleLinkSkill { get; set; }
    public List<MDearnessLvChara>? MDearnessLvChara { get; set; }
    public List<MDearnessLvCharaRewardContent>? MDearnessLvCharaRewardContent { get; set; }
    public List<MDearnessLvClass>? MDearnessLvClass { get; set; }
    public List<MDearnessLvClassRewardContent>? MDearnessLvClassRewardContent { get; set; }
    public List<MDearnessStory>? MDearnessStory { get; set; }
    public List<MClassStory>? MClassStory { get; set; }
    /// <summary>
    /// These three tables are read in sequence: card rarity and card level select a row in
    /// MSupportEffectLv, which yields a level for each of four slots. If SupportEffect2Lv is 3, the
    /// second effect is then looked up in MSupportEffectValue by its effect id and SupportEffectLv
    /// 3.
    /// </summary>
    public List<MSupportEffect>? MSupportEffect { get; set; }
    public List<MSupportEffectLv>? MSupportEffectLv { get; set; }
    public List<MSupportEffectValue>? MSupportEffectValue { get; set; }
    public List<MChaoskillTriggerProbability>? MChaoskillTriggerProbability { get; set; }
    public List<MChaoskillTriggerCondition>? MChaoskillTriggerCondition { get; set; }
    public List<MChaoskillEffectTarget>? MChaoskillEffectTarget { get; set; }
    public List<MChaoskill>? MChaoskill { get; set; }
    public List<MChaoskillEffectValue>? MChaoskillEffectValue { get; set; }
    public List<MCardLv>? MCardLv { get; set; }
    public List<MCardTraining>? MCardTraining { get; set; }
    public List<MCardEvolution>? MCardEvolution { get; set; }
    public List<MCardConversion>? MCardConversion { get; set; }
    public List<MChaostoneSell>? MChaostoneSell { get; set; }
    public List<MItem>? MItem { get; set; }
    public List<MDearnessItem>? MDearnessItem { get; set; }
    public List<MGashaTicket>? MGashaTicket { get; set; }
    public List<MCostumeLive2D>? MCostumeLive2D { get; set; }
    /// <summary>
    /// Spelled Sd here, while the user side uses UCostumeSD. C# names are case sensitive, so the
    /// two spellings cannot be swapped.
    /// </summary>
    public List<MCostumeSd>? MCostumeSd { get; set; }
    public List<MLimeMessage>? MLimeMessage { get; set; }
    public List<MLimeQuestion>? MLimeQuestion { get; set; }
    public List<MLimeAnswer>? MLimeAnswer { get; set; }
    public List<MResearchArea>? MResearchArea { get; set; }
    public List<MResearchPlace>? MResearchPlace { get; set; }
    public List<MResearchPlaceGrowth>? MResearchPlaceGrowth { get; set; }
    public List<MResearchRequestResearchArea>? MResearchRequestResearchArea { get; set; }
    public List<MResearchRequestResearchAreaRewardParameter>? MResearchRequestResearchAreaRewardParameter { get; set; }
    public List<MResearchRequestResearchAreaRewardBond>? MResearchRequestResearchAreaRewardBond { get; set; }
    public List<MResearchRequestResearchAreaRewardResearchPlaceLv>? MResearchRequestResearchAreaRewardResearchPlaceLv { get; set; }
    public List<MResearchChaostoneRank>? MResearchChaostoneRank { get; set; }
    public List<MResearchPartSkill>? MResearchPartSkill { get; set; }
    /// <summary>
    /// Stands apart from MGashaTicket on purpose of format: as member 54 it has a fixed place.
    /// Moving it up beside its sibling would make it member 40 and push the 14 lists in between
    /// back by one, so existing data would be read into the wrong lists.
    /// </summary>
    public List<MGashaTicketPaid>? MGashaTicketPaid { get; set; }
    public List<MHonor>? MHonor { get; set; }
    public List<MHonorFilter>? MHonorFilter { get; set; }
    public List<MVoice>? MVoice { get; set; }
    public List<MBg>? MBg { get; set; }
    public List<MAlbum>? MAlbum { get; set; }
    /// <summary>
    /// Member 60 and the end of the class. MemoryPack stores the member count in one byte and
    /// allows at most 249 members for a class, which bounds how far this list of tables can grow.
    /// </summary>
    public List<MBGM>? MBGM { get; set; }
}

[MemoryPackable]
public partial class EventMaster
{
    /// <summary>
    /// Event tables have their own revision, so a changed event can be recognised without comparing
    /// BasicRevision.
    /// </summary>
    public long EventRevision { get; set; }
    public List<MEvent>? MEvent { get; set; }
    public List<MEventClass>? MEventClass { get; set; }
    public List<MEventPtRewardContent>? MEventPtRewardContent { get; set; }
    public List<MEventPtLoopRewardContent>? MEventPtLoopRewardContent { get; set; }
    public List<MEventBattle>? MEventBattle { get; set; }
    public List<MEventBattleLv>? MEventBattleLv { get; set; }
    public List<MEventSpecialEffect>? MEventSpecialEffect { get; set; }
    public List<MEventSpecialEffectCard>? MEventSpecialEffectCard { get; set; }
    public List<MEventSpecialEffectChaoskill>? MEventSpecialEffectChaoskill { get; set; }
    public List<MEventSpecialEffectBattleLinkSkill>? MEventSpecialEffectBattleLinkSkill { get; set; }
}

[MemoryPackable]
public partial class BasicUser
{
    /// <summary>
    /// UserId and OpenId are neighbouring longs. Swapping their declarations would still compile
    /// and deserialize, but each would silently receive the other's value.
    /// </summary>
    public long UserId { get; set; }
    public long OpenId { get; set; }
    /// <summary>
    /// A plain int, so zero and "not supplied" look the same here. RewardUpdate declares the same
    /// count as nullable and can tell them apart.
    /// </summary>
    public int PresentBoxContentCount { get; set; }
    /// <summary>
    /// Even the user record itself is a list, so a reader has to allow for null or no rows before
    /// taking the first one.
    /// </summary>
    public List<UUser>? UUser { get; set; }
    public List<UStatus>? UStatus { get; set; }
    public List<UHome>? UHome { get; set; }
    public List<UActivityStatus>? UActivityStatus { get; set; }
    /// <summary>
    /// Each UCard row converts its date in its own MemoryPack callbacks, so serializing this
    /// message also rewrites InsDateStr on the row objects in the list.
    /// </summary>
    public List<UCard>? UCard { get; set; }
    /// <summary>
    /// Stones are identified by ChaostoneNo, which UEventSpecialEffectChaostone and the UBattleDeck
    /// slots refer back to. UChaostoneRanking has no such number and repeats the stone's figures,
    /// so its rows cannot be tied to one exact entry in this list.
    /// </summary>
    public List<UChaostone>? UChaostone { get; set; }
    public List<UEventSpecialEffectChaostone>? UEventSpecialEffectChaostone { get; set; }
    public List<UChaostoneRanking>? UChaostoneRanking { get; set; }
    /// <summary>
    /// RewardUpdate reuses this row class and many of the others here. Changing the layout of a
    /// shared row changes both messages at once.
    /// </summary>
    public List<UItem>? UItem { get; set; }
    public List<UDearnessItem>? UDearnessItem { get; set; }
    public List<UGashaTicket>? UGashaTicket { get; set; }
    public List<UStoryMainParagraph>? UStoryMainParagraph { get; set; }
    public List<UStoryBattle>? UStoryBattle { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
    public List<UStandardBattle>? UStandardBattle { get; set; }
    public List<UResearchDeck>? UResearchDeck { get; set; }
    /// <summary>
    /// The four episode lists mirror the four master families, which are split between two
    /// messages: research and support episodes are in BasicMaster, character and research area
    /// episodes in LowMaster.
    /// </summary>
    public List<UResearchEp>? UResearchEp { get; set; }
    public List<USupportEp>? USupportEp { get; set; }
    public List<UCharaEp>? UCharaEp { get; set; }
    public List<UResearchAreaEp>? UResearchAreaEp { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UDearnessStory>? UDearnessStory { get; set; }
    public List<UClassStory>? UClassStory { get; set; }
    public List<UDearnessDeck>? UDearnessDeck { get; set; }
    public List<UDearnessChara>? UDearnessChara { get; set; }
    public List<UCostumeLive2D>? UCostumeLive2D { get; set; }
    public List<UCostumeSD>? UCostumeSD { get; set; }
    public List<ULimeMessage>? ULimeMessage { get; set; }
    public List<ULimeQuestion>? ULimeQuestion { get; set; }
    /// <summary>
    /// UEventMission, the fifth mission list, comes much later among the event lists. Code that
    /// walks over a user's missions has to pick it up there as well.
    /// </summary>
    public List<UDailyMission>? UDailyMission { get; set; }
    public List<UWeeklyMission>? UWeeklyMission { get; set; }
    public List<UStandardMission>? UStandardMission { get; set; }
    public List<UBeginnerMission>? UBeginnerMission { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UGasha>? UGasha { get; set; }
    public List<UGashaDiamondPaidDailyLimited>? UGashaDiamondPaidDailyLimited { get; set; }
    public List<UGashaFree>? UGashaFree { get; set; }
    /// <summary>
    /// Separate from UCard: its rows hold only a number and a card id, with no level, training or
    /// evolution, so they cannot stand in for UCard rows.
    /// </summary>
    public List<UTmpCard>? UTmpCard { get; set; }
    public List<UTmpTutorialGashaResult>? UTmpTutorialGashaResult { get; set; }
    public List<UExchangeReward>? UExchangeReward { get; set; }
    public List<UExchangeSticker>? UExchangeSticker { get; set; }
    public List<UProductDelivery>? UProductDelivery { get; set; }
    public List<UMonthlyPass>? UMonthlyPass { get; set; }
    public List<UGashaTicketPaid>? UGashaTicketPaid { get; set; }
    public List<UHonor>? UHonor { get; set; }
    public List<UVoice>? UVoice { get; set; }
    public List<UBgGroup>? UBgGroup { get; set; }
    public List<UAlbum>? UAlbum { get; set; }
    public List<UBGM>? UBGM { get; set; }
    public List<UIndividualMessage>? UIndividualMessage { get; set; }
    public List<UEvent>? UEvent { get; set; }
    public List<UEventPtRewardContent>? UEventPtRewardContent { get; set; }
    public List<UEventPtLoopRewardContent>? UEventPtLoopRewardContent { get; set; }
    public List<UEventBattle>? UEventBattle { get; set; }
    public List<UEventMission>? UEventMission { get; set; }
    /// <summary>
    /// Member 62 and the last one, which makes this the place after which further user tables can
    /// be added without moving existing data.
    /// </summary>
    public List<UEventStoryParagraph>? UEventStoryParagraph { get; set; }
}
