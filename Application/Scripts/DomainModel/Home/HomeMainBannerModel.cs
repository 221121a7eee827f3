/*
 * Presents a main banner of the home screen with its picture, text, period, transition and hiding
 * condition. The collection can be narrowed to the open banners and then ordered by SortNo; both
 * steps return a collection, so they can be chained. FilterByTime looks at the period only, so
 * HiddenConditionType must be applied separately.
 */
namespace Pelso.DomainModel;

public sealed class HomeMainBannerModel(MHomeMainBanner mHomeMainBanner) : DomainModelBase<HomeMainBannerModel>
{
    public override long ID => HomeMainBannerId;
    public long HomeMainBannerId => mHomeMainBanner.HomeMainBannerId;
    public string HomeMainBannerFileName => mHomeMainBanner.HomeMainBannerFileName ?? "";
    public CHiddenConditionType HiddenConditionType => mHomeMainBanner.HideConditionType.As<CHiddenConditionType>();
    public CTransitionType TransitionType => mHomeMainBanner.TransitionType.As<CTransitionType>();
    public string TransitionURL => mHomeMainBanner.TransitionURL ?? "";
    public string BannerString => mHomeMainBanner.BannerString ?? "";
    public long SortNo => mHomeMainBanner.SortNo;
    public DateTimeOffset StartDate => mHomeMainBanner.StartDate;
    public DateTimeOffset EndDate => mHomeMainBanner.EndDate;

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);
    public string GetBannerPath() => PelsoPathGetter.GetBanner01Path(HomeMainBannerFileName);
}

public sealed class HomeMainBannerModelCollection : DomainModelCollectionBase<HomeMainBannerModel, HomeMainBannerModelCollection>
{
    /// <summary>
    /// Ignores SortNo, so call SortBySortNo on the result when the order matters.
    /// </summary>
    public HomeMainBannerModelCollection FilterByTime(DateTimeOffset now) => FindAll(m => m.IsOpen(now));

    /// <summary>A new collection: unlike the sorts of other kinds this one leaves its source as it is.</summary>
    public HomeMainBannerModelCollection SortBySortNo() => this.OrderBy(m => m.SortNo).ToCollection();
}

public static class HomeMainBannerModelCollectionUtil
{
    /// <summary>
    /// Runs the query at once. SortBySortNo relies on this to turn its lazy OrderBy into a
    /// collection; banners with equal SortNo keep their earlier order.
    /// </summary>
    public static HomeMainBannerModelCollection ToCollection(this IEnumerable<HomeMainBannerModel> models) => [.. models];
}
