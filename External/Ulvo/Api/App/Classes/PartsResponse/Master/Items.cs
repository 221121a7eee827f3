namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MItem
{
    public long ItemId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int EffectType { get; set; }
    public int EffectValue { get; set; }
    public int Rarity { get; set; }
    public int ExpirationType { get; set; }
    [MemoryPackIgnore] public DateTimeOffset ExpirationDate { get; set; }
    public string? ExpirationDateStr { get; set; }
    public int MaxNum { get; set; }
    public long ItemImgVariationId { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => ExpirationDateStr = ToText(ExpirationDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => ExpirationDate = ToDate(ExpirationDateStr);
}

[MemoryPackable]
public partial class MHonor
{
    public long HonorId { get; set; }
    public int HonorCategory { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long HonorImgVariationId { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    public bool IsDelivery { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MHonorFilter
{
    public long HonorFilterId { get; set; }
    public int HonorFilterCategory { get; set; }
    public long HonorFilterOptionId { get; set; }
    public long HonorId { get; set; }
}

[MemoryPackable]
public partial class MVoice
{
    public long VoiceId { get; set; }
    public long NameStringId { get; set; }
    public long VoiceDirectionId { get; set; }
    public long CharaId { get; set; }
    public int VoiceGetType { get; set; }
    public int VoiceGetOptionId { get; set; }
    public int VoiceGetOptionNum { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => StartDateStr = ToText(StartDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => StartDate = ToDate(StartDateStr);
}

[MemoryPackable]
public partial class MBGM
{
    public long BGMId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public string? BGMFileName { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MBg
{
    public long BgId { get; set; }
    public long NameStringId { get; set; }
    public long BgGroupId { get; set; }
    public int BgCategory { get; set; }
    public string? BgFileName { get; set; }
    public string? BgThumbnailFileName { get; set; }
    public int TimeFrameId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MAlbum
{
    public long AlbumId { get; set; }
    public long DetailStringId { get; set; }
    public int AlbumCategory { get; set; }
    public long AlbumDirectionId { get; set; }
    public long SortNo { get; set; }
}
