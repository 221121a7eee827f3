/*
 * Defines the messages for store purchases on Android and iOS and for the purchase history. A
 * product and price are checked with one pair of types, and the store's proof of purchase is sent
 * with another; the platforms have separate types because that proof differs.
 */
namespace Api.App.Classes.Shop;

[MemoryPackable]
public partial class CheckandroidRequest : IClassesRequest
{
    public long ProductDeliveryId { get; set; }
    public int Price { get; set; }
}

[MemoryPackable]
public partial class CheckandroidResponse : AnClassesResponse;

[MemoryPackable]
public partial class CheckiosRequest : IClassesRequest
{
    public long ProductDeliveryId { get; set; }
    public int Price { get; set; }
}

[MemoryPackable]
public partial class CheckiosResponse : AnClassesResponse;

[MemoryPackable]
public partial class VerifyandroidRequest : IClassesRequest
{
    /// <summary>
    /// Google Play signs the exact purchase text, so it must be passed on unchanged or Signature
    /// will no longer match.
    /// </summary>
    public string? PurchaseData { get; set; }
    public string? Signature { get; set; }
}

[MemoryPackable]
public partial class VerifyandroidResponse : AnClassesResponse
{
    /// <summary>
    /// Returned for Android only; the iOS response has no such member and otherwise declares the
    /// same ones.
    /// </summary>
    public string? PurchaseToken { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UProductDelivery>? UProductDelivery { get; set; }
    public List<UMonthlyPass>? UMonthlyPass { get; set; }
}

[MemoryPackable]
public partial class VerifyiosRequest : IClassesRequest
{
    public string? Receipt { get; set; }
}

[MemoryPackable]
public partial class VerifyiosResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UProductDelivery>? UProductDelivery { get; set; }
    public List<UMonthlyPass>? UMonthlyPass { get; set; }
}

[MemoryPackable]
public partial class HistoryRequest : IClassesRequest;

[MemoryPackable]
public partial class HistoryResponse : AnClassesResponse
{
    public List<UProductGetLog>? UProductGetLog { get; set; }
}
