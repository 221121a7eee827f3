/*
 * Offers the presentation tables to the screens as static lookups, each naming a row type that
 * DirectionDataHolder also keeps. The methods hold no data; they pass a row type, and mostly a
 * condition, to the shared helpers AllRows, RequiredRow, OptionalRow and Rows. The return type
 * tells a caller what to expect: a list, one row, or one row that may be null. Which id a
 * condition compares differs from table to table, so check the column before reusing a lookup.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>The presentation tables, whole and by their keys.</summary>
public sealed partial class ServerDataManager
{
    public static List<DResearchCommandCharaPattern> GetAllDResearchCommandCharaPatternList() => AllRows<DResearchCommandCharaPattern>();
    public static List<DResearchBattle> GetAllDResearchBattleList() => AllRows<DResearchBattle>();
    public static List<DStorySelectBg> GetDStorySelectBgList() => AllRows<DStorySelectBg>();
    public static List<DStorySelectCategoryPanel> GetDStorySelectCategoryPanelList() => AllRows<DStorySelectCategoryPanel>();
    public static List<DMainStoryBg> GetDMainStoryBgList() => AllRows<DMainStoryBg>();
    /// <summary>
    /// Reads the DStorySelectEventBg table, although the method's name leaves out Select;
    /// GetDStorySelectBgList above reads a different one.
    /// </summary>
    public static List<DStorySelectEventBg> GetDEventStoryBgList() => AllRows<DStorySelectEventBg>();
    public static List<DTips> GetAllDTipsList() => AllRows<DTips>();
    public static List<DLoadingProfile> GetAllDLoadingProfileList() => AllRows<DLoadingProfile>();
    public static List<DDearnessTop> GetAllDDearnessTopList() => AllRows<DDearnessTop>();
    public static List<DDearnessTopClass> GetAllDDearnessTopClassList() => AllRows<DDearnessTopClass>();
    public static List<DDearnessProfile> GetAllDDearnessProfileList() => AllRows<DDearnessProfile>();
    public static List<DVipTouch> GetAllDVipTouchList() => AllRows<DVipTouch>();
    public static List<DVipVisit> GetAllDVipVisitList() => AllRows<DVipVisit>();
    public static List<DVipPresent> GetAllDVipPresentList() => AllRows<DVipPresent>();
    public static List<DVipLvup> GetAllDVipLvupList() => AllRows<DVipLvup>();
    public static List<DVipReward> GetAllDVipRewardList() => AllRows<DVipReward>();
    public static List<DTorixPhoneStamp> GetAllDTorixPhoneStampList() => AllRows<DTorixPhoneStamp>();
    public static List<DHelpCarouselGroup> GetAllDHelpCarouselGroupList() => AllRows<DHelpCarouselGroup>();
    /// <summary>
    /// Returns the whole table, despite a name that sounds like a single row; GetDTorixTop below
    /// does the same.
    /// </summary>
    public static List<DExchange> GetDExchange() => AllRows<DExchange>();
    public static List<DTorixTop> GetDTorixTop() => AllRows<DTorixTop>();
    public static List<DMissionChara> GetDMissionCharaList() => AllRows<DMissionChara>();
    public static List<DMissionCharaGroup> GetDMissionCharaGroupList() => AllRows<DMissionCharaGroup>();
    public static List<DBeginnersMission> GetDBeginnersMissionList() => AllRows<DBeginnersMission>();
    public static List<DLoginChara> GetDLoginCharaList() => AllRows<DLoginChara>();
    public static List<DLoginBirthdayChara> GetDLoginBirthdayCharaList() => AllRows<DLoginBirthdayChara>();
    public static List<DHomePeformance> GetDHomePeformanceList() => AllRows<DHomePeformance>();
    public static List<DAlbumId> GetDAlbumList() => AllRows<DAlbumId>();
    public static List<DAnnouncementCarousel> GetAllDAnnouncementCarouselList() => AllRows<DAnnouncementCarousel>();
    public static List<DAnnouncementMultiCarousel> GetAllDAnnouncementMultiCarouselList() => AllRows<DAnnouncementMultiCarousel>();
    public static List<DEventBattleSelectBg> GetAllDEventBattleSelectBgList() => AllRows<DEventBattleSelectBg>();
    public static List<DEventTopBgm> GetAllDEventTopBgmList() => AllRows<DEventTopBgm>();

    public static List<DResearchCommandCharaPerformance> GetDResearchCommandCharaPerformanceList(long charaId) =>
        AllRows<DResearchCommandCharaPerformance>(row => row.CharaId == charaId);
    /// <summary>
    /// The return type is not nullable, so callers use the row without a check. Use this form only
    /// for ids that must have a row, and the OptionalRow form where a gap in the table is normal.
    /// </summary>
    public static DResearchAreaBg GetDResearchAreaBg(long researchAreaId) => RequiredRow<DResearchAreaBg>(row => row.ResearchAreaId == researchAreaId);
    public static DResearchPlaceBg GetDResearchPlaceBg(long researchPlaceId) => RequiredRow<DResearchPlaceBg>(row => row.ResearchPlaceId == researchPlaceId);
    public static List<DResearchPlaceChoicePerformance> GetDResearchPlaceChoicePerformanceList(long charaId) =>
        AllRows<DResearchPlaceChoicePerformance>(row => row.CharaId == charaId);
    public static DResearchStartCharaPerformance GetDResearchStartCharaPerformance(long charaId) =>
        RequiredRow<DResearchStartCharaPerformance>(row => row.CharaId == charaId);
    public static DResearchInheritancePerformance GetDResearchInheritancePerformance(long charaId) =>
        RequiredRow<DResearchInheritancePerformance>(row => row.CharaId == charaId);
    public static DResearchStartPartPerformance GetDResearchStartPartPerformance(long charaId) =>
        RequiredRow<DResearchStartPartPerformance>(row => row.CharaId == charaId);
    /// <summary>
    /// Both columns must match, since one chara can have rows for several effect types. A null
    /// result means that this chara has nothing for this type.
    /// </summary>
    public static DResearchSupportEffectPerformance? GetDResearchSupportEffectPerformance(long charaId, int supportEffectType) =>
        OptionalRow<DResearchSupportEffectPerformance>(row => row.CharaId == charaId && row.SupportEffectType == supportEffectType);
    /// <summary>
    /// Type 3 is looked up by card instead of chara. For card 12 it accepts a row with CardId 12
    /// and type 3, but not one with CardId 12 and type 2. Passing 3 to the method above would
    /// compare CharaId instead.
    /// </summary>
    public static DResearchSupportEffectPerformance? GetDResearchSupportEffectPerformanceType3(long cardId) =>
        OptionalRow<DResearchSupportEffectPerformance>(row => row.CardId == cardId && row.SupportEffectType == 3);
    public static DResearchEmotionResult GetDResearchEmotionResult(long charaId) => RequiredRow<DResearchEmotionResult>(row => row.CharaId == charaId);
    public static List<DResearchRestResult> GetDResearchRestResults(long charaId) => AllRows<DResearchRestResult>(row => row.CharaId == charaId);
    public static DResearchBattleStart GetDResearchBattleStart(long charaId) => RequiredRow<DResearchBattleStart>(row => row.CharaId == charaId);
    /// <summary>
    /// Keyed by card, unlike GetDResearchBattleStart just above, which is keyed by chara. Both ids
    /// are long, so the compiler will not notice a mix-up.
    /// </summary>
    public static DResearchBattle GetDResearchBattle(long cardId) => RequiredRow<DResearchBattle>(row => row.CardId == cardId);
    public static DBattleBg GetDBattleBg(long bgDirectionId) => RequiredRow<DBattleBg>(row => row.BgDirectionId == bgDirectionId);
    public static DBattleEnemy GetDBattleEnemy(long enemyDirectionId) => RequiredRow<DBattleEnemy>(row => row.EnemyDirectionId == enemyDirectionId);
    public static List<DHelpCarouselContent> GetDHelpCarouselContentList(long groupId) => AllRows<DHelpCarouselContent>(row => row.GroupId == groupId);
    /// <summary>
    /// Shares the DQuarvel table with GetDQuarvelEmotion; the two differ only in the second column
    /// they compare.
    /// </summary>
    public static DQuarvel? GetDQuarvelEdEpType(long cardId, long edEpType) => OptionalRow<DQuarvel>(row => row.CardId == cardId && row.EdEpType == edEpType);
    /// <summary>
    /// The emotion id is compared with the EmotionColorCode column, so the values passed in must be
    /// those that column uses.
    /// </summary>
    public static DQuarvel? GetDQuarvelEmotion(long cardId, long emotionId) =>
        OptionalRow<DQuarvel>(row => row.CardId == cardId && row.EmotionColorCode == emotionId);
    public static DQuarvelColor? GetDQuarvelColor(long charaId) => OptionalRow<DQuarvelColor>(row => row.CharaId == charaId);
    public static DResearchDeckCharaPerformance? GetDResearchDeckCharaPerformance(long charaId) =>
        OptionalRow<DResearchDeckCharaPerformance>(row => row.CharaId == charaId);
    /// <summary>
    /// The overload without an argument returns all rows; this one keeps those whose
    /// MissionCharaGroupId equals the given id.
    /// </summary>
    public static List<DMissionChara> GetDMissionCharaList(long displayGroupId) => AllRows<DMissionChara>(row => row.MissionCharaGroupId == displayGroupId);
    public static DLoginBirthdayChara GetDLoginBirthdayChara(long charaId) => RequiredRow<DLoginBirthdayChara>(row => row.CharaId == charaId);
    public static DAlbumId GetDAlbum(long id) => RequiredRow<DAlbumId>(row => row.Id == id);
    /// <summary>
    /// Gives one row or null in spite of the List in its name, as do GetDEventBattleSelectBgList
    /// and GetDEventTopBgmList. GetDAnnouncementMultiCarouselList really returns a list.
    /// </summary>
    public static DAnnouncementCarousel? GetDAnnouncementCarouselList(long directionId) =>
        OptionalRow<DAnnouncementCarousel>(row => row.AnnouncementDirectionId == directionId);
    /// <summary>
    /// The column's odd spelling belongs to the row type and has to be kept here.
    /// </summary>
    public static List<DAnnouncementMultiCarousel> GetDAnnouncementMultiCarouselList(long directionId) =>
        AllRows<DAnnouncementMultiCarousel>(row => row.AannouncementMultiDirectionId == directionId);
    public static DEventBattleSelectBg? GetDEventBattleSelectBgList(long directionId) =>
        OptionalRow<DEventBattleSelectBg>(row => row.EventDirectionId == directionId);
    public static DEventTopBgm? GetDEventTopBgmList(long directionId) => OptionalRow<DEventTopBgm>(row => row.EventDirectionId == directionId);

    /// <summary>
    /// The second argument is matched against the CostumeId column, and the third is turned into
    /// animation names before the search.
    /// </summary>
    public static DQuarvelEyeGlow? GetDQuarvelEyeGlow(long charaId, int eyeGlowVaritation, int quarvelAnimationId)
    {
        // D3 pads the number to at least three digits: 7 gives e_007 and t_e007, and 1234 gives
        // e_1234 and t_e1234. Only the first form has an underscore right before the digits. A row
        // under either name matches, and the comparison is exact, including case.
        string[] names = [$"e_{quarvelAnimationId:D3}", $"t_e{quarvelAnimationId:D3}"];
        return OptionalRow<DQuarvelEyeGlow>(row => row.CharaId == charaId && row.CostumeId == eyeGlowVaritation && names.Contains(row.Animation));
    }

    /// <summary>
    /// True as soon as one row has both ids; false when none does, which includes an empty table.
    /// The two ids must stand in the same row, so a match of each in different rows does not count.
    /// </summary>
    public static bool CheckCardOldEffectOnly(long charaId, long variationId) =>
        Rows<DCardOldEffect>().Any(row => row.CharaId == charaId && row.VariationId == variationId);

    /// <summary>None when nobody has anything to say.</summary>
    public static DLoginChara? GetRandomDLoginChara() => Rows<DLoginChara>() is [_, ..] rows ? rows[Dice.Shared.Next(rows.Count)] : null;
}
