namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MBeginnerLoginBonus
{
    public long BeginnerLoginBonusId { get; set; }
    public long LoginBonusDirectionId { get; set; }
}

[MemoryPackable]
public partial class MBeginnerLoginBonusRewardContent
{
    public long BeginnerLoginBonusRewardContentId { get; set; }
    public long BeginnerLoginBonusId { get; set; }
    public int Day { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
    public int Rarity { get; set; }
}

[MemoryPackable]
public partial class MLimitedLoginBonus
{
    public long LimitedLoginBonusId { get; set; }
    public long StringId { get; set; }
    public long LimitedLoginBonusDirectionId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MLimitedLoginBonusRewardContent
{
    public long LimitedLoginBonusRewardContentId { get; set; }
    public long LimitedLoginBonusId { get; set; }
    public int Day { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MNormalLoginBonus
{
    public long NormalLoginBonusId { get; set; }
}

[MemoryPackable]
public partial class MNormalLoginBonusRewardContent
{
    public long NormalLoginBonusRewardContentId { get; set; }
    public long NormalLoginBonusId { get; set; }
    public int Day { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MTotalLoginBonusRewardContent
{
    public long TotalLoginBonusRewardContentId { get; set; }
    public int Day { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MPlayerBirthdayLoginBonus
{
    public long PlayerBirthdayLoginBonusId { get; set; }
}

[MemoryPackable]
public partial class MPlayerBirthdayLoginBonusRewardContent
{
    public long PlayerBirthdayLoginBonusRewardContentId { get; set; }
    public long PlayerBirthdayLoginBonusId { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}
