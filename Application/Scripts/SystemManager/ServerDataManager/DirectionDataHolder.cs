/*
 * Loads the presentation tables into one holder and finds them again by the type of their rows.
 * The constructor is private, so callers come in through CreateDirectionDataHolder, which starts
 * one Load for each public list property and returns the holder once all of them have succeeded.
 * The reflected map Lists drives both the loading and GetTable, so the two agree on which tables
 * exist. After loading, nothing here sets a list again.
 */
using System.Reflection;
using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>The presentation tables that every screen may ask for, read once from the downloaded content.</summary>
sealed class DirectionDataHolder
{
    /// <summary>
    /// The key is the property's type argument, so the list of DTips is found under DTips. Two
    /// properties with the same row type would make ToDictionary throw, and because this is a
    /// static field the whole class would then be unusable.
    /// </summary>
    static readonly Dictionary<Type, PropertyInfo> Lists =
        typeof(DirectionDataHolder).GetProperties().ToDictionary(static list => list.PropertyType.GenericTypeArguments[0]);

    /// <summary>
    /// A new table needs only a public property of this shape to be loaded and found. Its asset
    /// must then exist too, since one missing asset makes the whole load fail.
    /// </summary>
    public IReadOnlyList<DResearchCommandCharaPattern> DResearchCommandCharaPatternList { get; private set; } = [];
    public IReadOnlyList<DResearchCommandCharaPerformance> DResearchCommandCharaPerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchAreaBg> DResearchAreaBgList { get; private set; } = [];
    public IReadOnlyList<DResearchPlaceBg> DResearchPlaceBgList { get; private set; } = [];
    public IReadOnlyList<DResearchPlaceChoicePerformance> DResearchPlaceChoicePerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchStartCharaPerformance> DResearchStartCharaPerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchInheritancePerformance> DResearchInheritancePerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchStartPartPerformance> DResearchStartPartPerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchSupportEffectPerformance> DResearchSupportEffectPerformanceList { get; private set; } = [];
    public IReadOnlyList<DResearchEmotionResult> DResearchEmotionResultList { get; private set; } = [];
    public IReadOnlyList<DResearchRestResult> DResearchRestResultList { get; private set; } = [];
    public IReadOnlyList<DBattleBg> DBattleBgList { get; private set; } = [];
    public IReadOnlyList<DBattleEnemy> DBattleEnemyList { get; private set; } = [];
    public IReadOnlyList<DStorySelectBg> DStorySelectBgList { get; private set; } = [];
    public IReadOnlyList<DStorySelectEventBg> DStorySelectEventBgList { get; private set; } = [];
    public IReadOnlyList<DStorySelectCategoryPanel> DStorySelectCategoryPanelList { get; private set; } = [];
    public IReadOnlyList<DMainStoryBg> DMainStoryBgList { get; private set; } = [];
    public IReadOnlyList<DTips> DTipsList { get; private set; } = [];
    public IReadOnlyList<DLoadingProfile> DLoadingProfileList { get; private set; } = [];
    public IReadOnlyList<DTorixPhoneStamp> DTorixPhoneStampList { get; private set; } = [];
    public IReadOnlyList<DHelpCarouselGroup> DHelpCarouselGroupList { get; private set; } = [];
    public IReadOnlyList<DHelpCarouselContent> DHelpCarouselContentList { get; private set; } = [];
    public IReadOnlyList<DVipVisit> DVipVisitList { get; private set; } = [];
    public IReadOnlyList<DVipTouch> DVipTouchList { get; private set; } = [];
    public IReadOnlyList<DVipPresent> DVipPresentList { get; private set; } = [];
    public IReadOnlyList<DVipLvup> DVipLvupList { get; private set; } = [];
    public IReadOnlyList<DVipReward> DVipRewardList { get; private set; } = [];
    public IReadOnlyList<DDearnessTop> DDearnessTopList { get; private set; } = [];
    public IReadOnlyList<DDearnessTopClass> DDearnessTopClassList { get; private set; } = [];
    public IReadOnlyList<DDearnessProfile> DDearnessProfileList { get; private set; } = [];
    public IReadOnlyList<DQuarvel> DQuarvelList { get; private set; } = [];
    public IReadOnlyList<DQuarvelColor> DQuarvelColorList { get; private set; } = [];
    public IReadOnlyList<DQuarvelEyeGlow> DQuarvelEyeGlowList { get; private set; } = [];
    public IReadOnlyList<DResearchBattleStart> DResearchBattleStartList { get; private set; } = [];
    public IReadOnlyList<DResearchBattle> DResearchBattleList { get; private set; } = [];
    public IReadOnlyList<DExchange> DExchangeList { get; private set; } = [];
    public IReadOnlyList<DTorixTop> DTorixTopList { get; private set; } = [];
    /// <summary>
    /// The name lacks the List ending of its neighbours, which does no harm: tables are matched by
    /// row type, not by property name.
    /// </summary>
    public IReadOnlyList<DResearchDeckCharaPerformance> DResearchDeckCharaPerformance { get; private set; } = [];
    public IReadOnlyList<DMissionChara> DMissionCharaList { get; private set; } = [];
    public IReadOnlyList<DMissionCharaGroup> DMissionCharaGroupList { get; private set; } = [];
    public IReadOnlyList<DBeginnersMission> DBeginnersMissionList { get; private set; } = [];
    public IReadOnlyList<DLoginChara> DLoginCharaList { get; private set; } = [];
    public IReadOnlyList<DLoginBirthdayChara> DLoginBirthdayCharaList { get; private set; } = [];
    public IReadOnlyList<DHomePeformance> DHomePeformanceList { get; private set; } = [];
    public IReadOnlyList<DAlbumId> DAlbumIdList { get; private set; } = [];
    public IReadOnlyList<DAnnouncementCarousel> DAnnouncementCarouselList { get; private set; } = [];
    public IReadOnlyList<DAnnouncementMultiCarousel> DAnnouncementMultiCarouselList { get; private set; } = [];
    public IReadOnlyList<DEventBattleSelectBg> DEventBattleSelectBgList { get; private set; } = [];
    public IReadOnlyList<DEventTopBgm> DEventTopBgmList { get; private set; } = [];
    public IReadOnlyList<DCardOldEffect> DCardOldEffect { get; private set; } = [];

    DirectionDataHolder() { }

    public static async Task<DirectionDataHolder> CreateDirectionDataHolder(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var holder = new DirectionDataHolder();
        // Linked, so the caller's cancellation reaches this token as well, while cancelling it at
        // the end leaves the caller's own token untouched.
        using var unload = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        // Load is private and static, so both flags are needed to find it. Without a match
        // GetMethod gives null, and the load would stop at the first table.
        var load = typeof(DirectionDataHolder).GetMethod(nameof(Load), BindingFlags.Static | BindingFlags.NonPublic)!;
        try
        {
            // Invoke matches arguments by position and the compiler does not check them, so this
            // array must follow Load's parameter order; swapping the two tokens would raise no
            // error. WhenAll waits for every load even when one fails, so no load is still running
            // when the finally block cancels.
            await Task.WhenAll(Lists
                .Select(list => (Task)load.MakeGenericMethod(list.Key).Invoke(null, [holder, list.Value, cancellationToken, unload.Token])!)
                .ToArray());
            return holder;
        }
        finally
        {
            // Reached after success and failure alike, and only once the rows of each successful
            // load are in the holder.
            unload.Cancel();
        }
    }

    /// <summary>Null for rows that no table here holds.</summary>
    public IReadOnlyList<TRow>? GetTable<TRow>() => Lists.GetValueOrDefault(typeof(TRow))?.GetValue(this) as IReadOnlyList<TRow>;

    static async Task Load<TRow>(DirectionDataHolder holder, PropertyInfo list, CancellationToken cancellationToken, CancellationToken unload)
        where TRow : class
    {
        var path = DirectionDataAsset<TRow>.AssetPath;
        var asset = await ResourceManager.LoadFromStorage<DirectionDataAsset<TRow>>(path, cancellationToken, unload)
            ?? throw new FileNotFoundException($"The presentation table {typeof(TRow).Name} is missing.", path);
        // SetValue reaches the private setter. Each load writes a different property, so parallel
        // loads do not overwrite one another.
        list.SetValue(holder, asset.GetDirectionDataList());
    }
}
