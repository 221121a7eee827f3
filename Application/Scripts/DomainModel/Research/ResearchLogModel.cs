/*
 * Presents one log row of a run, turns most of its codes into enums and holds links to the models
 * that its ids refer to. Identity and order rest on the pair of RequestId and LogNo, which
 * CompareTo, Equals and the collection's lookup share. The links are set from outside and may be
 * null, so readers must check them.
 */
namespace Pelso.DomainModel;

/// <summary>One thing that happened in a run, known by the request that brought it and its number there.</summary>
public sealed class ResearchLogModel(UResearchLog uResearchLog) : DomainModelBase<ResearchLogModel>
{
    /// <summary>
    /// Throwing makes code that relies on a single id fail at once instead of confusing entries;
    /// look entries up with FindByRequestIdAndLogNo.
    /// </summary>
    public override long ID => throw new NotSupportedException("An entry of the run's log is known by its request and number.");
    public long RequestId => uResearchLog.RequestId;
    public long LogNo => uResearchLog.LogNo;
    public CResearchLogCategory LogCategory => uResearchLog.LogCategory.As<CResearchLogCategory>();

    public int Energy => uResearchLog.Energy;
    /// <summary>
    /// Left as the row's plain number, whereas MentalChangeType is converted to an enum.
    /// </summary>
    public int Mental => uResearchLog.Mental;
    public int Red => uResearchLog.Red;
    public int Blue => uResearchLog.Blue;
    public int Yellow => uResearchLog.Yellow;
    public int Green => uResearchLog.Green;
    public int SupportEpOccurrenceBonus => uResearchLog.SupportEpOccurrenceBonus;

    public long ResearchPartSkillId => uResearchLog.ResearchPartSkillId;
    public long SupportEffectId => uResearchLog.SupportEffectId;
    public long SupportCardId => uResearchLog.SupportCardId;
    public long ResearchPlaceId => uResearchLog.ResearchPlaceId;
    public bool IsResearchPlaceLvUp => uResearchLog.IsResearchPlaceLvUp;
    public CResearchAreaResultType ResearchAreaResultType => uResearchLog.ResearchAreaResultType.As<CResearchAreaResultType>();
    public CHolidayResultOfEnergy ResearchHolidayResultType => uResearchLog.ResearchHolidayResultType.As<CHolidayResultOfEnergy>();
    public int ResearchRequestCategory => uResearchLog.ResearchRequestCategory;
    public long ResearchRequestId => uResearchLog.ResearchRequestId;
    public CResearchRequestResultType ResearchRequestResultType => uResearchLog.ResearchRequestResultType.As<CResearchRequestResultType>();
    public CResearchMentalChangeType MentalChangeType => uResearchLog.MentalChangeType.As<CResearchMentalChangeType>();
    public long ChaoskillId => uResearchLog.ChaoskillId;
    public int ChaoskillLv => uResearchLog.ChaoskillLv;
    public ChaoskillState ChaoskillState => uResearchLog.ChaoskillState.As<ChaoskillState>();
    public CResearchTargetCheckResultType TargetCheckResultType => uResearchLog.TargetCheckResultType.As<CResearchTargetCheckResultType>();
    public CEpCategory EpCategory => uResearchLog.EpCategory.As<CEpCategory>();
    /// <summary>
    /// Reads the same column as EpCategory but leaves it a number, for callers that need the code
    /// itself.
    /// </summary>
    public int EpCategoryId => uResearchLog.EpCategory;
    public long EpId => uResearchLog.EpId;
    public int EpChoiceNo => uResearchLog.ChoiceNo;

    public ResearchPartSkillModel? ResearchPartSkillModel { get; set; }
    public SupportEffectModel? SupportEffectModel { get; set; }
    public ResearchSupportCardModel? SupportCardModel { get; set; }
    public ResearchPlaceModel? ResearchPlaceModel { get; set; }
    public IResearchRequest? ResearchRequestModel { get; set; }
    public ChaoskillModel? ChaoskillModel { get; set; }
    /// <summary>
    /// The row has one EpId but there are four typed episode links from here on, so the id alone
    /// does not tell which of them it belongs to; read it together with EpCategory.
    /// </summary>
    public ResearchEpModel? ResearchEpModel { get; set; }
    public CharaEpModel? CharaEpModel { get; set; }
    public SupportEpModel? SupportEpModel { get; set; }
    public AreaEpModel? AreaEpModel { get; set; }

    /// <summary>
    /// Sorts by request first and by number within it, so (7, 9) comes before (8, 1). The other
    /// entry must not be null.
    /// </summary>
    public override int CompareTo(ResearchLogModel? other) => (RequestId, LogNo).CompareTo((other!.RequestId, other.LogNo));
    /// <summary>
    /// Uses the same pair as CompareTo, so that equality and order agree; change both together.
    /// Links and other values play no part: two models of the same entry are equal even if only one
    /// has its links set.
    /// </summary>
    public override bool Equals(ResearchLogModel? other) => (RequestId, LogNo) == (other!.RequestId, other.LogNo);
}

public sealed class ResearchLogModelCollection : DomainModelCollectionBase<ResearchLogModel, ResearchLogModelCollection>
{
    /// <summary>
    /// Both parts are needed, since LogNo tells entries apart only within one request. Null when
    /// there is no such entry.
    /// </summary>
    public ResearchLogModel? FindByRequestIdAndLogNo(long requestId, long logNo) => Find(m => m.RequestId == requestId && m.LogNo == logNo);
}

public static class ResearchLogModelCollectionUtil
{
    public static ResearchLogModelCollection ToCollection(this IEnumerable<ResearchLogModel> models) => [.. models];
}
