/*
 * Picks one banner and finds the event behind its link, then hands both out only while the last
 * request's date lies within that event's PreStartDate and PostEndDate. ChooseEventBanner has to
 * run before the resources are loaded, because it also registers the picture.
 */
using Pelso.Scene.Banner;

namespace Pelso.Scene.Home;

/// <summary>The first open event banner, its event and its picture.</summary>
public abstract class EventBannerModelBase : ResourceModel
{
    HomeEventBannerModel? _eventBannerModel;
    IEventModel? _eventBannerEventModel;

    /// <summary>A banner whose event is unknown stays hidden.</summary>
    public bool IsShowEventBanner =>
        _eventBannerEventModel is { } linked && HttpRequestManager.LastRequestDate.IsWithin(linked.PreStartDate, linked.PostEndDate);

    public HomeEventBannerModel? EventBannerModel => IsShowEventBanner ? _eventBannerModel : null;
    public IEventModel? EventBannerEventModel => IsShowEventBanner ? _eventBannerEventModel : null;

    /// <summary>
    /// Does not ask whether the event is in its term, unlike the two properties above;
    /// EventBannerView ignores the picture while the banner is hidden.
    /// </summary>
    public Sprite? GetEventBanner() => _eventBannerModel == null ? null : Resources.Get<Sprite>(_eventBannerModel.GetBannerPath());

    protected void ChooseEventBanner()
    {
        _eventBannerModel = DomainModelManager.GetOpenHomeEventBannerModelCollection(HttpRequestManager.LastRequestDate).FirstOrDefault();
        if (_eventBannerModel == null) return;
        // The event's id is read out of the banner's link. If no event is found, the field stays
        // null and the banner hidden.
        _eventBannerEventModel = DomainModelManager.GetEventModelByEventId(BannerCommon.GetEventId(_eventBannerModel.TransitionURL));
        Resources.Add<Sprite>(_eventBannerModel.GetBannerPath());
    }
}
