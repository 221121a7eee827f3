/*
 * Keeps the banners and announcements whose period holds the last request date, and groups the
 * announcements by tab. The lists are filled at construction and not refreshed, so a later answer
 * needs a new instance.
 */
using static Pelso.Scene.Dialog.Announcement.AnnouncementDeginitions;

namespace Pelso.Scene.Dialog.Announcement;

/// <summary>What hangs on the board at the time of the server's last answer.</summary>
public sealed class AnnouncementDialogModelCollection : ModelBase
{
    /// <summary>
    /// Property initialisers run before this body, so AnnouncementModelAllList is already filled. A
    /// tab without matches gets an empty list, and FindAll keeps the pinned-first, newest-first
    /// order.
    /// </summary>
    public AnnouncementDialogModelCollection() => AnnouncementModelDic = Enum.GetValues<AnnouncementTabType>().ToDictionary(static tab => tab, tab =>
        AnnouncementModelAllList.FindAll(model => tab == AnnouncementTabType.TabAll || AnnouncementCommon.Convert2TabType(model.AnnouncementCategory) == tab));

    public List<AnnouncementBannerModel> BannerModelAllList { get; } =
    [
        .. DomainModelManager.AllAnnouncementBannerModelCollection.Where(static model => IsOpen(model.StartDate, model.EndDate))
            .OrderByDescending(static model => model.SortNo),
    ];

    public List<AnnouncementModel> AnnouncementModelAllList { get; } =
    [
        .. DomainModelManager.AllAnnouncementModelCollection.Where(static model => IsOpen(model.StartDate, model.EndDate))
            .OrderByDescending(static model => model.IsPinned).ThenByDescending(static model => model.StartDate),
    ];

    public Dictionary<AnnouncementTabType, List<AnnouncementModel>> AnnouncementModelDic { get; }

    /// <summary>
    /// Both ends count as open.
    /// </summary>
    static bool IsOpen(DateTimeOffset start, DateTimeOffset end) => start <= HttpRequestManager.LastRequestDate && HttpRequestManager.LastRequestDate <= end;
}
