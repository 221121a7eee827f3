/*
 * Wraps an announcement's master row and works out the address of its web page. The address is
 * formatted once at construction, while the other values are read from the row on access. Period
 * and pinning are only reported, so the code that lists announcements has to apply them.
 */
namespace Pelso.DomainModel;

/// <summary>A notice to all players, shown as a web page.</summary>
public sealed class AnnouncementModel(MAnnouncement mAnnouncement, string webViewURLBase) : DomainModelBase<AnnouncementModel>
{
    public override long ID => AnnouncementId;
    public long AnnouncementId => mAnnouncement.AnnouncementId;
    public CAnnouncementCategory AnnouncementCategory => mAnnouncement.AnnouncementCategory.As<CAnnouncementCategory>();
    public string AnnouncementTitle => mAnnouncement.AnnouncementTitle ?? "";
    /// <summary>
    /// Placeholder {0} of the base takes the announcement id: "news/{0}" with id 7 gives "news/7".
    /// </summary>
    public string WebViewURL { get; } = string.Format(webViewURLBase, mAnnouncement.AnnouncementId);
    /// <summary>
    /// Only the value 1 pins; 0 or 2 would both read as not pinned.
    /// </summary>
    public bool IsPinned => mAnnouncement.IsPinned == 1;
    public DateTimeOffset StartDate => mAnnouncement.StartDate;
    public DateTimeOffset EndDate => mAnnouncement.EndDate;
}

public sealed class AnnouncementModelCollection : DomainModelCollectionBase<AnnouncementModel, AnnouncementModelCollection>;

public static class AnnouncementModelCollectionUtil
{
    public static AnnouncementModelCollection ToCollection(this IEnumerable<AnnouncementModel> models) => [.. models];
}
