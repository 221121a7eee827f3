/*
 * Hands out the banner's image for others to fill, and its button's clicks as a stream.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogViewBanner : ViewBase
{
    [Field] OskorImage _imageBanner = null!;
    [Field] OskorButton _buttonBanner = null!;

    public OskorImage ImageBanner => _imageBanner;
    public Observable<Unit> OnClickBanner => _buttonBanner.OnClickAsObservable();
}
