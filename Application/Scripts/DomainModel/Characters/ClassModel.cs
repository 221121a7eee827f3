/*
 * Joins a class's fixed data with the player's affinity towards that class. The constructor sorts
 * the level table, and SetUDearnessLvClass later swaps the player's row, which DearnessLv and
 * DearnessPt read on each access. GetCurrentDearnessLevelInfo matches that level against the
 * sorted table and returns a record that works out the progress. The area, stories, rewards and
 * messages are linked from outside after construction.
 */
namespace Pelso.DomainModel;

public sealed class ClassModel : DomainModelBase<ClassModel>
{
    readonly MClass _mClass;
    readonly List<MDearnessLvClass> _mDearnessLvClassList;
    /// <summary>
    /// Null when the player has no row for the class; level and points are then both 0.
    /// </summary>
    UDearnessLvClass? _uDearnessLvClass;

    public ClassModel(MClass mClass, List<MDearnessLvClass> mDearnessLvClassList, UDearnessLvClass? uDearnessLvClass, string className)
    {
        _mClass = mClass;
        _mDearnessLvClassList = mDearnessLvClassList;
        // Reorders the list that was passed in. Taking entry 0 as the lowest level and returning
        // the level starts in ascending order both rely on it.
        _mDearnessLvClassList.Sort((a, b) => a.DearnessLv.CompareTo(b.DearnessLv));
        _uDearnessLvClass = uDearnessLvClass;
        ClassName = className;
    }

    public override long ID => ClassId;
    public long ClassId => _mClass.ClassId;
    public CClassType ClassType => (CClassType)ClassId;
    public string ClassName { get; }
    public long SortNo => _mClass.SortNo;
    public long AreaId => _mClass.ResearchAreaId;
    public int DearnessLv => _uDearnessLvClass?.DearnessLv ?? 0;
    public int DearnessPt => _uDearnessLvClass?.DearnessPt ?? 0;

    /// <summary>
    /// May stay null, so callers must check it before use; the collections below start empty
    /// instead.
    /// </summary>
    public AreaModel? AreaModel { get; set; }
    public StoryClassModelCollection StoryClassModelCollection { get; set; } = [];
    public DearnessRewardClassModelCollection DearnessRewardClassModelCollection { get; set; } = [];
    public LimeMessageModelCollection LimeMessageModelCollection { get; set; } = [];

    public void SetUDearnessLvClass(UDearnessLvClass? uDearnessLvClass) => _uDearnessLvClass = uDearnessLvClass;

    /// <summary>The points at which that level begins, and each one after it.</summary>
    public List<int> GetDearnessLevelStarts(int fromLevel) => [.. _mDearnessLvClassList.Where(l => l.DearnessLv >= fromLevel).Select(l => l.DearnessPt)];

    /// <summary>
    /// The record keeps the points and rows of this moment, so call again after
    /// SetUDearnessLvClass. With levels 1, 2 and 3 starting at 0, 80 and 200, level 2 with 110
    /// points gives 30 in the level and 90 remaining of an interval of 120.
    /// </summary>
    public DearnessLvInfo GetCurrentDearnessLevelInfo()
    {
        // Uses the lowest row when the table lacks the player's level; a table without rows
        // throws.
        var current = _mDearnessLvClassList.Find(l => l.DearnessLv == DearnessLv) ?? _mDearnessLvClassList[0];
        return new DearnessLvInfo(DearnessPt, current, _mDearnessLvClassList.Find(l => l.DearnessLv == DearnessLv + 1) ?? current);
    }

    public string GetLogoClass01Path() => PelsoPathGetter.GetLogoClass01Path(ClassId);
    public string GetLogoClass02Path() => PelsoPathGetter.GetLogoClass02Path(ClassId);
    public string GetLogoClass03Path() => PelsoPathGetter.GetLogoClass03Path(ClassId);
    public string GetPanelStory03_01Path() => PelsoPathGetter.GetPanelStory03_01Path(ClassId);
    public string GetPanelStory03_02Path() => PelsoPathGetter.GetPanelStory03_02Path(ClassId);
    public string GetClassIconTorixPhonePath() => PelsoPathGetter.GetClassIconTorixPhonePath(ClassId);

    /// <summary>At the highest level the next row is the current one.</summary>
    public sealed record DearnessLvInfo(int CurrentExp, MDearnessLvClass Current, MDearnessLvClass Next)
    {
        public int CurrentLv => Current.DearnessLv;
        public int NextLv => Next.DearnessLv;
        public int CurrentLvMinExp => Current.DearnessPt;
        public int NextLvMinExp => Next.DearnessPt;
        /// <summary>
        /// Zero when both rows are the same one, which a caller dividing by it has to handle.
        /// </summary>
        public int CurrentLvInterval => NextLvMinExp - CurrentLvMinExp;
        public int CurrentExpInLv => CurrentExp - CurrentLvMinExp;
        public int RemainingExpInLv => NextLvMinExp - CurrentExp;
    }
}

public sealed class ClassModelCollection : DomainModelCollectionBase<ClassModel, ClassModelCollection>
{
    /// <summary>
    /// Returns the first class whose area matches, or null when there is none.
    /// </summary>
    public ClassModel? FindByResearchAreaId(long researchAreaId) => Find(m => m.AreaId == researchAreaId);
    /// <summary>
    /// Relies on the enum's numbers being the same as the area ids in the class rows.
    /// </summary>
    public ClassModel? FindByResearchArea(CResearchArea researchArea) => FindByResearchAreaId((long)researchArea);
}

public static class ClassModelCollectionUtil
{
    public static ClassModelCollection ToCollection(this IEnumerable<ClassModel> models) => [.. models];
}
