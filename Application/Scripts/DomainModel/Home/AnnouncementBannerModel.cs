/*
 * Exposes an announcement banner's master row as typed, null-free values. Each property reads the
 * row on access, and missing texts become empty strings. The model only reports its dates and
 * hiding condition; it does not decide whether the banner is visible, so that check falls to the
 * caller.
 */
namespace Pelso.DomainModel;

public sealed class AnnouncementBannerModel(MAnnouncementBanner mAnnouncementBanner) : DomainModelBase<AnnouncementBannerModel>
{
    public override long ID => AnnouncementBannerId;
    public long AnnouncementBannerId => mAnnouncementBanner.AnnouncementBannerId;
    public string AnnouncementBannerFileName => mAnnouncementBanner.AnnouncementBannerFileName ?? "";
    /// <summary>
    /// An empty string here means the row names no target.
    /// </summary>
    public string AnnouncementBannerTransitionURL => mAnnouncementBanner.AnnouncementBannerTransitionURL ?? "";
    /// <summary>
    /// Converts the row's HideConditionType to the enum; no condition is evaluated here.
    /// </summary>
    public CHiddenConditionType HiddenConditionType => mAnnouncementBanner.HideConditionType.As<CHiddenConditionType>();
    public long SortNo => mAnnouncementBanner.SortNo;
    public DateTimeOffset StartDate => mAnnouncementBanner.StartDate;
    public DateTimeOffset EndDate => mAnnouncementBanner.EndDate;
}

public sealed class AnnouncementBannerModelCollection : DomainModelCollectionBase<AnnouncementBannerModel, AnnouncementBannerModelCollection>;

public static class AnnouncementBannerModelCollectionUtil
{
    public static AnnouncementBannerModelCollection ToCollection(this IEnumerable<AnnouncementBannerModel> models) => [.. models];
}
