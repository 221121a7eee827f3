using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.Carousel;

namespace Pelso.Scene.Home.HomeTop;

public sealed partial class HomeTopFacilitator
{
    /// <summary>The player goes to another screen, or to the notice that a page tells of; the rest waits for the next visit.</summary>
    bool _isLeaving;

    /// <summary>What the player has not seen today: single pages, then each news item of several pages, then the notice board.</summary>
    async Task AnnouncementCarousel(CancellationToken cancellationToken)
    {
        var model = GetModel<HomeTopModelAnnoucement>()!;
        // They come one after the other while the room still appears.
        MethodCompiler.CompileAround(typeof(CarouselDialog));
        MethodCompiler.CompileAround(typeof(AnnouncementDialog));
        await ShowSinglePages(model, cancellationToken);
        if (!_isLeaving) await ShowNewsItems(model, cancellationToken);
        if (_isLeaving || HomeTopCommon.GetNonReadNotificationCount() < 1 || model.IsTodayReaded) return;
        // Noted first, for a banner of the board ends it together with this screen.
        HomeTopModelAnnoucement.SaveAnnouncementDialog();
        (await AnnouncementDialog.Open(cancellationToken)).NextAction?.Invoke();
    }

    async Task ShowSinglePages(HomeTopModelAnnoucement model, CancellationToken cancellationToken)
    {
        var pages = model.GetShowAnnouncementCarouselModels();
        if (pages.Count > 0 &&
            await Read(CarouselDialog.OpenAnnoucementCarouselDialog(pages.ConvertAll(static page => page.ID), cancellationToken))
                is { IsHide: true, IdList: { } seen })
        {
            foreach (var page in pages.Where(page => seen.Contains(page.ID))) model.AddHideCarousel(page);
            model.SaveHideCarousel();
        }
        model.SaveReadCarousel();
    }

    async Task ShowNewsItems(HomeTopModelAnnoucement model, CancellationToken cancellationToken)
    {
        var waiting = model.GetShowAnnouncementMultiCarouselModels();
        while (!_isLeaving && waiting is [{ AnnouncementMultiCarouselDirectionId: var direction }, ..])
        {
            var pages = waiting.FindAll(page => page.AnnouncementMultiCarouselDirectionId == direction);
            var result = await Read(CarouselDialog.OpenAnnoucementMultiCarouselDialog((int)direction, cancellationToken));
            if (result.IsHide) pages.ForEach(model.AddHideMultiCarousel);
            waiting.RemoveAll(pages.Contains);
        }
        model.SaveHideMultiCarousel();
        model.SaveReadMultiCarousel(except: waiting);
    }

    async Task<CarouselDialog.DialogResult> Read(Task<CarouselDialog.DialogResult> news)
    {
        var result = await news;
        _isLeaving |= result.IsFollowed;
        return result;
    }
}
