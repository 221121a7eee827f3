/*
 * Presents an event banner of the home screen: its picture, its period and where a tap leads.
 * FilterByTime keeps the banners whose IsOpen holds for the given moment, and the order is left to
 * the caller through SortNo. The transition is described by a type and a URL, which are passed on
 * without checking that they fit together.
 */
namespace Pelso.DomainModel;

public sealed class HomeEventBannerModel(MHomeEventBanner mHomeEventBanner) : DomainModelBase<HomeEventBannerModel>
{
    public override long ID => HomeEventBannerId;
    public long HomeEventBannerId => mHomeEventBanner.HomeEventBannerId;
    public string HomeEventBannerFileName => mHomeEventBanner.HomeEventBannerFileName ?? "";
    public CTransitionType TransitionType => mHomeEventBanner.TransitionType.As<CTransitionType>();
    public string TransitionURL => mHomeEventBanner.TransitionURL ?? "";
    public long SortNo => mHomeEventBanner.SortNo;
    public DateTimeOffset StartDate => mHomeEventBanner.StartDate;
    public DateTimeOffset EndDate => mHomeEventBanner.EndDate;

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);
    /// <summary>
    /// A missing file name reaches the path getter as an empty string.
    /// </summary>
    public string GetBannerPath() => PelsoPathGetter.GetBanner02Path(HomeEventBannerFileName);
}

public sealed class HomeEventBannerModelCollection : DomainModelCollectionBase<HomeEventBannerModel, HomeEventBannerModelCollection>
{
    public HomeEventBannerModelCollection FilterByTime(DateTimeOffset now) => FindAll(m => m.IsOpen(now));
}

public static class HomeEventBannerModelCollectionUtil
{
    public static HomeEventBannerModelCollection ToCollection(this IEnumerable<HomeEventBannerModel> models) => [.. models];
}
