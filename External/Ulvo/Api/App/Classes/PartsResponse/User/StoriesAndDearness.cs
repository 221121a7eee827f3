/*
 * Holds story reading progress, dearness levels with their rewards, and Lime messages, as
 * MemoryPack data classes for responses. Apart from the date conversion in ULimeMessage, there is
 * no behaviour here.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UStoryMainParagraph
{
    public long StoryMainParagraphId { get; set; }
    /// <summary>
    /// An int rather than a bool, so it can hold more than two states; ULimeMessage.IsRead, by
    /// contrast, is a plain flag.
    /// </summary>
    public int ReadState { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UClassStory
{
    public long ClassStoryId { get; set; }
    public int ReadState { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UEventStoryParagraph
{
    public long EventStoryParagraphId { get; set; }
    public int ReadState { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UDearnessStory
{
    public long DearnessStoryId { get; set; }
    public int ReadState { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UDearnessChara
{
    public long CharaId { get; set; }
    public long CostumeLive2DId { get; set; }
    public long CostumeSDId { get; set; }
    public bool IsVIP { get; set; }
}

[MemoryPackable]
public partial class UDearnessItem
{
    public long DearnessItemId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class UDearnessLvChara
{
    /// <summary>
    /// Levels are keyed by CharaGroupId, whereas UDearnessChara is keyed by CharaId, so the two
    /// lists cannot be joined directly on their ids.
    /// </summary>
    public long CharaGroupId { get; set; }
    public int DearnessLv { get; set; }
    public int DearnessPt { get; set; }
    public int DailyTouchCount { get; set; }
}

[MemoryPackable]
public partial class UDearnessLvCharaReward
{
    /// <summary>
    /// Identifies the reward entry, while CharaGroupId links it to the matching UDearnessLvChara.
    /// </summary>
    public long DearnessLvCharaId { get; set; }
    public long CharaGroupId { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UDearnessLvClass
{
    public long ClassId { get; set; }
    public int DearnessLv { get; set; }
    public int DearnessPt { get; set; }
}

[MemoryPackable]
public partial class UDearnessLvClassReward
{
    public long DearnessLvClassId { get; set; }
    public long ClassId { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class ULimeMessage
{
    public long LimeMessageId { get; set; }
    public bool IsRead { get; set; }
    /// <summary>
    /// Skipped by MemoryPack; InsDateStr carries the value, written by OnSerializing and turned
    /// back into this date by OnDeserialized.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class ULimeQuestion
{
    public long LimeQuestionId { get; set; }
    public long LimeAnswerId { get; set; }
}
