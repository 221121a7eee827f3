namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MDailyMission
{
    public long DailyMissionId { get; set; }
    public long DailyMissionPeriodId { get; set; }
    public long StringId { get; set; }
    public int MissionType { get; set; }
    public int ClearCount { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MDailyMissionPeriod
{
    public long DailyMissionPeriodId { get; set; }
    public string? MissionAppealImgFileName { get; set; }
}

[MemoryPackable]
public partial class MWeeklyMission
{
    public long WeeklyMissionId { get; set; }
    public long WeeklyMissionPeriodId { get; set; }
    public long StringId { get; set; }
    public int MissionType { get; set; }
    public int ClearCount { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MWeeklyMissionPeriod
{
    public long WeeklyMissionPeriodId { get; set; }
    public string? MissionAppealImgFileName { get; set; }
}

[MemoryPackable]
public partial class MStandardMission
{
    public long StandardMissionId { get; set; }
    public long StringId { get; set; }
    public int MissionType { get; set; }
    public long PrevStandardMissionId { get; set; }
    public long MissionOptionId { get; set; }
    public int MissionOptionNum { get; set; }
    public int ClearCount { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MBeginnerMission
{
    public long BeginnerMissionId { get; set; }
    public long StringId { get; set; }
    public int MissionType { get; set; }
    public long MissionOptionId { get; set; }
    public int ClearCount { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MEventMission
{
    public long EventMissionId { get; set; }
    public long EventMissionPeriodId { get; set; }
    public long StringId { get; set; }
    public int MissionType { get; set; }
    public long PrevEventMissionId { get; set; }
    public long MissionOptionId { get; set; }
    public int MissionOptionNum { get; set; }
    public int ClearCount { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MEventMissionPeriod
{
    public long EventMissionPeriodId { get; set; }
    public long StringId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset ChallengeEndDate { get; set; }
    public string? ChallengeEndDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    public long EventMissionBannerVariationId { get; set; }
    public string? MissionAppealImgFileName { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() =>
        (StartDateStr, ChallengeEndDateStr, EndDateStr) = (ToText(StartDate), ToText(ChallengeEndDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() =>
        (StartDate, ChallengeEndDate, EndDate) = (ToDate(StartDateStr), ToDate(ChallengeEndDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MMissionAppearImg
{
    public long MissionAppearImgId { get; set; }
    public int MissionCategory { get; set; }
    public string? AppealImgFileName { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}
