/*
 * Carries one exchange: a reward id and a count go out, and the rewards gained return with the
 * updated exchange records.
 */
namespace Api.App.Classes.Exchange;

[MemoryPackable]
public partial class ExchangeRequest : IClassesRequest
{
    public long ExchangeRewardId { get; set; }
    public int Count { get; set; }
}

[MemoryPackable]
public partial class ExchangeResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UExchangeReward>? UExchangeReward { get; set; }
}
