namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MDearnessItem
{
    public long DearnessItemId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int Rarity { get; set; }
    public int ExpirationType { get; set; }
    [MemoryPackIgnore] public DateTimeOffset ExpirationDate { get; set; }
    public string? ExpirationDateStr { get; set; }
    public int MaxNum { get; set; }
    public long DearnessItemImgVariationId { get; set; }
    public long SortNo { get; set; }
    public List<MDearnessItemChara>? MDearnessItemChara { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => ExpirationDateStr = ToText(ExpirationDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => ExpirationDate = ToDate(ExpirationDateStr);
}

[MemoryPackable]
public partial class MDearnessItemChara
{
    public long CharaGroupId { get; set; }
    public int DearnessPt { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class MDearnessLvChara
{
    public long DearnessLvCharaId { get; set; }
    public int DearnessLv { get; set; }
    public int DearnessPt { get; set; }
}

[MemoryPackable]
public partial class MDearnessLvCharaRewardContent
{
    public long DearnessLvCharaRewardContentId { get; set; }
    public long DearnessLvCharaId { get; set; }
    public long CharaGroupId { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MDearnessLvClass
{
    public long DearnessLvClassId { get; set; }
    public int DearnessLv { get; set; }
    public int DearnessPt { get; set; }
}

[MemoryPackable]
public partial class MDearnessLvClassRewardContent
{
    public long DearnessLvClassRewardContentId { get; set; }
    public long DearnessLvClassId { get; set; }
    public long ClassId { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MLimeMessage
{
    public long LimeMessageId { get; set; }
    public int LimeMessageCategory { get; set; }
    public long LimeMessageOptionId { get; set; }
    public long StringId { get; set; }
    public int OpenCondition { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MLimeQuestion
{
    public long LimeQuestionId { get; set; }
    public long LimeMessageId { get; set; }
    public int QuestionNo { get; set; }
}

[MemoryPackable]
public partial class MLimeAnswer
{
    public long LimeAnswerId { get; set; }
    public long LimeQuestionId { get; set; }
    public long LimeAnswerDirectionId { get; set; }
}

[MemoryPackable]
public partial class MSpecialChoice
{
    public long SpecialChoiceId { get; set; }
    public long StoryMainParagraphId { get; set; }
    public int ChoiceNum { get; set; }
}

[MemoryPackable]
public partial class MSpecialAnswer
{
    public long SpecialAnswerId { get; set; }
    public long SpecialChoiceId { get; set; }
    public long SpecialAnswerParagraphId { get; set; }
}

[MemoryPackable]
public partial class MIndividualMessage
{
    public long IndividualMessageId { get; set; }
    public int IndividualMessageCategory { get; set; }
    public string? IndividualMessageTitle { get; set; }
    public string? BottomButtonString { get; set; }
    public int BottomButtonColor { get; set; }
    public bool NeedContactUsButton { get; set; }
    public int IndividualMessageViewCount { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}
