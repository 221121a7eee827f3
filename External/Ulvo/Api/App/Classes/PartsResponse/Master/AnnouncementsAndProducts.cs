/*
 * Describes announcements, home banners, campaigns and purchasable products as flat master rows.
 * Rows with a display window hold each bound twice: as a DateTimeOffset for code, which MemoryPack
 * ignores, and as a string that is sent. Before writing, OnSerializing fills the strings from the
 * dates; after reading, OnDeserialized fills the dates from the strings. Related rows are joined
 * by id, for instance from product to delivery to reward content, and not by nesting.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MAnnouncement
{
    public long AnnouncementId { get; set; }
    public int AnnouncementCategory { get; set; }
    public string? AnnouncementTitle { get; set; }
    /// <summary>
    /// An int, not a bool, so it takes four bytes in the payload; switching to bool would shift the
    /// members that follow it.
    /// </summary>
    public int IsPinned { get; set; }
    /// <summary>
    /// Without the ignore attribute the date would be written as well as its string, and the layout
    /// would no longer match the other side.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    /// <summary>
    /// The dates are the source of truth on sending: both strings are replaced here, so edits made
    /// to them beforehand have no effect. Both conversions finish before either assignment, so if
    /// one throws, neither string has changed.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    /// <summary>
    /// The reverse step, run once the strings have been read. Code that fills the strings by hand
    /// without deserializing has to set the dates itself, since nothing else here converts them.
    /// </summary>
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MAnnouncementBanner
{
    public long AnnouncementBannerId { get; set; }
    /// <summary>
    /// Names its image by file, whereas the carousel rows refer to theirs through a numeric
    /// direction id.
    /// </summary>
    public string? AnnouncementBannerFileName { get; set; }
    public string? AnnouncementBannerTransitionURL { get; set; }
    public int HideConditionType { get; set; }
    /// <summary>
    /// The list order on the wire is kept separately from this value, so a receiver that wants
    /// display order has to sort by it.
    /// </summary>
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MAnnouncementCarousel
{
    public long AnnouncementCarouselId { get; set; }
    /// <summary>
    /// Shares the member pattern of MAnnouncementMultiCarousel, but the id names differ, so the two
    /// types cannot be swapped without mapping.
    /// </summary>
    public long AnnouncementCarouselDirectionId { get; set; }
    public string? AnnouncementCarouselTransitionURL { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MAnnouncementMultiCarousel
{
    public long AnnouncementMultiCarouselId { get; set; }
    /// <summary>
    /// A separate property from the row's own id, so several rows may refer to the same direction.
    /// </summary>
    public long AnnouncementMultiCarouselDirectionId { get; set; }
    public string? AnnouncementMultiCarouselTransitionURL { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MHomeMainBanner
{
    public long HomeMainBannerId { get; set; }
    public string? HomeMainBannerFileName { get; set; }
    public int HideConditionType { get; set; }
    /// <summary>
    /// Travels beside TransitionURL, which is nullable, so a reader must not assume that a URL is
    /// present whatever the type.
    /// </summary>
    public int TransitionType { get; set; }
    public string? TransitionURL { get; set; }
    public string? BannerString { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MHomeEventBanner
{
    public long HomeEventBannerId { get; set; }
    public string? HomeEventBannerFileName { get; set; }
    /// <summary>
    /// This row has no HideConditionType or BannerString, so code shared with MHomeMainBanner
    /// cannot rely on those two members.
    /// </summary>
    public int TransitionType { get; set; }
    public string? TransitionURL { get; set; }
    public long SortNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MCampaign
{
    public long CampaignId { get; set; }
    public int CampaignCategory { get; set; }
    /// <summary>
    /// Both effect values are plain ints with no unit in the row; reading them depends on
    /// CampaignCategory.
    /// </summary>
    public int CampaignEffectValue1 { get; set; }
    public int CampaignEffectValue2 { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MCampaignOption
{
    public long CampaignOptionId { get; set; }
    /// <summary>
    /// Points to the owning MCampaign. Options carry no dates of their own, so their validity has
    /// to come from that campaign's window.
    /// </summary>
    public long CampaignId { get; set; }
    public long CampaignOptionValue { get; set; }
}

[MemoryPackable]
public partial class MCampaignSpeechBalloon
{
    public long CampaignSpeechBalloonId { get; set; }
    /// <summary>
    /// The text is held directly, not through a string id, and no CampaignId is present, so the
    /// balloon's window stands on its own and is not tied to a campaign row.
    /// </summary>
    public string? CampaignSpeechBalloonString { get; set; }
    public int CampaignSpeechBalloonViewType { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MProduct
{
    public long ProductId { get; set; }
    public int ProductCategory { get; set; }
    /// <summary>
    /// A text key beside the numeric ProductId; the delivery rows join on ProductId, not on this.
    /// </summary>
    public string? ProductKey { get; set; }
    public int TotalPrice { get; set; }
    /// <summary>
    /// Paid and free amounts are kept apart, so a total has to be summed: 100 paid and 20 free make
    /// 120.
    /// </summary>
    public int DiamondPaid { get; set; }
    public int DiamondFree { get; set; }
}

[MemoryPackable]
public partial class MProductDelivery
{
    public long ProductDeliveryId { get; set; }
    /// <summary>
    /// Many deliveries may refer to one product. With two deliveries of three contents each, one
    /// product spans 1 + 2 + 6 = 9 rows over the three tables.
    /// </summary>
    public long ProductId { get; set; }
    /// <summary>
    /// The name is literal text while the detail is a string id, so only the latter needs a lookup.
    /// </summary>
    public string? NameString { get; set; }
    public long DetailStringId { get; set; }
    public int PurchaseLimitCount { get; set; }
    public int ProductRibbonType { get; set; }
    public long ProductImgVariationId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    /// <summary>
    /// Declared after the dates, unlike in the banner rows, so it is written after EndDateStr;
    /// moving it to match them would break the layout.
    /// </summary>
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MProductRewardContent
{
    public long ProductRewardContentId { get; set; }
    /// <summary>
    /// Joins to the delivery, not to the product, so the same product can give different contents
    /// in different deliveries.
    /// </summary>
    public long ProductDeliveryId { get; set; }
    public int ProductRewardContentCategory { get; set; }
    public int ProductRewardContentRibbonType { get; set; }
    public int CommonRewardType { get; set; }
    /// <summary>
    /// Interpreted together with CommonRewardType; the id alone does not tell which kind of thing
    /// is granted.
    /// </summary>
    public long OptionId { get; set; }
    public int Num { get; set; }
    public int ProductRewardContentPrice { get; set; }
}
