/*
 * Registers the sprites of the given banners and finds them again by path. PathOf serves both
 * steps, so the keys agree.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogModelSprite : ResourceModel
{
    public AnnouncementDialogModelSprite(IEnumerable<AnnouncementBannerModel> banners) => Resources.Add<Sprite>(banners.Select(PathOf));

    public Sprite? GetSprite(AnnouncementBannerModel banner) => Resources.Get<Sprite>(PathOf(banner));

    static string PathOf(AnnouncementBannerModel banner) => PelsoPathGetter.GetBanner01Path(banner.AnnouncementBannerFileName);
}
