/*
 * Carries the log entries of a research run and the per-episode flags for four kinds of episode.
 * UResearchLog is one flat record for different kinds of event, with LogCategory beside the
 * members for the various outcomes.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UResearchLog
{
    public long RequestId { get; set; }
    public long LogNo { get; set; }
    public int LogCategory { get; set; }
    /// <summary>
    /// These numbers are not nullable, so a value left unset arrives as 0 and cannot be told from a
    /// real zero.
    /// </summary>
    public int Energy { get; set; }
    public int Mental { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public int SupportEpOccurrenceBonus { get; set; }
    public long ResearchPartSkillId { get; set; }
    public long SupportEffectId { get; set; }
    public long SupportCardId { get; set; }
    public long ResearchPlaceId { get; set; }
    public bool IsResearchPlaceLvUp { get; set; }
    public int ResearchAreaResultType { get; set; }
    public int ResearchHolidayResultType { get; set; }
    public int ResearchRequestCategory { get; set; }
    public long ResearchRequestId { get; set; }
    public int ResearchRequestResultType { get; set; }
    public int MentalChangeType { get; set; }
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
    public int ChaoskillState { get; set; }
    public int TargetCheckResultType { get; set; }
    public int EpCategory { get; set; }
    public long EpId { get; set; }
    public int ChoiceNo { get; set; }
}

[MemoryPackable]
public partial class UResearchEp
{
    /// <summary>
    /// The four episode classes share one shape but have separate id members, so an id means
    /// something only together with its class. The two flags match those sent in the
    /// Read...EpisodeRequest types.
    /// </summary>
    public long ResearchEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UResearchAreaEp
{
    public long ResearchAreaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UCharaEp
{
    public long CharaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class USupportEp
{
    public long SupportEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}
