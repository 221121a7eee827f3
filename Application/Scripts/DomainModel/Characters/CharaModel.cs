/*
 * Joins a character's fixed data with the player's rows for affinity, costumes and VIP state. The
 * constructor sorts the level table and wraps the performance rows; the related models are
 * assigned later through properties. Player rows can be missing and are swapped through the two
 * Set methods, and the properties read them on each access, so new values show at once. Level
 * queries compare the player's level with the sorted table, and the touch count also depends on
 * the day on which its row was set.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>A character; the variants of one person share a group, and with it the player's affinity.</summary>
public sealed class CharaModel : DomainModelBase<CharaModel>
{
    /// <summary>
    /// Goes into the spine, Live2D and battle paths below in place of a costume id, so those paths
    /// do not change with CostumeLive2DId or CostumeSDId.
    /// </summary>
    const long Suit = 1;

    readonly MChara _mChara;
    readonly List<MDearnessLvChara> _mDearnessLvCharaList;
    /// <summary>
    /// Searched by PerformanceId; a missing row gives null, unlike the place performances, where a
    /// missing row throws.
    /// </summary>
    readonly List<ResearchCommandCharaPerformance> _commandPerformances;
    /// <summary>
    /// For a support character the first row of type Support is used and area and place are
    /// ignored; for a main character type, area and place must all match.
    /// </summary>
    readonly List<ResearchPlaceChoicePerformance> _placePerformances;
    /// <summary>
    /// Null when the player has no row: IsVIP is then false and both costume ids fall back to the
    /// character's defaults.
    /// </summary>
    UDearnessChara? _uDearnessChara;
    UDearnessLvChara? _uDearnessLvChara;
    /// <summary>
    /// The day on which the current level row was set. A row passed to the constructor counts as
    /// belonging to the day of construction.
    /// </summary>
    DateOnly _touchDay = Today;

    public CharaModel(
        MChara mChara, List<MDearnessLvChara> mDearnessLvCharaList, UDearnessChara? uDearnessChara, UDearnessLvChara? uDearnessLvChara,
        DResearchBattleStart dResearchBattleStart, IEnumerable<DResearchCommandCharaPerformance> commandPerformances,
        IEnumerable<DResearchPlaceChoicePerformance> placePerformances, string charaName, string charaShortName)
    {
        _mChara = mChara;
        _mDearnessLvCharaList = mDearnessLvCharaList;
        // Sorts the caller's list itself, not a copy. The order matters later: entry 0 must be the
        // lowest level, and GetDearnessLevelStarts returns its points in this order.
        _mDearnessLvCharaList.Sort((a, b) => a.DearnessLv.CompareTo(b.DearnessLv));
        _uDearnessChara = uDearnessChara;
        _uDearnessLvChara = uDearnessLvChara;
        DResearchBattleStart = dResearchBattleStart;
        _commandPerformances = [.. commandPerformances.Select(p => new ResearchCommandCharaPerformance(p))];
        _placePerformances = [.. placePerformances.Select(p => new ResearchPlaceChoicePerformance(p))];
        CharaName = charaName;
        CharaShortName = charaShortName;
    }

    public override long ID => CharaId;
    public long CharaId => _mChara.CharaId;
    /// <summary>
    /// A plain cast: an id without a matching enum member passes through as its number and does not
    /// throw.
    /// </summary>
    public CChara Chara => (CChara)CharaId;
    public long CharaGroupId => _mChara.CharaGroupId;
    public long ClassId => _mChara.ClassId;
    public string CharaName { get; }
    public string CharaShortName { get; }
    public string CharaBirthday => _mChara.CharaBirthday ?? "";
    public long DefaultCostumeLive2DId => _mChara.DefaultCostumeLive2DId;
    public long DefaultCostumeSDId => _mChara.DefaultCostumeSDId;
    public DResearchBattleStart DResearchBattleStart { get; }

    /// <summary>
    /// No row reads as level 0 with 0 points.
    /// </summary>
    public int DearnessLv => _uDearnessLvChara?.DearnessLv ?? 0;
    public int DearnessPt => _uDearnessLvChara?.DearnessPt ?? 0;
    public int DearnessBonus => DearnessLv;
    public bool IsVIP => _uDearnessChara?.IsVIP ?? false;
    public long CostumeLive2DId => _uDearnessChara?.CostumeLive2DId ?? DefaultCostumeLive2DId;
    public long CostumeSDId => _uDearnessChara?.CostumeSDId ?? DefaultCostumeSDId;

    /// <summary>Only today's: the row of an earlier day stays on the device until a call brings the new one.</summary>
    public int DearnessTouchCount => _touchDay == Today ? _uDearnessLvChara?.DailyTouchCount ?? 0 : 0;
    /// <summary>
    /// Derived from the date of the last request, so the day changes only when that date moves into
    /// a new one.
    /// </summary>
    static DateOnly Today => Rules.GameCalendar.DayOf(HttpRequestManager.LastRequestDate);

    /// <summary>
    /// This and the other non-nullable single models below are null until assigned after
    /// construction, while the collections start empty and can be looped over at once.
    /// </summary>
    public ClassModel ClassModel { get; set; } = null!;
    public CharaEpModelCollection CharaEpModelCollection { get; set; } = [];
    public CostumeLive2DModel CostumeLive2DModel { get; set; } = null!;
    public CostumeLive2DModel DefaultCostumeLive2DModel { get; set; } = null!;
    public CostumeSDModel CostumeSDModel { get; set; } = null!;
    public CostumeSDModel DefaultCostumeSDModel { get; set; } = null!;
    public HolidayEpModel HolidayEpModel1 { get; set; } = null!;
    public HolidayEpModel HolidayEpModel2 { get; set; } = null!;
    public StoryDearnessModelCollection StoryDearnessModelCollection { get; set; } = [];
    public DearnessRewardCharaModelCollection DearnessRewardCharaModelCollection { get; set; } = [];
    public LimeMessageModelCollection LimeMessageModelCollection { get; set; } = [];
    public VoiceModelCollection VoiceModelCollection { get; set; } = [];

    public void SetUDearnessChara(UDearnessChara? uDearnessChara) => _uDearnessChara = uDearnessChara;
    /// <summary>
    /// Row and day must change together, since DearnessTouchCount trusts the row only while the two
    /// days agree. A row with 5 touches reads as 5 on the day it was set and as 0 from the next day
    /// on, until this is called again.
    /// </summary>
    public void SetUDearnessLvChara(UDearnessLvChara? uDearnessLvChara) => (_uDearnessLvChara, _touchDay) = (uDearnessLvChara, Today);

    public ResearchCommandCharaPerformance? GetResearchCommandPerformance(long performanceId) =>
        _commandPerformances.Find(p => p.PerformanceId == performanceId);

    /// <summary>What the character says when a place is chosen; a support character has one line for all places.</summary>
    public ResearchPlaceChoicePerformance GetResearchPlaceChoicePerformance(bool isSupportCard, long areaId, long placeId) =>
        _placePerformances.Find(p => isSupportCard
            ? p.CharaType == ResearchPlaceChoicePerformance.Support
            : p.CharaType == ResearchPlaceChoicePerformance.Main && p.AreaId == areaId && p.PlaceId == placeId)
        ?? throw new InvalidOperationException(
            $"Character {CharaId} has no row in DResearchPlaceChoicePerformance for area {areaId}, place {placeId}.");

    /// <summary>The points at which that level begins, and each one after it.</summary>
    public List<int> GetDearnessLevelStarts(int fromLevel) => [.. _mDearnessLvCharaList.Where(l => l.DearnessLv >= fromLevel).Select(l => l.DearnessPt)];

    /// <summary>
    /// Picks the rows for the player's level and the one above. With levels 1, 2 and 3 starting at
    /// 0, 100 and 250 points, a player at level 2 with 130 points has 30 points in the level, an
    /// interval of 150 and 120 remaining.
    /// </summary>
    public DearnessLvInfo GetCurrentDearnessLevelInfo()
    {
        // A level that is not in the table falls back to the lowest row, which is entry 0 thanks
        // to the sort in the constructor. An empty table throws here.
        var current = _mDearnessLvCharaList.Find(l => l.DearnessLv == DearnessLv) ?? _mDearnessLvCharaList[0];
        return new DearnessLvInfo(DearnessPt, current, _mDearnessLvCharaList.Find(l => l.DearnessLv == DearnessLv + 1) ?? current);
    }

    public string GetSpineSd02Path() => PelsoPathGetter.GetSpineSd02Path(CharaId, Suit);
    public string GetIconChrPath() => PelsoPathGetter.GetIconChrPath(CharaId);
    public string GetSDIcon01Path() => PelsoPathGetter.GetSDIcon01Path(CharaId);
    public string GetIconTorixPath() => PelsoPathGetter.GetIconTorixPath(CharaId);
    public string GetCharaIconTorixPhonePath() => PelsoPathGetter.GetCharaIconTorixPhonePath(CharaId);
    public string GetPanelChr01Path() => PelsoPathGetter.GetPanelChr01Path(CharaId);
    public string GetPanelStory02_01Path() => PelsoPathGetter.GetPanelStory02_01Path(CharaId);
    public string GetPanelStory02_02Path() => PelsoPathGetter.GetPanelStory02_02Path(CharaId);
    public string GetPanelStory05Path() => PelsoPathGetter.GetPanelStory05Path(CharaId);
    public string GetSuitLive2DDirectoryPath() => PelsoPathGetter.GetSuitLive2DDirectoryPath(CharaId, Suit);
    public string GetSuitLive2DLoadPath() => PelsoPathGetter.GetSuitLive2DLoadPath(CharaId, Suit);
    public string GetBattleLive2DDirectoryPath() => PelsoPathGetter.GetBattleLevelLive2DDirectoryPath(CharaId, Suit);
    public string GetBattleLive2DLoadPath() => PelsoPathGetter.GetBattleLevelLive2DLoadPath(CharaId, Suit);
    public string GetBattleLive2DPrefabPath() => PelsoPathGetter.GetBattleLevelLive2DPrefabPath(CharaId, Suit);
    /// <summary>
    /// Pads the id to at least four digits: 7 becomes ChrName_0007.png, and a five-digit id keeps
    /// all its digits.
    /// </summary>
    public string GetCharaNameDearnessPath() => $"{PelsoPathGetter.UIBasePath}Scene/Dearness/Image/ChrName_{ID:D4}.png";

    /// <summary>At the highest level the next row is the current one.</summary>
    public sealed record DearnessLvInfo(int CurrentPt, MDearnessLvChara Current, MDearnessLvChara Next)
    {
        public int CurrentLv => Current.DearnessLv;
        public int NextLv => Next.DearnessLv;
        public int CurrentLvMinPt => Current.DearnessPt;
        public int NextLvMinPt => Next.DearnessPt;
        public int CurrentPtInLv => CurrentPt - CurrentLvMinPt;
        /// <summary>
        /// Zero when Next is the same row as Current, so check for that before dividing by it to
        /// get a progress ratio.
        /// </summary>
        public int CurrentLvInterval => NextLvMinPt - CurrentLvMinPt;
        /// <summary>
        /// Zero or negative when Next is the same row as Current and the points have reached its
        /// start.
        /// </summary>
        public int RemainingPtInLv => NextLvMinPt - CurrentPt;
    }
}

public sealed class CharaModelCollection : DomainModelCollectionBase<CharaModel, CharaModelCollection>
{
    /// <summary>
    /// Gives the variants of one person, which matters when a change of affinity has to reach each
    /// of them.
    /// </summary>
    public CharaModelCollection FilterByCharaGroupId(long charaGroupId) => FindAll(m => m.CharaGroupId == charaGroupId);
    public CharaModelCollection FilterByClassId(long classId) => FindAll(m => m.ClassId == classId);
}

public static class CharaModelCollectionUtil
{
    public static CharaModelCollection ToCollection(this IEnumerable<CharaModel> models) => [.. models];
}
