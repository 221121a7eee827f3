namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MEvent
{
    public long EventId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int EventCategory { get; set; }
    [MemoryPackIgnore] public DateTimeOffset PreStartDate { get; set; }
    public string? PreStartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset PostEndDate { get; set; }
    public string? PostEndDateStr { get; set; }
    public long EventDirectionId { get; set; }
    public long EventLogoVariationId { get; set; }
    public long EventBannerVariationId { get; set; }
    public long EventStoryId { get; set; }
    public long EventMissionPeriodId { get; set; }
    public long ExchangeStickerId { get; set; }
    public long BossTicketItemId { get; set; }
    public int LoopPt { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() =>
        (PreStartDateStr, StartDateStr, EndDateStr, PostEndDateStr) = (ToText(PreStartDate), ToText(StartDate), ToText(EndDate), ToText(PostEndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() =>
        (PreStartDate, StartDate, EndDate, PostEndDate) = (ToDate(PreStartDateStr), ToDate(StartDateStr), ToDate(EndDateStr), ToDate(PostEndDateStr));
}

[MemoryPackable]
public partial class MEventClass
{
    public long EventClassId { get; set; }
    public long EventId { get; set; }
    public long ClassId { get; set; }
}

[MemoryPackable]
public partial class MEventBattle
{
    public long EventBattleId { get; set; }
    public long EventId { get; set; }
    public long BattleStageId { get; set; }
    public int Difficulty { get; set; }
    public long EnemyDirectionId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MEventBattleLv
{
    public long EventBattleLvId { get; set; }
    public long EventBattleId { get; set; }
    public int EventBattleLv { get; set; }
    public int Emotion { get; set; }
    public int BossTicketConsumeNum { get; set; }
    public int EventPt { get; set; }
}

[MemoryPackable]
public partial class MEventPtRewardContent
{
    public long EventPtRewardContentId { get; set; }
    public long EventId { get; set; }
    public int MinEventPt { get; set; }
    public bool IsFeatureReward { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MEventPtLoopRewardContent
{
    public long EventPtLoopRewardContentId { get; set; }
    public long EventId { get; set; }
    public int RewardNo { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MEventSpecialEffect
{
    public long EventSpecialEffectId { get; set; }
    public long EventId { get; set; }
    public int EventSpecialEffectCategory { get; set; }
    public int Evolution0EventPtSpecialEffectValue { get; set; }
    public int Evolution1EventPtSpecialEffectValue { get; set; }
    public int Evolution2EventPtSpecialEffectValue { get; set; }
    public int Evolution3EventPtSpecialEffectValue { get; set; }
    public int Evolution4EventPtSpecialEffectValue { get; set; }
    public int Evolution0StickerSpecialEffectValue { get; set; }
    public int Evolution1StickerSpecialEffectValue { get; set; }
    public int Evolution2StickerSpecialEffectValue { get; set; }
    public int Evolution3StickerSpecialEffectValue { get; set; }
    public int Evolution4StickerSpecialEffectValue { get; set; }
    public int Evolution0BossTicketSpecialEffectValue { get; set; }
    public int Evolution1BossTicketSpecialEffectValue { get; set; }
    public int Evolution2BossTicketSpecialEffectValue { get; set; }
    public int Evolution3BossTicketSpecialEffectValue { get; set; }
    public int Evolution4BossTicketSpecialEffectValue { get; set; }
}

[MemoryPackable]
public partial class MEventSpecialEffectCard
{
    public long EventSpecialEffectCardId { get; set; }
    public long EventSpecialEffectId { get; set; }
    public long CardId { get; set; }
}

[MemoryPackable]
public partial class MEventSpecialEffectBattleLinkSkill
{
    public long EventSpecialEffectBattleLinkSkillId { get; set; }
    public long EventId { get; set; }
    public long BattleLinkSkillId { get; set; }
    public long DetailStringId { get; set; }
    public int SpecialEffectValue { get; set; }
}

[MemoryPackable]
public partial class MEventSpecialEffectChaoskill
{
    public long EventSpecialEffectChaoskillId { get; set; }
    public long EventId { get; set; }
    public long ChaoskillId { get; set; }
    public long DetailStringId { get; set; }
    public int SpecialEffectValue { get; set; }
}

[MemoryPackable]
public partial class MExchange
{
    public long ExchangeId { get; set; }
    public long StringId { get; set; }
    public int ExchangeRibbonType { get; set; }
    public string? ExchangeBannerFileName { get; set; }
    public int ExpirationType { get; set; }
    public int ExchangeConsumeType { get; set; }
    public long ExchangeConsumeOptionId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MExchangeReward
{
    public long ExchangeRewardId { get; set; }
    public long ExchangeId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long ExchangeRewardImgVariationId { get; set; }
    public int ExchangeRewardRibbonType { get; set; }
    public int ExchangeConsumeNum { get; set; }
    public int ExchangeLimitCount { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => EndDateStr = ToText(EndDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => EndDate = ToDate(EndDateStr);
}

[MemoryPackable]
public partial class MExchangeRewardContent
{
    public long ExchangeRewardContentId { get; set; }
    public long ExchangeRewardId { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MExchangeSticker
{
    public long ExchangeStickerId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int ExchangeStickerCategory { get; set; }
    public int ExpirationType { get; set; }
    [MemoryPackIgnore] public DateTimeOffset ExpirationDate { get; set; }
    public string? ExpirationDateStr { get; set; }
    public long ExchangeStickerImgVariationId { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => ExpirationDateStr = ToText(ExpirationDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => ExpirationDate = ToDate(ExpirationDateStr);
}
