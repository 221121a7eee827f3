/*
 * Pairs parameterless requests with the configuration and master data they return. Config yields a
 * flat set of URLs, Basic, Low and Event each wrap their data in one container object, and Product
 * returns its tables as separate lists that the receiver must join by id.
 */
namespace Api.App.Classes.Info;

[MemoryPackable]
public partial class ConfigRequest : IClassesRequest;

[MemoryPackable]
public partial class ConfigResponse : AnClassesResponse
{
    /// <summary>
    /// MemoryPack writes members in declaration order and without names, so swapping two of these
    /// strings would still deserialize but leave each URL in the other's property.
    /// </summary>
    public string? URLS3Resource { get; set; }
    public string? URLCredit { get; set; }
    public string? URLPaymentServicesAct { get; set; }
    public string? URLSpecifiedCommercialTransactionLaw { get; set; }
    public string? URLTermsOfService { get; set; }
    public string? URLPrivacyPolicy { get; set; }
    public string? URLAccountDelete { get; set; }
    public string? URLOfficialTwitter { get; set; }
    public string? URLInquiry { get; set; }
    public string? URLATTDetail { get; set; }
    public string? URLVLID { get; set; }
    public string? URLGasha { get; set; }
    public string? URLAnnouncement { get; set; }
    public string? URLIndividualMessage { get; set; }
}

[MemoryPackable]
public partial class BasicRequest : IClassesRequest;

[MemoryPackable]
public partial class BasicResponse : AnClassesResponse
{
    public BasicMaster? Master { get; set; }
    public BasicUser? User { get; set; }
}

[MemoryPackable]
public partial class LowRequest : IClassesRequest;

[MemoryPackable]
public partial class LowResponse : AnClassesResponse
{
    public LowMaster? Master { get; set; }
}

[MemoryPackable]
public partial class EventRequest : IClassesRequest;

[MemoryPackable]
public partial class EventResponse : AnClassesResponse
{
    public EventMaster? EventMaster { get; set; }
}

[MemoryPackable]
public partial class ProductRequest : IClassesRequest;

[MemoryPackable]
public partial class ProductResponse : AnClassesResponse
{
    public bool IsMaintenance { get; set; }
    public List<MProduct>? MProduct { get; set; }
    /// <summary>
    /// Rows point to MProduct through ProductId, and MProductRewardContent rows point back here
    /// through ProductDeliveryId, so a reward reaches its product in two steps.
    /// </summary>
    public List<MProductDelivery>? MProductDelivery { get; set; }
    public List<MProductRewardContent>? MProductRewardContent { get; set; }
}
