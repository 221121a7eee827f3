/*
 * Describes battle stages, battles, link skills and the main, class, dearness and event stories as
 * master rows joined by id. Both battle kinds refer to a MBattleStage, and story battles also
 * refer to a main story paragraph. Main paragraphs belong to a chapter, and event paragraphs to an
 * event story. Only standard battles and event stories have a date window, which is sent as
 * strings and converted by the serialization callbacks.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MBattleStage
{
    public long BattleStageId { get; set; }
    public int Attribute { get; set; }
    /// <summary>
    /// A stage is shared data: changing its attribute or background affects each battle row that
    /// refers to it.
    /// </summary>
    public long BgDirectionId { get; set; }
}

[MemoryPackable]
public partial class MStandardBattle
{
    public long StandardBattleId { get; set; }
    public long BattleStageId { get; set; }
    public int BattleLv { get; set; }
    public int Emotion { get; set; }
    public long EnemyDirectionId { get; set; }
    /// <summary>
    /// Nested lists, unlike the flat id joins used elsewhere here; first-win rewards and drops have
    /// different element types, and either list may be null.
    /// </summary>
    public List<ItemEventInfo>? FirstWinReward { get; set; }
    public List<ItemEventInfoRarity>? DropReward { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    /// <summary>
    /// Follows the date strings in the payload, because the ignored DateTimeOffset members take no
    /// space there.
    /// </summary>
    public long SortNo { get; set; }

    /// <summary>
    /// Replaces both strings from the dates just before writing, so the window must be set through
    /// StartDate and EndDate.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MStoryBattle
{
    public long StoryBattleId { get; set; }
    public long StoryMainParagraphId { get; set; }
    /// <summary>
    /// Numbers the battle within its paragraph, so one paragraph can own several battles: paragraph
    /// 7 may have rows numbered 1 and 2.
    /// </summary>
    public int BattleNo { get; set; }
    public long BattleStageId { get; set; }
    public int Emotion { get; set; }
    public long EnemyDirectionId { get; set; }
    public int ResultType { get; set; }
}

[MemoryPackable]
public partial class MBattleLinkSkill
{
    public long BattleLinkSkillId { get; set; }
    /// <summary>
    /// Groups several skill rows, so a lookup by group can yield more than one; Priority is the
    /// value available to rank them.
    /// </summary>
    public long BattleLinkSkillGroupId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int EffectType { get; set; }
    public int EffectValue { get; set; }
    /// <summary>
    /// Four fixed character slots; an unset one reads as 0, which code matching a party has to
    /// allow for.
    /// </summary>
    public long CharaId1 { get; set; }
    public long CharaId2 { get; set; }
    public long CharaId3 { get; set; }
    public long CharaId4 { get; set; }
    public int Priority { get; set; }
}

[MemoryPackable]
public partial class MStoryMainChapter
{
    public long StoryMainChapterId { get; set; }
    public int Part { get; set; }
    public int Chapter { get; set; }
    public long StringId { get; set; }
}

[MemoryPackable]
public partial class MStoryMainParagraph
{
    public long StoryMainParagraphId { get; set; }
    public long StoryMainChapterId { get; set; }
    public int Paragraph { get; set; }
    public long StringId { get; set; }
    /// <summary>
    /// Holds an id, not a Paragraph number, so the chain can cross a chapter boundary where
    /// numbering may start again.
    /// </summary>
    public long PrevParagraphId { get; set; }
    public int OpenCondition { get; set; }
    public int StoryBattleType { get; set; }
}

[MemoryPackable]
public partial class MClassStory
{
    public long ClassStoryId { get; set; }
    public long ClassId { get; set; }
    public int Paragraph { get; set; }
    public long StringId { get; set; }
    public int OpenCondition { get; set; }
}

[MemoryPackable]
public partial class MDearnessStory
{
    public long DearnessStoryId { get; set; }
    /// <summary>
    /// Keyed by character group, not by character, so characters sharing a CharaGroupId in MChara
    /// share these stories.
    /// </summary>
    public long CharaGroupId { get; set; }
    public int Paragraph { get; set; }
    public long StringId { get; set; }
    public int OpenCondition { get; set; }
}

[MemoryPackable]
public partial class MEventStory
{
    public long EventStoryId { get; set; }
    public long NameStringId { get; set; }
    /// <summary>
    /// The window belongs to the whole event story; its paragraphs have no dates and must be
    /// checked through EventStoryId.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MEventStoryParagraph
{
    public long EventStoryParagraphId { get; set; }
    public long EventStoryId { get; set; }
    /// <summary>
    /// StringId comes before Paragraph here, the opposite of MStoryMainParagraph, and the payload
    /// follows this order, so do not align the two.
    /// </summary>
    public long StringId { get; set; }
    public int Paragraph { get; set; }
    public long PrevParagraphId { get; set; }
    public int OpenCondition { get; set; }
}
